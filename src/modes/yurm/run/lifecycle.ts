// The way of a run: how it begins, its planes and nodes, and its end in the history.
import { clamp } from '../../../core/math.ts'
import type { Game } from '../../../world/game.ts'
import { profileYurmWin } from '../../../world/profile/log.ts'
import { yurmInvAdd, yurmNodeItems } from '../items/inventory.ts'
import { pick, rint, rnd } from '../random.ts'
import { BOND_KEYS } from '../tables/bonds.ts'
import { RANKS, rankDiff } from '../tables/ranks.ts'
import { OPPONENTS, VENTURE } from '../tables/rivals.ts'
import { COMBAT, MODES, NODE, TUN } from '../tables/tuning.ts'
import { UNITS } from '../tables/units.ts'
import type { NodeKind, OpponentId, YurmMode, YurmOpponentDef, YurmOutcome, YurmRun, YurmSummary } from '../types.ts'
import { yurmBonds, yurmRollOrders } from './bonds.ts'
import { askRun, tellRun } from './moments.ts'
import { earn } from './purse.ts'
import { yurm, yurmRank, yurmRun } from './record.ts'
import { yurmDeployed, yurmMerge } from './roster.ts'
import { yurmAddExp, yurmDraw, yurmRollShop } from './shop.ts'
import { freshBonds, freshPool, HISTORY } from './stored.ts'
import { emptyBoard } from './units.ts'

const SEEDS = 1_000_000_000
const MOST_DAMAGE = 8

export interface YurmChoices {
  mode?: YurmMode
  tier?: number
  sub?: number
  seed?: number
}

/** Takes a place of the list out of it by chance. */
const take = <T>(run: YurmRun, list: T[]): T => list.splice(rint(run, list.length), 1)[0]

/** Three units of the first two costs. The first of them can fight. */
function giveStartUnits(run: YurmRun): void {
  const { on, off } = run.board
  for (let n = 0; n < TUN.startUnits; n++) {
    const cost = rnd(run) < 0.7 ? 1 : 2
    const id = yurmDraw(run, cost, n ? undefined : ({ role, pos }) => role === 'a' && pos !== 'off')
    if (!id) continue
    run.pool[id]--
    const row = UNITS[id].pos !== 'off' && on.includes(null) ? on : off
    row[row.indexOf(null)] = { uid: ++run.uid, id, star: 1 }
  }
  // All three can be the same.
  yurmMerge(run)
}

/** Two fights of the plane at most that are harder and pay more. */
function frenzyNodes(run: YurmRun): number[] {
  if (run.tier < 7) return []
  const spots = run.nodes.flatMap((kind, i) => (kind === 'reward' ? [] : i))
  const found = new Set<number>()
  for (let n = 0; n < TUN.frenzy.max && spots.length; n++) {
    const from = take(run, spots)
    const at = run.nodes.findIndex((kind, i) => i >= from && COMBAT.has(kind))
    if (at >= 0) found.add(at)
  }
  return [...found]
}

/** Pays back what was borrowed, with health where the coins don't suffice. */
function payDebt(run: YurmRun): void {
  const { debt } = run.bond
  if (!debt || run.step < debt.due) return
  const gold = Math.min(run.gold, debt.amount)
  const hp = Math.min(debt.amount - gold, Math.max(0, run.hp - 1))
  run.gold -= gold
  run.hp -= hp
  run.debtPaid = { gold, hp }
  run.bond.debt = null
}

/** Whether the run is at the very last node of this kind. */
const isLast = ({ mode, plane, nodes, node }: YurmRun, kind: NodeKind): boolean =>
  plane === MODES[mode].planes.length - 1 && nodes[node] === kind && nodes.lastIndexOf(kind) === node

/** A node is over: the run goes on, or ends. */
export function yurmFinish(game: Game, run: YurmRun, out: YurmOutcome): YurmOutcome {
  if (run.hp <= 0) askRun(game, 'saved', run, out)
  Object.assign(out, { hp: run.hp, streakNow: run.streak })
  run.last = out
  run.fight = null
  if (run.hp <= 0) {
    out.end = yurmClose(game, run, false)
    return out
  }
  if (out.kind === 'boss') {
    out.planeDone = run.plane + 1
    if (out.planeDone === MODES[run.mode].planes.length) {
      out.end = yurmClose(game, run, out.win)
      return out
    }
  }
  yurmAdvance(game, run)
  return out
}

/** Whether this is the last encounter of the whole run. */
export function yurmFinalEnc(run: YurmRun): boolean {
  return isLast(run, 'enc')
}

/** Whether this is the last reward of the whole run. */
export function yurmLastReward(run: YurmRun): boolean {
  return isLast(run, 'reward')
}

/** Lays out the nodes of the current plane. */
export function yurmEnterPlane(run: YurmRun): void {
  run.nodes = MODES[run.mode].planes[run.plane].map((kind) => (kind === 'enc' && run.tier < 2 ? 'fight' : kind))
  run.node = 0
  run.nodeOpp = run.nodes.map((kind) => {
    if (kind === 'boss') return run.opps[run.plane]
    if (kind === 'supply') return null
    return kind === 'reward' ? 'venture' : pick(run, run.opps)
  })
  run.strat = run.nodes.indexOf('fight')
  run.frenzy = frenzyNodes(run)
}

export function yurmBeginNode(game: Game, run: YurmRun): void {
  if (!run.node && run.step) tellRun(game, 'plane', run)
  run.phase = 'prep'
  run.bonus = null
  yurmNodeItems(game, run)
  const offers = NODE[yurmNodeKind(run)].fight && yurmBonds(run).vrofetha.tier >= 0
  run.bond.order = null
  run.bond.orders = offers ? yurmRollOrders(run) : null
  payDebt(run)
  const { nodeGold: gold, nodeExp: exp = 0 } = MODES[run.mode]
  if (gold) {
    earn(run, gold)
    run.bonus = { gold, exp, ups: yurmAddExp(game, run, exp) }
  }
  tellRun(game, 'node', run)
}

/** Goes on to the next node. */
export function yurmAdvance(game: Game, run: YurmRun): void {
  run.node++
  run.step++
  if (run.node >= run.nodes.length) {
    run.plane++
    yurmEnterPlane(run)
  }
  if (run.lock) run.lock = false
  else yurmRollShop(game, run)
  yurmBeginNode(game, run)
  game.emit({ t: 'autosave' })
}

/** Ends the run and keeps what there is to tell of it. */
export function yurmClose(game: Game, run: YurmRun, cleared: boolean): YurmSummary {
  const { mode, tier, sub, hp, hpMax, plane, node, wins, losses, spent, earned, lvl } = run
  const { planes } = MODES[mode]
  const damage = Object.entries(run.dmg)
    .map(([id, v]) => ({ id, v: Math.round(v) }))
    .sort((a, b) => run.dmg[b.id] - run.dmg[a.id])
  const bonds = yurmBonds(run)
  const gain = hp >= 70 ? 3 : hp >= 40 ? 2 : 1
  const summary: YurmSummary = {
    cleared,
    mode,
    rank: yurmRank(tier, sub).code,
    hp,
    hpMax,
    plane,
    node: planes.slice(0, plane).flat().length + Math.min(node, planes[plane].length),
    nodes: planes.flat().length,
    wins,
    losses,
    spent,
    earned,
    best: damage.length ? { id: damage[0].id, dmg: damage[0].v } : null,
    lvl,
    team: yurmDeployed(run).map((u) => ({ id: u.id, star: u.star })),
    dmg: damage.slice(0, MOST_DAMAGE),
    bonds: BOND_KEYS.filter((k) => bonds[k].tier >= 0).map((k) => ({ k, tier: bonds[k].tier })),
    strats: (run.strats ?? []).map(({ id, q }) => ({ id, q })),
    envs: run.envs ?? [],
    affixes: run.affixes ?? [],
    rankGain: cleared && mode === 'standard' ? gain : 0,
  }
  const record = yurm(game)
  record.hist = [{ at: game.now(), ...summary }, ...record.hist].slice(0, HISTORY)
  record.run = null
  if (cleared) profileYurmWin(game, summary.rank)
  tellRun(game, 'closed', run, summary, cleared)
  game.emit({ t: 'autosave' })
  return summary
}

export function yurmNodeKind({ nodes, node }: YurmRun): NodeKind {
  return nodes[node]
}

/** Who is met at a node; nobody where supplies are. */
export function yurmOpp({ nodeOpp, node }: YurmRun, at = node): YurmOpponentDef | null {
  const id = nodeOpp[at]
  return id === 'venture' ? VENTURE : id && OPPONENTS[id]
}

/** Begins a run in place of the one in progress. */
export function yurmNew(game: Game, choices: YurmChoices = {}): YurmRun {
  const entered = askRun(game, 'entered', choices) ?? choices
  const { mode: wanted, tier: wantedTier = 0, sub: wantedSub = 1, seed: given } = entered
  const mode = wanted && Object.hasOwn(MODES, wanted) ? wanted : 'standard'
  const tier = clamp(Math.trunc(wantedTier), 0, RANKS.length - 1)
  const sub = clamp(Math.trunc(wantedSub), 1, RANKS[tier].subs)
  const seed = given || 1 + game.rng.int(SEEDS)
  const hp = tier < 5 ? TUN.startHp : TUN.startHpA5
  const { gold, lvl } = MODES[mode]
  const run: YurmRun = {
    seed,
    rng: seed >>> 0,
    mode,
    tier,
    sub,
    diff: rankDiff(tier, sub),
    opps: [],
    plane: 0,
    node: 0,
    nodes: [],
    nodeOpp: [],
    frenzy: [],
    strat: -1,
    hp,
    hpMax: hp,
    gold,
    exp: 0,
    lvl,
    streak: 0,
    free: 0,
    lock: false,
    harvest: 0,
    shop: [],
    pool: freshPool(),
    board: emptyBoard(),
    uid: 0,
    phase: 'prep',
    offer: null,
    branches: null,
    fight: null,
    dmg: {},
    spent: 0,
    earned: 0,
    wins: 0,
    losses: 0,
    fights: 0,
    last: null,
    bonus: null,
    step: 0,
    items: [],
    bond: freshBonds(),
    inv: [],
    iuid: 0,
  }
  const rivals = Object.keys(OPPONENTS) as OpponentId[]
  while (rivals.length && run.opps.length < 3) run.opps.push(take(run, rivals))
  giveStartUnits(run)
  yurmInvAdd(game, run, tier < 6 ? 'keyP' : 'key')
  yurmEnterPlane(run)
  yurmRollShop(game, run)
  yurmBeginNode(game, run)
  Object.assign(yurm(game), { pick: { mode, tier, sub }, run })
  tellRun(game, 'begun', run, entered)
  return run
}

/** Gives the run up. */
export function yurmQuit(game: Game): YurmSummary | null {
  const run = yurmRun(game)
  return run && yurmClose(game, run, false)
}
