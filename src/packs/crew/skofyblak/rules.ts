// Skofyblak: weaknesses and bugs for whoever has too few.
import './row.ts'
import './row.en.ts'
import './texts.ts'
import './dossier.ts'
import './dossier.en.ts'
import { debuffCount, giver, resisted } from '../../../battle/abilities/statuses.ts'
import type { Battle } from '../../../battle/battle.ts'
import { commandOf } from '../../../battle/cones/passives.ts'
import { unitFields } from '../../../battle/fields.ts'
import { effects, kit, previews, techniques } from '../../../battle/kit.ts'
import { always } from '../../../battle/moments.ts'
import { alive, atkOf, round3 } from '../../../battle/stats.ts'
import { gift } from '../../../battle/trace-tools.ts'
import type { BattleUnit } from '../../../battle/unit.ts'
import { ELEMENTS, type ElementId } from '../../../core/elements.ts'
import { TUNING, tuning } from '../../../core/tuning.ts'
import { withSkofyblak } from '../tools.ts'

const numbers = tuning({
  implantTurns: 2,
  bugChance: 0.65,
  bugTurns: 3,
  bugAtk: 0.1,
  bugDef: 0.08,
  bugSpd: 0.06,
})

const BUGS = [
  { s: 'atkP', v: -TUNING.bugAtk, name: 'Баг: атака' },
  { s: 'defDown', v: TUNING.bugDef, name: 'Баг: защита' },
  { s: 'spdP', v: -TUNING.bugSpd, name: 'Баг: скорость' },
] as const

/** Debuffs of a foe that count. */
const MOST_COUNTED = 5

unitFields({ implant: null })

/** Plants a bug that the foe does not have yet; any one when it has them all. */
function plantBug(battle: Battle, src: BattleUnit, foe: BattleUnit, given?: number): void {
  const { chance = TUNING.bugChance, turns = 0 } = battle.ask('bug', src) || {}
  if (!battle.rng.chance(battle.effectChance(src, foe, given ?? chance))) return resisted(battle, src)
  const fresh = BUGS.filter(({ name }) => !foe.buffs.some((buff) => buff.name === name))
  const { s, v, name } = battle.rng.pick(fresh.length ? fresh : BUGS)
  const debuff = { s, v: round3(v * battle.traceTalent(src)), turns: TUNING.bugTurns + turns, name, debuff: true, src }
  battle.addBuff(foe, debuff)
}

/** Whether a foe is weak to an element without anybody's help. */
function bornWeak({ weak, implant }: BattleUnit, e: ElementId): boolean {
  return weak.includes(e) && implant?.e !== e
}

function removeImplant(battle: Battle, foe: BattleUnit, quiet?: boolean): void {
  const { implant } = foe
  if (!implant) return
  foe.weak = foe.weak.filter((e) => e !== implant.e)
  foe.implant = null
  if (!quiet) battle.push({ t: 'implant', u: foe, e: null, text: 'Правка отменена' })
}

/** Gives a foe a weakness for a while, in place of an earlier one. `sure` needs no luck. */
export function implant(battle: Battle, src: BattleUnit, foe: BattleUnit, e: ElementId, sure?: boolean): boolean {
  if (!alive(foe) || foe.side !== 'enemy') return false
  if (!sure && !battle.rng.chance(battle.effectChance(src, foe, 1))) {
    resisted(battle, src)
    battle.push({ t: 'status', u: foe, text: 'Изменения отклонены' })
    return false
  }
  const had = bornWeak(foe, e)
  removeImplant(battle, foe, !had)
  if (had) {
    battle.push({ t: 'status', u: foe, text: 'Уязвимость уже есть' })
    return false
  }
  foe.weak = [...foe.weak, e]
  foe.implant = { e, turns: TUNING.implantTurns + battle.sum('implantTurns', src) }
  battle.push({ t: 'implant', u: foe, e, text: `Уязвимость: ${ELEMENTS[e].name}` })
  battle.tell('debuff', src, giver(battle))
  return true
}

export function setImplant(u: BattleUnit, e: ElementId): void {
  u.flags.implantPick = e
}

/** The weakness that this foe would get: the chosen one, or one that helps the strongest ally. */
export function implantElem(battle: Battle, u: BattleUnit, foe?: BattleUnit | null): ElementId {
  const choices = implantChoices(battle)
  const { implantPick } = u.flags
  if (implantPick && choices.includes(implantPick)) return implantPick
  const strongest = battle.livingAllies.filter((ally) => ally !== u).sort((a, b) => atkOf(b) - atkOf(a))
  const wishes = [...strongest.map(({ elem }) => elem), ...choices]
  return wishes.find((e) => !foe || !bornWeak(foe, e)) ?? wishes[0] ?? 'quant'
}

/** The elements that can be given to a foe as a weakness: those of the party. */
export function implantChoices(battle: Battle): ElementId[] {
  return [...new Set(battle.livingAllies.map(({ elem }) => elem))]
}

withSkofyblak({
  encore(battle, u, kind, hits) {
    const foe = u.charId === 'skofyblak' && commandOf(kind) && hits.find(alive)
    if (foe) plantBug(battle, u, foe)
  },
})

kit('skofyblak', {
  turn(_battle, { flags }) {
    flags.implantPick = undefined
  },

  auto(battle) {
    const [on] = battle.living.filter(({ implant }) => !implant).sort((a, b) => b.hp - a.hp)
    return { skill: !!on && battle.sp >= 1, target: on }
  },

  bug: (battle, u) => ({ turns: battle.hasBonus(u, 'a2') ? 1 : 0 }),
  implantTurns: (battle, u) => (battle.hasBonus(u, 'a4') ? 1 : 0),

  act(battle, u, kind, { main }) {
    if (!alive(main)) return
    const debuffs = debuffCount(main)
    if (kind === 'skill' && debuffs >= 3 && battle.hasBonus(u, 'a6')) {
      battle.addBuff(main, { debuff: true, ...gift(u, 'a6', 'resDown', 0.03, 2) })
    }
    if (kind !== 'ult') return
    const n = Math.min(MOST_COUNTED, debuffs)
    if (n && battle.eidOn(u, 1)) battle.gainEnergy(u, 7 * n)
    if (!battle.eidOn(u, 4)) return
    for (let i = 0; i < n && alive(main); i++) battle.hit(u, main, 0.2, { e: 'quant', kind })
  },

  dmg(battle, u, foe) {
    const bugged = battle.eidOn(u, 2) && BUGS.some(({ name }) => foe.buffs.some((buff) => buff.name === name))
    const record = battle.eidOn(u, 6) ? 0.08 * Math.min(MOST_COUNTED, debuffCount(foe)) : 0
    return record + (bugged ? 0.15 : 0)
  },
})

effects({
  implant(battle, _f, src, { targets: { main } }) {
    if (main) implant(battle, src, main, implantElem(battle, src, main))
  },

  implantAll(battle, { e }, src) {
    if (e) for (const foe of battle.living) implant(battle, src, foe, e, true)
  },
})

previews({
  implant(battle, _f, src, { action, change, harm, lands }) {
    const { main } = action.targets
    const e = main && implantElem(battle, src, main)
    if (!e) return
    const chance = battle.effectChance(src, main, 1)
    const others = main.weak.filter((other) => other !== main.implant?.e)
    if (lands(chance) && !bornWeak(main, e)) harm(main, { weak: [...others, e] }, src)
    // Nobody counts on an earlier weakness unless this one is sure to fail.
    else if (main.implant?.e !== e && !lands(1 - chance)) change(main, { weak: others })
  },
})

techniques({
  skofyblakTech(battle, src) {
    for (const foe of battle.living) battle.hit(src, foe, 0.8, { e: 'quant', tough: 20, anyTough: true, kind: 'tech' })
  },
})

always({
  aged(battle, u) {
    if (u.implant && --u.implant.turns <= 0) removeImplant(battle, u)
  },
})

declare module '../../../battle/events.ts' {
  interface BattleEvents {
    /** A foe has a given weakness; none any more without `e`. */
    implant: { u: BattleUnit; e: ElementId | null; text: string }
  }
}
declare module '../../../battle/unit.ts' {
  interface UnitFlags {
    /** The weakness that the player has chosen for this turn. */
    implantPick?: ElementId
  }
}
type Numbers = typeof numbers
declare module '../../../core/tuning.ts' {
  interface Tuning extends Numbers {}
}
declare module '../../../core/content/abilities.ts' {
  interface EffectKinds {
    /** Gives the main target a weakness to an ally's element; every foe one to `e`. */
    implant: true
    implantAll: true
  }
}
declare module '../../../battle/moments.ts' {
  interface OwnMoments {
    /** The chance of a bug and its further turns; further turns of a given weakness. */
    bug(): { chance?: number; turns?: number }
    implantTurns(): number
  }
}
declare module '../../../battle/fields.ts' {
  interface UnitFields {
    /** A weakness that an ally gave the foe. */
    implant: { e: ElementId; turns: number } | null
  }
}
