// Dashas catches the pass in her viewfinder, and keeps the photograph.
import type { Context } from '../../../art/canvas.ts'
import * as Kit from '../../../draws/intros/kit.ts'
import { addEntrance } from '../../scene-kit.ts'

const { CX, CY, eOut, hx, lerp, rect, rgba, seg, sm } = Kit
const { sin } = Math
const ICE = '#a8e0ff'
const NIGHT = '#101838'
const WHITE = '#ffffff'

/**
 * Drawn after the scene and its vignette, so its marks stay at full brightness. The bracket
 * half-width is measured from the left edge to x 160, so the frame is right on both sides just
 * when the two edges lie evenly about 160.
 */
function viewfinder(g: Context, T: number): void {
  const [left, right] = [Kit.across(g, 0) + 14, Kit.across(g, 1) - 14]
  Kit.brackets(g, 160, 120, 160 - left, 80, WHITE, 16)
  // The red dot is lit for a third of a second and dark for the next: at T 0.2 the floor is 0 and
  // it shows, at T 0.4 the floor is 1 and it does not.
  if (Math.floor(3 * T) % 2 === 0) Kit.ell(g, '#ff3040', left + 12, 52, 3.5, 3.5)
  rect(g, WHITE, left + 20, 49, 16, 2)
  rect(g, WHITE, left + 20, 53, 10, 2)
  for (let i = 0; i < 4; i++) rect(g, rgba(WHITE, i < 3 ? 1 : 0.3), right - 28 + 5 * i, 48, 3, 7)
}

/**
 * The pass and the small brackets share one x and y, which is what makes the frame track its
 * target. The flash comes last so that it whitens the viewfinder marks too.
 */
const take: Kit.Shot = (S, P, k) => {
  const { g, T } = S
  Kit.zoom(g, 160, 100, 1.2, () => S.bg('parlor', T, { moving: true }))
  Kit.vignette(g, 0.7)
  const { x, y } = Kit.along(k, 0, 0.9, 40, 70, 196, 104, 12)
  // The half-width closes from 36 to 14 while k goes from 0.55 to 0.85, and the half-height
  // follows at three quarters of it, 27 down to 10.5. The brackets turn from green to white at
  // 0.85, just as the closing ends.
  const half = lerp(36, 14, sm(seg(k, 0.55, 0.85)))
  Kit.pass(g, P, x, y, { s: 1.5, rot: 0.2, spin: 7 * k })
  Kit.brackets(g, x, y, half, 0.75 * half, k < 0.85 ? '#a8ffb8' : WHITE, 6)
  viewfinder(g, T)
  // The flash begins at 0.92, the number the shutter sound has in the list below, and fades
  // between 0.95 and 1.1, where 1.1 is also the first cut.
  if (k >= 0.92) Kit.flash(g, WHITE, 1 - seg(k, 0.95, 1.1))
}

const developing: Kit.Shot = (S, P, k) => {
  const { g, T } = S
  Kit.wash(g, '#1c100c', '#48281c')
  Kit.addGlow(g, 190, 110, 160, ICE, 0.45)
  Kit.shards(g, T, 214, 100, 6, 70, ICE, 0.8)
  S.bust(P.look, 214, Kit.BASELINE, 166, { v: { closed: true, mouth: 'open' } })
  // The print rises from y 260 to 126 by k 0.4, rocking between -0.17 and -0.07 radians. Its
  // contents are placed about its own centre, hence the -w / 2 and -h / 2.
  Kit.snap(g, 110, lerp(260, 126, eOut(k / 0.4)), 64, 76, -0.12 + 0.05 * sin(9 * k), (w, h) => {
    rect(g, NIGHT, -w / 2, -h / 2, w, h)
    // The star positions depend on i and fixed seeds and not on k, so they stay put while the
    // print moves.
    for (let i = 0; i < 12; i++) rect(g, WHITE, w * (hx(i, 1, 95) - 0.5), h * (hx(i, 2, 95) - 0.5), 1, 1)
    Kit.pass(g, P, 0, 0, { s: 1.4, glow: 0.8 })
    // The picture is complete from the start and a cream sheet lies over it. The sheet's opacity
    // drops from 1 to 0 between k 0.15 and 0.7, which reads as developing, so it has to be drawn
    // last.
    rect(g, rgba('#f0e8d4', 1 - seg(k, 0.15, 0.7)), -w / 2, -h / 2, w, h)
  })
}

const album: Kit.Shot = (S, P, k) => {
  const { g, T } = S
  Kit.settle(g, k, 1, () => {
    S.bg('parlor', T, { moving: true })
    Kit.flash(g, '#000000', 0.25)
    for (const [i, x] of [24, 262, 72, 298, 118, 238].entries()) {
      // A print takes about 8.3 seconds to fall from y -10 to 250 and then starts again at the
      // top. The 0.37 step spreads the six apart: at T 1 the third one (i = 2) has phase 0.12 +
      // 0.74 = 0.86 and hangs near y 214.
      const phase = (0.12 * T + 0.37 * i) % 1
      Kit.placed(g, x + 6 * sin(T + i), 260 * phase - 10, sin(1.4 * T + 2 * i), 0.5, () =>
        Kit.snap(g, 0, 0, 28, 34, 0, (w, h) => rect(g, [ICE, '#ff9ad0', '#ffd060'][i % 3], -w / 2, -h / 2, w, h)),
      )
    }
    Kit.stand(g, ICE)
    Kit.shards(g, T, CX, CY - 90, 5, 70, ICE, 0.7)
    Kit.pose(S, P)
    // The little photograph is hung on the hand's position, so it goes wherever the pose puts the
    // hand. It is drawn after the figure to lie over the fingers.
    const { x, y } = Kit.hand(P, 1)
    Kit.placed(g, x + 5, y - 3, 0.2, 1, () => {
      rect(g, '#2a2430', -7, -8, 14, 16)
      rect(g, '#f8f2e4', -6, -7, 12, 14)
      rect(g, NIGHT, -4, -5, 8, 8)
      // The strip across the top of the picture takes its colour from the kind of pass, standard
      // or not, so the keepsake matches the pass that was caught.
      rect(g, Kit.TICKET[P.standard ? 'standard' : 'ev'][0], -4, -5, 8, 3)
    })
  })
}

// The cuts at 1.1 and 2.1 divide the 3.2 seconds into three shots of 1.1, 1 and 1.1. The sounds
// are timed against the whole entrance: the sparkle at 2.1 falls on the second cut, so moving a
// cut means moving its sound.
addEntrance('dashas', {
  d: 3.2,
  line: 'Стой, не моргай! Есть, с первого дубля! Версия сорок два: мы уже были знакомы.',
  sfx: [
    [0.1, 'whoosh'],
    [0.8, 'beep'],
    [0.92, 'shutter'],
    [1.7, 'glint'],
    [2.1, 'sparkle'],
  ],
  act: Kit.shots([1.1, 2.1], [take, developing, album], [2.1]),
})
