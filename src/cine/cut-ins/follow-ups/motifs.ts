// The blow of each follow-up, as it runs along its panel.
import type { Context } from '../../../art/canvas.ts'
import * as Kit from '../kit.ts'
import { addFollowUps, type FollowDef, type PanelFrame } from './table.ts'

const { cl, eIn, ell, eOut, lerp, lighter, line, poly, rect, rgba, ring, seg, shine } = Kit
const TURN = 2 * Math.PI
const WHITE = '#ffffff'
const GOLD = '#ffe080'
const ICE = '#8adfff'
const FROST = '#d8f4ff'
const VIOLET = '#c07aff'
/** The lane of what runs all the way from the bust: it must not strike the title out. */
const UNDER_TITLE = 0.74

type Motif = FollowDef['act']
type Growth = readonly [from: number, to: number]

const laneOf = ({ y, h }: PanelFrame, share: number): number => y + share * h

/** How far a third of the panel's life that begins at `from` has come. */
const third = (k: number, from: number): number => cl(3 * (k - from))

const running = (q: number): boolean => q > 0 && q < 1

function streak(c: Context, col: string, a: number, w: number, x0: number, x1: number, y: number): void {
  lighter(c, () => line(c, rgba(col, a), w, x0, y, x1, y))
}

interface Impact {
  readonly col: string
  readonly glow: Growth
  readonly ring?: Growth
  readonly ringCol?: string
  readonly rays?: number
}

/** It swells and fades while `q` runs from 0 to 1. */
function impact(c: Context, x: number, y: number, q: number, { col, glow, ring: wave, ringCol = WHITE, rays = 0 }: Impact): void {
  if (!running(q)) return
  lighter(c, () => {
    Kit.glow(c, x, y, lerp(...glow, q), col, 1 - q)
    if (wave) ring(c, rgba(ringCol, 1 - q), 2, x, y, lerp(...wave, q))
    for (let i = 0; i < rays; i++) Kit.ray(c, rgba(WHITE, 1 - q), 1.5, x, y, (TURN * i) / rays + 0.3, lerp(8, 24, eOut(q)))
  })
}

const fireBurst = (glow: Growth): Impact => ({ col: '#ff7a30', glow, ring: [6, 24], ringCol: '#ffe0b0' })

const threadAndBolt: Motif = (c, F) => {
  const { k, t, far } = F
  const lane = laneOf(F, UNDER_TITLE)
  const from = F.bx + 70
  const drawn = eOut(third(k, 0.05))
  const end = lerp(from, far, drawn)
  const q = third(k, 0.35)
  c.strokeStyle = '#d8c8ff'
  c.lineWidth = 1
  c.beginPath()
  c.moveTo(from, lane)
  c.quadraticCurveTo((from + end) / 2, lane - lerp(14, 4, drawn), end, lane)
  c.stroke()
  if (running(q)) Kit.bolt(c, far, F.y + 4, far, lane, Math.floor(30 * t), VIOLET, 2)
  impact(c, far, lane, q, { col: VIOLET, glow: [10, 22] })
}

const threeCuts: Motif = (c, F) => {
  const { k, bx } = F
  const lane = laneOf(F, 0.5)
  const a = 1 - third(k, 0.5)
  lighter(c, () => {
    for (const [i, along] of [0.25, 0.55, 0.85].entries()) {
      const x = lerp(F.free - 24, F.far, along)
      const half = 16 * cl(5 * (k - 0.08 - 0.06 * i))
      if (half <= 0) continue
      line(c, rgba('#2affa0', 0.8 * a), 4, x - 14, lane + half, x + 14, lane - half)
      line(c, rgba(WHITE, a), 1, x - 14, lane + half, x + 14, lane - half)
    }
  })
  if (k < 0.5) return
  const belt = F.y + F.h - 8
  line(c, '#4a3e48', 4, bx + 60, belt, bx + 90, belt)
  line(c, '#e0e8e8', 2, bx + 90, belt, bx + 90 + 18 * (1 - seg(k, 0.55, 0.8)), belt)
}

const chalkProof: Motif = (c, F) => {
  const { k, free, far } = F
  const lane = laneOf(F, 0.62)
  const written = 30 * seg(k, 0, 0.286)
  const q = third(k, 0.35)
  for (const y of [lane - 6, lane + 2]) line(c, GOLD, 2, free, y, free + written, y)
  line(c, GOLD, 1, free, lane + 8, free + 40 * seg(k, 0.286, 0.36), lane + 8)
  if (running(q)) lighter(c, () => line(c, rgba(GOLD, 1 - q), 3, free + 30, lane - 2, far, lane - 4))
  impact(c, far, lane - 4, q, { col: GOLD, glow: [8, 22] })
}

/** A leap from the free place to the far one, `height` high. */
function leap({ k, free, far }: PanelFrame, lane: number, height: number): Kit.Point {
  const flown = eOut(third(k, 0.05))
  return { x: lerp(free, far, flown), y: lane - height * Math.sin(Math.PI * flown) }
}

const petAfterACoin: Motif = (c, F) => {
  const lane = laneOf(F, 0.6)
  const { x, y } = leap(F, lane, 14)
  lighter(c, () => line(c, rgba('#ff8a20', 0.5), 4, F.free, lane, x, y))
  Kit.dethain(c, x, y, 1.5, 0.15 * Math.sin(30 * F.t))
  rect(c, '#ffd040', x + 19, y - 6, 4, 4)
  impact(c, F.far, lane, third(F.k, 0.4), { col: GOLD, glow: [10, 26], ring: [4, 22], ringCol: GOLD })
}

const fallingSword: Motif = (c, F) => {
  const { k, far } = F
  const lane = laneOf(F, 0.6)
  const tip = lerp(F.y - 30, lane, eIn(seg(k, 0.05, 0.336)))
  const q = third(k, 0.32)
  lighter(c, () => line(c, rgba(ICE, 0.4 * (1 - q)), 4, far, tip - 60, far, tip - 10))
  Kit.sword(c, far, tip - 26, Math.PI / 2, 26, 1)
  impact(c, far, lane, q, { col: ICE, glow: [28, 14] })
  for (let i = 0; running(q) && i < 5; i++) Kit.crystal(c, far, lane, 26 * (1 - q / 2), -Math.PI / 2 + 0.65 * (i - 2), 1 - q)
}

const threeChains: Motif = (c, F) => {
  const { k, free, far } = F
  for (let i = 0; i < 3; i++) {
    const y = laneOf(F, 0.55) + 10 * (i - 1)
    const since = k - 0.08 - 0.1 * i
    const out = 1 - cl(6 * (since - 0.12))
    const reach = cl(6 * since) * out
    if (reach <= 0) continue
    const tip = lerp(free, far, reach)
    line(c, '#3a2a4a', 3, free, y, tip, y)
    for (let x = tip - 4; x > free; x -= 7) Kit.arc(c, '#8a70a8', 1, x, y, 3, 2)
    poly(c, VIOLET, [tip - 1, y - 4, tip + 8, y, tip - 1, y + 4])
    if (since >= 1 / 6) shine(c, far, y, 10, VIOLET, out)
  }
}

const healingSign: Motif = (c, F) => {
  const { k, t } = F
  const x = Math.min(F.free + 16, F.far)
  const y = laneOf(F, 0.6)
  const opened = eOut(third(k, 0.05))
  const a = 1 - third(k, 0.7)
  lighter(c, () => {
    Kit.glow(c, x, y, 30 * opened, GOLD, 0.35 * a)
    ring(c, rgba(GOLD, a), 1.5, x, y, 16 * opened)
    ring(c, rgba('#ffd060', a), 1, x, y, 10 * opened)
    for (let i = 0; i < 6; i++) {
      const angle = 3 * t + (TURN * i) / 6
      ell(c, rgba('#fff8e0', a * opened), x + 23 * opened * Math.cos(angle), y + 7 * opened * Math.sin(angle), 1.5, 1.5)
    }
    for (let i = 0; i < 4; i++) {
      const risen = (2 * k + i / 4) % 1
      rect(c, rgba(GOLD, a * (1 - risen)), x - 13 + 8 * i, y - 24 * risen, 2, 2)
    }
  })
}

const threeSeals: Motif = (c, F) => {
  const lane = laneOf(F, 0.58)
  for (const [i, along] of [0.2, 0.55, 0.9].entries()) {
    const x = lerp(F.free, F.far, along)
    const q = cl(4 * (F.k - 0.3 - 0.05 * i))
    lighter(c, () => ring(c, rgba('#ff5040', seg(F.k, 0.05, 0.3) * (1 - q)), 2, x, lane, 6))
    impact(c, x, lane, q, fireBurst([8, 26]))
  }
}

const thrownKunai: Motif = (c, F) => {
  const lane = laneOf(F, 0.6)
  const { x, y } = leap(F, lane, 20)
  const q = third(F.k, 0.38)
  const trail = [0.12, 0.08, 0.05, 0.025, 0].flatMap((ago) => Object.values(leap({ ...F, k: F.k - ago }, lane, 20)))
  lighter(c, () => Kit.path(c, rgba('#7affc8', 0.7), 2, trail))
  Kit.placed(c, x, y, lerp(-0.7, 0.7, eOut(third(F.k, 0.05))), 1, () => {
    poly(c, '#c0c4d0', [6, 0, -4, -3, -7, 0, -4, 3])
    line(c, '#6a6e7c', 2, -13, 0, -6, 0)
    ring(c, '#c0c4d0', 1, -15, 0, 2)
  })
  impact(c, F.far, lane, q, { col: GOLD, glow: [10, 26], rays: 8 })
}

const tresodrunCounter =
  (strong: boolean): Motif =>
  (c, F) => {
    const { k, bx, far, dir } = F
    const pink = '#ff6a8a'
    const lane = laneOf(F, UNDER_TITLE)
    const hand = lerp(bx - 20, far + 30, eOut(4 * (k - 0.05)))
    if (strong) rect(c, rgba('#ff2040', 0.18), F.x, F.y, F.w, F.h)
    streak(c, pink, 0.5, strong ? 10 : 6, bx - 10, hand, lane)
    // The hand is painted with its fingers down: this turn sends them ahead.
    Kit.placed(c, hand, lane, (-dir * Math.PI) / 2, 1, () => Kit.tresodrunHand(c, 0, 0, strong ? 0.3 : 0.24))
    for (let i = 0; i < (strong ? 3 : 1); i++)
      impact(c, far + 22 * i, lane - 6, third(k, 0.3), { col: pink, glow: [8, 24], ring: [4, 22] })
  }

const lineOfFire: Motif = (c, F) => {
  const { k, far } = F
  const lane = laneOf(F, UNDER_TITLE)
  const from = F.bx + 70
  const head = lerp(from, far, eOut(k / 0.417))
  streak(c, '#ff6a20', 0.7, 5, from, head, lane)
  streak(c, '#ffe0b0', 0.7, 2, from, head, lane)
  shine(c, head, lane, 14, '#ffb060', 1 - seg(k, 0.42, 0.67))
  for (let i = 0; i < 3; i++)
    impact(c, lerp(from, far, 0.55 + 0.18 * i), lane - 10, cl(5 * (k - 0.38 - 0.07 * i)), fireBurst([10, 28]))
}

function puppet(c: Context, x: number, y: number, turn: number): void {
  const dress = '#8a5ad0'
  const hat = '#5a3a8a'
  shine(c, x, y, 14, ICE, 0.6)
  Kit.placed(c, x, y, 0, 1, () => {
    c.scale(Math.max(0.5, Math.abs(turn)), 1)
    poly(c, dress, [0, -5, 9, 12, -9, 12])
    ell(c, '#f4e8e4', 0, -6, 5, 5)
    ell(c, hat, 0, -11, 8, 2)
    rect(c, hat, -4, -16, 8, 5)
    for (const eye of [-3, 1]) rect(c, turn > 0 ? '#c89020' : '#3a9ae0', eye, -7, 2, 2)
  })
}

const dollAndNeedles: Motif = (c, F) => {
  const { k, free, far } = F
  const lane = laneOf(F, 0.55)
  puppet(c, free, lane, Math.cos(11 * F.t))
  for (let i = 0; i < 6; i++) {
    const flown = cl(4 * (k - 0.12 - 0.05 * i))
    if (running(flown)) Kit.needle(c, lerp(free + 14, far, eIn(flown)), lane + 14 * ((i % 3) - 1), 14, 0, 1)
  }
  for (let i = 0; i < 3; i++) impact(c, far - 18 * i, lane + 14 * (i - 1), third(k, 0.45), { col: FROST, glow: [6, 16] })
}

const iceArrow: Motif = (c, F) => {
  const { k, far, dir } = F
  const lane = laneOf(F, 0.6)
  const from = F.bx + 70 * dir
  const flown = eIn(third(k, 0.08))
  const x = lerp(from, far, flown)
  const q = third(k, 0.42)
  streak(c, ICE, 0.8 * (1 - q), 2, lerp(from, x, 0.4), x, lane)
  shine(c, x, lane, 8, ICE, 1 - q)
  poly(c, rgba(WHITE, 1 - q), [x + 6 * dir, lane, x - 4 * dir, lane - 4, x - 4 * dir, lane + 4])
  impact(c, far, lane, q, { col: FROST, glow: [10, 26], rays: 6 })
}

addFollowUps({
  gentle: { charId: 'flyhusi', name: 'Тихий отклик', mark: 'follow', act: threadAndBolt },
  pidrazem: { charId: 'skazhegy', name: 'Дар Пидразем', mark: 'follow', act: threeCuts },
  cogito: { charId: 'ratio', name: 'Вывод', mark: 'follow', act: chalkProof },
  dethain: { charId: 'greplek', name: 'Детайн', mark: 'follow', act: petAfterACoin },
  vantrel: { charId: 'bigar', name: 'Удар мечей', mark: 'follow', act: fallingSword },
  karmic: { charId: 'mitolar', name: 'Взыскание цепью', mark: 'follow', act: threeChains },
  abyss: { charId: 'quavrol', name: 'Молитва в дорогу', mark: 'action', act: healingSign },
  elysium: { charId: 'scar', name: 'Разрыв Элизиума', mark: 'follow', act: threeSeals },
  beplar: { charId: 'beplar', name: 'Атака Беплар', mark: 'follow', act: thrownKunai },
  tresodrun: { charId: 'bigroth', name: 'Тресодрун отвечает', mark: 'counter', act: tresodrunCounter(false) },
  tresodrunP: { charId: 'bigroth', name: 'Тресодрун обещал', mark: 'counter', act: tresodrunCounter(true) },
  victory: { charId: 'quainyk', name: 'Полный пар', mark: 'follow', act: lineOfFire },
  doll: { charId: 'kaiskyn', name: 'Кукла Кайскин', mark: 'follow', act: dollAndNeedles },
  girlpower: { charId: 'dashas', name: 'Вспышка', mark: 'counter', act: iceArrow },
})
