// The lights come on in Brokefas's workshop, and the pass turns out to be a fine plectrum.
import type { Context } from '../../../art/canvas.ts'
import * as Kit from '../../../draws/intros/kit.ts'
import { addEntrance } from '../../scene-kit.ts'

const { CX, CY, eIn, lerp, rgba, seg } = Kit
const { sin, PI } = Math
const VIOLET = '#b070ff'

function note(g: Context, x: number, y: number, col: string): void {
  Kit.ell(g, col, x, y, 3, 2.2, -0.4)
  Kit.path(g, col, 1.2, [x + 2.4, y, x + 2.4, y - 10, x + 7, y - 6])
}

const soundCheck: Kit.Shot = (S, P, k) => {
  const { g, T } = S
  const light = seg(k, 0.3, 0.4)
  S.bg('workshop', T)
  Kit.flash(g, '#08040c', lerp(0.8, 0.55, light))
  for (const x of [36, 228]) Kit.amp(g, x, Kit.FLOOR - 70, 56, 70, 0)
  Kit.spotlight(g, 160, 160, 56, '#ffd8a0', 0.5 * light)
  Kit.shadow(g, 160, 205, 30)
  S.fig(P.look, 160, 206, { tint: '#100818', ta: light < 0.5 ? 0.9 : 0.3 })
  Kit.fly(S, P, k, 0.6, 1.1, [Kit.across(g, 1), 20], [170, 148], { s: 1.2 })
}

/** The guitar from close by; its strings swing by `swing`. */
function strings(g: Context, T: number, swing: number): void {
  Kit.guitar(g, 250, 182, -0.32, 4)
  Kit.placed(g, 250, 182, -0.32, 1, () => {
    Kit.arc(g, '#88b0ff', 3, -20, 0, 45, 41, 3.3, 4.9)
    Kit.rect(g, '#16161c', -44, -9, 280, 18)
    for (let x = 40; x < 230; x += 18) Kit.rect(g, '#8a8490', x, -9, 1, 18)
    Kit.rect(g, '#c8ccd8', -48, -13, 7, 26)
    for (let i = 0; i < 4; i++) {
      const y = 4.4 * i - 6.6
      Kit.path(g, '#ffffff', 1, [-44, y, 0, y + swing * sin(90 * T + 2 * i), 236, y])
    }
  })
}

const chord: Kit.Shot = (S, P, k) => {
  const { g, T } = S
  const strike = eIn(seg(k, 0.4, 0.5))
  const sound = seg(k, 0.45, 0.9)
  Kit.wash(g, '#140828', '#44207c')
  S.bust(P.look, 92, Kit.BASELINE, 160, { v: k < 0.55 ? undefined : { mouth: 'open' } })
  strings(g, T, k < 0.45 ? 0 : 1.5 * (1 - seg(k, 0.45, 1)))
  if (sound > 0) {
    Kit.ring(g, rgba('#ffffff', 1 - sound), 2, 244, 184, lerp(20, 170, sound))
    Kit.ring(g, rgba(VIOLET, 1 - sound), 3, 244, 184, lerp(10, 130, sound))
    if (sound < 0.5) Kit.bolt(g, 250, 180, 226, 20, Math.floor(24 * T), P.col, 2)
  }
  Kit.pass(g, P, lerp(262, 234, strike), lerp(104 + 3 * sin(14 * k), 204, strike), { s: 1.8, rot: 0.6 })
}

const concert: Kit.Shot = (S, P, k) => {
  const { g, T } = S
  const beat = 1 - Kit.cl(3 * ((2.2 * T) % 1))
  Kit.settle(g, k, 1, () => {
    S.bg('workshop', T)
    Kit.flash(g, '#08040c', 0.6)
    for (const [i, col] of [VIOLET, '#50e0ff', '#ffd060'].entries())
      Kit.spotlight(g, CX + 100 * (i - 1), CX + 70 * sin(0.9 * T + 2.1 * i), 44, col, 0.35)
    for (const x of [52, 254]) Kit.amp(g, x, CY - 74, 56, 70, beat)
    if (beat > 0.6) Kit.bolt(g, 80, CY - 74, 112, 50, Math.floor(2.2 * T), P.col, 1.5)
    Kit.stand(g, VIOLET)
    Kit.pose(S, P)
    Kit.guitar(g, CX - 8, CY - 98, -0.55)
    for (let i = 0; i < 4; i++) {
      const phase = (0.4 * T + i / 4) % 1
      note(g, CX + (i % 2 ? 52 : -52) + 8 * sin(3 * T + i), 120 - 84 * phase, rgba('#ffe8a0', sin(PI * phase)))
    }
  })
}

addEntrance('brokefas', {
  d: 3.2,
  line: 'Раз, два, раз-два-три! Отличный медиатор! В каком смысле это был билет?',
  sfx: [
    [0.3, 'lever'],
    [1.1, 'snap'],
    [1.33, 'snap'],
    [1.55, 'strum'],
    [2.1, 'cheer'],
  ],
  act: Kit.shots([1.1, 2.1], [soundCheck, chord, concert]),
})
