/** A reply that takes so long. */
export const late =
  <Reply>(reply: Reply, milliseconds = 3000) =>
  async () => {
    await new Promise(resolve => setTimeout(resolve, milliseconds));
    return reply;
  };
