import { optimize } from 'svgo';

const plugins = [{ name: 'convertPathData' as const, params: { floatPrecision: 0 } }];

/** The shortest way to write a path in whole units. */
export function shortPath(path: string): string {
  const { data } = optimize(`<svg xmlns="http://www.w3.org/2000/svg"><path d="${path}"/></svg>`, { plugins });
  return / d="([^"]*)"/.exec(data)?.[1] ?? '';
}
