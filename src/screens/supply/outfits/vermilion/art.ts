// What the films of the vermilion armour share: a red battlefield under an eclipse, burning blades and empty suits.
import type { Context } from '../../../../art/canvas.ts'
import { WIDE_W } from '../../../../art/numbers.ts'
import type { Look } from '../../../../art/people/look.ts'
import * as Kit from '../../../../cine/cut-ins/kit.ts'
import { stage } from '../../../../cine/stage.ts'
import type { OutfitIntroDef } from '../../../../draws/intros/table.ts'

/**
 * Draws the pieces from which single frames of the armour's films are put together. The functions
 * keep no state: T drives endless motion such as flicker, k is the progress of an action and a the
 * opacity, so the same arguments describe the same frame. Pieces are layered by call order, with
 * the opaque sky first and glows added as light on top. The finale shows the full sequence, from
 * sky and eclipse through blades and figure to embers, flash and vignette.
 */
const { ell, embers, eOut, FLOOR, flash, glow, hx, LH, LW, lerp, lighter, line, path, placed, poly, rect, rgba, ring, seg } = Kit
const { PI, sin, cos } = Math

const RED = '#c41e2a'
const DEEP = '#7a1018'
const SUIT = '#1c1a20'
export const EDGE = '#ff9a2a'
export const HOT = '#fff0c8'
export const FLAME = '#ff5a10'
export const SUN = { x: 236, y: 74, r: 22 }

/** The look without the sword on its back. */
export const unsheathed = (look: Look): Look => ({ ...look, acc: look.acc?.filter((one) => !one.startsWith('greatsword')) ?? [] })

/** The hilt is at the point. */
export function blade(g: Context, x: number, y: number, rot: number, len: number, a = 1, heat = 0): void {
  // The early exit matters because the width below has a floor of 3: without it a blade of zero
  // length would still show its guard.
  if (len <= 0 || a <= 0) return
  // A tenth of the length, but at least 3: a blade of 150 gets 15, and one shorter than 30 stays
  // at 3.
  const w = Math.max(3, 0.1 * len)
  const edge = [5, 0.5 * w, 0.9 * len, 0.48 * w]
  placed(g, x, y, rot, 1, () => {
    lighter(g, () => glow(g, 0.55 * len, 0, 0.62 * len, '#ff6a1a', 0.55 * heat * a))
    rect(g, rgba(SUIT, a), -0.2 * len, -1.6, 0.2 * len, 3.2)
    rect(g, rgba(SUIT, a), -3, -w, 6, 2 * w)
    // The whole blade is filled dark, then the next call lays red over the half above the centre
    // line, which leaves a shaded lower half.
    poly(g, rgba(DEEP, a), [3, -0.55 * w, 0.88 * len, -0.4 * w, len, 0, 0.88 * len, 0.55 * w, 3, 0.55 * w])
    poly(g, rgba(RED, a), [3, -0.55 * w, 0.88 * len, -0.4 * w, len, 0, 3, 0])
    path(g, rgba(EDGE, a), 1.5, edge)
    if (heat > 0) lighter(g, () => path(g, rgba(HOT, heat * a), 1, edge))
    ell(g, rgba(EDGE, a), 0, 0, 1.8, 1.8)
  })
}

/** A ray from the point, between two distances. */
export const ray = (g: Context, col: string, x: number, y: number, angle: number, from: number, to: number): void =>
  line(g, col, 1, x + from * cos(angle), y + from * sin(angle), x + to * cos(angle), y + to * sin(angle))

/** The moon covers the sun as `k` goes to 1; `burst` makes the corona flare. */
export function eclipse(g: Context, T: number, k: number, burst = 0, { x, y, r } = SUN): void {
  lighter(g, () => {
    glow(g, x, y, r * (2.6 + 4 * burst), '#ff6a20', 0.4 + 0.5 * burst)
    glow(g, x, y, 1.45 * r, '#ffd8a0', 0.55 + 0.45 * burst)
    // Rays brighten as the moon closes in, and burst makes them stronger and longer. With r = 22,
    // a hash of 0.5 and burst 1, a ray ends about 91 pixels from the centre.
    const col = rgba('#ffc890', (0.25 + 0.5 * burst) * eOut(k))
    for (let i = 0; i < 14; i++) {
      ray(g, col, x, y, (2 * PI * i) / 14 + 0.2 * T, 1.05 * r, r * (1.35 + 0.6 * hx(i, 3, 17) + 2.5 * burst))
    }
  })
  ell(g, '#fff0d0', x, y, r, r)
  // The moon starts 2.3 radii to the right, clear of the sun, and slides onto it. At 0.97 of the
  // sun's radius it leaves a thin bright rim when centred.
  ell(g, '#14060a', lerp(x + 2.3 * r, x, eOut(k)), y, 0.97 * r, 0.97 * r)
  if (k >= 1) lighter(g, () => ring(g, rgba('#ffe4b8', 0.7 + 0.3 * burst), 1, x, y, r + 1))
}

const SKY = [
  [0, '#12030a'],
  [0.42, '#4a0a12'],
  [0.7, '#b0301a'],
  [0.74, '#2a0a0a'],
  [1, '#14060a'],
] as const

/**
 * Built once on loading, so the skyline does not change between frames. Odd points are the peaks,
 * starting from 138, and even ones the dips near 168, as a smaller y is higher.
 */
const RIDGE = Array.from({ length: 18 }, (_, i) => [(LW * i) / 17, i % 2 ? 138 + 16 * hx(i, 1, 29) : 168 - 10 * hx(i, 2, 29)])
/**
 * Closes the ridge at y = 178, two pixels below the top of the ground, which is painted next and
 * hides the seam.
 */
const HORIZON = [0, 178, ...RIDGE.flat(), LW, 178]

export function sky(g: Context, T: number, dim = 0): void {
  Kit.vgrad(g, 0, LH, SKY)
  poly(g, '#1e070a', HORIZON)
  rect(g, '#14060a', 0, 176, LW, LH - 176)
  lighter(g, () => {
    for (let i = 0; i < 6; i++) {
      // Places depend on the index alone, so the cracks stay put while their strength swings
      // between 0.05 and 0.65, each out of step with the next.
      const [x, y, smoulder] = [LW * hx(i, 1, 23), 184 + 24 * hx(i, 2, 23), 0.35 + 0.3 * sin(6 * T + 2 * i)]
      line(g, rgba('#ff5a1a', smoulder), 1, x, y, x + 14 + 20 * hx(i, 3, 23), y + 3)
      line(g, rgba('#ff5a1a', 0.7 * smoulder), 1, x + 10, y + 2, x + 16, y + 8)
    }
  })
  // Comes last so that dim darkens the whole sky evenly. Whatever is drawn after this function
  // keeps its full brightness.
  flash(g, '#000000', dim)
}

/** A track, and the lights of a train that leaves as `k` grows. */
export function rails(g: Context, k: number): void {
  line(g, '#4a1e1a', 2, 150, 240, 33, 168)
  line(g, '#4a1e1a', 2, 250, 240, 37, 168)
  for (let i = 0; i < 9; i++) {
    const q = (i / 9) ** 1.6
    const y = lerp(240, 168, q)
    line(g, '#2e1210', Math.max(1, 3 * (1 - q)), lerp(140, 30, q), y, lerp(262, 40, q), y)
  }
  lighter(g, () => {
    for (let i = 0; i < 4; i++) {
      // The four lights follow one another at steps of 0.025 and shrink towards the vanishing
      // point. The cap of 0.99 stops them there: at k = 1 the last two would reach 1 and 1.025.
      const q = Math.min(0.99, 0.55 + 0.4 * k + 0.025 * i)
      const [x, y, s] = [lerp(196, 35, q), lerp(210, 166, q), Math.max(1, 3 * (1 - q))]
      rect(g, rgba('#ffe090', 0.9), Math.round(x), Math.round(y - s), Math.ceil(1.6 * s), Math.ceil(s))
      glow(g, x, y, 4 + 2 * s, '#ffc060', 0.4)
    }
  })
}

/** A crescent of fire, drawn as far as `k`; `dir` 1 cuts down to the right. */
export function slash(g: Context, cx: number, cy: number, dir: 1 | -1, k: number, fade: number, sz = 1): void {
  if (k <= 0 || fade <= 0) return
  const points: number[] = []
  for (let i = 0; i <= 18; i++) {
    const u = (eOut(k) * i) / 18
    // Three nested lerps give a point on a quadratic curve. At u = 0.5 with size 1 and dir 1 it
    // lies 11 right of the centre and 15.5 above it. dir flips x alone, so both directions cut
    // downwards.
    const along = (from: number, pull: number, to: number): number => lerp(lerp(from, pull, u), lerp(pull, to, u), u)
    points.push(cx + dir * sz * along(-74, 22, 74), cy + sz * along(-58, -26, 48))
  }
  lighter(g, () => {
    g.lineCap = 'round'
    // Three strokes along the same points, wide and faint to thin and bright, add up to a
    // white-hot core with a soft edge.
    path(g, rgba(FLAME, 0.45 * fade), Math.max(1, 14 * sz), points)
    path(g, rgba(EDGE, 0.8 * fade), Math.max(1, 7 * sz), points)
    path(g, rgba(HOT, fade), Math.max(1, 2 * sz), points)
  })
}

/** A wall of flame that spreads along the floor to both sides. */
export function flameWave(g: Context, T: number, cx: number, y: number, k: number, a: number): void {
  if (k <= 0 || a <= 0) return
  // Half the wall is 0.6 of the picture's width, so at full spread it is 1.2 widths across and
  // still reaches both edges when cx is somewhat off centre.
  const half = 0.6 * (g._wide ? WIDE_W : LW) * eOut(k)
  lighter(g, () => {
    rect(g, rgba(FLAME, 0.55 * a), cx - half, y - 6, 2 * half, 26)
    rect(g, rgba(HOT, 0.8 * a), cx - half, y + 2, 2 * half, 6)
    for (let x = -half; x < half; x += 9) {
      // The hash gives neighbouring tongues different heights, and the sine sways them by 6
      // pixels, with a shift along x that makes the movement travel like a wave.
      const height = 14 + 16 * hx(Math.round(x), 7, 31) + 6 * sin(14 * T + 0.3 * x)
      poly(g, rgba(EDGE, 0.75 * a), [cx + x, y, cx + x + 4.5, y - height, cx + x + 9, y])
    }
    glow(g, cx, y, 0.6 * half, '#ff8a30', 0.6 * a)
  })
}

/** Its feet are at the point. */
export function emptySuit(g: Context, x: number, y: number, s: number, a: number): void {
  const steel = rgba('#2c2c36', a)
  placed(g, x, y, 0, s, () => {
    ell(g, steel, 0, -70, 6, 7)
    poly(g, steel, [-12, -62, 12, -62, 9, -30, -9, -30])
    for (const side of [-1, 1]) poly(g, rgba('#1c1c24', a), [9 * side, -30, 8 * side, 0, 3 * side, 0, side, -30])
    rect(g, rgba('#5a5a68', a), -1, -72, 2, 2)
  })
}

/** The glowing seam of such a suit, on its right (1) or left side. */
export const seam = (g: Context, x: number, y: number, s: number, side: number, a: number): void =>
  lighter(g, () => line(g, rgba('#ff3a1a', a), 1, x + 10 * s * side, y - 60 * s, x + 8 * s * side, y - 32 * s))

/** Three puffs that rise `rise` above the point. */
export function steam(g: Context, T: number, x: number, y: number, rise: number): void {
  for (let i = 0; i < 3; i++) {
    // The puffs are a third of a cycle apart, and one has faded to nothing by the time p jumps
    // back to 0, so the jump is not seen. At T = 1 they stand at 0.6, 0.93 and 0.27.
    const p = (0.6 * T + i / 3) % 1
    ell(g, rgba('#ffffff', 0.25 * (1 - p)), x + 3 * sin(2 * T + i), y - rise * p, 3, 2)
  }
}

/** A steaming cup on a tray. */
export function cupMini(g: Context, T: number, x: number, y: number, s: number): void {
  const china = '#f2ece2'
  placed(g, x, y, 0, s, () => {
    rect(g, '#5a3a24', -14, 3, 28, 6)
    poly(g, china, [-6, -8, 6, -8, 5, 3, -5, 3])
    // The line width is scaled along with the cup. At s = 0.5 a width of 1 / s = 2 still comes out
    // as one pixel.
    ring(g, china, Math.max(1 / s, 1), 7, -3, 2.6)
    ell(g, '#4a2810', 0, -8, 5.5, 1.4)
    steam(g, T, 0, -12, 22)
  })
}

/** The closing tableau: two blades open behind her like wings. */
export const finale: NonNullable<OutfitIntroDef['finale']> = (g, t, T, look, game, drawFig) => {
  const S = stage(g, game, T)
  S.t = t
  const open = eOut(seg(t, 0.1, 0.6))
  sky(g, T)
  eclipse(g, T, 1, 0.25 + 0.15 * sin(2 * T))
  // Both blades start almost upright, and by t = 0.6 they lean about 0.59 radians to either side.
  // The first has its full length from the start, while the second grows and fades in with open.
  blade(g, 168, 108, lerp(-1.5, -0.98, open), 150, 1, 0.5 + 0.5 * open)
  blade(g, 152, 108, lerp(-1.64, -2.16, open), 150 * open, open, open)
  lighter(g, () => glow(g, 160, 136, 80, '#ff7a20', 0.25))
  ell(g, rgba('#000000', 0.4), 160, 226, 28, 5)
  // The sword is taken off the figure's back on both paths, since the blades are already drawn
  // behind it. A drawFig passed by the caller replaces the standard figure.
  if (drawFig) drawFig(S, unsheathed(look), 160, 226)
  else S.fig(unsheathed(look), 160, 226, { k: 2 })
  lighter(g, () => glow(g, 160, 108, 6 + 3 * sin(6 * T), EDGE, 0.8))
  embers(g, T, 40, 17, 0, LW, FLOOR, '#ffc070')
  // The opening flash falls from 0.7 at t = 0 to nothing at 0.2; at t = 0.1 it is 0.35.
  flash(g, '#ffffff', 0.7 * (1 - t / 0.2))
  Kit.vignette(g, 0.4)
}

/** A large figure that sinks into one colour by `strength`. */
export function silhouette(S: Kit.CineStage, look: Look, x: number, y: number, tint: string, strength: number): void {
  S.fig(look, x, y, { k: 2 })
  // The tinted copy must match the position and scale of the figure beneath it, or two outlines
  // would show. Its opacity is the strength, so lower values let more of the real colours through.
  S.fig(look, x, y, { k: 2, tint, a: strength })
}

/** @public */
export const OutfitCutArt = { blade, eclipse, sky, rails, slash, flameWave, unsheathed, emptySuit, cupMini, finale }
