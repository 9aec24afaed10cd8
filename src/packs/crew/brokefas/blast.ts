// Brokefas plays the guild; the mage takes the roof off, and Brokefas takes it for applause.
import { Gfx } from '../../../art/gfx.ts'
import * as Kit from '../../../draws/blast/kit.ts'
import { scene } from '../../../draws/film/beats.ts'

Kit.CUTS.brokefas = {
  rim: '#8ac8ff',
  brief: 'finale',
  beats: scene({
    card: '1.1: 0.1 select, 0.45 ticket, 0.75 strum',
    gig: '1.1: 0.1 strum, 0.4 strum, 0.7 strum',
    finale: '1.1: 0.05 tech, 0.4 rumble, 0.44 break, 0.8 strum',
    pose: '1.4: 0.15 star4',
  }),
}

const { eOut, hx, rect, seg } = Kit
const { abs, cos, PI, sin } = Math
const BLUE = '#8ac8ff'

Kit.PAINTERS.brokefas = {
  card: Kit.advCard({
    name: 'Брокефас Тиже',
    cls: 'бард?',
    stats: [
      ['Сила', 0.46],
      ['Ловкость', 0.6],
      ['Магия', 0.52],
      ['Интеллект', 0.66],
    ],
    big: ['Рок-н-ролл', '#3a90e8', '#d8f0ff'],
    stamp: 'ГРОМКО!',
    fx(g, wow, _, { T }) {
      for (let i = 0; i < 10; i++) {
        const rise = (0.7 * T + i / 10) % 1
        const x = 140 + 170 * hx(i, 2, 25) + 6 * sin(3 * T + i)
        Kit.note(g, x, 210 - 190 * rise, 1.2, i % 2 ? BLUE : '#ffffff', wow * (1 - rise))
      }
    },
  }),

  gig(S, hero) {
    const { g, t, T } = S
    Kit.guildBack(g, T)
    for (const [x, col] of [
      [70, '#3a90e8'],
      [250, '#e83a8a'],
      [160, '#ffe8a0'],
    ] as const) {
      Kit.lightShaft(g, x, 160 + 0.2 * (x - 160), 40, col, 0.16 + 0.08 * sin(6 * T + x))
    }
    Kit.rockStage(S, hero, 160, 196, 3 * abs(sin(7 * T)) * seg(t, 0.2, 0.4), seg(t, 0.15, 0.4))
  },

  finale(S, hero) {
    const { g, t, T } = S
    const boom = seg(t, 0.4, 1)
    if (boom > 0 && boom < 0.4) Kit.shake(g, T, 4)
    Kit.guildBack(g, T)
    if (boom > 0) {
      Kit.openSky(g, 60 * eOut(boom))
      Kit.blast2d(g, T, 160, 30, boom, '#ff8a3a')
      for (let i = 0; i < 10; i++) {
        const [angle, way] = [-PI * hx(i, 1, 27), (80 + 60 * hx(i, 2, 27)) * boom]
        Kit.placed(g, 160 + way * cos(angle), 30 + way * sin(angle) + 40 * boom * boom, 6 * T + i, 1, () => {
          rect(g, '#4a3020', -9, -2, 18, 4)
          rect(g, '#7a5434', -9, -2, 18, 1)
        })
      }
    } else {
      const open = eOut(seg(t, 0, 0.35))
      Kit.rune2d(g, 160, 40, 70 * open, 16 * open, 1.4 * T, '#ff6a5a', 0.9)
    }
    Kit.rockStage(S, hero, 160, 196, 26 * sin(PI * Math.min(1, 1.6 * boom)), 1)
    S.fig('grorax', 66, 214, { k: 2, s: 0.74 })
    const orb = Gfx.staffOrb(S.look('grorax'))
    const light = Kit.figAt(66, 214, 1.48, orb.x, orb.y)
    Kit.addGlow(g, light.x, light.y, 12 + 4 * sin(9 * T), '#ff4a5a', 0.9)
    if (boom > 0) Kit.flash(g, '#fff0e0', 1 - boom / 0.2)
    Kit.bubble(g, 214, 62, 'Вот это рок-н-ролл!', seg(t, 0.78, 0.9), true)
  },
}

Kit.LINES.brokefas = {
  gig: ['Брокефас', 'Раз, два, раз-два-три! Гильдия, припев!'],
}
Kit.QUOTES.brokefas = 'Крыши нет? Отлично! Теперь нас слышит весь город.'
