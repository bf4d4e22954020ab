const BROWSER_BUILD = new URL('../node_modules/@firebase/firestore/dist/index.esm.js', import.meta.url).href;

export function resolve(specifier, context, nextResolve) {
  if (specifier !== '@firebase/firestore') return nextResolve(specifier, context);
  return { url: BROWSER_BUILD, format: 'module', shortCircuit: true };
}
