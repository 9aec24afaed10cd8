// Thutuvrak before the audience, and the girl with the tofu whom nobody knows.
import { Gfx } from '../../../art/gfx.ts'
import type { Look } from '../../../art/people/look.ts'
import { SERIF } from '../../../art/stage.ts'
import { ELEMENTS, type ElementId } from '../../../core/elements.ts'
import { inLang } from '../../../core/language.ts'
import type { BeatPainter } from '../../../draws/film/beats.ts'
import { scene } from '../../../draws/film/beats.ts'
import * as Kit from '../../../draws/intros/kit.ts'
import { star4 } from '../../../draws/intros/ticket.ts'
import { glowSticks, idolStage, tofuShop } from '../../../draws/night/film/backdrops.ts'
import { addNightScene } from '../../../draws/night/film/cuts.ts'
import { poseBeat, risen, shadowBeat } from '../../../draws/night/film/moments.ts'
import { person, say } from '../../../draws/night/film/people.ts'
import { hud, shade, sunglasses } from '../../../draws/night/film/props.ts'

const { eased, flash, glow, lerp, lettering, lighter, rect, rgba, ring, seg, vignette, wash } = Kit
const { abs, cos, floor, PI, sin } = Math

const PINK = '#ff9ad8'

/** One arm up, waving, the other hand at the waist. */
const WAVES = [
  Kit.poseOf([-3, 4, [-46, 52], [140, 176], [-13, -3], [11, 2]], 'idol waves'),
  Kit.poseOf([-3, 4, [-46, 52], [136, 138], [-13, -3], [11, 2]], 'idol waves on'),
]
const waving = (T: number): Kit.FigureOptions['pose'] => WAVES[floor(4 * T) % 2]

const riseStage: BeatPainter = (S, hero) => {
  const { g, T } = S
  idolStage(g, T)
  lighter(g, () => glow(g, 160, 120, 90, PINK, 0.45))
  const hop = 8 * abs(sin(6 * T))
  Kit.shadow(g, 160, 211, 66 - 2 * hop)
  person(S, hero, 160, 210 - hop, { v: { mouth: 'open' }, pose: waving(T), shadow: false })
  for (let i = 0; i < 6; i++) star4(g, 160 + 72 * cos(2 * T + i), 110 + 40 * sin(2 * T + i), 4.5, rgba('#fff0f8', 0.85), 0.2)
  glowSticks(g, T)
  say(S, 160, 4, 'Привет, зал! Я Тутуврак!', 0.06)
}

/** Nobody looks at a person with an apron. */
const DISGUISE = {
  acc: ['bibapron:#2a4a8a', 'kerchief:#f4f4f0'],
  coat: 'shirt',
  collar: 'shirt',
  top: '#e4e8f0',
  trim: '#e4e8f0',
  blush: false,
  mood: 'sly',
} as const satisfies Look

const riseTofu: BeatPainter = (S, hero) => {
  const { g, T } = S
  const [x, y, size] = [98, 240, 174]
  tofuShop(g, T)
  S.bust(hero, x, y, size, { v: DISGUISE })
  sunglasses(S, hero, x, y, size)
  vignette(g, 0.3)
  say(S, 150, 60, 'Свежий тофу! Я не она.', 0.12, { soft: true })
}

const riseShadow = shadowBeat({
  back: (g, T) => idolStage(g, T, '#ffd040'),
  double: [228, 214, 0.93],
  hero: [88, 222, 1],
  dark: '#140810',
  light: PINK,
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
  person(S, hero, 70, 230)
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
  for (let x = -64; x < 380; x += 16) rect(g, rgba('#ff6ab0', 0.14), x, 0, 1, 240)
  for (let y = 0; y < 240; y += 16) rect(g, rgba('#ff6ab0', 0.14), 0, y, 320, 1)
  lighter(g, () => glow(g, 92, 156, 90, '#b04aff', 0.6))
  shade(g, 92, 196, 3.4, T, 1, 5)
  const read = 110 + 90 * ((1.6 * t) % 1)
  lighter(g, () => {
    rect(g, rgba('#ffd850', 0.5), 34, read, 116, 1)
    rect(g, rgba('#ffd850', 0.12), 34, read - 12, 116, 12)
  })
  Kit.brackets(g, 92, 158, 56, 58, '#ffd850', 14)
  const [x, y] = [lerp(330, 172, eased(t, 0, 0.25)), 26]
  hud(g, x, y, 140, 126, 'ПОЛНЫЙ АНАЛИЗ')
  const font = `9px ${SERIF}`
  for (const [i, [elem, verdict]] of VERDICTS.entries()) {
    const row = y + 26 + 15 * i
    Gfx.elemIcon(g, elem, x + 12, row, 6)
    lettering(
      g,
      `${inLang(ELEMENTS[elem].name)}: ${inLang(verdict)}`,
      x + 24,
      row + 3,
      font,
      verdict === 'Слаб' ? '#ffd850' : '#bfb0d0',
      'left',
    )
  }
  lettering(g, 'Следующий ход:', x + 8, y + 97, font, '#ff8ac0', 'left')
  lettering(g, 'удар по всем', x + 8, y + 112, `bold 11px ${SERIF}`, '#ffffff', 'left')
  const warned = seg(t, 0.35, 0.5)
  if (warned > 0) {
    if (floor(6 * T) % 2 === 0) lettering(g, 'ОСТОРОЖНО!', 92, 76, `bold 18px ${SERIF}`, '#ff3a5a')
    for (const at of [194, 226, 258, 290]) Kit.hexShield(g, at, 196, 17, warned, T, '#7ae0ff')
    ring(g, rgba('#7ae0ff', 1 - warned), 2, 242, 196, 20 + 60 * warned)
  }
  flash(g, '#ffffff', 0.3 * (1 - seg(t, 0, 0.1)))
}

const risePose = poseBeat({
  back: idolStage,
  spirit: ['lanux', 216, 222, 200],
  feet: 222,
  s: 1.05,
  light: PINK,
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
      Kit.heart(g, 30 + 50 * i, 190 - 150 * k, 4.4, '#ff8ac8', sin(PI * k))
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
