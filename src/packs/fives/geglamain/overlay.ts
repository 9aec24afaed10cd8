// Geglamain's moons, and the sword that she becomes.
import { floatAt } from '../../../battle/screen/apply-event.ts'
import { shakeAtLeast, shout } from '../../../battle/screen/cues.ts'
import { gauge } from '../../../battle/screen/details/status-row.ts'
import { onScreen } from '../../../battle/screen/on-screen.ts'
import type { BattleUnit } from '../../../battle/unit.ts'
import { TUNING } from '../../../core/tuning.ts'
import { ICE, notice } from '../stage.ts'
import { SWORD } from '../titles.ts'

/**
 * A maximum set on the unit wins over the common one from the tuning.
 */
const mostOf = ({ flags }: BattleUnit): number => flags.syzMax ?? TUNING.gmSyzMax

onScreen('geglamain', {
  passing: [SWORD],
  refusal: { basic: 'В Спектральной трансмиграции доступен только навык.' },
  commands(ui, _c, { flags }, x, y) {
    if (flags.trans) notice(ui, `Ольвенар: Бельтуга ${flags.syz ?? 0}`, x, y, ICE)
  },
  // dSyz, when set, takes precedence over the rules' own count, even at 0, because ?? passes over
  // only null and undefined.
  pips: (u) => ({ lit: u.dSyz ?? u.flags.syz ?? 0, most: mostOf(u), col: ICE }),
  firstTags: ({ flags }) => [flags.trans && 'Ольв.'],
  states: (u) => [
    gauge('Бельтуга', u.flags.syz, mostOf(u), 'С двумя Гегламайн становится мечом. Меч тратит по одной на навык.'),
    u.flags.trans && { name: SWORD, text: 'Обычной атаки нет, а удары берут здоровье союзников и от этого сильнее.' },
  ],
  events: {
    trans(ui, { u, on }, bt) {
      // Leaving the form gets only a small floating line and returns early; the shout, the shake
      // and the sound are kept for becoming the sword.
      if (!on) return floatAt(ui, u, 'Ольвенар окончена', ICE, 11)
      shout(bt, 'ОЛЬВЕНАР', `${u.name} становится мечом`, ICE, 1)
      shakeAtLeast(bt, 6)
      ui.sfx('ult')
    },
  },
})

declare module '../../../battle/unit.ts' {
  interface BattleUnit {
    /**
     * Optional, since a unit may have no separate count for the screen; the pips then fall back to
     * flags.syz and after that to 0.
     */
    dSyz?: number
  }
}
