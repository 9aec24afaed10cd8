// Grorax: a name, five circles, one spell. Somebody has to carry her home.
import { Gfx } from '../../../art/gfx.ts'
import { t as inLang } from '../../../core/language.ts'
import { onPerson, person } from '../../../draws/blast/hill.ts'
import * as Kit from '../../../draws/blast/kit.ts'
import { scene } from '../../../draws/film/beats.ts'

Kit.CUTS.grorax = {
  rim: '#ff5a4a',
  brief: 'blast',
  beats: scene({
    card: '1.1: 0.1 select, 0.45 ticket, 0.75 tech',
    name: '1: 0.05 swing, 0.5 glint',
    circles: '1: 0.05 tech, 0.5 buff',
    blast: '0.9: 0 rumble, 0.05 break',
    fall: '0.8: 0.3 step',
    carry: '1.2: 0.2 step, 0.7 step',
    pose: '1.3: 0.15 star5',
  }),
}

const { ell, eOut, hx, LH, LW, lerp, lettering, line, path, poly, rect, rgba, seg, shine, sm } = Kit
const { abs, PI, round, sin } = Math
const RED = '#ff6a5a'
const INK = '#1a0606'
/** The light of the burning castle, and skin in it. */
const WARM = '#ff9a6a'
const SKIN = '#b08c84'

Kit.PAINTERS.grorax = {
  card: Kit.advCard({
    name: 'Гроракс',
    cls: 'архимаг',
    stats: [
      ['Сила', 0.16],
      ['Ловкость', 0.22],
      ['Магия', 0.98],
      ['Интеллект', 0.94],
    ],
    // Elsewhere the same word is a banner's name.
    get big() {
      return [inLang('Взрыв', 'Blast'), '#d83a3a', '#ffd0a0'] as const
    },
    lift: 22,
    stamp: 'ЗАКЛИНАНИЙ: ОДНО',
    fx(g, wow, _, { T }) {
      for (let i = 0; i < 16; i++) {
        const rise = (0.8 * T + hx(i, 1, 65)) % 1
        const col = rgba(i % 2 ? '#ff6a4a' : '#ffd070', wow * (1 - rise))
        rect(g, col, round(130 + 190 * hx(i, 2, 65)), round(230 * (1 - rise)), 2, 2)
      }
    },
  }),

  name(S, hero) {
    const { g, t, T } = S
    const glint = seg(t, 0.3, 0.5)
    Kit.dusk(g, true)
    const ring = 120 * eOut(seg(t, 0, 0.5))
    Kit.rune2d(g, 196, 139, ring, ring, 0.6 * T, RED, 0.6)
    S.bust(hero, 196, 280, 190, { s: 1.2 })
    const eye = Kit.bustAt(hero, 196, 280, 190, -1, { s: 1.2 })
    shine(g, eye.x, eye.y, 16 + 6 * sin(10 * T), '#ff2a3a', glint)
    Kit.star4(g, eye.x, eye.y, 9 + 7 * eOut(seg(t, 0.35, 0.6)), '#ffd0d0', glint)
    Kit.embers(g, T, 30, 13, 0, LW, LH, '#ff6a4a')

    const title = eOut(seg(t, 0.5, 0.7))
    if (title > 0) {
      Kit.placed(g, 68, 62, -0.12, lerp(1.8, 1, title), () => {
        const font = `bold 26px ${Kit.SERIF}`
        lettering(g, 'ГРОРАКС', 2, 2, font, rgba(INK, title))
        lettering(g, 'ГРОРАКС', 0, 0, font, rgba('#ff4a3a', title))
        const small = `italic 9px ${Kit.SERIF}`
        lettering(g, 'архимаг бывшей деревни магов', 1, 15, small, rgba(INK, title))
        lettering(g, 'архимаг бывшей деревни магов', 0, 14, small, rgba('#ffd0c8', title))
      })
    }
    // Her cape sweeps off the picture.
    const wipe = lerp(-70, 470, eOut(seg(t, 0, 0.45)))
    if (wipe < 460) {
      poly(g, '#14101a', [wipe, 0, 500, 0, 500, LH, wipe - 80, LH])
      poly(g, '#d8b444', [wipe, 0, wipe + 4, 0, wipe - 76, LH, wipe - 80, LH])
    }
  },

  circles(S, hero) {
    const { g, t, T } = S
    const sink = 70 * sm(seg(t, 0.3, 1))
    Kit.dusk(g, true)
    Kit.stars(g, T, 40, 4, 0.5, 120)
    g.save()
    g.translate(0, round(sink))
    for (let i = 4; i >= 0; i--) {
      const open = eOut(seg(t, 0.14 * i, 0.14 * i + 0.35))
      const turn = (i % 2 ? -1.4 : 1.4) * T
      Kit.rune2d(g, 160, 60 - 24 * i, (50 + 14 * i) * open, (12 + 3 * i) * open, turn, i % 2 ? RED : '#ffb070', open)
    }
    ell(g, 'rgba(0, 0, 0, 0.4)', 160, 233, 34, 5)
    Kit.rimFigure(S, hero, 160, 232, '#ff4a4a', { k: 3, s: 0.82, v: { mouth: 'open' } })
    const { x, y } = Gfx.staffOrb(hero)
    const orb = Kit.figAt(160, 232, 2.46, x, y)
    const beam = 0.5 * seg(t, 0.2, 0.5)
    Kit.lighter(g, () => line(g, rgba('#ff8a7a', beam), 2, orb.x, orb.y, 160, -90))
    shine(g, orb.x, orb.y, 14 + 4 * sin(9 * T), '#ff4a5a', 1)
    g.restore()
    Kit.embers(g, T, 40, 41, 40, 280, 230, '#ff6a4a')
  },

  blast(S, hero) {
    const { g, t, T } = S
    Kit.shake(g, T, 4 * (1 - seg(t, 0, 0.6)))
    Kit.dusk(g, true)
    poly(g, '#1a0c10', [0, 146, 50, 132, 110, 142, 170, 128, 240, 130, 290, 142, 320, 134, 320, 190, 0, 190])
    Kit.blast2d(g, T, 206, 124, t / 0.9, '#ff8a3a')
    const q = eOut(t / 0.9)
    Kit.arc(g, rgba('#ffd8a0', 1 - q), 2, 206, 150, lerp(20, 220, q), lerp(4, 28, q))
    poly(g, '#140a0c', [0, 186, 320, 180, 320, LH, 0, LH])
    const size = { k: 3, s: 0.82 }
    S.fig(hero, 96, 244, { ...size, tint: '#ff8a3a' })
    S.fig(hero, 94, 244, { ...size, tint: '#140a10', ta: 0.94 })
    Kit.flash(g, '#fff0e0', 1 - t / 0.12)
  },

  fall(S, hero) {
    const { g, t, T } = S
    const down = eOut(seg(t, 0, 0.35))
    const landed = seg(t, 0.35, 0.7)
    Kit.hillBack(g, T, undefined, 'ruins')
    castleSmoke(g, T, 5)
    const [x, y] = [lerp(190, 250, down), lerp(214, 196, down) - 4 * sin(PI * seg(t, 0.35, 0.55))]
    ell(g, 'rgba(0, 0, 0, 0.35)', lerp(190, 168, down), lerp(215, 208, down), lerp(20, 84, down), 5)
    S.fig(hero, x, y, { k: 2, s: 1, rot: (-PI / 2) * down, v: { closed: down === 1, mouth: 'open' } })
    for (let i = 0; i < 6 && landed > 0 && landed < 1; i++) {
      const start = 102 + 16 * i
      ell(
        g,
        rgba('#c8b890', 0.8 * (1 - landed)),
        start + (start - 142) * landed,
        206 - 10 * landed,
        5 + 8 * landed,
        3 + 5 * landed,
      )
    }
    if (t < 0.35) return
    Kit.puffs(g, T, 70, 168, 16, 0.8, 1)
    Kit.shout(g, '…', 74, 150, 20, '#ffffff', seg(t, 0.35, 0.45))
  },

  carry(S, hero) {
    const { g, t, T } = S
    Kit.hillBack(g, T, '#ff8a5a', 'ruins')
    castleSmoke(g, T, 7)
    const x = lerp(126, 142, t / 1.2)
    const spot = { x, y: 236 - 2 * abs(sin(6 * T)), h: 172 }
    const at = (fx: number, fy: number): Kit.Point => onPerson(spot, { x: fx, y: fy })
    ell(g, 'rgba(26, 12, 8, 0.5)', x - 26, 236, 54, 5)

    // She rides on his back. What shows of her is her head beside his, and her arms and legs around him.
    const shade = { tint: '#2a1418', ta: 0.4 }
    g.save()
    g.beginPath()
    g.rect(-60, 0, 440, at(0, 33).y)
    g.clip()
    const her = { ...spot, x: x + 19, y: spot.y - 30 }
    person(S, 'grorax', her, WARM, { ...shade, rot: 0.1, v: { ...Kit.without({ look: hero }, 'mstaff'), closed: true } })
    g.restore()
    person(S, 'pugrigre', spot, WARM, shade)
    for (const [side, col] of [
      [-1, '#4a3438'],
      [1, '#a89490'],
    ] as const) {
      const [hip, knee, heel] = [at(24 + 9 * side, 53), at(24 + 16 * side, 55), at(24 + 15 * side, 68)]
      limb(g, col, 11, [hip, knee, heel])
      limb(g, '#96442a', 12, [at(24 + 15 * side, 66), heel, at(24 + 18 * side, 70)])
    }
    const up = eOut(seg(t, 0.5, 0.75))
    const free = at(lerp(28, 55, up), lerp(38, 21, up))
    hug(g, [at(14, 29), at(17, 34), at(23, 37)])
    if (up > 0.6) mark(g, free, t, seg(up, 0.6, 0.9))
    hug(g, [at(34, 29), at(lerp(33, 49, up), lerp(34, 31, up)), free])
    Kit.vignette(g, 0.45)
  },
}

/** An arm or a leg in the evening light. */
function limb(g: Kit.Context, col: string, w: number, joints: readonly Kit.Point[]): void {
  const points = joints.flatMap(({ x, y }) => [x, y])
  g.save()
  g.lineCap = 'round'
  g.lineJoin = 'round'
  path(g, '#1c0e12', w + 2, points)
  path(g, col, w, points)
  g.restore()
}

/** What is left of the castle smokes. */
function castleSmoke(g: Kit.Context, T: number, n: number): void {
  for (let i = 0; i < n; i++) {
    const rise = (0.2 * T + i / n) % 1
    const x = 169 + 14 * sin(2.4 * i) * rise + 10 * rise
    ell(g, rgba(i % 2 ? '#4a3430' : '#5a4038', 0.6 * (1 - rise)), x, 92 - 70 * rise, 8 + 20 * rise, 6 + 13 * rise)
  }
}

/** One of her arms, up to the hand. */
function hug(g: Kit.Context, joints: readonly [Kit.Point, Kit.Point, Kit.Point]): void {
  limb(g, '#8a2a30', 6, joints)
  ell(g, '#1c0e12', joints[2].x, joints[2].y, 5, 5)
  ell(g, SKIN, joints[2].x, joints[2].y, 4, 4)
}

/** The mark of the blast on its stick, from the hand that holds it. She has her own opinion of the mark. */
function mark(g: Kit.Context, hand: Kit.Point, t: number, a: number): void {
  Kit.pinned(g, hand.x, hand.y, 1, 0.12, () => {
    g.globalAlpha *= a
    rect(g, '#7a5430', -1, -30, 3, 38)
    g.translate(0, -38)
    g.scale(Math.max(0.05, abs(1 - 2 * seg(t, 0.88, 1.02))), 1)
    rect(g, '#2a1a10', -21, -14, 42, 26)
    rect(g, '#f2eadc', -20, -13, 40, 24)
    rect(g, '#c83030', -20, -13, 40, 4)
    lettering(g, t < 0.95 ? '90' : '100', 0, 7, `bold 16px ${Kit.SERIF}`, Kit.INK)
  })
}

Kit.LINES.grorax = {
  circles: ['Гроракс', 'Ожидаются осадки в виде замка!'],
  blast: ['Гроракс', 'Рокотьма!'],
  fall: ['Гроракс', 'Полный… штиль…'],
  carry: ['Пугригре', 'Девяносто баллов. И не подправляй!'],
}
Kit.QUOTES.grorax = 'Завтра ясно, днём вспышка. К вечеру меня несут.'
