// Fytry conducts her singer, and Lithux breaks the notes.
import type { Context } from '../../../../art/canvas.ts'
import { boards, shock, sky, slash } from '../../../../cine/cut-ins/art/combo-strokes.ts'
import * as Kit from '../../../../cine/cut-ins/kit.ts'

const { eOut, ell, hx, lerp, rgba, seg, shine } = Kit
const ORANGE = '#ff9a40'
const NOTE_RINGS = [
  [-52, 112],
  [0, 132],
  [52, 112],
] as const

function note(g: Context, x: number, y: number, col: string, a: number): void {
  const ink = rgba(col, a)
  shine(g, x, y - 3, 11, col, 0.5 * a)
  ell(g, ink, x, y, 3.4, 2.4, -0.4)
  Kit.path(g, ink, 1.5, [x + 2.6, y, x + 2.6, y - 11, x + 7, y - 7])
}

/** One of the notes that he breaks. */
const largeNote = Kit.prop((g) => {
  ell(g, ORANGE, -8, 15, 10, 7.5, -0.4)
  Kit.rect(g, ORANGE, -2, -22, 4.5, 36)
  Kit.poly(g, ORANGE, [-2, -24, 14, -14, 16, 0, 11, -6, 2, -11])
  ell(g, '#ffe0a0', -11, 12, 4, 2.4, -0.4)
  Kit.rect(g, '#ffe0a0', -1, -20, 1.5, 32)
})

function lastChord(S: Kit.CineStage, P: Kit.FusionProps): void {
  const { g, t, T } = S
  const [fytry, scar] = P.m
  const risen = eOut(seg(t, 0.15, 0.7))
  const burst = seg(t, 1.2, 1.8)

  sky(g, '#0c0208', '#3c0a20', '#180410')
  // The curtain, and the boards before it.
  for (let x = -56; x < 380; x += 22) {
    Kit.rect(g, 'rgba(255, 90, 130, 0.07)', x, 0, 10, 182)
    Kit.rect(g, 'rgba(0, 0, 0, 0.22)', x + 15, 0, 5, 182)
  }
  boards(g, 182, '#4a2430', '#1a0810', '#ff9a70')
  // The singer stands over all of them, in the light of the stage.
  const conducted = t < 0.82
  const middle = conducted ? 184 : 136
  shine(g, middle, 84, 120, '#ff5a9a', 0.6 * risen)
  S.foe('vebre', middle, lerp(262, 218, risen), 190, { a: lerp(0.3, 1, risen) })
  // Her robe is lost in the dark, before which the foes stand.
  Kit.vgrad(g, 112, Kit.LH, [
    [0, rgba('#12040c', 0)],
    [0.35, rgba('#12040c', 0.85)],
    [1, rgba('#12040c', 0.4)],
  ])
  const how = (i: number): Kit.FigureOptions =>
    i
      ? {
          pose: t < 0.66 ? 'stand' : t < 0.82 ? 'raise' : 'strike',
          v: { mouth: t > 0.82 ? 'open' : undefined },
        }
      : { pose: t < 0.12 ? 'stand' : t < 0.82 ? 'raise' : t < 1.5 ? 'strike' : 'open', v: { closed: t < 0.4 } }
  Kit.onBothSides(S, [fytry, scar], conducted ? 0 : 1, how, (x) => Kit.beaten(S, P, x, 206, 0.9, 1.05, 1.2))
  for (const [i, [aside, y]] of NOTE_RINGS.entries()) {
    const x = middle + aside
    const opened = eOut(seg(t, 0.35 + 0.08 * i, 0.55 + 0.08 * i))
    const broken = seg(t, 0.8 + 0.1 * i, 1.25 + 0.1 * i)
    if (broken <= 0) {
      shine(g, x, y, 34, ORANGE, 0.7 * opened)
      largeNote(S, x, y, { s: opened, grows: true })
    } else if (broken < 1) {
      slash(g, [x + 40, y - 34, x - 40, y + 34], '#ff4030', 10, 1, 1 - 3 * broken)
      Kit.shards(g, broken, x, y, 12, i + 1, ORANGE, 50)
    }
  }
  for (let i = 0; t > 0.3 && t < 1.25 && i < 9; i++) {
    const drifted = seg(t, 0.3 + 0.04 * i, 0.93 + 0.04 * i)
    const y = 56 + 130 * hx(i, 1, 5) + 6 * Math.sin(6 * T + i)
    note(g, lerp(100, 240, drifted), y, i % 2 ? '#ffd060' : '#ff5a6a', Math.sin(Math.PI * drifted))
  }
  shock(g, middle, 140, 160, burst, '#ff7a20')
  if (burst > 0) Kit.sparks(g, T, middle, 140, 28, 8, '#ffb050', 120)
  Kit.flare(S, '#fff0e8', 0.6, 1.2, 1.32)
}

Kit.addFusionFilm('f_dissonance', {
  lines: [
    [0, 'Тишина в зале. Последний такт.'],
    [1, 'Жили-были... Уже нет.'],
  ],
  swap: 0.85,
  d: 1.8,
  sfx: [
    [0.1, 'glint'],
    [0.4, 'whoosh'],
    [0.8, 'break'],
    [1.05, 'ult'],
    [1.28, 'crit'],
  ],
  act: lastChord,
})
