// What the player should know of an ally's state: its form, short tags and rows of pips.
import { isEn, tr } from '../../../core/language.ts'
import { TUNING } from '../../../core/tuning.ts'
import { DOT_NAME } from '../../abilities/dots.ts'
import type { Battle } from '../../battle.ts'
import type { BattleUnit } from '../../unit.ts'

/** The six-eyed form that a hero can take. */
export const NIGHTMARE = { id: 'lithux_nightmare', boss: true }
export const inNightmare = (u: BattleUnit): boolean => u.dForm ?? !!u.flags.nightmare

interface PipRow {
  /** The flag that counts, what of it was shown, and the name of the most there can be. */
  count: string
  shown: string
  most: string
  col: string
}

export const PIPS: Readonly<Record<string, PipRow | undefined>> = {
  pugrigre: { count: 'luck', shown: 'dLuck', most: 'luckMax', col: '#9affb0' },
  zibek: { count: 'tears', shown: 'dTears', most: 'tearsMax', col: '#8ad0ff' },
  grorax: { count: 'chant', shown: 'dChant', most: 'chantMax', col: '#ff6a5a' },
  rageplo: { count: 'ecstasy', shown: 'dEcst', most: 'ecstasyMax', col: '#ff8ac8' },
  skazhegy: { count: 'pidrazem', shown: 'dPidrazem', most: 'pidrazemMax', col: '#7affc0' },
}

const numberIn = (record: object, key: string): number | undefined => {
  const value: unknown = (record as Record<string, unknown>)[key]
  return typeof value === 'number' ? value : undefined
}

/** The pips of a hero: how many are lit, of how many. Nothing while nobody knows the most. */
export function pipsOf(u: BattleUnit): { lit: number; most: number; col: string } | undefined {
  if (u.kit.charged) return { lit: u.dFrost ?? u.flags.frost ?? 0, most: TUNING.frostMax, col: '#bfe8ff' }
  const row = PIPS[u.charId]
  if (!row) return undefined
  const most = numberIn(u.flags, row.most) || numberIn(TUNING, row.most)
  return most ? { lit: numberIn(u, row.shown) ?? numberIn(u.flags, row.count) ?? 0, most, col: row.col } : undefined
}

const OWN_COUNTS: Readonly<Record<string, readonly [flag: string, tag: (n: number) => string] | undefined>> = {
  grobrax: ['magma', (n) => `Магма ${n}`],
  grobrax_p: ['magma', (n) => `Магма ${n}`],
  quainyk: ['charges', (n) => `Заряд ${n}`],
  fogor: ['charge', (n) => `Заряд ${n}`],
  gladryn: ['shinra', (n) => `Бормелунта ${n}`],
}

/** Short tags, most important first. Packs add theirs. */
export function allyTags(battle: Battle, u: BattleUnit): string[] {
  const tags: string[] = []
  const { flags, kit } = u
  if (u.taunt > 0) tags.push('Пров.')
  if (u.frozen) tags.push('Лёд')
  for (const { type } of u.dots) tags.push(DOT_NAME[type])
  const own = OWN_COUNTS[u.charId]
  const count = own && numberIn(flags, own[0])
  if (own && count) tags.push(own[1](count))
  const hell = battle.inHell(u)
  if (hell) tags.push(`Ад ${hell.turns}`)
  if (kit.notes) tags.push(`Послезв. ${u.dAfter ?? flags.after ?? 0}`)
  if (kit.nbasic && flags.nightmare) tags.push(`Кошмар ${flags.nightmare}`)
  if (flags.collapse) tags.push(`Без сил ${flags.collapse}`)
  if (flags.cover) tags.push('Прикрытие')
  return tags
}

/** The name for a place of so many letters. */
export function nameFor(u: BattleUnit, letters: number): string {
  const name = isEn() ? tr(u.name) : u.name
  return name.length > letters ? (u.kit.short ?? name) : name
}
