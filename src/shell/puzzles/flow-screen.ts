// The magnetic flow puzzle on the screen.
import type { Context } from '../../art/canvas.ts'
import type { Dir } from '../../world/map-def.ts'
import { C, W } from '../constants.ts'
import { isDirection } from '../keys.ts'
import { shadeStage } from '../stage.ts'
import type { UI } from '../ui.ts'
import { build, type FlowState, flow, rot, startTurns } from './flow.ts'
import type { FlowNode } from './flow-levels.ts'

/** From the middle of a module to its corners, and to the middle of a side. */
const CORNER = 28
/**
 * About 24.2, so modules in one column stand 48.5 apart.
 */
const SIDE = (CORNER * Math.sqrt(3)) / 2
/** Seconds that a solved board stays on view. */
const JOY = 1.4

const VECTORS: Readonly<Record<Dir, readonly [number, number]>> = {
  up: [0, -1],
  down: [0, 1],
  left: [-1, 0],
  right: [1, 0],
}

/** The point in the direction of a side, `reach` times as far as its middle. */
function toward(x: number, y: number, side: number, reach: number): [number, number] {
  // Side 0 points straight up. As y grows downwards, each further side lies 60 degrees clockwise:
  // side 1 is at -30 degrees, to the upper right.
  const angle = (-90 + 60 * side) * (Math.PI / 180)
  return [x + Math.cos(angle) * reach * SIDE, y + Math.sin(angle) * reach * SIDE]
}

/**
 * Only lays the path; the caller fills and strokes it. The first corner points right, which gives
 * a flat top and bottom.
 */
function hexagon(c: Context, x: number, y: number, r: number): void {
  c.beginPath()
  for (let i = 0; i < 6; i++) c.lineTo(x + r * Math.cos((i * Math.PI) / 3), y + r * Math.sin((i * Math.PI) / 3))
  c.closePath()
}

/** A node beside the board: where the power comes from, or a circuit that waits for it. */
function drawNode(c: Context, x: number, y: number, side: number, wire: string, core: string): void {
  const [fromX, fromY] = toward(x, y, side, 1)
  const [toX, toY] = toward(x, y, side, 1.55)
  c.strokeStyle = wire
  c.lineWidth = 6
  c.beginPath()
  c.moveTo(fromX, fromY)
  c.lineTo(toX, toY)
  c.stroke()
  const glow = c.createRadialGradient(toX, toY, 4, toX, toY, 18)
  // Two hex digits of opacity are appended, so `core` has to be a colour of the form #rrggbb.
  glow.addColorStop(0, `${core}99`)
  glow.addColorStop(1, `${core}00`)
  c.fillStyle = glow
  c.fillRect(toX - 18, toY - 18, 36, 36)
  c.beginPath()
  c.arc(toX, toY, 8, 0, Math.PI * 2)
  c.fillStyle = core
  c.fill()
  c.strokeStyle = '#e8ecf8'
  c.lineWidth = 2
  c.stroke()
}

/** `answer` hears once whether the player solved the board. */
export function openMagflow(ui: UI, id: string, answer: (solved: boolean) => void): void {
  const board = build(id)
  const { def, cells } = board
  const { cols, rows, src, dst } = def
  // Columns are 1.5 × 28 = 42 apart. Five of them span 168 between the outer middles, so the first
  // stands 84 left of the centre.
  const x0 = W / 2 - ((cols - 1) * 1.5 * CORNER) / 2
  // The extra SIDE in the height is for the odd columns, which hang half a cell lower; the last
  // one leads from the top edge to the middle of the first row. Three rows are about 170 high,
  // which puts y0 near 181.
  const y0 = 92 + (300 - (rows * 2 * SIDE + SIDE)) / 2 + SIDE
  const spots = cells.map(({ c, r }) => [x0 + 1.5 * CORNER * c, y0 + 2 * SIDE * r + (c % 2 ? SIDE : 0)] as const)
  const spotOf = ([c, r]: FlowNode): readonly [number, number] => spots[board.at(c, r)]
  // A fresh array that `turn` changes in place, while the cached board stays as built. It counts
  // sides anticlockwise from the solved layout, where 0 shows the mask itself.
  const turns = startTurns(board)
  /** How far each module is drawn past its place after a turn, in sides. */
  const spin = cells.map(() => 0)
  let state: FlowState = flow(board, turns)
  let cursor = board.at(src[0], src[1])
  let done = 0

  const finish = (ok: boolean): void => {
    ui.drop(screen)
    ui.sfx(ok ? 'confirm' : 'cancel')
    answer(ok)
  }
  // A clockwise turn lowers the count: from 0 it goes to 5, and five sides anticlockwise look the
  // same as one clockwise. The cursor moves before the refusal, so a click on a fixed module still
  // selects it.
  const turn = (i: number, by: 1 | -1): void => {
    cursor = i
    if (done || cells[i].fixed) return ui.sfx('deny')
    turns[i] = (turns[i] - by + 6) % 6
    spin[i] = by
    ui.sfx('select')
    state = flow(board, turns)
    // `flow` asks only whether each circuit has current, so a way other than the one in the level
    // data also wins.
    if (!state.done) return
    done = 0.001
    ui.sfx('star4')
  }
  // Takes the module with the lowest score: the distance along the arrow plus 1.6 times the
  // distance to the side of it. Going right, the next column scores 42 + 1.6 × 24.2 ≈ 81 and the
  // same row two columns on scores 84, so the cursor doesn't skip a column. The demand for more
  // than 4 along the arrow rules out the module itself and those level with it.
  const move = (way: Dir): void => {
    const [vx, vy] = VECTORS[way]
    const [fromX, fromY] = spots[cursor]
    let best = { score: Number.POSITIVE_INFINITY, i: -1 }
    spots.forEach(([x, y], i) => {
      const along = (x - fromX) * vx + (y - fromY) * vy
      const score = along + 1.6 * Math.abs((x - fromX) * vy - (y - fromY) * vx)
      // Neighbours that are equally near differ by rounding alone: the earlier one is taken.
      if (along > 4 && score < best.score - 1e-6) best = { score, i }
    })
    if (best.i < 0) return
    cursor = best.i
    ui.sfx('select')
  }

  const drawModule = (c: Context, i: number): void => {
    const { mask, fixed } = cells[i]
    const [x, y] = spots[i]
    const on = i === cursor
    hexagon(c, x, y, CORNER - 2)
    c.fillStyle = on ? '#2c3a72' : '#141b3c'
    c.fill()
    c.strokeStyle = fixed ? '#d84a4a' : on ? '#ffe9b0' : '#3a4a80'
    c.lineWidth = fixed ? 3 : 2
    c.stroke()
    const gold = done && Math.sin(12 * ui.t) > 0 ? '#fff0a8' : '#ffc940'
    const arm = state.lit.has(i) ? gold : '#7884a8'
    c.save()
    c.translate(x, y)
    c.rotate((spin[i] * Math.PI) / 3)
    c.lineCap = 'round'
    // All arms are stroked dark and wide first, then narrower in colour, which leaves a dark rim
    // of 2 on both sides. Doing both strokes arm by arm would let a later rim cut across an
    // earlier arm.
    for (const [width, col] of [
      [9, '#05070f'],
      [5, arm],
    ] as const) {
      c.strokeStyle = col
      c.lineWidth = width
      c.beginPath()
      for (let side = 0; side < 6; side++) {
        // The same turn as in `flow`, so the picture agrees with where the current runs. With arms
        // to sides 0 and 1 and a count of 1, the arms show at sides 5 and 0.
        if (!(rot(mask, -turns[i]) & (1 << side))) continue
        c.moveTo(0, 0)
        c.lineTo(...toward(0, 0, side, 1))
      }
      c.stroke()
    }
    c.restore()
    c.beginPath()
    c.arc(x, y, 4, 0, Math.PI * 2)
    c.fillStyle = '#e8ecf8'
    c.fill()
  }

  const screen = ui.push({
    name: 'magflow',
    draw: (c) => {
      shadeStage(ui, c, 0.7, '2, 3, 10')
      ui.win(60, 40, 520, 400, { title: def.title })
      ui.closeBtn(550, 48, () => {
        if (!done) finish(false)
      })
      ui.text(def.place, W / 2, 66, { size: 11, align: 'center', col: C.sub })
      c.fillStyle = '#070b1e'
      c.fillRect(80, 84, 480, 312)
      ui.frameLine(80, 84, 480, 312, '#2c376c')
      // Nodes come before the modules. Their halo starts about 37.6 from the module's middle and
      // reaches 18 back, past the module's edge, and the module then covers that part.
      drawNode(c, ...spotOf(src), src[2], '#ffc940', '#ff9a3c')
      dst.forEach((node, k) => {
        const lit = state.reached[k]
        drawNode(c, ...spotOf(node), node[2], lit ? '#ffc940' : '#3a4468', lit ? '#fff2a8' : '#1a2040')
      })
      spots.forEach(([x, y], i) => {
        drawModule(c, i)
        // Button 2 turns anticlockwise, as Q does; other buttons turn clockwise.
        ui.hit(x - SIDE, y - SIDE, 2 * SIDE, 2 * SIDE, (button) => turn(i, button === 2 ? -1 : 1))
      })
      if (done) ui.text('Ток подан!', W / 2, 402, { bold: true, align: 'center', col: C.gold })
      else ui.text('Поверните модули, чтобы ток дошёл от узла питания до цепи.', W / 2, 402, { align: 'center' })
      if (def.fixed) {
        ui.text('Модули в красной рамке не поворачиваются.', W / 2, 418, { size: 10, align: 'center', col: C.bad })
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
        spin[i] = Math.max(0, left - 6 * dt)
      })
      if (done) done += dt
      if (done > JOY) finish(true)
    },
    key: (key, code) => {
      // Once the board is solved, keys do nothing until `tick` closes the screen. The close button
      // has the same check, so `answer` isn't called with false during that time.
      if (done) return
      if (key === 'back') finish(false)
      else if (key === 'ok' || code === 'KeyE') turn(cursor, 1)
      else if (code === 'KeyQ') turn(cursor, -1)
      else if (isDirection(key)) move(key)
    },
  })
}
