// The pane beside the skill card: whose abilities these are, and a wheel to choose among them.
import type { Context } from '../../../../art/canvas.ts'
import { Gfx } from '../../../../art/gfx.ts'
import { RARITY } from '../../../../art/icons/rarity.ts'
import { CHARS, type CharDef } from '../../../../core/content/heroes.ts'
import { ELEMENTS, PATHS } from '../../../../core/elements.ts'
import { ascCap } from '../../../../core/growth.ts'
import { inLang, t } from '../../../../core/language.ts'
import { counted } from '../../../../core/plural.ts'
import { C } from '../../../../shell/constants.ts'
import { favStar } from '../../../../shell/menu/common.ts'
import type { UI } from '../../../../shell/ui.ts'
import { ascOf } from '../../../../world/growth/phases.ts'
import { isFav } from '../../../../world/roster/heroes.ts'
import type { CharScreen } from '../../hero/record.ts'
import { fusionsOf } from '../model/fusions.ts'
import { HERO_KITS } from '../model/standing.ts'
import { type NodeId, SKILL_CATS } from '../model/tables.ts'
import type { Box } from './card.ts'
import { closeSkillFocus, pickSkillNode, skillToTraces, switchGrobraxPath } from './choices.ts'

const PAD = 12
const TURN = Math.PI * 2

const RULE = 'rgba(242, 220, 154, 0.25)'
const RING = 'rgba(150, 165, 230, 0.3)'
const GLOW = ['rgba(242, 220, 154, 0.5)', 'rgba(242, 220, 154, 0)']
const DISC = { on: '#2b3270', off: '#0d1233' }
const EDGE = '#4a5a9e'
const GLYPH = { on: '#fff6dc', off: '#b4bce0', dark: '#0a1020' }
const SPECIAL_BOX = 'rgba(6, 9, 30, 0.55)'

/** From the middle of the wheel. */
const WHEEL: readonly [id: NodeId, dx: number, dy: number, r: number][] = [
  ['basic', -68, -44, 17],
  ['skill', -68, 44, 17],
  ['ult', 0, 0, 21],
  ['talent', 68, -44, 17],
  ['tech', 68, 44, 17],
]

function circle(c: Context, x: number, y: number, r: number): void {
  c.beginPath()
  c.arc(x, y, r, 0, TURN)
}

/** Four short strokes around a point, the first at the angle `from`. */
function ticks(c: Context, x: number, y: number, from: number, inner: number, outer: number, col: string): void {
  c.beginPath()
  for (let i = 0; i < 4; i++) {
    const [dx, dy] = [Math.cos(from + (i * TURN) / 4), Math.sin(from + (i * TURN) / 4)]
    c.moveTo(x + dx * inner, y + dy * inner)
    c.lineTo(x + dx * outer, y + dy * outer)
  }
  c.strokeStyle = col
  c.lineWidth = 1.5
  c.stroke()
}

function faintPath(c: Context, { path }: CharDef, x: number, y: number, size: number): void {
  c.save()
  c.globalAlpha *= 0.07
  Gfx.pathIcon(c, path, x - size / 2, y - size / 2, size, C.cream)
  c.restore()
}

function drawHeader(ui: UI, c: Context, s: CharScreen, kit: CharDef, { x, y, w }: Box): void {
  const { game } = ui
  if (!game) return
  const [left, right] = [x + PAD, x + w - PAD]
  favStar(c, left + 7, y + 21, 7, isFav(game, s.k))
  ui.hit(left - 4, y + 10, 22, 22, () => s.toggleFav())
  const name = s.k === 'grobrax' ? game.heroName() : kit.name
  ui.text(ui.clip(name, w - 64, 16, true, true), left + 20, y + 12, { size: 16, bold: true, serif: true, col: C.gold })
  Gfx.elemIcon(c, kit.elem, right - 8, y + 21, 8)
  Gfx.pathIcon(c, kit.path, left, y + 34, 14, C.sub)
  ui.text(`${PATHS[kit.path].name} · ${ELEMENTS[kit.elem].name}`, left + 20, y + 36, { size: 10, col: C.sub })
  ui.text('★'.repeat(kit.rarity), left, y + 52, { size: 11, col: RARITY[kit.rarity] })
  const level = `${inLang('Ур.')} ${game.state.roster[s.k].lvl}/${ascCap(ascOf(game, s.k))}`
  ui.text(level, right, y + 52, { size: 11, bold: true, align: 'right' })
  c.fillStyle = RULE
  c.fillRect(left, y + 69, w - 2 * PAD, 1)
}

function drawNode(ui: UI, c: Context, s: CharScreen, kit: CharDef, id: NodeId, x: number, y: number, r: number): void {
  const on = s.skillNode === id
  if (on) {
    const glow = c.createRadialGradient(x, y, r - 2, x, y, r + 12)
    glow.addColorStop(0, GLOW[0])
    glow.addColorStop(1, GLOW[1])
    circle(c, x, y, r + 12)
    c.fillStyle = glow
    c.fill()
  }
  circle(c, x, y, r)
  c.fillStyle = on ? DISC.on : DISC.off
  c.fill()
  c.strokeStyle = on ? C.brassHi : EDGE
  c.lineWidth = on ? 2 : 1
  c.stroke()
  drawWheelGlyph(ui, c, id, kit, x, y, on)
  if (on) ui.diamond(x, y - r - 3, 3, '#ffffff')
  const special = id === 'contact' || id === 'fusions'
  const { wheel, key } = SKILL_CATS[id]
  ui.text(special ? `${wheel} · ${key}` : wheel, x, y + r + 3, { size: 9, bold: on, align: 'center', col: on ? C.gold : C.sub })
  ui.hit(x - r - 8, y - r - 4, 2 * r + 16, 2 * r + 18, () => pickSkillNode(ui, s, id))
}

function drawWheel(ui: UI, c: Context, s: CharScreen, kit: CharDef, x: number, y: number): void {
  faintPath(c, kit, x, y, 112)
  c.strokeStyle = RING
  c.lineWidth = 1
  circle(c, x, y, 62)
  for (const [, dx, dy] of WHEEL) {
    c.moveTo(x, y)
    c.lineTo(x + dx, y + dy)
  }
  c.stroke()
  c.setLineDash([3, 4])
  circle(c, x, y, 74)
  c.stroke()
  c.setLineDash([])
  for (const [id, dx, dy, r] of WHEEL) drawNode(ui, c, s, kit, id, x + dx, y + dy, r)
}

function drawSpecials(ui: UI, c: Context, s: CharScreen, kitId: string, { x, y, w, h }: Box): void {
  const kit = CHARS[kitId]
  c.fillStyle = SPECIAL_BOX
  c.fillRect(x, y, w, h)
  ui.frameLine(x, y, w, h, RING)
  faintPath(c, kit, x + w / 2, y + h / 2, 48)
  const [ways, moves] = [kit.contact.length, fusionsOf(kitId).length]
  const specials = [
    ['contact', 0.28, counted(ways, 'подход|подхода|подходов', 'approach|approaches')],
    ['fusions', 0.72, counted(moves, 'техника|техники|техник', 'technique|techniques')],
  ] as const
  for (const [id, along, count] of specials) {
    drawNode(ui, c, s, kit, id, x + w * along, y + 23, 15)
    ui.text(count, x + w * along, y + 53, { size: 9, align: 'center', col: C.dim })
  }
}

export function drawSkillWheelPane(ui: UI, c: Context, s: CharScreen, kitId: string, box: Box): void {
  const kit = CHARS[kitId]
  const [x, w] = [box.x + PAD, box.w - 2 * PAD]
  ui.win(box.x, box.y, box.w, box.h)
  drawHeader(ui, c, s, kit, box)
  ui.button(x, box.y + 76, w, 22, 'Назад', () => closeSkillFocus(ui, s), { size: 11 })
  drawWheel(ui, c, s, kit, box.x + box.w / 2, box.y + 182)
  drawSpecials(ui, c, s, kitId, { x, y: box.y + 280, w, h: 68 })

  const y = box.y + box.h - 38
  if (s.k === 'grobrax') {
    const other = PATHS[CHARS[HERO_KITS[1 - HERO_KITS.indexOf(kitId)]].path].name
    const label = t(`Сменить Путь (${other}) · P`, `Switch Path (${other}) · P`)
    ui.button(x, y, w, 26, label, () => switchGrobraxPath(ui, s), { size: 11, bold: true })
  } else {
    const label = t('Прокачать в Следах · T', 'Raise in Traces · T')
    ui.button(x, y, w, 26, label, () => skillToTraces(ui, s), { size: 11, bold: true, icon: 'traces' })
  }
}

function drawWheelGlyph(ui: UI, c: Context, id: NodeId, kit: CharDef, x: number, y: number, on: boolean): void {
  const col = on ? GLYPH.on : GLYPH.off
  switch (id) {
    case 'basic':
      Gfx.statIcon(c, 'atk', x - 9, y - 9, 18, col)
      break
    case 'skill':
      Gfx.pathIcon(c, kit.path, x - 10, y - 10, 20, col)
      break
    case 'ult':
      Gfx.elemIcon(c, kit.elem, x, y, 10)
      ticks(c, x, y, TURN / 8, 13, 17, col)
      break
    case 'talent':
      ui.diamond(x, y, 10, col, GLYPH.dark)
      ui.diamond(x, y, 4, GLYPH.dark)
      break
    case 'tech':
      ticks(c, x, y, 0, 6, 11, col)
      ui.diamond(x, y, 4, col)
      break
    default:
      ui.text(id === 'contact' ? '«»' : '✦', x, y - 7, { size: 14, bold: true, align: 'center', col })
  }
}
