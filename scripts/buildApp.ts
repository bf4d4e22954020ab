import type { Plugin } from 'vite';

export type Flavour = 'browser' | 'phone';

/** Builds one flavour into a folder. */
export async function buildApp(flavour: Flavour, outDir: string, mode: string): Promise<void> {
  process.env.DEVICE_PLATFORM = flavour === 'browser' ? 'BROWSER' : '';
  const { build } = await import('vite');
  await build({
    mode,
    logLevel: 'warn',
    envPrefix: flavour === 'phone' ? ['PHONE_'] : [],
    plugins: [withoutTheOther(flavour)],
    // All of it is for browsers: the icons, the manifest, the worker that shows pushes.
    ...(flavour === 'phone' && { publicDir: false }),
    build: { outDir },
  });
}

const PHONE_PLUGIN = /^@?(capacitor|capgo|capawesome)[-/]/;
const NOTHING = '\0nothing';

/** What a flavour never calls it loads by `import()`. An empty module in its place keeps it out of the bundle. */
function withoutTheOther(flavour: Flavour): Plugin {
  const isForeign = (source: string, importer: string) =>
    flavour === 'browser'
      ? PHONE_PLUGIN.test(source)
      : /\/gateway\/web[A-Z]\w*$/.test(source) ||
        (source === './web' && PHONE_PLUGIN.test(importer.split('/node_modules/').at(-1) ?? ''));

  return {
    name: 'without-the-other-flavour',
    enforce: 'pre',
    resolveId: (source, importer = '') => (isForeign(source, importer) ? NOTHING : undefined),
    load: (id) => (id === NOTHING ? 'export {}' : undefined),
    transformIndexHtml: {
      order: 'pre',
      handler: (html) =>
        flavour === 'phone' ? html.replace(/<link[^>]* href="\/(favicon|icon|manifest)[^>]*>\s*/g, '') : html,
    },
  };
}
