// Brokefas: lightning strikes the shocked twice.
import './row.ts'
import './row.en.ts'
import './texts.ts'
import './dossier.ts'
import './dossier.en.ts'
import { kit } from '../../../battle/kit.ts'
import { alive, atkOf } from '../../../battle/stats.ts'
import { beside, dmgM, gift, lands, suffers } from '../../../battle/trace-tools.ts'
import { traceAb } from '../../../battle/traces.ts'
import type { BattleUnit } from '../../../battle/unit.ts'

kit('brokefas', {
  after(battle, u, _kind, hits) {
    for (const foe of hits) {
      if (!alive(foe) || !foe.dots.some(({ type }) => type === 'shock')) continue
      battle.hit(u, foe, 0.72 * battle.traceTalent(u), { e: 'elec', label: 'Обратная связь' })
      battle.tell('talentHit', u, foe)
    }
  },

  start(battle, u) {
    if (battle.hasBonus(u, 'a4')) battle.gainEnergy(u, 15)
  },

  chanceUp: (battle, u, { k }, kind) => (k === 'dot' && kind === 'skill' && battle.hasBonus(u, 'a2') ? 0.2 : 0),

  act(battle, u, kind, { main }) {
    if (kind === 'basic' && main && battle.eidOn(u, 1)) {
      const foes = beside(battle, main)
      if (foes.length) battle.hit(u, battle.rng.pick(foes), dmgM(u, 'basic') * 0.6, { e: 'elec', kind })
    }
    if (kind !== 'ult' || !battle.eidOn(u, 4)) return
    const m = traceAb(u, u.kit.skill, 'skill').fx.find(({ k }) => k === 'dot')?.m ?? 0.5
    for (const foe of battle.living) {
      if (!suffers(foe, 'shock') && lands(battle, u, foe, 1)) battle.addDot(u, foe, 'shock', atkOf(u) * m, 2)
    }
  },

  talentHit(battle, u) {
    if (battle.eidOn(u, 2)) battle.gainEnergy(u, 4)
  },

  kill(battle, u) {
    if (battle.hasBonus(u, 'a6')) battle.addBuff(u, gift(u, 'a6', 'atkP', 0.2, 2))
  },

  dmg: (battle, u, foe) => (suffers(foe, 'shock') && battle.eidOn(u, 6) ? 0.3 : 0),
})

declare module '../../../battle/moments.ts' {
  interface OwnMoments {
    /** The talent's extra hit is done. */
    talentHit(target: BattleUnit): void
  }
}
