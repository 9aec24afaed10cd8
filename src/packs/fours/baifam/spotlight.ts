// Baifam meets a crowd, and pitches a tent in the middle of the hall.
import { scene } from '../../../draws/film/beats.ts'
import * as Kit from '../../../draws/spotlight/kit.ts'

// Each beat name must match a key in PAINTERS, and `brief` and `jury` name beats from the same
// list. The painters keep their own timings, so moving a sound cue does not move the picture: the
// door sounds at 1.2, while she slips inside between 1.1 and 1.5.
Kit.CUTS.baifam = {
  brief: 'family',
  jury: 'pose',
  beats: scene({
    tent: `${Kit.BAR}: 0.1 step, 0.5 swing, 0.8 swing, 1.2 door`,
    family: `${Kit.BAR / 2}: 0.05 step, 0.3 text, 0.6 deny`,
    pose: `${Kit.BAR / 2}: 0.05 heal, 0.45 star4`,
  }),
}

const { ell, eOut, lerp, path, poly, rect, rgba, seg, sm } = Kit
const { sin } = Math

/**
 * The origin is the middle of the tent's foot, so callers place it by its ground point. The door
 * is painted after both walls, or they would cover it.
 */
const paintedTent = Kit.prop((g, { open }: { open: number }) => {
  poly(g, '#c84a34', [0, -50, 40, 0, 56, -8, 14, -46])
  poly(g, '#f0805a', [-40, 0, 0, -50, 40, 0])
  poly(g, '#3a1418', [-12 * open, 0, 0, -30, 12 * open, 0])
  path(g, '#4a2c20', 1.4, [0, -50, 0, -58])
})

/** It stands on the point, and rises as `up` runs from 0 to 1; its door is 24 × `open` wide. */
function tent(g: Kit.Context, x: number, y: number, up: number, open: number, k = 1): void {
  if (up <= 0) return
  g.save()
  // Moving before scaling makes the tent grow upwards from its foot. In the other order its y
  // position would shrink along with it.
  g.translate(x, y)
  g.scale(1, up)
  paintedTent(g, 0, 0, { s: k, open })
  g.restore()
}

function pitch(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const inside = seg(t, 1.1, 1.5)
  Kit.hallShot(S, () => {
    for (let i = 0; i < 6; i++) {
      // Six passers-by 70 apart fill the 420 of the wrap exactly, so the gaps stay even when one
      // leaves at the right and comes back at the left.
      const x = ((50 * T + 70 * i) % 420) - 40
      ell(g, '#140b28', x, 166, 7, 8)
      rect(g, '#140b28', x - 8, 174, 16, 48)
    }
    tent(g, 236, 206, eOut(seg(t, 0.4, 0.9)), lerp(1, 0.3, inside), 1.4)
    // She walks from x 120 to 192 by 0.4, waits, then covers the last 48 to x 240 while fading
    // out, as the tent stands at 236. Once she is fully inside, the sigh takes her place.
    if (inside < 1) Kit.guest(S, hero, 120 + 72 * sm(seg(t, 0, 0.4)) + 48 * inside, 0.6, { a: 1 - inside })
    else Kit.lettering(g, 'ф-фух', 250, 120, `bold 14px ${Kit.SERIF}`, '#ffd060')
  })
}

function family(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  const come = eOut(seg(t, 0, 0.3))
  const peek = seg(t, 0.3, 0.45)
  Kit.hallShot(S, () => {
    tent(g, 160, 206, 1, 1.4, 1.6)
    // Clipped to the doorway, so she seems to rise from inside the tent. The door is 24 × 1.4 ×
    // 1.6, about 54 wide, and the clip is 56; change them together.
    if (peek > 0) Kit.clip(g, 132, 140, 56, 66, () => S.bust(hero, 160, lerp(240, 206, peek), 58))
    for (const x of [86, 234]) ell(g, 'rgba(0, 0, 0, 0.4)', x, 222, 22, 4)
    // The two relatives come in from beyond either edge and stop at x 86 and 234, where their
    // shadows already lie.
    S.fig('trikeshal', lerp(-30, 86, come), 224, { k: 1.9375 })
    S.fig('brokefas', lerp(350, 234, come), 224, { k: 1.8125 })
  })
}

function pose(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T, d } = S
  const lit = 0.45 * seg(t, 0, 0.5)
  Kit.wash(g, '#04081a', '#1a2c50')
  Kit.lighter(g, () => {
    for (const [i, col] of ['#5affa0', '#5ae0ff', '#b07aff'].entries()) {
      const band: number[] = []
      // Each band starts and ends well outside the picture, so its ends do not show. All three
      // share one phase and wave in step, 18 apart.
      for (let x = -60; x <= 380; x += 10) band.push(x, 40 + 18 * i + 10 * sin(0.04 * x + 1.5 * T))
      path(g, rgba(col, lit), 10, band)
    }
  })
  Kit.stars(g, T, 50, 2, 0.6)
  const { x, y, size } = Kit.POSE
  S.bust(hero, x, y, size)
  // In a beat shorter than 1.2 the flashes run at double speed.
  Kit.camFlashes(g, d < 1.2 ? 2 * t : t)
  Kit.vignette(g, 0.4)
}

// The beat called 'tent' is painted by pitch, because the name tent belongs to the drawing helper
// above.
Kit.PAINTERS.baifam = { tent: pitch, family, pose }
Kit.CUT_LINES.baifam = {
  tent: 'Приём. Вокруг люди. Ставлю палатку.',
  family: 'Закрыто. Родня тоже люди. Приём.',
  pose: 'Слышу одну себя. Связь отличная.',
}
Kit.QUOTES.baifam = 'Приём. Посетителей ноль. Лучший день выставки. Конец связи.'
