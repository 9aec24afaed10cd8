// Plolok's turn over the stage: his entrance, the card with its result, his laughter. And text in his colours.
import type { Context } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import { HGT } from '../../../shell/constants.ts'
import type { UI } from '../../../shell/ui.ts'
import { PINK } from '../../glaiklor/formulas.ts'
import { onEveryScreen } from '../on-screen.ts'
import { RAINBOW } from '../rainbow.ts'
import { drawPlolokCard } from './card.ts'
import { FADE_TIME, type GlaiklorView, LAUGH_TIME, mulText, VIOLET } from './view.ts'

type Overlay<K extends keyof GlaiklorView> = NonNullable<GlaiklorView[K]>

const FLIGHT_TIME = 0.35
const HEADLINE = { bold: true, serif: true, align: 'center', col: PINK } as const

/** The mask flies from the upper left corner to the middle of the stage. */
function drawEntrance(ui: UI, c: Context, { t, d, punch }: Overlay<'fx'>): void {
  const flown = Math.min(1, t / FLIGHT_TIME)
  c.globalAlpha = Math.max(0, 1 - Math.max(0, (t - d) / FADE_TIME))
  c.fillStyle = 'rgba(26, 10, 36, 0.45)'
  c.fillRect(ui.left, 0, ui.vw, HGT)
  const size = 28 + 52 * flown
  const x = 32 + (320 - 32) * flown
  const y = 50 + (124 - 50) * flown + 2 * Math.sin(8 * ui.t)
  Gfx.plolokMask(c, 'plolok', x - size / 2, y - size / 2, size)
  if (flown < 1) return
  ui.text('МИГ ПЛОЛОК', 320, 166, { ...HEADLINE, size: 30 })
  ui.text(`Юмор ${punch} · ${mulText(punch)}`, 320, 202, { size: 13, align: 'center' })
}

function drawCard(ui: UI, c: Context, card: Overlay<'card'>): void {
  c.globalAlpha = Math.min(1, 3 * card.t)
  drawPlolokCard(ui, c, card, 112)
  c.fillStyle = VIOLET
  c.fillRect(176, 118, 288, 1)
}

function drawLaughter(ui: UI, c: Context, { t, ha }: Overlay<'laugh'>): void {
  c.globalAlpha = Math.min(1, 2 * t)
  Gfx.plolokMask(c, 'plolok', 270, 60, 100)
  for (const { x, y, s, d } of ha) {
    const age = LAUGH_TIME - t - d
    const col = RAINBOW[Math.floor(x) % RAINBOW.length]
    if (age >= 0) ui.text('ХА', x, y - 30 * age, { size: s, bold: true, align: 'center', col })
  }
  ui.text('ДА БУДЕТ СМЕХ', 320, 172, { ...HEADLINE, size: 28 })
}

onEveryScreen({
  unsaid: ['Глайклор'],
  above(ui, c, { glaiklor: el }) {
    if (el?.fx) drawEntrance(ui, c, el.fx)
    if (el?.card) drawCard(ui, c, el.card)
    if (el?.laugh) drawLaughter(ui, c, el.laugh)
    c.globalAlpha = 1
  },
})
