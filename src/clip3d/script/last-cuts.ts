// The clip's second half: under water, the march, the frogs, the sky, and what the frogs do next.

import { lerp } from '../../core/math.ts'
import { standY } from '../cast/pose.ts'
import { ease, PI, S, wobble } from '../kit.ts'
import type { CastEntry, CastId, CastPose } from '../types.ts'
import type { Cut } from './cut.ts'
import { ENVS } from './light.ts'
import { at, blinkAt, hop, walkLegs } from './poses.ts'
import { VOICE } from './voice.ts'

/** Grorax with the cat before her. */
const CAT_IN_ARMS: CastPose = {
  hL: [0.06, -0.06, 0.17],
  eL: [0.4, -0.3, -0.4],
  hR: [-0.05, -0.08, 0.17],
  eR: [-0.4, -0.3, -0.4],
  holdCat: { off: [0, -0.03, 0.14], scale: 1, head: [0.1, 0, 0] },
}

/** The tadpole swims under water. */
const dive: Cut = (_, since) => ({
  set: 'water',
  env: ENVS.water,
  camera: { eye: [0, 0.7, 0.9], at: [0, -0.2, -0.05], fov: 40 },
  tadpole: {
    pos: [0.08, -0.12 + 0.008 * S(1.4 * since), 0],
    yaw: -PI / 2 + 0.1,
    pitch: 0.05,
    scale: 1.25,
    tint: [1.4, 1.36, 1.5],
    wag: 0.25 * S(2.2 * since),
    lift: 0.75,
    swim: true,
  },
})

/**
 * Ankles and knee poles are points of the world, so a `yaw` or `roll` in `extra` turns the body
 * while the feet stay planted; only `x` and `z` place them. For Grorax at -0.45, -0.42 the left
 * ankle rests at [-0.35, 0.07, -0.27]. `extra` is spread last and replaces whole fields: a new
 * `nk` must bring all three angles, and whatever is left out keeps the value given here.
 */
const kneel = (who: CastId, x: number, z: number, extra: CastPose): CastEntry => ({
  who,
  pose: {
    pos: [x, standY(who) - 0.32, z],
    yaw: 0,
    lean: 0.35,
    sp: [0.12, 0, 0],
    nk: [-0.05, 0, 0],
    eyes: 'open',
    mouth: 'flat',
    gaze: [0, 0.4],
    fLw: [x + 0.1, 0.07, z + 0.15],
    fRw: [x - 0.1, 0.07, z + 0.15],
    kLw: [x + 0.1, 0.6, z + 0.7],
    kRw: [x - 0.1, 0.6, z + 0.7],
    hL: [0.12, -0.32, 0.25],
    eL: [0.4, 0, -0.5],
    hR: [-0.12, -0.32, 0.25],
    eR: [-0.4, 0, -0.5],
    ...extra,
  },
})

/** What the tadpole sees from the water: four faces. */
const lookedAt: Cut = (_, since) => ({
  set: 'bathLookup',
  env: ENVS.bath,
  camera: { eye: [0.12, 0.62, 0.62], at: [0.12, 1.02, -0.4], fov: 52 },
  cast: [
    kneel('grorax', -0.45, -0.42, {
      yaw: 0.25,
      roll: -0.1,
      nk: [-0.05, 0.1, -0.12],
      eyes: 'half',
      mouth: 'pout',
      holdCat: { off: [0.02, -0.12, 0.2], pitch: -0.4, scale: 1.25, head: [0.5, 0, 0] },
    }),
    kneel('zibek', -0.1, -0.62, {
      yaw: 0.1,
      nk: [-0.02, 0, 0.05],
      eyes: blinkAt(since, [2.6]) ? 'shut' : 'open',
      mouth: 'o',
      gaze: [0, 0.5],
      hL: [0.12, -0.2, 0.3],
      hR: [-0.12, -0.2, 0.3],
    }),
    kneel('pugrigre', 0.36, -0.45, { yaw: -0.15, roll: 0.06, nk: [0, -0.08, 0.15], eyes: 'half' }),
    at('rageplo', 0.78, -0.8, {
      yaw: -0.35,
      lean: 0.2,
      sp: [0.12, 0, 0],
      nk: [0.02, 0.1, 0.05],
      eyes: 'worry',
      mouth: 'pout',
      gaze: [0, 0.5],
      hR: [-0.15, -0.15, 0.15],
      eR: [-0.5, 0, -0.5],
      hL: [0.15, -0.15, 0.15],
      eL: [0.5, 0, -0.5],
    }),
  ],
})

/** The four walk in single file, Pugrigre ahead. */
const march: Cut = (_, since) => {
  // Nobody really moves forward: `x` and `z` stay fixed for the whole cut, and time enters only
  // through the phase. `walkLegs` comes before `extra`, so an `extra` with hands or feet would
  // replace the walking ones.
  const walker = (who: CastId, x: number, z: number, offset: number, extra: CastPose = {}): CastEntry => {
    // One full cycle of the legs a second. The offsets below lie a quarter cycle apart, so the
    // four don't step in unison.
    const phase = 2 * PI * since + offset
    return {
      who,
      pose: {
        pos: [x, standY(who, 0.985) + 0.012 * Math.abs(S(phase)), z],
        yaw: PI / 2,
        eyes: 'open',
        mouth: 'smile',
        ...walkLegs(who, phase),
        ...extra,
      },
    }
  }
  // A bounce lasts 0.8 s. At 0 s `land` is 1, which squashes the tadpole to 0.88 on the ground; at
  // 0.4 s `h` is 1 and `land` 0, so it is at its full height of 0.08, unsquashed, with a `lift` of
  // 1.1.
  const { h, land } = hop(since / 0.8)
  // The camera and everybody's `x` stand still, so the sense of travel comes from `grassScroll`,
  // which grows by 0.35 a second. Another walking speed has to be matched there as well as in the
  // phases.
  return {
    set: 'meadow',
    env: ENVS.meadow,
    world: { grassScroll: [0.35 * since, 0] },
    camera: { eye: [0.35, 0.35, 4.6], at: [0.35, 1, 0], fov: 34 },
    cast: [
      walker('rageplo', 0, 0, 0),
      walker('grorax', 0.42, 0.05, PI / 2, { hat: true, cloak: true }),
      walker('zibek', 0.86, 0, PI),
      walker('pugrigre', 1.3, 0.04, (3 * PI) / 2),
    ],
    tolim: { pos: [-0.42, 0, 0.12], yaw: PI / 2, scale: 1, walk: true, phase: 4.2 * PI * since, ground: 0 },
    tadpole: {
      pos: [-0.88, 0.08 * h, 0.1],
      yaw: PI / 2,
      scale: 0.85,
      squash: 1 - 0.12 * land,
      lift: 0.8 + 0.3 * h,
      ground: 0,
    },
  }
}

/** The tadpole lies in a bowl beside the cat. */
const bowl: Cut = (_, since) => ({
  set: 'bowl',
  env: ENVS.meadow,
  world: { bowl: [-0.18, 0, 0.04] },
  camera: { eye: [0.02, 0.85, 0.8], at: [0.02, 0.02, -0.08], fov: 38 },
  tolim: { pos: [0.34, 0, -0.12], yaw: -0.5, scale: 1.25, ground: 0, head: [-0.45, 0.15, 0] },
  tadpole: {
    pos: [-0.17, 0.06, 0.06],
    yaw: 0.75,
    pitch: 0.1,
    roll: -0.25,
    scale: 1.05,
    wag: 0.5 + 0.15 * S(3 * since),
    lift: -0.3,
  },
})

/** The tadpole between two frogs as large as houses. */
const frogs: Cut = (_, since) => {
  // Bounces of 0.62 s, quicker than in the march. The squash fades over the first 12% of each and
  // returns over the last 8%.
  const { h, land } = hop(since / 0.62)
  // The tadpole hops on the spot, at the middle between the frogs: -0.35 is halfway from -1.75 to
  // 1.05. It also stands 0.4 nearer to the camera than they do.
  return {
    set: 'field',
    env: ENVS.meadow,
    camera: { eye: [0, 2.3, 10.5], at: [0, 0.9, -1.5], fov: 34 },
    tadpole: {
      pos: [-0.35, 0.12 * h, -1],
      yaw: PI / 2 - 0.4,
      scale: 0.9,
      squash: 1 - 0.12 * land,
      lift: 0.8,
      ground: 0,
    },
    toads: [
      { kind: 'pink', pos: [-1.75, 0, -1.4], yaw: 0.08, scale: 2.4, ground: 0 },
      { kind: 'green', pos: [1.05, 0, -1.4], yaw: -0.1, scale: 2.45, ground: 0 },
    ],
  }
}

/** The four wave. */
const waving: Cut = (_, since) => {
  // Moves Pugrigre's hand and wrist only.
  const w = S(6 * since)
  // Shared by Rageplo and Zibek. The other rate and the head start of 1 keep their hands from
  // simply copying Pugrigre's.
  const v = S(5.2 * since + 1)
  // Only right arms are given here, so the left ones keep hanging as `at` sets them. Grorax is the
  // exception: `CAT_IN_ARMS` fills both her hands with the cat, and she takes neither `w` nor `v`.
  return {
    set: 'sky',
    env: ENVS.sky,
    camera: { eye: [0.05, 0.85, 1.95], at: [0.05, 1.3, 0], fov: 42 },
    cast: [
      at('rageplo', -0.62, 0, {
        yaw: 0.22,
        mouth: 'open',
        nk: [-0.1, 0.1, 0.05],
        hR: [-0.32, -0.02 + 0.02 * v, 0.18],
        eR: [-0.5, -0.3, 0.2],
        wR: [0, 0, 0.3 + 0.25 * v],
      }),
      at('pugrigre', -0.22, -0.05, {
        yaw: 0.05,
        mouth: 'happy',
        nk: [-0.15, 0, 0],
        hR: [-0.3 + 0.06 * w, 0.62, 0],
        eR: [-0.5, 0.1, -0.2],
        wR: [0, 0, 0.3 * w],
      }),
      at('grorax', 0.18, 0.05, { yaw: -0.05, hat: true, cloak: true, nk: [-0.08, 0, 0], ...CAT_IN_ARMS }),
      at('zibek', 0.84, 0, {
        yaw: -0.18,
        mouth: 'happy',
        nk: [-0.12, -0.05, 0],
        hR: [-0.32 + 0.05 * v, 0.6, 0.02],
        eR: [-0.5, 0.1, -0.2],
        wR: [0, 0, 0.3 * v],
      }),
    ],
  }
}

/** Pugrigre points ahead and talks, then laughs with Rageplo. */
const talk: Cut = (t, since) => {
  // `VOICE` is read at the clip's time, not the cut's, because the song runs on across cuts. The
  // limit of 4.6 s is the moment when `turn` is complete.
  const talking = VOICE(t) > 0.35 && since < 4.6
  // Up from 0.6 to 1 s, held, and down again from 2.2 to 2.6 s. The product needs `ease` to stay
  // at 0 below 0 and at 1 above 1: at the start of the cut the first input is -1.5, and at 5 s the
  // second is 7.
  const point = ease((since - 0.6) / 0.4) * (1 - ease((since - 2.2) / 0.4))
  // Runs from 4.1 to 4.6 s and drives Pugrigre's body and head together with Grorax's head and
  // gaze, so that they move as one.
  const turn = ease((since - 4.1) / 0.5)
  // Waits until the turn is well under way; at 4.35 s `turn` is 0.5 and the laugh has begun.
  const laughing = turn > 0.3
  // Pugrigre's mouth is 'happy' from 0.4 to 2 s whatever the voice does; after that the voice
  // decides, until the laugh holds it. Grorax's second blink starts at 4.1 s, together with the
  // turn, and hides the change of gaze.
  return {
    set: 'sky',
    env: ENVS.sky,
    camera: { eye: [0.08, 1.38, 1.15], at: [0.08, 1.3, 0], fov: 49 },
    cast: [
      at('rageplo', -0.68, -0.05, { yaw: 0.2 }),
      at('pugrigre', -0.12, 0, {
        yaw: 0.1 - 0.15 * turn,
        nk: [-0.05 + 0.05 * turn, -0.35 * turn, -0.1 * turn],
        eyes: laughing ? 'shut' : 'open',
        mouth: laughing || talking || (since > 0.4 && since < 2) ? 'happy' : 'smile',
        hL: [lerp(0.19, 0.12, point), lerp(-0.25, 0.12, point), lerp(0.03, 0.2, point)],
        eL: [0.4, -0.4, -0.6],
      }),
      at('grorax', 0.3, 0.02, {
        yaw: -0.08 + 0.1 * turn,
        nk: [0.04, 0.45 * turn, 0.04],
        eyes: blinkAt(since, [1.6, 4.1]) ? 'shut' : 'open',
        hat: true,
        cloak: true,
        gaze: [lerp(-0.2, -0.8, turn), 0],
        ...CAT_IN_ARMS,
      }),
      at('zibek', 0.78, -0.05, { yaw: -0.25, mouth: 'happy', hR: [-0.25, 0.58, 0.05], eR: [-0.6, 0.3, -0.1] }),
    ],
  }
}

/** Zibek screams. */
const scream: Cut = (t) => {
  // Taken from the clip's time, so the shaking doesn't start afresh with the cut.
  const [x, y] = wobble(3 * t, 0.004, 19)
  // The pose is constant: all movement comes from the eye of the camera, which shakes while `at`
  // stays on the face. The slanted `up` tilts the picture by about 7 degrees.
  return {
    set: 'sky',
    env: ENVS.sky,
    camera: { eye: [-0.07 + x, 1.36 + y, 0.42], at: [-0.15, 1.32, 0], up: [-0.12, 0.99, 0], fov: 32 },
    cast: [at('zibek', 0, 0, { yaw: -0.35, nk: [0.05, -0.1, 0.12], eyes: 'terror', mouth: 'scream' })],
  }
}

/** A frog has caught Zibek with its tongue; the others run. */
const caught: Cut = (_, since) => {
  // Added to one hand and foot and taken from the other, so the limbs thrash against each other.
  const flail = 0.1 * S(9 * since)
  // Shared by Zibek's pelvis and the pink frog's left hand, which keeps that hand 0.25 beside him
  // in `x` while he swings.
  const sway = 0.03 * S(3 * since)
  // Unlike the walkers of the march, these cover ground: in 2 s Rageplo gets from 4.6, -4.4 to
  // 5.8, -5. The feet from `walkLegs` are in the body's frame and therefore travel along.
  const runner = (who: CastId, x: number, z: number, offset: number, extra: CastPose = {}): CastEntry => {
    const phase = 2.6 * PI * since + offset
    return {
      who,
      pose: {
        pos: [x + 0.6 * since, standY(who, 0.97) + 0.04 * Math.abs(S(phase)), z - 0.3 * since],
        yaw: 2.2,
        lean: 0.25,
        eyes: 'shock',
        mouth: 'open',
        ...walkLegs(who, phase, 0.34),
        ...extra,
      },
    }
  }
  // Zibek hangs head down, so his pose is written out with `up` and `fwd` instead of coming from
  // `at`, which would add standing legs. The green frog's tongue finds him by name and needs his
  // entry in `cast`.
  return {
    set: 'field',
    env: ENVS.meadow,
    camera: { eye: [-0.2, 0.8, 3.4], at: [0, 1.25, -0.5], up: [0.3, 0.95, 0], fov: 50 },
    cast: [
      {
        who: 'zibek',
        pose: {
          pos: [1.55 + sway, 2.05, -0.7],
          up: [0.1, -0.99, 0.05],
          fwd: [-0.2, 0, 1],
          eyes: 'terror',
          mouth: 'scream',
          hL: [0.3, 0.15 + flail, 0.1],
          eL: [0.5, 0, 0],
          hR: [-0.3, 0.15 - flail, 0.1],
          eR: [-0.5, 0, 0],
          fL: [0.1, -0.72, 0.1 + flail],
          kL: [0, 0, 1],
          fR: [-0.1, -0.7, 0.2 - flail],
          kR: [0, 0, 1],
        },
      },
      runner('rageplo', 4.6, -4.4, 0),
      runner('grorax', 5.3, -4.8, 1.2, { hat: true, cloak: true }),
      runner('pugrigre', 6, -5.2, 2.4),
    ],
    tadpole: { pos: [1.05, 0, 1.45], yaw: 0.72 * PI, scale: 1.2, lift: 1.1, wag: 0.4 * S(4 * since), ground: 0 },
    toads: [
      {
        kind: 'green',
        pos: [-1.75, 1.35, -0.65],
        yaw: PI / 2 - 0.1,
        pitch: 1.05,
        roll: 0.15,
        scale: 1.3,
        arms: [
          [0.35, 0.5, 0.65],
          [-0.3, 0.6, 0.7],
        ],
        legs: [
          [
            [0.55, -0.1, -0.7],
            [0.75, -0.45, -1.35],
          ],
          [
            [-0.45, 0, -0.75],
            [-0.55, -0.4, -1.4],
          ],
        ],
        tongueAt: { who: 'zibek', off: [0, -0.3, 0] },
        tongueBow: [0, 0.35, 0],
      },
      {
        kind: 'pink',
        pos: [-0.25, 0, 1.55],
        yaw: PI + 0.6,
        pitch: -0.3,
        scale: 1,
        armsW: [
          [1.3 + sway, 1.45, -0.3],
          [0.45, 0.6, 1.1],
        ],
        ground: 0,
      },
    ],
  }
}

/**
 * The order is the timetable: `stage` appends these to `FIRST_CUTS` and picks by the index of the
 * start in `CUTS`. A start without a cut would make `stage` throw, and a cut without a start would
 * never show.
 */
export const LAST_CUTS = [dive, lookedAt, march, bowl, frogs, waving, talk, scream, caught]
