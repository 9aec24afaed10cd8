// Gives tests the game and their own code in one piece. Asked for one by one, the thousands of modules take far longer than most
// tests, for each page and each process again.
import { mkdtempSync, readFileSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join, relative } from 'node:path'
import { pathToFileURL } from 'node:url'
import { build } from 'vite'

/** Begins the name of each folder with such pieces. */
const PIECES = '.zelkor-tests-'

/** Each module goes on to know where it stands. */
const whereabouts = {
  name: 'whereabouts',
  transform: {
    filter: { code: 'import.meta.url' },
    // Nothing moves to another line.
    handler: (code, id) => ({ code: code.replaceAll('import.meta.url', `'${pathToFileURL(id)}'`), map: null }),
  },
}

/** Writes a file for each of the tests into the folder, and one with all that they import, whose modules run when first needed. */
async function bundle(root, tests, folder, inPage) {
  await build({
    root,
    configFile: false,
    logLevel: 'warn',
    plugins: [whereabouts],
    build: {
      ssr: !inPage,
      outDir: folder,
      copyPublicDir: false,
      emptyOutDir: false,
      minify: false,
      modulePreload: false,
      // Read where a test fails.
      sourcemap: true,
      target: 'esnext',
      rolldownOptions: {
        input: Object.fromEntries(tests.map((file) => [relative(root, file), file])),
        external: /^vitest/,
        treeshake: false,
        output: {
          entryFileNames: '[name].js',
          strictExecutionOrder: true,
          codeSplitting: { groups: [{ name: 'game', test: (id) => !tests.includes(id) }] },
        },
      },
    },
  })
  return new Map(tests.map((file) => [file, join(folder, `${relative(root, file)}.js`)]))
}

/** The plugin for a project of tests, which run in a page or in Node. */
export function inOnePiece({ inPage }) {
  let project
  /** Gives what a test gets for a source. */
  let bundled
  async function begin() {
    // Node looks for packages beside a module.
    const folder = mkdtempSync(join(inPage ? tmpdir() : join(project.config.root, 'node_modules'), PIECES))
    process.on('exit', () => rmSync(folder, { recursive: true, force: true }))
    const { testFiles } = await project.globTestFiles(project.vitest.filenamePattern)
    try {
      const files = await bundle(project.config.root, [...project.config.setupFiles, ...testFiles], folder, inPage)
      return (source) => (files.has(source) ? `import ${JSON.stringify(files.get(source))}` : null)
    } catch ({ message }) {
      return () => `throw new Error(${JSON.stringify(message)})`
    }
  }
  return {
    name: 'in-one-piece',
    enforce: 'pre',
    // No search for packages through all sources: the game uses none.
    config: () => ({ optimizeDeps: { noDiscovery: true } }),
    configureVitest(vitest) {
      project = vitest.project
    },
    async load(id) {
      // As it is: else the map goes to the page too, and is larger than the code. On a Mac the folder's path is another one here.
      if (id.includes(PIECES)) return readFileSync(id, 'utf8')
      if (!id.startsWith(project.config.root) || !id.endsWith('.ts')) return null
      bundled ??= begin()
      return (await bundled)(id)
    },
  }
}
