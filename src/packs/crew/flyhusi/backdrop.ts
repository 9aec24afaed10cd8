// A puppet stage behind Flyhusi on the banner.
import type { Context } from '../../../art/canvas.ts'
import { ell, glow, poly, rect } from '../../../art/shapes.ts'
import { hash } from '../../../core/math.ts'
import { addEventStage, type Setting, scattered, sky } from '../../../draws/pages/event-stage.ts'
import { stroke } from '../../../draws/pages/kit.ts'

/**
 * Registers the event stage shown for the id `flyhusi`: four text and glow colours, a `scenery`
 * painter and a `motion` painter. `scenery` gets no clock and lays down the sky, a glow at the
 * foot and a faint cone of light. `motion` draws the rest from `t`, back to front: drapes, pelmet,
 * threads, floor, lamps, then notes and lightning. No state is kept between frames; positions come
 * from `t` and from hashed indexes, so the picture follows from the time alone.
 */
const { floor, sin, PI } = Math

const CRIMSONS = ['#58102c', '#84183c']
const STAGE_GOLD = '#d8a850'

/**
 * `side` is 1 at the left edge and -1 at the right, so one set of sums draws both drapes as mirror
 * images.
 */
function drawDrapes(c: Context, { left, right, by, bottom }: Setting, t: number): void {
  for (const [edge, side] of [
    [left + 6, 1],
    [right - 6, -1],
  ]) {
    // Counts down so that the outermost fold, `i = 0`, is painted last and lies over its
    // neighbours.
    for (let i = 5; i >= 0; i--) {
      const top = edge + side * 11 * i
      // Folds stand 11 apart at the top but 5 apart at the hem, which gathers them: fold 5 hangs
      // straight from 55 to 55, fold 0 runs from 0 to 30. Each is 12 wide, so neighbours still
      // overlap at the top. The sine shifts the hem by at most 2.
      const low = top + side * 6 * (5 - i) + 2 * sin(0.7 * t + i)
      poly(c, CRIMSONS[i % 2], [top, by, top + side * 12, by, low + side * 12, bottom, low, bottom])
    }
    // A rectangle is placed by its left corner, so the right-hand tie starts at -76, its 70 of
    // width plus the same inset of 6.
    rect(c, STAGE_GOLD, side > 0 ? edge + 6 : edge - 76, by + 128, 70, 3)
  }
}

function drawNotesAndBolts(c: Context, { left, right, by, bottom }: Setting, t: number): void {
  for (let i = 0; i < 9; i++) {
    // Wraps round about every 8.3 units of `t`. The opacity below is zero at both ends of the
    // phase, which hides the jump from the top back to the bottom.
    const phase = (0.12 * t + hash(i, 41, 2)) % 1
    const x = scattered(i, 42, left + 50, right - 80) + 8 * sin(t + i)
    const y = bottom - 30 - phase * (bottom - by - 60)
    const scale = scattered(i, 43, 0.8, 1.3)
    const pink = `rgba(255, 170, 215, ${0.75 * sin(PI * phase)})`
    ell(c, pink, x, y, 3.4 * scale, 2.4 * scale, -0.4)
    rect(c, pink, x + 2.2 * scale, y - 12 * scale, 1.2, 12 * scale)
    rect(c, pink, x + 3.2 * scale, y - 12 * scale, 5 * scale, 2)
  }
  for (let i = 0; i < 3; i++) {
    // Each bolt shows for 0.14 out of every 2.2 of the scaled clock. The offsets of 0.37 are wider
    // than that window, so no two bolts are lit together.
    if ((0.9 * t + 0.37 * i) % 2.2 > 0.14) continue
    stroke(c, '#dcb8ff', 2, () => {
      // Rounding the clock down holds the bolt's start for a third of a unit of `t`, while the
      // zigzag below takes new values seven times per unit. Without the rounding the line would be
      // redrawn at random on each frame.
      let x = left + 60 + hash(i, floor(3 * t), 44) * (right - left - 140)
      for (let step = 0; step <= 6; step++) {
        c.lineTo(x, by + 20 + 20 * step)
        x += 30 * hash(i * 7 + step, floor(7 * t), 45) - 15
      }
    })
  }
}

addEventStage(
  'flyhusi',
  { glow: 'rgba(255, 150, 200, 0.3)', title: '#ffdcea', sub: '#f0a4c0', four: '#ecd4ff' },
  {
    scenery(g, s) {
      const { mx, by, bottom } = s
      sky(g, s, '#14040e', '#3c0c24', '#701c48')
      glow(g, mx, bottom - 16, 150, '#ff80c0', 0.55)
      poly(g, 'rgba(255, 180, 220, 0.1)', [mx - 18, by, mx + 18, by, mx + 96, bottom, mx - 96, bottom])
    },
    motion(c, s, t) {
      const { left, right, by, bottom, mx, my } = s
      const band = right - left
      drawDrapes(c, s, t)
      // The scallops are circles of radius 10 set 20 apart, so they just touch. They have to come
      // before the pelmet, whose 14 of height hides their upper halves.
      for (let x = left + 10, i = 0; x < right + 10; x += 20, i++) ell(c, CRIMSONS[i % 2], x, by + 14, 10, 10)
      rect(c, '#480a22', left, by, band, 14)
      stroke(c, 'rgba(230, 210, 255, 0.35)', 1, () => {
        for (let i = 0; i < 5; i++) {
          // The threads start at the five inner sixths of the width and gather within 32 of the
          // centre. The middle one ends highest, at `my - 60`, and the outer two at `my - 16`.
          const [from, to] = [left + (band * (i + 1)) / 6, mx + 16 * (i - 2)]
          c.moveTo(from, by + 20)
          c.quadraticCurveTo((from + to) / 2 + 6 * sin(1.3 * t + 1.7 * i), my - 40, to, my - 60 + 22 * Math.abs(i - 2))
        }
      })
      // Painted after the drapes, since they reach down to `bottom` and the floor has to cover
      // their hems.
      rect(c, '#10040a', left, bottom - 18, band, 18)
      rect(c, STAGE_GOLD, left, bottom - 18, band, 2)
      for (let i = 0; i < 9; i++) {
        // The half in `i + 0.5` centres each lamp in its ninth of the width, and the 3 taken off
        // is half of its own width. Opacity swings between 0.2 and 0.8.
        rect(c, `rgba(255, 226, 160, ${0.5 + 0.3 * sin(3 * t + i)})`, left + (band * (i + 0.5)) / 9 - 3, bottom - 12, 6, 3)
      }
      drawNotesAndBolts(c, s, t)
    },
  },
)
