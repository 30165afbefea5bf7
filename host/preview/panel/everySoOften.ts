/** For `useSyncExternalStore`: neither calls nor pictures are told of one by one, since many come while React renders. */
export const everySoOften = (look: () => void) => {
  const timer = setInterval(look, 500);
  return () => clearInterval(timer);
};
