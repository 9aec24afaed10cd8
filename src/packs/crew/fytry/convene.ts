// Fytry: an empty hall, a baton, and an audience of red lilies that she would rather have than a noisy one.
import type { Context } from '../../../art/canvas.ts'
import * as R3 from '../../../art/raster/r3.ts'
import { rimFigure } from '../../../draws/blast/kit.ts'
import { onStage } from '../../../draws/convene/brushes.ts'
import * as Kit from '../../../draws/convene/kit.ts'
import { inkBust, lily, petals, rimBust } from '../../../draws/convene/props.ts'
import type { ScenePainter } from '../../../draws/convene/scenes.ts'
import { addConveneScene } from '../../../draws/convene/scenes.ts'
import { doorMesh, figureMesh, hallMesh, seatsMesh, stageMesh } from '../../../draws/convene/sets.ts'
import { scene } from '../../../draws/film/beats.ts'

const { ell, eOut, hx, lerp, LH, LW, MARGIN, placed, poly, rgba, seg, addGlow, sm } = Kit
const { M } = R3
const { cos, PI, sin } = Math
const RED = '#e01e32'
const PINK = '#ff96a2'

/** A still backdrop of one gradient and some soft lights, which is painted once. */
function hangings(
  g: Context,
  name: string,
  stops: readonly Kit.Stop[],
  lights: readonly (readonly [x: number, y: number, r: number, col: string, a: number])[],
): void {
  // The layer is kept under this key, so each backdrop needs a name of its own, and nothing that
  // changes with time may go into it.
  Kit.bgLayer(g, `convene|fytry|${name}`, (own) => {
    Kit.vgrad(own, 0, LH, stops)
    for (const light of lights) addGlow(own, ...light)
  })
}

/**
 * The places come from hx with a fixed seed. The radius varies from 0.6 to 1.4 times `r`, so 70
 * gives 42 to 98.
 */
const scattered = (n: number, seed: number, r: number, col: string, a: number) =>
  Array.from(
    { length: n },
    (_, i) => [lerp(-40, 360, hx(i, 1, seed)), LH * hx(i, 2, seed), r * (0.6 + 0.8 * hx(i, 3, seed)), col, a] as const,
  )

const lilyClose: ScenePainter = (S) => {
  const { g, t } = S
  const z = lerp(1, 1.55, sm(t / 0.8))
  hangings(
    g,
    'lily',
    [
      [0, '#2a060c'],
      [0.5, '#5a1220'],
      [1, '#2a060c'],
    ],
    scattered(8, 89, 70, '#a01828', 0.35),
  )
  // The two darker lilies drift against each other behind the large one, which grows from 118 to
  // about 183 in the 0.8 that this beat lasts.
  lily(g, 262 - 40 * t, 52 + 10 * t, 66 * z, 0.4 + 0.3 * t, '#8a1424', '#c85a68', 0.75)
  lily(g, 60 + 30 * t, 196, 50 * z, 1.2 - 0.3 * t, '#8a1424', '#c85a68', 0.6)
  lily(g, 150 - 20 * t, 124, 118 * z, 0.25 * t, RED, PINK)
  petals(S, 16, 80)
  const whip = seg(t, 0.55, 0.8)
  if (whip <= 0) return
  // The picture smears to the left, into the next one.
  const { canvas } = g
  g.save()
  // The canvas is copied onto itself in its own pixels, so the scene's scale must not apply to the
  // copies. The restore below brings back both the transform and the full opacity.
  g.resetTransform()
  g.globalAlpha = 0.35
  // At full whip the copies lie 14, 28, 42 and 56 pixels to the left, and each later one also
  // carries the ones before it.
  for (let i = 1; i <= 4; i++) g.drawImage(canvas, Math.round(-14 * i * whip), 0)
  g.restore()
  Kit.flash(g, '#ff7a8a', 0.5 * whip)
}

const hall: ScenePainter = ({ g, t, T }, hero, R) => {
  const k = sm(t / 0.9)
  R.light({
    amb: [0.32, 0.22, 0.28],
    sun: null,
    pts: [{ p: [0, 5, 0], r: 10, c: [1.3, 1.05, 1.1] }],
    fog: { near: 9, far: 24, col: R3.rgb('#14040a'), max: 0.8 },
  })
  R.look([0, lerp(5.4, 4, k), lerp(12.6, 9.8, k)], [0, 1, 0], 46)
  R.clear('#0a0206', '#1a060e')
  R.draw(hallMesh(), M.id())
  R.draw(stageMesh(), M.id())
  for (let i = 0; i < 10; i++) {
    // Ten dim glows stand in an arc behind the stage, from -1.3 to 1.3 radians.
    const angle = lerp(-1.3, 1.3, i / 9)
    R.glow([12 * sin(angle), 1 + 1.5 * hx(i, 1, 97), -10 * cos(angle)], 2.2, '#5a2a8a', { a: 0.4 })
  }
  R.glow([0, 1.3, -0.2], 1.2, '#ff8aa8', { a: 0.4 })
  R.draw(figureMesh(hero, 1.15), M.t(0, 0.67, 0), { lit: false })
  // All that follows is painted flat on `g`, at points that onStage finds for places in the hall,
  // so it lies over the finished picture.
  R.bake()
  for (let i = 0; i < 12; i++) {
    const side = i % 2 ? 1 : -1
    // Two lilies to a row, one on each side, in six rows that go back from z -0.5 to -5.5.
    const row = Math.floor(i / 2)
    const at: R3.Vec3 = [side * lerp(4.2, 7.2, hx(i, 2, 97)), 0.25, -0.5 - row]
    // A second point 0.55 higher gives the lily's size on the picture, so the far ones come out
    // smaller. Where either point cannot be found, the lily is left out.
    const [place, above] = [onStage(R, at), onStage(R, [at[0], at[1] + 0.55, at[2]])]
    if (place && above) lily(g, place.x, place.y, place.y - above.y, 0.3 * T * side + i, '#5a2a8a', '#b07aff')
  }
  const [lamp, foot] = [onStage(R, [0, 10, 0]), onStage(R, [0, 0.67, 0])]
  // Points at the rim of the lamp and of the spot give the half widths of the beam at its top and
  // foot, so it keeps to the camera's perspective as the camera moves.
  const [lampEdge, edge] = [onStage(R, [0.35, 10, 0]), onStage(R, [1.1, 0.67, 0])]
  if (lamp && foot && lampEdge && edge) {
    const [narrow, half] = [lampEdge.x - lamp.x, edge.x - foot.x]
    // If the lamp is above the picture, the gradient starts at the top edge instead, so the faint
    // end of the light is still seen.
    const light = g.createLinearGradient(0, Math.max(0, lamp.y), 0, foot.y)
    light.addColorStop(0, rgba('#ffe8f0', 0.05))
    light.addColorStop(1, rgba('#ffe0ea', 0.35))
    Kit.lighter(g, () => {
      g.fillStyle = light
      g.beginPath()
      g.moveTo(lamp.x - narrow, lamp.y)
      g.lineTo(lamp.x + narrow, lamp.y)
      g.lineTo(foot.x + half, foot.y)
      g.lineTo(foot.x - half, foot.y)
      g.fill()
      ell(g, rgba('#ffd0dc', 0.35), foot.x, foot.y, half, 0.3 * half)
    })
  }
  Kit.corners(g, 0.5)
}

/** Her white sleeve with its red lacing, from the shoulder at the origin to the wrist at `len`. */
function sleeve(g: Context, len: number): void {
  // Half the sleeve's width at x: 26 at the shoulder, 18.5 halfway, 11 at the wrist. Folds and
  // laces are measured by it and narrow along with the cloth.
  const half = (x: number): number => lerp(26, 11, x / len)
  // A slightly wider dark shape beneath serves as the outline.
  poly(g, '#3a1018', [0, -28, len, -12.5, len, 12.5, 0, 28])
  poly(g, '#cdc6d8', [0, -26, len, -11, len, 11, 0, 26])
  poly(g, '#f4f0fa', [0, 4, len, 2, len, 11, 0, 26])
  for (let x = 7; x < len - 4; x += 7) Kit.line(g, rgba('#a8a0b8', 0.7), 1, x, -half(x), x + 6, -0.2 * half(x))
  for (let x = 14; x < len - 12; x += 21) {
    // Each crossing is 16 long and takes the width at both its ends, so that the laces stay within
    // the tapering sleeve.
    const [a, b] = [0.62 * half(x), 0.62 * half(x + 16)]
    Kit.line(g, '#a8102a', 2.5, x, -a, x + 16, b)
    Kit.line(g, '#d8203a', 2.5, x, a, x + 16, -b)
  }
}

/** An open hand, its fingers toward +x. */
function openHand(g: Context): void {
  const [skin, edge] = ['#f4dcd2', '#9a6458']
  const fingers = [
    [12, 9, 18, 18, 28, 20],
    [20, -8, 30, -13, 40, -16],
    [22, -3, 34, -5, 45, -6],
    [22, 2, 34, 3, 45, 4],
    [20, 7, 30, 10, 39, 13],
  ]
  g.lineCap = 'round'
  g.lineJoin = 'round'
  // All the outlines come before any skin. The skin strokes are 2 thinner, which leaves an edge of
  // 1 around each finger but no line across the palm where the fingers join it.
  for (const finger of fingers) Kit.path(g, edge, 8, finger)
  ell(g, edge, 12, 0, 14, 12)
  ell(g, skin, 12, 0, 13, 11)
  for (const finger of fingers) Kit.path(g, skin, 6, finger)
}

const baton: ScenePainter = ({ g, t, T }) => {
  hangings(
    g,
    'baton',
    [
      [0, '#0c060a'],
      [1, '#26101a'],
    ],
    scattered(12, 101, 34, '#ff9a6a', 0.16),
  )
  const len = 262
  // The arm is drawn toward +x, and the half turn and a bit more point it to the left and up from
  // the lower right corner.
  placed(g, 372, 236, PI + 0.42 - 0.08 * t + 0.04 * sin(2.4 * t), 1, () => {
    sleeve(g, len)
    // Six petals of cloth, 60 degrees apart, turn slowly around the wrist. The hand and the red
    // stud come later and cover their middle.
    for (let i = 0; i < 6; i++) {
      const turn = 0.5 * t + (i * PI) / 3
      ell(g, '#8a7890', len + 4 + 9 * cos(turn), 9 * sin(turn), 11, 8, turn)
      ell(g, '#f6f0f8', len + 4 + 9 * cos(turn), 9 * sin(turn), 10, 7, turn)
    }
    placed(g, len + 8, 0, 0, 1, () => openHand(g))
    ell(g, '#5a0a18', len, 0, 7, 7)
    ell(g, '#d8203a', len, 0, 5.5, 5.5)
  })
  if (t < 0.35) return
  // The tip swings around (380, 300) at a radius of 210, from about (312, 101) to (200, 192). It
  // depends on the time alone, so the trail can ask for earlier places without keeping any.
  const tip = (time: number): Kit.Point => {
    const angle = lerp(-1.9, -2.6, eOut(seg(time, 0.35, 0.9)))
    return { x: 380 + 210 * cos(angle), y: 300 + 210 * sin(angle) }
  }
  // From the oldest place, 0.198 back, to the newest. The glows grow from 6.4 to 12.4 and get
  // brighter toward the tip.
  for (let i = 11; i; i--) {
    const { x, y } = tip(t - 0.018 * i)
    addGlow(g, x, y, 13 - 0.6 * i, '#ff2a4a', 0.8 * (1 - i / 12))
  }
  const { x, y } = tip(t)
  Kit.line(g, '#4a0a14', 2, 380, 300, x, y)
  addGlow(g, x, y, 26, '#ff2a4a', 0.9)
  lily(g, x, y, 17, 3 * T, RED, PINK)
}

function ribbons(g: Context, T: number): void {
  g.save()
  g.lineCap = 'round'
  for (let i = 0; i < 6; i++) {
    const y = lerp(20, 220, hx(i, 1, 103))
    // Gives the height of a ribbon at its two ends and two control points, `k` from 0 to 3. All
    // four move with T, each with a shift, so the ribbon ripples instead of moving up and down as
    // a whole.
    const wave = (k: number): number => y + 50 * sin(1.6 * T + 1.9 * k + 2.1 * i)
    g.strokeStyle = rgba(i % 2 ? '#c0101e' : '#e0283a', 0.85)
    g.lineWidth = 4 + 10 * hx(i, 2, 103)
    g.beginPath()
    g.moveTo(-MARGIN, wave(0))
    // The ends lie a MARGIN outside the picture on both sides, so the round caps do not show
    // within it.
    g.bezierCurveTo(80, wave(1), 220, wave(2), LW + MARGIN, wave(3))
    g.stroke()
  }
  g.restore()
}

const lines: ScenePainter = (S, hero) => {
  const { g, t, T } = S
  hangings(
    g,
    'lines',
    [[0, '#060205']],
    [
      [40, 220, 150, '#8a0a1c', 0.5],
      [290, 20, 150, '#8a0a1c', 0.5],
    ],
  )
  ribbons(g, T)
  const drawing = inkBust(S, hero, 128)
  const s = lerp(1.9, 2.1, sm(t / 0.8))
  placed(g, 176, 262, -0.16 + 0.06 * t, s, () => {
    g.imageSmoothingEnabled = false
    // `placed` scales by `s`, so the shift is divided by it and stays 2 on the picture however
    // large the bust is. The -64 and -128 put the middle of the drawing's lower edge at the
    // origin.
    const at = (dx: number, picture: HTMLCanvasElement): void => g.drawImage(picture, dx / s - 64, -128)
    Kit.lighter(g, () => {
      // Multiplied and not set, so an opacity already in force still counts.
      g.globalAlpha *= 0.55
      at(-2, Kit.tinted(drawing, '#ff2050', 1))
      at(2, Kit.tinted(drawing, '#30d0ff', 1))
    })
    // The plain drawing goes last and covers the tinted ones, of which only the edges to the left
    // and right remain.
    at(0, drawing)
  })
  const [left, right] = Kit.stageEdges(g)
  Kit.glitch(g, T, left, 0, right - left, LH, 0.25 * seg(t, 0.5, 0.8))
}

const face: ScenePainter = (S, hero) => {
  const { g, t, T } = S
  hangings(
    g,
    'face',
    [
      [0, '#12050a'],
      [1, '#34101a'],
    ],
    [
      [270, 40, 130, '#ff2a4a', 0.4],
      [30, 220, 120, '#7a1a6a', 0.4],
    ],
  )
  rimBust(S, hero, 150, 272 + 12 * t, 128, '#ff4a6a', { s: lerp(2.2, 2.45, sm(t / 0.9)) })
  addGlow(g, 214, 186, 60, '#ff2a40', 0.55 + 0.2 * sin(5 * T))
  lily(g, 214, 186, 30 + 3 * sin(3 * T), 0.4 * T, RED, PINK)
  petals(S, 10, -60)
  Kit.corners(g, 0.6)
}

const seats: ScenePainter = (S, hero, R) => {
  const { g, t, T } = S
  const k = sm(t)
  R.light({
    amb: [0.28, 0.16, 0.2],
    sun: null,
    pts: [{ p: [0, 3.2, -3], r: 13, c: [1.4, 1.15, 1.1] }],
    fog: { near: 6, far: 20, col: R3.rgb('#14040a'), max: 0.6 },
  })
  R.look([lerp(0.7, 0.25, k), lerp(3.7, 3.4, k), lerp(11.6, 10.6, k)], [0, 1.3, -3], 48)
  R.clear('#0c0206', '#1a060c')
  R.draw(doorMesh(), M.id())
  // The stage is scaled to 0.8, so its floor, at 0.67 in the hall, is at about 0.54 here. That is
  // the height at which the figure is placed below.
  R.draw(stageMesh(), M.of(M.t(0, 0, -3), M.s(0.8)))
  R.draw(seatsMesh(), M.id())
  R.glow([0, 2.4, -4], 2.6, '#fff0e0', { a: 0.5 })
  R.draw(figureMesh(hero, 1.2), M.t(0, 0.54, -3), { lit: false, tint: '#5a3a44' })
  R.bake()
  // The flowers open one by one, the last from 0.57 to 0.97. Each stands nearer to the camera than
  // the one before, from z 3.6 to 8.1, so the drawing order puts the near ones in front.
  for (const [i, x] of [-1.4, 1.5, -3, 2.7, -1.6, 1.4, -1.9].entries()) {
    const open = eOut(seg(t, 0.15 + 0.07 * i, 0.55 + 0.07 * i))
    const at: R3.Vec3 = [x, lerp(1.3, 1.9, i / 6), lerp(3.6, 8.1, i / 6)]
    const [place, above] = [onStage(R, at), onStage(R, [at[0], at[1] + 0.75, at[2]])]
    // A flower that has not begun to open, or whose place is not on the picture, is passed over,
    // so its radius is never taken from a missing point.
    if (!place || !above || open <= 0) continue
    const r = open * (place.y - above.y)
    addGlow(g, place.x, place.y, 1.6 * r, '#ff2a40', 0.6 * open)
    lily(g, place.x, place.y, r, 0.5 * T + i, RED, PINK)
  }
  petals(S, 14, 60)
  Kit.corners(g, 0.5)
}

/** Dark red drapery at the right, and a shaft of light at the left. */
function wings(g: Context): void {
  // The key follows the pattern of hangings, so no backdrop there may be called 'pose'.
  Kit.bgLayer(g, 'convene|fytry|pose', (own) => {
    Kit.vgrad(own, 0, LH, [
      [0, '#0e050a'],
      [0.6, '#260a14'],
      [1, '#3a1220'],
    ])
    const shaft = own.createLinearGradient(0, 0, 0, LH)
    shaft.addColorStop(0, rgba('#ffe8d8', 0.9))
    shaft.addColorStop(1, rgba('#ffe8d8', 0))
    Kit.lighter(own, () => {
      own.fillStyle = shaft
      own.fill(new Path2D(`M6 0H40L64 ${LH}H0Z`))
    })
    addGlow(own, 24, 0, 110, '#ffb090', 0.3)
    for (let i = 0; i < 7; i++) {
      // Seven folds hang below each other in steps of 30, and their reach shrinks from 58 to 28.
      const [y, reach] = [30 + 30 * i, 58 - 5 * i]
      Kit.arc(own, '#4a0c1a', 26, 262, y - 34, reach, 44, 0, PI)
      Kit.arc(own, '#a03040', 1, 262, y - 34, reach + 12, 56, 0.1, PI - 0.1)
    }
    Kit.line(own, '#12040a', 6, 300, -10, 316, LH)
  })
}

const pose: ScenePainter = (S, hero) => {
  const { g, T } = S
  // The figure, the glow and the lily share this one movement, so the flower keeps its place
  // beside her.
  const bob = 2 * sin(1.6 * T)
  wings(g)
  petals(S, 20, 40)
  rimFigure(S, hero, 196, 250 + bob, '#ff5a78', { k: 3, s: 0.86 })
  addGlow(g, 136, 66 + bob, 34, '#ff2a40', 0.75 + 0.15 * sin(6 * T))
  lily(g, 136, 66 + bob, 12, 0.4 * T, RED, PINK)
  Kit.corners(g, 0.5)
}

/**
 * The names must be those of the beats below, since each beat finds its painter by name.
 */
const fytryBeats = { lily: lilyClose, hall, baton, lines, face, seats, pose }

// The pose is added apart from the others as a bare name and length, for it has no sounds. The
// `sets` are the four meshes that hall and seats draw, so a mesh added to either belongs in this
// list too.
addConveneScene('fytry', {
  beats: [
    ...scene({
      lily: '0.8: 0.05 glint',
      hall: '0.9: 0.05 rumble',
      baton: '0.9: 0.05 swing',
      lines: '0.8: 0 break',
      face: '0.9: 0.05 glint, 0.85 whoosh',
      seats: '1: 0.9 star5',
    }),
    ['pose', 1.1],
  ],
  quote: 'Фитри, дирижёр. Оркестр вышел на минуту, а вы уже сидите на месте альта.',
  paint: fytryBeats,
  sets: [stageMesh, hallMesh, seatsMesh, doorMesh],
})
