// What stands behind an event hero: a moon window, a night city, a puppet stage, a cyberspace, a field of swords.

import { type Context, oval } from '../../art/canvas.ts'
import { ell, glow, line, poly, rect, ring } from '../../art/shapes.ts'
import { butterfly } from '../../cine/cut-ins/art/props.ts'
import { extend } from '../../core/extend.ts'
import { hash } from '../../core/math.ts'
import { C } from '../../shell/constants.ts'
import { still } from '../../shell/still.ts'
import { UI } from '../../shell/ui.ts'
import type { BannerBox } from '../screen/families.ts'
import { BACKDROPS, type BackdropArguments } from './event-looks.ts'
import { fillBox, isWide, stroke, turned, wrapped } from './kit.ts'

const { sin, cos, PI, floor } = Math

/**
 * The banner's box with what `draw` works out for it: (mx, my) is the centre given by the caller,
 * around which the moon, the glow and similar pieces are arranged.
 */
interface Setting extends BannerBox {
  mx: number
  my: number
  /** The band that scenery may fill without crossing the texts. */
  left: number
  /**
   * Both are absolute edges on the canvas, like `left`, and not distances.
   */
  right: number
  bottom: number
}

interface Backdrop {
  /** Painted once. */
  scenery(g: Context, s: Setting): void
  /**
   * Painted over the scenery on each call. Positions come from `t` and from hashes of the
   * particle's number, and nothing is kept between calls.
   */
  motion(c: Context, s: Setting, t: number, ui: UI): void
}

const sky = (g: Context, s: Setting, top: string, middle: string, low: string): void =>
  fillBox(g, s, [
    [0, top],
    [0.58, middle],
    [1, low],
  ])

/** The place of particle `i` between two edges. */
const scattered = (i: number, seed: number, from: number, to: number): number => from + hash(i, seed, 1) * (to - from)

/** The height of particle `i`, which falls at a speed between the two given. */
const fallen = (s: Setting, i: number, t: number, slow: number, fast: number): number =>
  s.by + wrapped(hash(i, 12, 2) * s.bh + t * scattered(i, 13, slow, fast), s.bh)

/** Thickness, start, two bends and end, from the band's top left corner. */
const BRANCHES = [
  [6, 0, 4, 50, 44, 130, 6, 238, 40],
  [3, 36, 23, 52, 50, 40, 70, 66, 96],
  [3, 150, 24, 176, 8, 204, 20, 230, 6],
]
/**
 * Centre and petal distance of each blossom, in the same coordinates as `BRANCHES`, so that they
 * sit along the branches.
 */
const BLOSSOMS = [
  [22, 19, 4],
  [48, 56, 5],
  [66, 95, 4],
  [88, 24, 5],
  [132, 22, 3],
  [206, 14, 4],
  [234, 40, 5],
]

/**
 * A round window with the moon behind a lattice, flowering branches across it, and petals that
 * fall in front.
 */
const moonWindow: Backdrop = {
  scenery(g, s) {
    const { mx, my, left, by } = s
    sky(g, s, '#06202c', '#0e4448', '#2a7866')
    glow(g, mx, my, 190, '#a0f0d4', 0.3)
    const moon = g.createRadialGradient(mx - 20, my - 30, 8, mx, my, 112)
    moon.addColorStop(0, '#f0fff6')
    moon.addColorStop(1, '#58ac9c')
    // The clip cuts the lattice to the moon's circle of 112. It has to be lifted before the frame,
    // whose rings lie outside that circle at 114.
    g.save()
    oval(g, mx, my, 112, 112)
    g.clip()
    g.fillStyle = moon
    g.fill()
    const lattice = 'rgba(10, 60, 60, 0.28)'
    // Nine bars each way, 28 apart. The level ones sit 13 lower, so the last of them, at 125,
    // falls outside the circle and is clipped away.
    for (let at = -112; at <= 112; at += 28) {
      rect(g, lattice, mx + at - 1, my - 112, 2, 224)
      rect(g, lattice, mx - 112, my + at + 13, 224, 2)
    }
    g.restore()
    ring(g, '#06161a', 6, mx, my, 114)
    ring(g, C.brass, 2, mx, my, 114)
    // From here on the origin is the band's top left corner, so whatever is placed by `mx` or `my`
    // has to be painted before this line.
    g.translate(left, by)
    for (const [width, x, y, x1, y1, x2, y2, x3, y3] of BRANCHES) {
      stroke(g, '#3a2418', width, () => {
        g.moveTo(x, y)
        g.bezierCurveTo(x1, y1, x2, y2, x3, y3)
      })
    }
    BLOSSOMS.forEach(([x, y, r], i) => {
      for (let petal = 0; petal < 5; petal++) {
        // The petals stand 72 degrees apart, and adding `i` turns each blossom differently.
        const angle = i + (petal * 2 * PI) / 5
        ell(g, i % 2 ? '#ffc8dc' : '#fff8f8', x + cos(angle) * r, y + sin(angle) * r, r * 0.72, r * 0.72)
      }
      ell(g, '#f0c050', x, y, r * 0.4, r * 0.4)
    })
  },
  motion(c, s, t) {
    // Each petal keeps its own column and speed and sways 8 to either side. The numbers divisible
    // by 3 are pink, the others white.
    for (let i = 0; i < 14; i++) {
      const x = scattered(i, 11, s.left + 18, s.right - 68) + 8 * sin(0.8 * t + i)
      rect(c, i % 3 ? 'rgba(255, 255, 255, 0.85)' : 'rgba(255, 176, 208, 0.85)', x, fallen(s, i, t, 10, 22), 2, 2)
    }
  },
}

/** Offset, width and height. */
const BUILDINGS = [
  [0, 34, 72],
  [30, 26, 104],
  [56, 44, 58],
  [92, 36, 88],
  [70, 40, 96],
  [106, 28, 120],
  [130, 60, 66],
  [182, 46, 100],
]

/**
 * A neon arc over a skyline with lit windows, and butterflies that rise while sparks fall.
 */
const nightCity: Backdrop = {
  scenery(g, s) {
    const { mx, my, left, right, bottom, by } = s
    sky(g, s, '#0c0620', '#2c1456', '#5c2466')
    glow(g, mx, my, 150, '#a070ff', 0.55)
    stroke(g, 'rgba(160, 110, 255, 0.3)', 12, () => g.arc(mx, my, 104, -2.7, -0.35))
    stroke(g, '#c8a4ff', 4, () => g.arc(mx, my, 104, -2.7, -0.35))
    stroke(g, '#faf4ff', 1.5, () => g.arc(mx, my, 102, -2.5, -0.5))
    BUILDINGS.forEach(([offset, w, h], i) => {
      // The first four buildings stand at the left; the other four are moved right by 120, or 210
      // on a wide banner, which leaves a gap for the middle of the scene. The fifth, with offset
      // 70, thus starts at left + 198 on a narrow one.
      const x = left + 8 + offset + (i < 4 ? 0 : isWide(s) ? 210 : 120)
      rect(g, '#180c34', x, bottom - h, w, h)
      rect(g, '#281650', x + w - 6, bottom - h, 6, h)
      for (let row = 0; row < 6; row++) {
        // A window is lit only when its hash is above 0.55. The six rows end 53 below the roof,
        // which still fits the lowest building of 58.
        if (hash(i, row, 21) <= 0.55) continue
        const lamp = hash(i, row, 22) > 0.5 ? '#ffc868' : '#b890ff'
        // The factor w - 13 keeps a lamp clear of the side wall: at a width of 34 it ends at 26 at
        // most, and the wall begins at 28.
        rect(g, lamp, x + 3 + floor(hash(i, row, 23) * (w - 13)), bottom - h + 6 + row * 9, 3, 2)
      }
    })
    rect(g, '#080414', left - 4, bottom - 4, right - left + 4, 4)
    // Takes x and y in turn. On an empty path the first `lineTo` merely sets the starting point,
    // so no `moveTo` is needed.
    const trace = (...points: number[]): void =>
      stroke(g, '#553490', 3, () => {
        for (let i = 0; i < points.length; i += 2) g.lineTo(points[i], points[i + 1])
      })
    trace(left + 10, by + 140, left + 40, by + 140, left + 40, by + 108, left + 68, by + 108)
    trace(right, by + 104, mx + 96, by + 104, mx + 96, by + 146)
  },
  motion(c, s, t) {
    for (let i = 0; i < 12; i++) {
      const x = scattered(i, 31, s.left + 18, s.right - 48) + 14 * sin(0.7 * t + 1.7 * i)
      const band = s.bh - 60
      // Time is subtracted, so the butterflies rise. The value turns negative sooner or later, and
      // `wrapped` brings it back into the band, which is 60 shorter than the banner.
      const y = s.by + 20 + wrapped(hash(i, 32, 2) * band - t * scattered(i, 33, 6, 14), band)
      butterfly(c, x, y, 3.4 * scattered(i, 34, 0.8, 1.7), 6 * t + i, i % 3 ? '#c8a4ff' : '#ffa8dc', 0.85)
    }
    for (let i = 0; i < 18; i++) {
      rect(c, i % 2 ? '#9868f0' : '#e8d8ff', scattered(i, 35, s.left, s.right), fallen(s, i, t, 8, 18), 1, 2)
    }
  },
}

const CRIMSONS = ['#58102c', '#84183c']
const STAGE_GOLD = '#d8a850'

/**
 * One loop draws both curtains, with `side` turning every offset inward from its edge. Folds are
 * 11 apart at the top but only 5 at the hem, where they start 30 from the edge. They are painted
 * from the innermost out, so the outer fold overlaps its neighbour.
 */
function drawDrapes(c: Context, { left, right, by, bottom }: Setting, t: number): void {
  for (const [edge, side] of [
    [left + 6, 1],
    [right - 6, -1],
  ]) {
    for (let i = 5; i >= 0; i--) {
      const top = edge + side * 11 * i
      const low = top + side * 6 * (5 - i) + 2 * sin(0.7 * t + i)
      poly(c, CRIMSONS[i % 2], [top, by, top + side * 12, by, low + side * 12, bottom, low, bottom])
    }
    // The rectangle grows to the right in either case, so the right-hand cord starts at edge - 76
    // to mirror the left one, which covers edge + 6 to edge + 76.
    rect(c, STAGE_GOLD, side > 0 ? edge + 6 : edge - 76, by + 128, 70, 3)
  }
}

function drawNotesAndBolts(c: Context, { left, right, by, bottom }: Setting, t: number): void {
  for (let i = 0; i < 9; i++) {
    // Runs from 0 to 1 in about 8.3 units of `t`, starting elsewhere for each note. The sine in
    // the colour makes the note invisible at both ends, which hides its jump from the top back to
    // the bottom.
    const phase = (0.12 * t + hash(i, 41, 2)) % 1
    const x = scattered(i, 42, left + 50, right - 80) + 8 * sin(t + i)
    const y = bottom - 30 - phase * (bottom - by - 60)
    const scale = scattered(i, 43, 0.8, 1.3)
    const pink = `rgba(255, 170, 215, ${0.75 * sin(PI * phase)})`
    ell(c, pink, x, y, 3.4 * scale, 2.4 * scale, -0.4)
    rect(c, pink, x + 2.2 * scale, y - 12 * scale, 1.2, 12 * scale)
    rect(c, pink, x + 3.2 * scale, y - 12 * scale, 5 * scale, 2)
  }
  for (let i = 0; i < 3; i++) {
    // A bolt shows for the first 0.14 of a cycle of 2.2, and 0.37 * i sets the three apart in
    // time.
    if ((0.9 * t + 0.37 * i) % 2.2 > 0.14) continue
    stroke(c, '#dcb8ff', 2, () => {
      // Rounding the time down holds a value for a moment: the starting point changes 3 times per
      // unit of `t`, the zigzag 7 times. Each step goes down 20 and sideways by up to 15.
      let x = left + 60 + hash(i, floor(3 * t), 44) * (right - left - 140)
      for (let step = 0; step <= 6; step++) {
        c.lineTo(x, by + 20 + 20 * step)
        x += 30 * hash(i * 7 + step, floor(7 * t), 45) - 15
      }
    })
  }
}

/**
 * A stage with a beam of light, curtains, puppet strings and footlights. Only the back wall and
 * the light are scenery.
 */
const puppetStage: Backdrop = {
  scenery(g, s) {
    const { mx, by, bottom } = s
    sky(g, s, '#14040e', '#3c0c24', '#701c48')
    glow(g, mx, bottom - 16, 150, '#ff80c0', 0.55)
    poly(g, 'rgba(255, 180, 220, 0.1)', [mx - 18, by, mx + 18, by, mx + 96, bottom, mx - 96, bottom])
  },
  // The order matters: the scalloped edge and its bar cover the tops of the swaying curtains, and
  // the floor covers their hems. Those fixed parts are therefore repainted here after the
  // curtains.
  motion(c, s, t) {
    const { left, right, by, bottom, mx, my } = s
    const band = right - left
    drawDrapes(c, s, t)
    for (let x = left + 10, i = 0; x < right + 10; x += 20, i++) ell(c, CRIMSONS[i % 2], x, by + 14, 10, 10)
    rect(c, '#480a22', left, by, band, 14)
    stroke(c, 'rgba(230, 210, 255, 0.35)', 1, () => {
      for (let i = 0; i < 5; i++) {
        // The strings leave the top at sixths of the band and meet around the centre, 16 apart.
        // The middle one ends highest, at my - 60, and the outer two at my - 16.
        const [from, to] = [left + (band * (i + 1)) / 6, mx + 16 * (i - 2)]
        c.moveTo(from, by + 20)
        c.quadraticCurveTo((from + to) / 2 + 6 * sin(1.3 * t + 1.7 * i), my - 40, to, my - 60 + 22 * Math.abs(i - 2))
      }
    })
    rect(c, '#10040a', left, bottom - 18, band, 18)
    rect(c, STAGE_GOLD, left, bottom - 18, band, 2)
    for (let i = 0; i < 9; i++) {
      rect(c, `rgba(255, 226, 160, ${0.5 + 0.3 * sin(3 * t + i)})`, left + (band * (i + 0.5)) / 9 - 3, bottom - 12, 6, 3)
    }
    drawNotesAndBolts(c, s, t)
  },
}

const PERIWINKLE = '#8c98ff'

/**
 * A small window with a title bar and rows standing in for text. The rows fill the height, five
 * for 46 and three for 34, and each takes a new length between 30% and 100% of the inner width
 * twice per unit of `t`.
 */
function drawPopUp(ui: UI, c: Context, title: string, x: number, y: number, w: number, h: number, t: number): void {
  rect(c, '#0c1238', x, y, w, h)
  ui.frameLine(x, y, w, h, PERIWINKLE)
  rect(c, '#6c48d0', x + 1, y + 1, w - 2, 8)
  ui.text(title, x + 3, y + 2, { size: 7, bold: true, col: '#f4f0ff', shadow: false })
  for (let row = 14; row < h - 5; row += 6) {
    rect(c, '#8cc8ff', x + 4, y + row, floor((w - 8) * (0.3 + 0.7 * hash(row, w, floor(2 * t)))), 2)
  }
}

/**
 * A glowing floor grid under a turning ring, with pop-up windows, flickering bars and falling
 * sparks. The grid is split: lines running into the distance are scenery, the level ones move.
 */
const cyberspace: Backdrop = {
  scenery(g, s) {
    const { mx, my, by, bottom, left, right } = s
    sky(g, s, '#04061c', '#0e1650', '#2a2482')
    glow(g, mx, my, 120, '#8c60ff', 0.5)
    // The clip holds the fanned lines within the band. They are 6 apart at the horizon and 60 at
    // the bottom, so the outer ones could leave it. It is not lifted here, so later painting in
    // this method would be cut as well.
    g.beginPath()
    g.rect(left, by, right - left, s.bh)
    g.clip()
    for (let i = -12; i <= 12; i++) line(g, 'rgba(140, 152, 255, 0.35)', 1, mx + 6 * i, by + 170, mx + 60 * i, bottom)
  },
  motion(c, s, t, ui) {
    const { mx, my, by, bh, left, right } = s
    for (let i = 0; i < 7; i++) {
      // When the fraction wraps from 1 to 0, each line stands where the next one began, so the
      // flow shows no jump. The square crowds the lines near the horizon: a `near` of 0.5 lies a
      // quarter of the way down.
      const near = (i + ((0.6 * t) % 1)) / 7
      rect(c, `rgba(140, 152, 255, ${0.15 + 0.4 * near})`, left, by + 170 + near * near * (bh - 170), right - left, 1)
    }
    for (let i = 0; i < 12; i++) {
      // Twelve short arcs, 30 degrees apart, turn together. Opacity rises from 0.2 to 0.86 along
      // them, so the ring looks like a trail.
      const from = 1.6 * t + (i * PI) / 6
      stroke(c, `rgba(176, 168, 255, ${0.2 + 0.06 * i})`, 3, () => c.arc(mx, my - 10, 98, from, from + 0.3))
    }
    const bob = (speed: number): number => by + Math.round(3 * sin(speed * t))
    drawPopUp(ui, c, 'ИЗМЕНИТЬ?', left + 16, bob(0.8) + 22, 70, 46, t)
    drawPopUp(ui, c, 'БАН', right - 138, bob(0.7) + 150, 62, 40, t)
    drawPopUp(ui, c, 'БАГ.EXE', left + 30, bob(0.9) + 168, 54, 34, t)
    // As part of the hash this redraws the lot 4 times per unit of `t`: which bars show and where
    // they stand. Their lengths leave it out and stay the same.
    const moment = floor(4 * t)
    for (let i = 0; i < 14; i++) {
      if (hash(i, moment, 51) > 0.55) continue
      const [x, y] = [left + hash(i, moment, 52) * (right - left), by + hash(i, moment, 53) * bh]
      rect(c, i % 3 ? 'rgba(170, 110, 255, 0.6)' : 'rgba(90, 240, 255, 0.6)', x, y, scattered(i, 54, 6, 35), 2)
    }
    for (let i = 0; i < 24; i++) {
      rect(c, i % 2 ? '#c8b8ff' : '#8cc8ff', scattered(i, 55, left, right), fallen(s, i, t, 14, 34), 1, 3)
    }
  },
}

/** Calls `paint` for each sword, with the origin where it stands in the ground. */
function eachSword(c: Context, { left, right, bottom }: Setting, paint: (height: number, i: number) => void): void {
  // Swords stand 26 apart, as many as the band has room for: a width of 300 gives floor(280 / 26)
  // = 10. Scenery and motion both walk through this loop, and equal hashes give equal places, so
  // the ribbons meet the right swords.
  for (let i = 0; i < floor((right - left - 20) / 26); i++) {
    const [x, y] = [left + 14 + 26 * i + 10 * hash(i, 61, 1), bottom - 28 + 10 * hash(i, 62, 1)]
    turned(c, x, y, scattered(i, 63, -0.25, 0.25), () => paint(scattered(i, 64, 34, 74), i))
  }
}

const CRATERS = [
  [-24, -16, 9],
  [20, 12, 7],
  [30, -24, 5],
  [-6, 34, 4],
]

/**
 * Swords in the ground before a cratered red moon, with sparks blown across. The moon is set off
 * from the given centre by 30 to the right and 34 up.
 */
const swordField: Backdrop = {
  scenery(g, s) {
    const { left, right, bottom } = s
    const [x, y] = [s.mx + 30, s.my - 34]
    sky(g, s, '#100306', '#3c0a12', '#7a1a1a')
    glow(g, x, y, 130, '#ff3828', 0.55)
    ell(g, '#c42424', x, y, 62, 62)
    ell(g, '#e04434', x - 8, y - 8, 50, 50)
    for (const [dx, dy, r] of CRATERS) ell(g, 'rgba(90, 8, 12, 0.35)', x + dx, y + dy, r, r)
    // The outline starts and ends on the bottom edge so that the polygon closes below the ridge.
    // Hashing `at - left` ties the shape to the band and not to its place on the canvas.
    const ridge = [left - 30, bottom]
    for (let at = left; at < right + 24; at += 24) ridge.push(at, bottom - 34 + 10 * hash(at - left, 65, 1) - 4)
    poly(g, '#0e0406', [...ridge, right + 24, bottom])
    // Inside the callback the ground is at 0 and up is negative, so the blade spans -height to 0
    // and the guard and grip lie above it.
    eachSword(g, s, (height) => {
      rect(g, '#767c8c', -2, -height, 4, height)
      rect(g, '#d0d4e0', -2, -height, 1, height)
      rect(g, '#22161a', -7, -height - 3, 14, 3)
      rect(g, '#301c1e', -1.5, -height - 14, 3, 11)
    })
  },
  motion(c, s, t) {
    const band = s.right - s.left
    eachSword(c, s, (height, i) => {
      // Every third sword, from the second on, carries a ribbon at its grip, whose length varies
      // by 2 either way.
      if (i % 3 === 1) rect(c, '#f03838', 2, -height - 13, 2, 14 + 2 * sin(2 * t + i))
    })
    for (let i = 0; i < 26; i++) {
      // The share of the fall already done; a full fall takes between 10 and 20 units of `t`.
      // Meanwhile the spark drifts 120 to the left, and `wrapped` lets it come in again at the
      // right.
      const way = (hash(i, 66, 2) + t / scattered(i, 67, 10, 20)) % 1
      rect(c, i % 3 ? '#ff6438' : '#ffd0a8', s.left + wrapped(hash(i, 68, 3) * band - 120 * way, band), s.by + way * s.bh, 2, 1)
    }
  },
}

/**
 * Turns the caller's arguments into a `Setting` and paints the two layers, the moving one on top.
 */
function draw(ui: UI, name: string, backdrop: Backdrop, [c, bx, by, bw, bh, mx, my, t]: BackdropArguments): void {
  const box = { bx, by, bw, bh }
  // The scenery band starts 244 from the banner's left edge, or 288 on a wide one.
  const setting = { ...box, mx, my, left: bx + 244 + (isWide(box) ? 44 : 0), right: bx + bw, bottom: by + bh }
  // The scenery depends on `mx`, so the centre is part of the key next to the name.
  still(ui, c, `${name} ${mx}`, box, (g) => backdrop.scenery(g, setting))
  backdrop.motion(c, setting, t, ui)
}

/**
 * An entry in `BACKDROPS` wins over the rest. The four ids listed are joined with "Backdrop" to
 * name a method on `UI`, so such an id and its method must be renamed together. An id that fits
 * neither gets the moon window.
 */
export function eventBackdrop(ui: UI, id: string, ...given: BackdropArguments): void {
  const packs = BACKDROPS[id]
  if (packs) packs(...given, ui)
  else if (id === 'vegyx' || id === 'flyhusi' || id === 'skofyblak' || id === 'skazhegy') ui[`${id}Backdrop`](...given)
  else rotodramBackdrop(ui, ...given)
}

function rotodramBackdrop(ui: UI, ...given: BackdropArguments): void {
  draw(ui, 'moon window', moonWindow, given)
}

/**
 * The methods are attached to `UI` when this module loads, and each just pairs a scene with the
 * name used in its key.
 */
const backdrops = extend(UI, {
  vegyxBackdrop(...given: BackdropArguments): void {
    draw(this, 'night city', nightCity, given)
  },

  flyhusiBackdrop(...given: BackdropArguments): void {
    draw(this, 'puppet stage', puppetStage, given)
  },

  skofyblakBackdrop(...given: BackdropArguments): void {
    draw(this, 'cyberspace', cyberspace, given)
  },

  skazhegyBackdrop(...given: BackdropArguments): void {
    draw(this, 'sword field', swordField, given)
  },
})

/**
 * Derived from the object above, so a method added there appears in the `UI` type without a second
 * declaration.
 */
type Backdrops = typeof backdrops
declare module '../../shell/ui.ts' {
  interface UI extends Backdrops {}
}
