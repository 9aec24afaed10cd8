// Bredipal empties a street, and goes home to sew rabbits.
import type { Context } from '../../../art/canvas.ts'
import type { BeatPainter } from '../../../draws/film/beats.ts'
import { scene } from '../../../draws/film/beats.ts'
import * as Kit from '../../../draws/intros/kit.ts'
import { flickers, nightRiver, otherSide } from '../../../draws/night/film/backdrops.ts'
import { addNightScene } from '../../../draws/night/film/cuts.ts'
import { poseBeat, risen, shadowBeat } from '../../../draws/night/film/moments.ts'
import { person, say } from '../../../draws/night/film/people.ts'
import { bolt, bunny, impact, shade, star } from '../../../draws/night/film/props.ts'

const { eased, ell, flash, glow, hx, lerp, lighter, path, placed, poly, rect, rgba, ring, seg } = Kit
const { abs, cos, sin, PI } = Math

const GOLD = '#ffd040'

/** A folding chair. */
function chair(g: Context): void {
  rect(g, '#7a7a84', -12, -2, 24, 4)
  rect(g, '#9a9aa4', 8, -26, 4, 26)
  for (const leg of [-12, 9]) rect(g, '#6a6a72', leg, 2, 3, 20)
  rect(g, '#5a5a62', -10, 12, 20, 2)
}

function motorbike(g: Context): void {
  ell(g, '#3a3a40', 270, 214, 24, 6)
  for (const hub of [252, 290]) ring(g, '#5a5a62', 3, hub, 204, 9)
}

/** A biker with the feet at the point, who has seen enough. */
function biker(g: Context, x: number, y: number, sees: boolean): void {
  placed(g, x, y, 0, 1, () => {
    const leather = '#0a0a12'
    ell(g, leather, 0, -38, 7, 8)
    poly(g, leather, [-9, -30, 9, -30, 7, -8, -7, -8])
    poly(g, leather, [-7, -8, -2, -8, -6, 0, -10, 0])
    poly(g, leather, [7, -8, 2, -8, 8, 0, 12, 0])
    if (sees) for (const eye of [-2, 2]) ell(g, '#ffffff', eye, -39, 1, 1)
  })
}

const bredipalGang: BeatPainter = (S, hero) => {
  const { g, t, T } = S
  const flight = seg(t, 0.4, 1)
  nightRiver(g, T)
  for (let i = 0; i < 3; i++) biker(g, lerp(210 + 30 * i, 360 + 30 * i, flight), 214 - 4 * abs(sin(14 * T + i)), flight < 0.2)
  motorbike(g)
  person(S, hero, 96, 228, 2.1)
  placed(g, 128, 104, 0.35, 1, () => chair(g))
  say(S, 120, 4, 'КТО ШУМИТ?!', 0.05)
  say(S, 256, 120, 'Бредипал! Бежим!', 0.45, { soft: true })
}

const CLOTHS = ['#c8243a', '#3a6ac8', '#e8d070', '#f2ece0', '#6ac87a']

/** The shelves of the craft shop. */
function craftShop(g: Context): void {
  Kit.wash(g, '#1a1018', '#3a2418')
  for (let i = g._wide ? -1 : 0; i < (g._wide ? 7 : 6); i++) {
    rect(g, '#2a1a14', 54 * i, 20, 50, 110)
    for (let j = 0; j < 4; j++) rect(g, CLOTHS[(i + j + 5) % 5], 54 * i + 3, 26 + 26 * j, 44, 20)
  }
  lighter(g, () => glow(g, 180, 60, 60, '#ffd890', 0.4))
  rect(g, '#5a3a26', 0, 170, Kit.LW, 70)
}

const bredipalShop: BeatPainter = (S, hero) => {
  const { g, t, T } = S
  const x = 210 + 40 * seg(t, 0, 0.8)
  craftShop(g)
  S.bust(hero, 112, 250, 179)
  bunny(g, 230, 180, 3.2)
  lighter(g, () => {
    g.strokeStyle = rgba('#f4f4ff', 0.9)
    g.lineWidth = 1
    g.beginPath()
    g.moveTo(170, 150)
    g.quadraticCurveTo(200 + 10 * sin(6 * T), 120, x, 196)
    g.stroke()
    star(g, x, 196, 4, '#ffffff')
  })
  for (let i = 0; i < 8; i++) {
    const k = (0.5 * T + hx(i, 1, 141)) % 1
    star(g, 150 + 160 * hx(i, 2, 141), 210 - 160 * k, 2.4, rgba('#ffe8f0', sin(PI * k)))
  }
  say(S, 112, 40, 'Стежок ровней... дыши.', 0.3, { soft: true })
}

const ember = otherSide('#2a0e08', '#5a2410', 0.22)

const bredipalShadow = shadowBeat({
  back(g, T) {
    ember(g)
    lighter(g, () => {
      for (let i = 0; i < 10; i++) {
        const k = (0.3 * T + hx(i, 1, 143)) % 1
        rect(g, rgba('#ffc890', 0.3 * sin(PI * k)), 320 * hx(i, 2, 143), 240 - 240 * k, 3, 3)
      }
    })
  },
  double: [230, 228, 2.1],
  hero: [88, 230, 2.1],
  dark: '#120808',
  light: GOLD,
  at: 0.62,
  taunt: ['Узнают — засмеют!', 222],
  denial: ['НЕПРАВДА!', 88, 0.3],
  acceptance: ['Боюсь. И шью.', 92, 0.62],
  before: ({ g }, a) => bunny(g, 256, 150, 1.6, 1 - a),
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
  person(S, hero, 70, 230, 1.98)
  g.restore()
  say(S, 74, 20, 'БАЙБЛИ!', 0.05)
  flash(g, '#fff4c0', 0.7 * slam * (1 - seg(t, 0.65, 0.8)))
}

const bredipalStitch: BeatPainter = (S) => {
  const { g, t, T } = S
  const pull = eased(t, 0, 0.45)
  const hit = seg(t, 0.5, 0.65)
  const a = 1 - seg(t, 0.6, 0.8)
  const [left, right] = [lerp(80, 136, pull), lerp(250, 196, pull)]
  nightRiver(g, T)
  shade(g, left, 196, 1.4, T, a, 1)
  shade(g, right, 196, 1.4, T, a, 2)
  const high = 8 * (1 - 0.6 * pull)
  const zigzag = Array.from({ length: 13 }, (_, i) => [lerp(left, right, i / 12), 172 + (i % 2 ? -high : high)]).flat()
  lighter(g, () => path(g, rgba('#fff4f8', 0.95 * a), 1.5, zigzag))
  if (hit > 0) bolt(g, 166, 0, 166, 180, 9, T, 1 - seg(t, 0.7, 0.9))
  impact(g, 166, 180, hit, GOLD, 3, 10, 80, 70)
  say(S, 160, 40, 'СШИЛ! Получите оба!', 0.05)
}

const bredipalPose = poseBeat({
  back: nightRiver,
  spirit: ['baibli', 214, 228, 206],
  a: () => 0.92,
  swing: (T) => 0.2 * sin(1.2 * T),
  light: GOLD,
  glow: 0.28,
  dark: '#1a1004',
  pace: 1.4,
  behind({ g, T }) {
    for (let i = 0; i < 2; i++) if (flickers(i, T, 5, 147, 0.55)) bolt(g, 230 + 16 * i, 30, 200 + 30 * i, 150, 21 + i, T, 0.5)
  },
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
