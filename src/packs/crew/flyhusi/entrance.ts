// Flyhusi lowers the pass onto her stage by a thread, and gives it its cue with lightning.
import type { Context } from '../../../art/canvas.ts'
import * as Kit from '../../../draws/intros/kit.ts'
import { addEntrance } from '../../scene-kit.ts'

/**
 * Plays an entrance 4.2 long as three shots, cut at 1.5 and 2.8. In the first the pass comes down
 * on a thread, in the second lightning strikes it beside her portrait, and in the third she stands
 * on the stage with it dangling from her hand. The shots share the helpers above them for
 * curtains, boards, valance and motes, and each redraws its whole frame from back to front. Only
 * the drawing order decides what covers what.
 */
const { CX, ell, eOut, hx, lerp, rgba, seg, sm } = Kit
const { sin, PI } = Math
const PINK = '#ffb8dc'
const THREAD = '#dcc0ff'
const VIOLET = '#b060ff'

function drapes(g: Context): void {
  Kit.wash(g, '#140410', '#4a0c24')
  for (let x = -60; x < 380; x += 20) {
    Kit.rect(g, 'rgba(8, 0, 6, 0.28)', x, 0, 7, Kit.LH)
    Kit.rect(g, 'rgba(255, 80, 120, 0.05)', x + 12, 0, 3, Kit.LH)
  }
}

/**
 * The two ellipses have the same size, and the paler one sits 2 higher, so only a thin rim of it
 * shows as the edge of the boards. The pool of light is sized from `beam`, which keeps it in step
 * with the spotlight.
 */
function playhouse(g: Context, x: number, beam: number, boards: number): void {
  drapes(g)
  ell(g, '#5a2434', x, boards - 2, 190, 34)
  ell(g, '#200c18', x, boards, 190, 34)
  ell(g, rgba(PINK, 0.2), x, boards, 0.85 * beam, 16)
  Kit.spotlight(g, x, x, beam, PINK, 0.32)
}

/** It hangs low enough to show under the letterbox. */
function valance(g: Context): void {
  Kit.rect(g, '#5c0c20', 0, 0, Kit.LW, 24)
  for (let i = -3; i < 19; i++) {
    // The hash takes `i + 3` so that its index starts at 0 although the loop starts at -3. The
    // drop depends on the index alone, so the scallops keep their lengths from frame to frame.
    const drop = 18 + 6 * hx(i + 3, 1, 91)
    ell(g, i % 2 ? '#5c0c20' : '#84142c', 10 + 20 * i, 22, 11, drop)
  }
}

function motes(g: Context, T: number, x: number): void {
  for (let i = 0; i < 6; i++) {
    // Each mote climbs from 200 to 50 and starts again; its opacity is zero at both ends, so the
    // restart is not seen.
    const phase = (0.25 * T + hx(i, 2, 91)) % 1
    Kit.star4(g, x - 50 + 20 * i + 5 * sin(T + i), 200 - 150 * phase, 3, rgba(PINK, sin(PI * phase)))
  }
}

const overture: Kit.Shot = (S, P, k) => {
  const { g, T } = S
  const down = sm(seg(k, 0.1, 1.3))
  // The swing shrinks as the pass comes down and is gone once `down` reaches 1, so it arrives
  // hanging straight.
  const sway = 14 * sin(5 * k) * (1 - down)
  const y = lerp(-10, 120, down)
  playhouse(g, 160, 76, 196)
  Kit.web(g, Kit.across(g, 0) + 26, 62, 46, 1, 0.2)
  // The thread ends at the same swaying x as the pass and 8 above its centre. Move one without the
  // other and the pass comes off its thread.
  Kit.path(g, THREAD, 1, [160, 0, 160 + sway, y - 8])
  Kit.pass(g, P, 160 + sway, y, { s: 1.8, rot: -0.03 * sway })
  motes(g, T, 160)
  valance(g)
}

const cue: Kit.Shot = (S, P, k) => {
  const { g, T } = S
  const e = eOut(k / 0.4)
  const [x, y] = [lerp(250, 222, e), lerp(40, 128, e)]
  // Nothing until 0.75, then a jump straight to full strength that dies away by 1.3, where the
  // shot ends.
  const charge = k < 0.75 ? 0 : 1 - seg(k, 0.75, 1.3)
  drapes(g)
  Kit.web(g, 112, 100, 70, 1, 0.1 * T)
  S.bust(P.look, 112, Kit.BASELINE, 168, { v: k < 0.55 ? { closed: true } : undefined })
  Kit.path(g, THREAD, 1, [222, 0, x, y - 8])
  Kit.addGlow(g, x, y, 110, VIOLET, 0.6 * charge)
  // `charge` stands in the loop condition, so no bolt is drawn before the strike or after it has
  // faded. The three start 26 apart and close to 6 apart just above the pass. The seed changes
  // twenty times per unit of `T`, and `7 * i` keeps the three shapes different.
  for (let i = -1; charge > 0 && i <= 1; i++)
    Kit.bolt(g, x + 26 * i, y - 60, x + 6 * i, y - 6, Math.floor(20 * T) + 7 * i, VIOLET, 1.5)
  Kit.pass(g, P, x, y, { s: 2, rot: 0.5 * (1 - e), glow: 0.7 })
}

const curtainCall: Kit.Shot = (S, P, k) => {
  const { g, T } = S
  Kit.settle(g, k, 1.3, () => {
    playhouse(g, CX, 58, Kit.CY - 4)
    Kit.web(g, CX - 92, 104, 52, 1, 0.15 * T)
    Kit.web(g, CX + 96, 92, 40, 1, -0.15 * T)
    valance(g)
    Kit.stand(g, '#ff40b0')
    Kit.pose(S, P)
    // The hand is looked up on each frame, after the pose, and the thread hangs from whatever
    // point comes back, so thread and pass follow her arm.
    const { x, y } = Kit.hand(P, 1)
    const [endX, endY] = [x + 3 + 3 * sin(1.5 * T), y + 20 + 2 * sin(2 * T)]
    Kit.path(g, THREAD, 1, [x, y, endX, endY])
    Kit.pass(g, P, endX, endY, { s: 0.8, glow: 0.5 })
    motes(g, T, CX)
  })
}

// The sounds run on the clock of the whole entrance, while the shots time themselves from their
// own cut. The second shot starts at 1.5, so `snap` at 2.05 meets the eyes opening at 0.55 and
// `crit` at 2.25 meets the lightning at 0.75; `clap` falls on the last cut. Moving a cut means
// moving these too. `line` is also the key of its English translation.
addEntrance('flyhusi', {
  d: 4.2,
  line: 'Медленнее... пауза... теперь ваш выход. Нить я отпущу. Когда-нибудь.',
  sfx: [
    [0.15, 'strum'],
    [1.25, 'ticket'],
    [2.05, 'snap'],
    [2.25, 'crit'],
    [2.8, 'clap'],
  ],
  act: Kit.shots([1.5, 2.8], [overture, cue, curtainCall]),
})
