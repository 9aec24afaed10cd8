// Mitolar brings in a man who hangs on the wall beside him, and is hit by the one knight who never hits anything.
import * as Kit from '../../../draws/blast/kit.ts'
import { scene } from '../../../draws/film/beats.ts'

Kit.CUTS.mitolar = {
  rim: '#b8a8ff',
  brief: 'hunt',
  beats: scene({
    card: '1.1: 0.1 select, 0.45 ticket, 0.75 debuff',
    hunt: '1.2: 0.12 step, 0.38 whoosh, 0.46 debuff, 0.6 hit, 0.8 deny',
    gears: '1.2: 0.18 swing, 0.3 crit, 0.34 break_obj, 0.56 heal, 0.7 heal, 0.84 cancel',
    pose: '1.4: 0.15 star4',
  }),
}

const { chain, ell, eOut, gear, hx, lerp, rect, seg, shine } = Kit
const { cos, min, PI, sin } = Math
const STEEL = '#d8d0f0'
const BRASS = ['#c8a050', '#b8b0c8']
/** Where they stand, above what is said. */
const FLOOR = 206

Kit.PAINTERS.mitolar = {
  card: Kit.advCard({
    name: 'Митолар',
    cls: 'ловчая',
    stats: [
      ['Сила', 0.66],
      ['Ловкость', 0.6],
      ['Магия', 0.4],
      ['Интеллект', 0.5],
    ],
    big: ['Хватка', '#6a5ad8', '#e0d8ff'],
    stamp: 'КУКЛА БЕЗ НИТОК',
    fx(g, wow, _, { T }) {
      for (let i = 0; i < 7; i++) {
        const fall = (0.45 * T + i / 7) % 1
        g.save()
        g.globalAlpha *= wow * (1 - 0.4 * fall)
        gear(g, 140 + 170 * hx(i, 2, 108), 250 * fall - 20, 5 + 2 * (i % 3), 3 * T + i, BRASS[1])
        g.restore()
      }
    },
  }),

  hunt(S, hero) {
    const { g, t, T } = S
    if (t > 0.78) return recognised(S, hero)
    const [shot, pull] = [seg(t, 0.36, 0.46), seg(t, 0.56, 0.72)]
    if (pull > 0 && pull < 0.3) Kit.shake(g, T, 4)
    Kit.guildBack(g, T)
    wanted(S, 236, 70, 1)
    const x = lerp(-40, 70, eOut(seg(t, 0, 0.3)))
    Kit.actor(S, hero, x, FLOOR, 0.8, { v: { mood: 'serious' } })
    const hand = Kit.handAt(hero, x, FLOOR, 1.6, 1)

    if (pull === 0) {
      const up = 26 * eOut(shot)
      Kit.clip(g, 200, 0, 100, FLOOR - 6, () =>
        S.fig('pugrigre', 250, FLOOR + 60 - up, { k: 2, s: 0.7, v: shot === 1 ? { mouth: 'open' } : undefined }),
      )
      if (shot === 0) Kit.puffs(g, T, 240, 136, 18, 0.7)
    }
    crate(g, 220, FLOOR)
    if (pull > 0) {
      const way = eOut(pull)
      const [caught, y] = [lerp(250, 146, way), FLOOR - 34 * sin(PI * min(1, 1.4 * pull + 0.2)) * (1 - pull)]
      ell(g, 'rgba(0, 0, 0, 0.25)', caught, FLOOR, 18, 3)
      S.fig('pugrigre', caught, y, { k: 2, s: 0.7, rot: -0.3 * (1 - way), v: { mouth: 'open' } })
      chain(g, hand.x, hand.y, caught - 12, y - 58, 1, STEEL)
      for (const row of [66, 54, 42]) chain(g, caught - 17, y - row, caught + 17, y - row + 5, 1, STEEL)
    } else if (shot > 0) {
      chain(g, hand.x, hand.y, 246, 146, shot, STEEL)
      shine(g, 246, 146, 16, '#8a7aff', 0.6 * shot)
      if (shot === 1) Kit.shout(g, '!', 280, 140, 24, '#ffffff')
    }
  },

  gears(S, hero) {
    const { g, t, T } = S
    if (t > 0.52) return treated(S, hero)
    const [swing, hit] = [seg(t, 0.14, 0.3), seg(t, 0.3, 0.5)]
    if (hit > 0 && hit < 0.3) Kit.shake(g, T, 5)
    Kit.plainBack(g, T, true)
    dummy(g, 250, FLOOR)
    const shiver = hit > 0 ? 1.5 * sin(40 * T) : 0
    Kit.actor(S, hero, 186 + shiver, FLOOR, 0.8, { flip: true, v: hit > 0 ? { mouth: 'open' } : undefined })
    const v = { ...Kit.unarmed({ look: S.look('rageplo') }), ...(hit > 0 && ({ mouth: 'open' } as const)) }
    Kit.actor(S, 'rageplo', 98, FLOOR, 0.8, { v, rot: 0.08 * swing })
    const hand = Kit.handAt(S.look('rageplo'), 98, FLOOR, 1.6, 1)
    const angle = lerp(-1.4, 1.5, eOut(swing))
    Kit.greatsword(g, hand.x + 6, hand.y, angle, 62)
    if (swing > 0 && swing < 1) Kit.smear(g, hand.x, hand.y, 66, -1.4 - PI / 2, angle - PI / 2, 0.9)
    if (hit === 0) return
    shine(g, 178, 134, 50 * (1 - hit), '#ffffff', 0.9)
    for (let i = 0; i < 7; i++) {
      const angle = (i % 2 ? 1 : -1) * (0.6 + 0.8 * hx(i, 1, 109))
      const way = (50 + 50 * hx(i, 2, 109)) * eOut(hit)
      const y = 134 - way * cos(angle) + 70 * hit * hit
      gear(g, 182 + way * sin(angle), min(y, FLOOR), 4 + 2 * (i % 3), 8 * T + i, BRASS[i % 2])
    }
  },
}

/** He denies everything, and there he hangs. */
function recognised(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const shown = eOut(seg(t, 0.78, 0.86))
  Kit.guildBack(g, T)
  wanted(S, 160, 66, 1.1)
  S.bust(hero, 62, 208, 122, { v: { mood: 'blank' } })
  const x = 258 + 1.5 * sin(20 * T)
  S.bust('pugrigre', x, 204, 122, { flip: true, v: { mouth: 'open' } })
  for (const row of [182, 191]) chain(g, x - 48, row, x + 48, row + 5, 1, STEEL)
  chain(g, 96, 190, x - 48, 184, 1, STEEL)
  table(g)
  const eye = Kit.bustAt(S.look('pugrigre'), x, 204, 122, 1, { flip: true })
  Kit.sweat(g, T, eye.x - 14 * eye.u, eye.y - 6 * eye.u, shown, 1.6)
  Kit.bubble(g, 262, 54, 'Это не я!', shown, true)
}

/** Nothing heals brass. */
function treated(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const heal = seg(t, 0.54, 0.76)
  const fails = seg(t, 0.76, 0.84)
  Kit.plainBack(g, T, true)
  // One of her own wheels, in the hand of whoever knocked it out.
  const v = { ...Kit.unarmed({ look: S.look('rageplo') }), blush: true, mouth: 'open' } as const
  Kit.bustHolding(S, 'rageplo', 44, 240, 112, { v }, 1, () => gear(g, 0, -14, 15, 0.4 * sin(3 * T), BRASS[0]))
  S.bust('zibek', lerp(380, 272, eOut(seg(t, 0.52, 0.62))), 240, 116, { flip: true, v: { mouth: 'open' } })
  shine(g, 162, 160, 70, '#7aff9a', 0.45 * heal * (1 - fails) * (0.7 + 0.3 * sin(10 * T)))
  const shiver = fails > 0 ? 0 : 1.5 * sin(40 * T)
  S.bust(hero, 162 + shiver, 240, 134, {
    v: { ...Kit.without({ look: hero }, 'sparearms'), mood: fails > 0 ? 'flat' : 'blank' },
  })
  for (let i = 0; i < 5 && heal > 0; i++) {
    const rise = (0.8 * T + i / 5) % 1
    const [x, y] = [118 + 22 * i, fails > 0 ? 150 - 60 * rise + 100 * fails * fails : 206 - 110 * rise]
    cross(g, x, y, 3, fails > 0 ? '#b8bcc4' : '#8affb0', (1 - rise ** 3) * heal * (1 - fails))
  }
  for (const [i, x] of [134, 190, 206].entries()) gear(g, x, 238 - 4 * i, 8, i, BRASS[i % 2])
  Kit.shout(g, 'ИММУНИТЕТ', 160, 62, 26, '#e4dcff', fails, '#1a0806')
}

/** His picture on the wall, with its middle at the point. */
function wanted(S: Kit.CineStage, x: number, y: number, s: number): void {
  const { g } = S
  Kit.pinned(g, x, y, s, 0, () => {
    rect(g, 'rgba(0, 0, 0, 0.35)', -41, -36, 88, 78)
    rect(g, '#efe0c0', -44, -39, 88, 78)
    rect(g, '#c8b080', -44, -39, 88, 3)
    rect(g, '#d0b88c', -27, -24, 54, 49)
    Kit.clip(g, -27, -24, 54, 49, () => S.bust('pugrigre', 0, 28, Math.round(52 * s), { s: 1 / s }))
    Kit.lettering(g, 'РАЗЫСКИВАЕТСЯ', 0, -27, `bold 8px ${Kit.SERIF}`, '#8a2a1a')
    Kit.lettering(g, 'ПУГРИГРЕ', 0, 34, `bold 8px ${Kit.SERIF}`, '#1a1418')
    ell(g, '#c83030', 0, -36, 2, 2)
  })
}

function crate(g: Kit.Context, x: number, floor: number): void {
  ell(g, 'rgba(0, 0, 0, 0.3)', x + 30, floor, 36, 4)
  rect(g, '#6a4a2a', x, floor - 58, 60, 58)
  for (const board of [15, 30, 45]) rect(g, '#543a20', x + board, floor - 54, 1, 54)
  rect(g, '#8a6a3a', x, floor - 58, 60, 4)
  for (const band of [44, 16]) rect(g, '#4a3220', x, floor - band, 60, 5)
}

const paintedDummy = Kit.thing((g) => {
  rect(g, '#6a4a2a', -2, -66, 4, 66)
  rect(g, '#6a4a2a', -26, -76, 52, 4)
  rect(g, '#c8a870', -15, -84, 30, 40)
  for (const [i, col] of ['#c83a2a', '#f0e8d8', '#c83a2a'].entries()) ell(g, col, 0, -64, 11 - 4 * i, 11 - 4 * i)
  ell(g, '#c8a870', 0, -96, 12, 12)
  ell(g, '#e0c890', -3, -99, 6, 5)
  for (const eye of [-5, 3]) rect(g, '#2a1a10', eye, -99, 2, 2)
  Kit.arc(g, '#2a1a10', 1, 0, -95, 5, 4, 0.3, PI - 0.3)
})

/** Of straw, and never hit. */
function dummy(g: Kit.Context, x: number, y: number): void {
  ell(g, 'rgba(0, 0, 0, 0.25)', x, y, 16, 3)
  paintedDummy(g, x, y)
}

/** Whoever sits at it may lean on the point's row. */
function table(g: Kit.Context): void {
  rect(g, '#6a4226', 0, 202, Kit.LW, 38)
  rect(g, '#a87044', 0, 202, Kit.LW, 3)
}

function cross(g: Kit.Context, x: number, y: number, s: number, col: string, a: number): void {
  Kit.pinned(g, x, y, s, 0, () => {
    g.globalAlpha *= Kit.cl(a)
    for (const [edge, ink] of [
      [0.7, '#0a3a22'],
      [0, col],
    ] as const) {
      rect(g, ink, -1 - edge, -3 - edge, 2 + 2 * edge, 6 + 2 * edge)
      rect(g, ink, -3 - edge, -1 - edge, 6 + 2 * edge, 2 + 2 * edge)
    }
  })
}

Kit.LINES.mitolar = {
  hunt: ['Митолар', 'Правая рука за арест. Левая уже держит.'],
  gears: ['Митолар', 'Две шестерёнки воздержались и ушли.'],
}
Kit.QUOTES.mitolar = 'Решено: вступаю. Один палец против.'
