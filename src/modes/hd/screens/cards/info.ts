// What the hero card tells of a hero: one in the arena as it stands, or anybody at a level.
import type { Arena } from '../../arena/arena.ts'
import { heroStats } from '../../arena/stats.ts'
import { TUN } from '../../tables/constants.ts'
import type { HdAttr, HdCone, HdHero, HdItem, HdKitPieces, HdPart } from '../../types.ts'

export interface HdHeroInfo extends Record<HdAttr, number> {
  id: string
  lvl: number
  exp: number
  abil: Readonly<Record<HdPart, number>>
  picks: Readonly<HdHero['picks']>
  /** A card that shows how strong the hero becomes. */
  dossier?: boolean
  /** Build mode. */
  kit?: HdKitPieces
  gifts?: readonly string[]
  items: readonly (HdItem | null)[]
  cone: HdCone | null
  hp: number
  hpMax: number
  en: number
  enMax: number
  main: HdAttr
  /** A second. */
  regen: number
  enRegen: number
  dmg: number
  /** Seconds between two attacks. */
  interval: number
  armor: number
  range: number
  spd: number
  crit: number
  critD: number
}

const TOP = 20

export function infoAt(id: string, lvl = 1): HdHeroInfo {
  const stats = heroStats(id, lvl)
  const top = lvl >= TOP
  return {
    ...stats,
    id,
    lvl,
    exp: 0,
    abil: top ? { q: 5, e: 5, t: 5, r: 3 } : { q: 0, e: 0, t: 0, r: 0 },
    picks: {},
    dossier: top,
    items: [],
    cone: null,
    hp: stats.hpMax,
    en: 0,
    interval: stats.bat / (1 + stats.agi / 100),
    crit: TUN.critC,
    critD: TUN.critD,
  }
}

export function infoOf(arena: Arena, hero: HdHero): HdHeroInfo {
  const { key, lvl, exp, abil, picks, kit, gifts, items, cone, hp, hpMax, en, enMax, str, agi, int, main, range } = hero
  return {
    ...{ id: key, lvl, exp, abil, picks, kit, gifts, items, cone, hp, hpMax, en, enMax, str, agi, int, main, range },
    regen: hero.regen + arena.sum(hero, 'regen'),
    enRegen: hero.enRegen * (1 + arena.sum(hero, 'enRegenP')),
    dmg: arena.atkOf(hero),
    interval: arena.interval(hero),
    armor: arena.armorOf(hero),
    spd: arena.moveSpd(hero),
    crit: TUN.critC + arena.sum(hero, 'crit'),
    critD: TUN.critD + arena.sum(hero, 'critD'),
  }
}
