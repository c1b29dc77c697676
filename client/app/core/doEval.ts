import { evalsObj, type Hook } from './evalsObj';
import { prodWrap } from './prodWrap';

/** Runs the hook of a place, if there is one, and returns what it says. */
export function doEval<Result = unknown>(key: string, arg?: unknown): Result | undefined {
  const entry = evalsObj.funs[key];
  if (!entry) return undefined;
  return prodWrap(() => {
    const hook = typeof entry === 'string' ? compile(entry) : entry;
    if (typeof hook !== 'function') return undefined;
    evalsObj.funs[key] = hook as Hook;
    return (arg ? hook(arg, evalsObj.standardArgs) : hook(evalsObj.standardArgs)) as Result;
  }, 'doEval');
}

/** A line break after "return" would end the statement. */
const compile = (code: string) => new Function(`return ${code.replace(/^\n+/, '')}`)();
