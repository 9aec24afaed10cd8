// Gladryn's two moons.
import type { Context } from '../../../art/canvas.ts'
import { floatAt } from '../../../battle/screen/apply-event.ts'
import { onScreen } from '../../../battle/screen/on-screen.ts'

/** The moon of a stance: open to the left in one, to the right in the other. */
function moonGlyph(c: Context, x: number, y: number, r: number, stance: string | undefined): void {
  const disc = (cx: number, radius: number, col: string): void => {
    c.beginPath()
    c.arc(cx, y, radius, 0, Math.PI * 2)
    c.fillStyle = col
    c.fill()
  }
  disc(x, r + 1, '#1a1430')
  disc(x, r, '#e8dcff')
  disc(x + (stance === 'ka' ? 0.9 : -0.9) * r, r, '#2a2050')
}

onScreen('gladryn', {
  passing: ['Сверхурочные'],
  tags: ({ flags: { shinra } }) => [shinra && `Бормелунта ${shinra}`],
  badge: (c, u, x, y, r) => moonGlyph(c, x, y, r, u.dStance ?? u.flags.stance),
  events: {
    stance(ui, { u, stance, text }) {
      u.dStance = stance
      floatAt(ui, u, text, '#c8b0ff', 11)
      ui.sfx('buff')
    },
  },
  holds: { stance: 0.15 },
  states: ({ flags: { shinra, clarity } }) => [
    shinra && { name: 'Бормелунта', count: `×${shinra}`, text: 'Обычная атака усилена.' },
    clarity && { name: 'Ясность', count: `×${clarity}`, text: 'Отменит удар врага.' },
  ],
  marks: {
    moonlit: () => 'Цель видна как при луне: Гладрин наносит ей больше урона.',
  },
})

declare module '../../../battle/unit.ts' {
  interface BattleUnit {
    dStance?: string
  }
}
