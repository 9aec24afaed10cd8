// Rotodram: with her everybody is faster, every broken weakness cracks once more, and what has bloomed gets up later.
import './row.ts'
import './row.en.ts'
import './texts.ts'
import './dossier.ts'
import './dossier.en.ts'
import { applyEffects, resolveTargets } from '../../../battle/abilities/abilities.ts'
import { breakDmg } from '../../../battle/abilities/breaks.ts'
import type { Battle } from '../../../battle/battle.ts'
import { effects, kit, techniques } from '../../../battle/kit.ts'
import { always } from '../../../battle/moments.ts'
import { alive, spdOf, sv } from '../../../battle/stats.ts'
import { gift } from '../../../battle/trace-tools.ts'
import { traceAb } from '../../../battle/traces.ts'
import { type BattleBuff, type BattleUnit, makeBuff } from '../../../battle/unit.ts'
import { TUNING } from '../../../core/tuning.ts'

const SPIRAL = 'Спираль'
const OVERTONE = 'Обертон'

/** A broken foe would get up, but the mark on it blooms. */
function rebloom(battle: Battle, foe: BattleUnit, mark: BattleBuff): void {
  foe.buffs = foe.buffs.filter((buff) => buff !== mark)
  battle.push({ t: 'status', u: foe, text: 'Цветение: пробитие продлено', debuff: true })
  const { src, m = 0.6 } = mark
  if (src) battle.hit(src, foe, 0, { fixed: breakDmg(src, foe, m), e: 'ice', isDot: true, label: 'Цветение' })
  if (alive(foe)) foe.av = ((0.2 + 0.1 * (src ? sv(src, 'breakE') : 0)) * TUNING.avBase) / spdOf(foe)
}

/** Her skill, for the whole party. */
function overtone(battle: Battle): void {
  const actor = battle.ally('rotodram')
  if (!actor) return
  const ability = traceAb(actor, actor.kit.skill, 'skill')
  applyEffects(battle, { actor, ability, kind: 'skill', targets: resolveTargets(battle, actor, ability), hits: new Set() })
}

kit('rotodram', {
  stands(battle, u) {
    const v = battle.ask('spiralSpd', u) || 0.1
    for (const ally of battle.allies) {
      if (ally !== u) battle.addBuff(ally, { s: 'spdP', v, turns: 999, name: SPIRAL, src: u }, true)
    }
  },

  allyBreakDealt(battle, u, src, foe) {
    if (src.side !== 'ally') return
    const m = 1.2 * battle.traceTalent(u) + battle.sum('spiralBreak', u)
    battle.hit(u, foe, 0, { fixed: breakDmg(u, foe, m), e: 'ice', isDot: true, label: SPIRAL })
  },

  auto(battle, u) {
    const rings = u.buffs.some(({ name, turns }) => name === OVERTONE && turns > 1)
    return { skill: battle.sp >= 1 && !rings }
  },

  start(battle, u) {
    if (!battle.hasBonus(u, 'a2')) return
    for (const ally of battle.allies) ally.buffs.push(makeBuff({ perm: true, ...gift(u, 'a2', 'breakE', 0.2, 999) }))
  },

  turn(battle, u) {
    if (battle.hasBonus(u, 'a4')) battle.gainEnergy(u, 5)
  },

  spiralSpd: (battle, u) => (battle.eidOn(u, 2) ? 0.15 : 0),
  spiralBreak: (battle, u) => (battle.eidOn(u, 4) ? 0.8 : 0),

  done(battle, u, { kind }) {
    if (kind !== 'skill' || !battle.hasBonus(u, 'a6')) return
    const extra = Math.min(0.36, Math.max(0, Math.floor((sv(u, 'breakE') - 1.2 + 1e-9) / 0.1)) * 0.06)
    for (const { buffs } of battle.livingAllies) {
      const overtone = buffs.find(({ s, name }) => s === 'dmgP' && name === OVERTONE)
      if (overtone) overtone.v += extra
    }
  },

  act(battle, u, kind) {
    if (kind !== 'ult') return
    const turns = battle.eidOn(u, 6) ? 3 : 2
    if (battle.eidOn(u, 1))
      for (const ally of battle.livingAllies) battle.addBuff(ally, gift(u, 1, 'defIgnore', 0.2, turns), true)
  },

  turnsUp: (battle, u, { s }, kind) => (s === 'resPen' && kind === 'ult' && battle.eidOn(u, 6) ? 1 : 0),
})

effects({
  bloom(battle, { m, turns }, src) {
    const mark = { s: 'bloom', v: 0, m, turns, name: 'Цветение', debuff: true, src } as const
    for (const foe of battle.living) battle.addBuff(foe, mark)
  },
})

techniques({ rotodramSkill: (battle) => overtone(battle) })

always({
  staysDown(battle, foe) {
    const mark = foe.buffs.find(({ s }) => s === 'bloom')
    if (!mark) return undefined
    rebloom(battle, foe, mark)
    return alive(foe) ? 'down' : 'dead'
  },
})

declare module '../../../core/content/stats.ts' {
  interface Stats {
    bloom: true
  }
}
declare module '../../../core/content/abilities.ts' {
  interface EffectKinds {
    /** Marks the foes: a broken one stays down longer and takes `m` of the break damage. */
    bloom: true
  }
}
declare module '../../../battle/moments.ts' {
  interface OwnMoments {
    /** Added to the multiplier of the second crack; the party's speed, when not the usual one. */
    spiralBreak(): number
    spiralSpd(): number
  }
}
