// Zibek comes as a goddess and goes home in a cage. Everything between counts as a miracle.
import { t as inLang } from '../../../core/language.ts'
import * as Kit from '../../../draws/blast/kit.ts'
import { scene } from '../../../draws/film/beats.ts'

Kit.CUTS.zibek = {
  rim: '#8ad0ff',
  brief: 'gators',
  beats: scene({
    card: '1.1: 0.1 select, 0.45 ticket, 0.75 glint',
    rise: '1.3: 0.1 splash, 0.55 buff',
    cage: '1: 0.1 splash, 0.45 heal',
    gators: '1: 0.2 hit, 0.45 hit, 0.7 break',
    drag: '1.1: 0.15 step, 0.6 step',
    pose: '1.4: 0.1 glint, 0.2 star5',
  }),
}

const { ell, eOut, hx, LH, LW, lerp, path, poly, rect, rgba, seg, shine, vgrad } = Kit
const { max, PI, round, sin } = Math
const DROP = '#bfe8ff'

Kit.PAINTERS.zibek = {
  card: Kit.advCard({
    name: 'Зибек',
    cls: 'верховная жрица',
    stats: [
      ['Сила', 0.9],
      ['Ловкость', 0.86],
      ['Магия', 0.96],
      ['Интеллект', 0.12],
    ],
    big: ['Удача', '#5aa0e0', '#d8f0ff'],
    bigMax: 0.05,
    stamp: 'НИЖЕ НЕ БЫВАЕТ',
    fx(g, wow, _, { T }) {
      for (let i = 0; i < 14; i++) {
        const fall = (0.6 * T + hx(i, 1, 61)) % 1
        ell(g, rgba(DROP, wow * (1 - 0.5 * fall)), 130 + 190 * hx(i, 2, 61), 250 * fall - 20, 1.4, 2.4)
      }
    },
  }),

  rise(S, hero) {
    const { g, t, T } = S
    const holy = seg(t, 0.4, 0.9)
    const foot = lerp(370, 176, eOut(seg(t, 0.05, 0.65)))
    vgrad(g, 0, LH, [
      [0, '#0a1430'],
      [0.6, '#1a2a5a'],
      [1, '#0a1020'],
    ])
    Kit.lighter(g, () => {
      for (let i = g._wide ? -1 : 0; i < (g._wide ? 10 : 9); i++) {
        const x = 40 + 30 * i + 6 * sin(T + i)
        poly(g, rgba('#fff6d0', holy * (0.1 + 0.06 * sin(2 * T + 2 * i))), [x - 6, 0, x + 6, 0, x + 26, LH, x - 26, LH])
      }
    })
    shine(g, 160, 40, 90, DROP, 0.4 * holy)
    basin(g, 0, 0)
    g.save()
    g.beginPath()
    g.rect(-60, 0, 440, 202)
    g.clip()
    if (foot < 230) {
      const wave = sin(9 * T)
      poly(g, rgba('#8ad0ff', 0.85), [144 - wave, 204, 147 + wave, foot - 4, 173 - wave, foot - 4, 176 + wave, 204])
      ell(g, '#d8f4ff', 160, foot - 2, 17 + wave, 4)
      for (let i = 0; i < 4; i++) rect(g, rgba('#ffffff', 0.7), 149 + 7 * i, round(foot + ((30 * T + 9 * i) % 24)), 1, 7)
    }
    S.fig(hero, 160, foot, { k: 2, s: 0.8, v: t > 0.6 ? { mouth: 'open' } : { closed: true } })
    g.restore()
    for (let i = 0; i < 16 && foot < 230; i++) {
      const way = (1.6 * T + i / 16) % 1
      const x = 160 + (i % 2 ? 1 : -1) * (14 + (24 + 26 * hx(i, 1, 62)) * way)
      rect(g, rgba(DROP, 1 - 0.6 * way), round(x), round(200 - 90 * (0.5 + hx(i, 2, 62)) * way * (1 - way) * 1.6), 2, 3)
    }
    rect(g, '#6a7082', 76, 206, 168, 6)
    rect(g, '#8a92a8', 76, 206, 168, 1)
    // Her worshippers bow. They have not come empty-handed.
    for (let i = g._wide ? -3 : 0; i < (g._wide ? 17 : 14); i++) {
      const [x, y] = [10 + 23 * i, round(222 + 6 * holy * max(0, sin(5 * T + 0.6 * i)))]
      if (i % 3 === 1) bucket(g, x + 12, y - 12 - 16 * seg(t, 0.75, 0.95))
      ell(g, '#120a14', x, y, 9, 9)
      ell(g, '#120a14', x, y + 20, 13, 15)
    }
  },

  cage(S, hero) {
    const { g, t, T } = S
    const lit = seg(t, 0.2, 0.4)
    bathing(S, hero, 0.6 * seg(t, 0.2, 1), { closed: true })
    for (const from of [0.2, 0.42, 0.64]) {
      const q = seg(t, from, from + 0.7)
      if (q > 0 && q < 1) Kit.arc(g, rgba(DROP, 1 - q), 2, 160, 152, lerp(50, 200, q), lerp(6, 24, q))
    }
    shine(g, 160, 140, 60, DROP, 0.2 * seg(t, 0.2, 0.5))
    for (let i = 0; i < 14; i++) {
      const up = (0.5 * T + hx(i, 1, 63)) % 1
      Kit.star4(g, 70 + 180 * hx(i, 2, 63), lerp(160, 50, up), 3, '#ffffff', lit * (1 - up * up))
    }
  },

  gators(S, hero) {
    const { g, t, T } = S
    const hits = [0.2, 0.45, 0.7]
    const clock = Kit.freeze(t, hits, 0.06)
    const landed = hits.filter((hit) => clock >= hit).length
    if (t > 0.2) Kit.shake(g, T, 3 * (1 - seg(t, 0.7, 0.85)))
    const bend = [4, 2, 0, 0, 0, 0, 0, -2, -5].map((aside, i) => (landed > (i < 4 ? 0 : 1) ? aside : 0))
    bathing(S, hero, 0.6, { mouth: 'open' }, bend, seg(t, 0.1, 0.3))
    const jaw = (i: number): number => sin(PI * seg(clock, hits[i] - 0.15, hits[i] + 0.1))
    Kit.gator(g, 68, 150, 1, jaw(0))
    Kit.gator(g, 252, 154, 1, jaw(1), -1)
    Kit.gator(g, 214, 206, 1.5, jaw(2), -1)
    const bites = [
      [108, 140],
      [212, 144],
      [146, 192],
    ] as const
    for (const [i, [x, y]] of bites.entries()) {
      const q = seg(t, hits[i], hits[i] + 0.3)
      if (q <= 0 || q >= 1) continue
      Kit.shards(g, q, x, y, 8, 5 + i, '#8a8a98', 30)
      const aside = i === 2 ? -46 : 0
      Kit.shout(g, inLang('Хрусь!', 'Crunch!'), x + aside, y - (i === 2 ? 4 : 23) - 10 * q, 16, '#ffffff', 1 - q ** 3)
    }
  },

  drag(S, hero) {
    const { g, t, T } = S
    const pull = (from: number): number => eOut(seg(t, from, from + 0.25))
    const x = 96 + 10 * pull(0.1) + 10 * pull(0.55)
    sunset(g, T)
    for (let i = 0; i < 8; i++) rect(g, rgba('#7a5c38', 0.7 - 0.07 * i), round(x - 62 - 16 * i), 211 + (i % 2), 11, 2)
    ell(g, 'rgba(60, 30, 20, 0.35)', x, 214, 62, 5)
    cageOnLand(S, x, () => {
      S.bust(hero, x, 204, 92, { v: { closed: true, mouth: 'open' } })
      Kit.tears(S, hero, x, 204, 92, 0.6)
    })
    rect(g, '#6a4424', round(x - 52), 206, 104, 6)
    rect(g, '#9a6a3c', round(x - 52), 206, 104, 1)
    path(g, '#6a4424', 4, [x + 50, 209, x + 58, 205])

    const lean = 0.16 + 0.08 * sin(PI * seg(t, 0.1, 0.35)) + 0.08 * sin(PI * seg(t, 0.55, 0.8))
    const look = S.look('pugrigre')
    const flat = Kit.handAt(look, 0, 0, 1.7, -1)
    const [cos, turn] = [Math.cos(lean), sin(lean)]
    const hand = { x: 250 + flat.x * cos - flat.y * turn, y: 222 + flat.x * turn + flat.y * cos }
    Kit.actor(S, 'pugrigre', 250, 222, 0.85, { rot: lean, v: { mood: 'flat' } })
    path(g, '#8a6438', 3, [x + 46, 188, hand.x, hand.y])
    path(g, '#d8b070', 1.5, [x + 46, 188, hand.x, hand.y])
    ell(g, '#f0cca8', hand.x, hand.y, 4, 4)
    if (t > 0.35) Kit.sweat(g, T, 299, 76, 1, 1.4)
  },
}

const basin = Kit.thing((g) => {
  poly(g, '#3a4050', [84, 206, 236, 206, 200, 240, 120, 240])
  ell(g, '#5a6070', 160, 202, 84, 14)
  ell(g, '#8a92a8', 160, 201, 84, 13)
  ell(g, '#3a4050', 160, 202, 78, 11)
  ell(g, '#4aa0d8', 160, 203, 70, 8)
  ell(g, DROP, 160, 203, 30, 3)
})

const bucket = Kit.thing((g) => {
  Kit.arc(g, '#8a92a8', 1, 0, 0, 7, 8, PI, 2 * PI)
  poly(g, '#8a5a34', [-7, 0, 7, 0, 5, 12, -5, 12])
  rect(g, '#b0b8c8', -7, 3, 14, 1)
  rect(g, '#120a14', -3, 9, 6, 14)
})

/** She sits in her cage in the lake, which she cleans by sitting there. */
function bathing(S: Kit.CineStage, hero: Kit.Look, clean: number, v: Kit.Look, bend?: readonly number[], tears = 0): void {
  const { g, T } = S
  const water = Kit.lakeBack(g, T, clean)
  Kit.cage(g, 160, 70, 100, 130, bend)
  S.bust(hero, 160, 196, 116, { v })
  g.save()
  g.globalAlpha *= 0.55
  vgrad(g, 150, LH, [
    [0, water],
    [1, '#0a2a4a'],
  ])
  g.restore()
  rect(g, rgba('#e8f8ff', 0.6), 0, 150, LW, 1)
  Kit.cage(g, 160, 70, 100, 130, bend)
  Kit.tears(S, hero, 160, 196, 116, tears)
}

/** The same cage on its sledge; `inside` paints who will not come out. */
function cageOnLand({ g }: Kit.CineStage, x: number, inside: () => void): void {
  g.save()
  g.beginPath()
  g.rect(-60, 86, 440, 160)
  g.clip()
  rect(g, 'rgba(40, 24, 30, 0.35)', x - 40, 106, 80, 98)
  inside()
  Kit.cage(g, x, 106, 84, 98)
  g.restore()
}

function sunset(g: Kit.Context, T: number): void {
  vgrad(g, 0, 122, [
    [0, '#f0a060'],
    [1, '#f8d8a8'],
  ])
  shine(g, 60, 96, 50, '#fff0c0', 0.5)
  ell(g, '#fff0c0', 60, 96, 14, 14)
  poly(g, '#3a5a3a', [0, 112, 60, 104, 130, 114, 210, 100, 270, 110, 320, 104, 320, 124, 0, 124])
  vgrad(g, 122, 160, [
    [0, '#6ab8e8'],
    [1, '#4a98d0'],
  ])
  for (let i = 0; i < 12; i++) {
    const x = ((440 * hx(i, 1, 64) + 8 * T) % 440) - 60
    rect(g, rgba('#ffffff', 0.5), round(x), round(126 + 30 * hx(i, 2, 64)), 8, 1)
  }
  vgrad(g, 158, LH, [
    [0, '#d8c090'],
    [1, '#a88a5a'],
  ])
}

Kit.LINES.zibek = {
  rise: ['Зибек', 'Узрите богиню источника! Эй, уберите вёдра!'],
  cage: ['Зибек', 'Я завариваюсь. Час, и озеро святое.'],
  gators: ['Зибек', 'Чудо засчитано! Поднимайте! ПОДНИМАЙТЕ!'],
  drag: ['Зибек', 'Не выйду! Теперь это мой храм!'],
}
Kit.QUOTES.zibek = 'Я пришла! Это чудо. Вычтите его из долга.'
