// The pass lands on a barrel in the mine. Todrem has been lying in ambush inside it.
import * as Kit from '../../../draws/intros/kit.ts'
import { addEntrance } from '../../scene-kit.ts'

const { CX, CY, ell, eOut, FLOOR, lerp, seg } = Kit
const { sin } = Math
const ORANGE = '#ff9a40'
const RIM = 188

function mine(S: Kit.CineStage, veil: number): void {
  S.bg('mine', S.T)
  Kit.flash(S.g, '#000000', veil)
}

const hideout: Kit.Shot = (S, P, k) => {
  const { g } = S
  const jolting = (k > 0.8 && k < 0.92) || (k > 0.96 && k < 1.08)
  mine(S, 0.3)
  Kit.shine(g, 160, 176, 70, ORANGE, 0.25)
  Kit.shadow(g, 160, 205, 64)
  Kit.placed(g, 160, 206, jolting ? 0.12 * sin(60 * k) : 0, 1, () => {
    g.translate(-160, -206)
    Kit.barrel(g, 160, 206, 1.6, 0, 'lid')
    Kit.fly(S, P, k, 0.2, 0.7, [60, 10], [160, 154], { lift: -14, s: 1.2, rot: 0.1 })
  })
}

const ambush: Kit.Shot = (S, P, k) => {
  const { g, T } = S
  const rise = eOut(seg(k, 0.05, 0.35))
  const flight = k / 0.5
  // The barrel is as wide as her shoulders, and low enough to show her whole face.
  const barrel = (): void =>
    Kit.placed(g, 160, RIM, 0, 1, () => {
      g.scale(1.6, 1)
      Kit.barrel(g, 0, 78, 2.6, 0, 'open')
    })
  mine(S, 0.4)
  Kit.shine(g, 160, 130, 130, ORANGE, 0.45 * rise)
  barrel()
  g.save()
  g.beginPath()
  g.rect(-60, 0, 440, RIM)
  g.ellipse(160, RIM, 57, 6, 0, 0, 2 * Math.PI)
  g.clip()
  S.bust(P.look, 160, lerp(FLOOR + 130, FLOOR - 12, rise), 140, {
    v: { closed: k < 0.55, mood: 'stern', mouth: 'open', blush: true },
  })
  Kit.pass(g, P, 160 + 4 * sin(5 * k), lerp(240, 46, eOut(k / 0.35)) + 2 * sin(8 * k), { s: 1.8, rot: 0.25 * sin(9 * k) })
  g.restore()
  if (k > 0.25) Kit.twinkle(g, 178, 42, 12, 0.7 + 0.3 * sin(12 * T))
  if (flight < 1.6) {
    Kit.placed(g, 160 + 130 * flight, RIM - 420 * flight * (1 - 0.9 * flight), 6 * flight, 1, () => {
      ell(g, '#6a4222', 0, 2, 54, 9)
      ell(g, '#c08c54', 0, 0, 52, 7)
    })
  }
  for (const x of [100, 220]) Kit.sparks(g, T, x, 150, 13, x, ORANGE, 90)
}

const greatGloom: Kit.Shot = (S, P, k) => {
  const { g, T } = S
  Kit.settle(g, k, 1, () => {
    mine(S, 0.35)
    Kit.path(g, '#6a4222', 2, [40, 150, 40, 200])
    Kit.zunthekFlag(g, T, 40, 60)
    Kit.shine(g, 270, 50, 130, ORANGE, 0.35 + 0.1 * sin(4 * T))
    Kit.shadow(g, CX - 66, CY - 1, 56)
    Kit.barrel(g, CX - 66, CY, 1.4, 0, 'open')
    Kit.stand(g, ORANGE)
    Kit.pose(S, P)
    const hand = Kit.hand(P, 1)
    const [x, y] = [hand.x + 16, hand.y - 30 + 2 * sin(2 * T)]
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
