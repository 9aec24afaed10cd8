// Drahubrem keeps the heroines under watch, and a certain book.
import { scene } from '../../../draws/film/beats.ts'
import * as Kit from '../../../draws/spotlight/kit.ts'

Kit.CUTS.drahubrem = {
  brief: 'books',
  jury: 'pose',
  beats: scene({
    report: `${Kit.BAR}: 0.1 scan, 0.5 beep, 0.8 beep, 1.1 beep, 1.4 text`,
    books: `${Kit.BAR / 2}: 0.05 glint, 0.35 sparkle, 0.6 chest`,
    pose: `${Kit.BAR / 2}: 0.05 tech, 0.45 star4`,
  }),
}

const { eOut, ell, lerp, lighter, poly, rect, rgba, seg, shine } = Kit
const { cos, floor, min, sin, PI } = Math
const ICE = '#8ad0f6'
const SIGHT = '#6af0ff'

const TARGETS = [
  ['shozhim', 'ЦЕЛЬ: РОЗОВАЯ'],
  ['blipefor', 'ЦЕЛЬ: КОШКА'],
  ['klidryfax', 'ЦЕЛЬ: ПЛАБРОМ'],
] as const

function report(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const aimed = min(2, floor(3 * seg(t, 0.4, 1.4)))
  Kit.hallShot(
    S,
    () => {
      const place = (i: number): number => 136 + 67 * i
      for (const [i, [id]] of TARGETS.entries())
        Kit.guest(S, Kit.lookOf(id, S.game, true), place(i), 0.56, { pose: (['lift', 'proud', 'open'] as const)[i], flip: i < 2 })
      Kit.guest(S, hero, 48, 0.62, {
        pose: Kit.SHOWING,
        v: { mood: 'serious' },
        holds(hand) {
          const from = { x: hand.x + 10, y: hand.y - 4 }
          if (t > 0.4) {
            const to = { x: place(aimed), y: 132 }
            lighter(g, () => poly(g, rgba(SIGHT, 0.16), [from.x, from.y, to.x, to.y - 52, to.x, to.y + 52]))
            Kit.lightBeam(g, SIGHT, 1, from, to, 0.8)
          }
          Kit.tablet(g, from.x, from.y, 1.3, T, 0.1)
        },
      })
      for (const [i, [, name]] of TARGETS.entries()) {
        const k = eOut(seg(t, 0.5 + 0.3 * i, 0.7 + 0.3 * i))
        if (k <= 0) continue
        g.globalAlpha = k
        Kit.brackets(g, place(i), 142, lerp(60, 30, k), lerp(100, 74, k), SIGHT, 10)
        g.globalAlpha = 1
        if (k < 0.3 || i !== aimed) continue
        const y = 46
        rect(g, rgba('#04202c', 0.9), place(i) - 45, y - 9, 90, 12)
        rect(g, SIGHT, place(i) - 45, y + 3, 90, 1)
        Kit.lettering(g, name, place(i), y, `bold 8px ${Kit.FONT}`, SIGHT)
      }
    },
    0.3,
  )
}

const paintedNovel = Kit.prop((g, { white }: { white: boolean }) => {
  const [cover, sky] = white ? ['#f0f4ff', '#a8c8f0'] : ['#2c5ab8', '#16306c']
  rect(g, '#101830', -11, -18, 23, 38)
  rect(g, '#e8dcc0', 8, -17, 3, 35)
  rect(g, cover, -11, -18, 20, 36)
  rect(g, sky, -8, -8, 14, 20)
  poly(g, '#ffffff', [-8, 12, -8, 4, -3, -4, 1, 3, 3, 0, 6, 5, 6, 12])
  ell(g, '#ffe080', 3, -5, 1.8, 1.8)
  rect(g, white ? '#3a5ab8' : '#e8f0ff', -7, -14, 12, 2)
  rect(g, white ? '#3a5ab8' : '#e8f0ff', -5, -11, 8, 1)
})

/** The adventures in the land of snow, with its cover to the viewer. */
function novel(g: Kit.Context, x: number, y: number, s: number, rot: number, white: boolean): void {
  paintedNovel(g, x, y, { s, rot, white })
}

const shelf = Kit.thing((g) => {
  rect(g, '#3a2418', -86, -56, 172, 104)
  for (let i = 0; i < 6; i++) rect(g, '#4a2e20', -82 + 28 * i, -50, 25, 76)
  for (const y of [26, 46]) {
    rect(g, '#8a5c3c', -90, y, 180, 6)
    rect(g, '#c08c5c', -90, y, 180, 2)
  }
})

const REACHES = Kit.poseOf([8, 0, [-46, 52], [78, 104], [-8, -2], [8, 2]], 'reaches for a book')
const CUDDLES = Kit.poseOf([-2, 10, [8, 98], [14, -112], [-8, -2], [8, 2]], 'cuddles a book')

function books(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const taken = eOut(seg(t, 0.4, 0.6))
  Kit.hallShot(
    S,
    () => {
      shelf(S, 226, 132, 1)
      rect(g, '#f4f8ff', 140, 46, 172, 14)
      Kit.lettering(g, 'СНЕЖНАЯ СТРАНА · ПЕРЕИЗДАНИЕ', 226, 56, `bold 8px ${Kit.FONT}`, '#2c4aa0')
      for (let i = 0; i < 5; i++) if (i !== 1 || t < 0.4) novel(g, 166 + 30 * i, 128, 1.5, 0, i % 2 === 0)
      const a = seg(t, 0.1, 0.3)
      Kit.waistUp(S, hero, 84, {
        k: 4.6,
        pose: t < 0.4 ? Kit.between('stand', REACHES, eOut(seg(t, 0.1, 0.36))) : Kit.between(REACHES, CUDDLES, taken),
        v:
          t < 0.4
            ? { mood: 'serious', gaze: 1 }
            : taken > 0.5
              ? { closed: true, mood: 'smile', blush: true }
              : { mood: 'smile', blush: true },
        holds({ x, y }) {
          if (t < 0.4) return
          shine(g, x, y, 60, ICE, 0.7)
          novel(g, x + 4 - 8 * taken, y - 8, 2, 0.1 + 0.2 * taken, false)
        },
      })
      for (let i = 0; i < 7; i++) {
        const k = (0.6 * T + i / 7) % 1
        const angle = (2 * PI * i) / 7
        Kit.star4(g, 84 + (56 + 40 * k) * cos(angle), 90 + (60 + 24 * k) * sin(angle), 5, rgba('#ffffff', a * (1 - k)))
      }
    },
    0.4,
  )
}

const PRESENTING = Kit.poseOf([-3, 2, [-46, 52], [62, 140], [-8, -2], [8, 2]], 'shows a screen')

function pose(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const up = eOut(seg(t, 0, 0.3))
  // Not one review yet, and then there is.
  const k = seg(t, 0.42, 0.5)
  Kit.poseShot(S, hero, ICE, {
    x: 124,
    pose: Kit.between('stand', PRESENTING, up),
    v: { mood: k > 0.5 ? 'smile' : 'serious', blush: k > 0.5 },
    holds(hand) {
      const [x, y] = [hand.x + 26, hand.y - 12]
      Kit.tablet(g, x, y, 2.2, T)
      shine(g, x, y, 70, '#ffe080', 0.8 * k * (1 - seg(t, 0.5, 0.9)))
      if (k < 0.5) return
      rect(g, '#0c3450', x - 28, y - 19, 56, 38)
      Kit.lettering(g, 'ОТЗЫВЫ: 1', x, y - 6, `bold 9px ${Kit.FONT}`, '#ffffff')
      for (let i = 0; i < 5; i++) {
        const r = 4.6 + 1.6 * Math.max(0, sin(5 * T - 0.8 * i))
        Kit.star5(g, x - 22 + 11 * i, y + 7, r, 0, '#ffd860')
      }
    },
  })
}

Kit.PAINTERS.drahubrem = { report, books, pose }
Kit.CUT_LINES.drahubrem = {
  report: 'Параграф семь: уши к досмотру.',
  books: 'Кто-то купил!.. А, это я купила.',
  pose: 'Отзыв честный. Писала не я. Почти.',
}
Kit.QUOTES.drahubrem = 'Параграф пять: отзывы сдавать мне. Неизвестному автору передам.'
