// Bigroth is too small to reach the pass, so her robot hands it down.
import * as Kit from '../../../draws/intros/kit.ts'
import { addEntrance } from '../../scene-kit.ts'

const { eOut, lerp, seg, sm } = Kit
const { sin, PI } = Math
const IRON = '#4c3c3c'
const EYE = '#ff5aa8'

function factory(S: Kit.CineStage, dim: number): void {
  S.bg('rivet', S.T, { kind: 'factory' })
  Kit.flash(S.g, '#000000', dim)
}

const searchlight: Kit.Shot = (S, P, k) => {
  const { g, T } = S
  factory(S, 0.35)
  Kit.gear(g, 30, 62, 30, 0.6 * T, IRON)
  Kit.gear(g, 74, 42, 19, -0.95 * T, '#6a4c38')
  Kit.gear(g, 14, 106, 19, -0.95 * T, '#6a4c38')
  Kit.shadow(g, 246, 208, 90)
  Kit.tresodrun(g, 246, 210, 0.84, T, 1)
  const spot = 120 + 60 * sin(1.4 * (k - 1.2))
  Kit.lighter(g, () => {
    Kit.poly(g, Kit.rgba(EYE, 0.18), [246, 58, spot - 34, 205, spot + 34, 205])
    Kit.ell(g, Kit.rgba(EYE, 0.25), spot, 205, 34, 5)
  })
  Kit.shadow(g, 112, 206, 24)
  S.fig(P.look, 112, 206)
  Kit.pass(g, P, 136 + 20 * sin(5 * k), lerp(-10, 118, k / 1.5), { s: 1.3, rot: 0.5 * Math.cos(5 * k), spin: 0.8 * sin(7 * k) })
}

const outOfReach: Kit.Shot = (S, P, k) => {
  const { g, T } = S
  Kit.vgrad(g, 0, Kit.LH, [
    [0, '#1c0c10'],
    [1, '#54281c'],
  ])
  Kit.gear(g, 284, 52, 66, 0.3 * T, '#3c2424')
  Kit.addGlow(g, 130, 150, 150, '#ff8a40', 0.4)
  const hop = k < 0.7 ? 8 * Math.abs(sin((2 * PI * k) / 0.7)) : 0
  S.bust(P.look, 124, Kit.FLOOR + 10 - hop, 150, { v: k < 1 ? undefined : { mouth: 'open' } })
  const swoop = eOut(seg(k, 0.55, 0.85))
  const lowered = sm(seg(k, 0.95, 1.25))
  const [x, y] = [lerp(400, 196, swoop), lerp(-70, 34, swoop) + 70 * lowered]
  if (k >= 0.55) Kit.tresodrunHand(g, x, y, 1.2)
  if (k < 0.85) Kit.pass(g, P, 160, 56 + 2 * sin(5 * T), { s: 1.8, rot: 0.15 * sin(3 * T) })
  else Kit.pass(g, P, x - 36, y + 22, { s: 1.8, rot: -0.2 })
}

const guarded: Kit.Shot = (S, P, k) => {
  const { g, T } = S
  Kit.settle(g, k, 1.3, () => {
    factory(S, 0.45)
    Kit.gear(g, 48, 92, 38, 0.4 * T, IRON)
    Kit.tresodrun(g, 244, 246, 1.12, T, 1)
    Kit.stand(g, '#ff8a78', 20)
    Kit.pose(S, P)
    Kit.held(S, P, 1, { rot: -0.3, glow: 0.7 })
  })
}

addEntrance('bigroth', {
  d: 4.2,
  line: 'Тресодрун говорит, что очень рад вас видеть. Это он говорит.',
  sfx: [
    [0.2, 'scan'],
    [1.55, 'step'],
    [1.9, 'step'],
    [2.1, 'whoosh'],
    [2.35, 'lever'],
    [2.8, 'beep'],
  ],
  act: Kit.shots([1.5, 2.8], [searchlight, outOfReach, guarded]),
})
