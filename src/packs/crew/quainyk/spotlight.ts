// Quainyk opens a coffee stand, treats a ranger who regrets it, and has a blown lamp mended before the hall notices.
import { scene } from '../../../draws/film/beats.ts'
import * as Kit from '../../../draws/spotlight/kit.ts'

Kit.CUTS.quainyk = {
  brief: 'sip',
  jury: 'pose',
  beats: scene({
    stand: `${Kit.BAR}: 0.1 step, 0.4 step, 0.75 chest, 1.1 steam`,
    sip: `${Kit.BAR}: 0.1 steam, 0.8 deny, 1.0 text, 1.12 text, 1.24 text`,
    lamp: `${Kit.BAR}: 0.05 tech, 0.22 break, 0.5 chest, 0.7 whoosh, 0.95 swing, 1.1 hit, 1.45 lever, 1.6 buff`,
    pose: `${Kit.BAR}: 0.05 lever, 0.3 steam, 0.5 cheer, 0.9 shutter, 1.4 star5`,
  }),
}

Kit.CUT_WHO.quainyk = { sip: 'Клидрифакс' }

const { ell, eOut, hx, lerp, line, path, placed, poly, rect, rgba, seg, shine, sm } = Kit
const { floor, sin, PI } = Math
const FIRE = '#ff8a3a'

/** The round drone that lives in her suitcase. */
function drone(g: Kit.Context, x: number, y: number, T: number): void {
  const beat = 3 * Math.abs(sin(30 * T))
  for (const side of [-1, 1]) {
    poly(g, '#3a6ac8', [x + 6 * side, y - 1, x + 15 * side, y - 5 - beat, x + 14 * side, y + 1])
    rect(g, rgba('#bfe4ff', 0.6), x + (side < 0 ? -19 : 8), y - 6 - beat, 11, 1)
  }
  line(g, '#6a7488', 1, x, y - 7, x + 2, y - 13)
  ell(g, '#ff5a4a', x + 2, y - 13, 1.5, 1.5)
  ell(g, '#5a6478', x, y + 1, 7.5, 7.5)
  ell(g, '#b4bccc', x, y, 7.5, 7)
  ell(g, '#e8eef8', x - 2, y - 3, 3, 2)
  ell(g, '#1a2438', x + 1, y + 1, 3.4, 3.4)
  ell(g, '#7ae0ff', x + 1, y + 1, 1.8, 1.8)
}

const CUPS = [194, 220, 246, 272]

const paintedCounter = Kit.thing((g) => {
  const [left, w] = [166, 132]
  for (const post of [left + 2, left + w - 5]) rect(g, '#4a2a20', post, 62, 3, 100)
  for (let i = 0; i < 11; i++) {
    const col = i % 2 ? '#fff0d8' : '#a8402c'
    rect(g, col, left + 12 * i, 56, 12, 14)
    ell(g, col, left + 12 * i + 6, 70, 6, 4)
  }
  rect(g, '#6a3c28', left, 166, w, 56)
  for (let i = 0; i < 4; i++) rect(g, '#7e4a32', left + 6 + 31 * i, 174, 26, 42)
  rect(g, '#c88a54', left - 4, 161, w + 8, 6)
  rect(g, '#f0bc84', left - 4, 161, w + 8, 1)
})

function counter(g: Kit.Context): void {
  paintedCounter(g, 0, 0)
  rect(g, '#5a3424', 192, 78, 80, 32)
  rect(g, '#fff4dc', 194, 80, 76, 28)
  Kit.lettering(g, 'КОФЕ', 232, 94, `bold 14px ${Kit.SERIF}`, '#7a3420')
  Kit.lettering(g, 'только чёрный', 232, 104, `italic 8px ${Kit.SERIF}`, '#2a1810')
}

function stand(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const going = seg(t, 0, 0.6)
  const x = lerp(-30, 112, sm(going))
  const pour = seg(t, 0.75, 1.3)
  const filling = Math.min(3, floor(4 * pour))
  Kit.hallShot(S, () => {
    Kit.ell(g, 'rgba(0, 0, 0, 0.4)', 232, 222, 74, 5)
    counter(g)
    for (const [i, cup] of CUPS.entries()) Kit.cup(g, cup, 161, 1.3, T, seg(t, 0.95 + 0.13 * i, 1.3 + 0.13 * i))
    Kit.suitcase(g, x - 44, 224, seg(t, 0.6, 0.72))
    Kit.guest(S, Kit.lookWithout(hero, 'mechcase'), x, 0.66, { pose: Kit.arriving(t, going, 'open') })
    // The drone carries the pot along the row of cups.
    const out = eOut(seg(t, 0.62, 0.78))
    if (out <= 0) return
    const over = lerp(CUPS[0], CUPS[3], pour) + 30
    const [px, py] = [lerp(x - 44, over, out), lerp(180, 134, out)]
    const rot = -0.5 * (pour > 0 && pour < 1 ? 1 : 0)
    placed(g, px, py, 0, 0.8, () => Kit.pot(g, 0, 0, rot))
    path(g, '#6a7488', 1, [px, py - 30, px, py - 14])
    drone(g, px, py - 34, T)
    if (rot) {
      const [mouth, from] = Kit.potMouth(0, 0, rot)
      path(g, '#2a1408', 2.4, [px + 0.8 * mouth, py + 0.8 * from, CUPS[filling] + 1, 150])
    }
  })
}

function sip(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const ranger = Kit.lookOf('klidryfax', undefined, true)
  const up = eOut(seg(t, 0.1, 0.6))
  const sour = seg(t, 0.75, 0.88)
  const shiver = sour * sin(40 * T)
  Kit.hallShot(
    S,
    () => {
      Kit.gynoidAt(S, 306, 236, 190)
      S.bust(hero, 64, 246, 116, { v: { mood: 'smile' } })
      S.bust(ranger, 212 + shiver, 252, 168, { flip: true })
      Kit.wink(S, ranger, 212 + shiver, 252, 168, sour, { flip: true })
      if (sour > 0.6) {
        for (const side of [-1, 1] as const) {
          const { x, y, u } = Kit.bustAt(ranger, 212 + shiver, 252, 168, side, true)
          path(g, '#20304c', 2, [x - 4 * u * side, y - 3 * u, x + 1 * u * side, y + 0.6 * u, x - 4 * u * side, y + 3 * u])
        }
        for (let i = 0; i < 3; i++) {
          const k = (1.6 * T + i / 3) % 1
          ell(g, rgba('#bfeaff', 1 - k), 262 + 16 * k + 4 * i, 130 - 12 * i + 24 * k * k, 2, 3)
        }
      }
      const [x, y] = [lerp(160, 180, up) + shiver, lerp(260, 202, up)]
      Kit.hand(g, x, y + 8, 0.9, 1, true, ranger)
      Kit.cup(g, x, y + 4, 2.2, T, 1 - 0.6 * sour)
      for (let i = 0; i < 3; i++) {
        const k = seg(t, 1 + 0.12 * i, 1.45 + 0.12 * i)
        if (k <= 0 || k >= 1) continue
        shine(g, 306, 70, 40, '#ffffff', 0.7 * (1 - k))
        Kit.lettering(g, 'щёлк', 262 - 16 * (i % 2), 62 - 14 * i - 10 * k, `bold 12px ${Kit.FONT}`, rgba('#a8e4ff', 1 - k * k))
      }
    },
    0.45,
  )
}

const LAMP = { x: 128, y: 34 }

function lamp(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const flicker = sin(80 * t) > 0 ? 1 : 0.2
  const lit = t < 0.22 ? flicker : seg(t, 1.45, 1.6)
  const out = eOut(seg(t, 0.65, 0.95)) * (1 - eOut(seg(t, 1.5, 1.8)))
  Kit.stageFloor(g, T, 0.45 + 0.3 * lit)
  Kit.beam(g, LAMP.x, '#ffe8b8', lit, 56)
  Kit.motes(g, LAMP.x, T, lit)
  rect(g, '#2a2e4c', LAMP.x - 2, 10, 4, 12)
  poly(g, '#4a5078', [LAMP.x - 8, 20, LAMP.x + 8, 20, LAMP.x + 13, 36, LAMP.x - 13, 36])
  poly(g, '#6a72a4', [LAMP.x - 8, 20, LAMP.x - 3, 20, LAMP.x - 7, 36, LAMP.x - 13, 36])
  ell(g, lit > 0.5 ? '#fff8e0' : '#181a2c', LAMP.x, 36, 12, 3.5)
  shine(g, LAMP.x, 36, 30, '#ffe0a0', 0.8 * lit)
  Kit.sparks(g, LAMP.x, 38, seg(t, 0.2, 0.55), '#ffc850', 16, 53)
  Kit.guest(S, Kit.lookWithout(hero, 'mechcase'), LAMP.x, 0.66, { pose: 'proud', tint: '#060818', ta: 0.3 * (1 - lit) })
  Kit.suitcase(g, 204, 222, eOut(seg(t, 0.45, 0.65)) * (1 - seg(t, 1.72, 1.82)))
  if (out > 0) {
    const [x, y] = [lerp(204, LAMP.x + 34, out), lerp(186, LAMP.y + 24, out) - 10 * sin(PI * out)]
    drone(g, x, y, T)
    if (t > 0.95 && t < 1.45) {
      Kit.lightBeam(g, '#ff5040', 2, { x: x - 5, y: y - 3 }, { x: LAMP.x + 4, y: 37 }, 1)
      shine(g, LAMP.x + 4, 37, 16 + 5 * sin(50 * t), '#ff9a50', 1)
      const burst = floor(6 * t)
      Kit.sparks(g, LAMP.x + 4, 38, (6 * t) % 1, '#ffd070', 8, burst)
    }
  }
  Kit.flash(g, '#fff4d8', 0.5 * (1 - seg(t, 0.2, 0.32)) * Number(t > 0.2))
  Kit.vignette(g, 0.4)
}

function pose(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const give = eOut(seg(t, 0.2, 0.7))
  Kit.poseShot(S, hero, FIRE, {
    v: { mood: 'smile' },
    behind() {
      for (let i = 0; i < 22; i++) {
        const k = (0.25 * T + hx(i, 1, 23)) % 1
        const x = Kit.across(g, hx(i, 2, 23)) + 6 * sin(T + i)
        Kit.diamond(g, rgba(i % 2 ? '#ff6a30' : '#ffd060', 0.8 * sin(PI * k)), x, lerp(230, 10, k), 1.6, 2.6)
      }
    },
    before() {
      if (give <= 0) return
      const [x, y] = [lerp(262, 248, give), lerp(250, 128, give)]
      shine(g, x, y - 18, 56, FIRE, 0.5 * give)
      Kit.hand(g, x, y + 2, 1.1, give, true, hero)
      Kit.cup(g, x, y, 3, T, give)
    },
  })
}

Kit.PAINTERS.quainyk = { stand, sip, lamp, pose }
Kit.CUT_LINES.quainyk = {
  stand: 'Остановка «Кофе». Стоим четыре чашки.',
  sip: 'Отставить кофе! Ещё раз: ОТСТАВИТЬ!',
  lamp: 'Темно? Значит, тоннель. Чиним на ходу.',
  pose: 'До сцены полчашки. Прибыли.',
}
Kit.QUOTES.quainyk = 'Следующая станция далеко. Кофе хватит всем. Желающих пока ноль.'
