// The pass lands on a barrel in the mine. Todrem has been lying in ambush inside it.
import * as Kit from '../../../draws/intros/kit.ts'
import { addEntrance } from '../../scene-kit.ts'

const { CX, CY, ell, eOut, FLOOR, lerp, seg } = Kit
const { sin } = Math
const ORANGE = '#ff9a40'
/**
 * The height of the barrel's mouth in the second shot. The clip ends here and the lid takes off
 * from here, so both follow the barrel if this moves with it.
 */
const RIM = 174

/**
 * The dark veil goes on right after the background. What a shot draws later keeps its full
 * brightness against the dimmed mine.
 */
function mine(S: Kit.CineStage, veil: number): void {
  S.bg('mine', S.T)
  Kit.flash(S.g, '#000000', veil)
}

const hideout: Kit.Shot = (S, P, k) => {
  const { g } = S
  // Two jolts of 0.12 seconds each, starting on the two step sounds at 0.8 and 0.96. The sine
  // takes about 0.105 seconds per swing, so the barrel rocks roughly once in each jolt.
  const jolting = (k > 0.8 && k < 0.92) || (k > 0.96 && k < 1.08)
  mine(S, 0.3)
  Kit.shadow(g, 160, 205, 64)
  Kit.placed(g, 160, 206, jolting ? 0.12 * sin(60 * k) : 0, 1, () => {
    // The origin was moved to the barrel's foot so that it tilts about that point. Moving it back
    // lets the barrel and the pass use ordinary stage coordinates inside the tilt.
    g.translate(-160, -206)
    Kit.barrel(g, 160, 206, 1.6, 0, 'lid')
    Kit.fly(S, P, k, 0.2, 0.7, [60, 10], [160, 154], { lift: -14, s: 1.2, rot: 0.1 })
  })
}

/**
 * The shot's clock k starts again at 0 when the film reaches 1.1. Todrem and the pass rise
 * together until about k = 0.35, which is the glint at 1.45 on the film's clock.
 */
const ambush: Kit.Shot = (S, P, k) => {
  const { g, T } = S
  const rise = eOut(seg(k, 0.05, 0.35))
  const flight = k / 0.5
  const ahead = eOut(k / 0.35)
  mine(S, 0.4)
  Kit.barrel(g, 160, 252, 2.6, 0, 'open')
  g.save()
  g.beginPath()
  // Whatever lies below the mouth of the barrel is cut away, so Todrem and the pass seem to come
  // from inside it. The barrel is painted before the clip, and the restore comes before the lid
  // and the sparks so that they are drawn whole.
  g.rect(-60, 0, 440, RIM)
  g.clip()
  S.bust(P.look, 160, lerp(FLOOR + 110, FLOOR + 6, rise), 140, {
    v: { closed: true, mouth: 'open' },
  })
  Kit.pass(g, P, 160 + 4 * sin(5 * k), lerp(240, 40, ahead) + 2 * sin(8 * k), { s: 1.8, rot: 0.25 * sin(9 * k) })
  g.restore()
  if (ahead > 0.6) Kit.twinkle(g, 160, lerp(240, 40, ahead), 12, 0.7 + 0.3 * sin(12 * T))
  // The flight is not held at 1, so this test removes the lid after half a second.
  if (flight < 1) {
    // The bracket bends the path into an arc. At flight = 0.5 the lid is 420 * 0.5 * 0.55 = 115.5
    // above the mouth and 45 to the right. It is highest shortly after that and is already falling
    // when it vanishes, 42 above the mouth.
    Kit.placed(g, 160 + 90 * flight, RIM - 420 * flight * (1 - 0.9 * flight), 6 * flight, 1, () => {
      ell(g, '#6a4222', 0, 2, 44, 8)
      ell(g, '#c08c54', 0, 0, 42, 6)
    })
  }
  Kit.sparks(g, T, 160, 150, 26, 1, ORANGE, 90)
}

/**
 * The barrel and the glow are painted before the pose and so stay behind her. The pass is placed
 * from her hand, 30 above it with a bob of 2, and the twinkle is offset from the pass, so both
 * follow a change of pose.
 */
const greatGloom: Kit.Shot = (S, P, k) => {
  const { g, T } = S
  Kit.settle(g, k, 1, () => {
    mine(S, 0.35)
    Kit.zunthekFlag(g, T, 40, 60)
    Kit.addGlow(g, 270, 50, 130, ORANGE, 0.35 + 0.1 * sin(4 * T))
    Kit.shadow(g, CX - 58, CY - 1, 56)
    Kit.barrel(g, CX - 58, CY, 1.4, 0, 'open')
    Kit.stand(g, ORANGE)
    Kit.pose(S, P)
    const hand = Kit.hand(P, 1)
    const [x, y] = [hand.x, hand.y - 30 + 2 * sin(2 * T)]
    Kit.pass(g, P, x, y, { rot: 0.2, glow: 0.6 })
    Kit.twinkle(g, x + 7, y - 5, 6, 0.5 + 0.5 * sin(5 * T))
    Kit.embers(g, T, 30, 6, CX - 70, CX + 70, CY, ORANGE)
  })
}

addEntrance('hook', {
  d: 3.2,
  line: 'Трепещите! Великий Мрак конфисковывовала билет! Три часа в бочке сидела.',
  sfx: [
    [0.7, 'ticket'],
    [0.8, 'step'],
    [0.96, 'step'],
    [1.12, 'break'],
    [1.45, 'glint'],
    [2.1, 'cheer'],
  ],
  act: Kit.shots([1.1, 2.1], [hideout, ambush, greatGloom]),
})
