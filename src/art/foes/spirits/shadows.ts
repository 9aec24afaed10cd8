// What burns without light: the shadow that walks, its hound, and the mask that leads them.
import { foot, gem, seg, shard } from '../kit.ts'
import type { FoePainter } from '../table.ts'

/**
 * Paints three foes back to front on the 100 × 100 grid of `FoePainter`, where y grows downwards.
 * Nothing is sorted, so the order of the calls is the depth: glowing shards and limbs come early,
 * and the body shapes laid over them hide their roots. The three body colours here are shared by
 * the first two painters, while the last brings its own. The first two ignore the frame and stand
 * still; the last sways with it.
 */
const [A, Ah, Ad] = ['#18151c', '#36303e', '#0a080c'] as const

export const ethereal: FoePainter = (p) => {
  const [O, Oh] = ['#ff5a2a', '#ffc080'] as const
  seg(p, A, 42, 62, 36, 80, 9, 7)
  seg(p, A, 36, 80, 38, 93, 7, 5)
  foot(p, Ad, 37, 96, 10, -1)
  seg(p, A, 58, 62, 64, 80, 9, 7)
  seg(p, A, 64, 80, 62, 93, 7, 5)
  foot(p, Ad, 63, 96, 10, 1)
  // Angles are in radians with y downwards, so -1.6 points almost straight up. The shards must
  // come before the body polygon, which covers their lower ends.
  shard(p, O, Oh, 42, 38, 18, -2, 4)
  shard(p, O, Oh, 52, 36, 22, -1.6, 5)
  shard(p, '#9a2a10', undefined, 60, 38, 14, -1.1, 4)
  p.poly(A, [34, 38, 66, 36, 70, 56, 58, 66, 42, 66, 30, 56])
  p.poly(Ah, [36, 39, 52, 37, 48, 45, 40, 52, 36, 50])
  seg(p, O, 46, 46, 54, 60, 1.6)
  seg(p, O, 54, 52, 60, 56, 1.2)
  seg(p, A, 34, 42, 22, 60, 8, 6)
  seg(p, A, 22, 60, 20, 78, 6, 4)
  p.poly(Ad, [17, 78, 22, 78, 24, 83, 21, 86, 17, 86, 16, 82])
  seg(p, A, 66, 42, 78, 58, 8, 6)
  seg(p, A, 78, 58, 82, 76, 6, 4)
  p.poly(Ad, [79, 76, 84, 76, 86, 80, 85, 84, 80, 84, 78, 81])
  p.ell(A, 50, 34, 10, 9)
  p.ell(Ah, 47, 31, 5, 3)
  p.snap(O, 43, 34, 14, 2.2)
  p.snap(Oh, 47, 34, 6, 1)
}

export const laikly: FoePainter = (p) => {
  const [O, Oh] = ['#ff7a3a', '#ffd0a0'] as const
  // A row holds hip, knee and ankle, then the foot's x, its width and the way its toe points. The
  // foot has its own x because it need not sit under the ankle: the third leg ends at 28 but its
  // foot stands at 27.
  for (const [x0, y0, x1, y1, x2, y2, fx, w, toe] of [
    [72, 58, 78, 76, 74, 92, 74, 10, 1],
    [64, 60, 62, 78, 64, 92, 64, 9, 1],
    [32, 58, 26, 76, 28, 92, 27, 10, -1],
    [40, 60, 40, 78, 38, 92, 38, 9, -1],
  ] as const) {
    // The upper part ends 6 wide and the lower part starts 6 wide, so the knee shows no step.
    seg(p, A, x0, y0, x1, y1, 7, 6)
    seg(p, A, x1, y1, x2, y2, 6, 5)
    foot(p, Ad, fx, 95, w, toe)
  }
  shard(p, O, Oh, 40, 42, 14, -1.9, 3.5)
  shard(p, O, Oh, 52, 40, 18, -1.6, 4)
  shard(p, O, Oh, 64, 41, 14, -1.3, 3.5)
  shard(p, O, undefined, 74, 44, 10, -1, 3)
  p.poly(A, [24, 50, 36, 40, 50, 38, 64, 38, 82, 46, 84, 58, 74, 64, 30, 64])
  p.poly(Ah, [36, 41, 50, 39, 64, 39, 80, 46, 64, 43, 48, 43])
  seg(p, O, 44, 50, 58, 54, 1.4)
  seg(p, A, 82, 50, 94, 40, 5, 2)
  p.poly(A, [14, 40, 26, 40, 32, 50, 26, 60, 12, 59, 6, 52])
  p.poly(Ah, [14, 41, 25, 41, 26, 44, 15, 47])
  p.poly(Ad, [6, 54, 22, 54.6, 20, 60, 10, 60])
  p.poly(Ad, [16, 41, 18, 31, 22, 41])
  p.snap(O, 10, 47, 9, 2)
  p.snap(Oh, 12, 47, 3, 1)
}

export const mimic: FoePainter = (p, frame) => {
  // Frame 0 adds nothing. Frame 1 widens the hem from 60 to 64 units, lifts the left hand by 2 and
  // lowers the right one by 2.
  const sw = frame ? 2 : 0
  const [V, Vh, Vd, Mk, Ms] = ['#1c1230', '#3a2858', '#0c0816', '#efe8e4', '#b8aeb0'] as const
  const [O, Oh] = ['#ff7a3a', '#ffd0a0'] as const
  for (let i = 0; i < 7; i++) {
    // The fan is centred on straight up: `i` 3 gives -π/2, and its neighbours lean 0.42 radians
    // further each. The roots lie on a circle of radius 10 round (50, 20), which the 11 by 12 head
    // ellipse covers later.
    const a = -Math.PI / 2 + (i - 3) * 0.42
    shard(p, i % 2 ? O : '#ff5a2a', Oh, 50 + 10 * Math.cos(a), 20 + 10 * Math.sin(a), i % 2 ? 20 : 14, a, 3)
  }
  p.poly(Vd, [36, 18, 64, 18, 80 + sw, 96, 20 - sw, 96])
  p.poly(V, [38, 20, 62, 20, 76 + sw, 94, 24 - sw, 94])
  p.poly(Vh, [40, 22, 50, 22, 42, 94, 28 - sw, 94])
  seg(p, Vd, 50, 40, 50, 92, 2)
  seg(p, Vd, 58, 44, 64, 92, 1.6)
  seg(p, Vd, 42, 44, 36, 92, 1.6)

  seg(p, V, 40, 36, 24, 56, 7, 5)
  // The elbow stays put while the wrist, the hand and its claw all take the same `sw`; a term
  // missed in one of them would part the hand from the arm.
  seg(p, V, 24, 56, 18, 70 - sw, 5, 3)
  p.poly(Mk, [16, 68 - sw, 20, 68 - sw, 22, 73 - sw, 20, 78 - sw, 15, 78 - sw, 14, 73 - sw])
  p.poly(Ms, [14, 76 - sw, 16, 82 - sw, 18, 76 - sw])
  seg(p, V, 60, 36, 76, 54, 7, 5)
  seg(p, V, 76, 54, 84, 66 + sw, 5, 3)
  p.poly(Mk, [82, 64 + sw, 86, 64 + sw, 88, 69 + sw, 87, 74 + sw, 82, 74 + sw, 80, 69 + sw])
  p.poly(Ms, [84, 72 + sw, 86, 78 + sw, 88, 72 + sw])
  gem(p, Oh, O, 50, 48, 4)
  seg(p, O, 50, 52, 46, 62, 1.4)
  seg(p, O, 50, 52, 54, 64, 1.4)

  p.ell(Vd, 50, 20, 11, 12)
  p.ell(V, 50, 21, 9.5, 10.5)
  p.ell(Mk, 50, 22, 6.5, 8)
  p.ell(Ms, 53, 23, 3, 6.5)
  seg(p, '#3a3040', 48, 15, 51, 28, 0.9)
  p.snap('#1a1420', 46, 21, 2.5, 1)
  p.snap('#1a1420', 52, 21, 2.5, 1)
}
