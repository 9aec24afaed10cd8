// How a result is revealed: a hero's own turn, the usual walk into the spotlight and its snapshot, or a cone on an easel.
import type { Context } from '../../art/canvas.ts'
import { coneArt } from '../../art/cones/picture.ts'
import { MARGIN } from '../../art/numbers.ts'
import { lettering } from '../../art/shapes.ts'
import { outfitCutOf } from '../../cine/cut-ins/tables.ts'
import { ell, eOut, flash, glow, LW, lerp, lighter, rect, rgba, seg, sm, vignette } from '../../cine/kit.ts'
import { paintMoment, stage } from '../../cine/stage.ts'
import { CONES } from '../../core/content/cones.ts'
import type { WarpResult } from '../../world/draws/glow.ts'
import type { Game } from '../../world/game.ts'
import { type Beat, beatAt, beatsFrom, total } from '../film/beats.ts'
import { pathOf } from '../film/overlays.ts'
import { CUTS, PAINTERS } from './cuts.ts'
import { beam, easel, HER, heroine, lookOf, lozenge, motes, pathStencil, RCOL, RHOT, stageFloor } from './kit.ts'

/** The usual reveal: seconds of the walk, and of the snapshot after it. */
export const WALK = 1
export const SNAP = 0.25

/** The card's picture, in the reveal and on the wall. */
export const CARD_ART = [66, 92] as const

/** The beats of a hero's own turn: whoever is drawn again enters in the middle. */
export function turnOf({ kind, id, res }: Pick<WarpResult, 'kind' | 'id' | 'res'>): readonly Beat[] | undefined {
  const cut = kind === 'char' && Object.hasOwn(PAINTERS, id) ? CUTS[id] : undefined
  return cut && (res === 'new' ? cut.beats : beatsFrom(cut.beats, cut.brief))
}

const NIGHT = '#05030a'

function turn(g: Context, { id }: WarpResult, beats: readonly Beat[], time: number, T: number, game?: Game): void {
  const end = total(beats)
  // The last beat holds its end.
  const { name, ...now } = beatAt(beats, Math.min(time, end - 0.001))
  const look = lookOf(id, game, true)
  const finale = now.i === beats.length - 1 && outfitCutOf(game?.outfitOf(id) ?? null, 'warp')?.finale
  if (finale) finale(g, now.t, T, look, game)
  else paintMoment(g, (S) => PAINTERS[id]?.[name]?.(S, look), { ...now, T }, game)
  if (time < end) return
  // Under the plate and the quote.
  vignette(g, 0.5)
  flash(g, NIGHT, 0.35 * seg(time, end, end + 0.4))
}

const PAPER = '#f6f2ea'

/** Everything but the picture in its window goes dark. */
function snapshot(g: Context, t: number, T: number, col: string, rar: number): void {
  const a = eOut(t / SNAP)
  g.save()
  g.globalAlpha *= a
  const shade = rgba(NIGHT, 0.7)
  for (const [x, y, w, h] of [
    [-MARGIN, 0, LW + 2 * MARGIN, 16],
    [-MARGIN, 186, LW + 2 * MARGIN, 54],
    [-MARGIN, 16, MARGIN + 84, 170],
    [236, 16, MARGIN + 84, 170],
  ]) {
    g.fillStyle = shade
    g.fillRect(x, y, w, h)
  }
  for (const [x, y, w, h] of [
    [84, 16, 152, 8],
    [84, 24, 8, 136],
    [228, 24, 8, 136],
    [84, 160, 152, 26],
  ]) {
    rect(g, PAPER, x, y, w, h)
  }
  rect(g, rgba(col, 0.85), 142, 12, 36, 9)
  if (rar === 5) {
    g.globalCompositeOperation = 'lighter'
    g.globalAlpha = a * 0.8 * seg(t, 0.3, 0.6)
    for (let i = 0; i < 8; i++) {
      const angle = (i * Math.PI) / 4 + T
      lozenge(g, RHOT[5], 160 + 100 * Math.cos(angle), 101 + 86 * Math.sin(angle), 1.2, 5)
    }
  }
  g.restore()
}

function walkIn(g: Context, result: WarpResult, t: number, T: number, game?: Game): void {
  const { id, rar } = result
  const col = RCOL[rar]
  const path = pathOf(result)
  stageFloor(g, 0.5)
  beam(g, 160, col, seg(t, 0.05, 0.15), 50)
  if (path) pathStencil(g, path, 160, 196, col, seg(t, 0.1, 0.4))
  motes(g, 160, T, 1)
  const x = lerp(-30, 160, sm(seg(t, 0.15, WALK)))
  const bob = t < WALK ? 2 * Math.abs(Math.sin(14 * t)) : 0
  ell(g, rgba('#000000', 0.5), x, 199, 26, 5)
  stage(g, game, T).fig(lookOf(id, game, true), x, 200 - bob, { k: 3, s: 0.6 })
  if (t >= WALK) snapshot(g, t - WALK, T, heroine(id) ? HER[id] : col, rar)
  vignette(g, 0.4)
  if (t >= WALK) flash(g, '#ffffff', 1 - (t - WALK) / 0.18)
}

function onEasel(g: Context, { id, rar }: WarpResult, t: number, T: number, game?: Game): void {
  const col = RCOL[rar]
  stageFloor(g, 0.5)
  if (rar > 3) beam(g, 160, col, seg(t, 0.05, 0.2), 60)
  easel(g, 160, 172, 1)
  // The heroine whose cone it is looks out from behind it.
  const owner = CONES[id]?.sig
  if (rar === 5 && owner && heroine(owner)) {
    stage(g, game, T).bust(lookOf(owner, game, true), 210 + 26 * eOut(seg(t, 0.8, 1.3)), 160, 64)
  }
  const x = Math.round(rar > 3 ? 160 : lerp(-80, 160, eOut(seg(t, 0.1, 0.6))))
  rect(g, '#14101e', x - 35, 46, 70, 96)
  g.drawImage(coneArt(id, ...CARD_ART), x - 33, 48)
  if (rar > 3) lighter(g, () => glow(g, 160, 94, 70, col, 0.25 * seg(t, 0.2, 0.6)))
  else {
    g.save()
    g.translate(x + 30, 136)
    g.rotate(-0.2)
    rect(g, '#fff4d0', -14, -7, 28, 14)
    lettering(g, '3★', 0, 3, 'bold 8px sans-serif', '#d03848')
    g.restore()
  }
  vignette(g, 0.4)
  flash(g, RHOT[rar], 0.6 * (1 - t / 0.25))
}

/** `t` is the time since the hop. */
export function reveal(g: Context, result: WarpResult, t: number, T: number, game?: Game): void {
  const beats = turnOf(result)
  if (beats) turn(g, result, beats, t, T, game)
  else if (result.kind === 'char') walkIn(g, result, t, T, game)
  else onEasel(g, result, t, T, game)
}

/** On the way to the next result the spotlight swings across the empty stage; `k` runs from 0 to 1. */
export function hop(g: Context, k: number, rar: number): void {
  stageFloor(g, 0.4)
  beam(g, lerp(-60, 160, sm(k)), RCOL[rar], 1, 50)
  vignette(g, 0.5)
  flash(g, NIGHT, 0.6 * Math.abs(1 - 2 * k))
}
