// The pass finds Veklaith in the archive car, and is entered in the records before he takes it.
import { home } from '../../../draws/intros/at-home.ts'
import { DEEDS } from '../../../draws/intros/deeds.ts'
import * as Kit from '../../../draws/intros/kit.ts'
import { atHome, theirDeed } from '../../../draws/intros/plain-entrance.ts'
import { addEntrance } from '../../scene-kit.ts'

const { eOut, rect } = Kit

const BOOKS = ['#8c3c38', '#38648c', '#3c7c5c', '#b89448', '#64487c'].map((col) =>
  Kit.thing((g) => {
    rect(g, '#f0e4c8', -20, -8, 40, 8)
    rect(g, col, -21, -10, 42, 3)
    rect(g, col, -21, -1, 42, 3)
    rect(g, col, -23, -10, 4, 12)
    rect(g, '#f0d890', -23, -6, 4, 2)
  }),
)

// A shelf gives way, and nothing of it reaches the floor.
DEEDS.veklaith = {
  from: 'reach',
  to: 'open',
  x: 124,
  at: [150, 202],
  free: 'naginata',
  v: { mood: 'calm' },
  before({ S, t, hand }) {
    for (let i = 0; i < 7; i++) {
      const k = (t + 0.15 - 0.09 * i) / 0.28
      if (k <= 0) continue
      const lean = 2.4 * Math.sin(2.2 * i)
      const y = Kit.lerp(-60, hand.y - 2 - 10 * i, Math.min(1, k) ** 2)
      BOOKS[i % 5](S.g, hand.x + 6 + lean, y, 1.15, k < 1 ? 1.6 * (1 - k) : 0.03 * Math.sin(3 * i))
    }
  },
}

const entry: Kit.Shot = (S, P, k) => {
  const { g } = S
  home(S, P.id, { near: 1.6, pan: 0.4 })
  S.bust(P.look, 112, Kit.FLOOR + 4, 182, { v: k > 0.6 ? { mood: 'calm', mouth: 'open' } : { gaze: 1 } })
  Kit.placed(g, 240, 112, 0.08, eOut(k / 0.2), () => {
    record(g, 0, 0, 1.5)
    for (let i = 0; i < 3; i++) rect(g, '#4c5460', -32, -38 + 11 * i, 60 * Kit.seg(k, 0.15 * i + 0.1, 0.15 * i + 0.3), 2)
  })
  Kit.pass(g, P, 242, 132, { s: 2.2, rot: 0.1 })
}

const record = Kit.thing((g) => {
  rect(g, '#b8a888', -28, -36, 58, 74)
  rect(g, '#f0ead8', -28, -36, 56, 72)
  rect(g, '#5a3a24', -12, -40, 24, 7)
})

addEntrance('veklaith', {
  d: 3.2,
  line: 'Веклайт. Я охраняю экспресс и веду его базу данных.',
  sfx: [
    [0.3, 'whoosh'],
    [1.2, 'glint'],
    [1.6, 'select'],
    [2.2, 'glint'],
  ],
  act: Kit.shots([1.1, 2.1], [atHome(0.95), entry, theirDeed]),
})
