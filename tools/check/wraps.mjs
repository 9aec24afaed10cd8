// npm run check -- wraps NAME: where the operation NAME is defined, and who stands around it, the outermost last.
import { readFileSync } from 'node:fs'
import { bundle, from } from '../bundle.mjs'

export async function tellWraps(name) {
  const { files } = await bundle({ entry: [`import ${from('src/main.ts')}`] }, 'es')
  const places = files
    .filter((file) => file.startsWith('src/'))
    .flatMap((file) => placesIn(readFileSync(file, 'utf8'), name).map(({ line, does }) => `${file}:${line}  ${does}`))
  console.log(places.join('\n') || `No feature adds an operation ${name}`)
}

/** What a class has from its own file or gets with `extend`, as it stands in a formatted source. */
const OPERATIONS = /^export class (\w+).*\n([\s\S]*?)^\}|\bextend\((\w+), \{\n([\s\S]*?)^\}\)/gm

export function placesIn(code, name) {
  const lineAt = (index) => code.slice(0, index).split('\n').length
  const own = [...code.matchAll(OPERATIONS)].flatMap(({ index, 0: whole, 1: type, 3: extended }) => {
    const at = whole.search(new RegExp(`^  (async )?${name}(\\??[(<:]|,$)`, 'm'))
    return at < 0 ? [] : { line: lineAt(index + at), does: `${type ?? extended}.${name}` }
  })
  const around = [...code.matchAll(new RegExp(`\\bwrap\\(\\s*(\\w+),\\s*'${name}'`, 'g'))]
  return [...own, ...around.map(({ index, 1: type }) => ({ line: lineAt(index), does: `stands around ${type}.${name}` }))]
}
