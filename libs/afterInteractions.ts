/** Runs the task once the work that is pending now has finished, and is drawn; gives the way to cancel it. */
export const afterInteractions = (task: () => void) => {
  // Not every browser has idle callbacks.
  if (typeof requestIdleCallback !== 'function') {
    const timer = setTimeout(task, 0);
    return () => clearTimeout(timer);
  }
  const handle = requestIdleCallback(task, { timeout: 200 });
  return () => cancelIdleCallback(handle);
};
