// Under Gabesku's banner the hero rises before the amber wall and hurls the burning spear.
import type { Context } from '../../../../art/canvas.ts'
import { COMBO_FEET } from '../../../../cine/cut-ins/art/combo-strokes.ts'
import * as Kit from '../../../../cine/cut-ins/kit.ts'
import { GUARDS } from '../../grobrax-p/ultimate.ts'

const { eIn, eOut, fig, FLOOR, lerp, poly, rect, seg, addGlow } = Kit
const FIRE = '#ff8a30'
const THROW = 1.15

/** With its tip at the point. */
function burningSpear(g: Context, T: number, x: number, y: number, rot: number): void {
  // The origin is the tip, and the shaft runs back from it along negative x. The angle passed in
  // is therefore the direction in which the spear points.
  Kit.placed(g, x, y, rot, 1, () => {
    rect(g, '#4a2414', -184, -2, 164, 4)
    rect(g, '#ffb060', -184, -2, 164, 1)
    addGlow(g, -12, 0, 32 + 6 * Math.sin(30 * T), FIRE, 0.9)
    poly(g, '#fff8e8', [-26, 0, -19, -6, 0, 0, -19, 6])
  })
}

function spearUnderTheBanner(S: Kit.CineStage, P: Kit.FusionProps): void {
  const { g, t, T } = S
  const [grobrax, gabesku] = P.m
  const rise = eOut(t / 0.6)
  // Starts at 30 and reaches 0 at 0.6. Hero, spear and the embers around it all add it, so they
  // rise as one; leaving it out of one would pull the spear from his hand.
  const sunk = 30 * (1 - rise)
  const held = { x: 234, y: 46 }
  const target = g._wide ? 434 : 380

  S.bg('void', T, { amber: rise })
  Kit.banner(g, 34, 40, T, rise)
  fig(S, gabesku, 82, COMBO_FEET)
  // The pose changes at THROW, the same moment at which the spear switches from held to flying
  // below.
  fig(S, grobrax, 182, COMBO_FEET + sunk, { v: Kit.unarmed(grobrax), pose: t < THROW ? GUARDS : 'thrust' })
  if (t < THROW) {
    // The angle is close to straight up, which would be about -1.571, with a slight lean to the
    // right.
    burningSpear(g, T, held.x, held.y + sunk, -1.527)
    Kit.embers(g, T, 24, 2, held.x - 12, held.x + 12, 110 + sunk)
  } else if (t < 1.4) {
    const hurled = eIn(seg(t, THROW, 1.4))
    const [x, y] = [lerp(held.x, target, hurled), lerp(held.y, 230, hurled)]
    // Taken from the two ends of the flight, so it stays constant and the spear points along its
    // straight path. On the narrow stage it is about 0.9 radians downwards, and flatter on the
    // wide one, where the target is further away.
    const course = Math.atan2(230 - held.y, target - held.x)
    burningSpear(g, T, x, y, course)
    Kit.fireTail(g, x, y, course, 150, 9, FIRE)
  }
  Kit.embers(g, T, 60, 7, 0, 320, FLOOR)
  // Begins at 1.38, just before the spear arrives and stops being drawn at 1.4, so the light
  // covers its disappearance.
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
