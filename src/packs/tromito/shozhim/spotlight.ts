// Shozhim takes a call from home, gets the pink costume over with, and is applauded against her wishes.
import { scene } from '../../../draws/film/beats.ts'
import * as Kit from '../../../draws/spotlight/kit.ts'

/** A bar of the hero's own theme. */
const AM = 240 / 95

Kit.CUTS.shozhim = {
  brief: 'burst',
  beats: scene({
    call: `${AM}: 0.05 msg_in, 0.45 msg_in, 1.0 text`,
    moths: `${AM}: 0.1 sparkle, 0.9 sparkle, ${0.75 * AM} shield`,
    burst: `${AM}: 0.02 break, 0.08 ult, ${0.5 * AM} star5`,
    blush: `${AM}: 0.05 clap, 0.3 cheer, ${0.75 * AM} glint`,
  }),
}

const { eOut, hx, lerp, path, poly, rgba, seg, shine, sm, rect, placed } = Kit
const { sin, cos, PI } = Math
const BAR = 240 / 95
const PINK = Kit.HER.shozhim

const inCloak = ({ look, lanternLook = look } = Kit.CHARS.shozhim): Kit.Look => lanternLook
/** Without the wand, which comes by itself. */
const emptyHanded = (hero: Kit.Look): Kit.Look => ({ acc: hero.acc?.filter((one) => !one.startsWith('heartwand')) })

const RINGS = Kit.poseOf([-2, 4, [-8, -4], [50, 140], [-5, 0], [5, 0]], 'her phone rings')
const CALLS = Kit.poseOf([2, 10, [-8, -4], [88, 188], [-5, 0], [5, 0]], 'is on the phone')

function call(S: Kit.CineStage): void {
  const { g, t, T } = S
  const answered = eOut(seg(t, 0.85, 1.05))
  Kit.corridor(g, T)
  S.lamp({ at: [160, -40], colour: '#ffe8c8', reach: 150, shadow: '#181030', depth: 0.5 })
  Kit.waistUp(S, inCloak(), 150, {
    pose: Kit.between(RINGS, CALLS, answered),
    v: answered > 0.5 ? { mood: 'flat' } : { mood: 'gentle', gaze: 1 },
    holds(hand) {
      const x = hand.x + (answered > 0 ? 2 : 1.5 * sin(60 * t))
      const y = hand.y - 12
      for (let i = 0; answered === 0 && i < 2; i++) {
        const k = (1.6 * t + i / 2) % 1
        Kit.arc(g, rgba('#ffffff', 0.8 * (1 - k)), 1.5, x, y, 14 + 26 * k, 14 + 26 * k)
      }
      Kit.phone(g, x, y, 1.7, lerp(0, 0.3, answered))
    },
  })
  // Whoever is on the line has much to say.
  for (let i = 0; t > 1.15 && i < 3; i++) {
    const k = (1.1 * T + i / 3) % 1
    const [x, y] = [222 + 24 * k, 62 - 12 * i]
    path(g, rgba('#ffd0e8', sin(PI * k)), 2, [x, y, x + 6, y - 5, x + 12, y + 2, x + 18, y - 3])
  }
  Kit.vignette(g, 0.4)
}

function moths(S: Kit.CineStage): void {
  const { g, t, T } = S
  const closing = seg(t, 0.55 * BAR, 0.92 * BAR)
  Kit.corridor(g, T, PINK)
  Kit.flash(g, '#4a1440', 0.35)
  shine(g, 160, 140, 90 + 50 * closing, '#ff8ac8', 0.35 + 0.5 * closing)
  Kit.guest(S, inCloak(), 160, 0.66, { v: closing > 0.2 ? { closed: true } : undefined })
  for (let i = 0; i < 36; i++) {
    const k = (0.6 * t + hx(i, 1, 97)) % 1
    const angle = 2 * PI * hx(i, 2, 97) + 3 * k
    const r = 170 * (1 - k) ** 1.3 + 14
    const [x, y] = [160 + r * cos(angle), 130 + 0.8 * r * sin(angle)]
    const a = sin(PI * k)
    if (i % 5 === 0) Kit.heartAt(g, x, y, 9, a)
    else Kit.butterfly(g, x, y, 3.4, 16 * T + i, i % 2 ? '#ffe0f0' : '#ffb0d8', a)
  }
  const angle = 4 * t
  if (closing < 1) {
    g.globalAlpha = 1 - closing
    Kit.wand(g, 160 + 46 * cos(angle), 44 + 10 * sin(angle), 1.3, 0.3 * sin(angle))
    g.globalAlpha = 1
  }
  if (closing > 0) {
    const r = lerp(190, 104, eOut(closing))
    Kit.heartPath(g, 160, 128, r)
    g.fillStyle = rgba('#ff8ac8', 0.75 * closing)
    g.fill()
    g.strokeStyle = rgba('#fff0f8', closing)
    g.lineWidth = 4
    g.stroke()
    shine(g, 160, 120, 70 * closing, '#ffffff', closing)
  }
  Kit.vignette(g, 0.4)
}

function paintBurst(g: Kit.Context): void {
  Kit.wash(g, '#e0308c', '#8a1c78')
  Kit.lighter(g, () => Kit.glow(g, 160, 120, 170, '#ff9ad0', 0.6))
}

const SWUNG = Kit.poseOf([8, 4, [-46, 52], [84, 104], [-10, -2], [12, 2]], 'swings a wand')
const FINAL = Kit.poseOf([-8, 6, [-40, 60], [120, 156], [-10, -2], [12, 2]], 'the pose that the job demands')

function burst(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  Kit.bgLayer(g, 'pink burst', paintBurst)
  Kit.lighter(g, () => {
    for (let i = 0; i < 14; i++) {
      const angle = (2 * PI * i) / 14 + 0.25 * T
      const to = (turn: number): number[] => [160 + 300 * cos(angle + turn), 120 + 300 * sin(angle + turn)]
      poly(g, rgba('#ffb0dc', 0.14), [160, 120, ...to(-0.1), ...to(0.1)])
    }
  })
  S.lamp({ at: [340, 0], colour: '#fff0f8', reach: 150, shadow: '#7a1c6c', depth: 0.5 })
  const drawn = seg(t, 0.1, 0.9)
  for (let i = 0; i < 26 * drawn; i++) {
    const way = i / 26
    const fade = 1 - seg(t, 0.7 + way, 1.2 + way)
    Kit.star4(g, lerp(-20, 330, way), 46 + 26 * sin(7 * way) + 3 * sin(9 * T + i), 3 + 3 * hx(i, 1, 5), rgba('#fff4c8', fade))
  }
  // Every step that the job demands.
  const star = seg(t, 0.5 * BAR, 0.75 * BAR)
  const posed = star > 0
  const turned = eOut(seg(t, 0.3, 0.6))
  const sweep = eOut(seg(t, 0.9, 1.2))
  Kit.waistUp(S, hero, 146, {
    k: 4.2,
    top: Math.round(58 - 8 * eOut(seg(t, 0.1, 0.5))),
    pose: posed
      ? Kit.between(SWUNG, FINAL, eOut(seg(star, 0, 0.3)))
      : t < 0.8
        ? Kit.between('stand', 'raise', turned)
        : Kit.between('raise', SWUNG, sweep),
    v: { ...emptyHanded(hero), ...(posed ? { mood: 'smile' as const } : { mood: 'flat' as const }) },
    holds({ x, y }) {
      shine(g, x + 8, y - 40, 70 * (1 - star) + 24, '#fff0a0', 0.8 * (1 - 0.6 * star) * turned)
      // Held by its end.
      placed(g, x, y, posed ? 0.25 : lerp(-0.8, 1.1, sweep), 1, () => Kit.wand(g, 0, -48, 2.2))
      Kit.sparks(g, x + 8, y - 40, star, '#ffe080', 20, 31)
    },
  })
  const k = seg(t, 0, 0.6)
  for (let i = 0; k < 1 && i < 24; i++) {
    const [angle, speed] = [2 * PI * hx(i, 1, 89), 30 + 170 * hx(i, 2, 89)]
    Kit.heartAt(g, 160 + speed * eOut(k) * cos(angle), 140 + speed * eOut(k) * sin(angle), 10 + 12 * hx(i, 3, 89), 1 - k * k)
  }
  Kit.flash(g, '#ffffff', 0.9 * (1 - t / 0.3))
  Kit.vignette(g, 0.35, '#4a0840')
}

const thumb = Kit.thing((g) => {
  rect(g, '#ffffff', -5, -19, 9, 20)
  rect(g, '#ffffff', -4, -21, 7, 2)
  rect(g, '#d8c0d4', 2, -17, 2, 17)
})

/** Both hands at the hot cheeks, and then the thumb up. */
const HIDING = Kit.poseOf([2, 10, [-30, -206], [30, 206], [-5, 0], [5, 0], 'over'], 'blushes')
const THUMB = Kit.poseOf([-3, 2, [-46, 52], [60, 130], [-5, 0], [5, 0]], 'thumb up')

function blush(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const red = seg(t, 0.2, 1)
  const cross = seg(t, 0.9, 1.1) - seg(t, 0.68 * BAR, 0.76 * BAR)
  const up = sm(seg(t, 0.65 * BAR, 0.8 * BAR))
  Kit.stageFloor(g, T, 0.7)
  Kit.beam(g, 160, PINK, 1, 80)
  Kit.motes(g, 160, T, 0.8)
  S.lamp({ at: [340, 40], colour: '#ffd0e8', reach: 150, shadow: '#301038', depth: 0.5 })
  Kit.waistUp(S, hero, 150, {
    top: 34,
    pose: up > 0 ? Kit.between(HIDING, THUMB, up) : Kit.between('stand', HIDING, eOut(seg(t, 0.5, 0.8))),
    v:
      up > 0.5
        ? { mood: 'smile', blush: true }
        : red < 0.4
          ? {}
          : cross > 0.5
            ? { mood: 'pout', blush: true }
            : { closed: true, blush: true },
    holds({ x, y }) {
      if (up > 0.7) thumb(S, x, y - 6)
    },
  })
  Kit.anger(g, 208, 56, 1.8, cross)
  // Steam from both ears.
  for (let i = 0; red > 0.6 && i < 4; i++) {
    const k = (0.9 * T + i / 4) % 1
    Kit.billow(g, 150 + (i % 2 ? 1 : -1) * (58 + 22 * k), 86 - 44 * k, 6 + 7 * k, Kit.STEAM, { k, a: 0.8 * (1 - k), seed: i })
  }
  if (up === 1) Kit.spark(g, 208, 74, 22, '#fff0a0', 1 - seg(t, 0.8 * BAR, BAR))
  Kit.audience(g, T, 205)
  Kit.vignette(g, 0.35)
}

Kit.PAINTERS.shozhim = { call, moths, burst, blush }
Kit.CUT_LINES.shozhim = {
  call: 'Да, мам. Работаю. Да, в розовом.',
  moths: 'Слова превращения... Читайте сами.',
  burst: 'Любовь победит. Можно не хлопать.',
  blush: 'Хлопают. Я же просила.',
}
Kit.QUOTES.shozhim = 'Любовь победила. Смена до шести, потом я просто Шожим.'
