// The guild's board: three notes on cork, and one job at a time.
import type { Context } from '../../art/canvas.ts'
import { paintSoon } from '../../art/first-sight.ts'
import { Gfx } from '../../art/gfx.ts'
import { ell, rect } from '../../art/shapes.ts'
import { ENEMIES } from '../../core/content/foes.ts'
import { extend } from '../../core/extend.ts'
import { fmt } from '../../core/format.ts'
import { t } from '../../core/language.ts'
import { hash } from '../../core/math.ts'
import { C, HGT, W } from '../../shell/constants.ts'
import { keptPage } from '../../shell/kept-page.ts'
import { drawSheet } from '../../shell/menu/sheets.ts'
import { UI } from '../../shell/ui.ts'
import type { Hint } from '../../shell/widgets/marks.ts'
import { paragraph } from '../../shell/widgets/paragraph.ts'
import { exchangeBoard, exchangeTake } from '../../world/regions/baitre/board.ts'
import type { BoardQuestDef } from '../../world/regions/baitre/tables.ts'
import { stamp } from '../phone/events/rewards.ts'
import { drawCastle, drawGrass, drawHills, drawSky } from './header.ts'
import { ink, sheetOn } from './parts.ts'

/** As high as the longest text on it. */
const [NOTE, GAP, HIGH] = [182, 16, 316]
/** Where the notes hang. */
const TOP = 66
const PICTURE = { w: NOTE - 24, h: 96 }
const WOOD = '#3a2414'

const PAPERS = [sheetOn('worn'), sheetOn()]
/** Under its picture a paper is creased, and not under the text. */
const CREASE = [70, 1000] as const

/** What a job is about, drawn by somebody who has been there. */
const PICTURES: Readonly<Record<string, ((c: Context, w: number, h: number) => void) | undefined>> = {
  ax_meadow(c, w, h) {
    drawGrass(c, w, h - 40, h)
    for (const [x, up, size] of [[34, 22, 36], [122, 24, 32], [78, 4, 68]]) Gfx.drawEnemy(c, ENEMIES.ks_toad, x, h - up, size) // biome-ignore format: the toads
  },
  ax_fort(c, w, h) {
    drawGrass(c, w, h - 22, h)
    c.save()
    c.translate(w / 2, h - 6)
    c.scale(1.5, 1.5)
    drawCastle(c, 0, 0)
    c.restore()
    for (const [x, y, r] of [[112, 32, 11], [126, 22, 14], [143, 14, 12]]) ell(c, 'rgba(70, 60, 66, 0.72)', x, y, r, 0.8 * r) // biome-ignore format: the smoke
  },
  ax_lake(c, w, h) {
    drawGrass(c, w, h - 44, h)
    ell(c, '#3f8ec4', w / 2, h - 14, 0.56 * w, 25)
    for (let i = 0; i < 14; i++)
      rect(c, '#9ad2ee', 6 + Math.floor((w - 20) * hash(i, 1)), h - 26 + Math.floor(24 * hash(i, 2)), 9, 1)
    Gfx.drawEnemy(c, ENEMIES.ks_gator, w / 2, h - 2, 92)
  },
}

function drawPicture(c: Context, { map }: BoardQuestDef, x: number, y: number, state: string | undefined): void {
  const { w, h } = PICTURE
  rect(c, WOOD, x - 1, y - 1, w + 2, h + 2)
  c.save()
  c.beginPath()
  c.rect(x, y, w, h)
  c.clip()
  c.translate(x, y)
  drawSky(c, 0, 0, w, h)
  drawHills(c, 0, 0, w, h - 8)
  paintSoon(() => PICTURES[map]?.(c, w, h))
  // Cheap colours on cheap paper.
  rect(c, `rgba(226, 211, 172, ${state ? 0.6 : 0.14})`, 0, 0, w, h)
  c.restore()
}

function drawCork(ui: UI, c: Context): void {
  const [x, y, w, h] = [ui.left + 18, 44, ui.vw - 36, HGT - 98]
  for (let plank = 0; plank < 8; plank++) {
    const top = 60 * plank
    rect(c, ['#6e4a2a', '#664426', '#75502e'][plank % 3]!, ui.left, top, ui.vw, 60)
    for (let i = 0; i < 60; i++) {
      const along = ui.left - 40 + (ui.vw + 40) * hash(plank, i)
      rect(
        c,
        i % 2 ? 'rgba(40, 20, 6, 0.2)' : 'rgba(255, 220, 160, 0.07)',
        along,
        top + 3 + Math.floor(54 * hash(i, plank, 2)),
        90,
        1,
      )
    }
    rect(c, '#2a180c', ui.left, top, ui.vw, 2)
  }
  rect(c, 'rgba(0, 0, 0, 0.35)', x - 3, y + 2, w + 10, h + 8)
  rect(c, '#a8865a', x, y, w, h)
  const specks = Math.round((1400 * w) / W)
  for (let i = 0; i < specks; i++) {
    const tone = ['#9a7a4e', '#b8966a', '#8a6a42'][i % 3]!
    rect(c, tone, x + Math.floor((w - 3) * hash(i, 1, 61)), y + Math.floor(h * hash(i, 2, 61)), 1 + (i % 3), 1)
  }
  const lamp = c.createRadialGradient(W / 2, 60, 60, W / 2, 180, 0.62 * w)
  lamp.addColorStop(0, 'rgba(255, 226, 160, 0.32)')
  lamp.addColorStop(1, 'rgba(50, 24, 8, 0.5)')
  c.fillStyle = lamp
  c.fillRect(x, y, w, h)
  for (const [i, tone] of ['#2a180c', '#7a5230', '#5a3a20', '#5a3a20', '#5a3a20', '#3a2414'].entries()) {
    ui.frameLine(x - i + 2, y - i + 2, w + 2 * i - 4, h + 2 * i - 4, tone)
  }
}

/** What else hangs there when there is room at the sides. */
const SCRAPS = (
  [
    ['mugs', -80, 84],
    ['gnat', -70, 214],
    ['bed', 636, 112],
    ['fire', 628, 248],
  ] as const
).map(([sketch, x, y]) => ({ x, y, sheet: { ...sheetOn('worn'), sketch: [sketch] } }))

function drawScraps(c: Context): void {
  for (const { x, y, sheet } of SCRAPS) {
    drawSheet(c, sheet, { x, y, w: 86, h: 84 }, 12, [0, 1000])
    drawPin(c, x + 43, y + 4)
  }
}

function drawPin(c: Context, x: number, y: number): void {
  ell(c, 'rgba(0, 0, 0, 0.3)', x + 2, y + 3, 6, 5)
  ell(c, '#c84a3a', x, y, 6, 6)
  ell(c, '#f0988a', x - 2, y - 2, 2, 2)
}

function drawNote(ui: UI, c: Context, note: BoardQuestDef, i: number, x: number, chosen: boolean): void {
  const y = chosen ? TOP - 6 : TOP
  const middle = x + NOTE / 2
  const state = ui.game?.state.quests[note.id]
  const paper = PAPERS[i % PAPERS.length]!
  if (!paintSoon(() => [drawSheet(c, paper, { x, y, w: NOTE, h: HIGH }, undefined, CREASE)])) return
  if (chosen) {
    ui.frameLine(x - 2, y - 2, NOTE + 4, HIGH + 4, C.brassHi)
    ui.frameLine(x - 1, y - 1, NOTE + 2, HIGH + 2, C.brassHi)
  }
  drawPicture(c, note, x + 12, y + 16, state)
  drawPin(c, middle, y + 5)
  let at = y + 16 + PICTURE.h + 8
  ui.text('★'.repeat(note.rank), middle, at, ink(13, '#a8741a', { align: 'center' }))
  at = paragraph(ui, note.title, middle, at + 17, NOTE - 20, 2, {
    ...ink(15, WOOD, { bold: true, serif: true, align: 'center' }),
    step: 17,
  })
  paragraph(ui, note.text, x + 12, at + 6, NOTE - 24, 99, { ...ink(11, '#4a3a2a'), step: 14 })
  const foot = y + HIGH - 46
  rect(c, 'rgba(58, 36, 20, 0.4)', x + 12, foot, NOTE - 24, 1)
  const [reward, forecast] = [fmt(note.doklo), note.kpd]
  ui.text(t(`Награда: ${reward} докло`, `Reward: ${reward} doklo`), x + 12, foot + 7, ink(12, WOOD, { bold: true }))
  ui.text(
    t(`Прогноз Кайскин: КПД ${forecast}%`, `Kaiskyn's forecast: ${forecast}% efficiency`),
    x + 12,
    foot + 25,
    ink(10, '#6a4a8a'),
  )
  if (state) stamp(ui, middle, y + 16 + PICTURE.h - 20, state === 'done' ? 'ВЫПОЛНЕНО' : 'ВЗЯТО')
}

const board = extend(UI, {
  openUi_ksboard(): void {
    const game = this.game!
    const notes = exchangeBoard()
    const left = Math.round((W - NOTE * notes.length - GAP * (notes.length - 1)) / 2)

    const leave = (taken: string | null): void => {
      this.drop(screen)
      this.finishPending(taken)
    }
    const select = (i: number): void => {
      screen.sel = i
      this.sfx('select')
    }
    const take = (): void => {
      const note = notes[screen.sel]
      if (!note) return
      const { id } = note
      const state = game.state.quests[id]
      if (!state && exchangeTake(game, id)) {
        this.sfx('confirm')
        leave(id)
        return
      }
      this.sfx('deny')
      if (state === 'done') this.toast('Это задание уже выполнено.')
      else this.toast(state ? 'Это задание уже взято.' : 'Сначала закончите взятое задание.')
    }

    const paint = (c: Context): void => {
      drawCork(this, c)
      if (this.wide()) drawScraps(c)
      this.plate(this.left + 12, 10, 'Доска заданий')
      this.closeBtn(this.right - 32, 10, () => leave(null))
      notes.forEach((note, i) => {
        const x = left + (NOTE + GAP) * i
        drawNote(this, c, note, i, x, i === screen.sel)
        this.hit(x, TOP - 6, NOTE, HIGH + 6, () => (i === screen.sel ? take() : select(i)))
      })
      const free = !game.state.quests[notes[screen.sel]?.id ?? '']
      const hints: Hint[] = [['←→', 'Задание'], ...(free ? [['Enter', 'Взять'] as Hint] : []), ['Esc', 'Назад']]
      this.hints(hints, W / 2, HGT - 30, { align: 'center', col: C.cream })
    }
    const screen = this.push({
      name: 'guild board',
      full: true,
      draw: keptPage(this, paint),
      key: (key) => {
        if (key === 'back') leave(null)
        else if (key === 'ok') take()
        else if (notes.length && (key === 'left' || key === 'right')) {
          select((screen.sel + (key === 'left' ? notes.length - 1 : 1)) % notes.length)
        }
      },
    })
  },
})

type Board = typeof board
declare module '../../shell/ui.ts' {
  interface UI extends Board {}
}
