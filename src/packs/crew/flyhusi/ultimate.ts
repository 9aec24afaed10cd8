// Flyhusi: she draws six strings taut, closes her eyes and lets the lightning play them.
import type { Context } from '../../../art/canvas.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { BAR, drifting, dying, ell, eOut, flare, FLOOR, hx, lerp, lightCone, lighter, line, liveBolt, rect, rgba, seg } = Kit
const { addGlow, skyOf, stageEdges } = Kit
export const VIOLET = '#c07aff'
/**
 * The moment everything turns: her eyes close, the strings begin to fade, and the bolts and the
 * flare start. The sound times and the end times 1.6 and 1.05 are written out separately and don't
 * move with it.
 */
const THUNDER = 0.9

/** The hand with the strings rises. */
const BECKONS = Kit.moveOf([0, 1, 2, 3, 4].map((k) => [0, 0, [0, 0], [6 * k, 20 * k], [0, 0], [0, 0]] as const))

/**
 * Fourteen flaps share the visible width, each widened by 1 on both sides so that no gap shows
 * between neighbours. The gold ellipse reaches BAR + 14 and the cloth over it BAR + 12, which
 * leaves a trim 2 high.
 */
function valance(g: Context): void {
  const [left, right] = stageEdges(g)
  const flap = (right - left) / 14
  for (let i = 0; i < 14; i++) {
    const x = left + flap * (i + 0.5)
    ell(g, '#b8862e', x, BAR + 1, flap / 2 + 1, 13)
    ell(g, i % 2 ? '#5a0e34' : '#741646', x, BAR, flap / 2 + 1, 12)
  }
}

/**
 * Six lines grow from the hand to the right edge, where they end 32 apart, from about 44 down to
 * 204, each trembling by 1. String i starts 0.04 after the one before, so the last is still
 * growing until 1.05, when the fade has already begun.
 */
function strings({ g, t, T }: Kit.CineStage, hand: Kit.Point, a: number): void {
  const right = stageEdges(g)[1]
  lighter(g, () => {
    for (let i = 0; i < 6; i++) {
      const k = eOut(seg(t, 0.45 + 0.04 * i, 0.85 + 0.04 * i))
      const end = 44 + 32 * i + Math.sin(50 * T + i)
      line(g, rgba('#f4d8ff', 0.85 * a), 1, hand.x, hand.y, lerp(hand.x, right, k), lerp(hand.y, end, k))
    }
  })
}

function pullTheStrings(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t } = S
  const gathered = eOut(seg(t, 0.2, 0.6))
  const spent = seg(t, THUNDER, 1.6)
  const thunder = dying(t, THUNDER, 1.6)

  skyOf(g, '#0a0410', '#14040e', [0.6, '#2a0a24'])
  ell(g, '#08020a', 112, 208, 80, 10)
  lightCone(g, '#f4c8ff', 0.12 + 0.14 * gathered, 112, 112, 62)
  Kit.web(g, 250, 70, 62 * eOut(seg(t, 0.3, 0.9)), seg(t, 0, 0.5) * (1 - 0.6 * spent), 0.2)
  // Rounding picks one of the five poses: gathered at 0.5 gives index 2, at 1 index 4. It has to
  // stay between 0 and 1, or the index leaves the list.
  const pose = BECKONS[Math.round(4 * gathered)]
  // The call both draws her and returns where her hand is, so it must come before the strings and
  // the glow that start from that point.
  const hand = Kit.acted(S, P, 112, 262, { pose, v: t < THUNDER ? undefined : { closed: true } })
  strings(S, hand, 1 - spent)
  addGlow(g, hand.x, hand.y, 20, '#e070ff', 0.3 + 0.7 * gathered)
  addGlow(g, 240, 120, 130, VIOLET, 0.6 * thunder)
  for (let i = 0; i < 4; i++) {
    // The time is cut into steps of 0.05, so a bolt keeps one brightness for a whole step instead
    // of changing with every frame.
    const flicker = hx(i, Math.floor(20 * t), 3) > 0.25 ? 1 : 0.35
    liveBolt(S, [186 + 38 * i, BAR, 178 + 40 * i, FLOOR], i, VIOLET, 3, flicker * Math.sqrt(thunder))
  }
  // Drawn after the bolts, which start at BAR, so the cloth hides their upper ends.
  valance(g)
  drifting(S, 24, -40, (x, y, i, life) =>
    rect(g, rgba(i % 2 ? '#ff9ad8' : '#d0b0ff', 1 - life), Math.round(x), Math.round(y), 2, 2),
  )
  flare(S, '#f4e0ff', 0.65, THUNDER, 1.05)
}

Kit.addFilms('flyhusi', {
  ult: {
    line: 'Крещендо… А теперь падайте.',
    side: 'r',
    d: 1.6,
    sfx: [
      [0.1, 'glint'],
      [0.5, 'whoosh'],
      [0.95, 'break'],
      [1.15, 'crit'],
    ],
    act: pullTheStrings,
  },
})
