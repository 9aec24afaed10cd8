// The page of the build target: what is missing and where it is found, and which relics suit the hero.

import type { Context } from '../../../art/canvas.ts'
import { ell, rect, ring } from '../../../art/shapes.ts'
import { ITEMS } from '../../../core/content/items.ts'
import { RELIC_SETS } from '../../../core/content/relics.ts'
import { fmt } from '../../../core/format.ts'
import { inLang, t } from '../../../core/language.ts'
import { clamp } from '../../../core/math.ts'
import { C, SCROLL_W } from '../../../shell/constants.ts'
import type { Key } from '../../../shell/keys.ts'
import type { UI } from '../../../shell/ui.ts'
import { domainToggle } from '../../../shell/widgets/marks.ts'
import { refuse } from '../../../shell/widgets/question.ts'
import { fitLetters } from '../../../shell/widgets/text.ts'
import { guideOwned } from '../../../world/guide/chosen.ts'
import { rowSource } from '../../../world/guide/row-source.ts'
import { guideRecOnly, guideTargetReached, type RelicScore, setGuideRecOnly } from '../../../world/guide/target.ts'
import { openCharScreen } from '../../roster/hero/record.ts'
import { heroName } from '../../roster/hero/view.ts'
import { openSupply } from '../../supply/hub/hub.ts'
import { type Box, goButton, lootCell, outline, PAPER, slip, staminaCost, titleBar, write, writeLines } from './paper.ts'
import { type GuideScreen, type NeedItem, select, type TargetItem, type TargetItems } from './screen.ts'
import { openGuideTargetPick } from './target-pick.ts'
import { guideCouponsFor, guideEnter, guideQuick } from './travel.ts'
import { guideBox, guideCoupon } from './widgets.ts'

/**
 * Four rows fill the space above the strip: the last card starts at 126 + 3 × 40 = 246 and ends at
 * 282, and STRIP begins at 288. Raising `vis` or `step` means moving the strip and the sets too.
 */
const NEEDS = { y: 126, h: 36, step: 40, vis: 4 }
const STRIP = { y: 288, h: 26 }
const SETS = { y: 336, h: 34, step: 38 }
const SHORT = '#a03a2a'
const PLANAR = '#80c8ff'
/**
 * Numbers that `guideOpenChar` writes to `sec` of the hero's screen, so they have to agree with
 * the order of sections there.
 */
const CHAR_SECTION = { traces: 1, relics: 2 }

/** The card of the item at place `i`. Says whether it is selected. */
function itemCard(ui: UI, scr: GuideScreen, i: number, box: Box, stripe: string): boolean {
  // `i` counts through needs and then sets, as `TargetItems.all` does, so one `trow` serves both
  // lists.
  const on = scr.focus === 'rows' && scr.trow === i
  slip(ui.ctx, box, on ? PAPER.bright : PAPER.card, stripe, 3)
  if (on) outline(ui.ctx, box)
  // The right 90 pixels stay out of the card's hit area, because the coupon and the go button
  // there have actions of their own.
  ui.hit(box.x, box.y, box.w - 90, box.h, () => {
    select(ui, scr, 'trow', i)
    // Focus is set even if `select` found the row unchanged: a click on the remembered row must
    // still bring the focus over from the left column.
    scr.focus = 'rows'
  })
  return on
}

function drawNeed(ui: UI, c: Context, need: NeedItem, { x, y, w }: Box, on: boolean): void {
  const { id, miss, row, src } = need
  // Credits get their name and rarity here and skip ITEMS; any other item without a rarity counts
  // as 2.
  const { name, rar = 2 } = id === 'credits' ? { name: 'Кредиты', rar: 3 } : ITEMS[id]
  lootCell(c, id, rar, x + 8, y + 3, 30)
  const count = `×${fmt(miss)}`
  write(ui, count, x + 44, y + 4, { size: 11, bold: true, col: SHORT })
  // The name starts after the measured count and may run up to 104 short of the right edge. With w
  // = 300 and a count 30 wide, it starts at x + 80 and gets 116.
  const nameX = x + 50 + ui.measure(count, 11, true)
  write(ui, name, nameX, y + 5, { size: 10, bold: true }, Math.round(x + w - 104 - nameX))
  const coupons = guideCouponsFor(ui, row)
  // The text starts at 44, so a limit of w - 120 ends it at x + w - 76, just before the 64-wide
  // button that starts at x + w - 70. The supply button is 86 wide and starts at x + w - 92, and a
  // coupon also needs room, hence the shorter w - 150.
  write(ui, src, x + 44, y + 21, { size: 9, col: PAPER.sub }, w - (coupons || need.supply ? 150 : 120))
  if (row) staminaCost(ui, row.cost, x + w - 100, y + 4, 12, 10)
  if (coupons) guideCoupon(ui, c, x + w - 84, y + 24, 9, on, coupons.enough, () => guideQuick(ui, row))
  guideGoButton(ui, c, x + w - 6, y + 15, need, on)
}

function drawNeeds(ui: UI, c: Context, scr: GuideScreen, needs: readonly NeedItem[], x: number, w: number): void {
  const { y, h, step, vis } = NEEDS
  // `trow` may point at a relic set, past the last need. With 6 needs and trow 7 the list is asked
  // to show row 5, so it stays at its end while a set is selected.
  const top = ui.listTop(scr.tsc, Math.min(scr.trow, needs.length - 1), needs.length, vis)
  const barred = needs.length > vis
  needs.slice(top, top + vis).forEach((need, j) => {
    const box = { x, y: y + j * step, w: barred ? w - 14 : w, h }
    // `itemCard` runs first, as an argument, so the paper is painted before the need's contents go
    // on top of it. `top + j` turns the visible place back into the place in the whole list.
    drawNeed(ui, c, need, box, itemCard(ui, scr, top + j, box, PAPER.bar))
  })
  if (barred) ui.scrollBar(x + w - SCROLL_W, y, (vis - 1) * step + h, scr.tsc, needs.length, vis)
  ui.wheelZone(x, y, w, vis * step, (notch) => {
    // Counted from the top used in this draw, not from the selected row, so the wheel scrolls
    // without changing `trow`.
    scr.tsc.top = top + notch
  })
}

/**
 * Takes the place of the needs when an owned hero lacks nothing.
 */
function drawReached(ui: UI, c: Context, scr: GuideScreen, key: string, x: number, w: number): void {
  // This is asked on every draw of the reached state, so the toast comes up as often as
  // `guideTargetReached` returns true.
  if (guideTargetReached(ui.game!, key)) {
    ui.toast(`${t('Цель развития достигнута', 'Build target reached')}: ${heroName(ui.game!, key)}.`)
  }
  const [middle, y] = [x + w / 2, NEEDS.y + 30]
  rect(c, PAPER.dark, x + 20, y, w - 40, 30)
  write(ui, 'Цель достигнута', middle, y + 8, { size: 14, bold: true, serif: true, align: 'center', col: C.gold })
  const text = 'Для Следов и уровня всё уже собрано. Выберите новую цель.'
  writeLines(ui, text, { x: middle, y: y + 40, w: w - 8, step: 12 }, { size: 10, align: 'center', col: PAPER.sub })
  ui.button(middle - 80, y + 70, 160, 24, 'Сменить цель', () => openGuideTargetPick(ui, scr), { icon: 'chars' })
}

function drawScore(ui: UI, c: Context, key: string, { grade, useful }: RelicScore, x: number, w: number): void {
  const { y, h } = STRIP
  rect(c, PAPER.dark, x, y, w, h)
  write(ui, 'Оценка реликвий', x + 8, y + 8, { size: 10, col: C.cream })
  ell(c, C.brassDk, x + 108, y + 13, 11, 11)
  ring(c, C.brassHi, 1, x + 108, y + 13, 10)
  write(ui, grade, x + 108, y + 7, { size: 13, bold: true, serif: true, align: 'center', col: C.gold })
  write(ui, `${t('Полезных доп. хар.', 'Useful sub-stats')}: ${useful}`, x + 124, y + 9, { size: 9, col: PAPER.faded })
  // Worn relics can be opened only for a hero the player owns, the same condition that
  // `guideOpenChar` checks again.
  const look = { size: 11, disabled: !guideOwned(ui.game!, key) }
  ui.button(x + w - 71, y + 3, 68, 20, 'Надеты', () => guideOpenChar(ui, key, 'relics'), look)
}

function drawSets(ui: UI, c: Context, scr: GuideScreen, { needs, sets }: TargetItems, x: number, w: number): void {
  heading(ui, 'Рекомендованные реликвии', 'Популярно среди игроков', x, SETS.y - 16, w)
  sets.forEach((item, j) => {
    const { name, planar } = RELIC_SETS[item.set]
    const y = SETS.y + j * SETS.step
    // Sets continue the numbering of the needs: with 3 needs the two sets are items 3 and 4. The
    // offset must match the order of `all`, or a click and the keys would act on different items.
    const on = itemCard(ui, scr, needs.length + j, { x, y, w, h: SETS.h }, planar ? PLANAR : C.brass)
    lootCell(c, planar ? 'relic:sphere' : 'relic:head', 4, x + 8, y + 3, 28, item.set)
    write(ui, name, x + 44, y + 5, { size: 10, bold: true }, w - 150)
    // A set that no domain gives has no row; its text points to synthesis instead, and neither a
    // cost nor a button is drawn.
    write(ui, item.row ? rowSource(item.row) : 'Синтез, вкладка «Реликвии»', x + 44, y + 20, { size: 9, col: PAPER.sub }, w - 120)
    if (item.row) staminaCost(ui, item.row.cost, x + w - 100, y + 3, 12, 10)
    guideGoButton(ui, c, x + w - 6, y + 14, item, on)
  })
}

function heading(ui: UI, title: string, aside: string, x: number, y: number, w: number): void {
  // `fitLetters` is told whether title and aside fit on one line with 5 to spare. The aside is
  // also held to what the title leaves: at w = 300 and a title 130 wide, it gets 166.
  fitLetters(ui.measure(title, 11, true) + ui.measure(aside, 9) <= w - 5, () => {
    write(ui, title, x, y, { size: 11, bold: true })
    write(ui, aside, x + w, y + 2, { size: 9, align: 'right', col: PAPER.sub }, Math.floor(w - ui.measure(title, 11, true) - 4))
  })
}

function drawInvitation(ui: UI, scr: GuideScreen, x: number, w: number): void {
  const text =
    'Выберите героя, которого хотите развить. Путеводитель посчитает, каких материалов ему не хватает, и подскажет, где их взять.'
  writeLines(ui, text, { x: x + w / 2, y: 140, w: w - 40, step: 16 }, { size: 11, align: 'center' })
  ui.button(x + w / 2 - 90, 210, 180, 26, 'Выбрать героя', () => openGuideTargetPick(ui, scr), { icon: 'chars' })
}

/**
 * Handles keys while the focus is on the rows. False means that the key wasn't used; a move
 * against either end of the list still counts as used.
 */
function itemKey(ui: UI, scr: GuideScreen, all: readonly TargetItem[], key: Key | undefined, code: string): boolean {
  // The needs may have become fewer since `trow` was set, so it is capped here. `all` is never
  // empty, because `targetItems` puts both relic sets in it.
  const item = all[Math.min(scr.trow, all.length - 1)]
  if (key === 'left' || key === 'back') {
    scr.focus = 'list'
    ui.sfx('cancel')
  } else if (key === 'up' || key === 'down') select(ui, scr, 'trow', clamp(scr.trow + (key === 'up' ? -1 : 1), 0, all.length - 1))
  else if (key === 'ok') guideItemGo(ui, item)
  else if (code !== 'KeyF') return false
  else if (item.row) guideQuick(ui, item.row)
  else refuse(ui)
  return true
}

/**
 * Only a need can be quick, and only with enough coupons for its domain. Both the button's label
 * and `guideItemGo` ask this, so the label matches what a press does.
 */
function guideItemQuick(ui: UI, item: TargetItem): boolean {
  return item.type === 'need' && !!guideCouponsFor(ui, item.row)?.enough
}

function guideGoButton(ui: UI, _c: Context, right: number, y: number, item: TargetItem, on: boolean): void {
  const { row } = item
  // Items with neither a domain nor the shop behind them, such as materials dropped only by
  // enemies, get no button. The ok key still reaches `guideItemGo`, which explains why there is
  // nowhere to go.
  if (!row && !(item.type === 'need' && item.supply)) return
  const quick = guideItemQuick(ui, item)
  const label = !row ? '▶ Снабжение' : quick ? '▶ Быстро' : '▶ Войти'
  const w = row ? 64 : 86
  // A closed domain changes the button's look through `open`, but a press still goes on to
  // `guideItemGo`.
  goButton(ui, { x: right - w, y, w, h: 18 }, label, { on, open: !row || row.open }, () => guideItemGo(ui, item))
}

/**
 * Shared by the button and the ok key. The order matters: coupons come before entering, and once
 * items with a row are dealt with, what remains is a set without a domain, a need found on
 * enemies, or a need for the shop.
 */
function guideItemGo(ui: UI, item: TargetItem): void {
  if (guideItemQuick(ui, item)) guideQuick(ui, item.row)
  else if (item.row) guideEnter(ui, item.row)
  else if (item.type === 'set') refuse(ui, 'Этот набор пока негде добыть. Его можно создать в Синтезе.')
  else if (!item.supply) refuse(ui, 'Этот материал остаётся после врагов в мире.')
  else openSupply(ui)
}

function guideRecToggle(ui: UI): void {
  const on = !guideRecOnly(ui.game!)
  setGuideRecOnly(ui.game!, on)
  ui.sfx('select')
  ui.toast(on ? 'Считаются только Навык, Ультимейт, Талант и бонусные способности.' : 'Считаются все Следы.')
}

/**
 * The hero's screen has to be opened before its section can be set; if `openCharScreen` gives
 * nothing, the section is left alone.
 */
export function guideOpenChar(ui: UI, key: string, section: keyof typeof CHAR_SECTION): void {
  if (!guideOwned(ui.game!, key)) return refuse(ui, 'Этого героя ещё нет в экипаже.')
  ui.openChars(key)
  const opened = openCharScreen(ui)
  if (opened) opened.sec = CHAR_SECTION[section]
}

export function guideTargetPanel(ui: UI, c: Context, scr: GuideScreen, x: number, w: number): void {
  const game = ui.game!
  const target = scr.pages.target()
  if (!target) return drawInvitation(ui, scr, x, w)
  const { key, items, score } = target
  const { y } = guideBox(ui).idx
  const owned = guideOwned(game, key)
  // Gathering materials shortens the list between draws. With trow 6 and only 2 needs and 2 sets
  // left, the selection drops to 3, the last set.
  scr.trow = clamp(scr.trow, 0, items.all.length - 1)

  // The level is read from the roster only for an owned hero; others get the label for where
  // heroes are obtained.
  const stands = owned ? `, ${t('ур.', 'Lv.')} ${game.state.roster[key].lvl}` : ` · ${inLang('Прыжок')}`
  titleBar(ui, `${t('Развитие', 'Building')}: ${heroName(game, key)}${stands}`, x, y, w, w - 96)
  const look = { icon: 'traces', size: 11, disabled: !owned }
  ui.button(x + w - 80, y + 2, 78, 20, 'Следы', () => guideOpenChar(ui, key, 'traces'), look)

  // The heading is narrowed by 38 to leave room for the toggle at x + w - 34. The hit area below
  // is 170 wide, so a click on the words beside the toggle switches it as well.
  heading(ui, 'Требуемые материалы', 'Только рекомендуемые Следы', x, 110, w - 38)
  domainToggle(c, x + w - 34, 107, guideRecOnly(game))
  ui.hit(x + w - 170, 106, 170, 18, () => guideRecToggle(ui))

  // A hero not yet owned who has no needs listed gets neither block, so the goal is never
  // announced as reached for them.
  if (items.needs.length) drawNeeds(ui, c, scr, items.needs, x, w)
  else if (owned) drawReached(ui, c, scr, key, x, w)
  drawScore(ui, c, key, score, x, w)
  drawSets(ui, c, scr, items, x, w)
}

/**
 * The letter shortcuts are tested before the focus, so they work from the left column and from the
 * rows alike. Only what they leave over reaches `itemKey`.
 */
export function guideTargetKey(ui: UI, scr: GuideScreen, key: Key | undefined, code: string): boolean {
  const target = scr.pages.target()
  const inward = key === 'right' || key === 'ok'
  if (code === 'KeyC') openGuideTargetPick(ui, scr)
  else if (!target) {
    // Without a target, ok opens the picker from any focus, but right does so only from the rows.
    // Right from elsewhere counts as used and opens nothing.
    if (key === 'ok' || (inward && scr.focus === 'rows')) openGuideTargetPick(ui, scr)
    return inward
  } else if (code === 'KeyR') guideRecToggle(ui)
  else if (code === 'KeyG' || code === 'KeyV') guideOpenChar(ui, target.key, code === 'KeyG' ? 'traces' : 'relics')
  else if (scr.focus === 'rows') return itemKey(ui, scr, target.items.all, key, code)
  else if (inward) {
    // Coming in from the left starts again at the first item, with the list scrolled to its top.
    Object.assign(scr, { focus: 'rows', trow: 0, tsc: { top: 0 } })
    ui.sfx('select')
  } else return false
  return true
}
