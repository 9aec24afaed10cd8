// A battle of the score attack: foes who keep coming, the clock that ends it, and points for whatever is done to them.
import type { Battle } from '../../battle/battle.ts'
import { battleFields, unitFields } from '../../battle/fields.ts'
import { spawnFoe } from '../../battle/foes/foes.ts'
import { joins } from '../../battle/moments.ts'
import { alive, best } from '../../battle/stats.ts'
import { decideBattle } from '../../battle/turns/ending.ts'
import type { BattleUnit } from '../../battle/unit.ts'
import { cycleEnd, cycleOf } from '../cycles.ts'
import { type DrelmMoments, FX } from './effects.ts'
import { PIGGY } from './foe.ts'
import { bagOf, firstLine, nextOf } from './lines.ts'
import { TUN } from './tuning.ts'
import type { DrelmBattleOptions, DrelmEffectId, DrelmEnd, DrelmValue } from './types.ts'
import { kindOf, special, valuesOf } from './waves.ts'

export interface DrelmBattleState {
  /** Action value that has passed, and the cycle that it has come to. */
  t: number
  cyc: number
  score: number
  /** Points and defeated foes of each wave. */
  byWave: number[]
  kills: number[]
  /** Foes of this wave who are still to come, and what its foes are worth. */
  bag: string[]
  vals: Readonly<Record<string, DrelmValue>> | null
  /** What has ended the battle, when it is neither victory nor defeat. */
  end: DrelmEnd | null
  /** A fallen foe is being replaced. */
  spawning: boolean
  /** The whim and the cacophony. */
  fx: DrelmEffectId[]
  rupture: number
  /** Whom an ultimate has hit, and who was struck at all, in the action of this number. */
  ultAct: number
  ultSeen: Set<BattleUnit>
  strikeAct: number
  strikeSeen: Set<BattleUnit>
}

export interface DrelmShatter {
  /** Its level. */
  n: number
  /** The ally who has raised it last. */
  src: BattleUnit | null
}

const begun = ({ waves, whim, caco }: DrelmBattleOptions): DrelmBattleState => ({
  t: 0,
  cyc: 1,
  score: 0,
  byWave: waves.map(() => 0),
  kills: waves.map(() => 0),
  bag: [],
  vals: null,
  end: null,
  spawning: false,
  fx: [whim, caco].filter((id) => id !== ''),
  rupture: 0,
  ultAct: 0,
  ultSeen: new Set(),
  strikeAct: 0,
  strikeSeen: new Set(),
})

/** Gives a foe its place in the line and its price. It calls nobody: whoever comes is in the bag. */
export function dress(battle: Battle, foe: BattleUnit, slot: number): void {
  const { waves, rec } = battle.opts.drelm!
  const { max, pool } = waves[battle.wave]
  const { id, data } = foe
  const value = battle.drelm!.vals![id]
  const rare = special(id)
  foe.data = {
    ...data,
    ...(id === PIGGY && { weak: [...rec] }),
    skills: data.skills.map((skill) => (skill.t === 'summon' ? { ...skill, max: -1 } : skill)),
    drelmRim: rare,
    drelmGhost: !rare,
  }
  foe.weak = foe.data.weak
  foe.drelmSlot = slot
  foe.drelmMax = max
  foe.drelmBossWave = pool.some(([other]) => kindOf(other) === 'boss')
  foe.drelmVal = value
  foe.drelmLeft = value.d
  foe.drelmEloq = data.boss
}

/** True for the first time that `foe` is in this set in the running action of the party. */
function once(
  state: DrelmBattleState,
  act: 'ultAct' | 'strikeAct',
  seen: 'ultSeen' | 'strikeSeen',
  now: number,
  foe: BattleUnit,
) {
  if (state[act] !== now) {
    state[act] = now
    state[seen].clear()
  }
  if (state[seen].has(foe)) return false
  state[seen].add(foe)
  return true
}

/** Tells a moment to the whim and the cacophony. */
function drelmFx<M extends keyof DrelmMoments>(battle: Battle, moment: M, ctx: DrelmMoments[M]): void {
  for (const id of battle.drelm?.fx ?? []) {
    const rule = FX[id][moment] as ((this: Battle, ctx: DrelmMoments[M]) => void) | undefined
    rule?.call(battle, ctx)
  }
}

function drelmUltHit(battle: Battle, src: BattleUnit, tgt: BattleUnit): void {
  if (once(battle.drelm!, 'ultAct', 'ultSeen', battle.actSerial, tgt)) drelmFx(battle, 'ult', { src, tgt })
}

function drelmStrike(battle: Battle, src: BattleUnit, tgt: BattleUnit): void {
  if (once(battle.drelm!, 'strikeAct', 'strikeSeen', battle.actSerial, tgt)) drelmFx(battle, 'strike', { src, tgt })
}

/** The next foe that may come in now. */
function drelmPull(battle: Battle): string | undefined {
  return nextOf(battle.drelm!.bag, battle.living.filter(({ id }) => special(id)).length)
}

/** Whoever fell is replaced at its place, while the bag lasts. */
function drelmRefill(battle: Battle): void {
  const state = battle.drelm!
  for (let i = 0; i < battle.enemies.length && state.bag.length; i++) {
    const fallen = battle.enemies[i]
    const { drelmExtra, drelmSlot } = fallen
    if (drelmExtra || alive(fallen)) continue
    const id = drelmPull(battle)
    if (id === undefined) return
    state.spawning = true
    const foe = spawnFoe(battle, id, battle.opts.drelm!.lvl, battle.current)
    state.spawning = false
    foe.maxHp = Math.round(foe.maxHp * (battle.opts.foeHp ?? 1))
    foe.hp = foe.maxHp
    foe.base.hp = foe.maxHp
    const entry = battle.ev.at(-1)
    if (entry) entry.hold = TUN.spawnHold
    dress(battle, foe, drelmSlot)
    battle.enemies.pop()
    battle.enemies[i] = foe
    foe.idx = i
    drelmFx(battle, 'spawn', { u: foe })
  }
}

function drelmGain(battle: Battle, foe: BattleUnit, v: number): void {
  if (v <= 0) return
  const state = battle.drelm!
  state.score += v
  state.byWave[battle.wave] += v
  battle.push({ t: 'drelmscore', v, u: foe })
}

/** A foe fell: it pays whatever it has not paid yet. */
function drelmKill(battle: Battle, foe: BattleUnit): void {
  const state = battle.drelm!
  if (!foe.drelmVal) return
  const v = foe.drelmVal.k + foe.drelmLeft
  state.kills[battle.wave]++
  drelmGain(battle, foe, v)
  foe.drelmLeft = 0
  battle.push({ t: 'drelmkill', u: foe, v: Math.round(v) })
  if (state.kills[battle.wave] === TUN.eloq) drelmEloqOff(battle)
}

/** The bosses can fall from now on, and soon will. */
function drelmEloqOff(battle: Battle): void {
  for (const u of battle.living) {
    if (!u.drelmEloq) continue
    u.drelmEloq = false
    battle.addBuff(u, { s: 'vuln', v: TUN.eloqVuln, turns: 999, perm: true, debuff: true, name: 'Без Риторики' }, true)
    battle.push({ t: 'drelmeloq', u, hold: TUN.eloqHold })
  }
}

/** So much action value has passed. */
function drelmTick(battle: Battle, d: number): void {
  const state = battle.drelm!
  if (battle.over) return
  state.t += d
  while (cycleOf(state.t) > state.cyc) {
    state.cyc++
    if (state.cyc > battle.opts.drelm!.cycles) {
      state.end = 'cycles'
      battle.push({ t: 'text', text: 'Циклы закончились.', warn: true })
      decideBattle(battle, false)
      return
    }
    battle.push({ t: 'drelmcycle', n: state.cyc })
  }
}

/** Action value that is left of the cycle. */
export function drelmCycleAv(battle: Battle): number {
  const { t, cyc } = battle.drelm!
  return Math.max(0, cycleEnd(cyc) - t)
}

battleFields(() => ({ drelm: null }))
unitFields({
  drelmSlot: 0,
  drelmMax: 0,
  drelmBossWave: false,
  drelmVal: null,
  drelmLeft: 0,
  drelmLost: 0,
  drelmEloq: false,
  drelmExtra: false,
  drelmShat: null,
})

joins(({ opts }) => !!opts.drelm)({
  order(battle, order) {
    order.drelmAv = drelmCycleAv(battle)
  },
  waveDue(battle) {
    const { waves, lvl } = battle.opts.drelm!
    battle.drelm ??= begun(battle.opts.drelm!)
    const wave = waves[battle.wave]
    const bag = bagOf(wave, battle.rng)
    battle.drelm.vals = valuesOf(wave, battle.wave)
    battle.waves[battle.wave] = firstLine(bag, wave).map((id) => `${id}:${lvl}`)
    battle.drelm.bag = bag
  },
  lineUp(battle) {
    battle.enemies.forEach((u, slot) => {
      dress(battle, u, slot)
      drelmFx(battle, 'spawn', { u })
    })
  },
  refill: drelmRefill,
  strikes(battle, src, tgt, o) {
    if (tgt.side !== 'enemy') return undefined
    const fusion = o.kind === 'fusion'
    if ((fusion || o.kind === 'ult') && src.side === 'ally') drelmUltHit(battle, src, tgt)
    // Ultimates have it by their buff.
    const more = fusion ? battle.drelm!.rupture * TUN.ruptureStep : 0
    return { ...o, extraBonus: (o.extraBonus ?? 0) + more, drelmFrom: tgt.hp + tgt.drelmLost }
  },
  hitDone(battle, src, tgt, o) {
    if (tgt.side !== 'enemy') return
    // Hits that this one has caused have paid for their own share.
    const lost = (o.drelmFrom ?? 0) - tgt.hp - tgt.drelmLost
    if (lost > 0) {
      tgt.drelmLost += lost
      if (tgt.drelmVal && tgt.drelmLeft > 0) {
        const v = Math.min(tgt.drelmLeft, (tgt.drelmVal.d * lost) / tgt.maxHp)
        tgt.drelmLeft -= v
        drelmGain(battle, tgt, v)
      }
    }
    if (battle.over) return
    if (src.side === 'ally' && !o.isDot && alive(tgt)) drelmStrike(battle, src, tgt)
    if (o.dot && !o.drelmEcho) drelmFx(battle, 'dot', { u: tgt, src, o })
  },
  tick(battle, d) {
    drelmTick(battle, d)
  },
  foeJoined(battle, foe) {
    const state = battle.drelm!
    if (state.spawning) return
    foe.drelmExtra = true
    foe.drelmSlot = battle.enemies.indexOf(foe)
    foe.drelmMax = battle.opts.drelm!.waves[battle.wave].max
  },
  foeWakes(battle, u) {
    drelmFx(battle, 'foeTurn', { u })
  },
  endures: (_battle, { drelmEloq }) => drelmEloq,
  save(battle, u) {
    if (!u.drelmEloq) return false
    u.hp = 1
    battle.push({ t: 'drelmhold', u })
    return true
  },
  fallDone(battle, u, src) {
    if (u.side === 'enemy' && !battle.over) drelmFx(battle, 'kill', { u, src })
  },
  worth: (battle, src, tgt, o) =>
    battle.drelm!.fx.reduce((product, id) => product * (FX[id].calc?.call(battle, src, tgt, o) ?? 1), 1),
  beaten: (battle, _src, foe) => drelmKill(battle, foe),
  spare: (_battle, foe, foes) =>
    foe.drelmEloq && foe.hp <= 1
      ? best(
          foes.filter(({ drelmEloq }) => !drelmEloq),
          ({ hp }) => -hp,
        )
      : undefined,
  killEnergy: (_battle, _src, { drelmVal }) => (drelmVal ? TUN.energyKill : 1),
})

declare module '../../battle/fields.ts' {
  interface BattleFields {
    /** In a battle of the score attack. */
    drelm: DrelmBattleState | null
  }
  interface UnitFields {
    /** A foe's place in the line and the line's length; whether a boss is of the wave. */
    drelmSlot: number
    drelmMax: number
    drelmBossWave: boolean
    /** What it is worth, and how much of its damage points it has not paid yet. */
    drelmVal: DrelmValue | null
    drelmLeft: number
    /** Hit points that hits have taken from it so far. */
    drelmLost: number
    /** It can't fall yet. */
    drelmEloq: boolean
    /** Somebody has called it: it is worth nothing. */
    drelmExtra: boolean
    drelmShat: DrelmShatter | null
  }
}
declare module '../../battle/hit-options.ts' {
  interface HitOptions {
    /** Damage over time that has jumped over, and jumps no further. */
    drelmEcho?: boolean
    /** Hit points of the foe before the hit, and all that hits had taken until then. */
    drelmFrom?: number
  }
}
declare module '../../battle/events.ts' {
  interface OrderMarks {
    /** Action value that is left of the cycle. */
    drelmAv?: number
  }
  interface BattleEvents {
    /** Points for a foe; they may be fractions. */
    drelmscore: { v: number; u: BattleUnit }
    /** A foe fell and has paid the rest. */
    drelmkill: { u: BattleUnit; v: number }
    /** The new level of its shatter. */
    drelmshat: { u: BattleUnit; n: number }
    /** A boss has stood a blow that should have felled it. */
    drelmhold: { u: BattleUnit }
    /** The boss can fall from now on. */
    drelmeloq: { u: BattleUnit }
    /** A new cycle begins. */
    drelmcycle: { n: number }
  }
}
declare module '../../core/content/foes.ts' {
  interface EnemyDef {
    /** Drawn with a bright outline, or as a ghost. */
    drelmRim?: boolean
    drelmGhost?: boolean
  }
}
