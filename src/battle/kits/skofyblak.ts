// Skofyblak: weaknesses and bugs for whoever has too few.
import { techniques } from '../kit.ts'

techniques({
  skofyblakTech(battle, src) {
    for (const foe of battle.living) battle.hit(src, foe, 0.8, { e: 'quant', tough: 20, anyTough: true, kind: 'tech' })
  },
})
