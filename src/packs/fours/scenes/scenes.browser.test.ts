// The signs in the pictures of the nine follow the language.
import { expect, test } from 'vitest'
import '../../../load.ts'
import { pic } from '../../../cine/pictures/picture.ts'
import { setCurrentLang } from '../../../core/language.ts'

test('a picture with words in it is painted anew in the other language', () => {
  const russian = pic('bloklovar').raw.toDataURL()
  setCurrentLang('en')
  expect(pic('bloklovar').raw.toDataURL() === russian).toBe(false)
})
