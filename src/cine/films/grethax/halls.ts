// Halls of the ship-city: its prison, hangar, forge, furnace, lower works and the core of its machine of answers, and
// what lies among the roots of its mast.
import type { Context } from '../../../art/canvas.ts'
import { bgLayer } from '../../kit/pictures.ts'
import { ell, glow, hx, LH, LW, lighter, line, path, poly, rect, rgba, stars, vgrad, vignette } from '../../kit.ts'
import { repeat } from '../../sets/edges.ts'
import { finish, type PlaceLight } from '../../sets/finish.ts'
import { drifting, flatRing, floorLines } from './brush.ts'

/**
 * Each hall returns its record to the caller, and all but the roots also hand it to finish inside
 * their layer. Where a record has a floor, it is the row at which that hall paints its own floor,
 * so the two numbers must change together.
 */
const LIGHTS = {
  prison: { at: [160, 110], colour: '#ff4a3a', reach: 120, shadow: '#10040c', depth: 0.5, floor: 182, gloss: 0.25 },
  hangar: { at: [160, 90], colour: '#9affd8', reach: 130, shadow: '#0a1430', depth: 0.4, floor: 170, gloss: 0.38 },
  forge: { at: [160, 84], colour: '#ffd070', reach: 130, shadow: '#060a20', depth: 0.35, floor: 176, gloss: 0.4 },
  furnace: { at: [160, 130], colour: '#ffa040', reach: 120, shadow: '#04120e', depth: 0.45, floor: 176, gloss: 0.32 },
  delve: { at: [160, 70], colour: '#7ab0ff', reach: 120, shadow: '#04081c', depth: 0.45, floor: 176, gloss: 0.25 },
  matrix: { at: [160, 100], colour: '#8ae8ff', reach: 130, shadow: '#0a0628', depth: 0.35, floor: 170, gloss: 0.22 },
  roots: { at: [160, 40], colour: '#a8e8b0', reach: 110, shadow: '#141c40', depth: 0.6 },
} satisfies Record<string, PlaceLight>

/** A column from the ceiling to a floor: shaft, edges, collar and foot. */
function column(g: Context, x: number, w: number, floor: number, dark: string, mid: string, light: string): void {
  // The mid tone lies left of centre and the shade on the right edge, so a column reads as lit
  // from the left. With w = 14 the mid tone covers 5.6 pixels from x + 2.
  rect(g, dark, x, 0, w, floor)
  rect(g, mid, x + 2, 0, 0.4 * w, floor)
  rect(g, light, x, 0, 1, floor)
  rect(g, rgba('#000000', 0.35), x + w - 3, 0, 3, floor)
  // Collar and foot stand out three pixels on either side. The foot is measured up from the floor,
  // so it ends exactly there for any floor row.
  for (const [y, h] of [
    [38, 5],
    [floor - 12, 12],
  ] as const) {
    rect(g, dark, x - 3, y, w + 6, h)
    rect(g, light, x - 3, y, w + 6, 1)
  }
}

/** A chain that hangs in a bow. */
function chain(g: Context, x0: number, y0: number, x1: number, y1: number): void {
  const links = 26
  // The last k is 25/26, so no link reaches the end point; the larger ring below the loop closes
  // the chain there.
  for (let i = 0; i < links; i++) {
    const k = i / links
    // The power makes the chain drop faster at first, and the sine adds a bow that is zero at the
    // start and 12 pixels deep halfway. From (74, 0) to (136, 92), k = 0.5 gives x = 105 and y =
    // 52.8 + 12 = 64.8.
    const [x, y] = [x0 + (x1 - x0) * k, y0 + (y1 - y0) * k ** 0.8 + 12 * Math.sin(Math.PI * k)]
    // All links share the angle of the straight line between the ends, not that of the bow.
    const turn = Math.atan2(y1 - y0, x1 - x0)
    // Broad and narrow links take turns, and only the broad ones get a hole, so the narrow ones
    // look as if seen from the side.
    ell(g, '#8a5a58', x, y, 3.6, i % 2 ? 1 : 2.2, turn)
    if (i % 2 === 0) ell(g, '#1c080c', x, y, 2, 0.9, turn)
  }
  ell(g, '#a87068', x1, y1 + 3, 6, 4)
  ell(g, '#1c080c', x1, y1 + 3, 3.4, 2)
}

export function prison(g: Context, t: number): PlaceLight {
  bgLayer(g, 'lf_prison', (own) => {
    vgrad(own, 0, LH, [
      [0, '#080206'],
      [0.6, '#2a080e'],
      [1, '#3c0c12'],
    ])
    for (let y = 20; y < 182; y += 18) rect(own, rgba('#000000', 0.18), 0, y, LW, 1)
    repeat(own, 7, 2, (i) => column(own, 12 + 47 * i, 14, 182, '#14040a', '#240a10', '#8a3a3c'))
    vgrad(own, 182, LH, [
      [0, '#200609'],
      [1, '#4a1216'],
    ])
    // Floor seams fan out from the middle: they are 34.7 pixels apart at the wall and 50.4 at the
    // foot of the picture. The one for i = 6 runs from 160 to 168, nearly upright.
    repeat(own, 13, 3, (i) =>
      line(own, rgba('#000000', 0.45), 1, 28 * i - 8 + 0.24 * (28 * i - 168), 182, 28 * i + 0.8 * (28 * i - 168), LH),
    )
    rect(own, '#7a2c2e', 0, 182, LW, 1)
    finish(own, LIGHTS.prison)
    // The chains come after finish, so its light and shade are not laid over them. Their x values
    // mirror each other around 160.
    chain(own, 74, 0, 136, 92)
    chain(own, 246, 0, 184, 92)
  })
  lighter(g, () => {
    // The red glow swells between 0.22 and 0.34. It stands outside the layer because it depends on
    // t, and nothing in the layer's callback does.
    glow(g, 160, 118, 100, '#ff3a2a', 0.28 + 0.06 * Math.sin(2 * t))
    glow(g, 160, 34, 62, '#60d8ff', 0.16)
  })
  vignette(g, 0.7)
  return LIGHTS.prison
}

export function hangar(g: Context, t: number): PlaceLight {
  bgLayer(g, 'lf_hangar', (own) => {
    vgrad(own, 0, 170, [
      [0, '#0c1c3c'],
      [1, '#2c5688'],
    ])
    repeat(own, 6, 1, (i) => {
      const x = 64 * i - 9
      column(own, x, 18, 170, '#14294e', '#254a7c', '#6aa0d0')
      // A dark slot with a lamp in it: the lamp is one pixel narrower on each side and two shorter
      // at each end, which leaves a frame.
      rect(own, '#0c2a3c', x + 7, 52, 5, 98)
      rect(own, '#7af0c4', x + 8, 54, 3, 94)
    })
    // This beam crosses the columns, so it has to follow them; its lit row is the last of its
    // nine.
    rect(own, '#0e2244', 0, 28, LW, 9)
    rect(own, '#5a8cc0', 0, 36, LW, 1)
    vgrad(own, 170, LH, [
      [0, '#1c3c66'],
      [1, '#315c90'],
    ])
    floorLines(own, '#8ac8e8', 170, 0.3)
    finish(own, LIGHTS.hangar)
  })
  lighter(g, () => glow(g, 160, 52, 110, '#6affc8', 0.14 + 0.03 * Math.sin(2 * t)))
  return LIGHTS.hangar
}

export function forge(g: Context, t: number): PlaceLight {
  // Girders, discs, rivets and the moving glow all take this one centre, so the hub moves as a
  // whole.
  const [x, y] = [160, 74]
  bgLayer(g, 'lf_forge', (own) => {
    vgrad(own, 0, LH, [
      [0, '#050a1e'],
      [1, '#16305a'],
    ])
    stars(own, 0, 50, 41, 0.9, 120)
    for (const [fx, fy] of [
      [-70, 20],
      [-70, 104],
      [22, 176],
      [298, 176],
      [390, 104],
      [390, 20],
    ] as const) {
      // This is the way from the hub to the foot divided by 28, not a unit vector, so longer
      // girders are also thicker. The foot at (-70, 20) gets a half width of about 25 pixels, the
      // one at (22, 176) about 18.
      const [dx, dy] = [(fx - x) / 28, (fy - y) / 28]
      // Each girder is a triangle with its point in the hub; the discs painted later cover the
      // place where the points meet.
      poly(own, '#0d1c40', [fx - 3 * dy, fy + 3 * dx, x, y, fx + 3 * dy, fy - 3 * dx])
      line(own, '#5a86c4', 1, fx + 3 * dy, fy - 3 * dx, x, y)
      line(own, '#33568c', 1, fx - 3 * dy, fy + 3 * dx, x, y)
      // Braces across the girder.
      for (let k = 0.28; k < 0.95; k += 0.11) {
        // The girder's half width at k is 3 * k of the offset, so 2.4 * k keeps each brace within
        // 80 percent of it, clear of both edges.
        const [px, py, w] = [x + (fx - x) * k, y + (fy - y) * k, 2.4 * k]
        line(own, '#3a60a0', 1, px - w * dy, py + w * dx, px + w * dy, py - w * dx)
      }
    }
    line(own, '#1c3460', 5, 84, 22, 236, 126)
    line(own, '#1c3460', 5, 236, 22, 84, 126)
    line(own, '#4a78b4', 1, 84, 20, 236, 124)
    line(own, '#4a78b4', 1, 236, 20, 84, 124)
    vgrad(own, 176, LH, [
      [0, '#0c1a38'],
      [1, '#1c3a68'],
    ])
    floorLines(own, '#5ad8ff', 176, 0.3)
    // Largest first, as each disc covers the middle of the one before. The flattening of 0.78 is
    // the same for disc and rim.
    for (const [r, col] of [
      [46, '#7a4a14'],
      [38, '#c88a2c'],
      [27, '#f4c860'],
    ] as const) {
      ell(own, col, x, y, r, 0.78 * r)
      flatRing(own, '#fff0b0', 1, x, y, r, 0.78)
    }
    // Twelve rivets, 30 degrees apart. 33 is about 0.78 * 42, which puts them on the outer band
    // between the radii 38 and 46.
    for (let i = 0; i < 12; i++) {
      const a = (i * Math.PI) / 6
      ell(own, '#5a3410', x + 42 * Math.cos(a), y + 33 * Math.sin(a), 1.6, 1.6)
    }
    ell(own, '#fff8dc', x, y, 13, 10)
    finish(own, LIGHTS.forge)
  })
  lighter(g, () => {
    glow(g, x, y, 60 + 6 * Math.sin(3 * t), '#ffc850', 0.6)
    // The beam ends on row 176, where the floor begins, and the small glow marks the spot it
    // strikes.
    line(g, rgba('#7ae8ff', 0.5), 1, x, y, x, 176)
    glow(g, x, 178, 20, '#7ae8ff', 0.35)
  })
  vignette(g, 0.45)
  return LIGHTS.forge
}

export function furnace(g: Context, t: number): PlaceLight {
  bgLayer(g, 'lf_furnace', (own) => {
    vgrad(own, 0, 176, [
      [0, '#04140e'],
      [1, '#124030'],
    ])
    for (let y = 18; y < 176; y += 16) rect(own, rgba('#000000', 0.16), 0, y, LW, 1)
    repeat(own, 6, 1, (i) => column(own, 62 * i - 3, 16, 176, '#0a2a20', '#174a38', '#5a9878'))
    vgrad(own, 176, LH, [
      [0, '#123428'],
      [1, '#1e5440'],
    ])
    floorLines(own, '#f0c050', 176, 0.32)
    // The dark shape is a few pixels larger than the brown one over it and remains as an outline.
    poly(own, '#2a1c14', [108, 178, 114, 74, 132, 56, 188, 56, 206, 74, 212, 178])
    poly(own, '#4a3020', [112, 176, 118, 76, 134, 60, 186, 60, 202, 76, 208, 176])
    for (let row = 0; row < 7; row++) {
      rect(own, '#2a1c14', 116, 76 + 15 * row, 88, 1)
      // Odd rows shift by 8, half a brick, so upright joints never line up from one row to the
      // next: 118, 134, … and then 126, 142, ….
      for (let i = 0; i < 6; i++) rect(own, '#2a1c14', 118 + 16 * i + 8 * (row % 2), 76 + 15 * row, 1, 15)
    }
    rect(own, '#c89a48', 126, 62, 68, 3)
    rect(own, '#2a1c14', 148, 0, 24, 58)
    rect(own, '#5a3c28', 150, 0, 8, 58)
    // A circle and a box of the same width make an arch. The dark pair is 4 pixels smaller in
    // radius, which leaves the brass rim, so the brass must come first.
    ell(own, '#c89a48', 160, 134, 33, 33)
    rect(own, '#c89a48', 127, 134, 66, 42)
    ell(own, '#0a0404', 160, 134, 29, 29)
    rect(own, '#0a0404', 131, 134, 58, 42)
    for (const x of [143, 159, 175]) rect(own, '#3a2418', x, 106, 2, 70)
    finish(own, LIGHTS.furnace)
  })
  lighter(g, () => {
    glow(g, 160, 152, 76, '#ff7a24', 0.62 + 0.12 * Math.sin(5 * t))
    glow(g, 160, 160, 34, '#ffd060', 0.7)
    for (let i = 0; i < 26; i++) {
      // Each spark repeats every 1.4 seconds, with its own offset so that they don't all start
      // together.
      const k = (t / 1.4 + hx(i, 1, 37)) % 1
      // The sway is multiplied by k, so a spark leaves from its own fixed place and strays up to 7
      // pixels only near the top.
      const x = 138 + 44 * hx(i, 2, 37) + 7 * Math.sin(3 * t + i) * k
      // Sparks shrink, redden and fade as they climb from row 164 to 56. At k = 0.5 one is 2
      // pixels wide, orange, 0.65 opaque and on row 110.
      const size = k < 0.3 ? 3 : k < 0.7 ? 2 : 1
      rect(
        g,
        rgba(k < 0.4 ? '#ffe870' : k < 0.7 ? '#ffb040' : '#ff7a30', 1 - 0.7 * k),
        Math.round(x),
        Math.round(164 - 108 * k),
        size,
        size,
      )
    }
  })
  vignette(g, 0.55)
  return LIGHTS.furnace
}

export function delve(g: Context, t: number): PlaceLight {
  bgLayer(g, 'lf_delve', (own) => {
    vgrad(own, 0, 176, [
      [0, '#04081a'],
      [1, '#14244a'],
    ])
    repeat(own, 6, 1, (i) => {
      column(own, 60 * i - 8, 16, 176, '#0a1430', '#172a56', '#3c5c98')
    })
    vgrad(own, 176, LH, [
      [0, '#0a1430'],
      [1, '#1a2e5a'],
    ])
    floorLines(own, '#5a80c0', 176, 0.22)
    for (const [x0, y0, x1, y1] of [
      [-100, -13, 92, 196],
      [208, 206, 424, 31],
      [102, 192, 196, 180],
    ] as const) {
      const turn = Math.atan2(y1 - y0, x1 - x0)
      // A normal 5 pixels long that points up as long as x0 is less than x1, as in all three
      // entries. A beam listed from right to left would have its lit half underneath.
      const [dx, dy] = [5 * Math.sin(turn), -5 * Math.cos(turn)]
      poly(own, '#060c20', [x0 - dx, y0 - dy, x1 - dx, y1 - dy, x1 + dx, y1 + dy, x0 + dx, y0 + dy])
      // Only the half between the middle line and the upper edge is repainted; the lower half
      // keeps the dark tone.
      poly(own, '#22386c', [x0, y0, x1, y1, x1 + dx, y1 + dy, x0 + dx, y0 + dy])
      path(own, '#6a90d0', 1, [x0 + dx, y0 + dy, x1 + dx, y1 + dy])
    }
    finish(own, LIGHTS.delve)
  })
  lighter(g, () => glow(g, 160, 92, 116, '#5a9aff', 0.1 + 0.02 * Math.sin(2 * t)))
  vignette(g, 0.7)
  return LIGHTS.delve
}

/**
 * It takes no time: even the glow and the vignette are painted inside the layer, and the whole
 * hall stands still.
 */
export function matrix(g: Context): PlaceLight {
  bgLayer(g, 'lf_matrix', (own) => {
    vgrad(own, 0, LH, [
      [0, '#0a0828'],
      [1, '#302a72'],
    ])
    stars(own, 0, 70, 43, 0.9, 168)
    vgrad(own, 170, LH, [
      [0, '#1c1654'],
      [1, '#3c3688'],
    ])
    vgrad(
      own,
      0,
      106,
      [
        [0, rgba('#8af0ff', 0.85)],
        [1, rgba('#5ab8ff', 0.2)],
      ],
      142,
      36,
    )
    // The stripes fade downward, from an opacity of about 0.54 at the top to 0.15 at row 104. A
    // shaft that reached past row 143 would bring this below zero.
    for (let y = 2; y < 106; y += 6) rect(own, rgba('#ffffff', 0.55 - y / 260), 142, y, 36, 2)
    for (const x of [140, 178]) rect(own, '#d8fbff', x, 0, 2, 106)
    poly(own, rgba('#7ae8ff', 0.14), [142, 106, 178, 106, 250, 208, 70, 208])
    for (const [r, a] of [
      [130, 0.5],
      [96, 0.7],
      [62, 0.95],
    ] as const) {
      // A broad faint ring under a thin bright one gives the line a soft halo.
      flatRing(own, rgba('#7ae8ff', 0.3 * a), 4, 160, 200, r)
      flatRing(own, rgba('#9af4ff', a), 1, 160, 200, r)
    }
    // Tick marks every 15 degrees, starting on the ring of radius 96. 23 and 25 are 0.24 of 96 and
    // 104, the default flattening of flatRing, so they must follow if that changes.
    for (let i = 0; i < 24; i++) {
      const a = (i * Math.PI) / 12
      line(
        own,
        rgba('#9af4ff', 0.5),
        1,
        160 + 96 * Math.cos(a),
        200 + 23 * Math.sin(a),
        160 + 104 * Math.cos(a),
        200 + 25 * Math.sin(a),
      )
    }
    lighter(own, () => glow(own, 160, 50, 96, '#6ae0ff', 0.55))
    finish(own, LIGHTS.matrix)
    vignette(own, 0.5)
  })
  return LIGHTS.matrix
}

/** Roots as thick as houses: where they come from, where they bend, where they end, and half their width. */
const ROOTS = [
  [-80, 6, 60, 92, 118, 58, 25],
  [-80, 128, 30, 62, 112, 118, 17],
  [-80, 214, 46, 132, 122, 172, 24],
  [104, -30, 92, 52, 150, 66, 15],
  [400, 0, 262, 84, 198, 62, 24],
  [400, 132, 290, 74, 208, 122, 18],
  [400, 214, 270, 132, 200, 174, 25],
] as const

/** Tones from the dark underside to the lit ridge: how far up each lies, how much of the width it covers, and pixels beyond. */
const BARK = [
  ['#020a06', 0, 1, 2],
  ['#16281c', 0, 1, 0],
  ['#26452c', -0.2, 0.72, 0],
  ['#41683c', -0.42, 0.42, 0],
  ['#7a9a58', -0.62, 0.14, 0],
] as const
/**
 * The columns are those of BARK, with fewer tones for the thin side roots.
 */
const TWIG = [
  ['#020a06', 0, 1, 1.5],
  ['#2c4c32', 0, 0.8, 0],
] as const

/** Like a polygon of the kit, but never widened for the wide layout. */
function shape(g: Context, col: string, pts: readonly number[]): void {
  g.fillStyle = col
  g.beginPath()
  // The first lineTo on an empty path acts as a moveTo, and fill closes the outline by itself.
  for (let i = 0; i < pts.length; i += 2) g.lineTo(pts[i], pts[i + 1])
  g.fill()
}

/** A root from its thick end over a bend to its tip, with side roots that hang from it. */
function root(g: Context, [x0, y0, mx, my, x1, y1, thick]: readonly number[], side = true): void {
  // Middle line and radius at k, from 0 at the thick end to 1 at the tip. The bend is the control
  // point of a quadratic curve, so the root leans toward it without touching it. The sines add a
  // wobble that differs with the thickness. The radius tapers to 1 and is NaN beyond k = 1, so
  // only x and y may be used there.
  const at = (k: number): readonly [x: number, y: number, r: number] => {
    const [a, b, c] = [(1 - k) ** 2, 2 * k * (1 - k), k * k]
    const knot = 1 + 0.16 * Math.sin(17 * k + thick) * (1 - k)
    return [
      a * x0 + b * mx + c * x1 + 5 * Math.sin(11 * k + thick),
      a * y0 + b * my + c * y1 + 6 * Math.cos(9 * k + thick),
      thick * (1 - k) ** 0.8 * knot + 1,
    ]
  }
  // Side roots are painted before the root itself, which then covers their joints. They are called
  // with side off, so they grow none of their own and the recursion ends after one level.
  if (side) {
    for (const k of [0.42, 0.6, 0.76]) {
      const [x, y, r] = at(k)
      // Side roots lean toward the middle of the picture from either half.
      const out = x < LW / 2 ? 1 : -1
      root(
        g,
        [x, y, x + 14 * out, y + 10, x + (6 + 30 * hx(k, thick, 5)) * out, y + 26 + 20 * hx(k, thick, 6), 0.34 * r + 1],
        false,
      )
    }
  }
  const bends = side ? 30 : 8
  for (const [col, up, wide, more] of side ? BARK : TWIG) {
    const upper: number[] = []
    const lower: number[] = []
    for (let n = 0; n <= bends; n++) {
      const [x, y, r] = at(n / bends)
      // A point slightly farther along gives the direction. At the tip this asks for k = 1.01, and
      // the radius is left out for that reason.
      const [nx, ny] = at(n / bends + 0.01)
      const turn = Math.atan2(ny - y, nx - x)
      const half = wide * r + more
      const [dx, dy] = [half * Math.sin(turn), half * Math.cos(turn)]
      // The edge offset follows the normal, but up * r shifts the tone straight up the screen, so
      // the light comes from above whichever way a root runs. With r = 20 the palest tone lies
      // 12.4 pixels above the middle line and reaches 2.8 to each side.
      upper.push(x + dx, y + up * r - dy)
      // Added at the front, the lower edge runs from tip to base, so joined to the upper one it
      // makes a single outline that goes around the root.
      lower.unshift(x - dx, y + up * r + dy)
    }
    shape(g, col, [...upper, ...lower])
  }
  if (!side) return
  // Furrows in the bark run along it.
  for (const lane of [-0.35, 0.1, 0.5]) {
    const furrow: number[] = []
    for (let n = 0; n <= 40; n++) {
      // Furrows stop at 0.9 of the length, before the root gets too thin. The lanes and their
      // ripple stay within 0.6 of the radius, inside the bark.
      const [x, y, r] = at(0.9 * (n / 40))
      furrow.push(x, y + r * (lane + 0.1 * Math.sin(n)))
    }
    path(g, rgba('#06140c', 0.55), 1, furrow)
  }
}

export function roots(g: Context, t: number): PlaceLight {
  bgLayer(g, 'lf_roots', (own) => {
    vgrad(own, 0, LH, [
      [0, '#020a08'],
      [0.7, '#0a2418'],
      [1, '#123420'],
    ])
    // The glow goes behind the roots, which stand out dark against it.
    lighter(own, () => glow(own, 160, 112, 110, '#5ac880', 0.45))
    for (const one of ROOTS) root(own, one)
    // The floor comes after the roots because some start as low as row 214; it hides whatever lies
    // below row 190.
    vgrad(own, 190, LH, [
      [0, '#0c2416'],
      [1, '#1a4428'],
    ])
    floorLines(own, '#7ae890', 190, 0.25)
    // Low mounds on the seam break up the straight edge between floor and wall.
    repeat(own, 16, 3, (i) => ell(own, '#0c2416', 21 * i + 6, 191, 13, 3 + 3 * hx(i, 3, 5)))
  })
  lighter(g, () => glow(g, 160, 116, 100, '#a8ffb8', 0.26 + 0.05 * Math.sin(2 * t)))
  // The specks come before the vignette, so they darken toward the edges with everything else.
  drifting(g, t, 44, 47, '#b8ffc0', [2, 2], [5, 17])
  vignette(g, 0.62)
  return LIGHTS.roots
}
