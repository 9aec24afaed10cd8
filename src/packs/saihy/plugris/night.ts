// Plugris trains, eats, and has one helping that she does not want to swallow.
import type { Context } from '../../../art/canvas.ts'
import { SERIF } from '../../../art/stage.ts'
import type { BeatPainter } from '../../../draws/film/beats.ts'
import { scene } from '../../../draws/film/beats.ts'
import * as Kit from '../../../draws/intros/kit.ts'
import { otherSide, riverBack } from '../../../draws/night/film/backdrops.ts'
import { addNightScene } from '../../../draws/night/film/cuts.ts'
import { poseBeat, risen, shadowBeat } from '../../../draws/night/film/moments.ts'
import { person, say } from '../../../draws/night/film/people.ts'
import { bustAt, iceSpike, star } from '../../../draws/night/film/props.ts'

const { eased, eOut, ell, flash, glow, hx, lerp, lighter, placed, rect, rgba, seg } = Kit
const { sin, PI } = Math

const ICE = '#8adfff'

/** The post that she trains on, with its foot at the point. */
function post(g: Context, x: number, y: number, rot: number): void {
  placed(g, x, y, rot, 1, () => {
    rect(g, '#6a4a2a', -6, -70, 12, 70)
    for (const top of [-62, -34]) rect(g, '#8a6a3a', -14, top, 28, 8)
  })
}

const plugrisKick: BeatPainter = (S, hero) => {
  const { g, t, T } = S
  const hit = seg(t, 0.4, 0.5)
  const lean = eased(t, 0.25, 0.45) * (1 - seg(t, 0.7, 0.9))
  const struck = hit > 0 && hit < 1
  riverBack(g, T)
  post(g, 206 + (struck ? 2 * sin(60 * T) : 0), 200, 0.15 * hit)
  person(S, hero, 150, 214, 1.86, { rot: -0.45 * lean })
  lighter(g, () => {
    if (lean > 0.3) Kit.arc(g, rgba('#ffffff', 0.8 * lean), 3, 150, 214, 64, 64, -1.6, -0.55)
    if (struck) star(g, 196, 150, 26 * (1 - hit), '#ffffff')
  })
  if (struck) Kit.ring(g, rgba('#ffffff', 1 - hit), 2, 196, 150, 8 + 30 * hit)
  say(S, 90, 46, 'Й-йа! С подливой!', 0.35)
}

const SIGNS = ['«ПЛЕМАЙМ»', 'МЯСНАЯ ГОРА', 'БЕЗ СТРАХОВКИ']

/** The diner, whose signs tell of its one famous dish. */
function diner(g: Context): void {
  Kit.wash(g, '#3a2414', '#6a4020')
  rect(g, '#5a3018', 0, 0, Kit.LW, 40)
  for (const [i, text] of SIGNS.entries()) {
    rect(g, '#f2e2b8', 14 + 102 * i, 8, 90, 24)
    Kit.lettering(g, text, 59 + 102 * i, 24, `bold 9px ${SERIF}`, '#7a2414')
  }
  rect(g, '#7a4a28', 0, 170, Kit.LW, 70)
  rect(g, '#a06a3a', 0, 168, Kit.LW, 4)
}

/** The dish of the house, `b` of its full size. */
function meatMountain(g: Context, b: number): void {
  ell(g, '#f2f2ee', 228, 182, 54 * b, 14 * b)
  ell(g, '#c8242e', 228, 178, 50 * b, 30 * b)
  ell(g, '#8a3a1a', 228, 182 - 26 * b, 46 * b, 34 * b)
  for (let i = 0; i < 6; i++) ell(g, '#b0582a', 198 + 12 * i, 182 - 40 * b + 6 * (i % 2), 9 * b, 5 * b, 0.3)
}

function vapour(g: Context, T: number): void {
  lighter(g, () => {
    g.lineWidth = 1.5
    for (let i = 0; i < 4; i++) {
      const k = (0.8 * T + 0.25 * i) % 1
      const [x, y] = [208 + 12 * i, 122 - 30 * k]
      g.strokeStyle = rgba('#ffffff', 0.4 * (1 - k))
      g.beginPath()
      g.moveTo(x, y)
      g.quadraticCurveTo(x + 10, y - 10, x, y - 24)
      g.stroke()
    }
  })
}

const plugrisSteak: BeatPainter = (S, hero) => {
  const { g, t, T } = S
  diner(g)
  S.bust(hero, 118, 248, 166)
  meatMountain(g, eased(t, 0, 0.3))
  vapour(g, T)
  if (t > 0.3) {
    const [left, right] = ([-1, 1] as const).map((side) => bustAt(S, hero, 118, 248, 166, side))
    lighter(g, () => {
      for (const { x } of [left, right]) star(g, x, left.y, 6, '#ffe080')
    })
  }
  say(S, 120, 50, 'Вся сила в мясе!', 0.3)
}

const plugrisShadow = shadowBeat({
  back: otherSide('#2a2008', '#6a5418'),
  double: [230, 228, 2.04],
  hero: [92, 230, 2.04],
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
  for (let i = 0; i < 7; i++)
    iceSpike(g, 120 + 30 * i, 214, (30 + 40 * hx(i, 1, 111)) * eOut(seg(kick, 0.08 * i, 0.08 * i + 0.4)), 0.95)
  person(S, hero, 70, 228, 1.86, { rot: -0.4 * eOut(kick) })
  for (let i = 0; i < 20; i++) {
    const k = (1.2 * T + hx(i, 1, 113)) % 1
    star(g, 30 + 260 * hx(i, 2, 113), 220 - 180 * k, 2.4, rgba('#e8f8ff', sin(PI * k)))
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
    for (const [i, x] of [30, 90, 150, 250, 310].entries()) iceSpike(g, x, 236, 24 + 20 * hx(i, 3, 115), 0.8)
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
