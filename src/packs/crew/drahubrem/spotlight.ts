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

const { eOut, lerp, lighter, line, path, poly, rect, rgba, seg } = Kit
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
  const place = (i: number): number => 150 + 60 * i
  Kit.hallShot(S, () => {
    for (const [i, [id]] of TARGETS.entries()) Kit.guest(S, Kit.lookOf(id, S.game, true), place(i), 0.58)
    Kit.guest(S, hero, 70, 0.6, {
      holds({ x, y }) {
        Kit.tablet(g, x + 4, y, 1.2, T)
        if (t > 0.4) lighter(g, () => line(g, SIGHT, 1, x + 8, y, place(aimed), 140))
      },
    })
    for (const [i, [, name]] of TARGETS.entries()) {
      const k = seg(t, 0.5 + 0.3 * i, 0.7 + 0.3 * i)
      if (k > 0) Kit.brackets(g, place(i), 150, lerp(60, 30, k), lerp(90, 60, k), SIGHT, 8)
      if (k === 1) Kit.lettering(g, name, place(i), 66, 'bold 6px monospace', SIGHT)
    }
  })
}

const novel = Kit.prop((g, { white }: { white: boolean }) => {
  rect(g, white ? '#f0f4ff' : '#2c5ab8', -10, -19, 20, 38)
  rect(g, white ? '#3a5ab8' : '#e8f0ff', -6, -13, 12, 2)
  poly(g, white ? '#a8c8f0' : '#ffffff', [-7, 12, -3, 2, 1, 8, 3, 4, 7, 12])
})

function books(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const taken = eOut(seg(t, 0.4, 0.7))
  Kit.hallShot(
    S,
    () => {
      rect(g, '#f4f8ff', 139, 112, 172, 14)
      Kit.lettering(g, 'СНЕЖНАЯ СТРАНА · ПЕРЕИЗДАНИЕ', 225, 122, `bold 8px ${Kit.FONT}`, '#2c4aa0')
      rect(g, '#8a5c3c', 150, 178, 150, 6)
      for (let i = 0; i < 5; i++) if (i !== 2 || taken === 0) novel(g, 176 + 26 * i, 158, { white: i % 2 === 1 })
      S.bust(hero, 84, 252, 134)
      for (let i = 0; i < 6; i++) {
        const k = (0.6 * T + i / 6) % 1
        const angle = (PI * i) / 3
        const a = seg(t, 0.1, 0.3) * (1 - k)
        lighter(g, () => Kit.star4(g, 84 + 60 * k * cos(angle), 150 + 40 * k * sin(angle), 4, rgba('#ffffff', a)))
      }
      if (taken === 0) return
      novel(g, lerp(228, 140, taken), lerp(158, 176, taken), { white: false, rot: -0.2 * taken })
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
        for (let row = 0; row < 4; row++)
          for (let i = 0; i < 6; i++) {
            const a = 0.25 * up * (0.5 + 0.5 * sin(3 * T + row + i))
            path(g, rgba(SIGHT, a), 1, Kit.hexCorners(24 + 52 * i + 26 * (row % 2), 40 + 30 * row, 10))
          }
      })
    },
    before() {
      Kit.tablet(g, 236, lerp(260, 206, up), 2.4, T)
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
