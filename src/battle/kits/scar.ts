// Lithux: a seal that the party breaks together, and a nightmare in between.
import { techniques } from '../kit.ts'

techniques({
  lithuxTech(battle, src) {
    const [foe] = battle.living
    if (foe) battle.sealElysium?.(src, foe, 2, 2)
  },
})
