// The six shots of the train's film. Each is a function of its own time, so the film can begin or jump anywhere.
import * as R3 from '../../art/raster/r3.ts'
import { eOut, hx, lerp, seg, sm } from '../../cine/kit.ts'
import { blend, scaled } from './light.ts'
import { shotDoor, shotWalk } from './platform-shots.ts'
import * as WarpKit from './warp-kit.ts'

/**
 * Turns a time and the film's cast into one frame of a shot, with nothing remembered from the
 * frame before. Each shot sets its light and camera and then draws; `SHOT_FN` is the way in,
 * picking the function by name. Positions of moving things are small functions of time (`tipAt`,
 * `carAt`), because sparks need to know where the train was when they were born as well as where
 * it is now. The random-looking scatter comes from `hx` with an index and a seed, so particles
 * need no stored list.
 */
const { M } = R3
const { sin, cos, PI } = Math
const WHITE = '#ffffff'

const passOf = ({ standard }: WarpKit.FilmCast): R3.Mesh => (standard ? WarpKit.mod().standardTicket : WarpKit.mod().ticket)

/** The pass hovers over the machine and slides into its slot. */
function shotTicket(R: R3.Raster, t: number, film: WarpKit.FilmCast): void {
  const slot = { p: [0, 0.3, -1.05], c: [0.35, 0.95, 1.25], r: 2.4 + t } as const
  R.light({ amb: [0.5, 0.46, 0.4], dir: [0.1, 1, 0.5], sun: [0.55, 0.5, 0.42], pts: [slot] })
  const k = sm(t / 1.4)
  R.look([0, lerp(0.62, 0.3, k), lerp(2.3, 0.45, k)], [0, lerp(0.24, 0.15, k), -1.2], 54)
  R.clear('#140e08', '#2a1e10')
  R.draw(WarpKit.mod().console, M.id())
  if (t < 1) {
    // The hovering sway dies out by 0.8, while the slide lasts until 0.95, so the pass enters the
    // slot steadily. From t = 1 it is no longer drawn, and the blue glow, already growing since
    // 0.8, covers its disappearance.
    const hover = 1 - sm(seg(t, 0.35, 0.8))
    const e = sm(seg(t, 0.35, 0.95))
    const y = lerp(0.34, 0.03, e) + 0.02 * sin(5 * t) * hover
    const z = lerp(0.7, -1.18, e)
    R.draw(passOf(film), M.of(M.t(0, y, z), M.rx(lerp(1.2, -0.08, e)), M.rz(0.1 * sin(3 * t) * hover)))
    for (let i = 0; i < 6; i++) {
      const angle = 2 * t + 1.05 * i
      const a = hover * (0.5 + 0.5 * sin(9 * t + i))
      R.glow([0.4 * cos(angle), y + 0.15 * sin(angle), z + 0.1], 0.05, '#ffecb0', { shape: 'star', a })
    }
  }
  const lit = seg(t, 0.8, 1.35)
  R.glow([0, 0.14, -1.2], 0.3 + 2.8 * lit, '#50d0ff', { a: 0.35 + 0.9 * lit, depth: false })
  R.glow([0, 0.14, -1.2], 0.1 + 0.7 * lit, WHITE, { a: 0.6 + lit, depth: false })
  for (let i = 0; i < 16; i++) {
    // Each sparkle climbs, fades and starts over at its own rate; `lit` brightens them all once
    // the pass is in.
    const phase = (t * (0.6 + hx(i, 2, 2)) + hx(i, 2, 3)) % 1
    R.glow([2.8 * hx(i, 2, 1) - 1.4, 0.05 + 0.5 * phase, -1.15], 0.05, '#c8f8ff', { shape: 'star', a: (1 - phase) * (0.4 + lit) })
  }
}

const STAR: R3.Vec3 = [0.25, 0.9, -70]
/**
 * Each key is a time followed by the pass's x, y and z; the last one carries it off to the left,
 * close to the camera.
 */
const TUMBLE: WarpKit.Keys = [
  [0, 0.05, -0.05, -1.7],
  [1.1, 0.55, -0.12, -4.2],
  [1.9, 0.95, 0.25, -3.4],
  [2.6, -1.6, 1.3, -0.4],
]
const PRISM: readonly R3.Rgb[] = [
  [255, 70, 90],
  [90, 255, 130],
  [90, 130, 255],
]

function lightTunnel(R: R3.Raster, t: number): void {
  // `travelled` is the integral of `speed`, so distance and streak length agree while the flight
  // slows from 30 to 10 at t = 3. Change one and the other must follow; past t = 4.5 the speed
  // would turn negative.
  const travelled = 30 * t - (10 / 3) * t * t
  const speed = 30 - 6.67 * t
  for (let i = 0; i < 230; i++) {
    const k = 0.8 + 0.5 * hx(i, 13, 3)
    // The remainder wraps each streak over a depth of 60, so it comes back at the far end after
    // passing the eye at z = 0. Those nearer than 0.3 are skipped.
    const z = -60 + ((60 * hx(i, 13, 4) + travelled * k) % 60)
    if (z > -0.3) continue
    const angle = 2 * PI * hx(i, 13, 1)
    const r = 0.8 + 6.5 * hx(i, 13, 2)
    const [x, y] = [r * cos(angle), r * sin(angle)]
    const near = Math.min(1, (z + 60) / 50)
    const col = scaled(blend([200, 240, 255], [110, 180, 255], hx(i, 13, 5)), 0.3 + 0.7 * near)
    // The tail points away from the eye, where the streak came from, and shortens with the speed:
    // 3.6 * k at the start, about 1.2 * k at t = 3.
    R.streak([x, y, z], [x, y, z - speed * 0.12 * k], 1 + 1.5 * near, col, [8, 20, 60], { depth: false })
  }
}

/** Down a tunnel of light toward a star, out of which the train comes. */
function shotTunnel(R: R3.Raster, t: number, film: WarpKit.FilmCast): void {
  R.light({ amb: [0.45, 0.5, 0.7], dir: [0, 0.4, 1], sun: [0.7, 0.8, 1] })
  R.look([0, 0, 0], [0.15 * sin(1.3 * t), 0.1, -10], 62, 0.06 * sin(0.7 * t))
  R.clear('#040a1c', '#06122c', '#0c2a58')
  R.stars(90, 11, 0.7)
  const pulse = 1 + 0.08 * sin(9 * t)
  R.glow(STAR, 22 * pulse, '#2858d0', { a: 0.7, depth: false })
  R.glow(STAR, 7, '#b8e0ff', { depth: false })
  R.glow(STAR, 13 * pulse, WHITE, { shape: 'star', a: 0.9, depth: false })
  R.glow(STAR, 40, '#102868', { a: 0.5, depth: false })
  lightTunnel(R, t)
  if (t >= 1) {
    const f = seg(t, 1, 2.9)
    // The power keeps the train distant for long and then rushes it at the viewer: halfway, at f =
    // 0.5, its tip has come just from -62 to about -50.9.
    const tip = lerp(-62, -3.4, f ** 2.4)
    WarpKit.trainAt(R, tip, -1.25)
    R.glow([0, 0, tip - 0.35], 0.9 + 1.2 * f, '#fff0c8', { a: 0.9, depth: false })
    R.glow([0, 0, tip - 0.35], 1.2, WHITE, { shape: 'star', a: 0.8 * f, depth: false })
  }
  const [x, y, z] = WarpKit.keys(t, TUMBLE)
  R.draw(passOf(film), M.of(M.t(x, y, z), M.rx(4.1 * t), M.ry(2.3 * t + 0.4), M.rz(1.7 * t), M.s(1.3)))
  const ring = seg(t, 0.2, 0.6) * (1 - seg(t, 0.9, 1.4))
  const star = R.project(STAR)
  // The projection can yield no point, so it is checked before use. This return also ends the
  // shot, so anything drawn regardless of the rings has to go above it.
  if (ring <= 0 || !star) return
  // Three rings in red, green and blue, with radii 128, 135 and 142, give a fringe like split
  // light. Their centre lies 0.3 of the way from the star to the middle of the screen.
  for (const [i, col] of PRISM.entries()) {
    R.flat(lerp(star[0], R.cx, 0.3), lerp(star[1], R.cy, 0.3), 128 + 7 * i, col, { shape: 'ring', a: 0.16 * ring })
  }
}

/** Low beside the track, while the train races past. */
function shotFlyby(R: R3.Raster, t: number): void {
  R.light({ amb: [0.42, 0.46, 0.62], dir: [0.7, 0.5, 0.5], sun: [0.95, 0.9, 0.78] })
  const shake = 0.03 * (1 - seg(t, 0.4, 1.5))
  R.look([2.45 + shake * sin(47 * t), -0.35 + shake * cos(39 * t), 4.2], [0.35, 1.3, -8], 64, 0.1)
  WarpKit.spaceBg(R, t, 40)
  // The tip starts at z = -4 and passes the camera, at 4.2, after about 0.32.
  const tipAt = (time: number): number => -4 + 26 * time
  WarpKit.trainAt(R, tipAt(t))
  // The spark's origin is taken from the tip at its birth, not now, so it stays where the wheel
  // struck it while the train moves on.
  const wheel = (i: number, born: number): R3.Vec3 => [1.18, -0.42, tipAt(born) - 2 - 22 * hx(i, 17, 3)]
  const thrown = (i: number): R3.Vec3 => [2 + 6 * hx(i, 17, 4), 0.5 + 2.6 * hx(i, 17, 5), 8 + 14 * hx(i, 17, 6)]
  WarpKit.sparks(R, t, 110, 17, wheel, thrown, 0.35, 1.5, ['#fff0a0', '#ff5010'])
  for (let i = 0; i < 12; i++) {
    const at: R3.Vec3 = [1.3 + 0.4 * hx(i, 19, 1), 1.7 + 0.8 * hx(i, 19, 2), tipAt(t) - 1.2 - 0.9 * i - 0.5 * hx(i, 19, 3)]
    R.glow(at, 0.06, '#80e8ff', { shape: 'star', min: 1.5, a: 0.5 + 0.5 * sin(25 * t + 2 * i) })
  }
}

/**
 * The car starts 8 short of its stop and eases in by 1.3. There it equals the -DOOR_AT that the
 * later platform shots use, so the cut to them shows no jump.
 */
const carAt = (t: number): number => -WarpKit.DOOR_AT - 8 * (1 - eOut(t / 1.3))

/** The train glides in along the platform and stops. */
function shotBrake(R: R3.Raster, t: number, film: WarpKit.FilmCast): void {
  // Not a true speed but the share of the way still to go; it fades the shaking and the streaks
  // together as the train stops.
  const speed = 1 - eOut(t / 1.3)
  const shake = 0.025 * speed
  WarpKit.platLight(R, film, 0)
  R.look([-1.5 + shake * sin(43 * t) + 0.3 * t, 0.26 + shake * cos(37 * t), 2.2], [-2.7 + 0.4 * t, 0.6, -0.3], 56)
  WarpKit.platDraw(R, carAt(t))
  // The door's offset is the car's distance from its stop, from -8 to 0, which keeps the door
  // fixed to the moving car.
  WarpKit.drawDoor(R, film, 0, 0, carAt(t) + WarpKit.DOOR_AT)
  for (let i = 0; speed > 0.05 && i < 16; i++) {
    const [x, y] = [carAt(t) - 9 + 17 * hx(i, 23, 2), 0.45 + 1.9 * hx(i, 23, 1)]
    R.streak([x, y, -0.2], [x - 1.5 - 5 * speed, y, -0.2], 1, scaled([200, 200, 210], 0.5 * speed), [0, 0, 0], { depth: false })
  }
  const wheel = (i: number, born: number): R3.Vec3 => [carAt(born) - 9.5 + 17.5 * hx(i, 29, 3), 0.14, -0.22]
  const thrown = (i: number, born: number): R3.Vec3 => [
    7 * (1 - born / 1.3) ** 2 - 2 * hx(i, 29, 4),
    0.6 + 2.2 * hx(i, 29, 5),
    1.2 + 3.2 * hx(i, 29, 6),
  ]
  WarpKit.sparks(R, t, 90, 29, wheel, thrown, 0.34, 1.3, ['#fff2b0', '#ff6020'])
}

export type ShotName = 'ticket' | 'tunnel' | 'flyby' | 'brake' | 'walk' | 'door'

/**
 * The record type demands an entry for every `ShotName`, so a new name without a function does not
 * compile.
 */
export const SHOT_FN: Readonly<Record<ShotName, (R: R3.Raster, t: number, film: WarpKit.FilmCast) => void>> = {
  ticket: shotTicket,
  tunnel: shotTunnel,
  flyby: shotFlyby,
  brake: shotBrake,
  walk: shotWalk,
  door: shotDoor,
}
