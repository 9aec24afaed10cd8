// Greglair: a hand of tiles that fills as the party takes its turns; four of one suit are a Kong.
import './row.en.ts'
import './dossier.ts'
import './dossier.en.ts'
import './texts.ts'
import type { Battle } from '../../../battle/battle.ts'
import { effects, kit, techniques } from '../../../battle/kit.ts'
import { alive, round3 } from '../../../battle/stats.ts'
import { gift, giftName, sp1 } from '../../../battle/trace-tools.ts'
import { traceAb } from '../../../battle/traces.ts'
import { bonusAttack } from '../../../battle/turns/after.ts'
import type { BattleUnit } from '../../../battle/unit.ts'
import { TUNING, tuning } from '../../../core/tuning.ts'
import { best, GAIN, levelRatio, strip } from '../../tools.ts'
import { fours } from '../tools.ts'
import { KONG, SUITS } from './row.ts'

const numbers = tuning({ tilesMax: 4, kongAtk: 0.72, tileDmg: 0.28, tileStacks: 4 })

const handOf = ({ flags }: BattleUnit): number[] => (flags.tiles ??= [])

/** How many tiles of each suit a hand holds. */
const countsOf = (hand: readonly number[]): number[] => SUITS.map((_, suit) => hand.filter((tile) => tile === suit).length)

/** Takes out a tile of the rarest suit, the first of equals. `spared` goes only when there is no other. */
function discard(hand: number[], spared = -1): void {
  const counts = countsOf(hand).map((n, suit) => (n && suit !== spared ? n : Number.POSITIVE_INFINITY))
  const fewest = Math.min(...counts)
  hand.splice(hand.indexOf(Number.isFinite(fewest) ? counts.indexOf(fewest) : spared), 1)
}

function show(battle: Battle, u: BattleUnit, kong?: boolean): void {
  battle.push({ t: 'tiles', u, tiles: [...handOf(u)], ...(kong !== undefined && { kong }) })
}

/** The attack that she has just made, once more. */
function replay(battle: Battle, u: BattleUnit, kind: 'basic' | 'enhanced', main: BattleUnit, adj: readonly BattleUnit[]): void {
  const hit = traceAb(u, u.kit[kind] ?? u.kit.basic, kind).fx.find(({ k }) => k === 'dmg')
  const o = { e: 'quant', kind: 'follow' } as const
  battle.push({ t: 'act', u, name: giftName(u, 4), kind: 'follow' })
  const beside = hit?.adj ? adj : []
  battle.hit(u, main, hit?.m ?? 0, o)
  for (const foe of beside) battle.hit(u, foe, hit?.adj ?? 0, o)
  bonusAttack(battle, u, [main, ...beside])
}

function kongHand({ flags: { tiles = [] } }: BattleUnit): boolean {
  return tiles.length >= TUNING.tilesMax && tiles.every((tile) => tile === tiles[0])
}

function tossTile(battle: Battle, u: BattleUnit): void {
  if (!u.flags.tiles?.length) return
  discard(u.flags.tiles)
  show(battle, u)
}

function leaveKong(battle: Battle, u: BattleUnit): void {
  if (!u.flags.kong) return
  u.flags.kong = false
  strip(u, KONG)
  show(battle, u, false)
}

/** A full hand makes room first, and keeps the suit that it has most of. */
export function drawTiles(battle: Battle, u: BattleUnit, n: number): void {
  if (!alive(u) || u.charId !== 'greglair') return
  const hand = handOf(u)
  for (let i = 0; i < n; i++) {
    const tile = battle.rng.int(SUITS.length)
    if (hand.length >= TUNING.tilesMax) {
      const counts = countsOf(hand)
      discard(hand, counts.indexOf(Math.max(...counts)))
    }
    hand.push(tile)
  }
  hand.sort((a, b) => a - b)
  show(battle, u)
  battle.tell('drew', u, n)
  if (u === battle.current && u === battle.acting && kongHand(u)) enterKong(battle, u)
}

/** The damage bonus of one skill. */
export function tileDmg(battle: Battle, u: BattleUnit): number {
  return battle.ask('tileDmg', u) || TUNING.tileDmg
}

export function enterKong(battle: Battle, u: BattleUnit): void {
  if (!alive(u) || u.flags.kong) return
  u.flags.kong = true
  u.flags.tiles = []
  show(battle, u, true)
  battle.addBuff(u, { s: 'atkP', v: round3(TUNING.kongAtk * battle.traceTalent(u)), turns: 999, name: KONG })
}

fours({ locked: (_battle, { flags }, command) => command === 'skill' && !!flags.kong })

kit('greglair', {
  enter(_battle, { flags }) {
    flags.tiles = []
    flags.tileStack = 0
  },

  allyBegun(battle, u, ally) {
    drawTiles(battle, u, 1)
    if (ally === u && kongHand(u)) enterKong(battle, u)
  },

  allyTurnEnd(_battle, u, ally) {
    if (ally === u) u.flags.tileStack = 0
  },

  down(_battle, { flags }) {
    flags.tileStack = 0
  },

  ability(_battle, { kit, flags }, kind) {
    return kind === 'basic' && flags.kong && kit.enhanced ? { ab: kit.enhanced, kind: 'enhanced' } : undefined
  },

  dmg(battle, u, _foe, { kind }) {
    return tileDmg(battle, u) * (u.flags.tileStack ?? 0) + (kind === 'ult' && battle.eidOn(u, 1) ? 0.1 : 0)
  },

  autoTarget: (battle, { flags }, foes) => (flags.kong ? best(foes, (foe) => battle.adjacent(foes, foe).length) : undefined),

  auto(battle, u) {
    const { kong, tileStack = 0 } = u.flags
    const close = Math.max(...countsOf(handOf(u))) >= 3
    return { skill: !kong && tileStack < TUNING.tileStacks && battle.sp >= (close ? 1 : 2), target: u }
  },

  tileDmg: (battle, u) => TUNING.tileDmg * levelRatio(u, 'skill') + (battle.hasBonus(u, 'a4') ? 0.1 : 0),

  drew(battle, u) {
    if (battle.eidOn(u, 2)) battle.gainEnergy(u, 1)
  },

  act(battle, u, kind, { main, adj }) {
    const { flags } = u
    if (kind === 'skill') {
      if (battle.hasBonus(u, 'a2') && !flags.a2used) {
        flags.a2used = true
        sp1(battle, u, '+1 очко навыка')
      }
      if (battle.eidOn(u, 4) && battle.rng.chance(0.24)) {
        flags.autarky = true
        battle.push({ t: 'status', u, text: giftName(u, 4), col: GAIN })
      }
    }
    if (kind === 'enhanced') {
      if (battle.hasBonus(u, 'a6')) battle.addBuff(u, gift(u, 'a6', 'spdP', 0.1, 1))
      if (battle.eidOn(u, 6)) sp1(battle, u, '+1 очко навыка')
    }
    if ((kind === 'basic' || kind === 'enhanced') && flags.autarky && main) {
      flags.autarky = false
      replay(battle, u, kind, main, adj)
    }
  },
})

effects({
  toss: (battle, _f, _src, { actor }) => tossTile(battle, actor),

  draw(battle, { v }, _src, { actor: u }) {
    const { flags } = u
    drawTiles(battle, u, Number(v))
    flags.tileStack = Math.min(TUNING.tileStacks, (flags.tileStack ?? 0) + 1)
    battle.push({ t: 'status', u, text: `Урон +${Math.round(tileDmg(battle, u) * 100 * flags.tileStack)}%`, col: GAIN })
    if (flags.tileRefund) return
    flags.tileRefund = true
    if (battle.sp < battle.spMax) battle.push({ t: 'status', u, text: 'Очко навыка +1', col: GAIN })
    battle.gainSp(1)
  },

  kong(battle, _f, _src, { actor }) {
    const u = actor.charId === 'greglair' ? actor : battle.ally('greglair')
    if (!alive(u)) return
    u.flags.tiles = new Array(TUNING.tilesMax).fill(battle.rng.int(SUITS.length))
    show(battle, u)
    enterKong(battle, u)
  },

  kongEnd: (battle, _f, _src, { actor }) => leaveKong(battle, actor),
})

techniques({ greglairTech: (battle, src) => drawTiles(battle, src, 2) })

type Numbers = typeof numbers
declare module '../../../core/tuning.ts' {
  interface Tuning extends Numbers {}
}
declare module '../../../core/content/abilities.ts' {
  interface EffectKinds {
    /** She throws a tile away; draws `v` and deals more; holds four alike; her Kong ends. */
    toss: true
    draw: true
    kong: true
    kongEnd: true
  }
}
declare module '../../../battle/events.ts' {
  interface BattleEvents {
    /** Her hand has changed. `kong` tells that one begins or ends with it. */
    tiles: { u: BattleUnit; tiles: number[]; kong?: boolean }
  }
}
declare module '../../../battle/moments.ts' {
  interface OwnMoments {
    /** The damage bonus of one skill; she has drawn `n` tiles. */
    tileDmg(): number
    drew(n: number): void
  }
}
declare module '../../../battle/unit.ts' {
  interface UnitFlags {
    /** Her hand, sorted by suit, and the skills of this turn. */
    tiles?: number[]
    tileStack?: number
    kong?: boolean
    /** The skill point of her first draw, and that of her bonus ability, have been given. */
    tileRefund?: boolean
    a2used?: boolean
    /** Her next attack is repeated. */
    autarky?: boolean
  }
}
