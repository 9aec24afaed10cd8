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

const { eOut, ell, hx, lerp, lighter, line, path, poly, rect, rgba, seg, shine } = Kit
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
  const hand = Kit.handOf(S, hero, 48, 0.62, 1)
  const from = { x: hand.x + 8, y: hand.y - 6 }
  const aimed = min(2, floor(3 * seg(t, 0.4, 1.4)))
  Kit.hallShot(
    S,
    () => {
      const place = (i: number): number => 136 + 67 * i
      for (const [i, [id]] of TARGETS.entries())
        Kit.guest(S, Kit.lookOf(id, S.game, true), place(i), 0.56, { pose: (['lift', 'proud', 'open'] as const)[i], flip: i < 2 })
      Kit.guest(S, hero, 48, 0.62, { v: { mood: 'serious' } })
      if (t > 0.4) {
        const to = { x: place(aimed), y: 132 }
        lighter(g, () => poly(g, rgba(SIGHT, 0.16), [from.x, from.y, to.x, to.y - 52, to.x, to.y + 52]))
        Kit.lightBeam(g, SIGHT, 1, from, to, 0.8)
      }
      Kit.tablet(g, from.x, from.y, 1.3, T, 0.1)
      for (const [i, [, name]] of TARGETS.entries()) {
        const k = eOut(seg(t, 0.5 + 0.3 * i, 0.7 + 0.3 * i))
        if (k <= 0) continue
        g.globalAlpha = k
        Kit.brackets(g, place(i), 142, lerp(60, 30, k), lerp(100, 74, k), SIGHT, 10)
        g.globalAlpha = 1
        if (k < 1) continue
        const y = i % 2 ? 44 : 57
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

function books(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const taken = eOut(seg(t, 0.4, 0.7))
  const face = { v: { mood: taken > 0 ? 'smile' : 'flat', blush: taken > 0 } } as const
  Kit.hallShot(
    S,
    () => {
      rect(g, '#3a2418', 138, 66, 176, 18)
      rect(g, '#f4f8ff', 140, 68, 172, 14)
      Kit.lettering(g, 'СНЕЖНАЯ СТРАНА · ПЕРЕИЗДАНИЕ', 226, 78, `bold 8px ${Kit.FONT}`, '#2c4aa0')
      rect(g, '#2a1a14', 142, 84, 168, 100)
      rect(g, '#4a2e20', 146, 88, 160, 92)
      rect(g, '#8a5c3c', 138, 180, 176, 7)
      rect(g, '#c08c5c', 138, 180, 176, 2)
      for (let i = 0; i < 5; i++) if (i !== 2 || taken <= 0) novel(g, 166 + 30 * i, 150, 1.5, 0, i % 2 === 1)
      Kit.closeUp(S, hero, 74, 234, 148, face)
      for (let i = 0; i < 7; i++) {
        const k = (0.6 * T + i / 7) % 1
        const angle = (2 * PI * i) / 7
        const a = seg(t, 0.1, 0.3) * (1 - k)
        Kit.star4(g, 74 + (46 + 40 * k) * cos(angle), 152 + (50 + 24 * k) * sin(angle), 4, rgba('#ffffff', a))
      }
      if (taken > 0) {
        const [x, y] = [lerp(226, 146, taken), lerp(150, 172, taken)]
        shine(g, x, y, 44, ICE, 0.7)
        Kit.hand(g, x + 10, y + 34, 0.8, 1, true, hero)
        novel(g, x, y, lerp(1.5, 2, taken), -0.2 * taken, false)
      }
    },
    0.4,
  )
}

function pose(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const up = eOut(seg(t, 0, 0.35))
  Kit.poseShot(S, hero, ICE, {
    behind() {
      lighter(g, () => {
        for (let row = 0; row < 4; row++) {
          for (let i = -2; i < 9; i++) {
            const a = 0.4 * up * (0.5 + 0.5 * sin(3 * T + row + i))
            if (a > 0.02) path(g, rgba(SIGHT, a), 1, Kit.hexCorners(8 + 52 * i + 26 * (row % 2), 44 + 34 * row, 12))
          }
        }
      })
    },
    before() {
      const y = lerp(270, 90, up)
      Kit.hand(g, 252, y + 44, 1.05, 1, true, hero)
      Kit.tablet(g, 252, y, 2.4, T)
      // Not one review yet, and then there is.
      const k = seg(t, 0.42, 0.5)
      if (k <= 0) return
      g.globalAlpha = k
      rect(g, '#0c3450', 221, y - 21, 62, 42)
      Kit.lettering(g, 'ОТЗЫВЫ: 1', 252, y - 8, `bold 9px ${Kit.FONT}`, '#ffffff')
      for (let i = 0; i < 5; i++) Kit.star5(g, 230 + 11 * i, y + 6, 5, 0, '#ffd860')
      g.globalAlpha = 1
      line(g, rgba('#ffffff', 0.3), 1, 221, y - 21, 283, y - 21)
      shine(g, 252, y, 50, '#ffe080', 0.5 * (1 - seg(t, 0.5, 0.8)) + 0.04 * hx(floor(4 * T), 1, 3))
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
