// Flyhusi's threads quiet Skazhegy's rage, and his cracked sword spends it in two cuts.
import { mix } from '../../../../art/colours.ts'
import { COMBO_FEET, ridge, type Segment, sky, slash, TURN } from '../../../../cine/cut-ins/art/combo-strokes.ts'
import * as Kit from '../../../../cine/cut-ins/kit.ts'

const { ell, eOut, fig, hx, lerp, lighter, line, poly, rgba, seg, addGlow } = Kit
const RAGE = '#ff3a2a'
const LILAC = '#d0b0ff'

/** A hand held out to him. */
const CALMS = Kit.poseOf([0, 0, [0, 0], [34, 84], [0, 0], [0, 0]], 'calms')
const CUTS: readonly (readonly [number, Segment])[] = [
  [0.95, [50, 24, 290, 216]],
  [1.05, [290, 24, 50, 216]],
]

function rageOnAThread(S: Kit.CineStage, P: Kit.FusionProps): void {
  const { g, t, T } = S
  const [flyhusi, skazhegy] = P.m
  // His sword rises by itself.
  const v = Kit.unarmed(skazhegy)
  // One value drives the whole change of mood: the colours of sky, moon and beads, the width of
  // their orbit, the strength of the threads, the height of the sword and its cracks. Changing its
  // times moves all of these.
  const calm = eOut(seg(t, 0.3, 0.85))
  const moon = mix('#e83a30', '#b88aff', calm)

  sky(g, '#160208', mix('#6a0c14', '#44206a', calm), '#1a040a')
  addGlow(g, 230, 66, 70, moon, 0.5)
  ell(g, moon, 230, 66, 24, 24)
  ridge(g, '#1c0612', 180, 40, 5)
  // The strokes are made one after the other but fade together from 1.4 to 1.8. They come before
  // the figures and therefore lie behind them.
  for (const [at, cut] of CUTS) slash(g, cut, RAGE, 11, seg(t, at, at + 0.07), 1 - seg(t, 1.4, 1.8))
  // The threads start from this point. It is worked out with the same x, feet and pose as the
  // figure on the next line, so a change to one call belongs in the other too.
  const hand = Kit.handOf(S, flyhusi.look, 70, COMBO_FEET, { k: 2, pose: CALMS })
  if (t < 1.1) fig(S, flyhusi, 70, COMBO_FEET, { a: 1 - seg(t, 0.95, 1.1), pose: CALMS })
  fig(S, skazhegy, 152, COMBO_FEET, { v })
  // A second drawing of the same figure on top, tinted with rage. It ends at 0.3, the moment calm
  // starts to rise.
  if (t < 0.3) fig(S, skazhegy, 152, COMBO_FEET, { v, tint: RAGE, a: 0.5 })
  if (t < 0.95) {
    const r = lerp(44, 22, calm)
    for (let i = 0; i < 8; i++) {
      const angle = 5 * T + (TURN * i) / 8
      // Eight beads circle at equal angles. Scaling the height by 0.3 flattens the circle, so it
      // looks like a ring seen from the side, and its radius halves from 44 to 22 as calm grows.
      const [x, y] = [152 + r * Math.cos(angle), 88 + 0.3 * r * Math.sin(angle)]
      addGlow(g, x, y, 7, mix(RAGE, LILAC, calm), 0.9)
      ell(g, mix(RAGE, LILAC, calm), x, y, 1.5, 1.5)
    }
    lighter(g, () => {
      for (let i = 0; i < 4; i++) line(g, rgba(LILAC, 0.3 + 0.5 * calm), 1, hand.x, hand.y, 140, 100 + 17 * i)
    })
  }
  // The sword fades between 1.15 and 1.25 while its fragments begin at 1.2. The short overlap
  // leaves no moment without either.
  const whole = 1 - seg(t, 1.15, 1.25)
  Kit.placed(g, 204, lerp(170, 120, calm), -0.95, 1.5, () => Kit.crackBlade(g, 0, 0, 0, 68, whole, calm * whole))
  const broken = seg(t, 1.2, 1.8)
  for (let i = 0; broken > 0 && i < 10; i++) {
    const angle = (TURN * i) / 10 + 0.4 * hx(i, 1, 6)
    // Fragments start 14 from the centre, so they don't all come out of one point, and slow down
    // as they fly.
    const way = 14 + eOut(broken) * (70 + 60 * hx(i, 2, 6))
    Kit.placed(g, 170 + way * Math.cos(angle), 120 + 0.7 * way * Math.sin(angle), angle + 4 * broken, 1, () => {
      // The metal fades late and the glowing edge evenly: halfway through, the metal is still at
      // 0.875 and the edge at 0.5.
      poly(g, rgba('#8a7e88', 1 - broken ** 3), [-8, -3, 11, 0, -5, 4])
      line(g, rgba('#ff8a50', 1 - broken), 1, -8, -3, 11, 0)
    })
  }
  Kit.flare(S, '#ffd8d0', 0.5, 0.95, 1.12)
}

Kit.addFusionFilm('f_mara', {
  lines: [
    [0, 'Медленнее... Слушай нить.'],
    [1, 'Назовите ваши мечи. Запомню.'],
  ],
  swap: 0.8,
  d: 1.8,
  sfx: [
    [0.1, 'glint'],
    [0.45, 'heal'],
    [0.95, 'swing'],
    [1.05, 'swing'],
    [1.25, 'crit'],
    [1.35, 'break'],
  ],
  act: rageOnAThread,
})
