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

const { ell, eOut, hx, lerp, path, placed, rect, rgba, seg, shine, sm } = Kit
const { abs, floor, min, sin } = Math
const FIRE = '#ff8a3a'
const STEP = 0.45
const HELPED = [
  ['shozhim', 48],
  ['blipefor', 138],
  ['klidryfax', 228],
] as const

/** Its tip is `length` above the point, and its inlay glows. */
function greatsword(g: Kit.Context, x: number, y: number, length: number, rot: number): void {
  Kit.greatsword(g, x, y, rot, length)
  placed(g, x, y, rot, length / 100, () => {
    rect(g, '#b84a10', -2.5, -46, 5, 18)
    rect(g, FIRE, -1.5, -45, 3, 16)
  })
}

function good(g: Kit.Context, x: number, y: number, i: number): void {
  if (i === 0) Kit.giftBox(g, x, y, 1.2, '#f07ab0')
  else if (i === 1) {
    ell(g, '#8a1c1c', x, y + 0.5, 8.5, 8.5)
    ell(g, '#e84038', x, y, 8, 8)
    ell(g, '#ffb0a0', x - 2.5, y - 3, 2.4, 2)
  } else {
    placed(g, x, y, 0.12, 1, () => {
      rect(g, '#8a8ca0', -8, -9, 17, 20)
      rect(g, '#ffffff', -8, -10, 16, 20)
      for (const row of [-6, -2, 2, 6]) rect(g, '#7a88a8', -5, row, row === 6 ? 6 : 10, 1)
    })
  }
}

/** The list of her deeds, of which `n` are done. */
function list(g: Kit.Context, n: number, fresh: number): void {
  rect(g, 'rgba(0, 0, 0, 0.4)', 101, 7, 120, 46)
  rect(g, '#fff6e0', 99, 4, 120, 46)
  rect(g, FIRE, 99, 4, 120, 3)
  Kit.lettering(g, 'ДОБРЫЕ ДЕЛА', 159, 19, `bold 11px ${Kit.SERIF}`, '#5a3020')
  for (let i = 0; i < 3; i++) {
    const [x, y] = [127 + 32 * i, 35]
    Kit.ring(g, '#b89870', 1.5, x, y, 9)
    if (i >= n) continue
    ell(g, '#f0b830', x, y, 9, 9)
    path(g, '#3a1c10', 2.4, [x - 4.5, y, x - 1, y + 4, x + 5, y - 4.5])
    if (i === n - 1) shine(g, x, y, 26, '#ffe080', 1 - fresh)
  }
}

function deeds(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const step = min(2, floor(t / STEP))
  const own = t - STEP * step
  const from = step ? HELPED[step - 1][1] + 44 : -90
  const x = lerp(from, HELPED[step][1] + 44, sm(seg(own, 0, 0.25)))
  const given = sm(seg(own, 0.24, 0.32))
  const done = min(3, floor((t + 0.15) / STEP))
  Kit.hallShot(S, () => {
    for (const [i, [id, at]] of HELPED.entries()) {
      const glad = i < done ? 1 - seg(t, STEP * i + 0.3, STEP * i + 0.8) : 0
      Kit.guest(S, Kit.lookOf(id, S.game, true), at, 0.56, { hop: 7 * glad * abs(sin(14 * t)) })
      if (glad > 0) Kit.heartAt(g, at, 72 - 18 * (1 - glad), 11, glad)
      if (i < step) good(g, at + 18, 152, i)
    }
    Kit.guest(S, hero, x, 0.56, { hop: Kit.bounce(T, seg(own, 0, 0.25), 3) })
    good(g, lerp(x - 16, HELPED[step][1] + 18, given), 152 - 12 * sin(Math.PI * given), step)
    list(g, done, seg(t + 0.15 - STEP * done, 0, 0.35))
  })
}

function poster(g: Kit.Context): void {
  Kit.wash(g, '#2c1844', '#100818')
  for (let i = 0; i < 26; i++) rect(g, rgba('#c8a0ff', 0.25), -56 + 434 * hx(i, 1, 15), 220 * hx(i, 2, 15), 1, 1)
  rect(g, '#1c0c10', 4, 8, 240, 190)
  rect(g, '#a8703c', 6, 10, 236, 186)
  rect(g, '#5a3420', 10, 14, 228, 178)
  rect(g, '#f4e4c0', 13, 17, 222, 172)
  rect(g, '#d8bc88', 13, 162, 222, 27)
  Kit.lettering(g, 'СКАЗАНИЯ О БЛОКИЛОС', 124, 38, `bold 14px ${Kit.SERIF}`, '#7a2c1c')
  rect(g, '#c08a50', 32, 44, 184, 1)
}

const SIXTH = 184

function tales(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const star = seg(t, 0.2, 0.4)
  const sixth = eOut(seg(t, 0.4, 0.65))
  Kit.bgLayer(g, 'spotlight tales', poster)
  for (let i = 0; i < 5; i++) greatsword(g, 29 + 31 * i, 146 + 2 * sin(3 * T + i), 78, 0.06 * sin(2 * T + i))
  // The place after the last knight's.
  for (let i = 0; i < 6; i++) for (const side of [-6, 6]) rect(g, '#c08a50', SIXTH + side, 72 + 13 * i, 1, 7)
  if (sixth > 0) {
    shine(g, SIXTH, 110, 60, '#ffb040', 0.8 * sixth)
    greatsword(g, SIXTH, lerp(100, 146, sixth), 78, 0)
    Kit.sparks(g, SIXTH, 110, seg(t, 0.45, 0.9), FIRE, 12, 9)
  }
  const [x, y, size] = [258, 234, 138] as const
  Kit.closeUp(S, hero, x, y, size, { v: { ...Kit.unarmed({ look: hero }), mood: 'smile', mouth: 'open', blush: true } })
  for (const side of [-1, 1] as const) {
    const eye = Kit.bustAt(S.look(hero), x, y, size, side)
    const r = (11 + 2 * sin(9 * T)) * star
    Kit.star4(g, eye.x, eye.y, 1.25 * r, '#b84a10')
    Kit.star4(g, eye.x, eye.y, r, '#ffe060')
    Kit.star4(g, eye.x, eye.y, 0.5 * r, '#ffffff')
  }
  Kit.vignette(g, 0.45)
}

function pose(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const spread = eOut(seg(t, 0.1, 0.45))
  const up = eOut(seg(t, 0, 0.25))
  Kit.poseShot(S, hero, FIRE, {
    v: { ...Kit.unarmed({ look: hero }), mood: 'smile' },
    behind: () => Kit.Trades.phoenix(g, 150, 104, 0.4 + 0.75 * spread, 0.5 * spread, T),
    before() {
      const y = lerp(330, 124, up)
      shine(g, 256, y - 50, 56, FIRE, 0.5 * up)
      greatsword(g, 256, y - 10, 104, 0.05)
      Kit.grip(g, 256, y + 2, hero)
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
