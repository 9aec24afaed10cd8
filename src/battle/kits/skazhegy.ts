// Skazhegy: strikes with the health that he has lost.
import { techniques } from '../kit.ts'

techniques({
  skazhegyTech(battle, src) {
    battle.consumeHp(src, 0.2)
    for (const foe of battle.living) battle.hit(src, foe, 0, { hpM: 0.4, e: 'wind', tough: 10, kind: 'tech' })
    battle.resolvePidrazem?.()
  },
})
