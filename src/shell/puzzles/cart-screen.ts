// The cart puzzle on the screen.
import type { Dir } from '../../world/map-def.ts'
import { C, W } from '../constants.ts'
import { isDirection } from '../keys.ts'
import { shadeStage } from '../stage.ts'
import type { UI } from '../ui.ts'
import { drawCart, drawRails } from './cart-art.ts'
import { build, nextCell, push, type RailDir, solved, startState, toggle } from './carts.ts'

/**
 * The numbers index both ARROWS and STEPS in carts.ts, so all three must keep the order up, right,
 * down, left.
 */
const DIRS: Readonly<Record<Dir, RailDir>> = { up: 0, right: 1, down: 2, left: 3 }
const ARROWS = ['▲', '▶', '▼', '◀'] as const
/** The place for the board. */
const BAND = { y: 92, h: 260 }
/** Seconds that a solved board stays on view. */
const JOY = 1.4

/** `answer` hears once whether the player solved the board. */
export function openCarts(ui: UI, id: string, answer: (solved: boolean) => void): void {
  const board = build(id)
  const { w, h, def } = board
  // A cell is at most 48 wide, less when the board would outgrow the band's height or the width
  // left beside it. Five rows alone would allow 260 / 5 = 52, so there the cap or the width
  // decides.
  const size = Math.min(48, Math.floor(Math.min((W - 200) / w, BAND.h / h)))
  const left = Math.round((W - w * size) / 2)
  const top = Math.round(BAND.y + (BAND.h - h * size) / 2)
  // `push` and `toggle` return a new state and leave the old one alone. The board from `build` is
  // cached and shared between openings, so it must not be altered here.
  let state = startState(board)
  let cursor = state.carts[0].i
  // An index into `state.carts`, not a cell. It stays valid after a push because `push` keeps the
  // order of the carts. -1 means none.
  let chosen = -1
  let moves = 0
  // Zero during play, then the seconds since the board was solved. It doubles as the flag that
  // blocks further input.
  let done = 0

  const finish = (ok: boolean): void => {
    ui.drop(screen)
    ui.sfx(ok ? 'confirm' : 'cancel')
    answer(ok)
  }
  // Leaves in two steps: the first call lets go of a chosen cart, the next one closes the puzzle
  // as unsolved.
  const back = (): void => {
    if (done) return
    if (chosen < 0) return finish(false)
    chosen = -1
    ui.sfx('cancel')
  }
  const restart = (): void => {
    if (done) return
    state = startState(board)
    chosen = -1
    moves = 0
    ui.sfx('cancel')
  }
  // Carts are looked up before switches, so a cart standing on a switch is chosen and `toggle` is
  // not asked. A square with neither is refused.
  const act = (): void => {
    const cart = state.carts.findIndex(({ i }) => i === cursor)
    if (cart >= 0) {
      chosen = chosen === cart ? -1 : cart
      return ui.sfx('select')
    }
    const turnout = board.turnouts.indexOf(cursor)
    const next = turnout < 0 ? null : toggle(board, state, turnout)
    if (!next) return ui.sfx('deny')
    state = next
    moves++
    ui.sfx('lever')
  }
  // A whole roll counts as one move, however long. On cart2 the first push right stops on the ore
  // and loads the cart, the second reaches the yellow buffer: two moves.
  const roll = (dir: RailDir): void => {
    const next = push(board, state, chosen, dir)
    if (!next) return ui.sfx('deny')
    state = next
    moves++
    cursor = state.carts[chosen].i
    ui.sfx('hit')
    if (!solved(board, state)) return
    chosen = -1
    // Any value above zero will do: it makes `done` true at once, and `tick` counts on from there.
    done = 0.001
    ui.sfx('star4')
  }
  const middle = (i: number): [number, number] => [left + ((i % w) + 0.5) * size, top + (Math.floor(i / w) + 0.5) * size]

  const screen = ui.push({
    name: 'carts',
    draw: (c) => {
      shadeStage(ui, c, 0.7, '2, 3, 10')
      ui.win(60, 40, 520, 400, { title: 'Проверка вагонеток' })
      ui.closeBtn(550, 48, () => {
        if (!done) finish(false)
      })
      ui.text(`${def.title} · день ${def.day}`, W / 2, 66, { size: 11, align: 'center', col: C.sub })
      c.fillStyle = '#2a2434'
      c.fillRect(left - 8, top - 8, w * size + 16, h * size + 16)
      ui.frameLine(left - 8, top - 8, w * size + 16, h * size + 16, '#4a4058')
      drawRails(c, board, state, left, top, size)
      // Squares without rail take clicks too: the cursor goes there and `act` refuses.
      board.cells.forEach((_, i) => {
        const [x, y] = middle(i)
        ui.hit(x - size / 2, y - size / 2, size, size, () => {
          if (done) return
          cursor = i
          act()
        })
      })
      state.carts.forEach(({ i, loaded }, k) => {
        drawCart(c, ...middle(i), size, loaded, k === chosen)
      })
      if (chosen >= 0) {
        // The ways out of its cell: a click there pushes the cart.
        for (const dir of Object.values(DIRS)) {
          // A dry run: the result is thrown away and only tells whether the cart could leave this
          // way.
          if (!push(board, state, chosen, dir)) continue
          // The arrow stands on the first cell of the roll, not where the cart will stop. A push
          // that succeeds has moved at least one cell, so `nextCell` can't give -1 here.
          const [x, y] = middle(nextCell(board, state.carts[chosen].i, dir))
          const glow = 0.7 + 0.3 * Math.sin(6 * ui.t)
          ui.text(ARROWS[dir], x, y - 8, { size: 15, align: 'center', col: `rgba(255, 236, 170, ${glow})` })
          ui.hit(x - size / 2, y - size / 2, size, size, () => roll(dir))
        }
      }
      // The frame is steady while a cart is chosen and otherwise blinks, visible about 60% of the
      // time.
      if (chosen >= 0 || Math.sin(8 * ui.t) > -0.3) {
        const [x, y] = middle(cursor).map((at) => Math.round(at - size / 2))
        ui.frameLine(x, y, size, size, C.gold)
        ui.frameLine(x + 1, y + 1, size - 2, size - 2, C.gold)
      }
      const message = done
        ? 'Все вагонетки у своих упоров!'
        : chosen >= 0
          ? 'Стрелкой толкните вагонетку по рельсам.'
          : 'Пустые вагонетки к синим упорам, гружёные к жёлтым. Руда грузит и разгружает.'
      ui.text(message, W / 2, 372, { size: 11, align: 'center', bold: done > 0, col: done ? C.gold : C.cream })
      ui.text(`Ходов: ${moves}`, W / 2, 392, { size: 11, align: 'center', col: C.sub })
      ui.button(468, 408, 98, 22, 'Сначала', restart, { size: 11 })
      ui.hints(
        [
          ['←↑→↓', 'Курсор/толчок'],
          ['Enter', 'Вагонетка/стрелка'],
          ['R', 'Сначала'],
          ['Esc', 'Выйти'],
        ],
        W / 2,
        452,
        { align: 'center' },
      )
    },
    tick: (dt) => {
      if (done) done += dt
      if (done > JOY) finish(true)
    },
    key: (key, code) => {
      if (done) return
      if (key === 'back') back()
      else if (key === 'ok' || code === 'KeyE') act()
      else if (code === 'KeyR') restart()
      else if (!isDirection(key)) return
      else if (chosen >= 0) roll(DIRS[key])
      else {
        // Rails don't matter to the cursor: it crosses empty squares and stops at the edge.
        const next = nextCell(board, cursor, DIRS[key])
        if (next < 0) return
        cursor = next
        ui.sfx('select')
      }
    },
  })
}
