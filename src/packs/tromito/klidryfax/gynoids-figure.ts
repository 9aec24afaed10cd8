// The gynoids on the battle stage: their figure, its escort and their beam.
import { type Context, oval } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import { hasFallen } from '../../../battle/screen/hud/ally-cards.ts'
import type { EnemyLayout, Spot } from '../../../battle/screen/placement.ts'
import type { Chore } from '../../../battle/screen/warm-up.ts'
import type { UI } from '../../../shell/ui.ts'
import { chestOf, faded, fill, SCAN, stroke } from '../paint.ts'
import type { TromitoStage } from '../stage.ts'

export const GYNOID = { id: 'gynoid', fam: 'automaton' }

const GYN_AT: Spot = { x: 568, y: 336, s: 128 }
const GYN_AT_WIDE: Spot = { x: 254, y: 248, s: 118 }
/** Where the escort stands from their feet, and its scale. */
const SQUAD: readonly Spot[] = [
  { x: -26, y: -30, s: 0.66 },
  { x: 24, y: -30, s: 0.66 },
  { x: -48, y: -12, s: 0.78 },
  { x: 44, y: -12, s: 0.78 },
]
/** Height of the eye, as a share of the figure. */
const EYE = 0.66

export const gynAt = (ui: UI): Spot => (ui.wide() ? GYN_AT_WIDE : GYN_AT)

export function gynoidChores(ui: UI): Chore[] {
  const sizes = new Set([1, ...SQUAD.map(({ s }) => s)].map((scale) => Math.round(Math.round(gynAt(ui).s * scale) / 2)))
  const frames = Gfx.foeMoves(GYNOID.id) ? [0, 1] : [0]
  return [...sizes, 100].flatMap((n) => frames.map((frame) => () => Gfx.foeCanvas(GYNOID.id, n, frame)))
}

function gynoidFigure(c: Context, x: number, y: number, size: number, t: number, shooting: boolean): void {
  oval(c, x, y, 0.2 * size, 6)
  fill(c, 'rgba(10, 20, 50, 0.35)')
  Gfx.drawEnemy(c, GYNOID, x, y + 2 * Math.sin(2.2 * t), size, { t, aura: false, flash: shooting ? 0.25 : 0 })
  if (!shooting) return
  const [eye, r] = [y - EYE * size, 0.12 * size]
  const glow = c.createRadialGradient(x, eye, 0, x, eye, r)
  glow.addColorStop(0, 'rgba(108, 206, 251, 0.9)')
  glow.addColorStop(1, 'rgba(108, 206, 251, 0)')
  oval(c, x, eye, r, r)
  fill(c, glow)
}

export function drawGynoids(ui: UI, c: Context, { u, t, a, shotT }: NonNullable<TromitoStage['gyn']>, layout: EnemyLayout): void {
  const { x, y, s } = gynAt(ui)
  const shooting = shotT > 0
  const front = x + (ui.wide() ? 24 : -24) * (ui.bt?.lunge.get(u) ?? 0)
  faded(c, a, () => {
    if (u.flags.squad) {
      faded(c, 0.85, () => {
        for (const at of SQUAD) gynoidFigure(c, x + at.x, y + at.y, Math.round(s * at.s), t + at.x, false)
      })
    }
    gynoidFigure(c, front, y, s, t, shooting)
    if (!shooting) return
    const marked = [...layout].find(([foe]) => foe.dSig && !hasFallen(ui, foe))
    if (!marked) return
    const chest = chestOf(marked[1])
    c.beginPath()
    c.moveTo(front, y - EYE * s)
    c.lineTo(chest.x, chest.y)
    faded(c, 3 * shotT, () => {
      stroke(c, SCAN, 3)
      stroke(c, '#ffffff', 1)
    })
  })
}
