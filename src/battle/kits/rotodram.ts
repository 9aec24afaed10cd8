// Rotodram: with her everybody is faster, and every broken weakness cracks once more.
import { kit, techniques } from '../kit.ts'

const SPIRAL = 'Спираль'

kit('rotodram', {
  opening(battle, u) {
    const v = battle.kitFx(u, 'spiralSpd') || 0.1
    for (const ally of battle.allies) {
      if (ally !== u) battle.addBuff(ally, { s: 'spdP', v, turns: 999, name: SPIRAL, src: u }, true)
    }
  },

  spiral(battle, u, foe, src) {
    if (src.side !== 'ally') return
    const m = 1.2 * battle.traceTalent(u) + (battle.kitFx(u, 'spiralBreak') || 0)
    battle.hit(u, foe, 0, { fixed: battle.breakDmg(u, foe, m), e: 'ice', isDot: true, label: SPIRAL })
  },

  auto(battle, u) {
    const rings = u.buffs.some(({ name, turns }) => name === 'Обертон' && turns > 1)
    return { skill: battle.sp >= 1 && !rings }
  },
})

techniques({ rotodramSkill: (battle) => battle.overtone?.() })
