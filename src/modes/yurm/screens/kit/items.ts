// How an item is shown and described.
import type { Context } from '../../../../art/canvas.ts'
import { dark } from '../../../../art/colours.ts'
import { Gfx } from '../../../../art/gfx.ts'
import { poly, rect } from '../../../../art/shapes.ts'
import { inLang, t } from '../../../../core/language.ts'
import type { UI } from '../../../../shell/ui.ts'
import { ITEM_STAT_NAMES, ITEMS, type ItemStat, itemText, itemVal, type YurmItemDef } from '../../items/table.ts'
import { bondOf } from '../../tables/bonds.ts'
import type { YurmItem } from '../../types.ts'
import { K } from './palette.ts'

type Shown = Pick<YurmItem, 'id' | 'sp'>

export interface YurmIconOptions {
  border?: string
  /** Somebody of the team can use it well. */
  rec?: boolean
}

const BACKS: Readonly<Partial<Record<YurmItemDef['kind'], string>>> = { gem: '#2a1a06', emblem: '#0a0c1e' }
const colourOf = (id: string): string => ITEMS[id]?.col ?? '#ffffff'

function paintBack(c: Context, { id, kind, from = [] }: YurmItemDef, x: number, y: number, s: number): void {
  if (kind !== 'adv') return rect(c, (id === 'goldTrash' && BACKS.gem) || BACKS[kind] || '#141a3a', x, y, s, s)
  const [first, second] = from.map((part) => dark(colourOf(part), 0.55))
  rect(c, second, x, y, s, s)
  poly(c, first, [x, y, x + s, y, x, y + s])
}

/** What the item adds to its wearer. */
function statsOf(item: Shown): string {
  const stats = Object.keys(ITEMS[item.id].stats) as ItemStat[]
  return stats
    .map((stat) => {
      const value = itemVal(item, stat)
      return `${inLang(ITEM_STAT_NAMES[stat])} +${stat === 'en' ? value : `${Math.round(100 * value)}%`}`
    })
    .join(', ')
}

function madeOf({ from, dia }: YurmItemDef): string {
  if (!from) return ''
  const parts = from.map((id) => inLang(ITEMS[id].name))
  if (dia) parts.push(dia === 'any' ? t('любой алмаз', 'any diamond') : inLang(ITEMS[dia].name))
  return t('Из: ', 'Made of: ') + parts.join(' + ')
}

export function yurmItemIcon(
  ui: UI,
  c: Context,
  item: Shown,
  x: number,
  y: number,
  s: number,
  { border = '#3a4470', rec }: YurmIconOptions = {},
): void {
  const def = ITEMS[item.id]
  if (!def) return
  rect(c, '#000000', x - 1, y - 1, s + 2, s + 2)
  paintBack(c, def, x, y, s)
  const art = Gfx.yurmItemCanvas(c, item.id, s)
  if (art) c.drawImage(art, x, y, s, s)
  ui.frameLine(x, y, s, s, item.sp ? K.gold : border)
  if (item.sp) ui.frameLine(x + 1, y + 1, s - 2, s - 2, K.gold)
  if (rec) ui.diamond(x + s - 2, y + 2, 3, K.gold, '#1a1206')
}

/** What an item adds, does and is made of, in the player's language: a line for each. */
export function yurmItemLines(item: Shown): string[] {
  return ITEMS[item.id] ? [statsOf(item), itemText(item), madeOf(ITEMS[item.id])].filter(Boolean) : []
}

/** The one colour that stands for an item. */
export function yurmItemDot({ col, bond, kind, from }: YurmItemDef): string {
  if (col) return col
  if (bond) return bondOf(bond)?.col ?? '#ffffff'
  return kind === 'adv' && from ? colourOf(from[0]) : '#ffffff'
}
