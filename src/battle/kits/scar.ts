// Lithux: a seal that the party breaks together, and a nightmare in between.
import { kit, techniques } from '../kit.ts'

kit('scar', {
  ability(_battle, { kit, flags }, kind) {
    if (!flags.nightmare) return undefined
    if (kind === 'basic' && kit.nbasic) return { ab: kit.nbasic, kind: 'enhanced' }
    return kind === 'skill' && kit.nskill ? { ab: kit.nskill, kind } : undefined
  },

  auto: (battle, u) => ({ skill: battle.sp >= 1 && !battle.living.some(({ elys }) => elys?.by === u) }),
})

techniques({
  lithuxTech(battle, src) {
    const [foe] = battle.living
    if (foe) battle.sealElysium?.(src, foe, 2, 2)
  },
})
