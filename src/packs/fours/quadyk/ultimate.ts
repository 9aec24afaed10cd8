// Quadyk's ultimate: her fiery bird rises, and somebody is rescued with the whole length of the sword.
import type { Context } from '../../../art/canvas.ts'
import { ridge } from '../../../cine/cut-ins/art/combo-strokes.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'
import * as Fours from '../scenes/kit.ts'

const { arc, during, eased, ell, eOut, flare, hero, hump, lerp, placed, poly, rect, rgba, seg, waning } = Kit
const { sin } = Math
const HILT = { x: 140, y: 170 }
const RAISED = -1.45

function greatsword(g: Context, angle: number): void {
  placed(g, HILT.x, HILT.y, angle, 1, () => {
    rect(g, '#4a3020', -10, -2, 20, 4)
    poly(g, '#c4c8d4', [10, -7, 106, -7, 120, 0, 106, 7, 10, 7])
    poly(g, '#8a8e9c', [10, 0, 120, 0, 106, 7, 10, 7])
    rect(g, '#ff8a2a', 16, -1.5, 84, 3)
    rect(g, '#e8b848', 7, -12, 5, 24)
  })
}

function goodDeed(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const risen = eased(t, 0.3, 0.9)
  const swept = seg(t, 0.95, 1.35)
  const angle = lerp(RAISED, 0.25, eOut(swept))

  Kit.skyOf(g, '#380c18', '#ffa040', [0.55, '#a83420'])
  ridge(g, '#6c2018', 196, 34, 3)
  ridge(g, '#380c10', 212, 22, 8)
  Kit.drifting(S, 20, -60, (x, y, i, life) => ell(g, rgba('#ffe8d0', hump(life)), x, y, 3, 1.5, T + i))
  Fours.phoenix(g, 206, 150 - 30 * risen, 1.3, 0.42 * risen * waning(t, 1.3, 1.55), T)
  hero(S, P, 116, Fours.FEET, { v: { ...Kit.unarmed(P), ...(swept > 0 && { mouth: 'open', closed: true }) } })
  if (during(swept, 0, 1)) {
    arc(g, rgba('#ffd040', 1 - swept), 8, HILT.x, HILT.y, 120, 120, RAISED, angle)
    arc(g, rgba('#ffffff', 1 - swept), 2, HILT.x, HILT.y, 120, 120, RAISED, angle)
  }
  greatsword(g, angle + 0.03 * sin(30 * t) * waning(t, 0.6, 0.95))
  flare(S, '#fff0c8', 0.55, 0.95, 1.05)
}

export const quadykUlt = {
  ult: {
    line: 'Стойте смирно, я вас спасаю!',
    side: 'l',
    v: { mouth: 'open' },
    d: 1.55,
    sfx: [
      [0.1, 'glint'],
      [0.35, 'ult'],
      [0.92, 'swing'],
      [1.05, 'crit'],
    ],
    act: goodDeed,
  },
} satisfies Partial<Kit.HeroFilms>
