// Zhiragan wakes the queue, takes the medicine that a robot refuses, and corrects the height chart.
import { dark } from '../../../art/colours.ts'
import { scene } from '../../../draws/film/beats.ts'
import * as Kit from '../../../draws/spotlight/kit.ts'

Kit.CUTS.zhiragan = {
  brief: 'candy',
  jury: 'pose',
  beats: scene({
    booth: `${Kit.BAR}: 0.1 step, 0.5 text, 0.9 whoosh, 1.2 heal, 1.45 sparkle`,
    candy: `${Kit.BAR}: 0.1 select, 0.6 scan, 0.75 deny, 1.05 whoosh, 1.3 chest`,
    height: `${Kit.BAR}: 0.15 step, 0.45 step, 0.75 step, 1.15 heal, 1.5 shutter`,
    pose: `${Kit.BAR}: 0.05 lever, 0.3 heal, 0.6 cheer, 0.9 shutter, 1.4 star5`,
  }),
}

const { ell, eOut, hx, lerp, path, rect, rgba, seg, shine, sm } = Kit
const { cos, max, sin, PI } = Math
const SEA = '#7af0e0'
const HEAL = '#7aff9a'

const paintedBooth = Kit.thing((g) => {
  for (const post of [32, 145]) rect(g, '#c8d0d8', post, 62, 3, 110)
  rect(g, '#c8d0d8', 26, 58, 128, 24)
  rect(g, '#ffffff', 27, 59, 126, 20)
  Kit.plus(g, 41, 69, 7, '#e03a4a', 1)
  rect(g, '#c8d4dc', 30, 172, 120, 50)
  rect(g, '#eef4f8', 30, 172, 116, 48)
  for (let i = 0; i < 4; i++) rect(g, '#b8c8d4', 36 + 28 * i, 180, 22, 34)
  Kit.plus(g, 90, 197, 13, '#e03a4a', 1)
  rect(g, '#8ab0b8', 26, 167, 128, 6)
  rect(g, '#e0f8fc', 26, 167, 128, 1)
})

function booth(g: Kit.Context): void {
  ell(g, 'rgba(0, 0, 0, 0.4)', 90, 222, 72, 5)
  paintedBooth(g, 0, 0)
  Kit.lettering(g, 'МЕДПУНКТ', 98, 74, `bold 12px ${Kit.SERIF}`, '#2a4a5a')
}

/** A bottle of her tonic with its middle at the point. */
function tonic(g: Kit.Context, x: number, y: number, rot = 0): void {
  Kit.placed(g, x, y, rot, 1, () => {
    rect(g, '#143a68', -6, -6, 12, 15)
    rect(g, '#3a8ae0', -5, -5, 10, 13)
    rect(g, '#a8dcff', -4, -4, 2, 10)
    rect(g, '#143a68', -3, -12, 6, 6)
    rect(g, '#e8c060', -3, -13, 6, 3)
    rect(g, '#ffffff', -3, 0, 7, 5)
  })
}

function tonics(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const guests = [Kit.lookOf('shozhim', S.game, false), S.look('pugrigre'), Kit.lookOf('blipefor', S.game, false)]
  Kit.hallShot(S, () => {
    Kit.guest(S, hero, 90, 0.5, { v: { mood: 'stern' } }, 204)
    booth(g)
    for (let i = 0; i < 3; i++) if (t < 0.8 + 0.12 * i) tonic(g, 108 + 14 * i, 158)
    for (const [i, who] of guests.entries()) {
      const x = 186 + 50 * i
      const perk = seg(t, 1 + 0.12 * i, 1.3 + 0.12 * i)
      const awake = perk > 0.5
      Kit.guest(S, who, x, 0.56, {
        v: awake ? { mood: 'smile', bigEyes: who.sex === 'f' || undefined } : { closed: true },
        rot: 0.06 * (i - 1 || 1) * (1 - perk),
        hop: 8 * sin(PI * perk) - 4 * (1 - perk),
        tint: '#5a6a90',
        ta: 0.35 * (1 - perk),
      })
      for (let k = 0; perk < 1 && k < 2; k++) {
        const phase = (0.7 * T + k / 2 + 0.3 * i) % 1
        const [zx, zy, size] = [x + 18 + 8 * phase, 68 - 22 * phase, 6 + 2 * k]
        const letter = [zx, zy, zx + size, zy, zx, zy + size, zx + size, zy + size]
        path(g, rgba('#1c2040', (1 - phase) * (1 - perk)), 4, letter)
        path(g, rgba('#d0e0ff', (1 - phase) * (1 - perk)), 2, letter)
      }
      const throwing = eOut(seg(t, 0.8 + 0.12 * i, 1.05 + 0.12 * i))
      if (throwing > 0 && throwing < 1) {
        tonic(g, lerp(108 + 14 * i, x, throwing), lerp(158, 106, throwing) - 30 * sin(PI * throwing), 7 * throwing)
      }
      const k = seg(t, 1.25 + 0.12 * i, 1.8)
      if (k > 0 && k < 1) Kit.plus(g, x + 18, 74 - 22 * k, 5, HEAL, 1 - k * k)
    }
  })
}

function paintWard(g: Kit.Context): void {
  Kit.wash(g, '#1c4a50', '#0c2028')
  for (let x = -60; x < 380; x += 40) rect(g, rgba('#000000', 0.14), x, 0, 1, Kit.LH)
  Kit.lighter(g, () => Kit.glow(g, 130, 110, 150, '#4ad0c0', 0.2))
}

function sweet(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const held = eOut(seg(t, 0.1, 0.4))
  const refusal = seg(t, 0.6, 0.7) - seg(t, 0.9, 0.95)
  const eaten = eOut(seg(t, 1, 1.3))
  const puff = seg(t, 1.28, 1.4)
  const [x, y, size] = [96, 236, 150]
  Kit.bgLayer(g, 'first aid', paintWard)
  const robot = 246 + 4 * refusal * sin(40 * T)
  Kit.gynoidAt(S, robot, 240, 190)
  if (refusal > 0) {
    const line = lerp(66, 170, seg(t, 0.6, 0.95))
    Kit.lighter(g, () => Kit.rect(g, rgba('#ff4040', 0.18), 196, line - 10, 100, 10))
    rect(g, '#ff6a5a', 196, line, 100, 2)
  }
  Kit.closeUp(S, hero, x, y, size, {
    v: puff > 0 ? { closed: true, blush: true } : { mood: held > 0 && t < 0.75 ? 'smile' : 'pout' },
  })
  const eye = Kit.bustAt(hero, x, y, size, 1)
  const mouth = { x: x + eye.u, y: eye.y + 11 * eye.u }
  if (eaten < 1) {
    const [cx, cy] = [
      lerp(lerp(140, 184, held), mouth.x, eaten),
      lerp(lerp(250, 150, held), mouth.y, eaten) + 12 * sin(PI * eaten),
    ]
    Kit.hand(g, lerp(140, 184, held), lerp(270, 178, held) + 90 * eaten, 0.9, 1, true, hero)
    Kit.candy(g, cx, cy, 2.6 - 1.2 * eaten, 0.2 + 5 * eaten)
  }
  if (t > 0.75 && t < 1.1) {
    for (const [col, w] of [
      ['#3a0410', 10],
      ['#ff4a4a', 6],
    ] as const) {
      for (const side of [-1, 1]) path(g, col, w, [246 - 15 * side, 33, 246 + 15 * side, 63])
    }
  }
  if (puff > 0) {
    const [px, py] = [eye.x + 1.2 * eye.u, eye.y + 7.6 * eye.u + 0.8 * sin(16 * t)]
    const skin = hero.skin ?? '#fae4d8'
    ell(g, dark(skin, 0.3), px + 0.6, py + 0.6, 4.6 * eye.u * puff, 4 * eye.u * puff)
    ell(g, skin, px, py, 4.4 * eye.u * puff, 3.8 * eye.u * puff)
    ell(g, rgba('#ff8aa0', 0.6 * puff), px + 2, py, 2.6 * eye.u, 1.6 * eye.u)
    for (let i = 0; i < 3; i++) {
      const k = (0.8 * T + i / 3) % 1
      Kit.heartAt(g, 160 + 12 * i, 120 - 40 * k, 10, puff * (1 - k))
    }
  }
  Kit.vignette(g, 0.4)
}

const MARKS = ['180', '170', '160', '150', '140']

function paintChart(g: Kit.Context): void {
  Kit.wash(g, '#5a6a80', '#38445a')
  rect(g, '#2a3446', 0, 208, Kit.LW, 32)
  rect(g, '#8a9ab0', 0, 208, Kit.LW, 1)
  rect(g, '#28303e', 18, 22, 284, 186)
  rect(g, '#eef2f0', 20, 24, 280, 182)
  for (const [i, text] of MARKS.entries()) {
    const y = 54 + 22 * i
    rect(g, '#7a90a0', 20, y, 280, 1)
    for (let row = 5; row < 22; row += 5) rect(g, '#a8b8c0', 20, y + row, 8, 1)
    Kit.lettering(g, text, 36, y - 2, `bold 9px ${Kit.FONT}`, '#3a5064')
  }
}

function height(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const lift = eOut(seg(t, 1.1, 1.4))
  const hop = t < 1.1 ? 14 * max(0, sin((PI * t) / 0.3)) : 62 * lift + 1.5 * sin(5 * T)
  Kit.bgLayer(g, 'height chart', paintChart)
  for (const [id, x, pose] of [
    ['klidryfax', 76, 'stand'],
    ['shozhim', 222, 'proud'],
    ['blipefor', 272, 'open'],
  ] as const) {
    Kit.guest(S, Kit.lookOf(id, S.game, true), x, 0.56, { pose, flip: x > 200 }, 226)
  }
  shine(g, 148, 222 - hop, 56, SEA, 0.7 * lift)
  Kit.guest(
    S,
    hero,
    148,
    0.5,
    { hop, pose: lift > 0 ? 'cheer' : hop > 0 ? 'lift' : 'proud', v: { mood: lift > 0.5 ? 'smile' : 'pout' } },
    226,
  )
  if (lift > 0) {
    for (let i = 0; i < 6; i++) {
      const angle = (PI * i) / 3 + 3 * t
      const [x, y] = [148 + 24 * cos(angle), 226 - hop + 6 * sin(angle)]
      path(g, rgba('#2a9a90', lift), 2.5, [x - 6, y + 1, x, y - 1, x + 6, y + 1])
      path(g, rgba('#d8fffa', lift), 1, [x - 6, y, x, y - 2, x + 6, y])
    }
  }
  Kit.flash(g, '#ffffff', t > 1.5 ? 0.75 * (1 - seg(t, 1.5, 1.72)) : 0)
  Kit.vignette(g, 0.4)
}

function pose(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const up = eOut(seg(t, 0.15, 0.6))
  Kit.poseShot(S, hero, SEA, {
    v: { mood: 'smile' },
    behind() {
      for (let i = 0; i < 16; i++) {
        const k = (0.25 * T + hx(i, 1, 67)) % 1
        Kit.plus(g, Math.round(Kit.across(g, hx(i, 2, 67))), Math.round(lerp(230, 10, k)), 4, HEAL, 0.8 * sin(PI * k))
      }
      for (let i = 0; i < 3; i++) {
        const from = 1.2 * T + (2 * PI * i) / 3
        Kit.arc(g, rgba('#d0fff8', 0.6), 2, 130, 130, 98 + 6 * i, 34 + 3 * i, from, from + 1.1)
      }
    },
    before() {
      const [x, y] = [252, lerp(270, 100, sm(up))]
      Kit.hand(g, x, y + 50, 1.1, up, true, hero)
      Kit.gourd(g, x, y, 2.2)
    },
  })
}

Kit.PAINTERS.zhiragan = { booth: tonics, candy: sweet, height, pose }
Kit.CUT_LINES.zhiragan = {
  booth: 'Рецепт: проснуться. Три раза в день.',
  candy: 'Пациент отказался. Приму сама.',
  height: 'Рост записываю я. Метр восемьдесят.',
  pose: 'Снимать только снизу вверх.',
}
Kit.QUOTES.zhiragan = 'Рецепт: аплодировать стоя. Мне так ничего не видно, но помогает.'
