// Thutuvrak before the audience, and the girl with the tofu whom nobody knows.
import { Gfx } from '../../../art/gfx.ts'
import { SERIF } from '../../../art/stage.ts'
import { ELEMENTS, type ElementId } from '../../../core/elements.ts'
import { inLang } from '../../../core/language.ts'
import type { BeatPainter } from '../../../draws/film/beats.ts'
import { scene } from '../../../draws/film/beats.ts'
import * as Kit from '../../../draws/intros/kit.ts'
import { idolStage, tofuShop } from '../../../draws/night/film/backdrops.ts'
import { addNightScene } from '../../../draws/night/film/cuts.ts'
import { poseBeat, risen, shadowBeat } from '../../../draws/night/film/moments.ts'
import { person, say } from '../../../draws/night/film/people.ts'
import { glasses, hud, shade, star } from '../../../draws/night/film/props.ts'

const { eased, ell, glow, lerp, lettering, lighter, poly, rect, rgba, ring, seg, wash } = Kit
const { abs, cos, floor, PI, sin } = Math

const PINK = '#ff9ad8'

const riseStage: BeatPainter = (S, hero) => {
  const { g, T } = S
  idolStage(g, T)
  lighter(g, () => glow(g, 160, 130, 80, PINK, 0.4))
  person(S, hero, 160, 200 - 3 * abs(sin(6 * T)), 1.86)
  for (let i = 0; i < 6; i++) star(g, 160 + 60 * cos(2 * T + i), 110 + 30 * sin(2 * T + i), 4, rgba('#fff0f8', 0.8))
  say(S, 160, 4, 'Привет, зал! Я Тутуврак!', 0.1)
}

const riseTofu: BeatPainter = (S, hero) => {
  tofuShop(S.g)
  S.bust(hero, 110, 248, 173)
  glasses(S, hero, 110, 248, 173, 0, '#2a2a30')
  say(S, 200, 82, 'Свежий тофу! Я не она.', 0.2, { soft: true })
}

const riseShadow = shadowBeat({
  back: (g, T) => idolStage(g, T, '#ffd040'),
  double: [228, 214, 1.86],
  hero: [88, 222, 1.98],
  dark: '#140810',
  light: PINK,
  lightY: 140,
  at: 0.62,
  taunt: ['Которая настоящая?', 222],
  denial: ['Не ты!', 88, 0.3],
  acceptance: ['Обе! Обе — я!', 92, 0.62],
})

const riseLanux: BeatPainter = (S, hero) => {
  const { g, t, T } = S
  const rise = eased(t, 0, 0.5)
  wash(g, '#04061a', '#1a0a3a')
  lighter(g, () => {
    for (let i = 0; i < 4; i++) {
      const k = (0.8 * T + 0.25 * i) % 1
      Kit.arc(g, rgba('#ffd850', 0.7 * (1 - k) * rise), 1.5, 190, 80, 20 + 150 * k, 10 + 80 * k)
    }
    glow(g, 190, 120, 110, PINK, 0.3 * rise)
  })
  risen(S, 'lanux', 190, 238, 196, rise)
  person(S, hero, 70, 230, 1.98)
  say(S, 74, 20, 'Ланукс, полный анализ!', 0.05)
}

const VERDICTS: readonly (readonly [ElementId, string])[] = [
  ['phys', 'Слаб'],
  ['fire', 'Слаб'],
  ['ice', 'Сопр.'],
  ['elec', '—'],
]

const riseScan: BeatPainter = (S) => {
  const { g, t, T } = S
  wash(g, '#04061a', '#140a2a')
  const grid = rgba('#ff6ab0', 0.12)
  for (let x = g._wide ? -64 : 0; x < (g._wide ? 384 : 320); x += 16) rect(g, grid, x, 0, 1, 240)
  for (let y = 0; y < 240; y += 16) rect(g, grid, 0, y, 320, 1)
  shade(g, 110, 190, 2.4, T, 1, 5)
  const [x, y] = [lerp(330, 180, eased(t, 0, 0.3)), 30]
  hud(g, x, y, 130, 120, 'ПОЛНЫЙ АНАЛИЗ')
  const font = `8px ${SERIF}`
  for (const [i, [elem, verdict]] of VERDICTS.entries()) {
    Gfx.elemIcon(g, elem, x + 10, y + 24 + 14 * i, 5)
    const row = `${inLang(ELEMENTS[elem].name)}: ${inLang(verdict)}`
    lettering(g, row, x + 20, y + 27 + 14 * i, font, verdict === 'Слаб' ? '#ffd850' : '#bfb0d0', 'left')
  }
  lettering(g, 'Следующий ход:', x + 8, y + 92, font, '#ff6ab0', 'left')
  lettering(g, 'удар по всем', x + 8, y + 104, font, '#ffffff', 'left')
  const warned = seg(t, 0.45, 0.6)
  if (warned > 0 && floor(6 * T) % 2 === 0) lettering(g, 'ОСТОРОЖНО!', 110, 70, `bold 16px ${SERIF}`, '#ff3a5a')
  if (warned > 0.5)
    lighter(g, () => {
      for (const at of [60, 160]) ring(g, rgba('#7ae0ff', 0.8), 2, at, 210, 20)
    })
}

const risePose = poseBeat({
  back: idolStage,
  spirit: ['lanux', 216, 222, 200],
  feet: 222,
  size: 2.1,
  light: PINK,
  glowY: 190,
  dark: '#1a0418',
  behind: ({ g, T }) =>
    lighter(g, () => {
      for (let i = 0; i < 3; i++) {
        const k = (0.6 * T + i / 3) % 1
        ring(g, rgba('#ffd850', 0.5 * (1 - k)), 1, 216, 120, 10 + 90 * k)
      }
    }),
  before({ g, T }) {
    for (let i = 0; i < 6; i++) {
      const k = (0.4 * T + i / 6) % 1
      const [x, y, col] = [30 + 50 * i, 190 - 150 * k, rgba('#ff8ac8', sin(PI * k))]
      for (const side of [-2, 2]) ell(g, col, x + side, y, 2.6, 2.6)
      poly(g, col, [x - 4.4, y + 0.6, x + 4.4, y + 0.6, x, y + 5.4])
    }
  },
})

addNightScene('rise', {
  beats: scene({
    stage: '1: 0.1 win',
    tofu: '0.9: 0.1 text',
    shadow: '1.2: 0.3 debuff, 0.85 buff',
    lanux: '1: 0.1 tech',
    scan: '0.8: 0 select, 0.35 deny, 0.5 shield',
    pose: '1.4: 0.1 star5',
  }),
  quote: 'Внимание, зал: принимаем отзывы! Плохие без очереди!',
  paint: { stage: riseStage, tofu: riseTofu, shadow: riseShadow, lanux: riseLanux, scan: riseScan, pose: risePose },
})
