// A drawn hero's entrance: the sign of the Path, then the hero's own act. `import * as WarpIntro from '…/warp-intro.ts'`.
import { type Context, context2d, memoryCanvas } from '../../art/canvas.ts'
import { light } from '../../art/colours.ts'
import { Gfx } from '../../art/gfx.ts'
import { WIDE_SHIFT, WIDE_W } from '../../art/numbers.ts'
import { lookOf, outfitLook, wornOutfit } from '../../art/people/look-of.ts'
import { HGT, W } from '../../art/stage.ts'
import { type Cue, outfitCutOf } from '../../cine/cut-ins/tables.ts'
import { dither } from '../../cine/kit/pictures.ts'
import { BAR, flash, hx, LH, LW, rect, rgba, seg, sm } from '../../cine/kit.ts'
import { lookFor, paintMoment } from '../../cine/stage.ts'
import { Cache } from '../../core/cache.ts'
import { CHARS } from '../../core/content/heroes.ts'
import { OUTFITS } from '../../core/content/wardrobe.ts'
import { ELEMENTS, PATHS } from '../../core/elements.ts'
import { inLang } from '../../core/language.ts'
import type { UI } from '../../shell/ui.ts'
import type { Game } from '../../world/game.ts'
import { fxOf } from './path-fx.ts'
import { PLAIN_ENTRANCE } from './plain-entrance.ts'
import { rarityColour, SIGN, sign } from './sign.ts'
import { type IntroDef, type IntroParams, SHOWS } from './table.ts'

export * as KIT from './kit.ts'
export { CARD } from './motion.ts'
export { ticket } from './ticket.ts'
export { SHOWS, SIGN }

export interface IntroResult {
  readonly id: string
  readonly rar: number
  /** A preview's outfit in place of the worn one; null for the hero's own clothes. */
  readonly outfit?: string | null
}

type Wearer = Omit<IntroResult, 'rar'>

export function outfitOf({ id, outfit }: Wearer, game?: Game): string | null {
  if (outfit === undefined) return wornOutfit(id, game) ?? null
  return outfit && OUTFITS[outfit] ? outfit : null
}

/** The outfit has an act of its own. */
export const outfitShow = (result: Wearer, game?: Game): boolean => !!outfitCutOf(outfitOf(result, game), 'warp')

export const showOf = (result: Wearer, game?: Game): IntroDef =>
  outfitCutOf(outfitOf(result, game), 'warp') ?? SHOWS[result.id] ?? PLAIN_ENTRANCE

/** Seconds of the sign and the act together. */
export const length = (id: string, game?: Game, outfit?: string | null): number => SIGN + showOf({ id, outfit }, game).d

/** The hero's quote in Russian; empty for one who has none. */
export const line = (id: string, game?: Game, outfit?: string | null): string => showOf({ id, outfit }, game).line

export function params(game: Game | undefined, result: IntroResult, standard: boolean): IntroParams {
  const { id, rar } = result
  const { path = 'shyhax', elem = 'phys' } = CHARS[id] ?? {}
  const outfit = result.outfit && outfitOf(result, game)
  const shown = outfit && outfitLook(outfit, game?.state?.gender)
  const look = shown || lookOf(id, result.outfit === undefined ? game : undefined)
  return { id, rar, standard, path, elem, col: ELEMENTS[elem].col, look, seed: 4 * hx(id.length, id.charCodeAt(0), 3) }
}

const cueLists = new Cache<readonly Cue[]>(200)

export function cues(result: IntroResult, game?: Game): readonly Cue[] {
  const { id, rar } = result
  return cueLists.get(`${id}|${rar}|${outfitShow(result, game) ? outfitOf(result, game) : ''}`, () => [
    [0.05, 'warp'],
    [0.62, 'glint'],
    [0.8, rar === 5 ? 'star5' : 'star4'],
    [1.02, fxOf(CHARS[id]?.path).sfx],
    ...showOf(result, game).sfx.map(([at, sound]): Cue => [SIGN + at, sound]),
  ])
}

function paint(g: Context, game: Game | undefined, result: IntroResult, T: number, standard: boolean, wide: boolean): void {
  const P = params(game, result, standard)
  const shot = showOf(result, game)
  const { d, act } = shot
  const t = T - SIGN
  g._wide = wide
  g.setTransform(1, 0, 0, 1, wide ? WIDE_SHIFT : 0, 0)
  if (t < 0) {
    paintMoment(g, (S) => sign(S, P, T), { T, t: T, d: SIGN, i: 0 }, game)
    return
  }
  paintMoment(g, (S) => act(S, P), { T, t, d, i: 0, shot }, game)
  flash(g, fxOf(P.path).flash, 1 - t / 0.3)
}

let buffer: Context | undefined

/** The entrance at a time. The next call paints over the same picture. */
export function render(
  game: Game | undefined,
  result: IntroResult,
  t: number,
  standard: boolean,
  wide: boolean,
): HTMLCanvasElement {
  const width = wide ? WIDE_W : LW
  if (buffer?.canvas.width !== width) buffer = context2d(memoryCanvas(width, LH))
  paint(buffer, game, result, t, standard, wide)
  dither(buffer)
  return buffer.canvas
}

let wings: Context | undefined
const REHEARSAL_STEP = 0.12

/** Plays one moment of the entrance where nobody sees it. */
export function rehearse(game: Game | undefined, result: IntroResult, t: number, wide: boolean): void {
  wings ??= context2d(memoryCanvas(1, 1))
  // This drops what a moment that was broken off has left on it.
  wings.canvas.width = 1
  paint(wings, game, result, t, false, wide)
}

/** Moments of the entrance, played where nobody sees them. Run one a frame, and its pictures are ready before it needs them. */
export function rehearsal(game: Game | undefined, result: IntroResult, wide: boolean): (() => unknown)[] {
  const moments = Math.ceil(length(result.id, game, result.outfit) / REHEARSAL_STEP)
  const play = (i: number) => (): void => rehearse(game, result, 0.6 + i * REHEARSAL_STEP, wide)
  const blink = (): unknown => Gfx.figureCanvas(lookFor(params(game, result, false).look, { closed: true }), 2)
  return [...Array.from({ length: moments }, (_, i) => play(i)), blink]
}

/** The letterbox and the Path's name, on the screen itself. */
export function overlay(ui: UI, c: Context, result: IntroResult, time: number, game?: Game): void {
  const col = rarityColour(result.rar)
  const end = length(result.id, game, result.outfit)
  const h = Math.round(2 * BAR * (sm(seg(time, 0, 0.35)) - sm(seg(time, end, end + 0.4))))
  if (h > 0) {
    for (const y of [0, HGT - h]) rect(c, '#000000', ui.left, y, ui.vw, h)
    for (const y of [h - 1, HGT - h]) rect(c, rgba(col, 0.55), ui.left, y, ui.vw, 1)
  }
  const path = CHARS[result.id]?.path
  const a = seg(time, 0.5, 0.8) * (1 - seg(time, 1, 1.15))
  if (!path || a <= 0) return
  const cream = '#fff4d8'
  const spaced = { bold: true, align: 'center', apart: 4 } as const
  c.save()
  c.globalAlpha *= a
  ui.text(inLang('Путь').toUpperCase(), W / 2 + 2, 310, { ...spaced, size: 11, col: light(col, 0.45) })
  ui.text(PATHS[path].name.toUpperCase(), W / 2 + 2, 326, { ...spaced, size: 22, serif: true, col: cream })
  rect(c, rgba(col, 0.8), W / 2 - 120, 360, 240, 1)
  for (const side of [-1, 1]) ui.diamond(W / 2 + 120 * side, 360.5, 3, col)
  ui.diamond(W / 2, 360.5, 4, cream)
  c.restore()
}
