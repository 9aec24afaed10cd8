// Lithux: a seal that the party breaks together, and a nightmare in between.
import './row.ts'
import './row.en.ts'
import './texts.ts'
import './dossier.ts'
import './dossier.en.ts'
import { dmgCalc } from '../../../battle/abilities/damage.ts'
import type { Battle } from '../../../battle/battle.ts'
import { battleFields, unitFields } from '../../../battle/fields.ts'
import type { HitOptions } from '../../../battle/hit-options.ts'
import { effects, kit, techniques } from '../../../battle/kit.ts'
import { always } from '../../../battle/moments.ts'
import { alive, best, conditions, coneP, coneSkill } from '../../../battle/stats.ts'
import { gift } from '../../../battle/trace-tools.ts'
import { outOfTurn } from '../../../battle/turns/after.ts'
import { type BattleUnit, makeBuff } from '../../../battle/unit.ts'
import type { AbilityDef } from '../../../core/content/abilities.ts'
import { TUNING, tuning } from '../../../core/tuning.ts'

const numbers = tuning({
  elysRounds: 3,
  embersMax: 6,
  elysBurst: 1.5,
  emberMult: 0.25,
  elysAdj: 0.5,
  elysAdvance: 0.5,
  elysDr: 0.2,
  nightmareTurns: 2,
  nightmareCost: 0.15,
  nightmareHeal: 0.08,
})

const AURA = 'Хозяин Элизиума'
const BURST = 'Разрыв Элизиума'

/** A seal that several allies break together. */
interface ElysiumSeal {
  by: BattleUnit
  /** How many different allies must strike, and the keys of those who did. */
  need: number
  broke: string[]
  embers: number
  rounds: number
}

/** What the screen shows of a seal. */
interface SealSnap {
  rounds: number
  broke: number
  need: number
  embers: number
}

unitFields({ elys: null })
battleFields(() => ({ elysPending: [] }))
conditions({ nightmare: ({ flags }) => !!flags.nightmare })

function feedSeal(battle: Battle, foe: BattleUnit, embers: number): void {
  const { elys } = foe
  if (!elys) return
  elys.embers = Math.min(TUNING.embersMax, elys.embers + embers + battle.sum('emberUp', elys.by))
  battle.push({ t: 'elys', u: foe, elys: elysSnap(foe) })
}

/** An ally has struck a sealed foe. `key` tells the strikers apart. */
function breakSeal(battle: Battle, src: BattleUnit, foe: BattleUnit, key: string): void {
  const { elys } = foe
  if (!elys || src === elys.by || elys.broke.includes(key) || elys.broke.length >= elys.need) return
  elys.broke.push(key)
  const left = elys.need - elys.broke.length
  battle.push({ t: 'seal', u: foe, left, elys: elysSnap(foe) })
  if (!left) battle.elysPending.push(foe)
}

/** Seals that have cracked burst. */
function resolveElysium(battle: Battle): void {
  const foes = battle.elysPending
  battle.elysPending = []
  for (const foe of foes) if (!battle.over && alive(foe)) elysiumBurst(battle, foe)
}

function elysMul(battle: Battle, lithux: BattleUnit, embers: number): number {
  return (TUNING.elysBurst + TUNING.emberMult * embers) * battle.traceTalent(lithux)
}

function burstOptions(battle: Battle, lithux: BattleUnit): HitOptions {
  const extraBonus = coneP(lithux, 'lullaby', 2)
  const defIgnore = battle.sum('burstDef', lithux)
  return { e: lithux.elem, kind: 'follow', label: BURST, extraBonus, defIgnore }
}

function elysiumBurst(battle: Battle, foe: BattleUnit): void {
  const { elys } = foe
  if (!elys) return
  const { by: u, embers } = elys
  foe.elys = null
  lithuxAura(battle)
  battle.push({ t: 'elysBurst', u: foe })
  if (!alive(u)) return
  outOfTurn(battle, u, { name: BURST, fid: 'elysium' }, () => {
    const beside = battle.adjacent(battle.living, foe)
    const m = elysMul(battle, u, embers)
    const o = burstOptions(battle, u)
    const share = battle.ask('burstAdj', u) || TUNING.elysAdj
    battle.hit(u, foe, m, { tough: 20, ...o })
    for (const other of beside) battle.hit(u, other, m * share, { tough: 10, ...o })
    const atkP = coneP(u, 'lullaby', 3)
    if (atkP) battle.addBuff(u, { s: 'atkP', v: atkP, turns: 2, name: coneSkill(u) })
    if (u.flags.nightmare) {
      battle.heal(u, u, u.maxHp * (TUNING.nightmareHeal + battle.sum('nightmareHealUp', u)))
    }
    battle.gainEnergy(u, 10)
    battle.hasten(u, TUNING.elysAdvance)
    return [foe, ...beside]
  })
}

/** Whoever has a seal on a foe is protected by it. */
function lithuxAura(battle: Battle): void {
  for (const u of battle.allies) if (u.charId === 'scar') protect(battle, u)
}

function protect(battle: Battle, u: BattleUnit): void {
  const holds = alive(u) && battle.enemies.some((foe) => foe.elys?.by === u && alive(foe))
  if (holds === u.buffs.some(({ name }) => name === AURA)) return
  if (holds) battle.addBuff(u, { s: 'dr', v: TUNING.elysDr, turns: 999, name: AURA, perm: true })
  else u.buffs = u.buffs.filter(({ name }) => name !== AURA)
}

/** The six-eyed form passes, and takes some health with it. */
function endNightmare(battle: Battle, u: BattleUnit): void {
  u.flags.nightmare = 0
  const share = TUNING.nightmareCost * (1 - battle.sum('costDown', u))
  const v = Math.min(Math.round(u.hp * share), u.hp - 1)
  if (v > 0) {
    u.hp -= v
    const { hp, shield } = u
    battle.push({ t: 'dmg', u, src: u, v, crit: false, e: 'quant', hp, shield, dot: true })
  }
  battle.push({ t: 'form', u, on: false })
}

/** Seals a foe until `need` different allies have struck it, or strengthens the seal that this hero has put there. */
export function sealElysium(battle: Battle, lithux: BattleUnit, foe: BattleUnit, need: number, embers = 0): void {
  if (!alive(foe) || foe.side !== 'enemy') return
  const { elys } = foe
  if (elys?.by === lithux) {
    elys.rounds = TUNING.elysRounds
    elys.need = Math.min(elys.need, need)
    feedSeal(battle, foe, 2)
    if (elys.broke.length >= elys.need) battle.elysPending.push(foe)
  } else {
    foe.elys = { by: lithux, need, broke: [], embers, rounds: TUNING.elysRounds }
    battle.tell('elysNew', lithux, foe)
    battle.push({ t: 'elys', u: foe, elys: elysSnap(foe) })
  }
  lithuxAura(battle)
}

export function elysSnap({ elys }: BattleUnit): SealSnap | null {
  return elys && { rounds: elys.rounds, broke: elys.broke.length, need: elys.need, embers: elys.embers }
}

kit('scar', {
  ability(_battle, { kit, flags }, kind) {
    if (!flags.nightmare) return undefined
    if (kind === 'basic' && kit.nbasic) return { ab: kit.nbasic, kind: 'enhanced' }
    return kind === 'skill' && kit.nskill ? { ab: kit.nskill, kind } : undefined
  },

  turnOver(battle, u) {
    if (u.flags.nightmare && --u.flags.nightmare <= 0 && alive(u)) endNightmare(battle, u)
  },

  stands: protect,

  down(battle, u) {
    if (u.flags.nightmare) battle.push({ t: 'form', u, on: false })
    u.flags.nightmare = 0
  },

  auto: (battle, u) => ({ skill: battle.sp >= 1 && !battle.living.some(({ elys }) => elys?.by === u) }),

  start(battle, u) {
    if (battle.hasBonus(u, 'a4')) u.buffs.push(makeBuff({ cond: 'nightmare', ...gift(u, 'a4', 'atkP', 0.2, 999) }))
  },

  emberUp: (battle, u) => (battle.hasBonus(u, 'a2') ? 1 : 0),
  costDown: (battle, u) => (battle.hasBonus(u, 'a6') ? 0.5 : 0),
  nightmareHealUp: (battle, u) => (battle.hasBonus(u, 'a6') ? 0.04 : 0),
  nightmareUp: (battle, u) => (battle.eidOn(u, 4) ? 1 : 0),
  burstDef: (battle, u) => (battle.eidOn(u, 2) ? 0.2 : 0),
  burstAdj: (battle, u) => (battle.eidOn(u, 6) ? 1 : 0),

  elysNew(battle, u, { elys }) {
    if (elys && battle.eidOn(u, 1)) elys.embers = Math.max(2, elys.embers)
  },

  dmg: (battle, u, _foe, { label }) => (label === BURST && battle.eidOn(u, 6) ? 0.3 : 0),
})

effects({
  elys(battle, { v }, src, { targets: { main } }) {
    if (main) sealElysium(battle, src, main, Number(v))
  },

  ember(battle, { v }, src) {
    for (const foe of battle.living) if (foe.elys?.by === src) feedSeal(battle, foe, Number(v))
  },

  nightmare(battle, { turns = TUNING.nightmareTurns }, src) {
    src.flags.nightmare = turns + battle.sum('nightmareUp', src)
    battle.push({ t: 'form', u: src, on: true })
  },

  elysiumAll(battle) {
    for (const foe of battle.living) if (foe.elys && alive(foe)) elysiumBurst(battle, foe)
  },
})

techniques({
  lithuxTech(battle, src) {
    const [foe] = battle.living
    if (foe) sealElysium(battle, src, foe, 2, 2)
  },
})

// A seal stays on its foe whatever becomes of who put it there.
always({
  anyTurn(battle, u) {
    if (!u.elys || --u.elys.rounds > 0) return
    u.elys = null
    battle.push({ t: 'elysEnd', u })
    lithuxAura(battle)
  },

  struckFoe(battle, src, foe, { side = src.key }) {
    if (alive(foe)) breakSeal(battle, src, foe, side)
  },

  beaten(battle, _src, foe) {
    if (!foe.elys) return
    foe.elys = null
    lithuxAura(battle)
  },

  setOff(battle) {
    lithuxAura(battle)
    if (battle.elysPending.length) resolveElysium(battle)
  },

  drawnTo: (_battle, { elys }) => elys?.by,

  autoTarget(_battle, u, foes) {
    const sealed = foes.filter(({ elys }) => elys && (elys.by === u || !elys.broke.includes(u.key)))
    return best(sealed, ({ hp }) => -hp)
  },

  foreseen(battle, u, foe, row) {
    const { elys } = foe
    if (!elys || !(row.lo || row.hi) || elys.by === u || elys.broke.length >= elys.need || elys.broke.includes(u.key)) return
    row.seal = true
    if (elys.broke.length + 1 < elys.need || !alive(elys.by)) return
    const m = elysMul(battle, elys.by, elys.embers)
    const o = burstOptions(battle, elys.by)
    row.burst = dmgCalc(battle, elys.by, foe, m, o, false)
    row.lo += row.burst
    row.hi += dmgCalc(battle, elys.by, foe, m, o, true)
  },
})

declare module '../../../battle/events.ts' {
  interface BattleEvents {
    elys: { u: BattleUnit; elys: SealSnap | null }
    /** A seal has cracked; `left` blows are still missing. */
    seal: { u: BattleUnit; left: number; elys: SealSnap | null }
    elysBurst: { u: BattleUnit }
    form: { u: BattleUnit; on: boolean }
    /** A seal has run out. */
    elysEnd: { u: BattleUnit }
  }
}
type Numbers = typeof numbers
declare module '../../../core/tuning.ts' {
  interface Tuning extends Numbers {}
}
declare module '../../../core/content/abilities.ts' {
  interface EffectKinds {
    /** Seals the main target for `v` different attackers, feeds his seals `v` embers, turns into the nightmare, bursts every seal. */
    elys: true
    ember: true
    nightmare: true
    elysiumAll: true
  }
  interface BuffConditions {
    nightmare: true
  }
}
declare module '../../../core/content/heroes.ts' {
  interface CharDef {
    nskill?: AbilityDef
  }
}
declare module '../../../battle/moments.ts' {
  interface OwnMoments {
    /** A new seal is on `target`; steps added to what a seal is fed. */
    elysNew(target: BattleUnit): void
    emberUp(): number
    /** Defence that the burst ignores, and its share on the neighbours. */
    burstDef(): number
    burstAdj(): number
    /** Turns of the nightmare more, its healing more, the share taken off its price. */
    nightmareUp(): number
    nightmareHealUp(): number
    costDown(): number
  }
}
declare module '../../../battle/fields.ts' {
  interface UnitFields {
    elys: ElysiumSeal | null
  }
  interface BattleFields {
    /** Foes whose seal is about to burst. */
    elysPending: BattleUnit[]
  }
}
declare module '../../../battle/unit.ts' {
  interface UnitFlags {
    /** Turns of the nightmare left. */
    nightmare?: number
  }
}
declare module '../../../battle/turns/preview-rows.ts' {
  interface PreviewRow {
    /** A crack in the target's seal, and what the burst that it sets off would deal. */
    seal?: boolean
    burst?: number
  }
}
