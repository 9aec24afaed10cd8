// Pugrigre has no badge, then he has somebody's, and then he has a sticker for it.
import { Gfx } from '../../../art/gfx.ts'
import { scene } from '../../../draws/film/beats.ts'
import * as Kit from '../../../draws/spotlight/kit.ts'

Kit.CUTS.pugrigre = {
  brief: 'pose',
  jury: 'stage',
  beats: scene({
    gate: `${Kit.BAR}: 0.1 step, 0.5 deny, 1.0 debuff`,
    steal: `${Kit.BAR}: 0.05 tech, 0.3 glint`,
    stage: `${Kit.BAR}: 0.05 lever, 0.3 cheer, 1.0 swing, 1.3 select`,
    pose: `${Kit.BAR}: 0.6 steam, 1.4 star4`,
  }),
}

Kit.CUT_WHO.pugrigre = { gate: 'Хидрескан', stage: 'Блипефор' }

const { ell, eOut, lerp, path, placed, rect, rgba, seg, shine, sm } = Kit
const { abs, sin, cos, PI } = Math
const RED = '#ff4a4a'
const MINT = '#8affb0'
const BEAM = Kit.RCOL[4]

/** The entrance of the opening, shut. */
function paintGate(g: Kit.Context): void {
  Kit.vgrad(g, 0, 212, [
    [0, '#241638'],
    [1, '#3a2456'],
  ])
  rect(g, '#1c1228', 0, 212, Kit.LW, 28)
  rect(g, '#5a4a70', 0, 212, Kit.LW, 1)
  rect(g, '#6a6478', 92, 40, 136, 172)
  rect(g, '#9a94a8', 92, 40, 136, 3)
  for (const x of [108, 161]) {
    rect(g, '#4a4656', x, 62, 51, 150)
    rect(g, '#5c5868', x + 8, 74, 35, 54)
    rect(g, '#3a3648', x + 8, 136, 35, 66)
  }
  rect(g, '#1c1828', 159, 62, 2, 150)
}

function gate(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const going = seg(t, 0, 0.5)
  const block = eOut(seg(t, 0.35, 0.6))
  const shrink = seg(t, 1, 1.15)
  Kit.bgLayer(g, 'shut gate', paintGate)
  Kit.lettering(g, 'ТРОМИТО', 124, 55, 'bold 9px serif', '#f0e8ff')
  Kit.lettering(g, 'ВХОД', 197, 55, 'bold 9px serif', '#f0e8ff')
  ell(g, RED, 160, 51, 5, 5)
  shine(g, 160, 51, 18 + 3 * sin(8 * T), RED, 0.8)
  Kit.guest(S, hero, lerp(-30, 78, eOut(going)) - 6 * shrink, 0.62, {
    hop: Kit.bounce(t, going),
    v: { mood: shrink > 0 ? 'blank' : 'calm' },
  })
  // The conductor is small, but he fills the doorway.
  const x = lerp(360, 166, block)
  ell(g, 'rgba(0, 0, 0, 0.4)', x, 223, 34, 5)
  S.fig('hidreskan', x, 224, { k: 2 })
  placed(g, x + 31, 186, 0.1, 1, () => {
    rect(g, '#d03848', -15, -5, 30, 10)
    Kit.lettering(g, 'STAFF', 0, 3, 'bold 8px sans-serif', '#ffffff')
  })
  const cross = eOut(seg(t, 0.56, 0.7))
  if (cross > 0) {
    const s = lerp(2.4, 1, cross)
    placed(g, 160, 82, 0, s, () => {
      for (const side of [-1, 1]) {
        path(g, '#3a0410', 11, [-17 * side, -17, 17 * side, 17])
        path(g, RED, 7, [-16 * side, -16, 16 * side, 16])
      }
    })
    shine(g, 160, 82, 46, RED, 0.5 * cross)
  }
  Kit.vignette(g, 0.45)
}

/** The badge with the face of its owner, who is a student on it. */
function badge(S: Kit.CineStage, x: number, y: number, size: number, a = 1): void {
  const { g } = S
  g.globalAlpha = a
  Gfx.itemIcon(g, 'badge', Math.round(x - size / 2), Math.round(y - size / 2), size)
  const face = Math.round(0.42 * size)
  rect(g, '#fff4e8', x - face / 2 - 1, y - face / 2 + 1, face + 2, face + 2)
  Gfx.drawPortrait(g, Kit.lookOf('blipefor', undefined, false), Math.round(x - face / 2), Math.round(y - face / 2 + 2), face)
  g.globalAlpha = 1
}

function steal(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const burst = seg(t, 0.02, 0.5)
  const lift = eOut(seg(t, 0.25, 0.6))
  Kit.wash(g, '#06200f', '#0c3a1c')
  Kit.speedLines(g, 0.4 * T, 160, 120, 26, MINT, 0.3, 60)
  shine(g, 160, 120, lerp(60, 200, burst), '#3aff7a', 0.25 + 0.7 * (1 - burst))
  Kit.lighter(g, () => {
    for (let i = 0; i < 16; i++) {
      const angle = (PI * i) / 8
      Kit.ray(g, rgba(MINT, 0.8 * (1 - burst)), 3, 160 + 30 * cos(angle), 120 + 30 * sin(angle), angle, lerp(40, 160, burst))
    }
  })
  S.bust(hero, 120, 250, 170, { v: { mood: lift > 0.6 ? 'blank' : 'smile' } })
  if (lift > 0) {
    const [x, y] = [246, lerp(230, 128, lift)]
    Kit.hand(g, x, y + 14, 1.2, 1, true, hero)
    path(g, '#4a80e0', 2, [x - 9, y - 34, x, y - 16, x + 9, y - 34])
    badge(S, x, y, 56, lift)
    shine(g, x, y, 50, MINT, 0.3)
    const seen = seg(t, 0.7, 0.8)
    if (seen > 0) Kit.mark(g, '?', 196, 78 - 6 * seen, 24, '#fff0a0')
  }
  Kit.flash(g, '#c8ffd8', 0.7 * (1 - t / 0.3))
  Kit.vignette(g, 0.4)
}

function onStage(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const here = seg(t, 0.6, 1) * (1 - seg(t, 1.55, 1.8))
  const taken = seg(t, 1, 1.3)
  Kit.stageFloor(g, T, 0.6)
  Kit.beam(g, 150, BEAM, 1, 60)
  Kit.motes(g, 150, T, 0.8)
  // She steps out of the dark behind him.
  const x = lerp(232, 204, sm(seg(t, 0.5, 1)))
  Kit.guest(S, 'blipefor', x, 0.62, {
    a: Math.max(0.2 * seg(t, 0.4, 0.6) * (1 - seg(t, 1.6, 1.8)), here),
    tint: '#08060f',
    ta: lerp(0.7, 0.1, here),
    v: { mood: 'sly' },
  })
  Kit.guest(S, hero, 146, 0.66, { v: { mood: taken === 1 ? 'blank' : 'smile' }, hop: t < 0.6 ? 3 * abs(sin(12 * t)) : 0 })
  // Over her head, not across her face.
  const [bx, by] = [lerp(180, 242, taken), lerp(66, 112, taken) - 54 * sin(PI * taken)]
  if (taken < 1) {
    shine(g, bx, by, 34, taken > 0 ? '#ff4a6a' : '#fff0c0', 0.7)
    badge(S, bx, by, 34)
  } else if (t < 1.6) {
    badge(S, 242, 112, 34, 1 - seg(t, 1.45, 1.6))
  }
  const stuck = eOut(seg(t, 1.2, 1.36))
  if (stuck > 0) Kit.catSticker(g, 146, 106, lerp(3, 1.1, stuck))
  Kit.audience(g, T, 214, t < 1.2)
  Kit.vignette(g, 0.4)
}

function pose(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  Kit.poseShot(S, hero, BEAM, {
    v: { mood: 'lazy' },
    before() {
      const y = 116 + 1.5 * sin(2 * T)
      Kit.hand(g, 248, y + 16, 1.3, 1, true, hero)
      Kit.catSticker(g, 246, y - 10, 2.6)
      const sigh = seg(t, 0.55, 1.4)
      if (sigh <= 0 || sigh >= 1) return
      for (let i = 0; i < 3; i++) {
        const k = eOut(sigh)
        ell(
          g,
          rgba('#e8f0ff', 0.85 * (1 - sigh)),
          146 + (24 + 12 * i) * k,
          200 - 8 * k - 4 * i,
          3 + (9 - 2 * i) * k,
          2 + (7 - 2 * i) * k,
        )
      }
    },
  })
}

Kit.PAINTERS.pugrigre = { gate, steal, stage: onStage, pose }
Kit.CUT_LINES.pugrigre = {
  gate: 'Пассажир без бейджа. Хидрескан без жалости.',
  steal: 'О, бейдж. В кармане. Чисто случайно.',
  stage: 'Мой бейдж. Моя школа. Мяу, коллега.',
  pose: 'Меня обокрали. Впервые. Чисто нарочно.',
}
Kit.QUOTES.pugrigre = 'Билет сам упал в карман. Чисто случайно. Поезд следом.'
