// npm run check -- wraps NAME: where the operation NAME is defined, and who stands around it, the outermost last.
import { readFileSync } from 'node:fs'
import { bundle, from } from '../bundle.mjs'
import { placesOf } from './operations.mjs'

export async function tellWraps(name) {
  const { files } = await bundle({ entry: [`import ${from('src/main.ts')}`] }, 'es')
  const places = files
    .filter((file) => file.startsWith('src/'))
    .flatMap((file) => placesOf(readFileSync(file, 'utf8'), name).map(({ line, does }) => `${file}:${line}  ${does}`))
  console.log(places.join('\n') || `No feature adds an operation ${name}`)
}
