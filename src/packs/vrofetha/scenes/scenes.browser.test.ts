// The three have all their films and pictures.
import { expect, test } from 'vitest'
import '../../../load.ts'
import { FUSION_SHOWS, ULT_SHOWS } from '../../../cine/cut-ins/tables.ts'
import { QUOTES } from '../../../draws/signal/quotes.ts'
import { SCENES } from '../../../screens/eidolons/table.ts'
import { VROFETHA } from '../pack.ts'

test('no hero and no combo of the agency is left without its films', () => {
  for (const table of [ULT_SHOWS, SCENES, QUOTES]) expect(VROFETHA.IDS.filter((hero) => !table[hero])).toEqual([])
  expect(Object.keys(VROFETHA.FUSIONS).filter((combo) => !FUSION_SHOWS[combo])).toEqual([])
})
