// Skofyblak: three windows pop up, and a ban is stamped over them.
import type { Context } from '../../../art/canvas.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { eOut, flare, flyingBits } = Kit
const { hx, jolted, lerp, LH, line, LW, placed, rect } = Kit
const { rgba, seg, shine, skyOf } = Kit

const VIOLET = '#7a6af0'
const CYAN = '#50dcff'
const BAN = '#ff3a6a'
const HORIZON = 150

const WINDOWS = [
  { at: 0.15, title: 'ИЗМЕНИТЬ?', x: 138, y: 36, w: 88, h: 42, col: VIOLET },
  { at: 0.4, title: 'ЗАЩИТА −45%', x: 232, y: 36, w: 78, h: 36, col: CYAN },
  { at: 0.65, title: 'БАГ.EXE', x: 262, y: 84, w: 52, h: 32, col: '#ff5a8a' },
]

function grid(g: Context, T: number): void {
  const ink = '#7a8aff'
  for (let i = -10; i <= 10; i++) line(g, rgba(ink, 0.35), 1, 160 + 20 * i, HORIZON, 160 + 64 * i, LH)
  for (let i = 0; i < 6; i++) {
    const near = (i + ((0.8 * T) % 1)) / 6
    rect(g, rgba(ink, 0.2 + 0.7 * near), 0, Math.round(HORIZON + (LH - HORIZON) * near * near), LW, 1)
  }
}

function stamp(g: Context, a: number): void {
  g.globalAlpha *= a
  rect(g, rgba('#1a0420', 0.85), -58, -18, 116, 36)
  g.strokeStyle = BAN
  g.lineWidth = 3
  g.strokeRect(-58, -18, 116, 36)
  g.fillStyle = BAN
  g.font = 'bold 22px Tahoma, Arial, sans-serif'
  g.textAlign = 'center'
  g.textBaseline = 'middle'
  g.fillText('ЗАБАНЕН', 0, 1, 106)
}

/** Somebody comes apart into blocks, which fly off as `k` runs from 0 to 1: the upper ones first. */
function deleted(g: Context, { x, y, s }: Kit.Point & { s: number }, k: number, paint: () => void): void {
  const [columns, rows, side] = [5, 6, s / 5]
  for (let i = 0; i < columns * rows; i++) {
    const [column, row] = [i % columns, Math.floor(i / columns)]
    const gone = eOut(seg(k, 0.07 * row + 0.15 * hx(i, 1, 9), 0.07 * row + 0.15 * hx(i, 1, 9) + 0.55))
    const left = x + (column - columns / 2) * side
    const top = y + 4 - (rows - row) * side
    g.save()
    g.globalAlpha *= 1 - gone ** 5
    g.translate(Math.round((column - 2 + hx(i, 2, 9)) * 22 * gone), Math.round(-(20 + 50 * hx(i, 3, 9)) * gone))
    g.beginPath()
    g.rect(left, top, side + 0.5, side + 0.5)
    g.clip()
    paint()
    g.restore()
  }
}

function banTheFoe(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const left = 1 - seg(t, 1.5, 1.6)

  skyOf(g, '#02041a', '#160c3a', [0.6, '#0a1440'])
  grid(g, T)
  shine(g, 90, 140, 90, VIOLET, 0.45)
  const banned = seg(t, 1.02, 1.75)
  const foes = (): unknown => Kit.victims(S, P, 232, 206)
  if (banned > 0) deleted(g, { x: 232, y: 206, s: 110 }, banned, foes)
  else foes()
  const pose = t < 0.12 ? 'stand' : t < 0.78 ? 'reach' : t < 0.95 ? 'raise' : 'strike'
  const hand = Kit.whole(S, P, 84, { pose, v: { mood: 'sly', mouth: t >= 0.95 ? 'open' : undefined } })
  shine(g, hand.x, hand.y, 18 + 4 * Math.sin(12 * T), VIOLET, 0.9)
  jolted(S, 1.08, 3, () => {
    for (const [i, { at, title, x, y, w, h, col }] of WINDOWS.entries())
      Kit.hackWin(g, x, y, w, h, title, col, seg(t, at, at + 0.15) * (1 - seg(t, 0.95, 1.05)), i, T)
    Kit.glitch(g, T, 156, 36, 160, 168, lerp(0.35, 0.85, seg(t, 0.8, 0.95)))
    if (t >= 0.95) placed(g, 232, 74, -0.14, lerp(2.4, 1.15, eOut(seg(t, 0.95, 1.08))), () => stamp(g, left))
  })
  flyingBits(g, { n: 22, colours: [VIOLET, CYAN, '#ffffff'], reach: 130 }, 232, 140, eOut(seg(t, 1.05, 1.6)), left)
  flare(S, '#d8d0ff', 0.6, 0.95, 1.1)
}

export const skofyblakUlt = {
  ult: {
    line: 'Хотфикс вышел. Тебя в нём нет.',
    side: 'l',
    d: 1.6,
    impact: 'fall',
    sfx: [
      [0.1, 'select'],
      [0.35, 'select'],
      [0.6, 'select'],
      [0.95, 'break'],
      [1.1, 'crit'],
    ],
    act: banTheFoe,
  },
} satisfies Partial<Kit.HeroFilms>
