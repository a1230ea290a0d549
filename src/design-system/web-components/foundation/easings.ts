export const EASE_OUT_QUAD = 'cubic-bezier(0.5, 1, 0.89, 1)';
export const EASE_IN_QUINT = 'cubic-bezier(0.64, 0, 0.78, 0)';
export const EASE_IN_OUT_QUINT = 'cubic-bezier(0.83, 0, 0.17, 1)';
