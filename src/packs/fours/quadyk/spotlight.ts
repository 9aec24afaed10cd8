// Quadyk does three good deeds to whoever stands nearest, and finds her place among the knights.
import { scene } from '../../../draws/film/beats.ts'
import * as Kit from '../../../draws/spotlight/kit.ts'

Kit.CUTS.quadyk = {
  brief: 'tales',
  jury: 'pose',
  beats: scene({
    deeds: `${Kit.BAR}: 0.3 confirm, 0.75 confirm, 1.2 confirm, 1.4 buff`,
    tales: `${Kit.BAR / 2}: 0.05 text, 0.4 sparkle`,
    pose: `${Kit.BAR / 2}: 0.05 swing, 0.25 ult, 0.5 star4`,
  }),
}

const { ell, eOut, lerp, path, rect, rgba, seg, addGlow, sm } = Kit
const { abs, floor, min, sin } = Math
const FIRE = '#ff8a3a'
const STEP = 0.45
const HELPED = [
  ['shozhim', 70],
  ['blipefor', 160],
  ['klidryfax', 250],
] as const

/** It stands on its grip with its guard at the point, and is 68 × `s` tall. */
const greatsword = Kit.thing((g) => {
  rect(g, '#6a4030', -2, 0, 4, 14)
  Kit.poly(g, '#d8dce4', [-6, 0, 6, 0, 5, -60, 0, -68, -5, -60])
  rect(g, '#ffffff', -0.5, -60, 1, 58)
  rect(g, FIRE, -2, -30, 4, 8)
  rect(g, '#e8b848', -9, -2, 18, 3)
})

/** What she brings to each of them. */
function good(g: Kit.Context, x: number, y: number, i: number): void {
  if (i === 0) Kit.giftBox(g, x, y, 1, '#f07ab0')
  else if (i === 1) ell(g, '#e84038', x, y, 7, 7)
  else {
    rect(g, '#ffffff', x - 7, y - 9, 14, 18)
    for (const row of [-5, -1, 3]) rect(g, '#7a88a8', x - 5, y + row, 10, 1)
  }
}

function deeds(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const step = min(2, floor(t / STEP))
  const going = seg(t % STEP, 0, 0.25)
  const x = lerp(step ? HELPED[step - 1][1] + 28 : -20, HELPED[step][1] + 28, sm(going))
  Kit.hallShot(S, () => {
    for (const [id, at] of HELPED) Kit.guest(S, Kit.lookOf(id, S.game, true), at, 0.56)
    Kit.guest(S, hero, x, 0.56, {
      hop: going < 1 ? 2 * abs(sin(14 * T)) : 0,
      holds: (hand) => good(g, hand.x, hand.y, step),
    })
    for (let i = 0; i < 3; i++) {
      const [cx, done] = [130 + 30 * i, floor((t + 0.15) / STEP) > i]
      ell(g, done ? '#f0b830' : '#3a2c48', cx, 40, 9, 9)
      if (done) path(g, '#3a1c10', 2, [cx - 4, 40, cx - 1, 44, cx + 5, 36])
    }
  })
}

function tales(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const [x, y, size] = [262, 244, 109] as const
  Kit.wash(g, '#2c1844', '#100818')
  rect(g, '#3a2018', 46, 16, 228, 78)
  rect(g, '#f4e4c0', 50, 20, 220, 70)
  Kit.lettering(g, 'СКАЗАНИЯ О БЛОКИЛОС', 160, 38, `bold 12px ${Kit.SERIF}`, '#7a2c1c')
  for (let i = 0; i < 5; i++) greatsword(g, 80 + 40 * i, 76 + 4 * sin(3 * T + i), 0.32, 0.2 * sin(2 * T + i))
  S.bust(hero, x, y, size)
  const star = seg(t, 0.2, 0.4)
  for (const side of star > 0 ? ([-1, 1] as const) : []) {
    const eye = Kit.bustAt(S.look(hero), x, y, size, side)
    Kit.lighter(g, () => Kit.star4(g, eye.x, eye.y, 6, rgba('#ffffff', star)))
  }
  Kit.vignette(g, 0.45)
}

function pose(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  const k = eOut(seg(t, 0.1, 0.45))
  Kit.poseShot(S, hero, FIRE, {
    behind() {
      addGlow(g, 230, 110, 60 * k, FIRE, 0.8)
      Kit.lighter(g, () => {
        for (const side of [-1, 1]) {
          const wing = [
            230,
            104,
            230 + 50 * side * k,
            110 - 44 * k,
            230 + 90 * side * k,
            110 - 40 * k,
            230 + 44 * side * k,
            112,
            230,
            122,
          ]
          Kit.poly(g, '#e0601c', wing)
        }
        Kit.poly(g, '#ffd060', [224, 116, 236, 116, 230, 116 + 40 * k])
        ell(g, '#ffb040', 230, 106, 7 * k, 9 * k)
      })
      greatsword(g, 242, 248, 1.6, 0.2)
    },
  })
}

Kit.PAINTERS.quadyk = { deeds, tales, pose }
Kit.CUT_LINES.quadyk = {
  deeds: 'Три добрых дела! Вы посчитали?',
  tales: 'Их пятеро. Шестое место занято!',
  pose: 'Никто не в беде? Я подожду!',
}
Kit.QUOTES.quadyk = 'Доброе дело номер четыре: я пришла! Запишите, пожалуйста!'
