// The nine have their films and pictures, and the signs in the pictures follow the language.
import { expect, onTestFinished, test } from 'vitest'
import '../../../load.ts'
import { ULT_SHOWS } from '../../../cine/cut-ins/tables.ts'
import { setCurrentLang } from '../../../core/language.ts'
import { SHOWS } from '../../../draws/intros/table.ts'
import { pic } from '../../../screens/eidolons/gallery/picture.ts'
import { SCENES } from '../../../screens/eidolons/table.ts'
import { FOURS } from '../pack.ts'

test('no hero of the pack lacks an ultimate, an entrance or a picture', () => {
  for (const table of [ULT_SHOWS, SHOWS, SCENES]) expect(FOURS.IDS.filter((hero) => !table[hero])).toEqual([])
})

test('a picture with words in it is painted anew in the other language', () => {
  onTestFinished(() => setCurrentLang('ru'))
  const russian = pic('bloklovar').raw.toDataURL()
  setCurrentLang('en')
  expect(pic('bloklovar').raw.toDataURL() === russian).toBe(false)
})
