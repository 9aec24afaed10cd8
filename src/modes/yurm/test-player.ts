// Plays whole runs of the auto-chess without a page, at random or with sense, and looks after every move whether all adds up.
// `npm run chess` plays many; a fault is thrown with the seed that repeats it.

import { playerWith } from '../../battle/test-story-fights.ts'
import { autoStep } from '../../battle/turns/auto.ts'
import { makeRandom, type Random } from '../../core/random.ts'
import { Game } from '../../world/game.ts'
import type { GameState } from '../../world/state.ts'
import { yurmTakeEnv } from './envs/envs.ts'
import { yurmTrack } from './goals/goals.ts'
import { yurmCancelChoice, yurmChoose, yurmEquip, yurmInvCombine, yurmOpenBox } from './items/inventory.ts'
import { ITEMS } from './items/table.ts'
import { yurmRerollBranches, yurmRerollEnv, yurmRerollSupply } from './perks/runs.ts'
import { yurmMove, yurmPlace, yurmTeamSize } from './run/board.ts'
import { yurmPickOrder, yurmTakeAdvance } from './run/bonds.ts'
import { yurmAccept, yurmGo, yurmPickBranch, yurmReplay, yurmSkipOffer, yurmTakeOffer } from './run/choices.ts'
import { yurmNew, yurmQuit } from './run/lifecycle.ts'
import { yurm, yurmRun } from './run/record.ts'
import { yurmHarvest } from './run/resolution.ts'
import { yurmDeployed, yurmUnits } from './run/roster.ts'
import { yurmBuy, yurmBuyExp, yurmCanBuy, yurmRefresh, yurmSell, yurmToggleLock } from './run/shop.ts'
import { copiesOf, costOf, topStar, ZONES } from './run/units.ts'
import { yurmGmAct, yurmInvest, yurmLaiduthGive, yurmLaiduthTake, yurmSetWild } from './special/actions.ts'
import { DIR_BONDS } from './special/table.ts'
import { yurmStratReroll, yurmTakeStrat } from './strats/offers.ts'
import { BONDS, ORDERS } from './tables/bonds.ts'
import { RANK_STATS, RANKS } from './tables/ranks.ts'
import { BRANCHES, OPPONENTS, ORES, PHASE_FX } from './tables/rivals.ts'
import { MODES, TEAM_CAP, TUN } from './tables/tuning.ts'
import { POOL, STARS, UNITS } from './tables/units.ts'
import { claimAll, livePast } from './test-between.ts'
import type { UnitId, YurmMode, YurmRun, YurmSummary, YurmUnit, Zone } from './types.ts'

const MOST_TURNS = 4000
const MOST_ACTIONS = 3000

/** What no run may change. */
export const chessTablesNow = (): string =>
  JSON.stringify([BONDS, BRANCHES, MODES, OPPONENTS, ORDERS, ORES, PHASE_FX, RANK_STATS, RANKS, STARS, TUN, UNITS])

export interface ChessGame {
  seed: number
  mode?: YurmMode
  tier?: number
  sub?: number
  /** The game before the run; else a new one. */
  state?: GameState
  /** Plays well; else at random. */
  wise?: boolean
  /** The page is closed and opened again at every new moment. */
  restless?: boolean
  /** The player has played before, has perks, and claims what waits after the run. */
  past?: boolean
  /** Changes the run before its first move. */
  begin?: (game: Game, run: YurmRun) => void
}

export interface ChessLog {
  summary: YurmSummary
  game: Game
  /** Fights by how they ended, and their actions. */
  won: number
  lost: number
  actions: number
  /** Everything that was done, as often as it was. */
  moves: Record<string, number>
  /** What was met, bought and claimed; `allToMeet` lists all there is. */
  met: Set<string>
}

/** The same text for the same values, whatever the order of their fields. */
const written = (value: unknown): string =>
  JSON.stringify(value, (_, part: unknown) =>
    typeof part === 'object' && part !== null && !Array.isArray(part) ? Object.fromEntries(Object.entries(part).sort()) : part,
  )

class ChessPlayer {
  game: Game
  readonly rng: Random
  readonly log: Omit<ChessLog, 'summary' | 'game'> = { won: 0, lost: 0, actions: 0, moves: {}, met: new Set() }
  private readonly seen = new Set<string>()
  private readonly how: ChessGame

  constructor(how: ChessGame) {
    this.how = how
    this.rng = makeRandom(how.seed + 5e6)
    this.game = new Game({ seed: how.seed, state: structuredClone(how.state) })
  }

  get run(): YurmRun {
    return yurmRun(this.game)!
  }

  play(): YurmSummary {
    const { seed, mode, tier, sub, restless, wise, past } = this.how
    if (past) this.meet(livePast(this.game, this.rng, this.how))
    const begun = yurmNew(this.game, { seed, mode, tier, sub })
    this.meet((begun.affixes ?? []).map((id) => `affix ${id}`))
    this.how.begin?.(this.game, begun)
    const { hist } = yurm(this.game)
    const runs = hist.length
    for (let turns = 0; yurmRun(this.game); turns++) {
      if (turns > MOST_TURNS) throw new Error(`The run never ends: ${this.run.phase}, ${this.run.nodes[this.run.node]}`)
      this.check()
      if (restless) this.reload()
      this.game.events.length = 0
      if (this.game.battle) this.fight()
      else if (wise) playWell(this)
      else playAtRandom(this)
    }
    const [summary] = yurm(this.game).hist
    if (yurm(this.game).hist.length !== Math.min(20, runs + 1)) throw new Error('The history lacks the run')
    if (past) this.meet(claimAll(this.game))
    return summary
  }

  private meet(names: readonly string[]): void {
    for (const name of names) this.log.met.add(name)
  }

  /** Notes what is done, and that something came of it. */
  did(move: string, result?: unknown): void {
    const kept = `${move}${typeof result === 'string' ? `: ${result}` : result === undefined || result ? '' : ': no'}`
    this.log.moves[kept] = (this.log.moves[kept] ?? 0) + 1
  }

  /** As a page that is closed now and opened again. */
  private reload(): void {
    const { game, run } = this
    const moment = [run.step, run.phase, !!game.battle, run.fight?.replay, run.uid].join(' ')
    if (this.seen.has(moment)) return
    this.seen.add(moment)
    const before = yurm(game)
    const fighting = !!game.battle
    const next = new Game({ seed: this.how.seed + run.step, state: JSON.parse(JSON.stringify(game.serialize())) })
    const after = yurm(next)
    if (!after.run) throw new Error('The run was lost with the page')
    if (written(after) !== written(before)) throw new Error(`The page lost a field: ${this.lostField(before, after)}`)
    if (fighting && yurmRun(next)!.phase === 'battle') throw new Error('The run waits for a battle that is gone')
    this.game = next
  }

  private lostField(before: object, after: object): string {
    const [old, now] = [before, after].map((record) => Object.entries(record) as [string, unknown][])
    const read = new Map(now)
    const [key, value] = old.find(([field, part]) => written(part) !== written(read.get(field))) ?? ['?', null]
    const other = read.get(key)
    const deeper = typeof value === 'object' && value && typeof other === 'object' && other
    return deeper ? `${key}.${this.lostField(value, other)}` : `${key} ${written(value)} ${written(other)}`
  }

  /** Everything that holds between two moves. */
  private check(): void {
    const { run, game } = this
    const units = yurmUnits(run).map(({ u }) => u)
    for (const [name, value] of Object.entries(run)) {
      if (typeof value === 'number' && !(value >= (name === 'strat' ? -1 : 0))) throw new Error(`${name} is ${value}`)
    }
    if (run.hp < 1) throw new Error('The run goes on without health')
    if (run.extra) throw new Error('A unit was left without a place')
    for (const id of Object.keys(UNITS)) {
      const here = units.filter((u) => u.id === id).reduce((sum, { star }) => sum + copiesOf(star), 0)
      const all = TUN.pool[UNITS[id].cost]
      // The console calls up heroes whom the pool no longer has.
      const more = run.bond.sp?.gm?.ores ? Number.POSITIVE_INFINITY : all
      const copies = run.pool[id] + here
      if (copies < all || copies > more) throw new Error(`${run.pool[id]} and ${here} copies of ${id} in place of ${all}`)
    }
    if (new Set(units.map(({ uid }) => uid)).size !== units.length) throw new Error('Two units are one')
    const kinds = units.filter((u) => u.star < topStar(u)).map(({ id, star }) => `${id} ${star}`)
    const three = kinds.find((kind) => kinds.filter((other) => other === kind).length > 2)
    if (three) throw new Error(`Three of ${three} stand side by side`)
    if (yurmDeployed(run).length > TEAM_CAP) throw new Error('The team is too large')
    if (run.phase === 'battle' && !game.battle) throw new Error('No battle')
  }

  private fight(): void {
    const { game } = this
    const battle = game.battle!
    const told = battle.start()
    let actions = 0
    for (; actions < MOST_ACTIONS && !battle.over; actions++) autoStep(battle)
    if (!battle.over) throw new Error(`A fight without an end: ${battle.yurm?.kind} ${battle.waves[battle.wave]}`)
    this.log.actions += actions
    this.meet([...told, ...battle.drain()].flatMap((event) => (event.t === 'yurmPhase' ? `phase ${event.k}` : [])))
    const { yurm, lost } = game.endBattle()!
    if (!yurm || game.battle) throw new Error('The battle was not settled')
    if (yurm.win) this.log.won++
    else this.log.lost++
    if (!!lost !== (yurmRun(game)?.phase === 'lost')) throw new Error('A defeat waits for nobody')
  }
}

// At random: whatever can be pressed, also where it is refused.

type Move = (player: ChessPlayer) => unknown

const anywhere = ({ rng }: ChessPlayer): [Zone, number] => [rng.pick(ZONES), rng.int(TUN.bench)]

const anyItem = ({ rng, run }: ChessPlayer): number => rng.int(run.inv.length + 1)

/** Whoever adds rules to the preparation adds their moves here. */
export const MOVES: Record<string, Move> = {
  buy: ({ game, rng }) => yurmBuy(game, rng.int(TUN.shopSize)),
  buyAgain: ({ game, rng }) => yurmBuy(game, rng.int(TUN.shopSize)),
  refresh: ({ game }) => yurmRefresh(game),
  lock: ({ game }) => yurmToggleLock(game),
  exp: ({ game }) => yurmBuyExp(game),
  sell: (player) => player.rng.chance(0.3) && yurmSell(player.game, ...anywhere(player)),
  move: (player) => yurmMove(player.game, ...anywhere(player), ...anywhere(player)),
  place: (player) => yurmPlace(player.game, ...anywhere(player)),
  order: ({ game, rng }) => yurmPickOrder(game, rng.pick(ORDERS).id),
  advance: ({ game }) => yurmTakeAdvance(game),
  harvest: ({ game }) => yurmHarvest(game),
  env: ({ game, rng }) => yurmTakeEnv(game, rng.int(3)),
  envReroll: ({ game }) => yurmRerollEnv(game),
  track: ({ game, rng }) => yurmTrack(game, 'heroes', rng.pick(POOL)),
  equip: (player) => yurmEquip(player.game, anyItem(player), ...anywhere(player)),
  combine: (player) => yurmInvCombine(player.game, anyItem(player), anyItem(player)),
  open: (player) => yurmOpenBox(player.game, anyItem(player)),
  choose: ({ game, rng }) => (rng.chance(0.8) ? yurmChoose(game, rng.int(4)) : yurmCancelChoice(game)),
  strat: ({ game, rng }) => yurmTakeStrat(game, rng.int(3)),
  stratReroll: ({ game, rng }) => yurmStratReroll(game, rng.int(3)),
  console: ({ game, rng }) => yurmGmAct(game, rng.pick(['hp', 'coins', 'team', 'ore']), rng.int(6)),
  invest: ({ game, rng }) => yurmInvest(game, rng.int(12)),
  wild: ({ game, rng }) => yurmSetWild(game, rng.pick(DIR_BONDS)),
  leash: (player) => yurmLaiduthGive(player.game, anyItem(player)),
  unleash: ({ game, rng }) => yurmLaiduthTake(game, rng.chance(0.5) ? undefined : rng.int(4)),
  go: ({ game }) => yurmGo(game),
}

function playAtRandom(player: ChessPlayer): void {
  const { game, rng, run } = player
  const name = rng.pick(Object.keys(MOVES))
  if (rng.chance(0.2)) player.did('reroll', run.phase === 'enc' ? yurmRerollBranches(game) : yurmRerollSupply(game))
  if (run.phase === 'supply') player.did('offer', rng.chance(0.8) ? !!yurmTakeOffer(game, rng.int(6)) : yurmSkipOffer(game))
  else if (run.phase === 'enc') player.did('branch', !!yurmPickBranch(game, rng.int(4)))
  else if (run.phase === 'lost') player.did('lost', rng.chance(0.3) ? yurmReplay(game) : !!yurmAccept(game))
  else {
    player.did(name, MOVES[name](player))
    leaveIfBroke(player)
  }
}

/** Whoever has sold everybody and spent all coins can only give up. */
function leaveIfBroke({ game }: ChessPlayer): void {
  const run = yurmRun(game)
  if (run?.phase !== 'prep' || yurmUnits(run).length || run.gold || run.free) return
  yurmQuit(game)
}

// With sense: few kinds and many copies, the best in the field, coins kept for interest.

const worth = (u: YurmUnit): number => costOf(u) * copiesOf(u.star) + u.star

/** How much a further copy of a unit is wanted. */
function wish({ run }: ChessPlayer, id: UnitId): number {
  const team = yurmUnits(run)
  const copies = team.filter(({ u }) => u.id === id).reduce((sum, { u }) => sum + copiesOf(u.star), 0)
  const friends = new Set(
    team.filter(({ u }) => u.id !== id && UNITS[u.id].bonds.some((key) => UNITS[id].bonds.includes(key))).map(({ u }) => u.id),
  )
  return 3 * copies + friends.size + UNITS[id].cost
}

/** Lines up the most valuable units: four who can fight, the others beside the field. */
function lineUp({ game, run }: ChessPlayer): void {
  const size = yurmTeamSize(game, run)
  const ranked = yurmUnits(run)
    .map(({ u }) => u)
    .sort((a, b) => worth(b) - worth(a))
  const kinds = ranked.filter((u, i) => ranked.findIndex(({ id }) => id === u.id) === i)
  const on = kinds.filter(({ id }) => UNITS[id].pos !== 'off').slice(0, Math.min(TUN.onField, size))
  if (!on.length) on.push(kinds[0])
  const off = kinds.filter((u) => !on.includes(u) && UNITS[u.id].pos !== 'on').slice(0, Math.min(TUN.offField, size - on.length))
  const at = (u: YurmUnit) => yurmUnits(run).find((placed) => placed.u === u)!
  const wanted = new Set([...on, ...off])
  for (const { zone, i, u } of yurmUnits(run)) {
    const free = run.board.bench.indexOf(null)
    if (zone !== 'bench' && !wanted.has(u) && free >= 0) yurmMove(game, zone, i, 'bench', free)
  }
  for (const [zone, row] of [
    ['on', on],
    ['off', off],
  ] as const) {
    row.forEach((u, slot) => {
      const { zone: from, i } = at(u)
      yurmMove(game, from, i, zone, slot)
    })
  }
}

function shopWell(player: ChessPlayer): void {
  const { game } = player
  for (let tries = 0; tries < 12; tries++) {
    const { run } = player
    const cards = run.shop.flatMap((id, card) => (id ? { card, id, v: wish(player, id) } : []))
    const keep = run.hp < 40 ? 0 : Math.min(50, 10 * run.plane + 10)
    const [best] = cards.filter(({ v }) => v >= 5 || yurmUnits(run).length < run.lvl).sort((a, b) => b.v - a.v)
    const why = best && yurmCanBuy(game, best.card)
    if (best && !why) yurmBuy(game, best.card)
    else if (why === 'bench') {
      const spare = yurmUnits(run).filter(({ zone }) => zone === 'bench')
      const [{ zone, i }] = spare.sort((a, b) => wish(player, a.u.id) - wish(player, b.u.id))
      yurmSell(game, zone, i)
    } else if (run.gold >= keep + TUN.expCost && yurmBuyExp(game)) continue
    else if (run.free || run.gold >= keep + TUN.refreshCost + 3) yurmRefresh(game)
    else return
  }
}

/** Opens what can be opened and dresses those on the field, the most valuable first. */
function dress({ game, run }: ChessPlayer): void {
  for (let i = run.inv.length - 1; i >= 0; i--) {
    if (yurmOpenBox(game, i) === 'choice' && yurmChoose(game, 0) === 'bench') yurmCancelChoice(game)
  }
  const heroes = (['on', 'off'] as const).flatMap((zone) =>
    run.board[zone].flatMap((u, slot) => (u ? { zone, slot, v: worth(u) } : [])),
  )
  heroes.sort((a, b) => b.v - a.v)
  for (let i = run.inv.length - 1; i >= 0; i--) {
    if (ITEMS[run.inv[i]?.id]?.kind === 'use') continue
    heroes.some(({ zone, slot }) => yurmEquip(game, i, zone, slot) === undefined)
  }
}

function playWell(player: ChessPlayer): void {
  const { game, run } = player
  switch (run.phase) {
    case 'prep':
      if (run.envPick) yurmTakeEnv(game, 0)
      while (run.stratPick) yurmTakeStrat(game, 0)
      if (run.choice?.kind === 'p1') yurmChoose(game, player.rng.int(3))
      if (run.bond.orders) yurmPickOrder(game, run.bond.orders[0])
      shopWell(player)
      lineUp(player)
      dress(player)
      player.did('go', yurmGo(game))
      break
    case 'supply': {
      const best = run.offer!.map((id, card) => ({ card, v: wish(player, id) })).sort((a, b) => b.v - a.v)[0]
      const taken = best && yurmTakeOffer(game, best.card)
      if (!taken || 'full' in taken) yurmSkipOffer(game)
      break
    }
    case 'enc':
      yurmPickBranch(game, run.hp > 60 ? run.branches!.length - 1 : 0)
      break
    case 'replay':
      yurmGo(game)
      break
    default:
      yurmAccept(game)
  }
}

/** Plays one run to its end. */
export function playChess(how: ChessGame): ChessLog {
  const player = new ChessPlayer(how)
  const heroes = JSON.stringify(player.game.state.roster)
  try {
    const summary = player.play()
    if (JSON.stringify(player.game.state.roster) !== heroes) throw new Error('The run changed the heroes outside')
    return { ...player.log, summary, game: player.game }
  } catch (error) {
    throw new Error(`Run ${how.seed}: ${(error as Error).message}`, { cause: error })
  }
}

/** A run that only its number decides: any mode and rank, heroes of the player's own or not. */
export function numberedChess(seed: number, more: Partial<ChessGame> = {}): ChessGame {
  const rng = makeRandom(seed)
  const tier = seed % RANKS.length
  const { state } = playerWith(['grobrax', 'dashas', 'veklaith', 'kaiskyn'], 10 + rng.int(60), rng(), seed)
  const mode = seed % 4 ? 'standard' : 'quick'
  return { seed, tier, sub: 1 + rng.int(RANKS[tier].subs), mode, past: seed % 3 > 0, ...(seed % 2 && { state }), ...more }
}
