// Gives a page of tests the game and their own code in one piece. Asked for one by one, the thousands of modules take far longer
// than most tests, for each page again.
import { mkdtempSync, readFileSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join, relative } from 'node:path'
import { build } from 'vite'

/** Writes a file for each of the tests into the folder, and one with all that they import, whose modules run when first needed. */
async function bundle(root, tests, folder) {
  await build({
    root,
    configFile: false,
    logLevel: 'warn',
    build: {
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

/** The plugin for a project whose tests run in a page. */
export function inOnePiece() {
  let project
  let folder
  /** Gives what the page gets for a source. */
  let bundled
  return {
    name: 'in-one-piece',
    enforce: 'pre',
    // No search for packages through all sources: the game uses none.
    config: () => ({ optimizeDeps: { noDiscovery: true } }),
    configureVitest(vitest) {
      project = vitest.project
    },
    configureServer({ config }) {
      // Of the project's two servers, the page's own.
      if (config.server.middlewareMode) return
      folder = mkdtempSync(join(tmpdir(), 'zelkor-tests-'))
      process.on('exit', () => rmSync(folder, { recursive: true, force: true }))
      bundled = project
        .globTestFiles(project.vitest.filenamePattern)
        .then(({ testFiles }) => bundle(config.root, [...project.config.setupFiles, ...testFiles], folder))
        .then(
          (files) => (source) => (files.has(source) ? `import ${JSON.stringify(files.get(source))}` : null),
          ({ message }) =>
            () =>
              `throw new Error(${JSON.stringify(message)})`,
        )
    },
    async load(id) {
      // As it is: else the map goes to the page too, and is larger than the code.
      if (id.startsWith(folder)) return readFileSync(id, 'utf8')
      return id.startsWith(project.config.root) && id.endsWith('.ts') ? (await bundled)(id) : null
    },
  }
}
