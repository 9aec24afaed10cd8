// A trial from its start to its reward. It is fought by lent heroes, and nothing but the first victory leaves a trace.
import type { Battle } from '../../../battle/battle.ts'
import type { BattleEvent } from '../../../battle/events.ts'
import { CHARS } from '../../../core/content/heroes.ts'
import type { AllySpec, BattleOptions } from '../../../world/battle-options.ts'
import { battleKind } from '../../../world/battles/kinds.ts'
import { trialSpec } from '../../../world/battles/party.ts'
import type { Game } from '../../../world/game.ts'
import type { TrainingTrial, TrialFoe, TrialHero, TrialReward, TrialStep } from './content/records.ts'
import { trainingTrialOf, tutorialState } from './progress.ts'

/** What marks a battle as a trial. */
export interface TrialRun {
  id: string
  /** The step that the coach asks for. */
  step: number
  enemies: readonly TrialFoe[]
  party: readonly TrialHero[]
}

export interface TrialStepInfo {
  idx: number
  total: number
  step: TrialStep
  done: boolean
}

export interface TrialOutcome {
  id: string
  title: string
  badge: string
  /** This victory has paid, and `got` tells what. */
  firstWin: boolean
  reward: TrialReward
  got: string[]
}

/**
 * Used for whatever a trial's setup leaves out. The level also serves heroes and foes that have
 * none of their own.
 */
const USUAL = { lvl: 20, seed: 101, sp: 3 }
const STAGE = { bg: 'sim', music: 'battle' }
const ALL_DONE: TrialStep = { text: 'Отлично! Доведите тренировочный бой до победы.' }

/**
 * Builds a hero from the id and level alone, so the player's own hero isn't consulted. The stats
 * are copied before the trial's values go in. `hpPct` is a share: 0.35 of 1000 gives 350, at least
 * 1. Energy is capped at what the hero can hold.
 */
function lend(hero: TrialHero, lvl: number): AllySpec {
  const spec = trialSpec(hero.id, hero.lvl ?? lvl)
  const stats = { ...spec.stats }
  for (const stat of ['spd', 'breakE', 'atk'] as const) {
    const value = hero[stat]
    if (value !== undefined) stats[stat] = value
  }
  return {
    ...spec,
    stats,
    hp: Math.max(1, Math.round(stats.hp * (hero.hpPct ?? 1))),
    energy: hero.energy === undefined ? spec.energy : Math.min(hero.energy, CHARS[hero.id].energy),
  }
}

function optionsOf({ id, setup }: TrainingTrial): BattleOptions {
  const { party, enemies, lvl = USUAL.lvl, seed = USUAL.seed, sp = USUAL.sp } = setup
  // All foes form a single wave, each written as id and level: a foe without a level in a trial of
  // level 20 ends in `:20`. `step` starts at 0 in a new object, so every start counts afresh.
  return {
    party: party.map((hero) => lend(hero, lvl)),
    waves: [enemies.map((foe) => `${foe.id}:${foe.lvl ?? lvl}`)],
    seed,
    lvl,
    sp,
    techs: [],
    rumorKind: false,
    noContact: !setup.contact,
    tutorial: { id, step: 0, enemies, party },
  }
}

/**
 * Tells whether an event is what the step asked for. An ultimate counts whichever ally casts it,
 * since the index in `ult:1` isn't compared. A basic attack or skill must match the command and,
 * if the step names a hero, come from that hero.
 */
function fulfils(event: BattleEvent, { cmd, u }: TrialStep): boolean {
  if (event.t === 'fusion') return cmd === 'fusion'
  if (event.t !== 'act' || event.u.side !== 'ally') return false
  if (event.kind === 'ult') return !!cmd?.startsWith('ult:')
  if (event.kind === 'contact') return cmd === 'contact'
  return (cmd === 'basic' || cmd === 'skill') && event.kind === cmd && (!u || event.u.charId === u)
}

/** Lets this one battle count the steps as they are done. */
function tutorialAttach(battle: Battle, { steps }: TrainingTrial): void {
  const run = battle.opts.tutorial
  if (!run) return
  const push = battle.push.bind(battle)
  // Replaces `push` on this battle object only; the old one is bound so that it keeps its `this`.
  // The step is counted before the event is passed on, and one event can complete one step at
  // most.
  battle.push = (event) => {
    const step = steps[run.step]
    if (step && fulfils(event, step)) run.step++
    push(event)
  }
}

/** Nothing for an unknown trial, and in a battle that is no trial. */
export function startTutorialTrial(game: Game, id: string): Battle | undefined {
  const trial = trainingTrialOf(id)
  // A running trial may be replaced by another, which lets a retry work in mid-fight, but any
  // other battle blocks the start.
  if (!trial || (game.fighting() && !game.battle?.opts.tutorial)) return undefined
  const battle = game.startBattle({ kind: 'trial', ...optionsOf(trial), ...STAGE })
  game.tutorialLastId = id
  tutorialAttach(battle, trial)
  return battle
}

/** What the coach asks for now. */
export function tutorialStepOf(battle: Battle | null | undefined): TrialStepInfo | undefined {
  const run = battle?.opts.tutorial
  const steps = run && trainingTrialOf(run.id)?.steps
  if (!steps) return undefined
  const total = steps.length
  // With 3 steps all done, `run.step` is 3: `idx` is 3, one past the last, no step is found there
  // and the closing text takes its place.
  return { idx: Math.min(run.step, total), total, step: steps[run.step] ?? ALL_DONE, done: run.step >= total }
}

/**
 * The running trial comes first. The remembered id serves once the battle has ended and is gone
 * from the game.
 */
export function tutorialRetry(game: Game): Battle | undefined {
  const id = game.battle?.opts.tutorial?.id ?? game.tutorialLastId
  return id ? startTutorialTrial(game, id) : undefined
}

// Nothing but the first victory leaves a trace.
battleKind('trial', {
  wounds: false,
  meals: false,
  pays: null,
  counts: [],
  left() {},
  ended(game, { battle, out }) {
    const trial = trainingTrialOf(battle.opts.tutorial?.id)
    if (!trial) return
    const record = tutorialState(game)
    const { id, title, badge, reward } = trial
    // Has to be worked out before `claimed` is marked below, or no victory would ever be the
    // first.
    const firstWin = out.win && !record.claimed[id]
    if (out.win) record.trials[id] = true
    if (firstWin) record.claimed[id] = true
    const got = firstWin ? game.give(reward) : []
    // Set after a defeat or an escape as well, then with `firstWin` false and nothing in `got`.
    out.tutorial = { id, title, badge, firstWin, reward, got }
  },
  defeat: null,
})

declare module '../../../world/game.ts' {
  interface Game {
    /** The trial that was started last. */
    tutorialLastId?: string
  }
}
/**
 * The field is optional, and its presence is what tells a trial from any other battle.
 */
declare module '../../../world/battle-options.ts' {
  interface BattleOptions {
    tutorial?: TrialRun
  }
  interface BattleOutcome {
    tutorial?: TrialOutcome
  }
}
declare module '../../../world/battles/kinds.ts' {
  interface BattleKinds {
    /** A training trial. */
    trial: true
  }
}
