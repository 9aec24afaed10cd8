// Rotodram: with her everybody is faster, every broken weakness cracks once more, and what has bloomed gets up later.
import { extend } from '../../core/extend.ts'
import { TUNING } from '../../core/tuning.ts'
import { Battle } from '../battle.ts'
import { effects, kit, techniques } from '../kit.ts'
import { alive, spdOf, sv } from '../stats.ts'
import type { BattleBuff, BattleUnit } from '../unit.ts'

const SPIRAL = 'Спираль'

const garden = extend(Battle, {
  /** A broken foe would get up, but the mark on it blooms. */
  rebloom(foe: BattleUnit, mark: BattleBuff): void {
    foe.buffs = foe.buffs.filter((buff) => buff !== mark)
    this.push({ t: 'status', u: foe, text: 'Цветение: пробитие продлено', debuff: true })
    const { src, m = 0.6 } = mark
    if (src) this.hit(src, foe, 0, { fixed: this.breakDmg(src, foe, m), e: 'ice', isDot: true, label: 'Цветение' })
    if (alive(foe)) foe.av = ((0.2 + 0.1 * (src ? sv(src, 'breakE') : 0)) * TUNING.avBase) / spdOf(foe)
  },

  /** Her skill, for the whole party. */
  overtone(): void {
    const actor = this.ally('rotodram')
    if (!actor) return
    const ability = this.traceAb(actor, actor.kit.skill, 'skill')
    this.applyEffects({ actor, ability, kind: 'skill', targets: this.resolveTargets(actor, ability), hits: new Set() })
  },
})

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

effects({
  bloom(battle, { m, turns }, src) {
    const mark = { s: 'bloom', v: 0, m, turns, name: 'Цветение', debuff: true, src }
    for (const foe of battle.living) battle.addBuff(foe, mark)
  },
})

techniques({ rotodramSkill: (battle) => battle.overtone() })

type Garden = typeof garden
declare module '../battle.ts' {
  interface Battle extends Garden {}
}
