// Flyhusi: a gentle shock after every friend's blow.
import { techniques } from '../kit.ts'
import { alive } from '../stats.ts'

techniques({
  flyhusiTech(battle, src) {
    for (const foe of battle.living) {
      battle.hit(src, foe, 0.5, { e: 'elec', tough: 10, kind: 'tech' })
      if (alive(foe)) battle.flyhusiShock?.(src, foe, 1)
    }
  },
})
