// The guild's board: three notes on cork, and one job at a time.
import type { Context } from '../../art/canvas.ts'
import { ell, rect, vgrad } from '../../art/shapes.ts'
import { extend } from '../../core/extend.ts'
import { fmt } from '../../core/format.ts'
import { t } from '../../core/language.ts'
import { hash } from '../../core/math.ts'
import { C, HGT, W } from '../../shell/constants.ts'
import { keptPage } from '../../shell/kept-page.ts'
import { UI } from '../../shell/ui.ts'
import { paragraph } from '../../shell/widgets/paragraph.ts'
import { exchangeBoard, exchangeTake } from '../../world/other-worlds/baitre/board.ts'
import type { BoardQuestDef } from '../../world/other-worlds/baitre/tables.ts'
import { stamp } from '../phone/events/rewards.ts'
import { ink } from './parts.ts'

const [NOTE, GAP] = [176, 18]
const WOOD = '#3a2414'

function drawCork(ui: UI, c: Context): void {
  const [x, y, w, h] = [ui.left + 30, 50, ui.vw - 60, HGT - 110]
  const wall = [
    [0, '#5a3a22'],
    [1, WOOD],
  ] as const
  vgrad(c, 0, HGT, wall, ui.left, ui.vw)
  rect(c, '#a8865a', x, y, w, h)
  // The count grows with the width of the cork, which keeps the density even: 220 specks at a
  // width of W - 60, twice as many on a board twice as wide.
  const specks = Math.round((220 * w) / (W - 60))
  for (let i = 0; i < specks; i++) {
    // Places come from a hash of the index and not from chance, so the specks stay put when the
    // page is painted again. The w - 2 keeps a speck two pixels wide inside the cork.
    rect(c, i % 3 ? '#9a7a4e' : '#b8966a', x + Math.floor((w - 2) * hash(i, 1, 61)), y + Math.floor(h * hash(i, 2, 61)), 2, 1)
  }
  c.strokeStyle = WOOD
  c.lineWidth = 6
  c.strokeRect(x, y, w, h)
}

function drawNote(ui: UI, c: Context, note: BoardQuestDef, x: number, chosen: boolean): void {
  const y = chosen ? 72 : 78
  const middle = x + NOTE / 2
  // No entry means that the job is free, 'done' that it is finished, and any other value, such as
  // 'go' or 'hill', that it is under way.
  const state = ui.game?.state.quests[note.id]
  rect(c, 'rgba(0,0,0,0.3)', x + 4, y + 6, NOTE, 300)
  rect(c, chosen ? '#fbf3dc' : '#efe6d0', x, y, NOTE, 300)
  if (chosen) {
    c.strokeStyle = C.brassHi
    c.lineWidth = 2
    c.strokeRect(x, y, NOTE, 300)
  }
  ell(c, 'rgba(0, 0, 0, 0.25)', middle + 2, y + 3, 5, 5)
  ell(c, '#c84a3a', middle, y, 5, 5)
  ell(c, '#f0988a', middle - 1.5, y - 1.5, 1.5, 1.5)
  ui.text('★'.repeat(note.rank), middle, y + 18, ink(12, '#a8822a', { align: 'center' }))
  paragraph(ui, note.title, middle, y + 38, 156, 99, { ...ink(14, WOOD, { bold: true, serif: true, align: 'center' }), step: 18 })
  paragraph(ui, note.text, x + 10, y + 86, 156, 99, { ...ink(11, '#4a3a2a'), step: 14 })
  rect(c, 'rgba(58, 36, 20, 0.35)', x + 10, y + 196, NOTE - 20, 1)
  const [reward, forecast] = [fmt(note.doklo), note.kpd]
  ui.text(t(`Награда: ${reward} докло`, `Reward: ${reward} doklo`), x + 10, y + 204, ink(11, WOOD, { bold: true }))
  ui.text(
    t(`Прогноз Кайскин: КПД ${forecast}%`, `Kaiskyn's forecast: ${forecast}% efficiency`),
    x + 10,
    y + 222,
    ink(10, '#6a4a8a'),
  )
  if (state) stamp(ui, middle, y + 262, state === 'done' ? 'ВЫПОЛНЕНО' : 'ВЗЯТО')
}

const board = extend(UI, {
  openUi_ksboard(): void {
    const game = this.game!
    const notes = exchangeBoard()
    // Centres the row whatever the number of notes: three take 3 * 176 + 2 * 18 = 564 pixels.
    const left = Math.round((W - NOTE * notes.length - GAP * (notes.length - 1)) / 2)

    // Closes the board and hands the scene its answer, the id of the job or null when none was
    // taken. The scene waits until finishPending runs, so each way out has to pass through here.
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
      // With no notes the index points at nothing, and Enter does nothing.
      if (!note) return
      const { id } = note
      const state = game.state.quests[id]
      // A job that already has a state is not offered to exchangeTake at all. When a free one is
      // refused, the code falls through to the last toast, which says that another job is still
      // open.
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
      this.plate(this.left + 12, 10, 'Доска заданий')
      this.closeBtn(this.right - 32, 10, () => leave(null))
      notes.forEach((note, i) => {
        const x = left + (NOTE + GAP) * i
        drawNote(this, c, note, x, i === screen.sel)
        // The area covers both positions of a note: a raised one spans 72 to 372 and a resting one
        // 78 to 378. A first click selects and a second one takes, as a stray click should not
        // commit the player.
        this.hit(x, 72, NOTE, 306, () => (i === screen.sel ? take() : select(i)))
      })
      const hints = [['←→', 'Задание'], ['Enter', 'Взять'], ['Esc', 'Назад']] as const // biome-ignore format: one row
      this.hints(hints, W / 2, HGT - 30, { align: 'center', col: C.cream })
    }
    const screen = this.push({
      name: 'guild board',
      asks: true,
      full: true,
      draw: keptPage(this, paint),
      key: (key) => {
        if (key === 'back') leave(null)
        else if (key === 'ok') take()
        else if (notes.length && (key === 'left' || key === 'right')) {
          // Adding length - 1 steps back without going negative: from 0 among three notes, left
          // gives (0 + 2) % 3 = 2. The length check above keeps the remainder from dividing by
          // zero.
          select((screen.sel + (key === 'left' ? notes.length - 1 : 1)) % notes.length)
        }
      },
    })
  },
})

type Board = typeof board
/**
 * Merges the type of the added method into UI, so other code can call it with full checking. New
 * methods in the object above are picked up without a change here.
 */
declare module '../../shell/ui.ts' {
  interface UI extends Board {}
}
