// The book that a battle of the training range keeps: who did how much damage, of which kind, to whom.
import type { Battle } from '../../battle/battle.ts'
import type { BattleEvent, EventOf } from '../../battle/events.ts'
import type { ActionKind } from '../../battle/hit-options.ts'
import type { BattleUnit } from '../../battle/unit.ts'
import { cycleOf } from '../cycles.ts'
import { EDIT_LABEL } from './tables.ts'
import type { RangeDmgKind, RangeFoeStat, RangeHeroStat, RangeSetup, RangeStat } from './types.ts'

/** Actions that aren't named here count as others. */
const DMG_KIND: { [K in ActionKind]?: RangeDmgKind } = {
  basic: 'basic',
  enhanced: 'basic',
  skill: 'skill',
  ult: 'ult',
  fusion: 'fusion',
  follow: 'extra',
  chain: 'extra',
  first: 'extra',
  summon: 'extra',
}

/** Damage of breaks. */
const BREAK_LABELS = ['Пробитие', 'Спираль']

/**
 * Each entry gets a Map of its own, so no two heroes share their sums. `||` lets an empty `charId`
 * fall back to `id` too, which `??` would not.
 */
const newHero = ({ charId, id, name }: BattleUnit): RangeHeroStat => ({
  id: charId || id,
  name,
  dmg: 0,
  kinds: new Map(),
  max: 0,
  crits: 0,
  hits: 0,
  heal: 0,
  taken: 0,
  turns: 0,
  ults: 0,
  down: 0,
})

/**
 * Needs a battle that has `opts.range`, since the hacks are read from it. The allies are entered
 * at once, so a hero who never does anything still appears with zeros.
 */
function newStat({ opts, allies }: Battle, setup: { key: string; setup: RangeSetup } | null): RangeStat {
  return {
    seed: opts.seed ?? 1,
    key: setup?.key ?? '',
    setup: setup?.setup ?? null,
    hacked: Object.values(opts.range!.hack).some(Boolean),
    total: 0,
    taken: 0,
    breaks: 0,
    turns: 0,
    downs: 0,
    firstBreak: 0,
    selfKills: 0,
    edited: false,
    heroes: new Map(allies.map((u) => [u, newHero(u)])),
    foes: new Map(),
    act: null,
  }
}

/** A hero's entry. What a summon does counts for its summoner; one that belongs to nobody has its own. */
function heroOf({ heroes }: RangeStat, u: BattleUnit): RangeHeroStat {
  // The Map is keyed by the unit itself and not by its id, and only one step of ownership is
  // followed.
  const hero = u.owner ?? u
  let entry = heroes.get(hero)
  if (!entry) {
    entry = newHero(hero)
    heroes.set(hero, entry)
  }
  return entry
}

/**
 * Keyed by id, so foes of the same id add up in one entry across all waves.
 */
function foeOf({ foes }: RangeStat, { id, name }: BattleUnit): RangeFoeStat {
  let entry = foes.get(id)
  if (!entry) {
    entry = { id, name, taken: 0, breaks: 0, kills: 0, acts: [] }
    foes.set(id, entry)
  }
  return entry
}

/**
 * The order of the checks matters: breaks and damage over time are told apart first, because they
 * can fall during anyone's action. If hero A's ult was announced last, a hit by A's summon counts
 * as "ult", but one by hero B as "extra".
 */
function kindOf({ act }: RangeStat, src: BattleUnit, { label, dot }: EventOf<'dmg'>): RangeDmgKind {
  if (label && BREAK_LABELS.includes(label)) return 'break'
  if (dot) return 'dot'
  if (!act) return 'other'
  if (act.u !== src && act.u !== src.owner) return 'extra'
  return DMG_KIND[act.kind as ActionKind] ?? 'other'
}

function damage(stat: RangeStat, event: EventOf<'dmg'>): void {
  const { u, src, v, crit, dot } = event
  // Damage made by a live edit enters no sum at all.
  if (event.label === EDIT_LABEL) return
  if (src?.side === 'ally' && u.side === 'enemy') {
    const hero = heroOf(stat, src)
    const kind = kindOf(stat, src, event)
    stat.total += v
    hero.dmg += v
    hero.kinds.set(kind, (hero.kinds.get(kind) ?? 0) + v)
    // Damage over time adds to the totals but not to hits, crits or the greatest hit, so these
    // describe direct hits alone.
    if (!dot) {
      hero.hits++
      if (crit) hero.crits++
      if (v > hero.max) hero.max = v
    }
    foeOf(stat, u).taken += v
  } else if (u.side === 'ally') {
    // The source doesn't matter here: what an ally does to an ally counts as taken too.
    stat.taken += v
    heroOf(stat, u).taken += v
  }
}

/** Enters what a battle reports. */
function enter(stat: RangeStat, battle: Battle, event: BattleEvent): void {
  switch (event.t) {
    case 'dmg':
      damage(stat, event)
      return
    case 'act': {
      const { u, kind, name } = event
      stat.act = { u, kind }
      if (u.side === 'enemy') foeOf(stat, u).acts.push(name)
      else if (kind === 'ult') heroOf(stat, u).ults++
      return
    }
    case 'turn':
      stat.turns++
      heroOf(stat, event.u).turns++
      return
    case 'heal':
      // Healing is credited to whoever acted last, not to the one healed, and is left out while
      // that was a foe.
      if (event.v > 0 && event.u.side === 'ally' && stat.act?.u.side === 'ally') heroOf(stat, stat.act.u).heal += event.v
      return
    case 'break':
      stat.breaks++
      foeOf(stat, event.u).breaks++
      // Writes only while the field is 0, so later breaks don't move it.
      stat.firstBreak ||= cycleOf(battle.clock)
      return
    case 'kill':
      if (event.u.side === 'ally') {
        stat.downs++
        heroOf(stat, event.u).down++
      } else {
        foeOf(stat, event.u).kills++
        // Counted on top of `kills`, when the fallen foe's own action was the last one announced.
        if (stat.act?.u === event.u) stat.selfKills++
      }
  }
}

/** Has a battle keep its book from now on; without a set-up it belongs to a batch. */
export function keepBook(battle: Battle, setup: { key: string; setup: RangeSetup } | null): RangeStat {
  const stat = newStat(battle, setup)
  battle.rangeStat = stat
  const { push } = battle
  // Wraps `push` on this one battle, so events from before the call are missing from the book. The
  // entry is made first, and whatever the real `push` sets off already finds it there. `call` is
  // needed because the method was taken off its object.
  battle.push = (event) => {
    enter(stat, battle, event)
    push.call(battle, event)
  }
  return stat
}
