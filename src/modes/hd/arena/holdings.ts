// What a hero holds: which pieces sit in its slots, which gifts it has, and the hook bags that follow from them. A hero of the
// standard mode holds its own kit whole.
import { KITS, SHELLS, SPARE_MODS } from '../registry.ts'
import type { HdEffect, HdFollowUp, HdHero, HdHit, HdHolder, HdMod, HdPart, HdSlot, HdTalent, HdUnit } from '../types.ts'
import type { Arena } from './arena.ts'

export const PARTS: readonly HdPart[] = ['q', 'e', 't', 'r']

/** The kit of a piece or gift id, or of a credit key. */
export const kitPartOf = (id: string): string => {
  const point = id.indexOf('.')
  return point < 0 ? id : id.slice(0, point)
}

export const pieceIdOf = (hero: HdHero, slot: HdPart): string | undefined => (hero.kit ? hero.kit[slot] : `${hero.key}.${slot}`)

/** The kit whose piece sits in the slot. */
export function kitOf(hero: HdHero, slot: HdPart): string | undefined {
  if (!hero.kit) return KITS[hero.key] && hero.key
  const id = hero.kit[slot]
  return id === undefined ? undefined : kitPartOf(id)
}

export function pieceOf(hero: HdHero, slot: HdPart): HdSlot | HdTalent | undefined {
  if (!hero.kit) return KITS[hero.key]?.[slot]
  const id = hero.kit[slot]
  return id === undefined ? undefined : KITS[kitPartOf(id)]?.[id.slice(-1) as HdPart]
}

/** The slot that holds that part of the kit. */
export function partSlot(u: HdHero, kit: string, part: HdPart): HdPart | undefined {
  if (!u.kit) return u.key === kit ? part : undefined
  const id = `${kit}.${part}`
  for (const slot of PARTS) if (u.kit[slot] === id) return slot
  return undefined
}

/** The level of that part of the kit, 0 where the hero lacks it. */
export function partLvl(u: HdHero, kit: string, part: HdPart): number {
  const slot = partSlot(u, kit, part)
  return slot ? u.abil[slot] : 0
}

/** Whether the hero holds that trace (`tr`) or eidolon (`ei`) of the kit. */
export function gift(u: HdHero, kit: string, kind: 'tr' | 'ei', i: number): boolean {
  if (!u.kit) return u.key === kit && u.picks[kind === 'tr' ? 10 : 20] === i
  return u.gifts?.includes(`${kit}.${kind}${i}`) ?? false
}

/** Whether a slot holds the piece; a hero of the standard mode holds its own pieces at any level. */
export function hasPiece(u: HdHero, id: string): boolean {
  const { kit } = u
  if (!kit) return u.key === kitPartOf(id)
  return kit.q === id || kit.e === id || kit.t === id || kit.r === id
}

/** The hero's own hook bags: the shell, then each kit of which it holds a piece, then its spare gifts. */
export function baseMods(hero: HdHero): HdMod[] {
  const mods: HdMod[] = []
  const shell = SHELLS[hero.key]
  if (shell) mods.push(shell)
  const kits = hero.kit ? PARTS.map((slot) => kitOf(hero, slot)) : [hero.key]
  for (const id of new Set(kits)) {
    const kit = id === undefined ? undefined : KITS[id]
    if (kit) mods.push(kit)
  }
  for (const id of hero.gifts ?? []) if (SPARE_MODS[id]) mods.push(SPARE_MODS[id])
  return mods
}

const DEBUFF: ReadonlySet<string> = new Set(['slow', 'dot', 'vuln', 'elemVuln', 'stun', 'weakAdd', 'weaken', 'dotVuln'])

const isDebuff = (f: HdEffect): boolean => f.deb === true || DEBUFF.has(f.k)

/** The unit's effects that count as debuffs. */
export const debuffs = (u: HdUnit): HdEffect[] => u.fx.filter(isDebuff)

/** Chains a follow-up onto a hit, after those that it has; it runs under the credit key of now. */
export function after(A: Arena, o: HdHit, fn: HdFollowUp): void {
  const earlier = o.after
  const { from } = A
  o.after = (arena, t, dealt) => {
    earlier?.(arena, t, dealt)
    const outer = arena.from
    arena.from = from
    fn(arena, t, dealt)
    arena.from = outer
  }
}

/** The pieces and gifts that all but the given seat hold, in seat order. */
export function takenOf(holders: readonly HdHolder[], seat: number): string[] {
  return holders.flatMap(({ kit, gifts = [] }, i) => {
    if (i === seat) return []
    const pieces = kit ? PARTS.map((slot) => kit[slot]).filter((id) => id !== undefined) : []
    return [...pieces, ...gifts]
  })
}
