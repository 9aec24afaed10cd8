/*
 * Checks the sentence that stands for a locked piece, in Russian and in English. The cases share a
 * game in which one hero has level 10 and one eidolon, and vary the hero and the need.
 */
import { afterEach, expect, test } from 'vitest'
import '../../../rules.ts'
import { CHARS } from '../../../core/content/heroes.ts'
import { setCurrentLang } from '../../../core/language.ts'
import { Game } from '../../../world/game.ts'
import { newRosterEntry } from '../../../world/state.ts'
import { type InfoNeed, MABRESKA } from './info.ts'
import { infoLock } from './locks.ts'

function played(): Game {
  const game = new Game({ seed: 1 })
  game.state.roster.lablun = { ...newRosterEntry(10), eid: 1 }
  return game
}

// The language is shared by the whole module, so the English test would otherwise leak into later
// ones.
afterEach(() => setCurrentLang('ru'))

// An undefined result means open. In the last row the hero is not in the roster and counts as
// level 0, so even a need of level 1 locks the piece.
test.each<[key: string, need: InfoNeed | undefined, says: string | undefined]>([
  ['lablun', undefined, undefined],
  ['lablun', { lvl: 10, eid: 1, char: 'lablun' }, undefined],
  ['lablun', { lvl: 20, eid: 2 }, 'Откроется на ур. 20, с Эйдолоном II.'],
  ['lablun', { ...MABRESKA, char: 'vegyx' }, `Откроется когда ${CHARS.vegyx.name} будет в отряде, позже по сюжету.`],
  ['vegyx', { lvl: 1 }, 'Откроется на ур. 1.'],
])('the lock of %s by %o', (key, need, says) => {
  expect(infoLock(played(), key, need)).toBe(says)
})

test('a lock speaks English', () => {
  setCurrentLang('en')
  expect(infoLock(played(), 'lablun', { lvl: 20, eid: 2, char: 'vegyx', flag: 'ending' })).toBe(
    'Unlocks at Lv. 20, at Eidolon II, when Vegyx joins the party, later in the story.',
  )
})
