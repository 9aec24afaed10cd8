// Lablun: whoever is slowed is crushed once more.
import { kit } from '../kit.ts'
import { alive, bsum } from '../stats.ts'

kit('lablun', {
  talent(battle, u, _kind, hits) {
    for (const foe of hits) {
      if (!alive(foe) || bsum(foe, 'spdP') >= 0) continue
      battle.hit(u, foe, 0.6 * battle.traceTalent(u), { e: 'imag', label: 'Искривление' })
      battle.kitFx(u, 'talentHit', foe)
    }
  },
})
