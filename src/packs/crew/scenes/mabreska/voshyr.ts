// Under Gabesku's banner the hero rises before the amber wall and hurls the burning spear.
import type { Context } from '../../../../art/canvas.ts'
import { FEET, shock, slash, veil } from '../../../../cine/cut-ins/art/combo-strokes.ts'
import * as Kit from '../../../../cine/cut-ins/kit.ts'

const { eIn, eOut, fig, FLOOR, lerp, poly, rect, seg, shine } = Kit
const FIRE = '#ff8a30'
const THROW = 1.15

/** With its middle at the point. */
function burningSpear(g: Context, T: number, x: number, y: number, rot: number): void {
  Kit.placed(g, x, y, rot, 1, () => {
    g.translate(92, 0)
    slash(g, [-150, 0, 10, 0], FIRE, 7 + Math.sin(30 * T), 1, 0.7)
    rect(g, '#4a2414', -184, -2, 164, 4)
    rect(g, '#ffb060', -184, -2, 164, 1)
    rect(g, '#d8b050', -28, -7, 3, 14)
    shine(g, -12, 0, 32 + 6 * Math.sin(30 * T), FIRE, 0.9)
    poly(g, '#fff8e8', [-26, 0, -19, -6, 0, 0, -19, 6])
  })
}

function spearUnderTheBanner(S: Kit.CineStage, P: Kit.FusionProps): void {
  const { g, t, T } = S
  const [grobrax, gabesku] = P.m
  const rise = eOut(t / 0.6)
  const sunk = 30 * (1 - rise)
  const hurled = eIn(seg(t, THROW, 1.4))
  const target = g._wide ? 434 : 380
  const course = Math.atan2(92, target - 210)

  S.bg('void', T, { amber: rise })
  veil(g, '#140600', 0.5)
  Kit.banner(g, 34, 40, T, rise)
  Kit.star5(g, 52, 76 + Math.sin(1 - 6 * T), 13 * rise, 0, '#d8b050')
  fig(S, gabesku, 82, FEET)
  const [x, y] = [lerp(210, target, hurled), lerp(138, 230, hurled) + sunk]
  if (t > THROW) slash(g, [150, 138 - 60 * Math.tan(course), x, y], FIRE, 14, 1, seg(t, 1.2, 1.28) * (1 - seg(t, 1.4, 1.7)))
  if (t < 1.4) burningSpear(g, T, x, y, lerp(-1.527, course, eOut(seg(t, THROW, 1.22))))
  if (t < THROW) Kit.embers(g, 2 * T, 24, 2, 202, 226, 110 + sunk)
  fig(S, grobrax, 182, FEET + sunk, { rot: 0.12 * eOut(seg(t, THROW, 1.3)) })
  Kit.embers(g, T, 60, 7, 0, 320, FLOOR)
  shock(g, target - 50, FLOOR, 190, seg(t, 1.36, 1.8), FIRE, '#ffd8a0')
  Kit.flare(S, '#ffa040', 0.6, 1.38, 1.8)
}

Kit.addFusionFilm('f_voshyr', {
  lines: [
    [1, 'Окажите любезность... Огонь!'],
    [0, 'Есть огонь. С доставкой!'],
  ],
  swap: 0.8,
  d: 1.8,
  team: 'shield',
  sfx: [
    [0.1, 'shield'],
    [0.45, 'rumble'],
    [1.15, 'whoosh'],
    [1.35, 'crit'],
  ],
  act: spearUnderTheBanner,
})
