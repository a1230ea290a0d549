let count = 0;

/** Two activities can be unfolded at once, and an order can have several deliveries. */
export const uniqueId = (name: string) => `${name}-${++count}`;
