// The conductor's two shots: he walks to the door, and it opens in the light of the best result.
import * as R3 from '../../art/raster/r3.ts'
import * as Hidreskan from '../../art/train/hidreskan.ts'
import { eOut, hx, lerp, seg, sm } from '../../cine/kit.ts'
import { blend, paled, scaled } from './light.ts'
import { DOOR_AT, drawDoor, type FilmCast, type Keys, keys, platDraw, platLight, ray } from './warp-kit.ts'

/**
 * Computes two consecutive shots from the time within each, keeping no state between frames. The
 * walking shot takes its pose from `walkState`; the door shot gets pose and camera together from
 * `doorPlan`, because the camera may have to follow the pose. Both go through `conductor`, whose
 * returned lamp position the door shot then lights up. The walk's camera ends almost where the
 * door's camera keys begin, so a change in one end needs the same change in the other.
 */
const { M } = R3
const { sin, cos, PI } = Math

type Pose = Hidreskan.MascotPose & { readonly x: number; readonly y: number; readonly z: number }

const SHADOW = R3.built((m) => R3.cyl(m, 0, 0, 0, 0.27, 0.27, 0.012, 12, '#000000', { bottom: false }))

/** The conductor and his shadow; tells where his lamp is. */
function conductor(R: R3.Raster, pose: Pose): R3.Vec3 {
  // The shadow stays on the floor and fades with his height: opacity 0.4 when he stands, 0.2 at y
  // = 0.75, nothing from 1.5 up.
  R.draw(SHADOW, M.t(pose.x, 0, pose.z), { mode: 'alpha', lit: false, alpha: 0.4 * (1 - seg(pose.y, 0, 1.5)) })
  return Hidreskan.draw(R, pose).lamp
}

/**
 * The squared term makes him slow down as he nears x = 0: he starts at -1.8 and at t = 0.8 has
 * just 0.45 left. `go` fades legs, arms, ears and bobbing out between 1.35 and 1.6, so his gait
 * has died away when he stops. The quarter turn begins at 1.45 and overlaps the last step.
 */
function walkState(t: number): Pose {
  const step = 12 * t
  const go = 1 - seg(t, 1.35, 1.6)
  return {
    x: -1.8 * (1 - seg(t, 0, 1.6)) ** 2,
    y: 0,
    z: 0.8,
    leg: 0.5 * sin(step) * go,
    bob: 0.03 * Math.abs(sin(step)) * go,
    armSwing: 0.35 * sin(step) * go,
    ear: 0.08 * sin(step - 0.6) * go,
    tilt: 0.04,
    yaw: (PI / 2) * (1 - sm(seg(t, 1.45, 1.95))),
  }
}

export function shotWalk(R: R3.Raster, t: number, film: FilmCast): void {
  const pose = walkState(t)
  // Until 1.45 the camera keeps pace with his x; then it eases to a fixed view by t = 2. `blend`
  // mixes points here just as it mixes colours elsewhere.
  const k = sm(seg(t, 1.45, 2))
  R.look(blend([pose.x + 0.6, 0.2, 1.8], [0, 0.5, 2.3], k), blend([pose.x + 0.05, 0.3, 0.8], [0, 1, 0.5], k), 55)
  platLight(R, film, 0)
  platDraw(R, -DOOR_AT)
  drawDoor(R, film, 0, 0, 0)
  conductor(R, pose)
}

/** The camera: a time, its eye and what it looks at. */
const WELCOME: Keys = [
  [0, 0, 0.52, 2.3, 0, 1, 0.5],
  [0.5, 0, 0.46, 2.1, 0, 1.02, 0.55],
  [1, 0, 0.44, 1.95, 0, 1.08, 0.6],
  [1.45, 0, 0.82, 1.52, 0, 1.13, 0.92],
  [2, 0.9, 1.05, 1.85, 0.15, 1.18, -0.22],
  [3.4, 0.72, 1.05, 1.45, 0.08, 1.2, -0.22],
]
/**
 * The first two keys are shared with `WELCOME`, so both versions look the same up to t = 0.5, and
 * the five-star leap is not given away.
 */
const LEAP: Keys = [
  ...WELCOME.slice(0, 2),
  [0.75, 0, 0.36, 2, 0, 0.95, 0.6],
  [1.8, 0.3, 0.95, 2.2, 0.05, 1.12, -0.2],
  [3.4, 0.2, 1, 1.6, 0.02, 1.2, -0.22],
]

/** He spreads his arms; for five stars he crouches and leaps out of the picture, and the camera looks after him. */
function doorPlan(t: number, five: boolean): { pose: Pose; camera: number[] } {
  const spread = sm(seg(t, 0.5, 0.85))
  if (!five) {
    const arms = { armPitch: lerp(-1.9, -0.35, spread), armYaw: 0.78 * (1 - spread), armRoll: 1.3 * spread }
    const head = { ear: 1.25 * eOut(seg(t, 0.52, 0.9)), happy: t >= 0.62, tilt: lerp(0.06, -0.12, spread) }
    return { pose: { x: 0, y: 0, z: 0.8, bob: 0.006 * sin(3 * t), ...arms, ...head }, camera: keys(t, WELCOME) }
  }
  const crouch = sm(seg(t, 0.5, 0.72))
  // The leap starts at 0.72, the moment the crouch is complete, so the squash goes on from 0.8
  // without a jerk. After 1.3 the eased rise is over and a steady 4 units a second takes him on:
  // at t = 2.2 he is at 2.4 + 4 * 0.9 = 6.
  const jump = eOut(seg(t, 0.72, 1.3))
  const pose: Pose = {
    x: 0,
    y: 2.4 * jump + 4 * Math.max(0, t - 1.3),
    z: lerp(0.8, 1.75, jump),
    sq: lerp(lerp(1, 0.8, crouch), lerp(1.15, 1, jump), jump),
    armPitch: lerp(-1.9, -2.9, jump),
    armYaw: 0.78 * (1 - jump),
    armRoll: 0.9 * jump,
    ear: lerp(-0.6 * crouch, 1.1, jump),
    happy: t >= 0.72,
    tilt: -0.25 * jump,
    pitch: 0.85 * jump,
  }
  // `follow` is a weight between the keyed camera and one that looks at him. It rises from 0.72 to
  // 0.95, holds until 1.25 and is back to 0 at 1.8, in time for the opening door. `after` must
  // keep the order of `Keys` without the time: eye, then target.
  const follow = sm(seg(t, 0.72, 0.95)) * (1 - sm(seg(t, 1.25, 1.8)))
  const after = [0, 0.3, 2.5, pose.x, pose.y + 0.8, pose.z]
  return { pose, camera: keys(t, LEAP).map((value, i) => lerp(value, after[i], follow)) }
}

/** By the best rarity. */
const PUFFS: Readonly<Record<number, number>> = { 3: 18, 4: 26, 5: 34 }
/**
 * Both tables are indexed by the best rarity. For one outside 3 to 5 the lookup is undefined, and
 * the loops that use it do not run.
 */
const RAYS: Readonly<Record<number, number>> = { 3: 10, 4: 13, 5: 16 }

function steam(R: R3.Raster, t: number, { five, best, col }: FilmCast, height: number): void {
  const tone = blend(five ? [255, 236, 200] : [236, 240, 250], col, 0.18)
  for (let i = 0; i < PUFFS[best]; i++) {
    // Puffs begin with the leap for five stars and as the arms start to spread otherwise, each
    // with its own delay. At 2.2 the opacity has reached 0, so skipping older ones makes no
    // visible jump.
    const age = t - (five ? 0.72 : 0.52) - 0.3 * hx(i, 31, 1)
    if (age < 0 || age > 2.2) continue
    const k = eOut(age / 1.6)
    const x = (i % 2 ? 1 : -1) * (0.25 + k * (0.7 + 1.6 * hx(i, 31, 2)))
    // His height lifts the steam too, but is capped at 2.4: he keeps climbing out of the picture
    // while the steam gains at most 0.72.
    const y = 0.25 + 0.7 * hx(i, 31, 3) + k * (0.2 + 0.5 * hx(i, 31, 4)) + 0.3 * Math.min(height, 2.4)
    const z = 0.75 + 0.6 * (hx(i, 31, 5) - 0.3)
    R.glow([x, y, z], 0.16 + 0.5 * k, tone, { shape: 'puff', mode: 'alpha', a: 0.55 * (1 - age / 2.2) })
  }
}

function doorRays(R: R3.Raster, t: number, { best, col }: FilmCast, open: number): void {
  const k = seg(t, 1.95, 2.6)
  const centre: R3.Vec3 = [0, 1.35, -0.3]
  const n = RAYS[best]
  for (let i = 0; i < n; i++) {
    const angle = (2 * PI * i) / n + 0.4 * hx(i, 37, 1) + 0.25 * t
    const length = (1.4 + 2.6 * hx(i, 37, 2)) * k
    const end: R3.Vec3 = [length * cos(angle), 1.35 + 0.8 * length * sin(angle), 0.1]
    ray(R, centre, end, 6 + 14 * hx(i, 37, 3), paled(col, 0.6), scaled(col, 0.15), 0.5 * k)
  }
  R.glow(centre, 0.6 + 1.4 * k, paled(col, 0.35), { a: 0.6 * k, depth: false })
  for (let i = 0; i < 20; i++) {
    // The remainder sends each spark round again from the bottom. It fades as it climbs, so it is
    // invisible when it jumps back.
    const phase = (t * (0.5 + hx(i, 41, 1)) + hx(i, 41, 2)) % 1
    const at: R3.Vec3 = [1.6 * hx(i, 41, 3) - 0.8, 0.4 + 2 * phase, 0.2 + 0.8 * hx(i, 41, 4)]
    R.glow(at, 0.05, paled(col, 0.5), { shape: 'star', a: (1 - phase) * open })
  }
}

export function shotDoor(R: R3.Raster, t: number, film: FilmCast): void {
  const { five } = film
  const { pose, camera } = doorPlan(t, five)
  // The glow comes in two steps, 0.55 by t = 0.6 and the rest between 1.2 and 2, which is when the
  // door starts to open. The platform's light then doubles as `open` reaches 1.
  const glow = 0.55 * seg(t, 0, 0.6) + 0.45 * seg(t, 1.2, 2)
  const open = sm(seg(t, 2, 2.45))
  const shake = 0.012 * seg(t, 2.1, 3.4) + (five ? 0.04 * seg(t, 0.72, 0.8) * (1 - seg(t, 0.8, 1.2)) : 0)
  const [x, y, z, atX, atY, atZ] = camera
  platLight(R, film, glow * (1 + open))
  R.look([x + shake * sin(51 * t), y + shake * cos(43 * t), z], [atX, atY, atZ], 56)
  platDraw(R, -DOOR_AT)
  drawDoor(R, film, glow, open, 0)
  // By 2.2 the leaping conductor is far above the picture, so he and his lamp are dropped; without
  // a leap he stays to the end.
  if (!five || t < 2.2) {
    const lamp = conductor(R, pose)
    R.glow(lamp, 0.07, '#fff6d0')
    R.glow(lamp, 0.22 + (five ? 0 : 0.3 * seg(t, 1, 1.45)), '#ffe8a0', { a: 0.55, depth: false })
  }
  steam(R, t, film, pose.y)
  if (t > 1.9) doorRays(R, t, film, open)
}
