// Pazhaglyn: three doubles to choose from, a skill point for the first break of each, and one more action to lend.
import './row.en.ts'
import './dossier.ts'
import './dossier.en.ts'
import './texts.ts'
import type { Battle } from '../../../battle/battle.ts'
import { passives } from '../../../battle/cones/passives.ts'
import { kit, techniques } from '../../../battle/kit.ts'
import { alive } from '../../../battle/stats.ts'
import { gift, sp1 } from '../../../battle/trace-tools.ts'
import { autoTarget } from '../../../battle/turns/auto.ts'
import { setSkill } from '../../../battle/turns/commands.ts'
import type { BattleUnit } from '../../../battle/unit.ts'
import type { ElementId } from '../../../core/elements.ts'
import { inRussian } from '../../../core/english/switch.ts'
import { TUNING, tuning } from '../../../core/tuning.ts'
import { RAGEFLETHS, type RageflethForm } from './row.ts'

const numbers = tuning({ quelmPazhaglyn: 0.3, wildSp: 1 })

/** The form that is best against a crowd when no weakness decides. */
const AGAINST_CROWDS = 2

function setRagefleth(battle: Battle, u: BattleUnit, index: number, quiet: boolean): void {
  u.flags.skillSel = index
  const { name, elem } = ragefleth(u)
  u.elem = elem
  if (!quiet) battle.push({ t: 'ragefleth', u, name: inRussian(name), e: elem })
}

export const ragefleth = ({ flags }: BattleUnit): RageflethForm => RAGEFLETHS[flags.skillSel ?? 0] ?? RAGEFLETHS[0]

export function autoRagefleth(battle: Battle, u: BattleUnit): void {
  const foes = battle.living
  const scores = RAGEFLETHS.map((form, i) => worth(form, i, foes))
  setSkill(battle, u, scores.indexOf(Math.max(...scores)))
}

function worth({ elem }: RageflethForm, index: number, foes: readonly BattleUnit[]): number {
  let score = index === AGAINST_CROWDS && foes.length >= 3 ? 1 : 0
  for (const { broken, weak, data } of foes) if (!broken && weak.includes(elem)) score += data.boss || data.elite ? 15 : 10
  return score
}

kit('pazhaglyn', {
  chosen: (battle, u, index, same) => setRagefleth(battle, u, index, same),

  enter(battle, u) {
    u.flags.bond = true
    u.flags.wild = {}
    setRagefleth(battle, u, u.flags.skillSel ?? 0, true)
  },

  begun(_battle, { flags }) {
    flags.skillKept = false
    flags.bond = true
  },

  paid(_battle, { flags }) {
    flags.skillKept = true
  },

  lendOneMore(_battle, { flags }) {
    const { bond = false } = flags
    flags.bond = false
    return bond
  },

  allyBroke(battle, u, src) {
    const { wild } = u.flags
    const { id } = ragefleth(u)
    if (src !== u || battle.acting !== u || battle.actKind === 'ult' || !wild || wild[id]) return
    wild[id] = true
    const before = battle.sp
    battle.gainSp(TUNING.wildSp)
    if (battle.sp > before) battle.push({ t: 'status', u, text: 'Дикая карта: очко навыка', col: '#ffe080' })
    battle.tell('wildBreak', u)
  },

  quelmBonus: (battle, u) => TUNING.quelmPazhaglyn * battle.traceTalent(u) + battle.sum('quelmUp', u),

  auto(battle, u) {
    autoRagefleth(battle, u)
    const target = autoTarget(battle, u)
    const fits = !!target && !target.broken && target.weak.includes(u.elem)
    return { skill: battle.sp >= 2 || !!u.flags.freeSkill || fits, target }
  },

  dmg(battle, u, { broken }, { kind }) {
    let bonus = broken && battle.hasBonus(u, 'a2') ? 0.2 : 0
    if (kind === 'ult' && battle.eidOn(u, 1)) bonus += 0.3
    if (u.flags.oneMore && battle.eidOn(u, 6)) bonus += 0.4
    return bonus
  },

  wildBreak(battle, u) {
    if (battle.hasBonus(u, 'a4')) battle.gainEnergy(u, 10)
  },

  quelmUp: (battle, u) => (battle.hasBonus(u, 'a6') ? 0.15 : 0),

  act(battle, u, kind, { main }) {
    if (kind === 'skill' && !u.flags.skillSel && alive(main) && battle.eidOn(u, 2)) {
      battle.addBuff(main, { debuff: true, ...gift(u, 2, 'defDown', 0.1, 2) }, true)
    }
    if (kind === 'ult' && battle.eidOn(u, 4)) sp1(battle, u, 'Тессмар: очко навыка')
  },
})

techniques({
  pazhaglynTech(battle, src) {
    src.flags.freeSkill = true
    battle.addBuff(src, { s: 'atkP', v: 0.15, turns: 2, name: 'Рагефлет!' })
  },
})

passives({
  truth: {
    dmg: (_battle, w, [, again, allOut], _foe, { kind }) => (kind === 'quelm' ? allOut : w.flags.oneMore ? again : 0),
  },
})

type Numbers = typeof numbers
declare module '../../../core/tuning.ts' {
  interface Tuning extends Numbers {}
}
declare module '../../../battle/events.ts' {
  interface BattleEvents {
    /** He has called another double. */
    ragefleth: { u: BattleUnit; name: string; e: ElementId }
  }
}
declare module '../../../battle/moments.ts' {
  interface OwnMoments {
    /** A double has broken its first foe. */
    wildBreak(): void
    /** Added to his talent's bonus on the all-out attack. */
    quelmUp(): number
  }
}
declare module '../../../battle/unit.ts' {
  interface UnitFlags {
    /** He can still lend one more action before his next turn. */
    bond?: boolean
    /** The doubles that have broken a foe, by id. */
    wild?: Record<string, boolean>
  }
}
