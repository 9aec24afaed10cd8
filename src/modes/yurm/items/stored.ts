// How items and the open choice are read from a save.
import { type Check, oneOf, orNull, rowOf, strict, whole, yesNo } from '../../../world/saves/checks.ts'
import { savedFields, unitId } from '../run/stored.ts'
import type { YurmChoiceKinds } from './choice.ts'
import { ITEMS } from './table.ts'

const itemId = oneOf(...Object.keys(ITEMS))
const choices: Check[] = []

/** Says how an option of a kind of choice is checked. */
export function savedChoice(kind: keyof YurmChoiceKinds, option: Check): void {
  choices.push(strict({ from: orNull(whole), kind: oneOf(kind), options: rowOf(option) }))
}

savedChoice('item', strict({ id: itemId, sp: yesNo }))
savedChoice('hero', strict({ hero: unitId }))

savedFields('item', { id: itemId })
savedFields('run', {
  gemGold: whole,
  // A choice that is lost can be opened again: what opens it is still there.
  choice: (value) => choices.map((check) => check(value)).find(Boolean) ?? null,
})
