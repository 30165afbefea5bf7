import {Session} from 'node:inspector';

/** Counts the code of a bundle that runs from now on. Returns what tells the modules and characters since the last time. */
export function countCode(phone, bundleFile) {
  let modules = 0;
  // The bundle defines each of its modules through this global, which it sets itself.
  let define;
  const counted = (evaluate, ...rest) =>
    define(
      (...args) => {
        modules++;
        evaluate(...args);
      },
      ...rest,
    );
  const set = value => {
    define = value;
  };
  Object.defineProperty(phone, '__d', {get: () => counted, set});

  const session = new Session();
  session.connect();
  session.post('Profiler.enable');
  session.post('Profiler.startPreciseCoverage', {callCount: true, detailed: true});
  return () => {
    const taken = {modules, characters: 0};
    modules = 0;
    session.post('Profiler.takePreciseCoverage', (_error, {result}) => {
      const functions = result.flatMap(script => (script.url === bundleFile ? script.functions : []));
      const ranges = functions.flatMap(each => each.ranges);
      ranges.sort((a, b) => a.startOffset - b.startOffset || b.endOffset - a.endOffset);
      // Each range ran as often as it says, but for those that lie in it.
      const around = [];
      for (const range of ranges) {
        while (around.length && around.at(-1).endOffset <= range.startOffset) around.pop();
        const outer = around.at(-1)?.count ?? 0;
        taken.characters += (range.count - outer) * (range.endOffset - range.startOffset);
        around.push(range);
      }
    });
    return taken;
  };
}
