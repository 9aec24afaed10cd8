// The moving pictures of the tutorial.

import type { Context } from '../../../art/canvas.ts'
import { inTurn } from '../../../art/first-sight.ts'
import { Gfx } from '../../../art/gfx.ts'
import { lookOf } from '../../../art/people/look-of.ts'
import { rect } from '../../../art/shapes.ts'
import { ENEMIES } from '../../../core/content/foes.ts'
import { fmt } from '../../../core/format.ts'

import { C } from '../../../shell/constants.ts'
import type { UI } from '../../../shell/ui.ts'
import { drelmCyclePlate, drelmPanel } from './battle/hud.ts'
import { TALE } from './marks.ts'

/**
 * Draws the illustrations of the tutorial, one function per page, chosen by page number in
 * drelmTutScene. Each is placed by the corner x, y it receives, and only the first moves with the
 * time. They borrow the real foes, portraits and battle panels, but the scores and panel figures
 * are fixed samples. The foes are copies made once on loading, so the ghost flag doesn't touch the
 * shared definitions in ENEMIES.
 */
const LINE = ['beetle', 'spider', 'votroth', 'reaver', 'distorter'].map((id) => ({ ...ENEMIES[id], drelmGhost: true }))
/** A foe falls and is replaced once in so many seconds. */
const LOOP = 2.4
/**
 * The second picture shows four turns, the first two of them heroes; its plate position below
 * relies on that split.
 */
const TURNS = { size: 32, step: 38, heroes: 2 }
/** The points of a stage that three stars were given for. */
const SCORES = [22_600, 37_560] as const

type Picture = (ui: UI, c: Context, x: number, y: number, time: number) => void

const replaced: Picture = (ui, c, x, y, time) => {
  const loop = time % LOOP
  LINE.forEach((foe, i) => {
    const at = x + 54 + 88 * i
    rect(c, TALE.blue, at - 34, y + 125, 68, 3)
    // Only the middle foe is replaced. Its drelmIn climbs from 0 to 1 in the first half second of
    // each loop, so 0.25 s gives 0.5, and then stays at 1 until the loop restarts.
    const shown = i === 2 ? { ...foe, drelmIn: Math.min(1, 2 * loop) } : foe
    // inTurn is given the lasting object from LINE, not `shown`, which is a new copy at each
    // drawing. Adding i to the time keeps the five from moving in step.
    inTurn(foe, 'ghost', () => Gfx.drawEnemy(c, shown, at, y + 124, 84, { t: time + i }), true)
  })
  const style = { size: 14, bold: true, align: 'center', col: TALE.gold } as const
  // The points show for the first 1.2 s and rise 16 pixels a second, from y + 30 to about y + 11.
  // Their x + 230 is the middle foe's own place, 54 + 88 * 2.
  if (loop < 1.2) ui.text('+500', x + 230, y + 30 - 16 * loop, style)
  ui.text('Новый враг встаёт на место павшего', x + 230, y + 140, { size: 11, align: 'center', col: C.sub })
}

const counted: Picture = (ui, c, x, y) => {
  const { size, step, heroes } = TURNS
  const { party } = ui.game!.state
  // Heroes and foes become painters of the same shape, so one loop can draw the mixed queue. A
  // party of one gives one ally, and another foe fills the queue.
  const allies = party.slice(0, heroes).map((key) => (at: number, top: number): void => {
    rect(c, '#2a4a9a', at, top, size, size)
    Gfx.drawPortrait(c, lookOf(ui.game!.kitOf(key), ui.game), at, top, size)
  })
  const foes = LINE.map(
    (foe) =>
      (at: number, top: number): void =>
        Gfx.foeIcon(c, foe, at, top, size, { border: false }),
  )
  const left = x + 80
  // Drawn first, so the portraits cover it and it shows only between them.
  rect(c, 'rgba(242, 220, 154, 0.45)', left + size / 2 - 1, y + 4, 2, 4 * step)
  ;[...allies, ...foes].slice(0, 4).forEach((paint, i) => {
    const top = y + 2 + step * i
    rect(c, '#000', left - 2, top - 2, size + 4, size + 4)
    paint(left, top)
    ui.frameLine(left - 1, top - 1, size + 2, size + 2, i < allies.length ? '#6a8ad8' : '#d86a6a')
  })
  // Comes to y + 70. The second portrait ends at y + 72 and the third starts at y + 78, so the
  // arrow at gap + 5 points at the middle of the space between heroes and foes.
  const gap = y + 2 + 2 * step - 8
  drelmCyclePlate(ui, c, left - 3, gap, 3, false, true)
  drelmTutArrow(c, left + size + 110, left + size + 10, gap + 5)
  ui.text('Осталось циклов', left + size + 118, gap - 2, { bold: true, col: C.gold })
}

const scored: Picture = (ui, c, x, y) => {
  const [left, top] = [x + 90, y + 20]
  drelmPanel(ui, c, left, top, {
    total: 29_750,
    wave: 2,
    waves: 3,
    kills: 9,
    pool: 14,
    cyc: 2,
    cycles: 5,
    node: 1,
    starT: [0, 0, 0],
  })
  // The offsets are heights inside the panel that drelmPanel draws, so they must follow any change
  // of its layout.
  for (const [label, down] of [
    ['Сумма этапа', 26],
    ['Волна и побеждённые в ней', 62],
  ] as const) {
    drelmTutArrow(c, left + 150, left + 106, top + down)
    ui.text(label, left + 158, top + down - 7, { bold: true, col: C.gold })
  }
}

const summed: Picture = (ui, _c, x, y) => {
  SCORES.forEach((score, i) => {
    const left = x + 20 + 140 * i
    ui.barredBox(left, y + 34, 110, 60)
    ui.text(`Узел ${i + 1}`, left + 55, y + 42, { size: 11, align: 'center', col: TALE.blue })
    ui.text(fmt(score), left + 55, y + 62, { size: 16, bold: true, serif: true, align: 'center' })
  })
  ui.text('+', x + 145, y + 52, { size: 20, bold: true, align: 'center' })
  ui.text('=', x + 288, y + 52, { size: 20, bold: true, align: 'center' })
  // Added up from the two scores shown, here 60160, so the picture can't contradict itself.
  const sum = fmt(SCORES[0] + SCORES[1])
  ui.text(sum, x + 375, y + 50, { size: 22, bold: true, serif: true, align: 'center', col: TALE.gold })
  for (let i = 0; i < 3; i++) ui.starMark(x + 347 + 28 * i, y + 96, 11, true)
}

/**
 * The order must match the texts in TUTORIAL, as both are read with the same page number.
 */
const PICTURES: readonly Picture[] = [replaced, counted, scored, summed]

/** Points from `x0` to `x1`. */
function drelmTutArrow(c: Context, x0: number, x1: number, y: number): void {
  // 1 for an arrow to the right, -1 to the left; it lets one loop build the head on either side.
  const way = Math.sign(x1 - x0)
  rect(c, TALE.gold, Math.min(x0, x1), y - 1, Math.abs(x1 - x0) - 1, 2)
  // Five columns going back from the tip, 2, 4, 6, 8 and 10 high, each centred on y.
  for (let i = 0; i < 5; i++) rect(c, TALE.gold, x1 - way * (i + 1), y - 1 - i, 1, 2 + 2 * i)
}

/**
 * The page must be an index of PICTURES; beyond its end the call throws.
 */
export function drelmTutScene(ui: UI, c: Context, page: number, x: number, y: number, time: number): void {
  PICTURES[page](ui, c, x, y, time)
}
