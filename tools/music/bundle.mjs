// The music's sources as one script, for Node or for a page.
import { mkdirSync, writeFileSync } from 'node:fs'
import { basename, resolve } from 'node:path'
import { pathToFileURL } from 'node:url'
import { rolldown } from 'rolldown'

export async function bundle(input, options) {
  const build = await rolldown({ input, logLevel: 'silent' })
  const { output } = await build.generate(options)
  return output[0].code
}

/** The exports of a TypeScript file. */
export async function load(input) {
  const code = await bundle(input, { format: 'esm' })
  const file = resolve('node_modules/.cache/music', `${basename(input, '.ts')}.mjs`)
  mkdirSync(resolve(file, '..'), { recursive: true })
  writeFileSync(file, code)
  return import(pathToFileURL(file).href)
}
