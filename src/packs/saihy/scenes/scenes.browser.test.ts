// The six have all their films and pictures; the test heroines have theirs too, but in no list.
import { expect, test } from 'vitest'
import '../../../load.ts'
import { FUSION_SHOWS, ULT_SHOWS } from '../../../cine/cut-ins/tables.ts'
import { SHOWS } from '../../../draws/intros/table.ts'
import { SCENES } from '../../../screens/eidolons/table.ts'
import { SAIHY } from '../pack.ts'

const HIDDEN = ['loplas', 'rebozhyx']

test('nobody is left without films, and the hidden stay hidden', () => {
  for (const table of [ULT_SHOWS, SHOWS, SCENES]) {
    expect([...SAIHY.IDS, ...HIDDEN].filter((hero) => !table[hero])).toEqual([])
    expect(Object.keys(table).filter((hero) => HIDDEN.includes(hero))).toEqual([])
  }
  expect(Object.keys(SAIHY.FUSIONS).filter((combo) => !FUSION_SHOWS[combo])).toEqual([])
})
