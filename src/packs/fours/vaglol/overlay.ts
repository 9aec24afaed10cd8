// Vaglol's Bowstrings, and the turns until her arrow is back.
import { gauge } from '../../../battle/screen/details/status-row.ts'
import { onScreen } from '../../../battle/screen/on-screen.ts'
import { BOW, BOW_COLOUR, KESTREL, STRINGS } from './row.ts'

// Shows the Bowstrings and the arrow's countdown on the battle screen, reading the flags that
// rules.ts keeps and changing nothing. Her own rows cover the empty and waiting states, while the
// rows for everybody replace the plain buffs with a gauge of the strings left.
onScreen('vaglol', {
  // A `dBow` of 0 still wins over the flag, since `??` passes on only undefined or null.
  pips: (u) => ({ lit: u.dBow ?? u.flags.bow ?? 0, most: STRINGS, col: BOW_COLOUR }),
  // Among everybody's tags, so that it follows the buffs.
  allyTags: ({ flags: { arrowCd } }) => [arrowCd && `Стрела ${arrowCd}`],
  states: ({ flags: { bow, arrowCd } }) => [
    !bow && gauge(BOW, 0, STRINGS, 'Пока есть Тетива, атака всех союзников выше.'),
    arrowCd
      ? { name: 'Золотая стрела', turns: arrowCd, text: 'Ещё не вернулась: обычная атака не усилена.' }
      : { name: 'Золотая стрела', text: 'Следующая обычная атака усилена.' },
  ],
  anyStates({ buffs }, battle) {
    const bow = battle.ally('vaglol')?.flags.bow
    if (!bow) return []
    // The prefix test is needed because the crit damage buff has a longer name that begins with
    // KESTREL. Both buffs are made with 999 turns, so the gauge shows the string count instead.
    return buffs.map(
      ({ name }) =>
        (name === BOW || name.startsWith(KESTREL)) &&
        gauge(name, bow, STRINGS, name === BOW ? 'В конце хода союзника одна Тетива слабеет.' : 'Действует, пока есть Тетива.'),
    )
  },
})

declare module '../../../battle/unit.ts' {
  interface BattleUnit {
    dBow?: number
  }
}
