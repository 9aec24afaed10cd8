// The magnetic flow puzzle on the screen.
import type { Context } from '../../art/canvas.ts'
import { clamp } from '../../core/math.ts'
import type { Dir } from '../../world/map-def.ts'
import { C, W } from '../constants.ts'
import { isDirection } from '../keys.ts'
import { shadeStage } from '../stage.ts'
import { still } from '../still.ts'
import type { UI } from '../ui.ts'
import { build, type FlowState, flow, rot, startTurns } from './flow.ts'
import { drawConduits, drawDevice, drawPlate, SIDE, toward } from './flow-art.ts'
import type { FlowNode } from './flow-levels.ts'
import { FIELD, GROUND, switchboard } from './ground.ts'

/** From the middle of a module to its corners, at the most. */
const CORNER = 42
/** From the field's edge to the middle of a device. */
const DEVICE = 36
/** Seconds that a solved board stays on view. */
const JOY = 1.4

const VECTORS: Readonly<Record<Dir, readonly [number, number]>> = {
  up: [0, -1],
  down: [0, 1],
  left: [-1, 0],
  right: [1, 0],
}

/** `answer` hears once whether the player solved the board. */
export function openMagflow(ui: UI, id: string, answer: (solved: boolean) => void): void {
  const board = build(id)
  const { def, cells } = board
  const { cols, rows, src, dst } = def
  /** As large as the field allows, with room for the devices at its sides. */
  const corner = Math.floor(
    Math.min(CORNER, (FIELD.h - 16) / ((2 * rows + 1) * SIDE), (FIELD.w - 4 * DEVICE) / (1.5 * cols + 0.5)),
  )
  const side = SIDE * corner
  const x0 = W / 2 - ((cols - 1) * 1.5 * corner) / 2
  const y0 = FIELD.y + FIELD.h / 2 - (rows - 0.5) * side
  const spots = cells.map(
    ({ c, r }) => [Math.round(x0 + 1.5 * corner * c), Math.round(y0 + 2 * side * r + (c % 2 ? side : 0))] as const,
  )
  const spotOf = ([c, r]: FlowNode): readonly [number, number] => spots[board.at(c, r)]
  const turns = startTurns(board)
  /** What is left of each module's last turn, in sides. */
  const spin = cells.map(() => 0)
  let state: FlowState = flow(board, turns)
  let cursor = board.at(src[0], src[1])
  let done = 0

  const finish = (ok: boolean): void => {
    ui.drop(screen)
    ui.sfx(ok ? 'confirm' : 'cancel')
    answer(ok)
  }
  const turn = (i: number, by: 1 | -1): void => {
    cursor = i
    if (done || cells[i].fixed) return ui.sfx('deny')
    turns[i] = (turns[i] - by + 6) % 6
    spin[i] = -by
    ui.sfx('select')
    state = flow(board, turns)
    if (!state.done) return
    done = 0.001
    ui.sfx('star4')
  }
  const move = (way: Dir): void => {
    const [vx, vy] = VECTORS[way]
    const [fromX, fromY] = spots[cursor]
    let best = { score: Number.POSITIVE_INFINITY, i: -1 }
    spots.forEach(([x, y], i) => {
      const along = (x - fromX) * vx + (y - fromY) * vy
      const score = along + 1.6 * Math.abs((x - fromX) * vy - (y - fromY) * vx)
      if (along > 4 && score < best.score) best = { score, i }
    })
    if (best.i < 0) return
    cursor = best.i
    ui.sfx('select')
  }

  /** A device stands level with its module, as far as the field allows. */
  const connect = (c: Context, node: FlowNode, kind: 'source' | 'lamp', lit: boolean): void => {
    const [x, y] = spotOf(node)
    const [fromX, fromY] = toward(x, y, node[2], side - 2)
    const way = fromX < x ? -1 : 1
    const end = W / 2 + way * (FIELD.w / 2 - DEVICE)
    const level = Math.round(clamp(toward(x, y, node[2], 1.6 * side)[1], FIELD.y + DEVICE, FIELD.y + FIELD.h - DEVICE))
    const bend = fromX + way * Math.max(8, Math.abs(level - fromY))
    drawDevice(c, end, level, [fromX, fromY, bend, level, end, level], kind, lit)
  }
  const drawGround = (c: Context): void => {
    switchboard(c)
    connect(c, src, 'source', true)
    for (const [k, node] of dst.entries()) connect(c, node, 'lamp', state.reached[k])
    for (const [i, [x, y]] of spots.entries()) drawPlate(c, x, y, corner, cells[i].fixed, false)
  }

  const drawModule = (c: Context, i: number): void => {
    const { mask, fixed } = cells[i]
    const [x, y] = spots[i]
    if (i === cursor) drawPlate(c, x, y, corner, fixed, true)
    const lit = state.lit.has(i) && !(done && Math.sin(12 * ui.t) < -0.4)
    drawConduits(c, x, y, corner, rot(mask, -turns[i]), lit, (spin[i] * Math.PI) / 3)
  }

  const screen = ui.push({
    name: 'magflow',
    still: true,
    toastFoot: 478,
    draw: (c) => {
      shadeStage(ui, c, 0.7, '2, 3, 10')
      ui.win(60, 40, 520, 400, { title: def.title })
      ui.closeBtn(550, 48, () => {
        if (!done) finish(false)
      })
      ui.text(def.place, W / 2, 66, { size: 11, align: 'center', col: C.sub })
      still(ui, c, `${id} ${state.reached}`, GROUND, drawGround)
      ui.frameLine(FIELD.x, FIELD.y, FIELD.w, FIELD.h, '#3a4a80')
      spots.forEach(([x, y], i) => {
        drawModule(c, i)
        ui.hit(x - side, y - side, 2 * side, 2 * side, (button) => turn(i, button === 2 ? -1 : 1))
      })
      if (done) ui.text('Ток подан!', W / 2, 378, { bold: true, align: 'center', col: C.gold })
      else ui.text('Поверните модули, чтобы ток дошёл от узла питания до цепи.', W / 2, 378, { align: 'center' })
      if (def.fixed) {
        ui.text('Модули в красной рамке не поворачиваются.', W / 2, 398, { size: 11, align: 'center', col: C.bad })
      }
      ui.hints(
        [
          ['←↑→↓', 'Модуль'],
          ['Enter', 'Повернуть'],
          ['Q', 'Обратно'],
          ['Esc', 'Выйти'],
        ],
        W / 2,
        452,
        { align: 'center' },
      )
    },
    tick: (dt) => {
      spin.forEach((left, i) => {
        spin[i] = Math.sign(left) * Math.max(0, Math.abs(left) - 6 * dt)
      })
      if (done) done += dt
      if (done > JOY) finish(true)
    },
    key: (key, code) => {
      if (done) return
      if (key === 'back') finish(false)
      else if (key === 'ok' || code === 'KeyE') turn(cursor, 1)
      else if (code === 'KeyQ') turn(cursor, -1)
      else if (isDirection(key)) move(key)
    },
  })
}
