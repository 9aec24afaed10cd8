// The pass flies into Bloklovar's training, and comes out of it punched.
import { impact } from '../../../cine/kit/elements.ts'
import { DEEDS, halves } from '../../../draws/intros/deeds.ts'
import * as Kit from '../../../draws/intros/kit.ts'
import { done } from '../../../draws/intros/plain-entrance.ts'
import { gauntlet } from '../../../draws/intros/props/trades.ts'
import { addEntrance } from '../../scene-kit.ts'
import { boxingHall } from '../scenes/sets.ts'

const { ell, eOut, rect, seg } = Kit

const sparring: Kit.Shot = (S, P, k) => {
  const { g } = S
  const lunge = k < 0.6 ? seg(k, 0.52, 0.6) : 1 - seg(k, 0.7, 0.95)
  Kit.zoom(g, 176, 200, 1.3, () => {
    boxingHall(g)
    Kit.shadow(g, 231, 196, 24)
    Kit.placed(g, 231, 40, 0.02 * Math.sin(4 * k), 1, () => {
      rect(g, '#a89078', 0, -40, 1, 130)
      for (const y of [92, 136]) ell(g, '#a02c24', 0, y, 11, 5)
      rect(g, '#a02c24', -11, 92, 22, 44)
      rect(g, '#d05040', -7, 92, 4, 46)
      rect(g, '#d8d0c8', -11, 110, 22, 5)
    })
    Kit.walker(S, P, 'right', Math.floor(8 * k) % 4, 144 + 8 * lunge, 196)
    if (lunge > 0) gauntlet(g, 152 + 14 * lunge, 180 - 7 * lunge, 0.45, -0.4 * lunge, 0.5 * lunge)
    if (k < 0.6) Kit.fly(S, P, k, 0.1, 0.6, [330, 40], [182, 168], { s: 1.1 })
    else {
      Kit.spark(g, 178, 170, 26, '#ffd070', 1 - seg(k, 0.6, 0.85))
      Kit.fly(S, P, k, 0.6, 1.1, [182, 168], [110, 20], { lift: 20, ease: Kit.cl, s: 1.1, spin: 30 * k })
    }
  })
}

const uppercut: Kit.Shot = (S, P, k) => {
  const { g, T } = S
  const heat = seg(k, 0.25, 0.55)
  const punch = 8 * (eOut(seg(k, 0.5, 0.6)) - heat)
  boxingHall(g)
  Kit.placed(g, 230 + punch, 120 - 0.3 * punch, -0.3, 1, () => {
    // The arm that carries it.
    Kit.path(g, '#2a2c36', 24, [-40, 0, -62, 4, -100, 76])
    Kit.path(g, '#6a6e7c', 5, [-40, -7, -66, -3, -106, 72])
    gauntlet(g, 0, 0, 2.2, 0, heat)
  })
  S.bust(P.look, 106, Kit.BASELINE, 160, { flip: true, v: k < 0.55 ? { mood: 'serious' } : { mood: 'smile', mouth: 'open' } })
  Kit.steam(g, T, 212, 104, 44, 0.6 * heat)
  Kit.pass(g, P, 256, 112, { s: 1.4, rot: -0.3, a: seg(k, 0.5, 0.7), glow: 0.2 })
  if (k >= 0.6) Kit.flash(g, '#ffc080', 0.4 * (1 - seg(k, 0.6, 0.8)))
}

const bag = Kit.thing((g) => {
  rect(g, '#8a2420', -21, -50, 42, 100)
  rect(g, '#b03a30', -18, -50, 26, 100)
  rect(g, '#d8d0c8', -21, -12, 42, 10)
  for (const y of [-50, 46]) rect(g, '#4a1412', -21, y, 42, 5)
  for (const x of [-16, 12]) Kit.path(g, '#8a8078', 2, [x, -50, 0, -74])
})

// The bag has been asked often enough.
DEEDS.bloklovar = {
  from: 'poise',
  to: 'thrust',
  x: 98,
  v: { mood: 'serious', mouth: 'open' },
  before({ g, S, T, t }) {
    const [x, y] = [232, 118]
    rect(g, '#a89078', x - 1, -60, 2, y - 14)
    if (t < 0.05) bag(g, x, y, 1, 0.05 * Math.sin(4 * T))
    else halves(g, x + 10, y, 0.5, t - 0.05, () => bag(g, 0, 0))
    for (let i = 0; i < 60 && t > 0.05; i++) {
      const k = t - 0.05 - 0.004 * i
      const [dx, rise] = [30 + 150 * (Kit.hx(i, 1, 8) - 0.3), 40 + 150 * Kit.hx(i, 2, 8)]
      const py = Math.min(226 - 6 * Kit.hx(i, 3, 8), y + 40 * (Kit.hx(i, 4, 8) - 0.5) - rise * k + 330 * k * k)
      if (k > 0) rect(g, i % 3 ? '#e0c080' : '#b88c4c', x + dx * Math.min(k, 0.8), py, 4, 3)
    }
    impact(g, x - 8, y, 90, t / 0.4)
    S.shake(t, t < 0 ? 0 : 6 * (1 - seg(t, 0, 0.4)))
  },
}

const winner: Kit.Shot = (S, P, k) => {
  boxingHall(S.g)
  done(S, P, k)
}

addEntrance('bloklovar', {
  d: 3.2,
  line: 'Раз — поймал. Два — прокомпостировал. В вагоне-ресторане овощи не предлагать.',
  sfx: [
    [0.15, 'whoosh'],
    [0.6, 'hit'],
    [1.35, 'steam'],
    [1.7, 'crit'],
    [2.1, 'cheer'],
  ],
  act: Kit.shots([1.1, 2.1], [sparring, uppercut, winner]),
})
