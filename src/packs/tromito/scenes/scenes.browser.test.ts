// The three have all their films and pictures.
import { expect, test } from 'vitest'
import '../../../load.ts'
import { FUSION_SHOWS, ULT_SHOWS } from '../../../cine/cut-ins/tables.ts'
import { SCENES } from '../../../screens/eidolons/table.ts'
import { TROMITO } from '../pack.ts'

test('no hero and no combo of the convention is left without its films', () => {
  for (const table of [ULT_SHOWS, SCENES]) expect(TROMITO.IDS.filter((hero) => !table[hero])).toEqual([])
  expect(Object.keys(TROMITO.FUSIONS).filter((combo) => !FUSION_SHOWS[combo])).toEqual([])
})
