// Bredipal empties a street, and goes home to sew rabbits.
import type { Context } from '../../../art/canvas.ts'
import { lookWithout } from '../../../art/people/look-of.ts'
import type { BeatPainter } from '../../../draws/film/beats.ts'
import { scene } from '../../../draws/film/beats.ts'
import * as Kit from '../../../draws/intros/kit.ts'
import { atelier } from '../../../draws/intros/props/town-nights.ts'
import { bunny } from '../../../draws/intros/props/town-things.ts'
import { star4 } from '../../../draws/intros/ticket.ts'
import { nightRiver, otherSide } from '../../../draws/night/film/backdrops.ts'
import { addNightScene } from '../../../draws/night/film/cuts.ts'
import { poseBeat, risen, shadowBeat } from '../../../draws/night/film/moments.ts'
import { person, say } from '../../../draws/night/film/people.ts'
import { bolt, flicker, impact, shade } from '../../../draws/night/film/props.ts'

const { eased, ell, flash, glow, hx, lerp, lighter, path, placed, poly, rect, rgba, ring, seg, vignette } = Kit
const { abs, cos, sin, PI } = Math

const GOLD = '#ffd040'

/** Both arms up, with a weight in them. */
const LIFTING = Kit.poseOf([-4, 2, [-166, -176], [166, 176], [-16, -4], [16, 2]], 'lifts a chair')

const paintedRaisedChair = Kit.prop((g) => {
  const [steel, dark, pink, rose, lace] = ['#c4c4d2', '#80808e', '#f0a8c0', '#c87890', '#fff4f4']
  for (const side of [-1, 1]) path(g, dark, 3, [22 * side, 2, -18 * side, 30])
  for (const side of [-1, 1]) path(g, steel, 4, [25 * side, -42, 27 * side, 32])
  rect(g, rose, -25, -42, 50, 18)
  rect(g, pink, -25, -42, 50, 15)
  rect(g, rose, -30, -4, 60, 9)
  rect(g, pink, -30, -4, 60, 6)
  for (let i = 0; i < 11; i++) ell(g, lace, -28 + 5.6 * i, 5, 3, 3)
})

/** A folding chair as he holds it up by its legs, with the middle of its seat at the point. */
function raisedChair(g: Context, x: number, y: number, rot: number): void {
  paintedRaisedChair(g, x, y, { rot })
}

const paintedMotorbike = Kit.thing((g) => {
  for (const hub of [-24, 24]) {
    ring(g, '#1a1a22', 5, hub, -12, 10)
    ring(g, '#8a8a98', 1.4, hub, -12, 6.4)
  }
  poly(g, '#8a1c28', [-14, -26, 4, -30, 16, -24, 8, -12, -12, -12])
  rect(g, '#14141c', -30, -31, 22, 5)
  path(g, '#b8b8c4', 2, [24, -12, 14, -36, 6, -38])
  rect(g, '#b8b8c4', -34, -11, 30, 3)
  ell(g, '#fff0b0', 20, -29, 4, 4)
})

function motorbike(g: Context, x: number, y: number): void {
  Kit.shadow(g, x, y + 1, 84)
  paintedMotorbike(g, x, y)
}

/** A biker with the feet at the point, who has seen enough. */
function biker(g: Context, x: number, y: number, T: number, i: number, sees: boolean): void {
  const run = sin(14 * T + 2 * i)
  const leather = '#14141e'
  Kit.shadow(g, x, 215, 26)
  for (const side of [-1, 1]) {
    Kit.path(g, leather, 6, [x, y - 26, x + 6 * side * run, y - 14, x + 11 * side * run, y - (side * run > 0 ? 0 : 6)])
    Kit.path(g, '#242430', 5, [x, y - 46, x + 13 * side, y - 56 + 3 * run, x + 15 * side, y - 70 + 4 * side * run])
  }
  poly(g, leather, [x - 10, y - 52, x + 10, y - 52, x + 7, y - 22, x - 7, y - 22])
  rect(g, '#c8c8d4', x - 1, y - 50, 2, 26)
  ell(g, ['#c83a3a', '#3a5ac8', '#d8b040'][i], x, y - 62, 9, 10)
  rect(g, '#f0c8a0', x - 7, y - 64, 14, 7)
  for (const eye of [-3, 3]) ell(g, '#ffffff', x + eye, y - 61, 2.4, sees ? 2.6 : 0.8)
  for (const eye of [-3, 3]) ell(g, '#10101a', x + eye, y - 61, 0.8, 0.8)
}

const bredipalGang: BeatPainter = (S, hero) => {
  const { g, t, T } = S
  const flight = seg(t, 0.4, 1)
  const [x, feet] = [92, 260]
  nightRiver(g, T)
  motorbike(g, 262, 214)
  for (let i = 0; i < 3; i++)
    biker(g, lerp(196 + 38 * i, 360 + 44 * i, flight * flight), 212 - (flight ? 6 * abs(sin(14 * T + i)) : 0), T, i, t > 0.1)
  if (t < 0.5)
    for (let i = 0; i < 3; i++) {
      const k = (2.6 * t + i / 3) % 1
      Kit.arc(g, rgba('#ffb070', 0.8 * (1 - k)), 3, x + 10, 106, 26 + 130 * k, 20 + 90 * k, -0.7, 0.7)
    }
  placed(g, x + (t < 0.5 ? sin(70 * T) : 0), 0, 0, 1, () => {
    person(S, hero, 0, feet, {
      v: { mouth: 'open', mood: 'stern', acc: lookWithout(hero, 'bear').acc },
      pose: LIFTING,
      hands: [-1, 1],
      holds: (left, right) => raisedChair(g, (left.x + right.x) / 2, (left.y + right.y) / 2 - 18, -0.07),
    })
  })
  say(S, 182, 66, 'КТО ШУМИТ?!', 0.03, { aside: -54 })
  say(S, 262, 104, 'Бредипал! Бежим!', 0.4, { soft: true })
}

const bredipalShop: BeatPainter = (S, hero) => {
  const { g, t, T } = S
  const sewn = seg(t, 0, 0.8)
  atelier(g)
  lighter(g, () => glow(g, 200, 90, 110, '#ffd890', 0.45))
  S.bust(hero, 100, 216, 176, { v: { mood: 'gentle', blush: true } })
  rect(g, '#7a5236', 0, 200, 320, 40)
  rect(g, '#a87a50', 0, 198, 320, 4)
  for (const y of [214, 228]) rect(g, '#5a3a26', 0, y, 320, 1)
  bunny(g, 232, 168, 3.6)
  // One seam across its middle, and the thread to the needle.
  const [x, y] = [lerp(214, 250, sewn), 182 + 2 * sin(20 * T)]
  for (let i = 0; i < 7; i++) if (214 + 6 * i < x) path(g, '#d83a4a', 1.4, [212 + 6 * i, 185, 216 + 6 * i, 180])
  lighter(g, () => {
    g.strokeStyle = rgba('#fff0c0', 0.9)
    g.lineWidth = 1
    g.beginPath()
    g.moveTo(150, 196)
    g.quadraticCurveTo(190 + 10 * sin(6 * T), 130, x, y)
    g.stroke()
  })
  path(g, '#ffffff', 1.6, [x, y, x + 10, y - 12])
  star4(g, x + 10, y - 12, 6 + 2 * sin(9 * T), '#ffffff', 0.16)
  for (let i = 0; i < 8; i++) {
    const k = (0.5 * T + hx(i, 1, 141)) % 1
    star4(g, 150 + 160 * hx(i, 2, 141), 200 - 150 * k, 2.6, rgba('#ffe8f0', sin(PI * k)), 0.2)
  }
  vignette(g, 0.35)
  say(S, 112, 14, 'Стежок ровней... дыши.', 0.2, { soft: true })
}

const ember = otherSide('ember', '#2a0e08', '#5a2410')

const bredipalShadow = shadowBeat({
  back(g, T) {
    ember(g)
    for (let i = 0; i < 10; i++) {
      const k = (0.3 * T + hx(i, 1, 143)) % 1
      rect(g, rgba('#ffc890', 0.3 * sin(PI * k)), 320 * hx(i, 2, 143), 240 - 240 * k, 3, 3)
    }
  },
  double: [230, 228, 1.05],
  hero: [88, 230, 1.05],
  dark: '#120808',
  light: GOLD,
  at: 0.62,
  taunt: ['Узнают — засмеют!', 222],
  denial: ['НЕПРАВДА!', 88, 0.3],
  acceptance: ['Боюсь. И шью.', 92, 0.62],
  before({ g }, a) {
    g.save()
    g.globalAlpha *= 1 - a
    bunny(g, 256, 150, 1.6)
    g.restore()
  },
})

const bredipalBaibli: BeatPainter = (S, hero) => {
  const { g, t, T } = S
  const rise = eased(t, 0, 0.45)
  const slam = seg(t, 0.55, 0.65)
  nightRiver(g, T)
  g.save()
  if (slam > 0 && slam < 1) g.translate(Math.round(3 * sin(70 * T)), 0)
  lighter(g, () => glow(g, 190, 150, 120, GOLD, 0.3 * rise))
  risen(S, 'baibli', 190, 238, 204, rise, { swing: lerp(-0.4, 1.3, Kit.eOut(slam)) })
  if (slam > 0) {
    for (let i = 0; i < 6; i++) {
      const angle = -PI * (0.1 + 0.16 * i)
      path(g, GOLD, 2, [250, 222, 250 + 60 * slam * cos(angle), 222 + 10 * slam * sin(angle)])
    }
    bolt(g, 250, 0, 250, 222, 7, T, 1 - seg(t, 0.7, 0.95))
  }
  person(S, hero, 70, 230)
  g.restore()
  flash(g, '#fff4c0', 0.7 * slam * (1 - seg(t, 0.65, 0.8)))
  say(S, 74, 20, 'БАЙБЛИ!', 0.05)
}

const bredipalStitch: BeatPainter = (S) => {
  const { g, t, T } = S
  const pull = eased(t, 0, 0.4)
  const hit = seg(t, 0.45, 0.62)
  const a = 1 - seg(t, 0.62, 0.8)
  const [left, right] = [lerp(70, 128, pull), lerp(262, 206, pull)]
  const y = 204
  nightRiver(g, T)
  shade(g, left, y, 2.2, T, a, 1)
  shade(g, right, y, 2.2, T, a, 2)
  const high = 12 * (1 - 0.6 * pull)
  const zigzag = Array.from({ length: 13 }, (_, i) => [lerp(left, right, i / 12), y - 26 + (i % 2 ? -high : high)]).flat()
  path(g, rgba('#7a5a10', a), 4, zigzag)
  path(g, rgba('#ffe890', a), 2, zigzag)
  if (pull < 1) Kit.needle(g, lerp(left, right, pull), y - 44, 30, -0.5, 1)
  bolt(g, 166, 0, 166, 180, 9, T, hit > 0 ? 1 - seg(t, 0.7, 0.9) : 0)
  for (const x of [left, right]) bolt(g, 166, 120, x, y - 40, x > 166 ? 5 : 6, T, hit > 0 ? 0.8 * a : 0)
  impact(g, 166, 180, hit, GOLD, 100)
  flash(g, '#fff4c0', 0.5 * hit * (1 - seg(t, 0.55, 0.7)))
  vignette(g, 0.35)
  say(S, 160, 40, 'СШИЛ! Получите оба!', 0.05)
}

const bredipalPose = poseBeat({
  back: nightRiver,
  spirit: ['baibli', 214, 228, 206, 0.92],
  swing: (T) => 0.2 * sin(1.2 * T),
  light: GOLD,
  glow: 0.28,
  dark: '#1a1004',
  pace: 1.4,
  behind: ({ g, T }) => flicker(g, T, 2, 5, 147),
  before: ({ g }, y) => bunny(g, 164, y - 120, 1.4),
})

addNightScene('bredipal', {
  beats: scene({
    gang: '1: 0.1 deny, 0.5 step',
    shop: '1: 0.1 strum',
    shadow: '1.2: 0.3 debuff, 0.9 buff',
    baibli: '1: 0.05 rumble, 0.6 break',
    stitch: '0.8: 0.05 tech, 0.35 crit',
    pose: '1.4: 0.05 star5',
  }),
  quote: 'ДОБРЫЙ ВЕЧЕР! ...Простите. Подкладку показать?',
  paint: {
    gang: bredipalGang,
    shop: bredipalShop,
    shadow: bredipalShadow,
    baibli: bredipalBaibli,
    stitch: bredipalStitch,
    pose: bredipalPose,
  },
})
