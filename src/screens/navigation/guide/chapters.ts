// The guide's story section: acts, their chapter cards, and the page of one chapter.
import { type Context, crisp } from '../../../art/canvas.ts'
import { paintSoon } from '../../../art/first-sight.ts'
import { Gfx } from '../../../art/gfx.ts'
import { lookOf } from '../../../art/people/look-of.ts'
import { rect } from '../../../art/shapes.ts'
import { MISSION_CHAPTERS } from '../../../core/content/missions.ts'
import { inLang } from '../../../core/language.ts'
import { clamp } from '../../../core/math.ts'
import { C, SCROLL_W, W } from '../../../shell/constants.ts'
import { kept } from '../../../shell/kept.ts'
import { isDirection, type Key } from '../../../shell/keys.ts'
import type { UI } from '../../../shell/ui.ts'
import type { ScrollState } from '../../../shell/widgets/lists.ts'
import {
  type ChapterState,
  chapterPhoto,
  chapterState,
  type GuideAct,
  type GuideChapterPart,
} from '../../../world/guide/chapters.ts'
import { type Box, outline, PAPER, sideCard, veil, write, writeLines } from './paper.ts'
import { type GuideScreen, select, wrapped } from './screen.ts'
import { guideBox, guidePadlock } from './widgets.ts'

const PAGE = { y: 46, w: 568, wideW: 700, h: 396, rows: 10, rh: 22 }
const PHOTO = { w: 220, h: 150 }
const SHADE = 'rgba(14, 10, 4, 0.82)'

interface Page {
  sel: number
  scroll: ScrollState
}

function photoOrLock(ui: UI, c: Context, ch: string, started: boolean, { x, y, w, h }: Box, lockY: number): void {
  rect(c, PAPER.lock, x, y, w, h)
  if (started) guidePhoto(ui, c, ch, x, y, w, h)
  else guidePadlock(c, x + w / 2, y + lockY, PAPER.dull)
}

function drawCover(ui: UI, c: Context, ch: string, part: string, state: ChapterState, x: number, y: number): void {
  rect(c, '#fff', x + 14, y + 20, 228, 158)
  photoOrLock(ui, c, ch, state.started, { x: x + 18, y: y + 24, ...PHOTO }, 72)
  ui.text(part, x + 14, y + 190, { size: 11, col: C.sub })
  const place = { x: x + 14, y: y + 206, w: 228, step: 18, most: 3 }
  writeLines(ui, MISSION_CHAPTERS[ch].name, place, { size: 14, bold: true, serif: true, col: C.gold })
  ui.text(`${inLang('Миссии')}: ${state.done} / ${state.total}`, x + 14, y + 266, { size: 11 })
  if (state.finished) ui.text('Завершено', x + 14, y + 284, { size: 11, bold: true, col: C.ok })
}

/** Only what is done or under way is told. */
function drawMissions(ui: UI, c: Context, page: Page, { list, started }: ChapterState, x: number, y: number, w: number): void {
  const { rows, rh } = PAGE
  const current = started ? list.findIndex(({ done }) => !done) : -1
  const known = (i: number): boolean => list[i]?.done || i === current
  const top = ui.listTop(page.scroll, page.sel, list.length, rows)
  const barred = list.length > rows
  const rowW = barred ? w - SCROLL_W - 4 : w
  list.slice(top, top + rows).forEach(({ name, done }, j) => {
    const [i, rowY] = [top + j, y + j * rh]
    if (i === page.sel) {
      rect(c, 'rgba(242, 220, 154, 0.16)', x, rowY, rowW, rh - 2)
      ui.frameLine(x, rowY, rowW, rh - 2, C.brass)
    }
    const [mark, col] = done ? ['✓', C.ok] : i === current ? ['►', C.gold] : ['·', C.dim]
    ui.text(mark, x + 14, rowY + 4, { align: 'center', col })
    ui.text(known(i) ? ui.clip(name, rowW - 34) : '???', x + 28, rowY + 4, { col: known(i) ? C.cream : C.dim })
    ui.hit(x, rowY, rowW, rh, () => {
      page.sel = i
      ui.sfx('select')
    })
  })
  if (barred) ui.scrollBar(x + w - SCROLL_W, y, rows * rh - 2, page.scroll, list.length, rows)
  ui.wheelZone(x, y, w, rows * rh, (step) => {
    page.scroll.top = top + step
  })
  const below = y + rows * rh + 8
  rect(c, C.brass, x, below - 1, w, 1)
  const [text, col] = known(page.sel) ? [list[page.sel].desc, C.cream] : ['Эта страница путеводителя ещё не заполнена.', C.sub]
  writeLines(ui, text, { x: x + 4, y: below + 6, w: w - 8, step: 13, most: 8 }, { size: 10, col })
}

function actKey(ui: UI, scr: GuideScreen, key: Key | undefined, acts: number, cards: number): boolean {
  if (key === 'up' || key === 'down') {
    select(ui, scr, 'act', wrapped(scr.act + (key === 'up' ? -1 : 1), acts))
    scr.card = 0
  } else if (cards && (key === 'right' || key === 'ok')) {
    Object.assign(scr, { focus: 'cards', card: 0 })
    ui.sfx('select')
  } else if (key === 'ok') ui.sfx('deny')
  else return false
  return true
}

function cardKey(ui: UI, scr: GuideScreen, key: Key | undefined, parts: readonly GuideChapterPart[]): boolean {
  const { cols } = guideBox(ui).card
  if (key === 'back' || (key === 'left' && scr.card % cols === 0)) {
    scr.focus = 'list'
    ui.sfx(key === 'back' ? 'cancel' : 'select')
  } else if (isDirection(key)) {
    const to = scr.card + { left: -1, right: 1, up: -cols, down: cols }[key]
    if (parts[to]) select(ui, scr, 'card', to)
  } else if (key === 'ok') openGuideChapter(ui, parts[scr.card].ch, parts[scr.card].part)
  else return false
  return true
}

const partsOf = ({ open, parts }: GuideAct): readonly GuideChapterPart[] => (open ? parts : [])

function guideActRow(
  ui: UI,
  _c: Context,
  { title, open, finished, done, parts }: GuideAct,
  x: number,
  y: number,
  on: boolean,
): void {
  const { w, h } = guideBox(ui).act
  const laid = open && parts.length > 0
  const status = !laid ? 'Путь ещё не проложен' : finished ? 'Завершено' : `${done} / ${parts.length}`
  sideCard(ui, { x, y, w, h }, [title, status], 38, on, laid)
}

function guideCard(
  ui: UI,
  c: Context,
  { ch, part, name, started, finished, done, total }: GuideChapterPart,
  x: number,
  y: number,
  on: boolean,
): void {
  const { w, h } = guideBox(ui).card
  rect(c, PAPER.shadow, x + 1, y + 1, w + 4, h + 4)
  rect(c, '#fff', x - 2, y - 2, w + 4, h + 4)
  photoOrLock(ui, c, ch, started, { x, y, w, h }, 26)
  if (started && !finished) {
    rect(c, 'rgba(0, 0, 0, 0.35)', x, y, w, h)
    ui.text(`${done}/${total}`, x + w - 5, y + 4, { size: 10, bold: true, align: 'right', col: C.gold })
  }
  rect(c, SHADE, x, y + 50, 64, 15)
  write(ui, part, x + 5, y + 52, { size: 11, bold: true, col: '#fff' })
  rect(c, SHADE, x, y + 66, w, 30)
  rect(c, C.gold, x, y + 66, w, 1)
  rect(c, C.gold, x, y + 66, 1, 30)
  ui.diamond(x + 10, y + 81, 3, C.gold)
  const place = { x: x + 20, y: y + 69, w: w - 26, step: 12, most: 2 }
  writeLines(ui, name, place, { size: 10, col: started ? '#fff' : PAPER.dull })
  if (on) outline(c, { x, y, w, h }, C.brass, 3, 3.5)
}

function guidePhoto(ui: UI, c: Context, ch: string, x: number, y: number, w: number, h: number): void {
  const game = ui.game!
  const { bg, cast } = chapterPhoto(ch)
  const backdrop = paintSoon(() => Gfx.bgCanvas(bg, w, h))
  if (!backdrop) return
  c.save()
  c.beginPath()
  c.rect(x, y, w, h)
  c.clip()
  c.drawImage(backdrop, x, y)
  crisp(c, () => {
    cast.forEach((who, k) => {
      const left = x + w / 2 - 16 + (k - (cast.length - 1) / 2) * 30
      paintSoon(() => Gfx.drawSprite(c, lookOf(who, game), 'down', 0, left, y + h / 2 - 6))
    })
  })
  c.restore()
}

function openGuideChapter(ui: UI, ch: string, part: string): void {
  const state = kept(ui, () => chapterState(ui.game!, ch))
  const page = ui.push({
    name: 'guide chapter',
    still: true,
    scroll: { top: 0 },
    draw: (c): void => {
      const w = ui.wide() ? PAGE.wideW : PAGE.w
      const [x, y] = [(W - w) / 2, PAGE.y]
      veil(ui, 0.55)
      ui.win(x, y, w, PAGE.h, { title: MISSION_CHAPTERS[ch].label, alpha: 1 })
      drawCover(ui, c, ch, part, state(), x, y)
      drawMissions(ui, c, page, state(), x + 258, y + 20, w - 274)
      ui.button(x + 14, y + PAGE.h - 38, 100, 24, 'Назад', () => ui.pop())
      ui.hints(
        [
          ['↑↓', 'Миссия'],
          ['Esc', 'Назад'],
        ],
        W / 2,
        y + PAGE.h + 6,
        { align: 'center' },
      )
    },
    key: (key): void => {
      if (key === 'ok' || key === 'back') ui.pop()
      else ui.listNav(page, key, state().total)
    },
  })
}

export function guideGrobrax(ui: UI, c: Context, scr: GuideScreen): void {
  const { act, card, body } = guideBox(ui)
  const acts = scr.pages.acts()
  scr.act = clamp(scr.act, 0, acts.length - 1)
  acts.forEach((view, i) => {
    const y = act.y + i * (act.h + act.gap)
    guideActRow(ui, c, view, act.x, y, i === scr.act)
    ui.hit(act.x, y, act.w, act.h, () => {
      if (select(ui, scr, 'act', i)) scr.card = 0
      scr.focus = 'list'
    })
  })
  const parts = partsOf(acts[scr.act])
  if (!parts.length) {
    const x = Math.round((card.x + body.x + body.w - 16) / 2)
    const text = 'Rudazara ещё не прокладывал сюда путь. Глава появится, когда Освоение дойдёт до этого мира.'
    writeLines(ui, text, { x, y: body.y + 150, w: 280, step: 16 }, { size: 11, align: 'center', col: PAPER.sub })
    return
  }
  scr.card = clamp(scr.card, 0, parts.length - 1)
  parts.forEach((part, i) => {
    const x = card.x + (i % card.cols) * (card.w + card.gx)
    const y = card.y + Math.floor(i / card.cols) * (card.h + card.gy)
    const focused = scr.focus === 'cards' && i === scr.card
    guideCard(ui, c, part, x, y, focused)
    ui.hit(x, y, card.w, card.h, () => {
      if (focused) return openGuideChapter(ui, part.ch, part.part)
      Object.assign(scr, { focus: 'cards', card: i })
      ui.sfx('select')
    })
  })
}

export function guideGrobraxKey(ui: UI, scr: GuideScreen, key: Key | undefined): boolean {
  const acts = scr.pages.acts()
  const parts = partsOf(acts[scr.act])
  return scr.focus === 'cards' ? cardKey(ui, scr, key, parts) : actKey(ui, scr, key, acts.length, parts.length)
}
