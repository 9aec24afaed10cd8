// The clip's first half: the meadow, the house, the yard and the bath.

import { lerp } from '../../core/math.ts'
import { standY } from '../cast/pose.ts'
import { ease, frac, keys, PI, S } from '../kit.ts'
import type { CastPose, CatHoldSpec } from '../types.ts'
import type { Cut } from './cut.ts'
import { ENVS } from './light.ts'
import { at, blinkAt, hop, slapCycle, tailToFace } from './poses.ts'

/** The arms of a girl who carries the cat before her. */
const CARRYING: CastPose = { hL: [0.06, -0.06, 0.2], eL: [0.3, -0.2, -0.5], hR: [-0.06, -0.08, 0.2], eR: [-0.3, -0.2, -0.5] }
/**
 * Goes with `CARRYING`: the two are used together by Zibek in both cuts at the mansion, so a
 * change here shows in each.
 */
const CARRIED_CAT: CatHoldSpec = { off: [0, -0.02, 0.16], scale: 1.05, head: [0.1, 0, 0] }

/** The cat walks and the tadpole hops over the meadow. */
const stroll: Cut = (t) => {
  // The cat walks on the spot while the grass slides past at 0.12 a second; its step phase gains a
  // full 2 PI in about 0.95 s. The hop's argument grows by 1 every 1.36 s, and its results drive
  // height, pitch, squash and lift together, which keeps them in step.
  const { f, h, land } = hop((t - 0.55) / 1.36)
  return {
    set: 'meadow',
    env: ENVS.meadow,
    world: { grassScroll: [-0.12 * t, 0] },
    camera: { eye: [-0.05, 0.13, 2.3], at: [-0.05, 0.52, 0], fov: 30 },
    tolim: { pos: [-0.69, 0, 0], yaw: -PI / 2, scale: 1.4, walk: true, phase: 2.1 * PI * t, ground: 0, head: [0.08, 0, 0] },
    tadpole: {
      pos: [-0.16, 0.13 * h, 0],
      yaw: -PI / 2 - 0.08,
      pitch: f < 0.5 ? -0.12 * h : 0.18 * h,
      scale: 1.15,
      squash: 1 + 0.06 * h - 0.12 * land,
      lift: 0.75 + 0.35 * h - 0.25 * land,
      wag: 0.25 * S(6 * t),
      ground: 0,
    },
  }
}

/** Pugrigre on the porch thinks, scratches his head and waves. */
const porch: Cut = (t) => {
  // These times are seconds of the whole clip, not of the cut, so they must be shifted by hand if
  // the cut starts at another moment. `done` is timed from 12.15 to 12.5 s and `raise` from 13.45
  // to 13.8 s.
  const done = ease((t - 12.15) / 0.35)
  const raise = ease((t - 13.45) / 0.35)
  // The product fades the scratching in with `done` and out again from 13.45 s. The way out takes
  // 0.3 s, a little less than the raising of the arm that starts at the same moment.
  const scratch = done * (1 - ease((t - 13.45) / 0.3))
  // Scaled by `scratch`, so the hand does not tremble before it gets to the head or after it has
  // left.
  const jitter = 0.012 * S(18 * t) * scratch
  // The swing is counted from 13.8 s, when the argument of `raise` reaches 1, and is scaled by
  // `raise`, so that none of it shows while the arm is still down.
  const wave = 0.03 * S(7 * (t - 13.8)) * raise
  const { f, h, land } = hop((t - 9.5) / 1.18)
  // The left hand is mixed twice: from rest toward the head by `scratch`, and the result toward
  // the wave by `raise`, which wins at 1. Its x is 0.04 at rest, 0.1 at the head and 0.25 when
  // raised, plus the wave. From 12.2 s the eyes are shut by the time test alone, so the blink at
  // 10.9 matters just before that.
  return {
    set: 'porch',
    env: ENVS.porch,
    camera: { eye: [-0.15, 0.4, 1.55], at: [-0.15, 0.42, 0], fov: 36 },
    cast: [
      {
        who: 'pugrigre',
        pose: {
          pos: [-0.55, 0.28, -0.25],
          yaw: 0.08,
          lean: 0.2,
          sp: [0.18, 0.04, 0],
          nk: [lerp(0.18, 0.06, done), lerp(-0.08, 0.04, done), lerp(0.08, -0.04, done) + 0.05 * raise],
          eyes: t > 12.2 || blinkAt(t, [10.9]) ? 'shut' : 'open',
          mouth: raise > 0.5 ? 'smile' : t > 12.2 ? 'pout' : 'shut',
          gaze: [0.2, 0.3],
          fLw: [-0.36, 0.07, 0.1],
          kLw: [-0.15, 1.2, 0.5],
          fRw: [-0.74, 0.07, 0.08],
          kRw: [-0.95, 1.2, 0.5],
          hL: [
            lerp(lerp(0.04, 0.1, scratch), 0.25, raise) + wave,
            lerp(lerp(0.2, 0.48, scratch), 0.38, raise) + jitter,
            lerp(lerp(0.2, 0, scratch), 0.12, raise),
          ],
          eL: [lerp(0.4, 1, raise), lerp(-0.6, -1, raise), lerp(-0.2, -0.1, raise)],
          hRw: [-0.72, 0.42, 0.18],
          eRw: [-0.95, 0.6, -0.3],
        },
      },
    ],
    tolim: { pos: [0.1, 0, 0.12], yaw: -0.5, scale: 0.95, ground: 0, head: [0.1, 0.25, 0] },
    tadpole: {
      pos: [0.39 + 0.04 * S(0.9 * t), 0.12 * h, 0.2],
      yaw: -PI / 2 + 0.25,
      pitch: f < 0.5 ? -0.15 * h : 0.2 * h,
      scale: 0.62,
      squash: 1 - 0.12 * land,
      lift: 0.7 + 0.5 * h,
      ground: 0,
    },
  }
}

/** In the hall, the cat and the tadpole have grown large behind Zibek. */
const hall: Cut = (t) => {
  // Again counted in clip time, from 14.5 s, with a hop every 0.95 s. The growth lies in the
  // scales below: the cat has 1.9 against 0.95 on the porch, the tadpole 1.75 against 0.62.
  const { h, land } = hop((t - 14.5) / 0.95)
  return {
    set: 'hall',
    env: ENVS.hall,
    camera: { eye: [0.7, 1.55, 1.3], at: [-0.2, 0.45, -0.6], fov: 46 },
    cast: [
      at('zibek', 0.68, 0.5, {
        yaw: -0.95,
        sp: [0.12, 0.05, 0],
        nk: [0.32, 0.1, 0],
        eyes: blinkAt(t, [17.4]) ? 'shut' : 'open',
        mouth: 'o',
        gaze: [-0.6, 0.4],
      }),
    ],
    tolim: { pos: [-1.3, 0, -1.4], yaw: 0.55, scale: 1.9, ground: 0, head: [-0.25, 0.1, 0.05] },
    tadpole: {
      pos: [-1.7, 0.02 + 0.3 * h, -0.35],
      yaw: 0.75,
      pitch: -0.1 * h,
      scale: 1.75,
      squash: 1 - 0.14 * land + 0.05 * h,
      lift: 0.35 + 0.3 * h,
      ground: 0,
    },
  }
}

/** Zibek lies on the sofa, and the tadpole bounces on her chest. */
const sofa: Cut = (_, since) => {
  // The bounce and the flinch divide `since` by the same 0.62 s. Change both together, or Zibek
  // will wince out of time with the tadpole.
  const { f, h, land } = hop(since / 0.62)
  // Jumps to 1 as each bounce begins and dies away quickly. It falls below 0.55 after about 0.066
  // of a bounce, so the eyes are shut for some 0.04 s and annoyed for the rest.
  const flinch = Math.exp(-9 * frac(since / 0.62))
  // The tadpole is placed by an offset from Zibek's chest and not by a `pos` of its own. Her hands
  // and feet are given as points of the world, which the rig does not move along with `pos`, `up`
  // or `sp`.
  return {
    set: 'sofa',
    env: ENVS.sofa,
    camera: { eye: [0.1, 0.7, 1.25], at: [0.1, 0.45, 0.1], fov: 42 },
    cast: [
      {
        who: 'zibek',
        pose: {
          pos: [-0.05, 0.22, 0.25],
          up: [-0.5, 0.78, -0.35],
          fwd: [0.1, 0.1, 0.96],
          sp: [-0.1 - 0.04 * flinch, 0, 0.05],
          nk: [0.12 - 0.08 * flinch, -0.25 + 0.08 * flinch, 0.32 - 0.06 * flinch],
          eyes: flinch > 0.55 ? 'shut' : 'annoyed',
          mouth: 'grit',
          fLw: [0.6, 0.12, 0.5],
          kLw: [0.4, 0.9, 0.6],
          fRw: [0.66, 0.12, 0.35],
          kRw: [0.45, 0.9, 0.45],
          hRw: [0.12, 0.32 + 0.02 * flinch, 0.44],
          eRw: [-0.2, 0.3, 0.5],
          hLw: [0.22, 0.24, 0.32],
          eLw: [0.1, 0.4, 0.1],
        },
      },
    ],
    tadpole: {
      hold: {
        who: 'zibek',
        at: 'chest',
        off: [0.2, 0.07 + 0.13 * h, 0.06],
        yaw: 0.55,
        pitch: -0.1 + (f < 0.5 ? -0.15 : 0.15) * h,
      },
      scale: 0.95,
      squash: 1 - 0.16 * land + 0.06 * h,
      wag: 0.35 * S(9 * since),
      lift: 0.5 + 0.5 * h,
    },
  }
}

/** At the gate Grorax carries the cat, and Zibek holds the tadpole up high. */
const gate: Cut = (t, since) => {
  // One value moves Zibek's hands by 0.015, the tail's wag by 0.8 and its lift by 0.3, so hands
  // and tail sway as one. Both hands take the same shift and keep their distance from each other.
  const sway = S(2.2 * since)
  return {
    set: 'gate',
    env: ENVS.yard,
    camera: { eye: [0.3, 0.95, 2.45], at: [0.3, 0.88, 0], fov: 38 },
    cast: [
      at('grorax', 0.2, -0.2, {
        yaw: 0.8,
        nk: [-0.06, 0.2, 0.05],
        eyes: blinkAt(t, [26.2]) ? 'shut' : 'open',
        mouth: 'open',
        gaze: [0.5, 0.1],
        hR: [-0.2, -0.26, 0.04],
        eR: [-0.2, 0, -1],
        hL: [0.18, 0.02, 0.2],
        eL: [0.6, -0.4, -0.2],
        holdCat: { off: [-0.22, -0.42, 0.06], yaw: 0.6, pitch: -0.15, roll: 0.2, scale: 1.1, head: [0.2, 0, 0] },
      }),
      at('zibek', 0.52, 0, {
        yaw: 1.35,
        lean: -0.12,
        sp: [-0.18, 0, 0],
        nk: [-0.3, 0, 0.05],
        eyes: 'shut',
        mouth: 'open',
        hLw: [0.9, 1.5 + 0.015 * sway, 0.06],
        eLw: [0.72, 1.42, 0.3],
        hRw: [0.9, 1.47 + 0.015 * sway, -0.12],
        eRw: [0.72, 1.42, -0.3],
      }),
    ],
    tadpole: {
      hold: { who: 'zibek', off: [0, 0.02, 0.07], yaw: PI / 2, pitch: -0.25 },
      scale: 1,
      wag: 0.8 * sway,
      lift: -0.6 + 0.3 * sway,
    },
  }
}

/** The tadpole's tail slaps Grorax, who holds it. */
const slapped: Cut = (_, since) => {
  // `hit` drives the head's jerk as well as the face: above 0.3 the eyes shut and the teeth grit,
  // and below it the annoyed look returns. `wag` goes to the tail, so blow and answer come from
  // one cycle of the same length.
  const { wag, hit } = slapCycle(since, 1.1)
  // Built ahead of the scene, because `tailToFace` needs the pose to work out where the tadpole
  // goes. The head's turn with `hit` is already in it.
  const grorax = at('grorax', 0.42, 0.08, {
    yaw: -1.15,
    sp: [0, 0.2, 0],
    nk: [-0.05 + 0.06 * hit, 0.45 + 0.22 * hit, 0.1 + 0.1 * hit],
    eyes: hit > 0.3 ? 'shut' : 'annoyed',
    mouth: hit > 0.3 ? 'grit' : 'flat',
    gaze: [-0.3, -0.1],
  })
  // Gives back the tadpole's placing along with the hands that go into the holder's pose, so the
  // two are taken apart here. The third argument is the same number as the tadpole's `scale`
  // below, 1 here and 1.05 in `enjoyed`.
  const { hands, ...tail } = tailToFace('grorax', grorax.pose, 1, { a: -0.25, e: -0.55, dist: 0.36 })
  // The order of the spreads matters: `hands` comes after the pose and replaces any arm fields in
  // it, and `scale`, `wag` and `lift` come after `tail` and win over its own.
  return {
    set: 'mansion',
    env: ENVS.yard,
    camera: { eye: [0, 1.22, 1.5], at: [0, 1.24, 0], fov: 38 },
    cast: [
      at('zibek', -0.95, -1.15, {
        yaw: 0.15,
        eyes: 'half',
        mouth: 'flat',
        nk: [0.04, 0, 0.03],
        ...CARRYING,
        holdCat: CARRIED_CAT,
      }),
      { ...grorax, pose: { ...grorax.pose, ...hands } },
    ],
    tadpole: { ...tail, scale: 1, wag, lift: 0 },
  }
}

/** Rageplo against the sky. */
const portrait: Cut = (t, since) => ({
  set: 'sky',
  env: ENVS.sky,
  camera: { eye: [0, 1.38, 1.05], at: [0, 1.32, 0], fov: 36 },
  cast: [
    at('rageplo', 0.18, 0, {
      dy: 0.004 * S(2.2 * since),
      yaw: -0.08,
      nk: [0.02, 0.05, -0.02],
      eyes: blinkAt(t, [35.3]) ? 'shut' : 'open',
      mouth: 'o',
      gaze: [-0.15, 0],
    }),
  ],
})

/** The same slap, and Rageplo enjoys it. */
const enjoyed: Cut = (_, since) => {
  // A quicker cycle than in `slapped`, 0.95 against 1.1. Here `hit` moves the head alone, as eyes
  // and mouth stay the same throughout.
  const { wag, hit } = slapCycle(since, 0.95)
  const rageplo = at('rageplo', 0.3, 0.05, {
    yaw: -0.5,
    nk: [0.12 - 0.05 * hit, 0.15 - 0.18 * hit, 0.25 + 0.12 * hit],
    eyes: 'shut',
    mouth: 'happy',
    blush: true,
  })
  // As in `slapped`, the pose must be complete before this call, and the hands it returns are
  // merged in afterwards.
  const { hands, ...tail } = tailToFace('rageplo', rageplo.pose, 1.05, { a: -0.2, e: -0.5, dist: 0.4 })
  return {
    set: 'mansion',
    env: ENVS.yard,
    camera: { eye: [0, 1.25, 1.5], at: [0, 1.25, 0], fov: 38 },
    cast: [
      at('zibek', -1, -1.15, { yaw: 0.12, eyes: 'half', mouth: 'flat', ...CARRYING, holdCat: CARRIED_CAT }),
      at('grorax', -0.58, -1.2, { yaw: 0.05, eyes: 'half', mouth: 'flat' }),
      { ...rageplo, pose: { ...rageplo.pose, ...hands } },
    ],
    tadpole: { ...tail, scale: 1.05, wag, lift: 0 },
  }
}

/**
 * The tadpole's x against seconds since the cut began: it drifts from -0.3 to 0 by 2.5 s, back to
 * -0.2 by 5 s and on to 0.05 by 7.6 s. The hops are added in y alone, so the path and the bounce
 * can be tuned apart.
 */
const bathTrack = keys([
  [0, -0.3],
  [2.5, 0],
  [5, -0.2],
  [7.6, 0.05],
])

/** All four at the bath, where the tadpole hops through the foam. */
const bath: Cut = (_, since) => {
  const { h, land } = hop(since / 1.05)
  // Three of the figures have hands and feet set as points of the world, so changing their `pos`
  // or `lean` bends the limbs but leaves those targets in place. Rageplo's hands are set in the
  // chest's frame and follow the body. The blink at 3.2 is in seconds of the cut, unlike those of
  // the other cuts, which use clip time. The cat's `ground` repeats the 0.22 of its `pos`.
  return {
    set: 'bath',
    env: ENVS.bath,
    camera: { eye: [0.05, 0.5, 2.3], at: [0.05, 0.72, 0], fov: 40 },
    cast: [
      {
        who: 'grorax',
        pose: {
          pos: [-0.95, 0.42, -0.55],
          yaw: 0.25,
          lean: 0.25,
          sp: [0.25, 0, 0],
          nk: [-0.1, 0, 0],
          eyes: blinkAt(since, [3.2]) ? 'shut' : 'open',
          mouth: 'open',
          fLw: [-0.88, 0.07, -0.32],
          kLw: [-0.85, 0.65, 0.2],
          fRw: [-1.05, 0.07, -0.33],
          kRw: [-1.05, 0.65, 0.2],
          hLw: [-0.86, 0.5, -0.22],
          eLw: [-0.75, 0.55, -0.4],
          hRw: [-1, 0.5, -0.22],
          eRw: [-1.15, 0.55, -0.4],
        },
      },
      {
        who: 'zibek',
        pose: {
          pos: [-0.68, standY('zibek') - 0.08, -0.85],
          yaw: 0.3,
          lean: 0.55,
          sp: [0.25, 0, 0],
          nk: [-0.35, 0, 0],
          eyes: 'open',
          mouth: 'open',
          fLw: [-0.56, 0.07, -0.78],
          kLw: [-0.5, 0.5, 0],
          fRw: [-0.78, 0.07, -0.82],
          kRw: [-0.8, 0.5, 0],
          hLw: [-0.52, 0.6, -0.55],
          eLw: [-0.45, 0.9, -0.6],
          hRw: [-0.72, 0.6, -0.55],
          eRw: [-0.8, 0.9, -0.6],
        },
      },
      {
        who: 'pugrigre',
        pose: {
          pos: [-0.12, 0.45, -0.62],
          yaw: 0.1,
          lean: 0.3,
          sp: [0.3, 0, 0],
          nk: [-0.2, 0, 0],
          eyes: 'open',
          mouth: 'open',
          fLw: [0.12, 0.07, -0.45],
          kLw: [0.2, 0.6, 0.2],
          fRw: [-0.36, 0.07, -0.45],
          kRw: [-0.45, 0.6, 0.2],
          hLw: [0.04, 0.32, -0.28],
          eLw: [0.15, 0.5, -0.3],
          hRw: [-0.24, 0.32, -0.28],
          eRw: [-0.35, 0.5, -0.3],
        },
      },
      at('rageplo', 0.55, -0.85, {
        yaw: -0.25,
        lean: 0.12,
        nk: [0.25, 0.1, 0.05],
        eyes: 'open',
        mouth: 'smile',
        gaze: [-0.2, 0.4],
        hR: [-0.12, -0.12, 0.12],
        eR: [-0.4, -0.2, -0.6],
        hL: [0.18, -0.1, 0.05],
        eL: [0.5, 0, -0.4],
      }),
    ],
    tolim: { pos: [-0.5, 0.22, -0.55], yaw: 0.1, scale: 1.25, ground: 0.22, sit: 0.6 },
    tadpole: {
      pos: [bathTrack(since), 0.02 + 0.24 * h, 0.35],
      yaw: -0.2 + 0.5 * S(1.3 * since),
      pitch: -0.15 * h,
      scale: 1,
      squash: 1 - 0.15 * land,
      lift: 0.6 + 0.6 * h,
      foam: true,
      foamY: 0.02,
    },
  }
}

/**
 * Listed in the order of the clip: the clip times written into the cuts rise from 0.55 in `stroll`
 * to 35.3 in `portrait`. `sofa`, `slapped`, `enjoyed` and `bath` use just the time since their own
 * start and can be moved without retiming; the others hold moments of the clip that would no
 * longer fit.
 */
export const FIRST_CUTS = [stroll, porch, hall, sofa, gate, slapped, portrait, enjoyed, bath]
