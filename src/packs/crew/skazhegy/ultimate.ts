// Skazhegy: under a blood moon on the field of swords, the cracked blade wakes and cuts twice.
import type { Context } from '../../../art/canvas.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { ell, eOut, flare, FLOOR, flyingBits, hero, hx, lerp, LH, placed, poly, rect, seg, addGlow, skyOf, slashMark } = Kit
const { stageEdges } = Kit
const EDGE: Kit.Edge = ['#ff3a2a', 10, '#ffe0d0', 2]
const SPLINTERS: Kit.Bits = { n: 26, colours: ['#ffd0c0', '#ff5a3a', '#ff5a3a'], reach: 160 }
const DARK = '#16040a'

function fieldOfSwords(g: Context): void {
  const [left, right] = stageEdges(g)
  addGlow(g, 220, 70, 100, '#ff4a32', 0.55)
  ell(g, '#c8322a', 220, 70, 34, 34)
  ell(g, '#e04a36', 216, 66, 28, 28)
  poly(g, DARK, [-60, 186, 10, 194, 70, 184, 150, 196, 220, 182, 290, 192, 380, 180, 380, LH, -60, LH])
  for (let i = 0; i < 10; i++) {
    placed(g, lerp(left, right, (i + 0.5) / 10), 198, 0.6 * hx(i, 1, 14) - 0.3, 0.8 + 0.6 * hx(i, 2, 14), () => {
      rect(g, DARK, -2, -38, 4, 38)
      rect(g, '#b8402e', 1, -38, 1, 28)
      rect(g, DARK, -7, -40, 14, 3)
      rect(g, DARK, -1, -51, 2, 11)
      ell(g, DARK, 0, -52, 2, 2)
    })
  }
}

function wakeTheBlade(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const woken = eOut(seg(t, 0.15, 0.7))
  const left = 1 - seg(t, 1.25, 1.6)

  skyOf(g, '#0a0206', '#6a1414', [0.5, '#3a0a10'])
  fieldOfSwords(g)
  hero(S, P, 96, 262, { v: Kit.unarmed(P), tint: t < 0.12 ? '#ff4a3a' : undefined, ta: 0.6 })
  Kit.crackBlade(g, 134, 236 - 70 * woken, -1.2 - 0.45 * woken, 96, 1, woken)
  if (t < 0.9) Kit.embers(g, T, 30, 6, 60, 160, FLOOR, '#ff6a4a')
  slashMark(g, EDGE, [40, 40, 300, 200], eOut(seg(t, 0.95, 1.02)), left)
  slashMark(g, EDGE, [300, 40, 40, 200], eOut(seg(t, 1.05, 1.12)), left)
  flyingBits(g, SPLINTERS, 170, 120, eOut(seg(t, 0.95, 1.6)), left)
  flare(S, '#ffd8d0', 0.55, 0.95, 1.12)
}

Kit.addFilms('skazhegy', {
  ult: {
    line: 'Назови свой меч. Место ему найдётся.',
    side: 'r',
    d: 1.6,
    sfx: [
      [0.1, 'swing'],
      [0.5, 'whoosh'],
      [0.95, 'swing'],
      [1.05, 'swing'],
      [1.2, 'crit'],
    ],
    act: wakeTheBlade,
  },
})
