// Skofyblak: weaknesses and bugs for whoever has too few.
import { kit, techniques } from '../kit.ts'

kit('skofyblak', {
  auto(battle) {
    const [on] = battle.living.filter(({ implant }) => !implant).sort((a, b) => b.hp - a.hp)
    return { skill: !!on && battle.sp >= 1, target: on }
  },
})

techniques({
  skofyblakTech(battle, src) {
    for (const foe of battle.living) battle.hit(src, foe, 0.8, { e: 'quant', tough: 20, anyTough: true, kind: 'tech' })
  },
})
