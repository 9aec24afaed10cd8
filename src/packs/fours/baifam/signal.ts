// Baifam on television: an explorer who would rather not be found.
import type { Context } from '../../../art/canvas.ts'
import { bgLayer } from '../../../cine/kit/pictures.ts'
import { can, snowNight, tent } from '../../../draws/intros/props/trades.ts'
import * as Kit from '../../../draws/signal/channels/kit.ts'

const { caption, eOut, lighter, path, person, poly, rect, rgba, seg } = Kit
const { sin } = Math

// The painters are function declarations, so this table can name them before they appear below.
// Their timings have to fit within `len`: the last caption of 'survival' is fully in at 1.8 of 3.
Kit.SHOWS.baifam = [
  {
    key: 'expedition',
    ch: '12',
    len: 2.8,
    light: '#a0c8ff',
    fx: { noise: 0.06, ghost: 0.18, chroma: 1, wobble: 0.4 },
    paint: expedition,
  },
  {
    key: 'survival',
    ch: 'AV',
    len: 3,
    light: '#ffd0a0',
    fx: { noise: 0.08, chroma: 1, wobble: 0.7, track: true },
    paint: survival,
  },
  { key: 'aurora', ch: '', len: 3.6, light: '#80ffc0', fx: { noise: 0.02, wobble: 0.15 }, paint: aurora },
]

/** The whole country learns how to get to her camp. */
function expedition(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  // The studio painter gets no time, so whatever moves on this channel has to be drawn here, on
  // top of it.
  bgLayer(g, 'channel baifam studio', studio)
  // A dotted red route that grows one dot at a time. With seg at 0.5 the loop runs for i from 0 to
  // 5 and shows six dots; the twelfth lands near x 286, y 67, beside the tent.
  for (let i = 0; i < 12 * seg(t, 0.3, 2.2); i++) rect(g, '#d83a3a', 176 + 10 * i, 120 - 20 * sin(0.7 * i) - 3 * i, 4, 3)
  tent(g, 290, 76, 0.7, false)
  Kit.anchorDesk(S, 'townswoman', 'НОВОСТИ МАБРЕСКА')
  person(S, hero, 230, 150, 0.9)
  rect(g, '#0c1e5a', 0, 214, Kit.LW, 26)
  rect(g, '#e8c040', 0, 214, 8, 26)
  caption(g, 'ВЫХОД ЗА СТЕНУ', 14, 217, { size: 18 })
}

function studio(g: Context): void {
  Kit.wash(g, '#1a2a4a', '#0e1a30')
  rect(g, '#d8e4f0', 160, 30, 150, 110)
  rect(g, '#8aa0c0', 160, 30, 150, 3)
  // Five peaks, each 28 wide, run from x 170 to 310, the right edge of the board. Even ones reach
  // y 70 and odd ones y 84.
  for (let i = 0; i < 5; i++) {
    const x = 170 + 28 * i
    poly(g, '#a8b8d0', [x, 130, x + 28, 130, x + 14, i % 2 ? 84 : 70])
  }
}

/** Three steps, and one is at home. */
function survival(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  // The two sways differ in speed, so the picture drifts about instead of sliding along one line.
  Kit.handheld(g, 2 * sin(2.1 * t), 2 * sin(1.6 * t), () => {
    snowNight(g, T, 150)
    tent(g, 250, 168, 1.4, true)
    person(S, hero, 120, 200, 1.2)
    can(g, 156, 176, 1.8, 0.2)
    for (const [i, step] of ['1. КОНСЕРВЫ', '2. ПЕЧКА', '3. СПАЛЬНИК'].entries()) {
      // The steps fade in one after another, starting at 0.4, 1.0 and 1.6, each over 0.2.
      caption(g, step, 14, 20 + 24 * i, { size: 18, a: seg(t, 0.4 + 0.6 * i, 0.6 + 0.6 * i) })
    }
  })
  // Drawn outside the handheld callback, so the title and the playing mark stay still while the
  // scene sways.
  caption(g, 'ВЫЖИВАНИЕ ЗА СТЕНОЙ', 12, 194, { size: 16, col: '#bfe8ff' })
  Kit.playing(g)
}

/** The phone gets the lights, and she gives them the mark they deserve. */
function aurora(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  snowNight(g, T, 170)
  tent(g, 70, 196, 1.6, true)
  person(S, hero, 170, 214, 1.1)
  Kit.mobile(g, 200, 120, 40, 64, '#0e1a30')
  const wave: number[] = []
  // A flat list of x and y for nine points. x runs from 203 to 235, inside the phone that spans
  // 200 to 240, and y stays within 6 of 140.
  for (let d = 0; d <= 32; d += 4) wave.push(203 + d, 140 + 6 * sin(0.2 * d + 2 * t))
  lighter(g, () => path(g, rgba('#6affb8', 0.8), 3, wave))
  // Pops up in the middle of the phone, below the wave, growing to a radius of 7 by 1.9.
  if (t > 1.6) Kit.smiley(g, 220, 166, 7 * eOut(seg(t, 1.6, 1.9)))
  // Drawn last, so the flakes also pass in front of her and the phone.
  Kit.snowfall(g, t, 20, 17, { speed: 12, wind: 6, a: 0.7 })
}
