// Lablun: whoever is slowed is crushed once more.
import './row.ts'
import './row.en.ts'
import './texts.ts'
import './dossier.ts'
import './dossier.en.ts'
import { kit } from '../../../battle/kit.ts'
import { alive, slowed } from '../../../battle/stats.ts'
import { again, dmgM, gift, lands } from '../../../battle/trace-tools.ts'
import type { BattleUnit } from '../../../battle/unit.ts'

const SLOW = 'Замедление'

kit('lablun', {
  after(battle, u, _kind, hits) {
    for (const foe of hits) {
      // The attack that filled hits may already have killed this foe, and one that is not slowed
      // gets no extra hit.
      if (!alive(foe) || !slowed(foe)) continue
      battle.hit(u, foe, 0.6 * battle.traceTalent(u), { e: 'imag', label: 'Искривление' })
      // Told once per extra hit, so with eid 2 an attack on three slowed foes brings 9 energy
      // through talentHit below.
      battle.tell('talentHit', u, foe)
    }
  },

  chanceUp: (battle, u, { k }, kind) => (k === 'debuff' && kind === 'skill' && battle.eidOn(u, 4) ? 0.35 : 0),

  talentHit(battle, u) {
    if (battle.eidOn(u, 2)) battle.gainEnergy(u, 3)
  },

  dmg: (battle, u, foe) => (slowed(foe) && battle.hasBonus(u, 'a6') ? 0.2 : 0),

  act(battle, u, kind, { main }, _ab, hits) {
    if (kind === 'ult') {
      if (battle.hasBonus(u, 'a2')) {
        const debuff = { debuff: true, ...gift(u, 'a2', 'vuln', 0.12, 2) }
        for (const foe of battle.living) if (lands(battle, u, foe, 1)) battle.addBuff(foe, debuff)
      }
      if (battle.hasBonus(u, 'a4')) battle.gainEnergy(u, 10)
      // Set, not added: a second ultimate before the strikes are spent brings the count back to 2,
      // not up to 4. The return below keeps the ultimate from spending one itself.
      if (battle.eidOn(u, 1)) u.flags.e1 = 2
      return
    }
    if (kind !== 'basic' && kind !== 'skill') return
    if (kind === 'skill' && battle.eidOn(u, 6)) {
      const foe = again(battle, u, dmgM(u, 'skill'), { e: 'imag', tough: 10, kind }, hits)
      // The base chance is not written here but gathered from the chanceUp hooks; the one above
      // gives 0.35 with eid 4.
      const chance = battle.sum('chanceUp', u, { k: 'debuff', s: 'spdP' }, kind)
      if (alive(foe) && lands(battle, u, foe, chance)) {
        battle.addBuff(foe, { s: 'spdP', v: -0.1, turns: 2, name: SLOW, debuff: true, src: u })
      }
    }
    // After an ultimate, a skill takes the count from 2 to 1 and a basic attack from 1 to 0; the
    // next action stops here. With no foe left the count is kept.
    if (!u.flags.e1 || !battle.living.length) return
    u.flags.e1--
    const m = dmgM(u, kind) * (kind === 'basic' ? 0.5 : 0.8)
    // The main target may have died from the action, and then the strike goes to another foe.
    if (alive(main)) battle.hit(u, main, m, { e: 'imag', kind })
    else again(battle, u, m, { e: 'imag', kind }, hits)
  },
})

declare module '../../../battle/unit.ts' {
  interface UnitFlags {
    /** Actions that strike once more. */
    e1?: number
  }
}
declare module '../../../battle/moments.ts' {
  interface OwnMoments {
    /** The talent's extra hit is done. */
    talentHit(target: BattleUnit): void
  }
}
