// What plain foes and bosses have in common: a move's strike, the warning on the ground before it, its name over the field.
import { ENEMIES, type EnemySkill } from '../../../core/content/foes.ts'
import type { Arena } from '../arena/arena.ts'
import { N } from '../math/trig.ts'
import { TUN } from '../tables/constants.ts'
import type { HdAct, HdArea, HdFoe, HdFoeFx, HdPoint, HdShape, HdUnit } from '../types.ts'

export const skillOf = (u: HdFoe, i: number): EnemySkill => ENEMIES[u.key]!.skills[i]!

/** What an effect of a foe's move is known by: the move's own name changes with the language. */
export const fxName = (u: HdFoe, i: number): string => `${u.key}.${i}`

export const circle = ({ x, y }: HdPoint, r: number): HdShape => ({ shape: 'circle', x, y, r })

/** The direction to a unit; to the base, the one to its nearest side. */
export function bearing(u: HdPoint, t: HdUnit): number {
  if (t.kind !== 'base') return N.atan2(t.y - u.y, t.x - u.x)
  const { x0, y0, x1, y1 } = t.rect
  const x = Math.min(Math.max(u.x, x0), x1)
  const y = Math.min(Math.max(u.y, y0), y1)
  return N.atan2(y - u.y, x - u.x)
}

/** One hit of a move; the damage. */
export function strike(A: Arena, u: HdFoe, t: HdUnit | undefined, skill: EnemySkill, mul = 1, fx?: HdFoeFx): number {
  if (!t || t.dead || u.dead) return 0
  const dealt = A.hit(u, t, { m: (skill.m ?? 1) * mul, elem: skill.e ?? u.elem, kind: 'skill', noTough: true })
  if (fx) A.foeFx(u, t, fx)
  return dealt
}

/** A hit for every ally that the shape touches, but one. */
export function strikeIn(A: Arena, u: HdFoe, shape: HdShape, skill: EnemySkill, mul = 1, fx?: HdFoeFx, but?: HdUnit): void {
  for (const t of A.unitsIn(shape, 'ally')) if (t !== but) strike(A, u, t, skill, mul, fx)
}

type WarnedArea = HdShape & Partial<Pick<HdArea, 'follow' | 'mark' | 'big' | 'onHit' | 'onFire'>>

/** A warning on the ground that strikes once, after `delay` seconds. Nobody has to prepare it. */
export const warning = (A: Arena, u: HdFoe, area: WarnedArea, delay: number): HdArea =>
  A.addArea({ side: 'ally', warn: true, src: u, delay, ...area })

/** Makes the foe stand and prepare for so many seconds. */
export function prepare(u: HdFoe, t: number, more: Omit<HdAct, 't' | 'tt'>): void {
  u.act = { t, tt: t, name: '', ...more }
}

/** A warning that the foe prepares: a break calls it off. */
export function warn(A: Arena, u: HdFoe, area: WarnedArea, delay: number, o: Pick<HdAct, 'ult' | 'name'> = {}): HdArea {
  const laid = warning(A, u, area, delay)
  prepare(u, delay, { ...o, cancel: true, areas: [laid] })
  return laid
}

/** Shows a move's name over the foe, or at a place; with a radius, the screen draws its ring. */
export function say(A: Arena, u: HdFoe, { n }: EnemySkill, { x, y }: HdPoint = u, r?: number): void {
  A.emit({ t: 'skill', uid: u.uid, name: n, x, y, ...(r !== undefined && { r }) })
}

export function resetCd(A: Arena, u: HdFoe): void {
  const [least, most] = TUN.foeSkillCd
  u.skCd = least + A.rng() * (most - least)
}

/** Dies on the spot: no reward, and nothing that answers deaths. */
export function vanish(u: HdFoe): void {
  u.hp = 0
  u.dead = true
}
