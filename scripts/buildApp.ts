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

/** Keeps out of a bundle what only the other flavour needs. */
function withoutTheOther(flavour: Flavour): Plugin {
  const isPhone = flavour === 'phone';
  /** Phone plugins, in a browser; on a phone, what each of them would do in a browser. */
  const isForeign = (source: string, importer: string) =>
    isPhone
      ? source === './web' && PHONE_PLUGIN.test(importer.split('/node_modules/').at(-1) ?? '')
      : PHONE_PLUGIN.test(source);

  return {
    name: 'without-the-other-flavour',
    enforce: 'pre',
    // With the answer in place, the bundler drops the branches that are never taken, and their imports.
    transform: (code, id) =>
      /\/src\/.*\.tsx?$/.test(id) ? code.replaceAll('isBrowser()', String(!isPhone)) : undefined,
    resolveId: (source, importer = '') => (isForeign(source, importer) ? NOTHING : undefined),
    load: (id) => (id === NOTHING ? 'export {}' : undefined),
    transformIndexHtml: {
      order: 'pre',
      handler: (html) =>
        isPhone ? html.replace(/<link[^>]* href="\/(favicon|icon|manifest)[^>]*>\s*/g, '') : html,
    },
  };
}
