// Grorax: her blast teaches everybody something, and then she lies down.
import { TUNING } from '../../core/tuning.ts'
import { kit, techniques } from '../kit.ts'
import { alive } from '../stats.ts'

kit('grorax', {
  kill(battle, u, _foe, fresh) {
    const { actKind } = battle
    if (!fresh || battle.acting !== u || (actKind !== 'ult' && actKind !== 'fusion' && actKind !== 'tech')) return
    battle.gainEnergy(u, TUNING.boomKillEnergy)
    battle.boomExp = Math.min(TUNING.boomExpMax, battle.boomExp + TUNING.boomExp)
  },

  auto(battle, u) {
    const full = (u.flags.chant ?? 0) >= (u.flags.chantMax ?? TUNING.chantMax)
    return { skill: !full && battle.sp >= 1, target: u }
  },
})

techniques({
  groraxTech(battle, src) {
    battle.acting = src
    battle.actKind = 'tech'
    for (const foe of battle.living) battle.hit(src, foe, 1.8, { e: 'fire', tough: 15, anyTough: true, kind: 'tech' })
    battle.acting = null
    battle.actKind = null
    if (alive(src)) battle.collapse?.(src, 1)
  },
})
