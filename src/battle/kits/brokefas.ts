// Brokefas: lightning strikes the shocked twice.
import { kit } from '../kit.ts'
import { alive } from '../stats.ts'

kit('brokefas', {
  talent(battle, u, _kind, hits) {
    for (const foe of hits) {
      // Foes that the attack felled or that carry no shock are passed over; the others take one
      // extra hit each.
      if (!alive(foe) || !foe.dots.some(({ type }) => type === 'shock')) continue
      battle.hit(u, foe, 0.72 * battle.traceTalent(u), { e: 'elec', label: 'Обратная связь' })
      battle.kitFx(u, 'talentHit', foe)
    }
  },
})
