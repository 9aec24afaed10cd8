// Gabesku: her orders give an ally its turn, and her banner is worth something as long as she stands.
import './row.ts'
import './row.en.ts'
import './texts.ts'
import './dossier.ts'
import './dossier.en.ts'
import type { Battle } from '../../../battle/battle.ts'
import { kit } from '../../../battle/kit.ts'
import { alive } from '../../../battle/stats.ts'
import { gift, giftName, setBuff, sp1 } from '../../../battle/trace-tools.ts'
import { outOfTurn } from '../../../battle/turns/after.ts'
import type { BattleUnit } from '../../../battle/unit.ts'

function banner(battle: Battle, u: BattleUnit, v: number): void {
  if (battle.hasBonus(u, 'a6')) for (const ally of battle.allies) setBuff(ally, giftName(u, 'a6'), 'dmgP', v)
}

kit('gabesku', {
  start(battle, u) {
    if (!battle.hasBonus(u, 'a4')) return
    for (const ally of battle.livingAllies) battle.addBuff(ally, gift(u, 'a4', 'defP', 0.2, 2))
  },

  turn(_battle, { flags }) {
    flags.volley = true
  },

  down: (battle, u) => banner(battle, u, 0),
  stands: (battle, u) => banner(battle, u, 0.1),

  act(battle, u, kind, { ally }) {
    if (kind === 'basic') battle.hasten(u, 0.25 * battle.traceTalent(u))
    if (kind !== 'skill') return
    if (battle.eidOn(u, 1) && battle.rng.chance(0.5)) sp1(battle, u, `${giftName(u, 1)}: +1 очко навыка`)
    if (ally && battle.eidOn(u, 2)) battle.addBuff(ally, gift(u, 2, 'spdP', 0.3, 1))
  },

  turnsUp: (battle, u, { s }, kind) => (s === 'dmgP' && kind === 'skill' && battle.eidOn(u, 6) ? 1 : 0),

  /** Her second volley follows a friend's basic attack. */
  allyAfter(battle, u, _ally, kind, hits) {
    const foe =
      kind === 'basic' &&
      u.flags.volley &&
      battle.eidOn(u, 4) &&
      hits.find((other) => alive(other) && other.weak.includes('wind'))
    if (!foe) return
    u.flags.volley = false
    outOfTurn(battle, u, { name: giftName(u, 4) }, () => {
      battle.hit(u, foe, 0.8, { e: 'wind', tough: 10, kind: 'follow' })
      battle.gainEnergy(u, 5)
      return [foe]
    })
  },

  crit: (battle, u, _foe, { kind }) => (kind === 'basic' && battle.hasBonus(u, 'a2') ? 0.5 : 0),
})

declare module '../../../battle/unit.ts' {
  interface UnitFlags {
    /** The second volley is ready. */
    volley?: boolean
  }
}
