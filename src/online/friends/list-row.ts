// One friend in the list: who it is, what they are doing, and the heroes they are proud of.
import type { Context } from '../../art/canvas.ts'
import { Gfx } from '../../art/gfx.ts'
import { hgrad, rect } from '../../art/shapes.ts'
import { CHARS } from '../../core/content/heroes.ts'
import { ELEMENTS } from '../../core/elements.ts'
import { inLang } from '../../core/language.ts'
import { clean, LINE_LENGTH, playerName } from '../../link/clean.ts'
import { C } from '../../shell/constants.ts'
import { circlePortrait } from '../../shell/menu/common.ts'
import { typedText } from '../../shell/typed-text.ts'
import type { UI } from '../../shell/ui.ts'
import { cardLook, cardSlot, friendAgo } from '../presence/peers.ts'
import { agoText, own, statusText } from '../presence/texts.ts'
import { chipsOf, type FriendEntry } from './rows.ts'

export interface FriendRowOptions {
  /** Kept free at the row's right end. */
  right?: number
}

const ROW_H = 59
const NAME = 16
const GREEN = '#7fe09a'
const HERO = { w: 38, h: 50 }
/** Where the heroes stand from the right end, how far apart, and what a row without a button keeps free for them. */
const HEROES = { wide: { from: 132, step: 43, room: 140 }, narrow: { from: 188, step: 42, room: 196 } }
const CHIP = { size: 9, pad: 8, gap: 4 }

export function drawFriendRow(
  ui: UI,
  c: Context,
  row: FriendEntry,
  x: number,
  y: number,
  w: number,
  selected: boolean,
  options: FriendRowOptions = {},
): void {
  const { on, fav, tl } = row
  const heroes = HEROES[ui.wide() ? 'wide' : 'narrow']
  const room = w - (options.right ?? heroes.room) - 60
  friendRowGround(ui, c, row, x, y, w, selected)

  circlePortrait(c, cardLook(row.avatar, row.gender), x + 8, y + 4, 40, on ? GREEN : C.brass, { soon: true })
  rect(c, 'rgba(4, 6, 20, 0.88)', x + 16, y + 43, 24, 13)
  ui.text(String(tl || 0), x + 28, y + 44, { size: 10, bold: true, align: 'center', col: C.gold })
  if (fav) ui.text('★', x + 6, y + 31, { size: 12, col: C.brassHi })

  const left = x + 56
  const name = playerName(row.name, NAME)
  const style = { size: 13, bold: true, serif: true, col: C.gold } as const
  typedText(ui, name, left, y + 4, room, style)
  ui.font(style.size, style.bold, style.serif)
  friendChips(ui, c, row, left + c.measureText(name).width + 8, y + 5, left + room)

  const sign = clean(row.sign, LINE_LENGTH)
  if (sign) typedText(ui, sign, left, y + 23, room, { size: 11, mark: '.' })
  else ui.text('Подписи ещё нет.', left, y + 23, { size: 11, col: C.sub })

  if (on) {
    const online = inLang('В сети')
    const tag = Math.round(ui.measure(online, 9, true)) + 8
    rect(c, 'rgba(60, 150, 90, 0.45)', left, y + 40, tag, 13)
    ui.text(online, left + 4, y + 42, { size: 9, bold: true, col: '#c8ffd4' })
    const doing = statusText(row.status)
    if (doing !== online) typedText(ui, doing, left + tag + 6, y + 41, room - tag - 6, { size: 10, col: '#a8f0b0' })
  } else ui.text(agoText(friendAgo(row)), left, y + 41, { size: 10, col: C.sub, within: room })

  row.show.slice(0, 3).forEach((ref, i) => {
    const at = x + w - heroes.from + heroes.step * i
    const hero = cardSlot(ref, row.gender, row.name)
    rect(c, 'rgba(4, 6, 20, 0.7)', at, y + 4, HERO.w, HERO.h)
    if (!hero) return
    Gfx.rarityCell(c, at, y + 4, HERO.w, HERO.h, hero.rarity)
    Gfx.drawPortraitSoon(c, hero.look, at + 3, y + 6, 32)
    rect(c, 'rgba(4, 6, 20, 0.82)', at, y + 39, HERO.w, 12)
    ui.text(String(hero.lvl), at + HERO.w / 2, y + 40, { size: 9, bold: true, align: 'center', col: C.gold })
  })
}

function friendRowGround(
  ui: UI,
  c: Context,
  { on, fav, solo, avatar }: FriendEntry,
  x: number,
  y: number,
  w: number,
  selected: boolean,
): void {
  rect(c, on ? '#1a2352' : '#10163a', x, y, w, ROW_H)
  const { col } = ELEMENTS[own(CHARS, avatar?.k)?.elem ?? 'phys']
  c.save()
  c.globalAlpha *= on ? 0.34 : 0.16
  const wash = Math.round(0.7 * w)
  hgrad(c, x, x + wash, y, y + ROW_H, [
    [0, col],
    [1, `${col}00`],
  ])
  c.restore()
  const grain = ui.dither()
  if (grain) {
    c.fillStyle = grain
    c.fillRect(x, y, w, ROW_H)
  }
  rect(c, 'rgba(200, 214, 255, 0.2)', x, y, w, 1)
  rect(c, 'rgba(200, 214, 255, 0.2)', x, y, 1, ROW_H)
  rect(c, 'rgba(0, 0, 0, 0.5)', x, y + ROW_H - 1, w, 1)
  rect(c, 'rgba(0, 0, 0, 0.5)', x + w - 1, y, 1, ROW_H)
  if (fav || solo) ui.frameLine(x, y, w, ROW_H, fav ? C.brass : '#5a86e0')
  if (!selected) return
  ui.frameLine(x + 1, y + 1, w - 2, ROW_H - 2, C.brassHi)
  ui.frameLine(x + 2, y + 2, w - 4, ROW_H - 4, C.brassHi)
}

/** What fits between the name and `end`. */
function friendChips(ui: UI, c: Context, row: FriendEntry, x: number, y: number, end: number): void {
  const chips = chipsOf(row)
  if (ui.wide() && !row.solo) chips.push(`UID ${row.uid}`)
  let at = x
  for (const chip of chips) {
    ui.font(CHIP.size, true)
    const w = Math.round(c.measureText(chip).width) + CHIP.pad
    if (at + w > end) return
    rect(c, 'rgba(4, 6, 20, 0.6)', at, y, w, 13)
    typedText(ui, chip, at + CHIP.pad / 2, y + 2, w, { size: CHIP.size, bold: true, col: '#d8dcf0' })
    at += w + CHIP.gap
  }
}
