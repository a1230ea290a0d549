/** In milliseconds. */
const DOUBLE_TAP_TIME = 500;

/** Stands for what was deposited for a portal, and is new for each tap. */
const depositIds = /(exchangeId|pesId)(=|%3D)[\w-]+/g;

/** Tells of each address whether it was asked for a moment ago too. */
export function watchForDoubleTaps(): (address: string) => boolean {
  let last = { page: '', time: -Infinity };
  return (address) => {
    const before = last;
    last = { page: address.replace(depositIds, ''), time: performance.now() };
    return last.page === before.page && last.time - before.time < DOUBLE_TAP_TIME;
  };
}
