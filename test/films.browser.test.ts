// Nobody lacks a picture or a film, whichever folder or pack brings them.
import { expect, test } from 'vitest'
import '../src/load.ts'
import { FUSION_SHOWS, ULT_SHOWS } from '../src/cine/cut-ins/tables.ts'
import { SCENES } from '../src/cine/pictures/table.ts'
import { FUSIONS } from '../src/core/content/fusions.ts'
import { CHARS } from '../src/core/content/heroes.ts'
import { labOnly } from '../src/core/lab.ts'
import { SHOWS } from '../src/draws/intros/table.ts'
import { QUOTES } from '../src/draws/signal/quotes.ts'
import { heroesOf } from '../src/packs/pack.ts'

/** The hidden test heroes too. */
const HEROES = Object.getOwnPropertyNames(CHARS)

/** The player's hero is never drawn; the others are revealed by the films of their own banners. */
const NO_ENTRANCE = [
  ...'grobrax grobrax_p zyzeth gladryn fytry scar zibek grorax rageplo'.split(' '),
  ...'blipefor shozhim klidryfax tiboth gamagyn blainupan'.split(' '),
]

test.each<[string, Record<string, unknown>, string[]]>([
  // Both kits of the player's hero share one picture.
  ['a picture', SCENES, ['grobrax_p']],
  ['an ultimate', ULT_SHOWS, []],
  ['an entrance', SHOWS, NO_ENTRANCE],
])('every hero has %s, and those of the hidden stand in no list', (_, table, without) => {
  expect(HEROES.filter((hero) => !table[hero] && !without.includes(hero))).toEqual([])
  expect(Object.keys(table).filter((key) => !CHARS[key] || labOnly(key))).toEqual([])
})

const FOURS = 'f_tizhe3 f_ring f_alley f_judges f_helm f_table'.split(' ')

test("every combo has its film, but for the nine four-stars' own", () => {
  expect(Object.keys(FUSIONS).filter((combo) => !FUSION_SHOWS[combo])).toEqual(FOURS)
})

test('the agents, who have no entrance to speak in, have their quotes', () => {
  expect(heroesOf('vrofetha').filter((hero) => !QUOTES[hero])).toEqual([])
})
