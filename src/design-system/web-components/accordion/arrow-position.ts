export type ArrowPosition = 'left' | 'right' | 'center';
