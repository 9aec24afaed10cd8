// Heroes in red light.
import { hash } from '../../../../core/math.ts'
import type { ConeBrush, ConeScene } from '../../brush.ts'
import { alongBow, each, rounded } from '../../curves.ts'
import { blossom, polar, spindle } from '../../pens.ts'
import { look, portrait } from '../../people.ts'
import { giltOval, orb, sword } from '../../props.ts'
import { backdrop, casement, glints, land, motes, petals, sparks, streaks, web } from '../../scenery.ts'

/** Her reflection has closed its eyes. */
export const mirror: ConeScene = (b) => {
  backdrop(b, ['#24080e', '#561420', '#1c3838'], '#ffce78', 60, 46)
  b.poly('rgba(40,140,136,0.6)', [56, 0, 100, 0, 100, 80, 78, 44])
  b.poly('rgba(170,24,40,0.7)', [0, 70, 34, 56, 26, 140, 0, 140])
  giltOval(b, 62, 44, 28, 34, '#4a3020', () => {
    b.glow(62, 40, 40, '#ffe0a0')
    b.bust(look('rotodram', { closed: true }), 64, 52, 54, { flip: true, alpha: 0.7 })
    b.poly('rgba(255,255,255,0.16)', [34, 50, 70, 8, 80, 8, 34, 64])
  })
  portrait(b, 'rotodram', 32, 90, 66)
  for (const [x, y, r] of each([14, 24, 7, 28, 11, 5, 88, 92, 7, 78, 105, 5, 84, 126, 6, 8, 52, 4], 3))
    blossom(b, x, y, r, '#fbf6ee', '#f0c040')
  for (let i = 0; i < 11; i++) orb(b, 60 + 3.8 * i, 118 - 6 * Math.sin(0.36 * i), 2, '#fbf8f2')
  glints(b, '#fff0c0', [84, 20, 5])
}

/** An organ hall where spider lilies grow. */
export const lethe: ConeScene = (b) => {
  backdrop(b, ['#12020a', '#4a0818', '#14040c'], '#ff3c5a', 50, 50)
  for (let i = 0; i < 9; i++) {
    const [x, top] = [12 + 8.6 * i, 8 + 7 * Math.abs(i - 4)]
    b.rect('#6a4418', x, top, 7, 100 - top)
    b.rect('#d8a848', x + 1, top, 3, 100 - top)
    b.ell('#2a1a0a', x + 3.5, top, 3.4, 1.2)
    b.poly('#2a1a0a', [x + 1, top + 22, x + 3.5, top + 16, x + 6, top + 22])
  }
  b.glow(84, 62, 44, '#2a0410')
  land(b, '#1c040e', [0, 98, 100, 92])
  streaks(b, 16, 4, '#a03050', [0, 100, 100, 38], 10)
  portrait(b, 'fytry', 36, 86, 72)
  b.line('#3a6a3a', alongBow([72, 132, 84, 100, 81, 62], 8), 1.5)
  for (const [x, y, r] of each([81, 62, 15, 12, 130, 8, 90, 120, 9, 62, 132, 7], 3)) lily(b, x, y, r)
  for (const [x, y, turn] of each([10, 18, 0.4, 74, 92, -0.3, 92, 30, 0.8, 24, 42, -0.6], 3)) {
    b.at(x, y, { turn }, () => b.poly('rgba(220,240,255,0.7)', [0, -6, 3, 3, -2, 5]))
  }
  petals(b, 14, 81, '#f03050')
}

function lily(b: ConeBrush, x: number, y: number, r: number): void {
  b.glow(x, y, 1.6 * r, 'rgba(255,40,80,0.6)')
  for (let i = 0; i < 7; i++) {
    const angle = -Math.PI / 2 + 0.56 * (i - 3)
    const curl = Math.sign(i - 3.1)
    const tip = polar(x, y, angle - 0.25 * curl, 1.35 * r)
    b.line('#ffb8c8', alongBow([x, y, ...polar(x, y, angle + 0.2 * curl, r), ...tip], 6), 0.5)
    b.ell('#ffe0a0', ...tip, 0.7, 0.7)
    b.poly(
      '#ff2a4a',
      spindle([x, y, ...polar(x, y, angle - 0.2 * curl, 1.2 * r), ...polar(x, y, angle + 0.6 * curl, 0.85 * r)], 0.1 * r),
    )
  }
}

/** She holds somebody by a thread. */
export const patience: ConeScene = (b) => {
  b.rect('#14060e', 0, 0, 100, 140)
  b.poly('#4a1028', [62, 0, 100, 0, 100, 140, 70, 140])
  b.glow(78, 56, 66, 'rgba(255,90,140,0.8)')
  b.glow(34, 50, 50, 'rgba(255,150,210,0.6)')
  casement(b, [72, 10, 22, 58], '#3a0c1e', '#ff6a8a')
  b.poly('rgba(255,106,138,0.2)', [72, 68, 94, 68, 90, 140, 20, 140])
  web(b, 12, 14, 40, 'rgba(240,220,255,0.55)', 0.6)
  // The one in the chair.
  b.poly('#0a0408', rounded([62, 150, 64, 98, 81, 93, 98, 98, 100, 150]))
  b.ell('#0a0408', 79, 86, 7, 8.6, -0.3)
  b.figure(look('flyhusi', { mood: 'sly' }), 36, 88, 150)
  for (const [x, y] of each([67, 100, 76, 80, 92, 98], 2)) b.line('#ffd2f0', alongBow([50, 90, 62, y + 4, x, y], 8), 0.6)
  sparks(b, '#d890ff', [8, 54, 56, 18, 58, 54, 6, 94])
  glints(b, '#ffd8f0', [50, 90, 3.4])
}

/** A field of swords under a red sun. */
export const unreachable: ConeScene = (b) => {
  backdrop(b, ['#10040a', '#6a1016', '#e04424'], '#ff5a3c', 56, 44)
  b.ell('#e04a36', 56, 42, 30, 30)
  b.ell('#ff8050', 54, 40, 26, 26)
  streaks(b, 7, 5, '#6a1018', [0, 20, 100, 56], 22)
  land(b, '#4a1016', [0, 96, 18, 88, 36, 94, 58, 86, 80, 92, 100, 88])
  land(b, '#1c080c', [0, 112, 30, 106, 64, 110, 100, 104])
  for (let i = 0; i < 9; i++) {
    const blade = { turn: 0.6 * (hash(i, 6, 5) - 0.5), scale: 0.55, steel: '#6a5662', guard: '#2a1418', tassel: i % 3 === 0 }
    sword(b, 4 + 11 * i + 5 * hash(i, 3, 5), 108 + 10 * hash(i, 4, 5), 18 + 14 * hash(i, 5, 5), blade)
  }
  b.figure(look('skazhegy'), 42, 94, 146, { flip: true })
  sword(b, 74, 136, 52, { turn: 0.12, scale: 1.3, guard: '#5a4448', tassel: true })
  motes(b, 26, 81, '#ffa878')
}
