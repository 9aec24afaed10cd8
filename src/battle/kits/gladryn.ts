// Gladryn: two stances, strong attacks between them, and old anomalies that burst.
import { kit, techniques } from '../kit.ts'
import { atkOf } from '../stats.ts'

kit('gladryn', {
  ability(_battle, { kit, flags }, kind) {
    return kind === 'basic' && flags.shinra && kit.enhanced ? { ab: kit.enhanced, kind: 'enhanced' } : undefined
  },

  pay(_battle, { flags }, { kind }) {
    if (kind === 'enhanced' && flags.shinra) flags.shinra--
  },

  auto(battle) {
    const odd = battle.living.some(({ dots, frozen, frozenSrc, frostbite }) => dots.length || (frozen && frozenSrc) || frostbite)
    return { skill: battle.sp >= (odd ? 1 : 2) }
  },
})

techniques({
  gladrynTech(battle, src) {
    for (const foe of battle.living) battle.addDot(src, foe, 'shock', atkOf(src) * 0.6, 2)
  },
})

declare module '../unit.ts' {
  interface UnitFlags {
    /** Strong attacks left. */
    shinra?: number
  }
}
