// A sensible player for any hero of the arena, for tests, balance runs and the check that every machine plays alike. It gives
// orders through `cmd` as people do, and decides by the arena alone: the same arena gets the same orders.
import { CONES } from '../../../core/content/cones.ts'
import { CHARS } from '../../../core/content/heroes.ts'
import type { ElementId } from '../../../core/elements.ts'
import type { Arena } from '../arena/arena.ts'
import { PARTS, pieceIdOf } from '../arena/holdings.ts'
import { N } from '../math/trig.ts'
import { conesFor } from '../shop/cones/index.ts'
import { SLOT_KINDS } from '../shop/items.ts'
import { coneUpCost, upgradeCost } from '../shop/trade.ts'
import { at, TUN } from '../tables/constants.ts'
import { CONE_PRICE, RELIC } from '../tables/goods.ts'
import type { HdActive, HdCommand, HdFoe, HdHero, HdPart, HdPoint, HdSlot } from '../types.ts'

export interface HdHabits {
  /** Ends every break at once. */
  hasty?: boolean
  /** Which trace and which eidolon it picks; by the seat when absent. */
  pick?: 0 | 1
}

/** The relics that strengthen each element. */
const SET_OF: Readonly<Record<ElementId, string>> = {
  phys: 'champion',
  fire: 'firesmith',
  ice: 'glacial',
  elec: 'thunder',
  wind: 'eagle',
  quant: 'genius',
  imag: 'wastelander',
}

/** Heroes whom another set or cone suits better than their element's and the Path's best. */
const TASTE: Readonly<Record<string, { set?: string; cone?: string }>> = {
  greplek: { set: 'champion', cone: 'blissful' },
}

/** Steps between two decisions. */
const PERIOD = 6
/** A hero goes back to the plaza below the first share of its hit points, and returns above the second. */
const HURT = 0.3
const WELL = 0.85
/** A hero waits beside a turret or the base until a foe is so near to it. */
const COVER = 260
/** Another foe has to be so much nearer before the hero turns to it. */
const LOYAL = 60
/** Radius of the abilities that strike around the hero. Others that aim at nobody help whoever is near. */
const BLOW: Readonly<Record<string, number>> = {
  'skazhegy.r': 96,
  'bigroth.q': 160,
  'bigroth.e': 120,
  'kaiskyn.q': 140,
  'kaiskyn.r': 260,
  'klehogyth.q': 140,
  'klehogyth.r': 220,
  'flyhusi.r': 260,
  'lablun.e': 160,
  'nemok.r': 240,
  'quavrol.r': 240,
}
const HELP = 280
/** Foes so near to each other make a crowd. */
const CROWD = 100
/** An ability for the hero's surroundings is worth it for this many foes. */
const ENOUGH = 2
/** Energy is saved for an ultimate that is ready so soon. */
const SOON = 4

const distance = (a: HdPoint, b: HdPoint): number => N.hypot(a.x - b.x, a.y - b.y)

/** Call it before every step: it orders all seats. */
export function playHeroes(A: Arena, habits: HdHabits = {}): void {
  if (A.tick % PERIOD) return
  const foes = A.foes()
  for (const h of A.heroes) {
    grow(A, h, habits)
    if (A.phase === 'break') rest(A, h, habits)
    else if (!h.dead) fight(A, h, foes)
    else if (!h.bought && h.gold >= at(TUN.buyback, h.lvl)) A.cmd({ t: 'buyback', p: h.pl })
  }
}

/** Plays until the game is over or the clock has run so many seconds. */
export function playOut(A: Arena, seconds = 5400, habits?: HdHabits): Arena {
  while (!A.over && A.time < seconds) {
    playHeroes(A, habits)
    A.step()
    A.events.length = 0
  }
  return A
}

/** Takes what is offered and spends every point: the ultimate first, then whatever is lowest. */
function grow(A: Arena, h: HdHero, { pick }: HdHabits): void {
  const p = h.pl
  if (A.needPick(h)) A.cmd({ t: 'pick', p, i: pick ?? p % 2 })
  if (h.roll) A.cmd({ t: 'roll', p, a: 'take' })
  let next: HdPart | undefined
  for (const slot of PARTS)
    if (A.canUp(h, slot) && (slot === 'r' || next === undefined || h.abil[slot] < h.abil[next])) next = slot
  if (next) A.cmd({ t: 'up', p, slot: next })
}

/** A relic for each slot first, then the best cone of the Path, then upgrades from the lowest on. */
function wish(h: HdHero): HdCommand | undefined {
  const p = h.pl
  const slot = SLOT_KINDS.find((kind) => !h.items.some((item) => item?.slot === kind))
  if (slot) {
    const set = SLOT_KINDS.indexOf(slot) < 4 ? (TASTE[h.key]?.set ?? SET_OF[h.elem]) : 'station'
    return h.gold >= RELIC.price ? { t: 'buy', p, id: 'relic', set, slot } : undefined
  }
  const cone = TASTE[h.key]?.cone ?? conesFor(CHARS[h.key].path).at(-1)!
  if (!h.cone) return h.gold >= CONE_PRICE[CONES[cone].rarity] ? { t: 'buy', p, id: 'cone', cone } : undefined
  let lowest = 0
  h.items.forEach((item, i) => {
    if ((item?.up ?? 0) < (h.items[lowest]?.up ?? 0)) lowest = i
  })
  const cost = upgradeCost(h.items[lowest]!)
  if (cost !== undefined) return h.gold >= cost ? { t: 'upgrade', p, i: lowest } : undefined
  return h.cone.sup < 5 && h.gold >= coneUpCost(h.cone.id) ? { t: 'upgrade', p, i: 'cone' } : undefined
}

/** Buys what is missing, rebuilds turrets, upgrades, then waits for the wave at the plaza. */
function rest(A: Arena, h: HdHero, { hasty }: HdHabits): void {
  const p = h.pl
  const fallen = h.gold >= A.restoreCost() ? A.turrets.find(({ dead }) => dead) : undefined
  const order = wish(h)
  if (!h.dead && order && (order.t === 'buy' || !fallen)) {
    if (A.nearShop(h)) A.cmd(order)
    else walk(A, h, A.spawnAt(p))
  } else if (!h.dead && fallen) {
    if (distance(h, fallen) > 80) walk(A, h, { x: fallen.x, y: fallen.y + 48 })
    else A.cmd({ t: 'restore', p, i: fallen.idx })
  } else if (hasty) A.cmd({ t: 'early', p })
  else if (!h.dead && !A.inPlaza(h)) walk(A, h, A.spawnAt(p))
}

function fight(A: Arena, h: HdHero, foes: readonly HdFoe[]): void {
  const p = h.pl
  const hurt = h.hp < HURT * h.hpMax
  if (A.phase !== 'wave' || hurt || (A.inPlaza(h) && h.hp < WELL * h.hpMax && !foes.some((f) => distance(f, h) < 300))) {
    if (hurt) cast(A, h, foes)
    if (!A.inPlaza(h)) walk(A, h, A.spawnAt(p))
    return
  }
  const prey = urgent(A, h, foes)
  if (!prey) return
  const post = cover(A, prey)
  const gap = A.gap(h, prey)
  // Whoever strikes around with the skill goes into the crowd.
  const close = h.abil.q && !h.melee ? BLOW[pieceIdOf(h, 'q') ?? ''] : undefined
  if (post && gap > h.range) walk(A, h, post)
  else if (close && gap > close - 40) walk(A, h, prey)
  else if (h.forced !== prey.uid) A.cmd({ t: 'attack', p, id: prey.uid })
  cast(A, h, foes)
}

/** Goes there, without a new search for every step of a moving target. */
function walk(A: Arena, h: HdHero, to: HdPoint): void {
  const end = h.path?.at(-1)
  if (!end || distance(end, to) > 40) A.cmd({ t: 'goto', p: h.pl, x: to.x, y: to.y })
}

/** The foe that is nearest to the base and not far from the hero; piggy banks are left to chance. */
function urgent(A: Arena, h: HdHero, foes: readonly HdFoe[]): HdFoe | undefined {
  let best: HdFoe | undefined
  let least = Infinity
  for (const f of foes) {
    if (f.pig && A.gap(h, f) > h.range) continue
    const score = A.gap(f, A.base) + distance(f, h) / 2 - (f.uid === h.forced ? LOYAL : 0)
    if (score >= least) continue
    least = score
    best = f
  }
  return best
}

/** Where to wait for a foe that is still beyond the cover of the turrets. */
function cover(A: Arena, prey: HdFoe): HdPoint | undefined {
  let post: HdPoint = { x: A.base.x, y: A.base.rect.y0 - 40 }
  let least = A.gap(prey, A.base)
  for (const turret of A.turrets) {
    const gap = distance(turret, prey)
    if (turret.dead || gap >= least) continue
    least = gap
    post = { x: turret.x, y: turret.y + 40 }
  }
  return least > COVER ? post : undefined
}

function cast(A: Arena, h: HdHero, foes: readonly HdFoe[]): void {
  const saving = h.abil.r > 0 && h.cd.r < SOON ? A.costOf(h, 'r') : 0
  for (const slot of ['r', 'q', 'e'] as const) {
    const cost = A.costOf(h, slot)
    const spare = slot === 'r' ? h.en : cost ? h.en - saving : Infinity
    if (!h.abil[slot] || A.cdLeft(h, slot) > 0 || spare < cost) continue
    const aim = worth(A, h, slot, foes)
    if (!aim) continue
    A.cmd({ t: 'cast', p: h.pl, slot, ...aim })
    return
  }
}

/** Where the ability pays now; nothing when it doesn't. */
function worth(A: Arena, h: HdHero, slot: HdActive, foes: readonly HdFoe[]): { id?: number; x?: number; y?: number } | undefined {
  const { aim, range = 260 } = A.pieceOf(h, slot) as HdSlot
  const reach = aim === 'self' ? (BLOW[pieceIdOf(h, slot)!] ?? HELP) : range
  const near = foes.filter((f) => A.gap(h, f) <= reach)
  const big = near.find((f) => f.elite || f.kind === 'boss')
  if (aim === 'ally') {
    const hurt = A.units.some((u) => u.side === 'ally' && !u.dead && u.hp < 0.8 * u.hpMax && A.gap(h, u) <= range)
    return hurt || near.length ? {} : undefined
  }
  if (!near.length) return undefined
  if (aim === 'self') return big || near.length >= ENOUGH ? {} : undefined
  if (aim === 'target') return { id: (near.find(({ uid }) => uid === h.forced) ?? big ?? near[0]).uid }
  let best = near[0]
  let most = 0
  for (const f of near) {
    const crowd = foes.reduce((n, other) => n + (distance(f, other) <= CROWD ? 1 : 0), f === big ? 2 : 0)
    if (crowd > most) {
      most = crowd
      best = f
    }
  }
  return slot === 'r' && most < ENOUGH ? undefined : { x: best.x, y: best.y }
}
