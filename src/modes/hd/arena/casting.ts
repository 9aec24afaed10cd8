// Casts: what they cost, whom they can reach, and the casting itself.
import { CHARS } from '../../../core/content/heroes.ts'
import { extend } from '../../../core/extend.ts'
import { N } from '../math/trig.ts'
import { TUN } from '../tables/constants.ts'
import type { HdActive, HdAim, HdAlly, HdHero, HdMover, HdPart, HdPoint, HdSlot, HdTalent, HdUnit } from '../types.ts'
import { Arena } from './arena.ts'
import { kitPartOf, pieceIdOf } from './holdings.ts'

/** Reach of a slot that names none, how far a point looks for a foe, and how far ahead it lies without one. */
const REACH = 260
const POINT_REACH = 300
const AHEAD = 80
/** An ally so near the aimed point is meant. */
const ALLY_TOUCH = 40

const { at } = TUN.custom

/** The title of the voice line of each part. */
export const ROLE_LINE: Readonly<Record<HdActive, string>> = { q: 'Навык', e: 'Техника', r: 'Абсолютная техника' }

const LOOK: Readonly<Record<HdMover['dir'], HdPoint>> = {
  up: { x: 0, y: -1 },
  down: { x: 0, y: 1 },
  left: { x: -1, y: 0 },
  right: { x: 1, y: 0 },
}

const isCast = (piece: HdSlot | HdTalent | undefined): piece is HdSlot => piece !== undefined && 'cast' in piece

/** What a cast can be aimed with: a uid, a point, both or neither. */
export type Aimed = Partial<Pick<HdAim, 'id' | 'x' | 'y'>>

const casting = extend(Arena, {
  costOf(h: HdHero, slot: HdActive): number {
    if (slot === 'r') return CHARS[this.kitOf(h, 'r') ?? h.key]?.energy ?? 0
    const piece = this.pieceOf(h, slot)
    return isCast(piece) ? (piece.cost ?? 0) : 0
  },

  cdOf(h: HdHero, slot: HdActive): number {
    const piece = this.pieceOf(h, slot)
    const own = h.kit?.[slot] === undefined ? undefined : TUN.custom.cd[h.kit[slot]]
    return own ?? (isCast(piece) ? piece.cd : 0)
  },

  charges(h: HdHero, slot: HdActive): number {
    const piece = this.pieceOf(h, slot)
    return isCast(piece) ? (piece.charges?.(h) ?? 1) : 1
  },

  /** Seconds until the slot can be cast. */
  cdLeft(h: HdHero, slot: HdActive): number {
    const charges = this.charges(h, slot)
    return Math.max(0, h.cd[slot] - (charges > 1 ? (charges - 1) * this.cdOf(h, slot) : 0))
  },

  cast(h: HdHero, slot: HdPart, aimed: Aimed): boolean {
    const refuse = (why: string): boolean => {
      this.emit({ t: 'deny', slot, why })
      return false
    }
    const piece = this.pieceOf(h, slot)
    if (!piece && h.kit && !h.dead)
      return refuse(slot === 'r' ? `Абсолютная техника выпадет после ${at.r}-й волны` : `Талант выпадет после ${at.t}-й волны`)
    if (!isCast(piece) || slot === 't' || h.dead) return refuse('')
    const lvl = h.abil[slot]
    if (lvl < 1) return refuse('Способность не изучена')
    if (this.stunned(h)) return refuse('Герой оглушён')
    if (this.cdLeft(h, slot) > 1e-9) return refuse('Перезарядка')
    const cost = this.costOf(h, slot)
    if (h.en < cost) return refuse('Мало энергии')
    const aim = this.resolveAim(h, piece, aimed)
    if (!aim) return refuse('Нет цели рядом')

    this.each(h, 'preCast', slot)
    const { from, caster } = this
    this.from = pieceIdOf(h, slot)!
    this.caster = h
    const answer = piece.cast(this, h, this.lvlK(slot, lvl), aim, lvl)
    this.caster = caster
    this.from = from
    if (answer === false) return refuse('')

    this.each(h, 'onCast', slot, aim)
    if (slot !== 'r') h.lastCast = slot
    h.en -= cost
    h.cd[slot] = Math.max(0, h.cd[slot]) + this.cdOf(h, slot)
    h.recall = 0
    h.still = 0
    this.emit({ t: 'cast', slot, uid: h.uid, x: aim.x, y: aim.y })
    if (slot === 'r' || (this.time - h.voiceT >= TUN.voiceGap && this.fxRng() < TUN.voiceChance)) this.sayCast(h, slot)
    return true
  },

  /** In build mode the character speaks whose piece it is, and the line follows the piece. */
  sayCast(h: HdHero, slot: HdActive): void {
    const id = pieceIdOf(h, slot)!
    this.say(h, ROLE_LINE[id.slice(-1) as HdActive], kitPartOf(id))
  },

  /** What the cast is aimed at; nothing when there is no target. */
  resolveAim(h: HdHero, { aim, range = REACH }: HdSlot, aimed: Aimed): HdAim | undefined {
    if (aim === 'target') return aimAt(this.aimedFoe(h, range, aimed.id))
    if (aim === 'ally') return aimAt(this.aimedAlly(h, range, aimed))
    if (aim === 'point') return this.aimedPoint(h, range, aimed)
    return { x: h.x, y: h.y }
  },

  aimedFoe(h: HdHero, range: number, id: number | undefined): HdUnit | undefined {
    for (const uid of [id, h.sel]) {
      const foe = this.foeById(uid)
      if (foe && N.hypot(foe.x - h.x, foe.y - h.y) - foe.r <= range) return foe
    }
    return this.nearestFoe(h.x, h.y, range)
  },

  aimedAlly(h: HdHero, range: number, { id, x, y }: Aimed): HdAlly {
    const fits = (u: HdUnit | undefined): u is HdAlly => u?.side === 'ally' && !u.dead && this.gap(h, u) <= range
    const named = this.byId(id)
    if (fits(named)) return named
    if (x !== undefined && y !== undefined)
      for (const u of this.units) if (fits(u) && this.gap({ x, y }, u) <= ALLY_TOUCH) return u
    let wounded: HdAlly = h
    let least = 1
    for (const u of this.units)
      if (fits(u) && u.hp / u.hpMax < least) {
        least = u.hp / u.hpMax
        wounded = u
      }
    return wounded
  },

  /** Where a cast without a point goes: to the selected foe, to the nearest one, or ahead. */
  pointAhead(h: HdHero, range: number): HdPoint {
    const foe = this.foeById(h.sel) ?? this.nearestFoe(h.x, h.y, Math.max(range, POINT_REACH))
    return foe ?? { x: h.x + LOOK[h.dir].x * AHEAD, y: h.y + LOOK[h.dir].y * AHEAD }
  },

  /** A point that is out of reach is drawn back towards the hero. */
  aimedPoint(h: HdHero, range: number, { x, y }: Aimed): HdPoint {
    const { x: px, y: py } = x === undefined || y === undefined ? this.pointAhead(h, range) : { x, y }
    const dist = N.hypot(px - h.x, py - h.y)
    if (dist <= range) return { x: px, y: py }
    return { x: h.x + ((px - h.x) / dist) * range, y: h.y + ((py - h.y) / dist) * range }
  },
})

const aimAt = (t: HdUnit | undefined): HdAim | undefined => t && { id: t.uid, x: t.x, y: t.y, t }

type Casting = typeof casting
declare module './arena.ts' {
  interface Arena extends Casting {}
}
