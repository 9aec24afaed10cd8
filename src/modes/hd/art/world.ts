// What stands and flies on the arena's field beside people and foes: rifts, turrets, shots, the ground of lasting areas, and a
// summoned lord. Places are those of the feet.
import { type Context, oval } from '../../../art/canvas.ts'
import { GfxKit } from '../../../art/gfx.ts'
import { disc, ell, path, poly } from '../../../art/shapes.ts'
import { extend } from '../../../core/extend.ts'
import { clamp } from '../../../core/math.ts'
import { glowSprite } from '../../../map/lights.ts'
import type { HdArea, HdPoint } from '../types.ts'
import { rgb, riftColours } from './colours.ts'

const TURN = 2 * Math.PI

/** The same number from 0 to 1 for the same two. */
function hash(a: number, b: number): number {
  // The fraction of a large multiple of a sine looks random but holds no state, so a drawing keeps
  // its scatter from frame to frame. Subtracting the floor keeps negative products within the
  // range too. The two factors differ, so swapping `a` and `b` gives another number.
  const v = Math.sin(127.1 * a + 311.7 * b) * 43758.5453
  return v - Math.floor(v)
}

/** A box in whole pixels. */
function box(c: Context, colour: string, x: number, y: number, w: number, h: number): void {
  // The place is rounded but the size is not, so callers pass whole widths and heights.
  c.fillStyle = colour
  c.fillRect(Math.round(x), Math.round(y), w, h)
}

function ring(c: Context, colour: string, x: number, y: number, rx: number, ry: number, width: number): void {
  oval(c, x, y, rx, ry)
  c.strokeStyle = colour
  c.lineWidth = width
  c.stroke()
}

// ---- Turrets

const STANDING = {
  base: '#3c4662',
  edge: '#7d8cb4',
  stripe: '#f08a32',
  head: '#5a6890',
  headEdge: '#b4c4ea',
}
const RUINED = { base: '#272a34', edge: '#3e424e', stripe: '#101218', rubble: '#343844' }

/**
 * Uses just the tones that both tables share. The near-black box is one pixel larger than the body
 * on each side and is painted first, which leaves it showing as an outline.
 */
function turretBase(c: Context, x: number, y: number, tones: typeof STANDING | typeof RUINED): void {
  ell(c, 'rgba(6,8,20,0.45)', x, y + 10, 16, 6)
  box(c, '#0b0d18', x - 14, y - 5, 28, 16)
  box(c, tones.base, x - 13, y - 4, 26, 14)
  box(c, tones.edge, x - 13, y - 4, 26, 3)
  box(c, tones.stripe, x - 13, y + 8, 26, 2)
  for (const vent of [-10, 6]) box(c, '#10131f', x + vent, y + 1, 4, 5)
}

function ruin(c: Context, x: number, y: number, t: number): void {
  box(c, RUINED.rubble, x - 6, y - 12, 7, 9)
  box(c, RUINED.rubble, x + 2, y - 8, 5, 5)
  box(c, '#ff8a3a', x - 3, y - 10, 2, 2)
  // Three puffs of smoke, a third of a life apart. Each rises 18 pixels in about 1.7 seconds and
  // fades from 0.4 to nothing, so its jump back to the start is not seen.
  for (let i = 0; i < 3; i++) {
    const phase = (0.6 * t + i / 3) % 1
    c.globalAlpha = 0.4 * (1 - phase)
    box(c, '#8a8e9a', x - 2 + 3 * Math.sin(2 * t + i), y - 14 - 18 * phase, 3, 3)
  }
}

/**
 * Moves the origin to the pivot, 11 above the feet, and turns it so that the barrel lies along +x.
 * Neither this nor the alpha is undone here: `hdTurret` calls it last, just before its own
 * restore.
 */
function barrel(c: Context, x: number, y: number, t: number, ang: number, fire: number): void {
  c.translate(x, y - 11)
  c.rotate(ang)
  c.fillStyle = '#0b0d18'
  c.fillRect(-1, -4, 18, 8)
  c.fillStyle = '#8494c0'
  c.fillRect(0, -3, 16, 6)
  c.fillStyle = '#d4e0ff'
  c.fillRect(0, -3, 16, 1)
  c.globalAlpha = 0.6 + 0.4 * Math.sin(5 * t)
  c.fillStyle = '#7ae8ff'
  c.fillRect(14, -2, 3, 4)
  if (fire <= 0) return
  // The flash stays at full strength until a sixth of a second is left, then fades: at 0.1 it has
  // an alpha of 0.6.
  c.globalAlpha = Math.min(1, 6 * fire)
  poly(c, '#d8fbff', [16, -5, 26, 0, 16, 5])
}

// ---- Shots: each flies toward +x

const HEADS: Readonly<Record<string, (c: Context) => void>> = {
  // Heads are drawn around (0, 0), because `hdShot` has already moved and turned the canvas. The
  // tail comes first so that the bright disc lies over its end.
  fire(c) {
    box(c, '#ff6a30', -9, -2, 6, 4)
    box(c, '#ff8a40', -13, -1, 4, 2)
    disc(c, '#fff0a8', 0, 0, 4)
  },
  ice(c) {
    const shard = [6, 0, -2, -3, -6, 0, -2, 3]
    poly(c, '#f2fbff', shard)
    path(c, rgb('ice', 1), 1, [...shard, 6, 0])
  },
  elec(c) {
    path(c, '#ecd8ff', 2, [-10, 0, -6, -3, -2, 2, 2, -2, 6, 0])
  },
  wind(c) {
    c.beginPath()
    c.arc(0, 0, 4, 0.2 * Math.PI, 1.6 * Math.PI)
    c.strokeStyle = rgb('wind', 1)
    c.lineWidth = 2
    c.stroke()
    box(c, '#e0fff0', -1, -1, 3, 2)
  },
  quant(c) {
    box(c, rgb('quant', 0.6), -9, -2, 3, 3)
    box(c, rgb('quant', 1), -3, -3, 6, 6)
    box(c, '#e4e0ff', -1, -1, 2, 2)
  },
  imag(c) {
    ring(c, rgb('imag', 1), 0, 0, 4, 4, 2)
    box(c, '#fff8d8', -1, -1, 2, 2)
  },
}

// ---- Particles of areas: `i` is the particle, `phase` how far its life has gone

type Particle = (c: Context, x: number, y: number, phase: number, t: number, i: number) => void

const plus = (c: Context, colour: string, x: number, y: number): void => {
  box(c, colour, x - 1, y - 3, 2, 6)
  box(c, colour, x - 3, y - 1, 6, 2)
}

const PARTICLES: Readonly<Record<string, Particle>> = {
  // As `phase` nears 1 the alpha nears 0, which hides the moment when the particle starts its life
  // again. The ice crystal ignores `phase` and stays as it is.
  fire: (c, x, y, phase) => box(c, rgb('fire', 0.7 * (1 - phase)), x, y - 10 * phase, 2, 3),
  ice(c, x, y) {
    c.strokeStyle = rgb('ice', 0.55)
    c.lineWidth = 1
    c.beginPath()
    c.moveTo(x - 3, y)
    c.lineTo(x + 3, y)
    c.moveTo(x, y - 3)
    c.lineTo(x, y + 3)
    c.stroke()
  },
  elec(c, x, y, phase) {
    // Lit for the first 0.3 of a life. At the pace set in `hdAreaFx`, a life lasts 1.25 seconds
    // and the spark 0.375.
    if (phase < 0.3) path(c, rgb('elec', 0.8), 1, [x - 4, y - 2, x, y + 1, x + 4, y - 2])
  },
  wind(c, x, y, _phase, t, i) {
    c.beginPath()
    c.arc(x, y, 4, 4 * t + i, 4 * t + i + 2)
    c.strokeStyle = rgb('wind', 0.45)
    c.lineWidth = 1
    c.stroke()
  },
  quant: (c, x, y, phase) => box(c, rgb('quant', 0.5 * (1 - phase)), x - 2, y - 2 - 4 * phase, 4, 4),
  imag: (c, x, y, phase) => ring(c, rgb('imag', 0.5 * (1 - phase)), x, y, 2 + 4 * phase, 2 + 4 * phase, 1),
  heal: (c, x, y, phase) => plus(c, rgb('heal', 0.6 * (1 - phase)), x, y - 8 * phase),
}

/**
 * Stands in for elements that have no entry in the table above.
 */
const dust: Particle = (c, x, y, phase) => box(c, rgb('phys', 0.35 * (1 - phase)), x, y, 2, 2)

/** Areas without a radius show particles as far as this. */
const AREA_R = 40

/** The bolt of a lord changes its way ten times a second. */
function strikeBolt(c: Context, from: HdPoint, to: HdPoint, t: number): void {
  const points = [from.x, from.y]
  for (let i = 1; i <= 6; i++) {
    // Inner corners shift sideways by at most 8 pixels, and the last has no shift, so the bolt
    // ends exactly on its target. Rounding the time down keeps one shape for a tenth of a second.
    // From (67, 24) to (116, 100), the third corner lies at y = 62 and within 8 of x = 91.5.
    const off = i < 6 ? (hash(i, Math.floor(10 * t)) - 0.5) * 16 : 0
    points.push(from.x + ((to.x - from.x) * i) / 6 + off, from.y + ((to.y - from.y) * i) / 6)
  }
  path(c, '#ecd8ff', 2, points)
}

const world = extend(GfxKit, {
  /** A rift at the centre of its tile. `glow` is how long it still warns of foes. */
  hdRift(c: Context, x: number, y: number, t: number, glow: number, threat: string): void {
    const k = 0.6 + 0.4 * Math.sin(3 * t)
    const [haze, edge, sparkA, sparkB] = riftColours(threat)
    c.save()
    ell(c, 'rgba(24,8,44,0.6)', x, y + 6, 22, 9)
    // The gradient ends transparent at 26 from its centre, and the box filled with it reaches 28
    // to each side, so no straight edge shows.
    const light = c.createRadialGradient(x, y - 6, 2, x, y - 6, 26)
    light.addColorStop(0, `rgba(255,232,250,${(0.7 * k).toFixed(3)})`)
    light.addColorStop(0.4, haze)
    light.addColorStop(1, 'rgba(0,0,0,0)')
    c.fillStyle = light
    c.fillRect(x - 28, y - 34, 56, 56)
    ring(c, edge, x, y - 8, 10 + 2 * k, 20, 2)
    ring(c, 'rgba(255,255,255,0.35)', x, y - 8, 5 + k, 13, 1)
    for (let i = 0; i < 6; i++) {
      // Steps of 1.05 radians spread six sparks almost evenly around the circle. Their distance
      // swings between 8 and 20, and the factor 0.6 on x makes their path an upright oval like the
      // rift.
      const angle = 2 * t + 1.05 * i
      const far = 14 + 6 * Math.sin(4 * t + i)
      box(c, i % 2 ? sparkA : sparkB, x + Math.cos(angle) * far * 0.6, y - 8 + Math.sin(angle) * far, 2, 2)
    }
    // The warning lies over the finished rift and beats about twice a second. A `glow` of zero or
    // less shows none.
    if (glow > 0) {
      const pulse = Math.sin(12 * t)
      ring(c, `rgba(255,74,58,${(0.5 + 0.5 * pulse).toFixed(3)})`, x, y + 4, 28, 12, 3)
      ell(c, `rgba(255,74,58,${(0.15 + 0.1 * pulse).toFixed(3)})`, x, y - 8, 16, 26)
    }
    c.restore()
  },

  /** A turret, or its ruin. `ang` turns its barrel, `fire` is how long its muzzle still flashes. */
  hdTurret(c: Context, x: number, y: number, t: number, dead: boolean, ang = 0, fire = 0): void {
    c.save()
    turretBase(c, x, y, dead ? RUINED : STANDING)
    if (dead) ruin(c, x, y, t)
    else {
      box(c, '#0b0d18', x - 9, y - 19, 18, 17)
      box(c, STANDING.head, x - 8, y - 18, 16, 15)
      box(c, STANDING.headEdge, x - 8, y - 18, 16, 2)
      box(c, '#7ae8ff', x - 3, y - 13, 6, 4)
      c.globalAlpha = 0.25 + 0.2 * Math.sin(4 * t)
      box(c, '#7ae8ff', x - 5, y - 15, 10, 8)
      // The lamp's glow has just lowered the alpha; without this line the barrel would be painted
      // as faint as that glow.
      c.globalAlpha = 1
      barrel(c, x, y, t, ang, fire)
    }
    c.restore()
  },

  /** Something that was shot; `kind` is that of whoever shot it. */
  hdShot(c: Context, x: number, y: number, ang = 0, elem?: string, kind?: string): void {
    c.save()
    c.translate(x, y)
    c.rotate(ang)
    if (kind === 'turret') {
      box(c, 'rgba(150,240,255,0.35)', -14, -2, 14, 4)
      box(c, '#c8f6ff', -4, -2, 8, 4)
      box(c, '#ffffff', 1, -1, 3, 2)
    } else {
      // The trail goes under the head. An element without an entry in `HEADS`, such as `phys`,
      // gets a plain bolt in its own colour.
      box(c, rgb(elem, 0.3), -12, -3, 12, 6)
      const head = HEADS[elem ?? '']
      if (head) head(c)
      else {
        box(c, rgb(elem, 1), -4, -2, 8, 4)
        box(c, '#ffffff', 1, -1, 3, 2)
      }
    }
    c.restore()
  },

  /** What moves on the ground of a lasting area. Equal areas look alike. */
  hdAreaFx(c: Context, area: Pick<HdArea, 'elem' | 'r' | 'shape' | 'ang' | 'arc'>, x: number, y: number, t: number): void {
    const { elem = 'heal', r = AREA_R, shape: form, ang = 0, arc = TURN } = area
    // An area in the form of a line shows no particles.
    if (form === 'line') return
    // One particle for each 14 pixels of radius, between 4 and 14 of them: a radius of 60 gives 4,
    // 130 gives 9, and 200 is held at 14.
    const count = clamp(Math.round(r / 14), 4, 14)
    const paint = PARTICLES[elem] ?? dust
    // The radius is the seed, so areas of one radius share their scatter wherever they lie.
    const seed = area.r ?? 1
    c.save()
    c.beginPath()
    if (form === 'cone') {
      // Starting at the centre makes the clip a wedge. Particles are still scattered over the
      // whole circle, so a cone shows those that happen to fall inside it.
      c.moveTo(x, y)
      c.arc(x, y, r, ang - arc / 2, ang + arc / 2)
    } else c.arc(x, y, r, 0, TURN)
    c.clip()
    for (let i = 0; i < count; i++) {
      const angle = hash(i, seed) * TURN
      // The square root spreads the particles evenly over the surface; without it they would crowd
      // around the centre.
      const far = Math.sqrt(hash(seed, i)) * r
      const phase = (0.8 * t + hash(i, 7)) % 1
      paint(c, x + Math.cos(angle) * far, y + Math.sin(angle) * far * 0.9, phase, t, i)
    }
    c.restore()
  },

  /** A lord whom a hero has called. He grows with his charge `hits`; `strike` is where his lightning falls. */
  hdLord(c: Context, x: number, y: number, t: number, hits = 3, strike?: HdPoint): void {
    const k = 0.75 + 0.25 * Math.sin(3 * t)
    c.save()
    c.globalAlpha = 0.45 * k
    c.drawImage(glowSprite(40, '#9a50ff'), x - 40, y - 70)
    // The charge shows as solidity: 0 hits give 0.55, 3 give 0.685, and from 10 on he is fully
    // opaque.
    c.globalAlpha = Math.min(1, 0.55 + 0.045 * hits)
    const robe = [x - 12, y - 2, x - 16, y - 36, x, y - 46, x + 16, y - 36, x + 12, y - 2]
    // The outline is stroked before the robe is filled, so the fill covers its inner half.
    path(c, '#0e0620', 2, [...robe, x - 12, y - 2])
    poly(c, '#32195c', robe)
    box(c, '#8a5ad0', x - 10, y - 40, 20, 4)
    box(c, '#8a5ad0', x - 14, y - 34, 4, 10)
    box(c, '#8a5ad0', x + 10, y - 34, 4, 10)
    disc(c, '#0e0620', x, y - 52, 8)
    disc(c, '#e6dcf6', x, y - 52, 7)
    box(c, '#7a2aff', x - 3, y - 53, 2, 2)
    box(c, '#7a2aff', x + 1, y - 53, 2, 2)
    poly(c, '#ffd471', [x - 9, y - 56, x - 4, y - 66, x, y - 58, x + 4, y - 66, x + 9, y - 56])
    path(c, '#cdb4ff', 2, [x + 18, y - 6, x + 22, y - 70])
    poly(c, '#ffffff', [x + 22, y - 80, x + 26, y - 70, x + 18, y - 70])
    for (let i = 0; i < 3; i++) {
      const phase = (1.6 * t + i / 3) % 1
      const top = y - 30 * phase
      const left = x + 12 * i
      path(c, `rgba(205,180,255,${(0.8 * (1 - phase)).toFixed(3)})`, 1, [
        left - 18,
        top - 20,
        left - 14,
        top - 26,
        left - 18,
        top - 30,
      ])
    }
    // The bolt is drawn at full strength even for a lord with little charge. It starts at (x + 22,
    // y - 80), the tip of his staff, and must move with it.
    c.globalAlpha = 1
    if (strike) strikeBolt(c, { x: x + 22, y: y - 80 }, strike, t)
    c.restore()
  },
})

type World = typeof world
/**
 * Merges the new painters into the type of the kit, so that calls such as `Gfx.hdRift` pass the
 * compiler; `extend` does the work at run time.
 */
declare module '../../../art/gfx.ts' {
  interface GfxKit extends World {}
}
