// The card of the selected point, which stands in the side panel in place of the list.
import type { Context } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import { hgrad, rect } from '../../../art/shapes.ts'
import { MISSION_TYPES } from '../../../core/content/missions.ts'
import { inLang } from '../../../core/language.ts'
import { C } from '../../../shell/constants.ts'
import { kept } from '../../../shell/kept.ts'
import type { UI } from '../../../shell/ui.ts'
import type { TextStyle } from '../../../shell/widgets/text.ts'
import { questList } from '../../../world/quests/current.ts'
import type { NavPoint } from '../../../world/travel/points.ts'
import { questIcon } from '../../phone/missions/view.ts'
import { type Fact, type PointFacts, pointFacts } from './point-facts.ts'
import { iconOf, knownArea, type NavAction, type NavScreen } from './view.ts'
import { navBox } from './ways.ts'

const KIND_LABEL: Record<string, string> = {
  anchor: 'Якорь пространства',
  landing: 'Точка высадки',
  exit: 'Проход',
  shop: 'Лавка',
  rumor: 'Торговец слухами',
  warp: 'Терминал',
  calyx: 'Терминал',
  nav: 'Терминал',
  goal: 'Миссия Rarorezo',
  quest: 'Миссия',
}

const STATES = {
  yes: { col: C.ok, gem: C.ok },
  neutral: { col: C.cream, gem: C.brass },
  no: { col: C.bad, gem: '#a03038' },
}

type Passage = readonly [text: string, style: TextStyle & { size: number }]

/** A mission that leads to the point. */
interface Band {
  icon: string
  fill: string
  texts: Passage[]
}

function bandsOf(ui: UI, point: NavPoint): Band[] {
  const game = ui.game!
  const bands: Band[] = []
  const quest = questList(game).find(({ id }) => id === point.quest)
  if (quest) {
    const texts: Passage[] = [
      [quest.name, { size: 10, bold: true, col: MISSION_TYPES[quest.type].col }],
      [quest.text, { size: 10 }],
    ]
    bands.push({ icon: questIcon(quest.id), fill: 'rgba(150, 100, 230, 0.18)', texts })
  }
  if (point.goal) {
    bands.push({
      icon: 'goal',
      fill: 'rgba(242, 192, 64, 0.16)',
      texts: [[game.state.obj, { size: 11, bold: true, col: C.gold }]],
    })
  }
  return bands
}

/** Writes from `y` downward and stops at `end`, above the button. */
class Column {
  y: number
  private readonly ui: UI
  private readonly x: number
  private readonly w: number
  private readonly end: number

  constructor(ui: UI, end: number) {
    const { x, y, w } = navBox(ui).panel
    this.ui = ui
    this.x = x + 12
    this.y = y + 76
    this.w = w - 24
    this.end = end
  }

  private lines([text, { size, bold }]: Passage, indent: number): string[] {
    return this.ui.wrap(text, this.w - indent, size, bold)
  }

  private write(passage: Passage, indent: number): void {
    const [, style] = passage
    for (const line of this.lines(passage, indent)) {
      if (this.y + style.size <= this.end) this.ui.text(line, this.x + indent, this.y, style)
      this.y += style.size + 3
    }
  }

  fact({ text, col, state }: Fact): void {
    if (state) this.ui.diamond(this.x + 4, this.y + 6, 4, STATES[state].gem)
    this.write([text, { size: 11, col: state ? STATES[state].col : col }], state ? 13 : 0)
    this.y += 6
  }

  band(c: Context, { icon, fill, texts }: Band): void {
    const whole = texts.reduce((sum, passage) => sum + this.lines(passage, 18).length * (passage[1].size + 3), 8)
    const h = Math.min(whole, this.end - this.y)
    if (h < 18) return
    rect(c, fill, this.x - 4, this.y, this.w + 8, h)
    this.y += 5
    Gfx.mapIcon(c, icon, this.x, this.y, 12)
    for (const passage of texts) this.write(passage, 18)
    this.y += 7
  }
}

function drawHead(ui: UI, c: Context, point: NavPoint): void {
  const { x, y, w } = navBox(ui).panel
  hgrad(c, x + 5, x + w - 5, y + 8, y + 50, [
    [0, 'rgba(242, 220, 154, 0.2)'],
    [1, 'rgba(242, 220, 154, 0.02)'],
  ])
  rect(c, C.brassDk, x + 5, y + 50, w - 10, 1)
  Gfx.mapIcon(c, iconOf(point), x + 12, y + 21, 16)
  const [first = '', ...rest] = ui.wrap(navPointTitle(ui, point), w - 50, 13, true, true)
  const lines = rest.length ? [first, rest.join(' ')] : [first]
  lines.forEach((line, i) => {
    const style = { size: 13, bold: true, serif: true, col: C.gold }
    ui.text(ui.clip(line, w - 44, 13, true, true), x + 36, y + 30 - 8 * lines.length + 16 * i, style)
  })
  ui.text(KIND_LABEL[point.kind] ?? '', x + 12, y + 57, { size: 10, col: C.sub })
}

/** The button with the reason of a refusal above it; returns the y at which both begin. */
function drawAction(ui: UI, c: Context, nav: NavScreen, { label, glyph, ok, why }: NavAction): number {
  const { x, y, w, h } = navBox(ui).panel
  const buttonY = y + h - 42
  const reason = ui.wrap(why, w - 24, 10)
  const top = buttonY - 4 - 12 * reason.length
  reason.forEach((line, i) => {
    ui.text(line, x + 12, top + 12 * i, { size: 10, col: ok ? C.sub : '#ffb0a8' })
  })
  const size = ui.measure(label, 12, true) > w - 68 ? 11 : 12
  ui.button(x + 10, buttonY, w - 20, 30, label, () => nav.act(), { bold: true, size, active: ok, disabled: !ok })
  if (ok) Gfx.mapIcon(c, glyph, x + 15, buttonY + 7, 16)
  return top - 2
}

const cards = new WeakMap<NavPoint, () => PointFacts & { bands: Band[] }>()

export function navDetail(ui: UI, c: Context, nav: NavScreen, point: NavPoint): void {
  if (!cards.has(point))
    cards.set(
      point,
      kept(ui, () => ({ ...pointFacts(ui, nav, point), bands: bandsOf(ui, point) })),
    )
  const { facts, bands, action } = cards.get(point)!()
  const { y, h } = navBox(ui).panel
  nav.action = action ?? null
  drawHead(ui, c, point)
  const column = new Column(ui, action ? drawAction(ui, c, nav, action) : y + h - 10)
  for (const fact of facts) column.fact(fact)
  for (const band of bands) column.band(c, band)
}

export function navPointTitle(ui: UI, { kind, to, who, name = '' }: NavPoint): string {
  if (kind === 'exit') return `${inLang('Проход: ')}${knownArea(ui, to)?.name ?? '???'}`
  return (kind === 'rumor' && who) || name
}
