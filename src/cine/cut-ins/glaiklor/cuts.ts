// The four films of the Glaiklor Path: Pugrigre's game, and Plolok's laughter, entrance and result.
import type { Context } from '../../../art/canvas.ts'
import type { Look } from '../../../art/people/look.ts'
import { PINK } from '../../../battle/glaiklor/formulas.ts'
import { mulText } from '../../../battle/screen/glaiklor/view.ts'
import { rainbowText } from '../../../battle/screen/rainbow.ts'
import { fmt } from '../../../core/format.ts'
import type { UI } from '../../../shell/ui.ts'
import * as Kit from '../kit.ts'
import type { Cue } from '../tables.ts'
import { confettiRain, hand, partyBg, plolok, rainbow } from './party.ts'

const { eOut, hx, lerp, rgba, ring, seg, shine } = Kit
const TURN = 2 * Math.PI
const REVEAL = 0.88

export interface GlaiklorProps {
  /** The speaker's. */
  readonly look: Look
  readonly punch: number
  readonly total: number
}

export interface GlaiklorFilmDef {
  readonly d: number
  readonly title: string
  readonly name: string
  readonly line: string
  /** Large words in the middle, each from its time on. */
  readonly calls?: readonly (readonly [seconds: number, text: string])[]
  readonly sfx: readonly Cue[]
  readonly draw: (S: Kit.CineStage, P: GlaiklorProps) => void
  /** Paints over the finished picture, in pixels of the screen. */
  readonly over?: (ui: UI, t: number, P: GlaiklorProps, c: Context) => void
}

/** Sleeve, cuff and hand of the player. */
const SLEEVE = ['#1f6a44', '#e8d8a0', '#f6dcc6'] as const

function rockPaperScissors(S: Kit.CineStage, { look }: GlaiklorProps): void {
  const { g, t, T } = S
  const shown = t >= REVEAL
  const win = seg(t, 1, 1.5)
  // Three swings, and then the hands open.
  const bob = shown ? 0 : 46 * Math.abs(Math.sin((3 * Math.PI * t) / REVEAL))

  partyBg(g, T, '#7a1c64')
  const [x, y] = [214 + 6 * win, 142 - bob + 22 * win]
  shine(g, 258, 74, 100, PINK, 0.5)
  // He leans back from what he sees, and laughs no more.
  Kit.placed(g, 258, Math.round(76 + 2 * Math.sin(9 * T) + 12 * win), 0.2 * eOut(win), 1, () =>
    plolok(
      g,
      T,
      0,
      0,
      92,
      92,
      [
        { x: x - 258, y: y - 60 },
        { x: 60, y: lerp(100, 8, eOut(win)) },
      ],
      win ? 0 : 1,
    ),
  )
  Kit.lighter(g, () => {
    for (let i = 0; win > 0 && i < 12; i++) {
      const angle = (TURN * i) / 12 + 0.6 * T
      const rim = (turn: number): number[] => [200 + 300 * Math.cos(angle + turn), 146 + 300 * Math.sin(angle + turn)]
      Kit.poly(g, rgba(rainbow(i), 0.24 * eOut(win)), [200, 146, ...rim(0), ...rim(0.22)])
    }
  })
  S.bust(look, 96, 220 + 0.3 * bob, 160, { v: shown ? { mood: 'smile', mouth: 'open' } : { mood: 'sly' } })
  hand(g, 'rock', x, y, 2.2, true)
  // Paper wraps up the rock.
  const own = shown ? { x: lerp(168, 212, eOut(win)), y: lerp(136, 158, eOut(win)) } : { x: 168, y: 136 - bob }
  const elbow = { x: lerp(164, own.x - 6, 0.5), y: lerp(216, own.y + 70, 0.4) }
  Kit.arm(g, [128, 204, elbow.x, elbow.y, own.x, own.y + 18], 26, SLEEVE)
  if (shown) {
    shine(g, own.x, own.y, 60 * (1 - 0.3 * win), '#fff0c0', 0.8 * (1 - 0.4 * win))
    hand(g, 'paper', own.x, own.y, 2.6 + 0.6 * eOut(seg(t, REVEAL, 1)))
  } else hand(g, 'rock', own.x, own.y, 2.4)
  for (let i = 0; win > 0 && i < 18; i++) {
    const angle = TURN * hx(i, 7, 73)
    const way = eOut(win) * (30 + 70 * hx(i, 8, 73))
    Kit.rect(g, rgba(rainbow(i), 1 - win), own.x + way * Math.cos(angle), own.y + way * Math.sin(angle), 4, 3)
  }
  if (shown) Kit.dazzle(g, '#ffffff', 0.7 * (1 - seg(t, REVEAL, 0.98)))
  Kit.vignette(g, 0.35)
}

/** Those who sit in the first row, and where. */
const ROW = [
  ['grorax', 44],
  ['zibek', 112],
  ['pugrigre', 206],
  ['rageplo', 274],
] as const

/** He has taken the stage himself, and the house is on its feet. */
function laughingMask(S: Kit.CineStage): void {
  const { g, t, T } = S
  const k = eOut(seg(t, 0, 0.35))
  const rim = (angle: number): number[] => [400 * Math.cos(angle), 400 * Math.sin(angle)]

  Kit.vgrad(g, 0, Kit.LH, [
    [0, '#3a0a44'],
    [0.75, '#7a1a5c'],
    [1, '#1c0620'],
  ])
  Kit.lighter(g, () => {
    g.translate(160, 96)
    for (let i = 0; i < 14; i++) {
      const angle = (TURN * i) / 14 + 0.8 * T
      Kit.poly(g, rgba(rainbow(i), 0.22), [0, 0, ...rim(angle), ...rim(angle + 0.2)])
    }
  })
  shine(g, 160, 96, 130, PINK, 0.7)
  for (const side of [-1, 1]) curtain(g, side, 0.86 + 0.04 * Math.sin(2 * T))
  for (let i = 0; i < 3; i++) {
    const p = seg(t, 0.2 + 0.25 * i, 0.6 + 0.25 * i)
    if (p > 0) ring(g, rgba('#ffd0f0', 0.6 * (1 - p)), 3, 160, 96, 30 + 170 * p)
  }
  // He claps, and in between he holds his sides.
  const clap = Math.max(0, ...[0.6, 0.8].map((at) => 1 - Math.abs(t - at) / 0.09))
  const shaken = 3 * k * Math.sin(18 * T)
  const hands = [-1, 1].map((side) => ({ x: 160 + side * lerp(92, 9, clap), y: lerp(76, 150, clap) + shaken })) as [
    Kit.Point,
    Kit.Point,
  ]
  plolok(g, T, 160, lerp(170, 84, k) + shaken, 104, 120, hands)
  if (clap > 0) shine(g, 160, 150, 40, '#fff0c0', clap)
  confettiRain(g, T, 50, 1)
  for (const [i, [who, x]] of ROW.entries()) {
    const up = 5 * Math.abs(Math.sin(8 * T + 2 * i))
    S.fig(who, x, 300 - up, { k: 1.7, behind: true, pose: t > 0.3 + 0.06 * i ? 'cheer' : 'stand' })
  }
  Kit.vignette(g, 0.3)
}

function laughter(ui: UI, t: number): void {
  for (let i = 0; i < 12 && t >= 0.05 * i; i++) {
    const angle = TURN * hx(i, 2, 79)
    const way = 120 + 160 * seg(t, 0.05 * i, 0.6 + 0.05 * i)
    const style = { size: 14 + 8 * (i % 3), bold: true, align: 'center', col: rainbow(i) } as const
    ui.text('ХА', 320 + way * Math.cos(angle), 220 + 0.6 * way * Math.sin(angle), style)
  }
}

const PARTY = ['pugrigre', 'zibek', 'grorax', 'rageplo']
const BURST = 0.3

/** One half of the curtain, torn from the middle as `k` runs from 0 to 1. */
function curtain(g: Context, side: number, k: number): void {
  const [edge, w] = [side < 0 ? -60 : 380, 22]
  for (let i = 0; i < 11; i++) {
    const from = lerp(160, edge, 0.54 * k)
    const fold = (n: number): number => lerp(from, edge, n / 11)
    // Its torn rim hangs in rags.
    const rag = i ? 0 : 26 * k
    const top = [fold(i), 0, fold(i + 1) + side, 0]
    Kit.poly(g, i % 2 ? '#7c1c50' : '#a82c68', [
      ...top,
      fold(i + 1) + side,
      Kit.LH,
      fold(i) - side * rag,
      Kit.LH,
      fold(i) + side * rag,
      120,
    ])
    Kit.rect(g, 'rgba(255, 190, 230, 0.14)', Math.round(fold(i) + (side * w) / 8), 0, 2, Kit.LH)
  }
}

/** He bursts through the curtain, and whoever stands before it ducks. */
function entrance(S: Kit.CineStage): void {
  const { g, t, T } = S
  const burst = eOut(seg(t, BURST, 0.6))
  const size = lerp(60, 104, burst)

  partyBg(g, T, '#5a1a5a')
  shine(g, 160, 96, 150, PINK, 0.8 * burst)
  if (t < BURST) {
    for (const side of [-1, 1]) curtain(g, side, 0)
    // Something pushes from behind.
    shine(g, 160, 96, 20 + 60 * seg(t, 0, BURST), '#ffd0f0', 0.8 * seg(t, 0.05, BURST))
  } else {
    for (const side of [-1, 1]) curtain(g, side, burst)
    // He holds what he has torn.
    plolok(g, T, 160, 88, size, 120, [
      { x: 160 - 92 * burst, y: 104 },
      { x: 160 + 92 * burst, y: 104 },
    ])
    const flown = seg(t, BURST, 0.9)
    Kit.shards(g, flown, 160, 96, 26, 3, '#a82c68', 190)
    ring(g, rgba('#ffd0f0', 0.8 * (1 - flown)), 3, 160, 94, 40 + 190 * flown)
  }
  for (const [i, who] of PARTY.entries()) {
    const x = 40 + 80 * i
    const pose = t < BURST + 0.04 * i ? 'stand' : 'crouch'
    S.fig(who, x, 222, {
      k: 2,
      s: 0.56,
      flip: i < 2,
      pose,
      behind: pose === 'stand',
      v: pose === 'stand' ? undefined : { closed: true },
    })
  }
  Kit.dazzle(g, '#ffd0f0', t < BURST ? 0 : 0.45 * (1 - seg(t, BURST, 0.45)))
}

function announcement(ui: UI, t: number, { punch }: GlaiklorProps): void {
  if (t <= 0.45) return
  ui.text('МИГ ПЛОЛОК', 320, 300, { size: 30, bold: true, serif: true, align: 'center', col: PINK })
  ui.text(`Юмор ${punch} · ${mulText(punch)}`, 320, 338, { size: 13, align: 'center' })
}

const FALLEN = ['reaver', 'eliminator', 'blyhynir']
/** In pixels of the screen: the board with the sum. */
const BOARD = { top: 230, bottom: 322 }

/** When he beats his fist on the board with laughter: whoever lies below it hops. */
const POUNDS = [0.56, 0.82, 1.08]

/** He leans on the board, and below it lie those whom it hit. */
function verdict(S: Kit.CineStage): void {
  const { g, t, T } = S
  const k = eOut(seg(t, 0, 0.3))
  const edge = BOARD.top / 2
  partyBg(g, T, '#7a1c64')
  shine(g, 160, 76, 150, PINK, 0.7)
  const [left, right] = Kit.stageEdges(g)
  Kit.vgrad(g, BOARD.bottom / 2, Kit.LH, [
    [0, '#8a3a7c'],
    [1, '#4a1c54'],
  ])
  const raised = Math.max(0, ...POUNDS.map((at) => (t < at ? 1 - (at - t) / 0.16 : 1 - (t - at) / 0.05)))
  const since = t - (POUNDS.findLast((at) => at <= t) ?? -Infinity)
  const shaken = k * (3 * Math.sin(20 * T) + 7 * Math.max(0, 1 - since / 0.16))
  plolok(g, T, 160 + 2 * Math.sin(13 * T), lerp(150, 70, k) + shaken, 84, 96, [
    { x: lerp(150, 84, k), y: edge - 5 },
    { x: lerp(170, 236, k), y: edge - 5 - 46 * eOut(raised) * (since < 0.05 ? 0 : 1) },
  ])
  if (since < 0.2) shine(g, 236, edge - 4, 34, '#fff0c0', 1 - since / 0.2)
  for (const [i, id] of FALLEN.entries()) {
    const down = seg(t, 0.06 + 0.08 * i, 0.36 + 0.08 * i)
    const x = lerp(left + 30, right - 30, (i + 0.5) / 3)
    const side = i === 2 ? 1 : -1
    const hop = 9 * Math.sin(Math.PI * seg(since, 0.02 * i, 0.16 + 0.02 * i))
    // Thrown over, and flat on the floor.
    Kit.shadow(g, x, 203, 66 - hop)
    Kit.placed(g, x, Math.round(lerp(172, 186, down) - 20 * Math.sin(Math.PI * down) - hop), 1.45 * side * eOut(down), 1, () =>
      S.foe(id, 0, 30, 60, { flash: 0.7 * (1 - down) }),
    )
    Kit.BURST.imag(g, x, 186, 50, t - 0.06 - 0.08 * i, i)
    for (let j = 0; j < 3 && down === 1; j++) {
      const angle = 5 * T + (TURN * j) / 3
      Kit.star5(g, x + 22 * side + 13 * Math.cos(angle), 172 + 4 * Math.sin(angle), 4, T, '#ffe070')
    }
  }
}

/** The sum of his turn, over everything else. */
function sum(ui: UI, t: number, { total, punch }: GlaiklorProps, c: Context): void {
  const size = Math.round(lerp(90, 60, eOut(seg(t, 0, 0.2))))
  c.fillStyle = 'rgba(14, 6, 26, 0.72)'
  c.fillRect(ui.left, BOARD.top, ui.vw, BOARD.bottom - BOARD.top)
  c.fillStyle = PINK
  for (const y of [BOARD.top, BOARD.bottom - 2]) c.fillRect(ui.left, y, ui.vw, 2)
  rainbowText(ui, `${fmt(total)} урона`, 320, 266 - size / 2, size)
  ui.text(`Юмор ${punch} → Настоящий хит +${punch}`, 320, 301, { size: 12, align: 'center' })
}

export const GLAIKLOR_CUTS: Record<string, GlaiklorFilmDef> = {
  pugrigre: {
    d: 1.5,
    title: 'НАВЫК ГЛАЙКЛОР',
    name: 'Камень, ножницы, бумага',
    line: 'Ни разу не проигрывал. Чисто случайно.',
    calls: [
      [0.08, 'КАМЕНЬ…'],
      [0.48, 'НОЖНИЦЫ…'],
      [REVEAL, 'БУМАГА!'],
    ],
    sfx: [
      [0.08, 'clap'],
      [0.48, 'clap'],
      [REVEAL, 'snap'],
      [0.92, 'cheer'],
      [1, 'glint'],
    ],
    draw: rockPaperScissors,
  },
  laugh: {
    d: 1.2,
    title: 'ПЛОЛОК',
    name: 'Да будет смех',
    line: 'Ха-ха-ха! Некому шутить? Тогда я сам!',
    sfx: [
      [0, 'ult'],
      [0.2, 'cheer'],
      [0.6, 'clap'],
      [0.8, 'clap'],
    ],
    draw: laughingMask,
    over: laughter,
  },
  plolok: {
    d: 1,
    title: 'МИГ ПЛОЛОК',
    name: 'Плолок выходит на сцену',
    line: '',
    sfx: [
      [0, 'ult'],
      [0.4, 'glint'],
    ],
    draw: entrance,
    over: announcement,
  },
  card: {
    d: 1.3,
    title: 'МИГ ПЛОЛОК',
    name: 'Итог',
    line: '',
    sfx: [[0, 'star4']],
    draw: verdict,
    over: sum,
  },
}
