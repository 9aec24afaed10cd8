// Skazhegy: strikes with the health that he has lost.
import { kit, techniques } from '../kit.ts'

kit('skazhegy', {
  ability(battle, u, kind) {
    return kind === 'basic' && u.kit.enhanced && battle.inHell?.(u) ? { ab: u.kit.enhanced, kind: 'enhanced' } : undefined
  },

  auto: (battle, u) => ({ skill: !battle.inHell?.(u) && battle.sp >= 1 && u.hp > u.maxHp * 0.45 }),
})

techniques({
  skazhegyTech(battle, src) {
    battle.consumeHp(src, 0.2)
    for (const foe of battle.living) battle.hit(src, foe, 0, { hpM: 0.4, e: 'wind', tough: 10, kind: 'tech' })
    battle.resolvePidrazem?.()
  },
})
