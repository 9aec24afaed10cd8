// Bigar lets all his swords fly, and Zhiragan prescribes rain.
import type { Context } from '../../../../art/canvas.ts'
import { COMBO_FEET, sky } from '../../../../cine/cut-ins/art/combo-strokes.ts'
import * as Kit from '../../../../cine/cut-ins/kit.ts'

const { eIn, ell, eOut, fig, hx, lerp, lighter, line, rgba, seg, sm } = Kit
const CYAN = '#7ae8ff'

function clouds(g: Context, T: number): void {
  for (let i = 0; i < 9; i++) {
    // Clouds drift left from 420 to -120 and start again on the right. At T = 0 the nine are
    // spaced 60 apart over the 540 of the loop, and later ones move faster, from 12 up to 36 per
    // unit of T.
    const x = 420 - ((60 * i + T * (12 + 3 * i)) % 540)
    // As 4 and 9 share no factor, each cloud gets a row of its own between 56 and 192, while
    // neighbours in the loop land far apart in height.
    const y = 56 + 17 * ((4 * i) % 9)
    const ink = rgba('#c8dcf0', 0.08 + y / 1500)
    ell(g, ink, x, y, 54, 8)
    ell(g, ink, x - 12, y - 6, 26, 9)
    ell(g, ink, x + 16, y - 4, 20, 7)
  }
}

function swords(g: Context, t: number): void {
  const fanned = eOut(seg(t, 0.2, 0.75))
  const flown = 300 * eIn(seg(t, 1.05, 1.35))
  for (let i = 0; fanned > 0 && t < 1.4 && i < 9; i++) {
    // The fan opens around straight up, with 0.36 radians between swords. While fanned is near 0
    // they all point up from one place; fully open, the outer ones lean 1.44 radians to either
    // side.
    const place = -Math.PI / 2 + 0.36 * (i - 4) * fanned
    // Between 0.75 and 1 each sword turns from its place in the fan to nearly level, facing right.
    // The small spread left, from -0.06 to 0.18, keeps the volley from flying as one line.
    const aim = lerp(place, 0.03 * (i - 2), sm(seg(t, 0.75, 1)))
    const [fromX, fromY] = [226 + 70 * fanned * Math.cos(place), 140 + 70 * fanned * Math.sin(place)]
    // The flight is added along aim, not along place. The turn is complete at 1 and the flight
    // starts at 1.05, so the swords go where they already point.
    const [x, y] = [fromX + flown * Math.cos(aim), fromY + flown * Math.sin(aim)]
    Kit.sword(g, x, y, aim, 32, fanned)
  }
}

function swordsAndRain(S: Kit.CineStage, P: Kit.FusionProps): void {
  const { g, t, T } = S
  const [bigar, zhiragan] = P.m
  const bob = 3 * Math.sin(4 * T)
  const rain = seg(t, 1.25, 1.375)
  // Called twice, with the figure drawn in between. The pass from Math.PI draws the upper halves,
  // which end up behind Zhiragan, and the pass from 0 draws the lower halves in front, so the
  // rings seem to go round him.
  const rings = (from: number): void =>
    lighter(g, () => {
      for (let i = 0; i < 3; i++) {
        const turned = (4 + i) * T + 2 * i
        Kit.arc(g, rgba(CYAN, 0.3), 1, 84, 186 + 7 * i + bob, 30 + 7 * i, 6 + i, from, from + Math.PI)
        // The bright turning arc belongs to the first pass alone, since a from of 0 counts as
        // false. It therefore lies behind the figure along its whole length.
        if (from) Kit.arc(g, rgba(CYAN, 0.8), 2, 84, 186 + 7 * i + bob, 30 + 7 * i, 6 + i, turned, turned + 4)
      }
    })

  sky(g, '#0c1a2e', '#4a7aa8')
  clouds(g, T)
  Kit.snowfall(g, T, 36, 2)
  rings(Math.PI)
  fig(S, zhiragan, 84, COMBO_FEET - 14 + bob)
  rings(0)
  swords(g, t)
  fig(S, bigar, 214, COMBO_FEET)
  for (let i = 0; rain > 0 && i < 50; i++) {
    const x = g._wide ? lerp(-53, 384, hx(i, 1, 9)) : 330 * hx(i, 1, 9)
    // The remainder brings a drop that has fallen 200 back to the top at y = 20, so 50 drops are
    // enough for steady rain.
    const y = 20 + 200 * ((1.6 * T + hx(i, 2, 9)) % 1)
    line(g, rgba(CYAN, 0.8 * rain), 1, x + 2, y - 11, x, y)
    ell(g, rgba('#e0fcff', rain), x, y, 1.2, 2)
  }
  Kit.flare(S, '#c8f0ff', 0.4, 1.3, 1.6)
}

Kit.addFusionFilm('f_grethax', {
  lines: [
    [1, 'Рецепт: дождь. Не спорить.'],
    [0, 'Девять мечей. Последние, честно!'],
  ],
  swap: 0.8,
  d: 1.75,
  team: 'heal',
  sfx: [
    [0.1, 'whoosh'],
    [0.35, 'glint'],
    [0.7, 'glint'],
    [1.05, 'whoosh'],
    [1.3, 'crit'],
    [1.35, 'heal'],
  ],
  act: swordsAndRain,
})
