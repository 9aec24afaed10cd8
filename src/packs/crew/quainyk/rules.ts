// Quainyk: three broken weaknesses heat the boiler enough for a strike at everybody.
import './row.ts'
import './row.en.ts'
import './texts.ts'
import './dossier.ts'
import './dossier.en.ts'
import { kit } from '../../../battle/kit.ts'
import { alive, atkOf } from '../../../battle/stats.ts'
import { again, dmgM, gift, half, lands, suffers } from '../../../battle/trace-tools.ts'
import { outOfTurn } from '../../../battle/turns/after.ts'
import { withQuainyk } from '../tools.ts'

const FULL = 3

withQuainyk({
  strike(battle) {
    const u = battle.ally('quainyk')
    if (!u || battle.over || !battle.enemies.some(alive) || (u.flags.charges ?? 0) < FULL) return false
    u.flags.charges = 0
    outOfTurn(battle, u, { name: 'Полный пар', fid: 'victory' }, () => {
      const foes = battle.living
      const m = 1.4 * battle.traceTalent(u)
      for (const foe of foes) battle.hit(u, foe, m, { e: 'fire', tough: 10, kind: 'follow' })
      battle.gainEnergy(u, 10)
      battle.tell('rush', u)
      return foes
    })
    return true
  },
})

kit('quainyk', {
  stands(_battle, u, first) {
    if (first) u.flags.charges = 1
  },

  allyBreak(battle, u, src) {
    const more = src === u && battle.actKind === 'skill' && battle.eidOn(u, 4) ? 2 : 1
    u.flags.charges = Math.min(FULL, (u.flags.charges ?? 0) + more)
  },

  after(battle, u, _kind, hits) {
    if (!battle.hasBonus(u, 'a2')) return
    for (const foe of hits) if (alive(foe) && lands(battle, u, foe, 0.5)) battle.addDot(u, foe, 'burn', atkOf(u) * 0.3, 2)
  },

  act(battle, u, kind, _targets, _ab, hits) {
    if (kind !== 'ult' || !battle.eidOn(u, 6)) return
    for (let n = 0; n < 2; n++) again(battle, u, dmgM(u, 'ult') * 0.4, { e: 'fire', kind: 'ult' }, hits)
  },

  rush(battle, u) {
    if (battle.eidOn(u, 1)) battle.addBuff(u, gift(u, 1, 'spdP', 0.2, 2))
  },

  crit: (battle, u) => (u.hp >= u.maxHp * 0.8 && battle.hasBonus(u, 'a6') ? 0.15 : 0),

  dmg(battle, u, foe, { kind }) {
    const hot = kind === 'skill' && suffers(foe, 'burn') && battle.hasBonus(u, 'a4') ? 0.2 : 0
    return hot + (half(foe) && battle.eidOn(u, 2) ? 0.15 : 0)
  },
})

declare module '../../../battle/unit.ts' {
  interface UnitFlags {
    charges?: number
  }
}
declare module '../../../battle/moments.ts' {
  interface OwnMoments {
    /** The boiler has struck. */
    rush(): void
  }
}
