// The hero before the picture, who blinks and breathes once it lives.
import { type Context, crisp } from '../../art/canvas.ts'
import { paintSoon } from '../../art/first-sight.ts'
import { Gfx } from '../../art/gfx.ts'
import { FIG_H, FIG_W, FOOT } from '../../art/people/figure/bodies.ts'
import type { Look } from '../../art/people/look.ts'
import { grobraxLook, lookOf, outfitLook } from '../../art/people/look-of.ts'
import { isPainted } from '../../art/people/memo.ts'
import { inSteps, type Steps } from '../../art/pixel-art.ts'
import { FEET, FIGURE_SCALE } from '../../art/stage.ts'
import { hash } from '../../core/math.ts'
import type { UI } from '../../shell/ui.ts'
import type { Assembly, EidolonView } from './assembly.ts'
import { aura } from './auras.ts'
import { backdrop } from './backdrop.ts'
import { black, TAU } from './kit/strokes.ts'
import { keyOf, pic } from './picture.ts'

/** The row at which a figure's upper body is lifted by its breath. */
const WAIST: Record<string, number> = { m: 42, petite: 45, tallf: 40, small: 58 }
const USUAL_WAIST = 41

/** Seconds from one blink to the next, and of one breath. */
const BLINKS = 4.1
const BREATH = 3.4

const closedEyes = new WeakMap<Look, Look>()
const begun = new WeakMap<Look, Steps<unknown>>()

/** The look with its eyes closed, once that figure is there. It is painted a band a frame: all at once, it would stall the picture. */
function blinking(look: Look): Look | undefined {
  if (!closedEyes.has(look)) closedEyes.set(look, { ...look, closed: true })
  const closed = closedEyes.get(look)!
  if (isPainted(closed, 'f1')) return closed
  const steps = begun.get(look) ?? inSteps(() => Gfx.figureCanvas(closed))
  begun.set(look, steps)
  if (paintSoon(() => steps.next())?.done) begun.delete(look)
  return undefined
}

/** Now and then a second blink follows the first. */
function blinks(time: number): boolean {
  const since = time % BLINKS
  return since < 0.14 || (since > 0.32 && since < 0.44 && hash(Math.floor(time / BLINKS), 2, 19) > 0.6)
}

/** Everybody lives by a clock of their own. */
const headStart = (seed: string): number => (([...seed].reduce((sum, letter) => sum + letter.charCodeAt(0), 0) % 97) / 97) * 4

/** A full figure with its feet at the point; it stands still until `lifeK` is 1. At first sight it may come a frame later. */
export function figure(c: Context, look: Look, x: number, y: number, s: number, t: number, lifeK: number, seed: string): void {
  if (!isPainted(look, 'f1') && !paintSoon(() => Gfx.figureCanvas(look), 5)) return
  if (lifeK < 1 || look.style) {
    Gfx.drawFigure(c, look, x, y, s)
    return
  }
  const time = t + headStart(seed)
  const lift = Math.sin((TAU * time) / BREATH) > 0.15 ? s : 0
  const closed = blinking(look)
  const image = Gfx.figureCanvas(closed && blinks(time) ? closed : look)
  const waist = WAIST[look.body ?? ''] ?? USUAL_WAIST
  const [left, top] = [Math.round(x - (FIG_W / 2) * s), Math.round(y - FOOT * s)]
  const rows = (from: number, to: number, up: number): void =>
    c.drawImage(image, 0, from, FIG_W, to - from, left, top + from * s - up, FIG_W * s, (to - from) * s)
  // Both halves have the row above the waist, so that no gap opens.
  crisp(c, () => {
    rows(waist - 1, FIG_H, 0)
    rows(0, waist, lift)
  })
}

function groundShadow(c: Context): void {
  c.save()
  c.translate(FEET.x, FEET.y)
  c.scale(1, 0.22)
  const shadow = c.createRadialGradient(0, 0, 4, 0, 0, 70)
  shadow.addColorStop(0, black(0.45))
  shadow.addColorStop(1, black(0))
  c.fillStyle = shadow
  c.fillRect(-70, -70, 140, 140)
  c.restore()
}

function dressed({ game }: UI, hero: string, outfit: string | null | undefined): Look {
  const kit = game?.kitOf(hero) ?? hero
  if (outfit === undefined) return lookOf(kit, game ?? undefined)
  const gender = game?.state.gender
  return (outfit && outfitLook(outfit, gender)) || (hero === 'grobrax' ? grobraxLook(gender) : lookOf(kit))
}

/** The whole picture with its hero, in an outfit, in none (null), or in the one worn. */
export function scene(ui: UI, c: Context, hero: string, eid: number, asm?: Assembly | null, outfit?: string | null): EidolonView {
  const shown = backdrop(ui, c, hero, eid, { asm, outfit })
  const kind = pic(keyOf(hero, ui.game ?? undefined, outfit)).scene.aura
  groundShadow(c)
  aura(c, kind, FEET.x, FEET.y, ui.t, shown.lifeK)
  figure(c, dressed(ui, hero, outfit), FEET.x, FEET.y, FIGURE_SCALE, ui.t, shown.lifeK, hero)
  return shown
}
