// The picture of a hero's traces: a railway spine with the abilities above it and the stat nodes branching off.
import type { Context } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import type { StatKey } from '../../../core/content/stats.ts'
import type { ElementId } from '../../../core/elements.ts'
import { C } from '../../../shell/constants.ts'
import type { Point, UI } from '../../../shell/ui.ts'
import type { TraceNodeState } from '../../../world/growth/traces.ts'
import { ABIL_X, ABIL_Y, AREA, BONUS_Y, RAIL_X, type TraceLayout } from './layout.ts'
import { abilityLabel, traceGate } from './texts.ts'

export interface NodeMarks {
  selected: boolean
  /** The tree has the keys. */
  focused: boolean
  /** From 1 down to 0 after the node was raised. */
  flash: number
}

interface Standing {
  learned: boolean
  ready: boolean
  locked: boolean
  /** The ring of a node that can be raised. */
  pulse: string
}

const STAT_ICON: Partial<Record<StatKey, string>> = { hpP: 'hp', atkP: 'atk', defP: 'def' }

const ELEM_OF: Partial<Record<StatKey, ElementId>> = {
  physP: 'phys',
  fireP: 'fire',
  iceP: 'ice',
  elecP: 'elec',
  windP: 'wind',
  quantP: 'quant',
  imagP: 'imag',
}

const ABILITY = { learned: '#3a2e14', plain: '#141a40', ring: '#6a70a0' }
const BONUS = {
  learned: '#fff0b0',
  plain: '#1a1e48',
  learnedRing: '#8a6a20',
  lockedRing: '#4a4e78',
  readyRing: '#7ae0f0',
  ring: '#9aa0d0',
  ink: '#3a2a08',
}
const STAT = {
  learned: '#4a3a14',
  plain: '#10142e',
  lockedRing: '#3a3e64',
  ring: '#7a80b0',
  learnedIcon: '#fff0c0',
  lockedIcon: '#5a5e80',
  icon: '#c8d0f0',
}
const EDGE = { on: 'rgba(255, 232, 160, 0.9)', off: 'rgba(140, 150, 200, 0.45)' }
const FLASH_R = 26

export function drawSpine(ui: UI, c: Context, { pos, edges }: TraceLayout, isOn: (id: string) => boolean): void {
  c.fillStyle = 'rgba(6, 8, 26, 0.84)'
  c.beginPath()
  c.roundRect(AREA.x, AREA.y, AREA.w, AREA.h, 8)
  c.fill()

  c.fillStyle = 'rgba(150, 120, 76, 0.5)'
  for (let y = ABIL_Y + 22; y < BONUS_Y.a6 + 30; y += 9) c.fillRect(RAIL_X - 6, y, 12, 2)
  c.fillStyle = 'rgba(170, 180, 220, 0.55)'
  for (const x of [RAIL_X - 4, RAIL_X + 3]) c.fillRect(x, ABIL_Y + 16, 1, BONUS_Y.a6 + 6 - ABIL_Y)
  c.fillRect(ABIL_X.basic, ABIL_Y - 1, ABIL_X.tech - ABIL_X.basic, 2)

  c.lineWidth = 2
  for (const [from, to, dashed] of edges) {
    c.strokeStyle = isOn(from) && isOn(to) ? EDGE.on : EDGE.off
    c.setLineDash(dashed ? [2, 3] : [])
    c.beginPath()
    c.moveTo(pos[from].x, pos[from].y)
    c.lineTo(pos[from].x, pos[to].y)
    c.lineTo(pos[to].x, pos[to].y)
    c.stroke()
  }
  c.setLineDash([])
  ui.diamond(pos.root.x, pos.root.y, 6, C.brass, '#1a1206')
}

function disc(c: Context, { x, y }: Point, r: number, fill: string, ring?: string, width = 1): void {
  c.beginPath()
  c.arc(x, y, r, 0, Math.PI * 2)
  c.fillStyle = fill
  c.fill()
  if (!ring) return
  c.strokeStyle = ring
  c.lineWidth = width
  c.stroke()
}

function abilityDisc(c: Context, at: Point, r: number, { learned, ready, pulse }: Standing): void {
  disc(c, { x: at.x + 1, y: at.y + 2 }, r + 1, 'rgba(0, 0, 0, 0.5)')
  disc(c, at, r, learned ? ABILITY.learned : ABILITY.plain, ready ? pulse : learned ? C.brassHi : ABILITY.ring, 2)
}

/** On a patch of its own, since the spine runs behind one of them. */
function label(ui: UI, c: Context, text: string, { x, y }: Point, selected: boolean): void {
  c.fillStyle = '#0b0e28'
  if (x === RAIL_X) c.fillRect(x - 7, y + 20, 14, 13)
  ui.text(text, x, y + 22, { size: 9, align: 'center', col: selected ? C.gold : C.sub })
}

function levels(ui: UI, { x, y }: Point, { cur, max, up }: TraceNodeState, learned: boolean): void {
  const col = up ? C.cyan : learned ? C.gold : C.cream
  ui.text(String(cur + up), x, y - 12, { size: 14, bold: true, serif: true, align: 'center', col })
  ui.text(`${cur + up}/${max + up}`, x, y + 3, { size: 7, align: 'center', col: up ? C.cyan : C.sub })
}

function bonusNode(ui: UI, { x, y }: Point, state: TraceNodeState, { learned, ready, locked }: Standing): void {
  const ring = learned ? BONUS.learnedRing : locked ? BONUS.lockedRing : ready ? BONUS.readyRing : BONUS.ring
  ui.diamond(x, y, 11, learned ? BONUS.learned : BONUS.plain, ring)
  ui.text(state.node.id.toUpperCase(), x, y - 4, {
    size: 9,
    bold: true,
    align: 'center',
    col: learned ? BONUS.ink : C.cream,
    shadow: !learned,
  })
  // Above the row, in which a stat node may stand.
  if (locked) ui.text(traceGate(state), x + 14, y - 21, { size: 9, col: BONUS.ring })
}

function statNode(c: Context, at: Point, stat: StatKey, { learned, ready, locked, pulse }: Standing): void {
  disc(c, at, 9, learned ? STAT.learned : STAT.plain, ready ? pulse : learned ? C.brassHi : locked ? STAT.lockedRing : STAT.ring)
  const element = ELEM_OF[stat]
  if (element) {
    c.globalAlpha = learned ? 1 : locked ? 0.4 : 0.8
    Gfx.elemIcon(c, element, at.x, at.y, 6)
    c.globalAlpha = 1
  } else
    Gfx.statIcon(
      c,
      STAT_ICON[stat] ?? stat,
      at.x - 6,
      at.y - 6,
      12,
      learned ? STAT.learnedIcon : locked ? STAT.lockedIcon : STAT.icon,
    )
}

function glow(c: Context, { x, y }: Point, flash: number): void {
  const light = c.createRadialGradient(x, y, 4, x, y, FLASH_R)
  light.addColorStop(0, `rgba(255, 240, 176, ${0.9 * flash})`)
  light.addColorStop(0.55, `rgba(255, 240, 176, ${0.7 * flash})`)
  light.addColorStop(1, 'rgba(255, 240, 176, 0)')
  c.fillStyle = light
  c.fillRect(x - FLASH_R, y - FLASH_R, 2 * FLASH_R, 2 * FLASH_R)
}

function selection(c: Context, { x, y }: Point, r: number, focused: boolean): void {
  c.beginPath()
  c.moveTo(x, y - r)
  c.lineTo(x + r, y)
  c.lineTo(x, y + r)
  c.lineTo(x - r, y)
  c.closePath()
  c.strokeStyle = focused ? C.brassHi : 'rgba(242, 220, 154, 0.55)'
  c.lineWidth = focused ? 2 : 1
  c.stroke()
}

export function drawTraceNode(
  ui: UI,
  c: Context,
  at: Point,
  state: TraceNodeState,
  { selected, focused, flash }: NodeMarks,
): void {
  const { node, cur, why, ok } = state
  const standing: Standing = {
    learned: node.kind === 'ability' ? cur > 1 || why === 'max' : cur > 0,
    ready: ok,
    locked: why === 'lvl' || why === 'pre',
    pulse: `rgba(122, 224, 240, ${0.75 + 0.25 * Math.sin(5 * ui.t)})`,
  }
  if (flash > 0) glow(c, at, flash)
  if (node.kind === 'stat') statNode(c, at, node.stat, standing)
  else if (node.kind === 'bonus') bonusNode(ui, at, state, standing)
  else {
    abilityDisc(c, at, node.kind === 'tech' ? 11 : 15, standing)
    if (node.kind === 'tech') Gfx.menuIcon(c, 'guide', at.x - 8, at.y - 8, 16, C.cream)
    else levels(ui, at, state, standing.learned)
    label(ui, c, abilityLabel(node.id), at, selected)
  }
  if (selected) selection(c, at, (node.kind === 'stat' ? 13 : 19) + (focused ? 1.5 * Math.sin(6 * ui.t) : 0), focused)
}
