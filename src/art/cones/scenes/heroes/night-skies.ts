// Heroes under the stars.
import type { ConeBrush, ConeScene } from '../../brush.ts'
import { diamond, each, rounded, trace } from '../../curves.ts'
import { blossom, polar, scatter, tapered } from '../../pens.ts'
import { halfLength, look, portrait } from '../../people.ts'
import { clock, GOLD, gem, mug, orb, planet, sword } from '../../props.ts'
import { backdrop, clouds, crescent, flame, glints, hills, land, moon, motes, rays, sparks, steam } from '../../scenery.ts'

/** She floats across a river of stars. */
export const dripilam: ConeScene = (b) => {
  b.sky(['#06081e', '#161848', '#3a2060'])
  for (const half of [30, 20, 11, 4])
    b.poly(
      'rgba(170,150,255,0.2)',
      tapered(
        [-14, 132, 60, 100, 114, 18],
        20,
        () => half,
        (t) => 3 * Math.sin(half + 12 * t),
      ),
    )
  b.glow(50, 76, 60, 'rgba(255,190,150,0.6)')
  b.stars(70, 11, 0, 140)
  scatter(50, 4, [0, -12, 100, 24], (x, y) => b.rect('#ffffff', x, 128 - 0.88 * x + y, 0.9, 0.9))
  planet(b, 82, 116, 9, '#c8885a', '#ffe0b0')
  b.poly(
    '#d83040',
    tapered(
      [42, 42, 24, 14, 6, 34],
      16,
      (t) => 3 * Math.sin(0.5 + 2.6 * t),
      (t) => 3 * Math.sin(8 * t),
    ),
  )
  b.figure(look('quainyk', { mood: 'gentle' }), 52, 74, 130, { rot: -0.18 })
  steam(b, 80, 44, 16)
  b.about(80, 52, { turn: 0.25 }, () => mug(b, 80, 58, 0.7, '#f8f0e8'))
  glints(b, '#fff4d0', [78, 14, 5, 14, 64, 4])
}

/** A reaper in a field of blue flowers. */
export const night: ConeScene = (b) => {
  backdrop(b, ['#03051a', '#0a1446', '#2c3c9a'], '#9a78ff', 44, 66)
  b.stars(44, 17, 0, 96)
  moon(b, 78, 22, 12, '#eef2ff')
  hills(b, '#18246a', [0, 96, 24, 86, 60, 100, 100, 88])
  hills(b, '#081038', [0, 108, 28, 100, 62, 106, 100, 98])
  b.glow(46, 52, 50, '#b8a8ff')
  // The scythe.
  b.limb([74, 34, 84, 132], 1.8, '#d8c8ff', null, '#2a2058')
  b.poly(
    '#9a80f0',
    tapered([75, 38, 46, 14, 12, 40], 14, (t) => 5.4 * (1 - t)),
  )
  b.poly(
    '#f0e8ff',
    tapered([75, 41, 46, 18, 12, 40], 14, (t) => 1.6 * (1 - t)),
  )
  b.figure(look('vegyx'), 46, 78, 126)
  scatter(34, 31, [0, 108, 100, 30], (x, y, i) =>
    blossom(b, x, y, 1.6 + (y - 104) / 11, i % 3 ? '#4a7af0' : '#8ab8ff', '#e8f4ff'),
  )
  for (const [x, y, size] of each([16, 58, 1.4, 88, 60, 1.1, 22, 90, 1, 70, 84, 0.9, 10, 116, 1.2], 3)) {
    b.glow(x, y, 10 * size, '#b890ff')
    b.at(x, y, { scale: size, turn: Math.sin(x) / 2 }, () => butterfly(b))
  }
}

function butterfly(b: ConeBrush): void {
  for (const side of [-1, 1]) {
    b.ell('#e4ccff', 2.4 * side, -1.6, 2.8, 1.7, -0.7 * side)
    b.ell('#b890ff', 1.7 * side, 1.6, 1.9, 1.2, 0.8 * side)
  }
  b.line('#3a2070', [0, -1.6, 0, 2], 0.6)
}

/** A clock, drifting threads and a long thin sword. */
export const weaver: ConeScene = (b) => {
  backdrop(b, ['#120a22', '#2a1a46', '#6a2e66'], '#aa78ff', 46, 48)
  b.stars(30, 23, 0, 80)
  clock(b, 44, 44, 34, '#c8b0ff', '#48307e')
  crescent(b, 86, 24, 7, '#f4f0ff')
  b.rect('#1a1222', 0, 116, 100, 24)
  for (let i = 0; i < 5; i++)
    b.line(
      '#c8aaff',
      trace(24, (t) => [100 * t, 74 + 9 * i + 6 * Math.sin(6 * t + i)]),
      0.5,
    )
  sword(b, 76, 6, 112, { turn: Math.PI + 0.56, scale: 0.8, guard: '#60e0ff' })
  portrait(b, 'gladryn', 60, 88, 70)
  sparks(b, '#ffe060', [6, 20, 88, 58, 6, 84])
}

/** A shepherd of seven sheep by his fire. */
export const lullaby: ConeScene = (b) => {
  backdrop(b, ['#080a20', '#2a1830', '#6a2c14'], '#ff8228', 52, 84)
  b.stars(34, 41, 0, 60)
  crescent(b, 78, 22, 9, '#f2ead0')
  land(b, '#1a0e18', [0, 84, 12, 70, 26, 78, 40, 66, 58, 76, 74, 62, 88, 74, 100, 68])
  b.glow(36, 56, 66, '#ff9850')
  halfLength(b, look('scar', { mood: 'gentle' }), [34, 54, 58], {
    arms: [
      [10, 104],
      [58, 104],
    ],
  })
  hills(b, '#2e1812', [0, 98, 30, 96, 70, 100, 100, 94])
  b.glow(62, 106, 50, 'rgba(255,140,40,0.9)')
  for (const [x, y, turn] of each([82, 104, 0.3, 89, 100, -0.2, 95, 106, 0.2], 3)) {
    b.at(x, y, { turn }, () => {
      b.poly('#140e14', [-1.4, -18, 1.4, -20, 1.2, 0, -1.2, 0])
      b.rect('#d8303a', -1.6, -13, 3.2, 3)
    })
  }
  for (const side of [-1, 1]) b.limb([64 - 10 * side, 113, 64 + 9 * side, 108], 3, '#5a3420', null, '#1a0c08')
  flame(b, 64, 109, 30)
  motes(b, 16, 91, '#ffb060', [56, 30, 26, 54])
  for (const [x, y] of each([12, 103, 31, 106, 44, 115, 88, 114, 12, 118, 58, 125, 79, 127], 2))
    b.at(x, y, { flip: x > 64 }, () => sheep(b))
  // The cat.
  b.line('#0c0810', rounded([26, 130, 20, 130, 21, 123], false), 1.6)
  b.ell('#0c0810', 31, 128, 6, 4)
  b.poly('#0c0810', [33, 126, 33, 118, 35.6, 120.6, 38, 120.6, 40.4, 118, 40.4, 125, 37, 127.6])
  for (const x of [35.4, 38.4]) b.ell('#ffd040', x, 123.4, 0.8, 0.8)
}

function sheep(b: ConeBrush): void {
  for (let i = 0; i < 8; i++) b.ell('#b8a098', ...polar(0, 0.8, 0.785 * i, 5, 2.6), 2.8, 2.8)
  for (let i = 0; i < 8; i++) b.ell('#f8f0e4', ...polar(0, -0.6, 0.785 * i, 4.4, 2), 2.6, 2.6)
  b.ell('#54424a', 6.4, 0.6, 2.5, 3, -0.4)
  b.ell('#54424a', 3.6, -0.8, 1.8, 0.9, -0.4)
  b.ell('#fff8ec', 6, -2.2, 2.2, 1.4)
  b.line('#f0dcd0', [6.2, 0.6, 7.6, 0.6], 0.5)
}

/** A great staff before the blast that it has made. */
export const manastaff: ConeScene = (b) => {
  backdrop(b, ['#0a0612', '#3a0e22', '#9a2a20'], '#ff783c', 28, 80)
  b.stars(30, 9, 0, 60)
  rays(b, 26, 92, 14, '#ffb070')
  clouds(b, '#ff9a48', '#d0442a', [26, 62, 13, 10, 92, 9, 44, 92, 9])
  b.poly('#ffc060', [20, 68, 32, 68, 29, 84, 36, 100, 16, 100, 23, 84])
  clouds(b, '#ffe8a0', '#ffc060', [26, 61, 7])
  land(b, '#1a0a10', [0, 104, 22, 98, 44, 100, 44, 84, 47, 84, 47, 88, 52, 86, 52, 80, 56, 82, 56, 96, 62, 94, 100, 98])
  for (let i = 0; i < 3; i++) b.ring(i % 2 ? '#ff6a5a' : '#ffc080', 68, 38 + 11 * i, 29 - 6 * i, 6 - i, 1.4)
  const caster = look('grorax')
  b.figure({ ...caster, acc: (caster.acc ?? []).filter((worn) => !worn.startsWith('mstaff')) }, 28, 108, 92)
  b.glow(73, 26, 30, '#ff3c50')
  b.limb(rounded([65, 142, 70, 46, 70, 40, 58, 30, 64, 12, 82, 12, 87, 28, 81, 35], false), 4.4, '#b06a32', '#e0a060', '#3a1c10')
  b.line('#f2e6d8', [67, 102, 67.8, 86], 5)
  for (const y of [66, 72]) b.line(GOLD, [66, y, 72, y - 1], 2)
  orb(b, 73, 25, 8, '#f0304a')
  for (const [x, y] of each([54, 72, 80, 82, 90, 68, 88, 104], 2)) gem(b, '#f04a6a', diamond(x, y, 3.4, 6))
  motes(b, 22, 51, '#ffc090', [0, 40, 100, 80])
}
