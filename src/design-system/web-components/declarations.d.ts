declare module '*.scss?tag=vyn-icon' {
  export default function css(): string;
}
