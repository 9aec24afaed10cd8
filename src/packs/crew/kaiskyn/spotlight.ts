// Kaiskyn inspects the figures that are sold of her, and has them cleared.
import { scene } from '../../../draws/film/beats.ts'
import * as Kit from '../../../draws/spotlight/kit.ts'

// Stages her spotlight in three cuts: she inspects a stall of her own figures, smashes through
// them in a spin, and poses as a diamond lands. The names dolls, spin and pose link the beats here
// with the painters and the spoken lines at the end, so a cut has to be renamed in each place. The
// times in the beat strings go with those in the painters, such as 0.5 for the start of the scan.
Kit.CUTS.kaiskyn = {
  brief: 'spin',
  jury: 'pose',
  beats: scene({
    dolls: `${Kit.BAR}: 0.1 step, 0.5 scan, 1.0 text, 1.3 deny`,
    spin: `${Kit.BAR / 2}: 0.05 swing, 0.3 swing, 0.55 break_obj`,
    pose: `${Kit.BAR / 2}: 0.05 whoosh, 0.3 break, 0.5 star4`,
  }),
}

const { eOut, ell, lerp, lighter, path, placed, poly, rect, rgba, seg, addGlow, sm } = Kit
const { cos, floor, sin, PI } = Math
const ICE = '#a8d8ff'

/** The top of the table. */
const SHELF = 168

function plinth(g: Kit.Context, x: number, y: number): void {
  ell(g, '#2a1c44', x, y + 1, 12, 4)
  ell(g, '#8a68c0', x, y - 1, 11, 3.4)
  ell(g, '#b498e0', x, y - 2, 9, 2.4)
}

/**
 * Shared by the stall, its shadow, its sign and the scan beam, so these move together. The dolls
 * and the price tag have fixed positions and do not follow.
 */
const STALL = { x: 150, w: 150 }

const paintedStall = Kit.thing((g) => {
  const { x, w } = STALL
  rect(g, '#2c1e4a', x, SHELF, w, 54)
  for (let i = 0; i < 5; i++)
    poly(g, '#3c2a64', [x + 31 * i, SHELF, x + 31 * i + 22, SHELF, x + 31 * i + 15, 221, x + 31 * i + 5, 221])
  rect(g, '#c8b0f0', x - 3, SHELF, w + 6, 4)
})

function stall(g: Kit.Context): void {
  Kit.ell(g, 'rgba(0, 0, 0, 0.4)', STALL.x + STALL.w / 2, 222, 0.56 * STALL.w, 5)
  paintedStall(g, 0, 0)
  rect(g, '#fff4e0', STALL.x + 35, SHELF + 14, 80, 19)
  Kit.lettering(g, 'ФИГУРКИ', STALL.x + 75, SHELF + 28, `bold 12px ${Kit.SERIF}`, '#6a3a9c')
}

function dolls(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  const going = seg(t, 0, 0.5)
  const scan = seg(t, 0.5, 0.9)
  const tag = seg(t, 0.95, 1.2)
  Kit.hallShot(S, () => {
    stall(g)
    // Five dolls, at 170, 198, 226, 254 and 282. They are drawn after the stall, so they stand in
    // front of the table top.
    for (let x = 170; x <= 282; x += 28) {
      plinth(g, x, SHELF - 1)
      S.fig(hero, x, SHELF - 2, { k: 0.66 })
    }
    Kit.guest(S, hero, lerp(-20, 110, sm(going)), 0.6, { hop: Kit.bounce(t, going) })
    // Both ends are left out, so the beam is gone before the scan starts and once it is done. In
    // between it sinks from 120 to 170, just past the table top.
    if (scan > 0 && scan < 1)
      lighter(g, () => {
        rect(g, rgba('#50f0ff', 0.3), STALL.x, lerp(120, 170, scan) - 2, STALL.w, 5)
        rect(g, '#a8ffff', STALL.x, lerp(120, 170, scan), STALL.w, 1)
      })
    if (tag > 0)
      placed(g, 226, 124, -0.1, tag, () => {
        rect(g, '#1a1430', -24, -13, 48, 26)
        rect(g, '#fff4e0', -22, -11, 44, 22)
        Kit.lettering(g, '70%', 0, 6, `bold 16px ${Kit.SERIF}`, '#d03040')
      })
  })
}

function spin(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  const turn = 18 * t
  Kit.stageFloor(g, 0.55)
  Kit.beam(g, Kit.CX, ICE, 1, 56)
  lighter(g, () => {
    for (let i = 0; i < 3; i++)
      Kit.arc(g, rgba('#e0f4ff', 0.7 - 0.2 * i), 3, Kit.CX, 170, 60 + 10 * i, 16 + 3 * i, turn - 2.4, turn)
  })
  const hammer = (): void => Kit.hammer(g, Kit.CX + 46 * cos(turn), 176 + 10 * sin(turn), 1.1, turn + PI / 2)
  // The hammer circles her on a flat ellipse. While the sine is negative it is on the far, higher
  // half and must be drawn before her; otherwise it is drawn after her and passes in front.
  if (sin(turn) < 0) hammer()
  Kit.guest(S, hero, Kit.CX, 0.62, { flip: floor(turn / 3) % 2 === 1 })
  if (sin(turn) >= 0) hammer()
  for (let i = 0; i < 4; i++) {
    // The figures leave 0.04 apart but finish together at 0.9. The two on the left fly 120 to the
    // left and the other two as far to the right, in an arc 60 high.
    const k = seg(t, 0.45 + 0.04 * i, 0.9)
    const x = 100 + 40 * i + (i < 2 ? -120 : 120) * k
    if (k > 0) S.fig(hero, x, 180 - 60 * sin(PI * k), { k: 0.66, flip: i % 2 === 1 })
  }
  Kit.vignette(g, 0.4)
}

/** A cut diamond whose girdle is at the point. */
function gem(g: Kit.Context, x: number, y: number, r: number): void {
  // The flat top is 0.6 of the radius above the girdle and the tip 1.2 below it, so with r = 26 at
  // y = 90 the stone reaches from 74.4 to 121.2.
  const table = y - 0.6 * r
  poly(g, '#90ccf0', [x - r, y, x - 0.6 * r, table, x + 0.6 * r, table, x + r, y, x, y + 1.2 * r])
  poly(g, '#e4f6ff', [x - 0.6 * r, table, x + 0.6 * r, table, x + r, y, x - r, y])
  path(g, '#4a88c0', 1, [x - r, y, x + r, y])
  path(g, '#4a88c0', 1, [x, table, x, y + 1.2 * r])
}

function pose(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  Kit.poseShot(S, hero, ICE, {
    before() {
      const landed = seg(t, 0.3, 0.7)
      gem(g, 256, lerp(-40, 90, eOut(seg(t, 0, 0.32))), 26)
      // The glow and the burst start at 0.3, with the break sound, just before the fall ends at
      // 0.32, so the landing and its flash read as one blow.
      if (t > 0.3) addGlow(g, 256, 90, 40, '#c8f0ff', 0.9 * (1 - landed))
      Kit.diamondBurst(g, 256, 116, landed, '#c8e8ff', 14, 87)
    },
  })
}

Kit.PAINTERS.kaiskyn = { dolls, spin, pose }
Kit.CUT_LINES.kaiskyn = {
  dolls: 'Даю три слова. Не я. Брак.',
  spin: 'Одно слово. Распродажа.',
  pose: 'Ноль слов.',
}
Kit.QUOTES.kaiskyn = 'Даю шесть слов. Аплодисменты скучные. Алмаз нормальный. Дальше. Выход.'
