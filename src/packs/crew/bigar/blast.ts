// Bigar has a sword for every toad and one to spare, but no say in what it is called.
import * as Kit from '../../../draws/blast/kit.ts'
import { scene } from '../../../draws/film/beats.ts'

Kit.CUTS.bigar = {
  rim: '#a8e0ff',
  brief: 'name',
  beats: scene({
    card: '1.1: 0.1 select, 0.45 ticket, 0.75 swing',
    swords: '1.1: 0.1 whoosh, 0.4 swing, 0.5 swing, 0.7 crit, 0.72 break_obj',
    name: '1: 0.15 confirm, 0.55 deny',
    spar: '1.2: 0.1 hit, 0.25 hit, 0.4 hit, 0.55 hit, 0.62 cancel',
    pose: '1.4: 0.1 glint, 0.2 star5',
  }),
}

const { eOut, hx, lerp, placed, poly, rect, rgba, seg, shine } = Kit
const { atan2, cos, PI, sin } = Math
const FROST = '#a8e0ff'

/** The toads before the town: where they sit and how large they are. */
const TOADS: readonly (readonly [x: number, s: number])[] = [
  [194, 0.33],
  [244, 0.36],
  [294, 0.33],
]
const GROUND = 216
/** Where he stands, beside the tower and not under its roof. */
const STAND = 112

Kit.PAINTERS.bigar = {
  card: Kit.advCard({
    name: 'Бигар',
    cls: 'мечник',
    stats: [
      ['Сила', 0.6],
      ['Ловкость', 0.78],
      ['Магия', 0.36],
      ['Интеллект', 0.44],
    ],
    big: ['Мечи', '#3a90d8', '#e0f4ff'],
    stamp: 'ВУНДЕРКИНД',
    fx(g, wow, _, { T }) {
      g.save()
      g.globalAlpha *= wow
      for (let i = 0; i < 8; i++) {
        const angle = 2 * T + (i * PI) / 4
        Kit.iceSword(g, 250 + 50 * cos(angle), 178 + 22 * sin(angle), angle + PI / 2, 22)
      }
      g.restore()
    },
  }),

  swords(S, hero) {
    const { g, t, T } = S
    const cut = seg(t, 0.7, 1)
    Kit.plainBack(g, T, true)
    for (const [i, [x, s]] of TOADS.entries()) {
      if (t < 0.7) Kit.toad(g, x, GROUND, s, T + i, { gape: 0.3 })
      else frozen(g, x, s, i, eOut(cut))
    }
    const flight = seg(t, 0.35, 0.7)
    const orbit = (i: number): Kit.Point => {
      const angle = 3 * T + (i * PI) / 3
      return { x: STAND + 50 * cos(angle), y: 150 + 17 * sin(angle) }
    }
    const circling = (behind: boolean): void => {
      for (let i = 0; i < 6; i++) {
        const from = orbit(i)
        if (seg(flight, 0.08 * i, 0.5 + 0.08 * i) > 0 || from.y < 150 !== behind) continue
        Kit.iceSword(g, from.x, from.y, 3 * T + (i * PI) / 3 + PI, 26)
      }
    }
    circling(true)
    Kit.actor(S, hero, STAND, 230, 0.86, { v: flight > 0 ? { mouth: 'open' } : undefined })
    circling(false)
    for (let i = 0; i < 6; i++) {
      const k = seg(flight, 0.08 * i, 0.5 + 0.08 * i)
      if (k <= 0 || k >= 1) continue
      const [from, [x, s]] = [orbit(i), TOADS[i % 3]]
      const to = { x, y: GROUND - 50 * s }
      const at = Kit.thrown(from, to, Kit.eIn(k))
      Kit.lighter(g, () => Kit.line(g, rgba(FROST, 0.5), 2, from.x, from.y, at.x, at.y))
      Kit.iceSword(g, at.x, at.y, atan2(to.y - from.y, to.x - from.x) + PI / 2, 26)
    }
    if (t < 0.7) return
    const sweep = seg(t, 0.7, 0.85)
    for (const [x, s] of TOADS) Kit.smear(g, x, GROUND - 42 * s, 36, -2.6, lerp(-2.6, 0.4, sweep), 1 - seg(t, 0.85, 1))
    Kit.flash(g, '#e8f8ff', 0.5 * (1 - seg(t, 0.7, 0.8)))
  },

  name(S, hero) {
    const { g, t, T } = S
    const hurt = t > 0.55
    Kit.guildBack(g, T)
    S.bust('grorax', 62, 244, 124, { v: { mouth: 'open' }, flip: true })
    S.bust(hero, 252, 246, 132, { v: hurt ? { mouth: 'open' } : undefined })
    shine(g, 156, 108, 40, '#ffffff', 0.3)
    Kit.greatsword(g, 146, 152, 0.2, 84)
    const tied = eOut(seg(t, 0.15, 0.35))
    if (tied > 0) {
      Kit.path(g, rgba('#f2eadc', tied), 1, [148, 148, 154, 166, 150, 178])
      placed(g, 152, 188, 0.08, 1.5 - 0.5 * tied, () => {
        g.globalAlpha *= tied
        rect(g, 'rgba(0, 0, 0, 0.4)', -42, -8, 88, 20)
        rect(g, '#f2eadc', -44, -10, 88, 20)
        rect(g, '#c83030', -44, -10, 88, 4)
        Kit.lettering(g, 'ВАЙЗО', 0, 6, Kit.serif(11), '#3a2410')
      })
    }
    Kit.bubble(g, 252, 88, 'Но это мой меч!', seg(t, 0.55, 0.66), true)
    if (hurt) Kit.sweat(g, T, 290, 152, 1, 1.4)
  },

  spar(S, hero) {
    const { g, t, T } = S
    const tired = seg(t, 0.6, 0.75)
    if (tired === 1) return exhausted(S, hero)
    Kit.cabbageField(g, T)
    Kit.ell(g, 'rgba(0, 0, 0, 0.3)', 206, 230, 22, 4)
    Kit.rimFigure(S, 'rageplo', 206, 230, '#ffd870', { k: 2, s: 0.9, v: { mouth: 'open', blush: true } })
    for (let i = 0; i < 4; i++) {
      const [at, y] = [0.1 + 0.15 * i, 112 + 10 * i]
      const k = seg(t, at, at + 0.12)
      if (k <= 0 || k >= 1) continue
      Kit.smear(g, 200, y, 46, -2.8 + 0.3 * i, lerp(-2.8, 0.6, k) + 0.3 * i, 1 - 0.4 * k)
      shine(g, 206, y, 20, '#d8f4ff', 0.8 * (1 - k))
    }
    Kit.hearts(g, T, 232, 104, 50, 4, 50, seg(t, 0.3, 0.4), 5)
    const x = lerp(140, 104, tired)
    const hand = Kit.handAt(S.look(hero), x, 230 + 4 * tired, 1.64, 1)
    const swing = t > 0.1 && t < 0.67 ? sin(2 * PI * ((t - 0.1) / 0.15)) : 0
    Kit.actor(S, hero, x, 230 + 4 * tired, 0.82, { v: { mouth: 'open' }, rot: -0.15 * tired })
    Kit.iceSword(g, hand.x + lerp(9, 2, tired), hand.y - lerp(18, -14, tired), lerp(0.5 + 0.7 * swing, 2.8, tired), 34)
  },
}

/** He has no breath left; she has not had enough. */
function exhausted(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  Kit.plainBack(g, T)
  S.bust('rageplo', 242, 246, 146, { v: { mouth: 'open', blush: true } })
  Kit.hearts(g, T, 196, 120, 96, 5, 60, 1, 7)
  S.bust(hero, 82, 254 + 2 * sin(9 * T), 130, { v: { mouth: 'open', closed: true } })
  Kit.sweat(g, T, 120, 164, 1, 1.4)
  Kit.puffs(g, T, 118, 200, 16)
  Kit.bubble(g, 92, 96, 'Почему она не падает?', seg(t, 0.75, 0.83), true)
}

/** A toad of ice that comes apart along a clean cut as `k` runs from 0 to 1. */
function frozen(g: Kit.Context, x: number, s: number, seed: number, k: number): void {
  const cut = GROUND - 44 * s
  const half = (top: number, height: number, dx: number, dy: number): void => {
    g.save()
    g.translate(dx, dy)
    g.beginPath()
    g.rect(x - 60, top, 120, height)
    g.clip()
    Kit.toad(g, x, GROUND, s, 0, { aloft: true })
    placed(g, x, GROUND, 0, s, () => {
      poly(g, rgba('#a8dcff', 0.55), [-86, 2, -88, -66, -66, -106, -20, -108, 30, -104, 66, -78, 78, -40, 80, 2])
      poly(g, rgba('#f0fcff', 0.5), [-86, 2, -88, -66, -66, -106, -56, -106, -74, -62, -70, 2])
      poly(g, rgba('#f0fcff', 0.35), [10, 2, 28, -104, 40, -98, 24, 2])
    })
    g.restore()
  }
  Kit.ell(g, 'rgba(0, 0, 0, 0.25)', x, GROUND, 76 * s, 9 * s)
  half(cut, 80, 0, 0)
  half(cut - 100, 100, 16 * k, -6 * k)
  shine(g, x - 6, cut, 30, '#d8f4ff', 1 - k)
  for (let i = 0; i < 5; i++) {
    const [left, height] = [x - 34 + 17 * i, 8 + 8 * hx(i, seed, 51)]
    poly(g, '#8ac8f0', [left - 4, GROUND + 4, left, GROUND + 4 - height, left + 4, GROUND + 4])
    poly(g, '#e8faff', [left - 3, GROUND + 4, left, GROUND + 4 - height, left, GROUND + 4])
  }
}

Kit.LINES.bigar = {
  swords: ['Бигар', 'Мечей шесть, жаб три. Не хватает жаб!'],
  name: ['Гроракс', 'Нарекаю! Прогноз: к вечеру привыкнет.'],
  spar: ['Рагепло', 'Превосходно! А если двумя мечами сразу?'],
}
Kit.QUOTES.bigar = 'Ледяные мечи бесплатные! Беру последний. Последние восемь.'
