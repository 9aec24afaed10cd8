// The heroes, the turrets and the base as they come into the arena, and what all units are worth with their effects.
import { CHARS } from '../../../core/content/heroes.ts'
import { PATHS } from '../../../core/elements.ts'
import { extend } from '../../../core/extend.ts'
import { ARMOR0, at, TUN } from '../tables/constants.ts'
import { HEROES } from '../tables/heroes.ts'
import type { HdArmor, HdBase, HdBody, HdFoe, HdHero, HdItem, HdPlayer, HdPoint, HdTurret, HdUnit } from '../types.ts'
import { Arena } from './arena.ts'
import { centreOf, TS } from './grid.ts'
import { heroStats } from './stats.ts'

/** Places of the seats around the spawn cell. */
const SEATS: readonly HdPoint[] = [
  { x: 0, y: 0 },
  { x: 26, y: 0 },
  { x: -26, y: 0 },
  { x: 0, y: 26 },
]

/** Fields that `add` fills. */
type Given = Partial<Pick<HdBody, 'hp' | 'hpMax' | 'en' | 'enMax' | 'armor' | 'fixed' | 'atkCd'>>
type Filled = keyof Given | 'uid' | 'px' | 'py' | 'dir' | 'vx' | 'vy' | 'fx' | 'dead' | 'moving'
export type NewUnit<Unit extends HdUnit> = Omit<Unit, Filled> & Given

const copyItem = (item: HdItem | null): HdItem | null => item && { ...item }

const units = extend(Arena, {
  add<Unit extends HdUnit>(fields: NewUnit<Unit>): Unit {
    const unit = {
      uid: ++this.uid,
      px: fields.x,
      py: fields.y,
      dir: 'down',
      vx: 0,
      vy: 0,
      hp: fields.hpMax ?? 1,
      hpMax: 1,
      en: 0,
      enMax: 0,
      armor: 0,
      fx: [],
      dead: false,
      fixed: false,
      moving: false,
      atkCd: 0,
      ...fields,
    } as unknown as Unit
    this.units.push(unit)
    return unit
  },

  addBase(hp: number): HdBase {
    const { x0, y0, x1, y1 } = this.M.base
    return this.add<HdBase>({
      kind: 'base',
      side: 'ally',
      key: 'base',
      x: ((x0 + x1) / 2) * TS,
      y: ((y0 + y1) / 2) * TS,
      r: 0,
      rect: { x0: x0 * TS, y0: y0 * TS, x1: x1 * TS, y1: y1 * TS },
      hpMax: this.diff.base,
      hp,
      ...STANDING,
      atkType: 'weapon',
      dmg: 0,
      bat: 1,
      range: 0,
      aggro: TUN.aggroBase,
    })
  },

  /** Without hit points of its own it stands whole. */
  addTurret(idx: number, hp: number | undefined): HdTurret {
    const { x, y } = this.M.turrets[idx]
    const turret = this.add<HdTurret>({
      kind: 'turret',
      side: 'ally',
      key: `turret${idx}`,
      idx,
      x: centreOf(x),
      y: centreOf(y),
      r: 16,
      hpMax: 0,
      ...STANDING,
      atkType: 'magic',
      dmg: 0,
      bat: TUN.tBat,
      range: TUN.tRange,
      aggro: TUN.aggroTurret,
      tgt: undefined,
    })
    this.towerStats(turret)
    turret.hp = Math.min(turret.hpMax, hp ?? turret.hpMax)
    turret.dead = turret.hp <= 0
    return turret
  },

  /** A turret's numbers in this wave. One that stands gains what its hit points grow by. */
  towerStats(turret: HdTurret): void {
    const before = turret.hpMax
    turret.hpMax = Math.round(at(TUN.tHp, this.wave))
    if (before && !turret.dead) turret.hp += turret.hpMax - before
    turret.dmg = at(TUN.tDmg, this.wave)
    turret.armor = ARMOR0.heavy
    turret.bat = TUN.tBat
  },

  baseStats(): void {
    this.base.armor = at(TUN.baseArmor, this.wave)
  },

  spawnAt(seat: number): HdPoint {
    const { x, y } = this.M.spawn
    const place = SEATS[seat] ?? SEATS[0]
    return { x: centreOf(x) + place.x, y: centreOf(y) + place.y }
  },

  addHero(seat: HdPlayer, pl: number): HdHero {
    const key = seat.hero!
    const { elem, path } = CHARS[key]
    const { main, melee, range, atk, armor } = HEROES[key]
    const hero = this.add<HdHero>({
      kind: 'hero',
      side: 'ally',
      key,
      pl,
      ...this.spawnAt(pl),
      r: 11,
      elem,
      main,
      melee,
      range,
      atkType: atk,
      armorType: armor,
      aggro: PATHS[path].aggro,
      str: 0,
      agi: 0,
      int: 0,
      dmg: 0,
      bat: 1,
      spd: 0,
      armor0: 0,
      spd0: 0,
      regen: 0,
      enRegen: 0,
      lvl: seat.lvl,
      exp: seat.exp,
      pts: seat.pts,
      abil: { ...seat.abil },
      picks: { ...seat.picks },
      gold: seat.gold,
      items: seat.items.map(copyItem),
      cone: seat.cone && { ...seat.cone },
      deaths: seat.deaths,
      bought: seat.buyback,
      st: { kills: 0, dmg: 0, heal: 0, gold: 0, ...seat.st },
      cd: { q: 0, e: 0, r: 0 },
      still: 1,
      lossAcc: 0,
      voiceT: -99,
      recall: 0,
      recallCd: 0,
      respawn: 0,
      chan: undefined,
      moveDir: undefined,
      path: undefined,
      standAt: undefined,
      hold: false,
      sel: undefined,
      forced: undefined,
      chase: undefined,
      chaseT: 0,
      lastCast: undefined,
      away: false,
      vote: false,
      cmdT: 0,
      tal: {},
      tals: {},
      eq: undefined,
      mods: [],
      hooks: undefined,
      kit: seat.kit && { ...seat.kit },
      gifts: seat.gifts && [...seat.gifts],
      roll: seat.roll && structuredClone(seat.roll),
      rollQ: seat.rollQ && [...seat.rollQ],
      rollN: seat.rollN,
    })
    this.dress(hero, true)
    return hero
  },

  /** Reapplies the hero's equipment and hook bags, and with them its stats. `fresh` fills it up. */
  dress(hero: HdHero, fresh: boolean): void {
    this.equip(hero, fresh)
    const bags = hero.tals as Record<string, object>
    for (const { hd, eq } of hero.mods) if (hd && !eq) bags[hd] ??= {}
  },

  /** Derives the hero's stats from its level and equipment. It keeps its hit points and energy, and gains what their maxima grow by. */
  heroStatsApply(hero: HdHero, fresh: boolean): void {
    const { attr, hp, hpP, armor, armorP } = hero.eq ?? { attr: 0, hp: 0, hpP: 0, armor: 0, armorP: 0 }
    const stats = heroStats(hero.key, hero.lvl, attr)
    const { hpMax, enMax } = hero
    hero.str = stats.str
    hero.agi = stats.agi
    hero.int = stats.int
    hero.regen = stats.regen
    hero.enRegen = stats.enRegen
    hero.dmg = stats.dmg
    hero.bat = stats.bat
    hero.spd0 = stats.spd
    hero.range = stats.range
    hero.armor0 = (stats.armor + armor) * (1 + armorP)
    hero.hpMax = stats.hpMax * (1 + hpP) + hp
    hero.enMax = stats.enMax
    if (fresh) {
      hero.hp = hero.hpMax
      hero.en = 0
    } else {
      if (!hero.dead) hero.hp = Math.min(hero.hpMax, hero.hp + Math.max(0, hero.hpMax - hpMax))
      hero.en = Math.min(hero.enMax, hero.en + Math.max(0, hero.enMax - enMax))
    }
  },

  armorOf(u: HdUnit): number {
    return (u.kind === 'hero' ? u.armor0 : u.armor) + this.sum(u, 'armor')
  },

  /** A divine armour is a heavy one while its foe is broken. */
  armorType(u: HdUnit): HdArmor {
    return u.armorType === 'divine' && isBroken(u) ? 'heavy' : u.armorType
  },

  atkOf(u: HdUnit): number {
    return (u.dmg + this.sum(u, 'atkFlat')) * (1 + this.sum(u, 'atk'))
  },

  /** Pixels a second. */
  moveSpd(u: HdUnit): number {
    return Math.max(0, (u.kind === 'hero' ? u.spd0 : u.spd) * (1 + this.sum(u, 'mspd') - this.sum(u, 'slow')))
  },

  /** Seconds between two attacks. */
  interval(u: HdUnit): number {
    return u.bat / Math.max(0.2, 1 + (u.agi + 100 * (this.sum(u, 'aspd') - this.sum(u, 'slow'))) / 100)
  },

  /** A base chance with the source's hit rate and the target's resistance. */
  chance(s: HdUnit, t: HdUnit, base: number): number {
    const resistance = t.side === 'ally' ? this.sum(t, 'res') : t.kind === 'boss' ? TUN.resBoss : TUN.resFoe
    return base * (1 + this.sum(s, 'ehr')) * (1 - resistance)
  },
})

const STANDING = {
  fixed: true,
  elem: 'quant',
  armorType: 'heavy',
  str: 0,
  agi: 0,
  int: 0,
  main: 'str',
  spd: 0,
} as const

export const isBroken = (u: HdUnit): boolean => u.side === 'foe' && (u as HdFoe).brokenT > 0

type Units = typeof units
declare module './arena.ts' {
  interface Arena extends Units {}
}
