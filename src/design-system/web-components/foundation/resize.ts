const QUIET_TIME = 10;

/** Calls back once after each burst of window resizes, until the returned function is called. */
export function afterResize(callback: () => void): () => void {
  let timer: number | undefined;
  const restart = () => {
    clearTimeout(timer);
    timer = window.setTimeout(callback, QUIET_TIME);
  };
  window.addEventListener('resize', restart);
  return () => {
    clearTimeout(timer);
    window.removeEventListener('resize', restart);
  };
}
