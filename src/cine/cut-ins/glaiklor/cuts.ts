// The four films of the Glaiklor Path: Pugrigre's game, and Plolok's laughter, entrance and result.
import type { Context } from '../../../art/canvas.ts'
import { poseOf } from '../../../art/people/figure/pose.ts'
import type { Look } from '../../../art/people/look.ts'
import { PINK } from '../../../battle/glaiklor/formulas.ts'
import { mulText } from '../../../battle/screen/glaiklor/view.ts'
import { rainbowText } from '../../../battle/screen/rainbow.ts'
import { fmt } from '../../../core/format.ts'
import type { UI } from '../../../shell/ui.ts'
import * as Kit from '../kit.ts'
import type { Cue } from '../tables.ts'
import { confettiRain, curtain, hand, partyBg, plolok, rainbow } from './party.ts'

const { between, eOut, hx, lerp, seg, shine } = Kit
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

/** A fist goes up and comes down with each call. */
const UP = poseOf([-4, 2, [-30, 40], [44, 168], [-14, -4], [12, 2]], 'fist up')
const DOWN = poseOf([8, 4, [-36, 20], [48, 92], [-18, -8], [20, 2]], 'fist down')
/** A winner, and a loser who cannot believe it. */
const STUNNED = poseOf([-16, -8, [-52, -150], [52, 150], [-16, -6], [20, 2]], 'stunned')

const SWING = REVEAL / 2.2
/** The two hands alone, and then what they make of it. */
const ANSWER = 1.14

function rockPaperScissors(S: Kit.CineStage, { look }: GlaiklorProps): void {
  const { g, t, T } = S
  partyBg(g, T, '#7a1c64')
  if (t < REVEAL || t >= ANSWER) {
    const won = t >= ANSWER
    const since = t - ANSWER
    const bob = Math.abs(Math.cos((Math.PI * t) / SWING))
    shine(g, 160, 120, 130, PINK, 0.5)
    const pose = won ? 'stand' : between(DOWN, UP, bob)
    plolok(S, 232 + (won ? 10 * eOut(since / 0.2) : 0), 88, 2, { pose: won ? STUNNED : pose, flip: true, laughs: won ? 0 : 1 })
    S.fig(look, 92, won ? 262 - 16 * Math.abs(Math.sin(9 * since)) : 262, {
      k: 2.2,
      pose: won ? 'cheer' : pose,
      v: won ? { mood: 'smile', mouth: 'open' } : { mood: 'sly' },
    })
    if (won) {
      for (let i = 0; i < 26; i++) {
        const way = eOut(since / 0.36) * (40 + 90 * hx(i, 8, 73))
        const angle = TURN * hx(i, 7, 73)
        Kit.rect(g, rainbow(i), Math.round(92 + way * Math.cos(angle)), Math.round(96 + way * Math.sin(angle) + 60 * since), 4, 3)
      }
    }
  } else {
    // Paper wraps up the rock.
    const k = eOut(seg(t, REVEAL, 0.96))
    const held = seg(t, 0.98, ANSWER)
    shine(g, 190, 122, 150, '#ffd0f0', 0.7)
    Kit.speedLines(g, T, 184, 122, 40, '#ffe0f4', 0.6, 74)
    Kit.jolted(S, 0.96, 4, () => {
      hand(g, 'rock', 'gloved', lerp(262, 236, k) + 5 * held, 126 + 5 * held, 1.5, true)
      hand(g, 'paper', 'bare', lerp(20, 150, k) + 5 * held, lerp(70, 112, k) + 5 * held, 1.7, false, lerp(-0.5, 0.16, k))
      Kit.impact(g, 206, 74, 42, seg(t, 0.95, ANSWER + 0.1), '#ffd070', 3)
    })
  }
  Kit.dazzle(g, '#ffffff', 0.6 * Kit.dying(t, REVEAL, 0.96))
  Kit.vignette(g, 0.35)
}

/** Those who sit in the first row, and where. */
const ROW = [
  ['grorax', 26],
  ['zibek', 92],
  ['pugrigre', 228],
  ['rageplo', 294],
] as const

/** The hands meet before the chest, he holds his sides, and he points at whoever has no joke. */
const CLAP = poseOf([0, 0, [16, 78], [-16, -78], [-8, -2], [8, 2], 'over'], 'claps')
const APART = poseOf([-2, 0, [-58, -104], [58, 104], [-8, -2], [8, 2]], 'hands apart')
const HELD = poseOf([14, 10, [-44, 70], [44, -70], [-14, -6], [14, 2], 'over'], 'holds his sides')
const BLOWS = [0.6, 0.8]

/** He has taken the stage himself: he bursts out, claps at his own joke and doubles up over it. */
function laughingMask(S: Kit.CineStage): void {
  const { g, t, T } = S
  Kit.vgrad(g, 0, Kit.LH, [
    [0, '#3a0a44'],
    [0.75, '#9a2a74'],
    [1, '#1c0620'],
  ])
  shine(g, 160, 96, 150, '#ffb0e4', 0.6)
  for (const side of [-1, 1]) curtain(g, side, 0.8 + 0.1 * eOut(t / 0.3))
  const shaken = 3 * Math.sin(20 * T)
  if (t < 0.46) {
    const k = eOut(t / 0.26)
    Kit.lightCone(g, '#ffe0f8', 0.25, 160, 160, 74)
    plolok(S, 160, lerp(190, 84, k) + shaken, 1.7, { pose: 'cheer' })
  } else if (t < 0.9) {
    const clap = Math.max(0, ...BLOWS.map((at) => 1 - Math.abs(t - at) / 0.08))
    const [left, right] = plolok(S, 160, 82 + shaken, 2.7, { pose: between(APART, CLAP, 1.6 * clap) })
    for (const at of BLOWS) Kit.impact(g, (left.x + right.x) / 2, left.y, 46, seg(t, at, at + 0.18), '#ff9ad8', 9 * at)
  } else {
    const k = eOut(seg(t, 0.9, 1.05))
    plolok(S, 160 + 10 * k, lerp(84, 108, k) + 1.6 * shaken, 2.7, { pose: HELD, laughs: 1.5 })
  }
  confettiRain(g, T, 50, 1)
  // The house laughs with him, down in the dark.
  for (const [i, [who, x]] of ROW.entries()) {
    const up = 6 * Math.abs(Math.sin(9 * T + 2 * i))
    S.fig(who, x, 318 - up, { k: 1.6, behind: true, pose: 'stand', tint: '#2a0830', ta: 0.45 })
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

/** He holds what he has torn, and then he bends down to whoever sits there. */
const TEARS = poseOf([0, 0, [-84, -98], [84, 98], [-10, -2], [10, 2]], 'tears')
const LEANS = poseOf([16, 6, [-40, -10], [78, 40], [-12, -4], [14, 2], 'over'], 'leans out')

/** Four wait for the curtain to rise. It doesn't: he comes through it, and bends down to them. */
function entrance(S: Kit.CineStage): void {
  const { g, t, T } = S
  const burst = eOut(seg(t, BURST, 0.5))
  const near = Kit.sm(seg(t, 0.6, 0.86))

  partyBg(g, T, '#7a2a74')
  shine(g, 160, 96, 160, '#ffc0ec', 0.8 * burst)
  if (t < BURST) {
    for (const side of [-1, 1]) curtain(g, side, 0)
    // Something pushes from behind: a face.
    const k = seg(t, 0.06, BURST)
    Kit.ell(g, '#e8609c', 160, 92, 34 * k, 38 * k)
    Kit.ell(g, '#f488b8', 154, 86, 24 * k, 28 * k)
    for (const side of [-1, 1]) Kit.ell(g, '#8a2458', 160 + 13 * side * k, 86, 6 * k, 7 * k)
    Kit.ell(g, '#8a2458', 160, 106, 15 * k, 6 * k)
  } else {
    for (const side of [-1, 1]) curtain(g, side, 0.9 * burst, 1)
    Kit.impact(g, 160, 92, 150, seg(t, BURST - 0.06, 0.7), '#ff9ad8', 4)
    plolok(S, 160, lerp(88, 92, near), lerp(2, 3.1, near) * lerp(0.7, 1, burst), {
      pose: t < 0.62 ? TEARS : LEANS,
      grows: true,
    })
    Kit.shards(g, seg(t, BURST, 0.9), 160, 96, 26, 3, '#c83c7c', 190)
  }
  for (const [i, who] of PARTY.entries()) {
    const ducks = t >= BURST + 0.04 * i
    S.fig(who, [28, 100, 222, 292][i]!, [232, 244, 244, 232][i]!, {
      k: 2,
      s: 0.58,
      flip: i > 1 === !ducks,
      pose: ducks ? 'crouch' : 'stand',
      behind: !ducks,
      v: ducks ? { closed: true } : undefined,
    })
  }
  Kit.dazzle(g, '#ffd0f0', 0.45 * Kit.dying(t, BURST, 0.45))
}

function announcement(ui: UI, t: number, { punch }: GlaiklorProps): void {
  if (t <= 0.45) return
  ui.text('МИГ ПЛОЛОК', 320, 300, { size: 30, bold: true, serif: true, align: 'center', col: PINK })
  ui.text(`Юмор ${punch} · ${mulText(punch)}`, 320, 338, { size: 13, align: 'center' })
}

const FALLEN = ['reaver', 'eliminator', 'blyhynir']
/** In pixels of the screen: the board with the sum. */
const BOARD = { top: 230, bottom: 322 }

/** The card leaves his hand, and lands on them as the sum of it all. */
const THROWS = 0.34
const LANDS = 0.5

const jester = Kit.prop((g) => {
  Kit.rect(g, '#fff6e8', -13, -19, 26, 38)
  Kit.rect(g, '#d83a8a', -11, -17, 22, 34)
  Kit.poly(g, '#ffd050', [0, -13, 8, 0, 0, 13, -8, 0])
  Kit.ell(g, '#fff6e8', 0, 0, 5, 6)
  for (const side of [-1, 1]) Kit.rect(g, '#4a1a4a', 2 * side - 0.8, -2, 1.6, 2)
  Kit.rect(g, '#4a1a4a', -2.4, 2, 4.8, 1.4)
})

const HOLDS_UP = poseOf([-8, 0, [-40, 30], [120, 168], [-14, -4], [12, 2]], 'holds a card up')
const HURLS = poseOf([22, 4, [-70, -50], [52, 40], [-24, -10], [24, 2], 'over'], 'hurls it')

/** He shows his card, and brings it down on everybody at once. */
function verdict(S: Kit.CineStage): void {
  const { g, t, T } = S
  const edge = BOARD.top / 2
  partyBg(g, T, '#8a2470')
  shine(g, 160, 76, 150, PINK, 0.7)
  const [left, right] = Kit.stageEdges(g)
  Kit.vgrad(g, 168, Kit.LH, [
    [0, '#a04a90'],
    [1, '#4a1c54'],
  ])
  const landed = t - LANDS
  Kit.jolted(S, LANDS, 7, () => {
    const thrown = t >= THROWS
    const [, held] = plolok(S, thrown ? 150 : 160, (thrown ? 84 : 76) + 3 * Math.sin(20 * T), 2.1, {
      pose: t < THROWS ? HOLDS_UP : t < 0.72 ? HURLS : HELD,
      laughs: landed > 0.2 ? 1.5 : 1,
    })
    for (const [i, id] of FALLEN.entries()) {
      const down = seg(landed, 0.03 * i, 0.24 + 0.03 * i)
      const x = lerp(left + 44, right - 44, i / 2)
      const side = i === 2 ? 1 : -1
      Kit.shadow(g, x, 205, 60)
      // Knocked over, and flat on the floor.
      Kit.placed(g, x, Math.round(lerp(176, 188, down) - 26 * Math.sin(Math.PI * down)), 1.45 * side * eOut(down), 1, () =>
        S.foe(id, 0, 30, 62, { flash: landed > 0 ? 0.7 * (1 - down) : 0 }),
      )
      for (let j = 0; j < 3 && down === 1; j++) {
        const angle = 5 * T + (TURN * j) / 3
        Kit.star5(g, x + 22 * side + 13 * Math.cos(angle), 176 + 4 * Math.sin(angle), 4, T, '#ffe070')
      }
    }
    if (t < LANDS) {
      const k = seg(t, THROWS, LANDS)
      const at = Kit.thrown(held, { x: 160, y: edge + 22 }, k, 20)
      jester(S, at.x, at.y, { s: lerp(1, 4, k * k), rot: 0.2 + 6.28 * k, grows: true })
    }
    for (const [i, x] of [left + 44, 160, right - 44].entries())
      Kit.impact(g, x, 176, 44, seg(landed, 0.02 * i, 0.3 + 0.02 * i), '#ffd070', i + 1)
  })
}

/** The sum of his turn, over everything else. */
function sum(ui: UI, t: number, { total, punch }: GlaiklorProps, c: Context): void {
  if (t < LANDS) return
  const size = Math.round(lerp(90, 60, eOut(seg(t, LANDS, LANDS + 0.2))))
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
