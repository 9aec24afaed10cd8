// Drahubrem tracks the pass across her map, files it, and approves it.
import type { Context } from '../../../art/canvas.ts'
import * as Kit from '../../../draws/intros/kit.ts'
import { addEntrance } from '../../scene-kit.ts'

const { eIn, eOut, lerp, rect, seg, sm } = Kit
const RED = '#ff5a50'
const NAVY = '#1c2a54'

const office = (g: Context): void => Kit.wash(g, '#080c20', '#202c58')

function desk(g: Context, y: number): void {
  Kit.ground(g, y, '#6a4428', '#301c10')
  rect(g, '#a06c3c', 0, y, Kit.LW, 1)
}

function snowyWindow(g: Context, T: number, x: number, y: number): void {
  rect(g, '#0c1028', x - 3, y - 3, 76, 86)
  Kit.clip(g, x, y, 70, 80, () => {
    Kit.wash(g, '#4c5870', '#b0bccc')
    Kit.snowfall(g, T, 260, 5, { speed: 40, wind: 90, streak: true })
  })
  rect(g, NAVY, x + 34, y, 3, 80)
}

const tracking: Kit.Shot = (S, P, k) => {
  const { g, T } = S
  const { x, y } = Kit.along(k, 0, 1.05, 50, 160, 230, 70, 20)
  const half = lerp(40, 14, sm(seg(k, 0.45, 0.85)))
  office(g)
  Kit.tactical(g, T, 30, 40, 260, 160)
  Kit.pass(g, P, x, y, { s: 1.3, spin: 6 * k })
  if (k < 0.4) return
  Kit.brackets(g, x, y, half, 0.7 * half, RED, 6)
  for (const [i, length] of [28, 18, 23].entries())
    rect(g, RED, x + half + 5, y - 7 + 6 * i, length * seg(k, 0.45 + 0.1 * i, 0.75 + 0.1 * i), 2)
}

const approval: Kit.Shot = (S, P, k) => {
  const { g } = S
  const slide = eOut(seg(k, 0.1, 0.3))
  const down = eIn(seg(k, 0.4, 0.48))
  office(g)
  if (k > 0.48 && k < 0.6) g.translate(0, Math.round(2 * Math.sin(70 * k)))
  desk(g, 150)
  Kit.addGlow(g, 50, 110, 150, '#ffb060', 0.4)
  Kit.folder(g, 30, 168, 150, 50)
  S.bust(P.look, 238, Kit.BASELINE, 160)
  Kit.pass(g, P, lerp(Kit.across(g, 0) - 20, 66, slide), lerp(140, 188, slide), { s: 2, rot: 0.1 * slide, glow: 0.4 })
  if (k >= 0.4) Kit.stamp(g, 130, lerp(120, 192, down), lerp(1.6, 1, down), down < 1 ? 0.7 : 1)
  Kit.twinkle(g, 268, 138, 12, Math.sin(Math.PI * seg(k, 0.75, 1)))
}

const onFile: Kit.Shot = (S, P, k) => {
  const { g, T } = S
  Kit.settle(g, k, 1, () => {
    office(g)
    Kit.tactical(g, T, 16, 46, 120, 90)
    snowyWindow(g, T, 240, 54)
    desk(g, 196)
    Kit.folder(g, 40, 194, 56, 10)
    Kit.folder(g, 46, 184, 52, 9)
    Kit.stand(g, '#60a0ff')
    Kit.pose(S, P)
    const { x, y } = Kit.hand(P, -1)
    Kit.folder(g, x - 20, y - 12, 22, 16)
    Kit.pass(g, P, x - 9, y - 4, { s: 0.7, glow: 0.4 })
  })
}

addEntrance('drahubrem', {
  d: 3.2,
  line: 'Параграф двенадцать: предъявитель билета обязан прочесть книгу и честно сказать, как она.',
  sfx: [
    [0.1, 'scan'],
    [0.85, 'beep'],
    [1.25, 'shuffle'],
    [1.58, 'hit'],
    [1.9, 'glint'],
    [2.1, 'confirm'],
  ],
  act: Kit.shots([1.1, 2.1], [tracking, approval, onFile]),
})
