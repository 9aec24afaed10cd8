// Skofyblak finds the weak points, and Flyhusi's web sends the current through them.
import type { Context } from '../../../../art/canvas.ts'
import { COMBO_FEET, shock, sky } from '../../../../cine/cut-ins/art/combo-strokes.ts'
import * as Kit from '../../../../cine/cut-ins/kit.ts'
import { inLang } from '../../../../core/language.ts'

const { eOut, FLOOR, lerp, lighter, line, rect, rgba, seg, addGlow } = Kit
const VIOLET = '#b07aff'
const STRIKE = 1.05
const WINDOWS = [
  [88, 40],
  [130, 30],
  [172, 44],
] as const
/**
 * The floor grid starts at this height: its long lines fan out from here, and the cross lines move
 * down from here.
 */
const HORIZON = 140

const REACHES = Kit.poseOf([0, 0, [0, 0], [28, 80], [0, 0], [0, 0]], 'holds a hand out')

function grid(g: Context, T: number, a: number): void {
  // The 21 lines are 6 apart at the horizon and 56 apart at the bottom, which gives the floor its
  // depth.
  for (let i = -10; i <= 10; i++) line(g, rgba(VIOLET, 0.35 * a), 1, 160 + 6 * i, HORIZON, 160 + 56 * i, Kit.LH)
  for (let i = 0; i < 7; i++) {
    // As the remainder runs from 0 to 1, a line moves to where the next one began, so the restart
    // can't be seen. Squaring packs the lines near the horizon: for i = 3 at half a step, 0.25
    // puts the line at y = 165.
    const near = ((i + ((1.5 * T) % 1)) / 7) ** 2
    rect(g, rgba(VIOLET, (0.2 + 0.5 * near) * a), 0, Math.round(HORIZON + 100 * near), Kit.LW, 1)
  }
}

function discharge(g: Context, T: number, struck: number): void {
  shock(g, 160, 150, 170, struck, VIOLET, '#ffd060')
  // Set directly on the context to fade all five bolts at once. It must go back to 1 after the
  // loop, or the figures and glows drawn later would fade with them.
  g.globalAlpha = 1 - struck ** 2
  for (let i = 0; i < 5; i++) {
    const x = 160 + (g._wide ? 82 : 64) * (i - 2)
    // Each bolt starts at 0.6 of its sideways distance and ends at the full distance, so the five
    // spread outwards. On the narrow stage the first runs from x = 83.2 down to 32.
    Kit.bolt(g, lerp(160, x, 0.6), 24, x, FLOOR - 4, Math.floor(22 * T) + 7 * i, VIOLET, 3)
  }
  g.globalAlpha = 1
}

function liveWeb(S: Kit.CineStage, P: Kit.FusionProps): void {
  const { g, t, T } = S
  const [flyhusi, skofyblak] = P.m
  const struck = seg(t, STRIKE, 1.8)
  // Stays 1 until the strike and reaches 0 at 1.3, taking the web and the windows away together.
  const left = 1 - seg(t, STRIKE, 1.3)

  sky(g, '#08041a', '#24104a', '#10062a')
  grid(g, T, seg(t, 0, 0.5))
  Kit.web(g, 160, 70, lerp(8, 96, eOut(seg(t, 0.4, 1))), 1.5 * seg(t, 0.3, 0.45) * left, 0.2 * T)
  for (const [i, [x, y]] of WINDOWS.entries()) {
    // Windows open 0.15 apart. The label is looked up during drawing and not once when the module
    // loads.
    Kit.hackWin(g, x, y, 60, 26, inLang('УЯЗВИМОСТЬ'), '#b8862a', seg(t, 0.2 + 0.15 * i, 0.35 + 0.15 * i) * left, i, T)
  }
  if (struck > 0) discharge(g, T, struck)
  // There is no fig call for these two: acted takes its place and also gives back the point of the
  // hand, to which the glows and the threads below are tied.
  const typing = Kit.acted(S, skofyblak, 70, COMBO_FEET, { pose: REACHES })
  const hand = Kit.acted(S, flyhusi, 250, COMBO_FEET, { flip: true, pose: REACHES })
  addGlow(g, typing.x, typing.y, 15, '#7a9aff', 0.9)
  addGlow(g, hand.x, hand.y, 14 + 12 * seg(t, 0.8, 1), VIOLET, 0.6 + 0.4 * seg(t, 0.8, 1))
  // The threads reach their five ends, from (104, 92) to (208, 64), at 0.92 and hold there until
  // shortly after the strike.
  if (t > 0.8 && t < 1.15) {
    const thrown = eOut(seg(t, 0.8, 0.92))
    lighter(g, () => {
      for (let i = 0; i < 5; i++)
        line(g, rgba('#f0dcff', 0.8), 1, hand.x, hand.y, lerp(hand.x, 104 + 26 * i, thrown), lerp(hand.y, 92 - 7 * i, thrown))
    })
  }
  Kit.flare(S, '#f4e8ff', 0.6, STRIKE, 1.2)
}

Kit.addFusionFilm('f_vrequevel', {
  lines: [
    [1, 'Патч: ваша защита удалена.'],
    [0, 'А теперь... фортиссимо.'],
  ],
  swap: 0.85,
  d: 1.8,
  sfx: [
    [0.1, 'select'],
    [0.3, 'select'],
    [0.5, 'select'],
    [0.9, 'glint'],
    [1.1, 'break'],
    [1.3, 'crit'],
  ],
  act: liveWeb,
})
