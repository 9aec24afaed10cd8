// The English of kits: their paragraphs are translated with the places of their numbers, and shown with the numbers in them.
import { addEnDict } from '../../../core/english/record.ts'
import { type Kits, put } from './kit.ts'

export function addKitEnglish(kits: Kits, entries: Readonly<Record<string, string>>): void {
  const filled = Object.values(kits).flatMap(({ lines }) =>
    lines.flatMap((line) => {
      const [text, ...numbers] = line
      const english = entries[text]
      return english && numbers.length ? [[put(line), put([english, ...numbers], '.')]] : []
    }),
  )
  addEnDict({ ...entries, ...Object.fromEntries(filled) })
}
