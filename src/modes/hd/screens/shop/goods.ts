// What the shop of the arena shows: its rows by tab, and what it tells of each.
import { CONES } from '../../../../core/content/cones.ts'
import { ITEMS } from '../../../../core/content/items.ts'
import { RELIC_SETS, type SlotKey } from '../../../../core/content/relics.ts'
import { inLang, t } from '../../../../core/language.ts'
import { C } from '../../../../shell/constants.ts'
import type { Arena } from '../../arena/arena.ts'
import { coneStats, conesFor, coneText } from '../../shop/cones/index.ts'
import { conePaths, devName, RELIC_TOP, relicCount, relicText } from '../../shop/items.ts'
import { coneUpCost, TOP_SUP } from '../../shop/trade.ts'
import { TUN } from '../../tables/constants.ts'
import { CONE_PRICE, DEVICES, RELIC, SUPPLIES } from '../../tables/goods.ts'
import type { HdCone, HdHero } from '../../types.ts'
import { tenth } from '../cards/lines.ts'

interface Row {
  price: number
  name: string
  /** Its kind, before the name. */
  sub: string
}
export type ShopRow = Row & ({ kind: 'relic'; set: string; slot: SlotKey } | { kind: 'cone' | 'dev' | 'sup'; id: string })

/** A line of the description and its colour. */
export type ShopLine = readonly [text: string, role: 'cream' | 'sub' | 'ok' | 'bad' | 'gold']

export const TABS = ['Реликвии', 'Конусы', 'Устройства', 'Припасы'] as const

/** What heals turrets and the base. */
const MENDING: ReadonlySet<string> = new Set(['soup', 'probe'])

const TAB_ROWS: readonly ((hero: HdHero) => ShopRow[])[] = [
  () =>
    Object.entries(RELIC_SETS).flatMap(([set, { name: sub, pieces = {} }]) =>
      Object.entries(pieces).map(([slot, name]) => ({
        ...{ kind: 'relic', set, slot: slot as SlotKey, price: RELIC.price, name, sub },
        kind: 'relic' as const,
      })),
    ),
  (hero) =>
    conePaths(hero)
      .flatMap(conesFor)
      .map((id) => ({
        kind: 'cone',
        id,
        price: CONE_PRICE[CONES[id].rarity],
        name: CONES[id].name,
        sub: `${CONES[id].rarity}★`,
      })),
  () => Object.entries(DEVICES).map(([id, { price }]) => ({ kind: 'dev', id, price, name: devName(id), sub: 'устройство' })),
  () => Object.entries(SUPPLIES).map(([id, { price }]) => ({ kind: 'sup', id, price, name: ITEMS[id].name, sub: 'припас' })),
]

export const rowsOf = (hero: HdHero, tab: number): ShopRow[] => TAB_ROWS[tab](hero)

export function owns({ items, cone }: HdHero, row: ShopRow): boolean {
  if (row.kind === 'cone') return cone?.id === row.id
  if (row.kind === 'relic') return items.some((item) => item?.set === row.set && item.slot === row.slot)
  return items.some((item) => item?.id === row.id)
}

function relicLines(hero: HdHero, set: string, slot: SlotKey): ShopLine[] {
  const { planar } = RELIC_SETS[set]
  const n = relicCount(hero)[set] ?? 0
  const worn = hero.items.find((item) => item?.id === 'relic' && item.slot === slot)
  const told = (text: string): string => inLang(text)
  const count = `${inLang('Набор')} ${n}/${planar ? 2 : 4}`
  return [
    [told(relicText({ set, slot }, 0)), 'cream'],
    [`${t('На +15:', 'At +15:')} ${told(relicText({ set, slot }, RELIC_TOP))}`, 'sub'],
    [`${count} · ${t('2 части:', '2 pieces:')} ${told(RELIC.text2[set])}`, n >= 2 ? 'ok' : 'sub'],
    ...(planar ? [] : [[`${t('4 части:', '4 pieces:')} ${told(RELIC.text4[set])}`, n >= 4 ? 'ok' : 'sub'] as const]),
    ...(worn ? [[`${t('Эта часть уже надета:', 'You already wear:')} ${told(RELIC_SETS[worn.set!].name)}`, 'bad'] as const] : []),
  ]
}

function wornLine(arena: Arena, worn: HdCone, id: string): ShopLine {
  if (worn.id !== id) {
    const [name, value] = [inLang(CONES[worn.id].name), arena.sellValue(worn)]
    return [t(`Заменит «${name}», он продастся за ${value}`, `Replaces “${name}”, which sells for ${value}`), 'sub']
  }
  if (worn.sup >= TOP_SUP) return [inLang('Наложение S5'), 'gold']
  const cost = coneUpCost(id)
  return [t(`U: наложение S${worn.sup + 1} за ${cost}`, `U: superimposition S${worn.sup + 1} for ${cost}`), 'gold']
}

function coneLines(arena: Arena, { cone }: HdHero, id: string): ShopLine[] {
  const sup = cone?.id === id ? cone.sup : 1
  const { atkFlat, hp, armor } = coneStats(id)
  const [atk, life, plate] = [Math.round(atkFlat), Math.round(hp), tenth(armor)]
  return [
    [`S${sup}: ${inLang(coneText(id, sup))}`, 'cream'],
    [t(`Урон атаки +${atk}, НР +${life}, броня +${plate}`, `Attack damage +${atk}, HP +${life}, armour +${plate}`), 'sub'],
    ...(cone ? [wornLine(arena, cone, id)] : []),
  ]
}

export function linesOf(arena: Arena, hero: HdHero, row: ShopRow): ShopLine[] {
  if (row.kind === 'relic') return relicLines(hero, row.set, row.slot)
  if (row.kind === 'cone') return coneLines(arena, hero, row.id)
  const told: ShopLine = [(row.kind === 'dev' ? DEVICES : SUPPLIES)[row.id].text, 'cream']
  if (!hero.kit || !MENDING.has(row.id)) return [told]
  const share = `${Math.round(TUN.custom.baseHeal * 100)}%`
  return [told, [t(`В сборке лечит на ${share} от этого`, `In a build it heals ${share} of that`), 'sub']]
}

export const ROLE_COL = { cream: C.cream, sub: C.sub, ok: C.ok, bad: C.bad, gold: C.gold } as const
