// The first page of the hero card: attributes, health and energy, and how the hero fights.
import type { Context } from '../../../../art/canvas.ts'
import { Gfx } from '../../../../art/gfx.ts'
import { rect } from '../../../../art/shapes.ts'
import { fmt } from '../../../../core/format.ts'
import { inLang, t } from '../../../../core/language.ts'
import { C } from '../../../../shell/constants.ts'
import type { UI } from '../../../../shell/ui.ts'
import { ARMOR_NAME, ATK_NAME, ATTR_COL, ATTR_NAME } from '../../tables/constants.ts'
import { HEROES } from '../../tables/heroes.ts'
import type { HdAttr } from '../../types.ts'
import type { HdHeroInfo } from './info.ts'

const ATTRS: readonly HdAttr[] = ['str', 'agi', 'int']
const TILE = { h: 50, gap: 6 }
const POOL = 34
const ROW = { least: 19, most: 24 }

const tenth = (value: number): string => (Math.round(value * 10) / 10).toFixed(1)
const percent = (share: number): string => `${Math.round(share * 100)}%`

function drawAttr(ui: UI, c: Context, info: HdHeroInfo, attr: HdAttr, x: number, y: number, w: number): void {
  const main = attr === info.main
  const col = ATTR_COL[attr]
  rect(c, main ? 'rgba(255, 255, 255, 0.1)' : 'rgba(4, 5, 14, 0.45)', x, y, w, TILE.h)
  ui.frameLine(x, y, w, TILE.h, main ? col : '#2c3566')
  Gfx.hdAttrIcon(c, attr, x + 7, y + 8, 18)
  ui.text(ATTR_NAME[attr], x + 31, y + 6, { size: 10, col: main ? col : C.sub })
  ui.text(String(Math.round(info[attr])), x + 31, y + 17, { size: 16, bold: true, col: main ? col : C.cream })
  if (main) ui.text(t('основной', 'main'), x + w / 2, y + 37, { size: 9, align: 'center', col })
}

function drawPool(
  ui: UI,
  x: number,
  y: number,
  w: number,
  label: string,
  now: number,
  most: number,
  regen: number,
  col: string,
): void {
  const value = `${fmt(now)} / ${fmt(most)}`
  ui.text(label, x, y, { size: 11, bold: true })
  const more = t(`восстановление ${tenth(regen)} в с`, `regeneration ${tenth(regen)}/s`)
  ui.text(more, x + ui.measure(label, 11, true) + 8, y + 1, { size: 10, col: C.sub })
  ui.text(value, x + w, y, { size: 11, bold: true, align: 'right' })
  ui.bar(x, y + 17, w, 8, now / most, col)
}

/** `h` is the room down to the card's foot. */
export function drawHdStats(ui: UI, c: Context, info: HdHeroInfo, x: number, y: number, w: number, h: number): void {
  const tile = (w - 2 * TILE.gap) / 3
  ATTRS.forEach((attr, i) => {
    drawAttr(ui, c, info, attr, Math.round(x + (tile + TILE.gap) * i), y, Math.round(tile))
  })
  const pools = y + TILE.h + 10
  drawPool(ui, x, pools, w, t('НР', 'HP'), info.hp, info.hpMax, info.regen, '#4ab060')
  drawPool(ui, x, pools + POOL, w, t('Энергия', 'Energy'), info.en, info.enMax, info.enRegen, '#d89a30')

  const { melee, atk, armor } = HEROES[info.id]
  const s = t('с', 's')
  const rows: readonly (readonly [label: string, value: string, icon?: (x: number, y: number) => void])[] = [
    [
      t('Атака', 'Attack'),
      `${inLang(ATK_NAME[atk])}, ${melee ? t('ближний бой', 'melee') : t('дальний бой', 'ranged')}`,
      (at, top) => Gfx.hdAtkIcon(c, atk, at, top, 14),
    ],
    [t('Урон атаки', 'Attack damage'), `${fmt(info.dmg)}, ${t('интервал', 'interval')} ${tenth(info.interval)} ${s}`],
    [t('Дальность', 'Range'), String(info.range)],
    [
      t('Броня', 'Armour'),
      `${tenth(info.armor)} · ${inLang(ARMOR_NAME[armor])}`,
      (at, top) => Gfx.hdArmorIcon(c, armor, at, top, 14),
    ],
    [t('Скорость', 'Speed'), String(Math.round(info.spd))],
    [t('Крит', 'CRIT'), `${percent(info.crit)}, ${t('урон', 'DMG')} +${percent(info.critD)}`],
  ]
  const top = pools + 2 * POOL + 4
  const step = Math.min(ROW.most, Math.max(ROW.least, Math.floor((y + h - top) / rows.length)))
  rows.forEach(([label, value, icon], i) => {
    const line = top + step * i
    if (i % 2 === 0) rect(c, 'rgba(255, 255, 255, 0.05)', x - 4, line, w + 8, step)
    const text = line + Math.round(step / 2) - 6
    ui.text(label, x, text, { size: 11, col: C.sub })
    ui.text(value, x + w, text, { size: 11, bold: true, align: 'right' })
    icon?.(Math.round(x + w - ui.measure(value, 11, true) - 20), text - 1)
  })
}
