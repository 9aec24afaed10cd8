// Loplas: waves of ice, and a conclusion that is worth all her notes on the target.
import './row.ts'
import './interpretation.ts'
import './row.en.ts'
import './dossier.ts'
import './dossier.en.ts'
import './texts.ts'
import type { Battle } from '../../../battle/battle.ts'
import { boost, givePoint, passives } from '../../../battle/cones/passives.ts'
import type { ActionKind, HitOptions } from '../../../battle/hit-options.ts'
import { effects, kit, previews, techniques } from '../../../battle/kit.ts'
import { alive } from '../../../battle/stats.ts'
import { giftName, setBuff } from '../../../battle/trace-tools.ts'
import type { BattleUnit } from '../../../battle/unit.ts'
import type { AbilityEffect } from '../../../core/content/abilities.ts'
import { TUNING, tuning } from '../../../core/tuning.ts'
import { addNotes, hasPeers, mostNoted, noteAttack, noteNewcomers, noteWave, redealNotes } from './interpretation.ts'

const numbers = tuning({
  lpInsp: 4,
  lpAnswerM: 0.01,
  lpBonusMain: 0.08,
  lpBonusOther: 0.04,
  lpFull: 0.5,
  lpCritD: 0.8,
  lpTechAtk: 0.6,
  lpE1Share: 0.5,
  lpE1Reset: 15,
  lpE2Advance: 0.35,
  lpE4Spd: 0.12,
  lpE6Pen: 0.2,
  /** By the number of living foes; the last for three and more. */
  lpE6Ult: [0, 4, 2.5, 1.4],
})

function notesBegin(battle: Battle, h: BattleUnit): void {
  h.flags.lpInsp = battle.eidOn(h, 2) ? 1 : 0
  for (const u of battle.allies) {
    if (battle.hasBonus(h, 'a4') && hasPeers(battle)) setBuff(u, giftName(h, 'a4'), 'critD', TUNING.lpCritD)
    if (battle.eidOn(h, 4) && u.path === 'nyden') setBuff(u, giftName(h, 4), 'spdP', TUNING.lpE4Spd)
  }
  if (battle.eidOn(h, 6)) setBuff(h, giftName(h, 6), 'resPen', TUNING.lpE6Pen)
  noteWave(battle, h)
}

/** Whom the three waves strike: each reaches one place further. */
function wavesFrom(battle: Battle, main: BattleUnit): BattleUnit[][] {
  const { living } = battle
  const wider = (wave: BattleUnit[]) => [...new Set([...wave, ...wave.flatMap((foe) => battle.adjacent(living, foe))])]
  const second = wider([main])
  return [[main], second, wider(second)]
}

/** The stacks that the conclusion counts, with `plus` that the target has yet to get. */
function countNotes(battle: Battle, h: BattleUnit, main: BattleUnit, plus: number): number {
  const own = Math.min(TUNING.lpCap, (main.flags.interpreted ?? 0) + plus)
  if (!battle.eidOn(h, 1)) return own
  return own + TUNING.lpE1Share * Math.max(own, mostNoted(battle.adjacent(battle.living, main))?.flags.interpreted ?? 0)
}

/** The multiplier of the conclusion on `foe`. */
function endMult(
  battle: Battle,
  h: BattleUnit,
  { end = 0 }: AbilityEffect,
  foe: BattleUnit,
  main: BattleUnit,
  count: number,
): number {
  const step = foe === main ? TUNING.lpBonusMain : TUNING.lpBonusOther
  return end + step * (hasPeers(battle) ? 2 : 1) * battle.traceTalent(h) * count
}

function notesBonus(battle: Battle, h: BattleUnit, count: number): number {
  return count >= TUNING.lpCap && battle.hasBonus(h, 'a2') ? TUNING.lpFull : 0
}

function ultMult(battle: Battle, h: BattleUnit, { m = 0 }: AbilityEffect): number {
  const alone = battle.eidOn(h, 6) ? TUNING.lpE6Ult[Math.min(3, battle.living.length)] : 0
  return m + (h.flags.lpAnswer ?? 0) * TUNING.lpAnswerM + alone
}

type Blow = [foe: BattleUnit, m: number, o: HitOptions]

/** All hits of the skill, before its own stack is added. */
function skillBlows(battle: Battle, f: AbilityEffect, h: BattleUnit, main: BattleUnit, kind: ActionKind): Blow[] {
  const count = f.enh ? countNotes(battle, h, main, 1) : 0
  const o = { kind, tough: f.tough, extraBonus: notesBonus(battle, h, count) }
  const waves = wavesFrom(battle, main).flat()
  const blows = waves.map((foe): Blow => [foe, f.m ?? 0, o])
  if (f.enh) for (const foe of battle.living) blows.push([foe, endMult(battle, h, f, foe, main, count), o])
  return blows
}

function ultBlows(battle: Battle, f: AbilityEffect, h: BattleUnit, kind: ActionKind): Blow[] {
  const m = ultMult(battle, h, f)
  return battle.living.map((foe) => [foe, m, { kind, tough: f.tough }])
}

function deal(battle: Battle, h: BattleUnit, blows: Blow[], hits: Set<BattleUnit>): void {
  for (const [foe, m, o] of blows) {
    if (!alive(foe)) continue
    hits.add(foe)
    battle.hit(h, foe, m, o)
  }
}

effects({
  loplasStrike(battle, f, h, { targets: { main }, kind, hits }) {
    if (!main) return
    const { flags } = h
    const blows = skillBlows(battle, f, h, main, kind)
    addNotes(battle, h, main, 1)
    deal(battle, h, blows, hits)
    if (!f.enh) return
    flags.lpInsp = Math.max(0, (flags.lpInsp ?? 0) - 1)
    if (alive(main)) main.flags.interpreted = battle.eidOn(h, 1) ? TUNING.lpE1Reset : 1
    if (battle.eidOn(h, 2)) flags.advanceAfter = (flags.advanceAfter ?? 0) + TUNING.lpE2Advance
  },

  redealNotes: (battle) => redealNotes(battle),
  loplasBurst: (battle, f, h, { kind, hits }) => deal(battle, h, ultBlows(battle, f, h, kind), hits),

  loplasInspire(battle, _f, u) {
    u.flags.lpInsp = Math.min(TUNING.lpInsp, (u.flags.lpInsp ?? 0) + (battle.eidOn(u, 2) ? 2 : 1))
    battle.push({ t: 'status', u, text: `Вдохновение ${u.flags.lpInsp}` })
  },
})

previews({
  loplasStrike(battle, f, h, { action: { targets, kind }, add }) {
    if (targets.main) for (const blow of skillBlows(battle, f, h, targets.main, kind)) add(h, ...blow)
  },

  loplasBurst(battle, f, h, { action: { kind }, add }) {
    for (const blow of ultBlows(battle, f, h, kind)) add(h, ...blow)
  },
})

/** An action of the party is over: her own one, or a friend's. */
function answer(battle: Battle, h: BattleUnit, actor: BattleUnit, kind: ActionKind, hits: readonly BattleUnit[]): void {
  if (kind !== 'contact') noteAttack(battle, h, actor, hits)
}

kit('loplas', {
  stands(battle, h, first) {
    if (first) notesBegin(battle, h)
  },

  ability: (_battle, { kit, flags }, kind) =>
    kind === 'skill' && flags.lpInsp && kit.enhanced ? { ab: kit.enhanced, kind } : undefined,

  allyTurn: (battle, h) => noteNewcomers(battle, h),

  after: (battle, h, kind, hits) => answer(battle, h, h, kind, hits),
  allyAfter: answer,

  /** A follow-up attack counts once for each foe. */
  allyHit(battle, h, src, foe, { kind }) {
    if (kind !== 'follow' || foe.flags.notedIn === battle.actN) return
    foe.flags.notedIn = battle.actN
    noteAttack(battle, h, src, [foe])
  },

  auto: (battle, { flags }) => (flags.lpInsp ? { skill: true, target: mostNoted(battle.living) } : { skill: battle.sp >= 3 }),
})

techniques({
  loplasTech: (battle, src) => battle.addBuff(src, { s: 'atkP', v: TUNING.lpTechAtk, turns: 2, name: 'Домашняя заготовка' }),
})

passives({
  davezovade: {
    dmg: (_battle, { buffs }, [, bonus], _foe, { kind }) =>
      kind === 'ult' || (kind === 'skill' && buffs.some(({ s }) => s === 'mind')) ? bonus : 0,

    ultDone(battle, w, [, , turns, least], { cost = w.maxEnergy }) {
      boost(battle, w, 'mind', 0, turns, true)
      if (cost >= least) givePoint(battle, w)
    },
  },
})

type Numbers = typeof numbers
declare module '../../../core/tuning.ts' {
  interface Tuning extends Numbers {}
}
declare module '../../../core/content/abilities.ts' {
  interface EffectKinds {
    /** Three waves of `m` that widen from the target. */
    loplasStrike: true
    /** Her ultimate: the stacks are dealt out anew, every foe is struck, she gains Inspiration. */
    redealNotes: true
    loplasBurst: true
    loplasInspire: true
  }
  interface AbilityEffect {
    /** The waves spend an Inspiration, and end in a hit on every foe that is worth `end` and the target's stacks. */
    enh?: boolean
    end?: number
  }
}
declare module '../../../core/content/stats.ts' {
  interface Stats {
    mind: true
  }
}
declare module '../../../battle/unit.ts' {
  interface UnitFlags {
    /** Enhanced skills that Loplas has left. */
    lpInsp?: number
    /** Of a foe: the action whose follow-up she has noted last. */
    notedIn?: number
  }
}
