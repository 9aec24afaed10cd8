// Plugris trains, eats, and has one helping that she does not want to swallow.
import type { Context } from '../../../art/canvas.ts'
import type { BeatPainter } from '../../../draws/film/beats.ts'
import { scene } from '../../../draws/film/beats.ts'
import * as Kit from '../../../draws/intros/kit.ts'
import { star4 } from '../../../draws/intros/ticket.ts'
import { diner, otherSide, riverBack } from '../../../draws/night/film/backdrops.ts'
import { addNightScene } from '../../../draws/night/film/cuts.ts'
import { poseBeat, risen, shadowBeat } from '../../../draws/night/film/moments.ts'
import { person, say } from '../../../draws/night/film/people.ts'
import { bustAt } from '../../../draws/night/film/props.ts'

const { eased, eOut, ell, flash, glow, hx, lerp, lighter, placed, rect, rgba, seg } = Kit
const { sin, PI } = Math

const ICE = '#8adfff'

const paintedPost = Kit.prop((g) => {
  rect(g, '#4e3018', -7, -104, 14, 104)
  rect(g, '#7a5230', -7, -104, 5, 104)
  for (const top of [-96, -58]) {
    rect(g, '#5a3a20', -18, top + 2, 36, 11)
    rect(g, '#a87848', -18, top, 36, 10)
  }
  for (let i = 0; i < 5; i++) rect(g, '#f0e0c0', -7, -78 + 4 * i, 14, 2)
})

/** The post that she trains on, tilted by `rot`. */
function post(g: Context, x: number, y: number, rot: number): void {
  paintedPost(g, x, y, { rot })
}

const plugrisKick: BeatPainter = (S, hero) => {
  const { g, t, T } = S
  const hit = seg(t, 0.4, 0.5)
  const lean = eased(t, 0.25, 0.45) * (1 - seg(t, 0.7, 0.9))
  const struck = hit > 0 && hit < 1
  riverBack(g, T)
  post(g, 206 + (struck ? 2 * sin(60 * T) : 0), 200, 0.15 * hit)
  person(S, hero, 150, 214, { s: 0.93, rot: -0.45 * lean })
  lighter(g, () => {
    if (lean > 0.3) Kit.arc(g, rgba('#ffffff', 0.8 * lean), 3, 150, 214, 64, 64, -1.6, -0.55)
    if (struck) star4(g, 196, 150, 26 * (1 - hit), '#ffffff')
  })
  if (struck) Kit.ring(g, rgba('#ffffff', 1 - hit), 2, 196, 150, 8 + 30 * hit)
  say(S, 90, 46, 'Й-йа! С подливой!', 0.35)
}

/** The dish of the house, `k` of its full height. */
function meatMountain(g: Context, T: number, x: number, y: number, k: number): void {
  ell(g, 'rgba(0, 0, 0, 0.35)', x, y + 10, 64, 9)
  ell(g, '#f2f2ee', x, y + 4, 62, 11)
  placed(g, x, y, 0, 1, () => {
    g.scale(1, k)
    for (let row = 0; row < 6; row++) {
      const n = 6 - row
      for (let i = 0; i < n; i++) {
        const [cx, cy] = [(i - (n - 1) / 2) * 17 + 3 * (row % 2), -14 - 15 * row]
        ell(g, '#5a1e10', cx, cy + 2, 12, 10)
        ell(g, (i + row) % 2 ? '#9a4424' : '#b0582e', cx, cy, 11, 8.4)
        ell(g, '#d88a50', cx - 3, cy - 3, 4.4, 2.4, -0.3)
      }
    }
    ell(g, '#4a9a3a', -4, -101, 6, 2.6, 0.5)
    ell(g, '#6ac84a', 5, -102, 6, 2.6, -0.5)
  })
  g.fillStyle = '#c8242e'
  g.beginPath()
  g.ellipse(x, y - 12, 56, 24, 0, 0, PI)
  g.fill()
  rect(g, '#f0c850', x - 54, y - 12, 108, 3)
  Kit.steam(g, T, x, y - 104 * k, 40, 0.8)
}

const plugrisSteak: BeatPainter = (S, hero) => {
  const { g, t, T } = S
  const [x, y, size] = [96, 240, 166]
  const moved = t > 0.25
  diner(g)
  S.bust(hero, x, y, size, { v: moved ? { mouth: 'open', blush: true } : {} })
  meatMountain(g, T, 236, 206, eOut(seg(t, 0, 0.28)))
  if (moved) {
    for (const side of [-1, 1] as const) {
      const eye = bustAt(S, hero, x, y, size, side)
      lighter(g, () => glow(g, eye.x, eye.y, 16, '#ffd850', 0.6))
      star4(g, eye.x, eye.y, 11 + sin(12 * T), '#ffe080', 0.3)
      star4(g, eye.x, eye.y, 6, '#ffffff', 0.3)
    }
  }
  say(S, 126, 52, 'Вся сила в мясе!', 0.28)
}

const plugrisShadow = shadowBeat({
  back: otherSide('gold', '#2a2008', '#6a5418'),
  double: [230, 228, 1.02],
  hero: [92, 230, 1.02],
  dark: '#120e08',
  light: ICE,
  at: 0.6,
  taunt: ['Мне нужна слабая Трегегли.', 228],
  denial: ['Неправда!', 92, 0.25],
  acceptance: ['Это тоже я. Проглочу.', 92, 0.6],
})

const plugrisZoumen: BeatPainter = (S, hero) => {
  const { g, t, T } = S
  const rise = eased(t, 0, 0.45)
  const kick = seg(t, 0.35, 0.7)
  riverBack(g, T)
  flash(g, '#0a1e3c', 0.4)
  lighter(g, () => glow(g, 190, 150, 120, ICE, 0.35 * rise))
  risen(S, 'zoumen', 200, 240, 190, rise, { swing: lerp(0.4, -0.5, kick) })
  for (let i = 0; i < 7; i++) {
    const height = (30 + 40 * hx(i, 1, 111)) * eOut(seg(kick, 0.08 * i, 0.08 * i + 0.4))
    if (height) Kit.iceSpike(g, rgba('#d8f2ff', 0.95), 120 + 30 * i, 214, 7, height, 0)
  }
  person(S, hero, 70, 228, { s: 0.93, rot: -0.4 * eOut(kick) })
  for (let i = 0; i < 20; i++) {
    const k = (1.2 * T + hx(i, 1, 113)) % 1
    star4(g, 30 + 260 * hx(i, 2, 113), 220 - 180 * k, 2.4, rgba('#e8f8ff', sin(PI * k)), 0.2)
  }
  say(S, 74, 20, 'Зоумен! Лёд с горкой!', 0.05)
}

const plugrisPose = poseBeat({
  back(g, T) {
    riverBack(g, T)
    flash(g, '#0a1e3c', 0.3)
  },
  spirit: ['zoumen', 214, 226, 196],
  swing: (T) => 0.1 * sin(1.4 * T),
  light: ICE,
  dark: '#0a1a2a',
  behind({ g }) {
    for (const [i, x] of [30, 90, 150, 250, 310].entries()) {
      Kit.iceSpike(g, rgba('#d8f2ff', 0.8), x, 236, 7, 24 + 20 * hx(i, 3, 115), 0)
    }
  },
})

addNightScene('plugris', {
  beats: scene({
    kick: '1: 0.35 swing, 0.42 hit',
    steak: '0.9: 0.05 chest',
    shadow: '1.2: 0.15 debuff, 0.7 buff',
    zoumen: '0.9: 0 whoosh, 0.2 break',
    pose: '1.3: 0 star4',
  }),
  quote: 'Сильной можно быть и вдвоём. Порция та же, а вкуснее.',
  paint: { kick: plugrisKick, steak: plugrisSteak, shadow: plugrisShadow, zoumen: plugrisZoumen, pose: plugrisPose },
})
