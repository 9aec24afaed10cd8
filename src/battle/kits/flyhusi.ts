// Flyhusi: a gentle shock after every friend's blow.
import { kit, techniques } from '../kit.ts'
import { alive } from '../stats.ts'

kit('flyhusi', {
  auto(battle, _u, _hurt, target) {
    const on = battle.living.reduce((best, foe) => (foe.dots.length > best.dots.length ? foe : best), target)
    return { skill: battle.sp >= (on.dots.length ? 1 : 3), target: on }
  },
})

techniques({
  flyhusiTech(battle, src) {
    for (const foe of battle.living) {
      battle.hit(src, foe, 0.5, { e: 'elec', tough: 10, kind: 'tech' })
      if (alive(foe)) battle.flyhusiShock?.(src, foe, 1)
    }
  },
})
