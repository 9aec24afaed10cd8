// The signs of a strategy's quality and of an affix's danger.
import type { Context } from '../../../../art/canvas.ts'
import { Gfx } from '../../../../art/gfx.ts'
import { rgba } from '../../../../art/numbers.ts'
import { ell, poly, rect } from '../../../../art/shapes.ts'
import { inLang } from '../../../../core/language.ts'
import type { UI } from '../../../../shell/ui.ts'
import { ENVS } from '../../envs/table.ts'
import { STRAT_Q, STRATS, type StratTheme, stratTheme } from '../../strats/table.ts'
import type { StratQ } from '../../strats/types.ts'
import { qualityLook } from './palette.ts'

const THEME_ICON: Readonly<Record<StratTheme, string>> = {
  purse: 'gtreasure',
  shop: 'shop',
  heroes: 'chars',
  gear: 'relic',
  fights: 'foes',
  growth: 'traces',
  bonds: 'friends',
  emblems: 'team',
}

/** What an environment without a bond of its own is about. */
const ENV_THEMES: Readonly<Partial<Record<StratTheme, readonly string[]>>> = {
  shop: ['rotation', 'sale', 'loyalty', 'cashback', 'machine', 'readers', 'subscription'],
  purse: ['capital', 'payday', 'longMoney', 'leverage', 'insurance', 'prospector'],
  gear: ['warehouse', 'sample', 'stones', 'recycling', 'openSpace', 'smallFirm'],
  heroes: ['reserve', 'promotion', 'cloning', 'vault', 'apprentice'],
  growth: ['course', 'leader', 'gym', 'evolution', 'selection'],
  fights: ['safety', 'lawyers'],
  emblems: ['dog'],
}
const envTheme = (id: string): StratTheme | undefined =>
  (Object.keys(ENV_THEMES) as StratTheme[]).find((theme) => ENV_THEMES[theme]!.includes(id))

/** A medal with rays around it, and in it what `icon` draws in a square of 1.1 r. */
export function yurmMedal(
  ui: UI,
  c: Context,
  x: number,
  y: number,
  r: number,
  col: string,
  icon: (left: number, top: number, size: number) => void,
): void {
  const light = c.createRadialGradient(0, 0, 0.4 * r, 0, 0, 2.4 * r)
  light.addColorStop(0, rgba(col, 0.5))
  light.addColorStop(1, rgba(col, 0))
  c.save()
  c.translate(x, y)
  // Texts stand above and below.
  c.scale(1, 0.6)
  c.fillStyle = light
  c.fillRect(-2.4 * r, -2.4 * r, 4.8 * r, 4.8 * r)
  c.restore()
  for (let i = 0; i < 12; i++) {
    const angle = (i * Math.PI) / 6
    const long = i % 2 ? 1.2 : 1.34
    const at = (turn: number, far: number) => [x + far * r * Math.cos(angle + turn), y + far * r * Math.sin(angle + turn)]
    poly(c, col, [...at(-0.09, 1), ...at(0, long), ...at(0.09, 1)])
  }
  ell(c, '#05070f', x, y, r + 2, r + 2)
  ell(c, col, x, y, r, r)
  ell(c, '#0c1230', x, y, r - 3, r - 3)
  ell(c, rgba(col, 0.28), x - 0.1 * r, y - 0.2 * r, 0.7 * r, 0.6 * r)
  const size = Math.round(1.1 * r)
  icon(Math.round(x - size / 2), Math.round(y - size / 2), size)
  for (const side of [-1, 1]) ui.diamond(x + side * (1.9 * r), y, 3, col)
}

/** The bond that a card is about, or else its theme. */
export function yurmCardSign(c: Context, id: string, x: number, y: number, size: number, col = '#ffffff'): void {
  const bond = (STRATS[id] ?? ENVS[id]).bond
  if (bond && Gfx.yurmBondIcon(c, bond, x, y, size, col)) return
  const theme = STRATS[id] ? stratTheme(id) : envTheme(id)
  Gfx.menuIcon(c, theme ? THEME_ICON[theme] : 'atlas', x, y, size, col)
}

export function yurmStratMedal(ui: UI, c: Context, id: string, x: number, y: number, r: number, col: string): void {
  yurmMedal(ui, c, x, y, r, col, (left, top, size) => yurmCardSign(c, id, left, top, size))
}

export function yurmStratChip(ui: UI, c: Context, q: StratQ, x: number, y: number): void {
  rect(c, '#000000', x, y, 13, 13)
  rect(c, qualityLook(q).col, x + 1, y + 1, 11, 11)
  const letter = inLang(STRAT_Q[q])[0]
  ui.text(letter, x + 6.5, y + 2, { size: 9, bold: true, align: 'center', col: '#1a1206', shadow: false })
}

/** A red triangle for each degree of danger, or a single grey one. */
export function yurmDanger(c: Context, x: number, y: number, count: number): void {
  for (let i = 0; i < Math.max(1, count); i++) {
    const left = x + 5 * i
    poly(c, '#1a0408', [left - 1, y + 9, left + 4, y - 1, left + 9, y + 9])
    poly(c, count > 0 ? '#ff5a5a' : '#8a8fa4', [left, y + 8, left + 4, y, left + 8, y + 8])
  }
}
