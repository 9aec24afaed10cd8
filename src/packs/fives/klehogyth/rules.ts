// Klehogyth: his spirit has a turn of its own, which comes sooner and strikes more often with every move of the general.
import './row.ts'
import './row.en.ts'
import './dossier.ts'
import './dossier.en.ts'
import { effects, kit, techniques } from '../../../battle/kit.ts'
import { alive, coneP } from '../../../battle/stats.ts'
import { gift } from '../../../battle/trace-tools.ts'
import { TUNING } from '../../../core/tuning.ts'
import { lordHits, summonLord } from './spirit.ts'

kit('klehogyth', {
  // Once a battle: a general who gets up again fights without his spirit.
  start(battle, u) {
    if (!alive(u)) return
    if (battle.hasBonus(u, 'a4')) battle.gainEnergy(u, TUNING.klEnergy)
    summonLord(battle, u)
  },

  acted(_battle, u, kind) {
    if ((kind === 'skill' || kind === 'ult') && coneP(u, 'dawn', 3)) u.flags.somnus = true
  },

  act(battle, u, kind, { all }) {
    if (kind === 'ult' && battle.hasBonus(u, 'a6')) for (const foe of all) battle.delay(foe, 0.1)
  },

  dmg: (_battle, _u, _foe, o) => o.lordSleep ?? 0,
  critD: (_battle, _u, _foe, o) => o.lordCrit ?? 0,
  lordAdj: (battle, u) => (battle.eidOn(u, 1) ? 0.2 : 0),

  lordHit(battle, u, foe) {
    if (battle.eidOn(u, 4)) battle.delay(foe, 0.02)
  },

  lordDone(battle, u, foes) {
    if (battle.eidOn(u, 2)) battle.advance(u, 0.2)
    if (battle.eidOn(u, 6)) for (const foe of foes) battle.addBuff(foe, { debuff: true, ...gift(u, 6, 'vuln', 0.2, 2) })
  },
})

effects({
  lordHits(battle, { v }) {
    const u = battle.ally('klehogyth')
    if (u) lordHits(battle, u, Number(v))
  },
})

techniques({ klehogythTech: (battle, src) => lordHits(battle, src, TUNING.klTechHits) })

declare module '../../../core/content/abilities.ts' {
  interface EffectKinds {
    /** The spirit gains `v` strikes. */
    lordHits: true
  }
}
