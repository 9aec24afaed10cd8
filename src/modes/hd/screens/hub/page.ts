// The picture of the cabinet: its monitor, and the buttons under it.
import type { Context } from '../../../../art/canvas.ts'
import { ell, rect, vgrad } from '../../../../art/shapes.ts'
import { fmt } from '../../../../core/format.ts'
import { inLang, t } from '../../../../core/language.ts'
import { playerName } from '../../../../link/clean.ts'
import { C, W } from '../../../../shell/constants.ts'
import { typedText } from '../../../../shell/typed-text.ts'
import { hdRecords } from '../../run/boards.ts'
import { DIFFS } from '../../tables/constants.ts'
import { META } from '../../tables/progress.ts'
import { hdCrt, hdStars } from '../kit/crt.ts'
import { mmss } from '../kit/formats.ts'
import { DIFF_IDS, diffName, heroName } from '../kit/names.ts'
import { CRT } from '../kit/palette.ts'
import { drawAttract } from './attract.ts'
import { hdCabinet } from './cabinet.ts'
import type { HdHub } from './hub.ts'
import { type Choice, COLUMNS, type HubItem, isLocked, preferredDiff } from './items.ts'

const MONITOR = { x: 34, y: 70, w: 572, h: 228 }
const DECK = 332
const BUTTON = { w: 196, h: 25, stepX: 203, stepY: 29 }
const GLOW = { size: 10, shadow: false } as const

/** The colour of a lamp by what its button does. */
const LAMPS: Readonly<Partial<Record<HubItem['id'], string>>> = {
  go: '#5aff7a',
  new: '#5aff7a',
  custom: '#ffb45a',
  rejoin: '#ff8ac0',
  coop: '#56d4ff',
  quit: '#ff5a4a',
  close: '#ff5a4a',
}

function drawRecords({ ui, game }: HdHub, x: number, y: number, w: number): void {
  const diff = preferredDiff(game)
  const title = `${t('ЛУЧШИЕ', 'BEST')} · ${inLang(diffName(diff)).toUpperCase()}`
  ui.text(title, x + w / 2, y, { ...GLOW, size: 11, bold: true, align: 'center', col: CRT.hi })
  hdRecords(game, diff)
    .slice(0, META.recShow)
    .forEach((row, i) => {
      const top = y + 18 + 25 * i
      const col = row.solo ? CRT.fg : CRT.hi
      ui.text(String(i + 1), x + 12, top, { ...GLOW, align: 'right', col })
      typedText(ui, playerName(row.name), x + 20, top, 96, { ...GLOW, col })
      ui.text(`${t('В', 'W')}${row.wave} ${mmss(row.time)}`, x + w, top, { ...GLOW, align: 'right', col })
      ui.text(heroName(row.hero), x + 20, top + 11, { ...GLOW, size: 9, col: row.solo ? CRT.mid : CRT.fg })
      hdStars(ui.ctx, x + w - 28, top + 17, row.stars, 3)
    })
}

const times = (k: number): string => `×${t(String(k).replace('.', ','), String(k))}`

function drawChoice(hub: HdHub, c: Context, choice: Choice): void {
  const { ui, game } = hub
  const { x, y, w } = MONITOR
  const title = choice === 'set' ? 'СЛОЖНОСТЬ ПО УМОЛЧАНИЮ' : 'ВЫБЕРИТЕ СЛОЖНОСТЬ'
  ui.text(title, x + w / 2, y + 16, { size: 14, bold: true, align: 'center', col: CRT.hi, shadow: false })
  rect(c, CRT.dim, x + 20, y + 40, w - 40, 1)
  hub.items().forEach(({ label, off }, i) => {
    const lit = i === hub.sel
    const top = y + 58 + 30 * i
    if (lit) rect(c, 'rgba(90, 255, 122, 0.14)', x + 20, top - 6, 230, 26)
    const col = off ? CRT.dim : lit ? CRT.hi : CRT.fg
    ui.text((lit ? '> ' : '  ') + inLang(label), x + 30, top, { size: 13, bold: lit, col, shadow: false })
    ui.hit(x + 20, top - 6, 230, 26, () => hub.click(i))
  })
  const diff = DIFF_IDS[hub.sel]
  if (!diff) return
  const { hp, dmg, base, breakT, respawn, gold } = DIFFS[diff]
  const pairs: readonly (readonly [label: string, value: string])[] = [
    ['НР врагов', times(hp)],
    ['Урон врагов', times(dmg)],
    ['НР Экспресса', fmt(base)],
    [t('Перерыв', 'Break'), `${breakT} ${t('с', 's')}`],
    ['Возрождение героя', times(respawn)],
    ['Золото', times(gold)],
  ]
  pairs.forEach(([label, value], i) => {
    const top = y + 56 + 21 * i
    ui.text(label, x + 290, top, { size: 11, col: CRT.mid, shadow: false })
    ui.text(value, x + w - 30, top, { size: 11, bold: true, align: 'right', col: CRT.hi, shadow: false })
  })
  if (!isLocked(game, choice, diff)) return
  const why =
    choice === 'custom'
      ? t('Откроется после победы на Обычной в Сборке', 'Opens after a win on Normal in a build')
      : t('Откроется после победы на Обычной вне Сборки', 'Opens after a win on Normal outside builds')
  ui.text(why, x + 290, y + 192, { size: 11, col: '#ffcf6a', shadow: false })
}

function drawButton(hub: HdHub, c: Context, { id, label, off }: HubItem, i: number): void {
  const { ui } = hub
  const { w, h, stepX, stepY } = BUTTON
  const x = 19 + stepX * (i % COLUMNS)
  const y = DECK + stepY * Math.floor(i / COLUMNS)
  const lit = i === hub.sel
  const [top, foot] = off ? ['#34303e', '#211e2a'] : lit ? ['#ffe6a0', '#b98a3c'] : ['#41356a', '#221a40']
  rect(c, '#06040c', x, y, w, h)
  vgrad(
    c,
    y + 1,
    y + h - 2,
    [
      [0, top],
      [1, foot],
    ],
    x + 1,
    w - 2,
  )
  rect(c, 'rgba(255, 255, 255, 0.28)', x + 1, y + 1, w - 2, 1)
  rect(c, 'rgba(0, 0, 0, 0.4)', x + 1, y + h - 3, w - 2, 2)

  const lamp = off ? '#4a4658' : (LAMPS[id] ?? '#ffd471')
  const [lx, ly] = [x + 14, y + h / 2 - 1]
  ell(c, '#0a0614', lx, ly, 7, 7)
  ell(c, '#c9a45c', lx, ly, 6, 6)
  c.globalAlpha = lit ? 1 : 0.62
  ell(c, lamp, lx, ly, 4.5, 4.5)
  c.globalAlpha = 1
  ell(c, 'rgba(255, 255, 255, 0.8)', lx - 1.5, ly - 1.5, 1.3, 1.3)

  const col = off ? C.dim : lit ? '#2e1d06' : C.cream
  ui.text(label, x + 26, y + 6, { size: 11, bold: lit, col, shadow: !lit, within: w - 32 })
  ui.hit(x, y, w, h, () => hub.click(i), { spends: !!hub.armed })
}

export function paintHub(hub: HdHub, c: Context): void {
  const { ui, game } = hub
  const { x, y, w, h } = MONITOR
  const items = hub.items()
  hub.sel = Math.min(hub.sel, items.length - 1)
  hdCabinet(ui, c, DECK)
  hdCrt(ui, c, x, y, w, h)
  if (hub.pick) drawChoice(hub, c, hub.pick)
  else {
    drawAttract(ui, game, c, x + 10, y + 10, 278)
    drawRecords(hub, x + 302, y + 8, w - 314)
    items.forEach((item, i) => {
      drawButton(hub, c, item, i)
    })
  }
  const hint = hub.armed
    ? 'Ещё раз Enter: сдаться'
    : hub.pick
      ? '↑↓ выбор · Enter · Esc назад'
      : '↑↓ ←→ выбор · Enter · R правила · D досье · Esc выход'
  ui.text(hint, W / 2, y + h + 8, { size: 11, align: 'center', col: hub.armed ? C.bad : C.sub })
}
