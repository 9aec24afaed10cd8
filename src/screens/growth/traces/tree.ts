// The picture of a hero's traces: a railway spine with the abilities above it and the stat nodes branching off.
import type { Context } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import type { StatKey } from '../../../core/content/stats.ts'
import type { ElementId } from '../../../core/elements.ts'
import { C } from '../../../shell/constants.ts'
import type { Point, UI } from '../../../shell/ui.ts'
import type { TraceNodeState } from '../../../world/growth/traces.ts'
import { ABIL_X, ABIL_Y, BONUS_Y, RAIL_X, ROOT_Y, type TraceLayout } from './layout.ts'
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
  lockedRing: '#6a70a4',
  readyRing: '#7ae0f0',
  ring: '#9aa0d0',
  ink: '#3a2a08',
}
const STAT = {
  learned: '#4a3a14',
  plain: '#10142e',
  lockedRing: '#6a70a4',
  ring: '#7a80b0',
  learnedIcon: '#fff0c0',
  lockedIcon: '#9aa0cc',
  icon: '#c8d0f0',
}
const RAIL = { on: 'rgba(255, 232, 160, 0.9)', off: 'rgba(140, 150, 200, 0.5)', sleeper: 'rgba(150, 120, 76, 0.6)' }
/** The spine begins under the ability in the middle and its name. */
const SPINE_Y = ABIL_Y + 42
const R = { ability: 19, tech: 14, bonus: 16, stat: 12 }
const FLASH_R = 32

export function drawSpine(ui: UI, c: Context, { pos, edges }: TraceLayout, isOn: (id: string) => boolean): void {
  const foot = BONUS_Y.a6 + 30
  c.fillStyle = RAIL.sleeper
  for (let y = SPINE_Y; y < foot; y += 9) c.fillRect(RAIL_X - 8, y, 16, 2)
  c.fillStyle = RAIL.off
  for (const x of [RAIL_X - 5, RAIL_X + 4]) c.fillRect(x, SPINE_Y - 4, 1, foot - SPINE_Y + 6)
  c.fillRect(ABIL_X.basic, ABIL_Y - 1, ABIL_X.tech - ABIL_X.basic, 2)
  // The line is lit as far as the hero has come.
  const reached = Object.entries(BONUS_Y).findLast(([id]) => isOn(id))?.[1] ?? ROOT_Y
  c.fillStyle = RAIL.on
  for (const x of [RAIL_X - 5, RAIL_X + 4]) c.fillRect(x, SPINE_Y - 4, 1, reached - SPINE_Y + 4)

  c.lineWidth = 2
  for (const [from, to, dashed] of edges) {
    c.strokeStyle = isOn(from) && isOn(to) ? RAIL.on : RAIL.off
    c.setLineDash(dashed ? [2, 3] : [])
    c.beginPath()
    c.moveTo(pos[from].x, pos[from].y)
    c.lineTo(pos[from].x, pos[to].y)
    c.lineTo(pos[to].x, pos[to].y)
    c.stroke()
  }
  c.setLineDash([])
  ui.diamond(pos.root.x, pos.root.y, 7, C.brass, '#1a1206')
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

function levels(ui: UI, { x, y }: Point, { cur, max, up }: TraceNodeState, learned: boolean): void {
  const col = up ? C.cyan : learned ? C.gold : C.cream
  ui.text(String(cur + up), x, y - 15, { size: 16, bold: true, serif: true, align: 'center', col })
  ui.text(`${cur + up}/${max + up}`, x, y + 4, { size: 9, align: 'center', col: up ? C.cyan : C.sub })
}

function bonusNode(ui: UI, { x, y }: Point, { node, gate }: TraceNodeState, { learned, ready, locked }: Standing): void {
  const ring = learned ? BONUS.learnedRing : locked ? BONUS.lockedRing : ready ? BONUS.readyRing : BONUS.ring
  ui.diamond(x, y, R.bonus, learned ? BONUS.learned : BONUS.plain, ring)
  ui.text(node.id.toUpperCase(), x, y - 6, {
    size: 11,
    bold: true,
    align: 'center',
    col: learned ? BONUS.ink : C.cream,
    shadow: !learned,
  })
  // Above the row, in which a stat node may stand.
  if (locked) ui.text(traceGate(gate), x + 14, y - 24, { size: 10, col: BONUS.ring })
}

function statNode(c: Context, at: Point, stat: StatKey, { learned, ready, locked, pulse }: Standing): void {
  disc(
    c,
    at,
    R.stat,
    learned ? STAT.learned : STAT.plain,
    ready ? pulse : learned ? C.brassHi : locked ? STAT.lockedRing : STAT.ring,
  )
  const element = ELEM_OF[stat]
  if (element) {
    c.globalAlpha = learned ? 1 : locked ? 0.65 : 0.85
    Gfx.elemIcon(c, element, at.x, at.y, 8)
    c.globalAlpha = 1
  } else
    Gfx.statIcon(
      c,
      STAT_ICON[stat] ?? stat,
      at.x - 8,
      at.y - 8,
      16,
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

/** The node's own outline, larger. */
function selection(c: Context, { x, y }: Point, kind: TraceNodeState['node']['kind'], away: number, focused: boolean): void {
  const r = R[kind] + away
  c.beginPath()
  if (kind === 'bonus') {
    c.moveTo(x, y - r)
    c.lineTo(x + r, y)
    c.lineTo(x, y + r)
    c.lineTo(x - r, y)
    c.closePath()
  } else c.arc(x, y, r, 0, Math.PI * 2)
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
  if (selected) selection(c, at, node.kind, 5 + (focused ? Math.sin(6 * ui.t) : 0), focused)
  if (node.kind === 'stat') statNode(c, at, node.stat, standing)
  else if (node.kind === 'bonus') bonusNode(ui, at, state, standing)
  else {
    abilityDisc(c, at, R[node.kind], standing)
    if (node.kind === 'tech') Gfx.menuIcon(c, 'guide', at.x - 8, at.y - 8, 16, C.cream)
    else levels(ui, at, state, standing.learned)
    ui.text(abilityLabel(node.id), at.x, at.y + 26, { size: 9, align: 'center', col: selected ? C.gold : C.sub })
  }
}
