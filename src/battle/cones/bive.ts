// Cones of the Path of Bive in battle.
import { CONES } from '../../core/content/cones.ts'
import type { Battle } from '../battle.ts'
import { withCone } from '../moments.ts'
import { alive, coneP, coneSkill, sv } from '../stats.ts'
import { type BattleUnit, makeBuff } from '../unit.ts'
import { boost, boostAll, commandOf, givePoint, leads, passives, share } from './passives.ts'

/** What the cone `bripablax` gives in turn: the place is that of the parameter. */
const SECRETS = ['atkP', 'critD', 'err'] as const

/**
 * Goes through the fallen as well, so that nobody gets up with an old secret. Buffs of another
 * wearer stay, because `carveBy` is compared by identity. Without `carveKind`, `anyTurn` has
 * nothing more to clear.
 */
function carveClear(battle: Battle, w: BattleUnit): void {
  w.flags.carveKind = undefined
  for (const u of battle.allies) u.buffs = u.buffs.filter(({ carveBy }) => carveBy !== w)
}

/** The wearer of `bripablax` gives the party another buff than before. */
function carve(battle: Battle, w: BattleUnit): void {
  // The pick has to come before `carveClear`, which forgets the current kind. At the outset there
  // is none yet, so all three can come up; later the choice is between the other two.
  const s = battle.rng.pick(SECRETS.filter((other) => other !== w.flags.carveKind))
  carveClear(battle, w)
  w.flags.carveKind = s
  // The order of `SECRETS` decides the parameter: `atkP` asks for 1, `critD` for 2, `err` for 3.
  // Reordering the list would give a stat the number of another.
  const v = coneP(w, 'bripablax', SECRETS.indexOf(s) + 1)
  const name = coneSkill(w)
  for (const u of battle.livingAllies) {
    // Another wearer may give the same.
    if (u.buffs.some((buff) => buff.carveBy && buff.s === s && buff.v >= v)) continue
    // What is left here from other wearers with the same stat is weaker than `v`, since an equal
    // or stronger one has skipped this ally above. So the same stat does not add up.
    u.buffs = u.buffs.filter((buff) => !buff.carveBy || buff.s !== s)
    u.buffs.push(makeBuff({ s, v, turns: 999, name, perm: true, carveBy: w }))
  }
  battle.push({ t: 'status', u: w, text: name })
}

passives({
  pursuit: {
    equip(battle, w, [v]) {
      if (leads(battle, w, 1)) share(w, 'breakDmgP', v, battle.allies)
    },
  },

  /** For those whose Path somebody else follows too. */
  poised: {
    // `pairs` counts the living of a Path, but is asked about the fallen too. With two living
    // followers a fallen third gets the buff as well; with one living and one fallen neither does.
    equip(battle, w, [, v]) {
      const pairs = (u: BattleUnit) => battle.livingAllies.filter(({ path }) => path === u.path).length >= 2
      if (leads(battle, w, 2)) share(w, 'critD', v, battle.allies.filter(pairs))
    },
  },

  chorus: {
    equip(battle, w, [v]) {
      if (leads(battle, w, 1)) share(w, 'atkP', v, battle.allies, false)
    },
  },

  curtain: {
    armed(battle, w, [, dmgP, turns], give, kind) {
      if (kind === 'skill') for (const u of battle.livingAllies) give(u, { s: 'dmgP', v: dmgP, turns, name: coneSkill(w) })
    },
  },

  planetary: {
    // The seat in the name keeps two wearers of one element apart: from seats 0 and 1 an ally
    // holds two buffs of `iceP`, ending in 1 and 2. The fallen get theirs too.
    equip(battle, w, [v]) {
      const name = `${coneSkill(w)} ${w.idx + 1}`
      for (const u of battle.allies) u.buffs.push(makeBuff({ s: `${w.elem}P`, v, turns: 999, name, perm: true }))
    },
  },

  quid: {
    // The wearer is no candidate, even when short of energy. The random pick is made last, so a
    // turn that gives nothing draws no number and leaves the later course of a seeded battle as it
    // was.
    turn(battle, w, [share, energy]) {
      const short = battle.livingAllies.filter((u) => u !== w && u.energy < u.maxEnergy * share)
      if (alive(w) && energy && short.length) battle.gainEnergy(battle.rng.pick(short), energy)
    },
  },

  kovrox: {
    ult: (battle, w, [, spdP, turns]) => boost(battle, w, 'spdP', spdP, turns),
  },

  sydeth: {
    // The old markers go from the whole party, whoever gave them, before the new ones come, so the
    // last command counts and two wearers do not add up. A kind that is no command leaves the
    // marker in place.
    answered(battle, w, [v], kind) {
      const dreamKind = commandOf(kind)
      if (!dreamKind) return
      for (const u of battle.allies) u.buffs = u.buffs.filter(({ s }) => s !== 'sydeth')
      const name = coneSkill(w)
      for (const u of battle.livingAllies) u.buffs.push(makeBuff({ s: 'sydeth', v, turns: 999, name, perm: true, dreamKind }))
    },
  },

  skydubras: {
    ult(battle, w, [share]) {
      for (const u of battle.livingAllies) battle.hasten(u, share)
      const card = w.cone && CONES[w.cone.id]
      if (card) battle.push({ t: 'status', u: w, text: card.name })
    },
  },

  bripablax: {
    outset: (battle, w) => carve(battle, w),
    // The buffs are permanent and do not run out by themselves, so they are taken away at the
    // first turn of anybody after the wearer has fallen. `carveKind` makes that happen once.
    anyTurn(battle, w) {
      if (w.flags.carveKind && !alive(w)) carveClear(battle, w)
    },
    turn(battle, w) {
      if (alive(w)) carve(battle, w)
    },
  },

  vradoklu: {
    // Leaves the bonus in the battle's single slot, from which the `turn` hook in gadrates.ts
    // hands it to the next other ally. A bonus still waiting there is replaced.
    acted(battle, w, [, v, turns], kind) {
      if (kind === 'skill') battle.gadrosar = { v, turns, name: coneSkill(w), from: w }
    },
    // The count goes up before the check, so the first, third and fifth such ultimate give a
    // point.
    ultDone(battle, w, _p, { target }) {
      if (target !== 'ally' && target !== 'allies') return
      w.flags.heirUlts = (w.flags.heirUlts ?? 0) + 1
      if (w.flags.heirUlts % 2) givePoint(battle, w)
    },
  },

  memories: {
    // A turn is known by its number together with its owner. Further attacks within it give
    // nothing, but an attack during somebody else's turn counts anew.
    acted(battle, w, [, energy], _kind, attacked) {
      const { flags } = w
      if (!attacked || (flags.memoTurn === battle.round && flags.memoOf === battle.current)) return
      flags.memoTurn = battle.round
      flags.memoOf = battle.current
      battle.gainEnergy(w, energy)
    },
  },

  mirror: {
    // The small tolerance is for sums of fractions: 0.7 + 0.1 comes out just below 0.8 and would
    // miss a threshold of 0.8.
    ultOver(battle, w, [, dmgP, turns, least]) {
      boostAll(battle, w, 'dmgP', dmgP, turns)
      if (sv(w, 'breakE') >= least - 1e-9) givePoint(battle, w)
    },
  },
})

// The marker outlives its wearer.
withCone('sydeth')({
  // Adds up the markers on the attacker whose command matches the kind of the hit. Foes and hits
  // that belong to no command get 0.
  dmg(_battle, src, _tgt, o) {
    const command = src.side === 'ally' && commandOf(o.kind)
    let bonus = 0
    if (command) for (const { s, v, dreamKind } of src.buffs) if (s === 'sydeth' && dreamKind === command) bonus += v
    return bonus
  },
})

declare module '../unit.ts' {
  interface UnitFlags {
    /** Stat that the wearer of `bripablax` gives now. */
    carveKind?: (typeof SECRETS)[number]
    /** Ultimates on allies that `vradoklu` has counted. */
    heirUlts?: number
    /** The turn in which `memories` last gave energy: its number and whose it was. */
    memoTurn?: number
    memoOf?: BattleUnit | null
  }
  interface BattleBuff {
    /** The wearer whose secret it is. */
    carveBy?: BattleUnit
    /** Command that the marker of `sydeth` strengthens. */
    dreamKind?: 'basic' | 'skill' | 'ult'
  }
}
/**
 * Makes `sydeth` a known stat key, so that a buff can carry it. It is a mark for the hook above,
 * not an amount in a hero's stats.
 */
declare module '../../core/content/stats.ts' {
  interface Stats {
    sydeth: true
  }
}
