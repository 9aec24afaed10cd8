// The hub: seven collections on an astrolabe, and the ways to the books, the atlas and the chronicles.
import type { Context } from '../../../art/canvas.ts'
import { HGT, W } from '../../../shell/constants.ts'
import { moving } from '../../../shell/kept-page.ts'
import type { Key } from '../../../shell/keys.ts'
import type { Hint } from '../../../shell/widgets/marks.ts'
import { SEC_TITLES, type SectionId } from '../model/sections.ts'
import { openBookshelf } from '../shelf/shelf-screen.ts'
import type { BankScreen } from './bank-screen.ts'
import { BANK_TABS } from './chronicle.ts'
import { drawAstrolabeBg, drawDbLogo, drawNewBadge, drawNodeEmblem, drawStar4, GOLD_LIT } from './emblems.ts'
import { drawPanel, TONE } from './panels.ts'

/** In the order of the keys. Places are shares of the band's width and height. */
const ASTRO_NODES: readonly { id: SectionId; x: number; y: number; r: number }[] = [
  { id: 'cones', x: 0.15, y: 0.44, r: 34 },
  { id: 'foes', x: 0.32, y: 0.25, r: 28 },
  { id: 'factions', x: 0.25, y: 0.65, r: 25 },
  { id: 'aeons', x: 0.42, y: 0.44, r: 26 },
  { id: 'chars', x: 0.58, y: 0.36, r: 44 },
  { id: 'relics', x: 0.74, y: 0.62, r: 32 },
  { id: 'terms', x: 0.86, y: 0.31, r: 26 },
]

const DOCK = { x: (W - 416) / 2, y: 426, w: 416, h: 28 }
const DOCK_TABS = [4, 1, 2, 3]

const HINTS: readonly Hint[] = [
  ['←→↑↓', 'Выбор раздела'],
  ['Enter', 'Открыть'],
  ['T', 'Атлас'],
  ['B', 'Книги'],
  ['H', 'Хроники'],
  ['Esc', 'Закрыть'],
]

function openNode(s: BankScreen, node: number): void {
  s.hubSel = node
  s.ui.sfx('select')
  s.openSection(ASTRO_NODES[node].id)
}

function openBooks({ ui }: BankScreen): void {
  ui.sfx('select')
  openBookshelf(ui)
}

function drawTopRow(s: BankScreen, c: Context): void {
  const { ui } = s
  const { left } = ui
  const { books } = s.counts()
  drawDbLogo(c, left + 26, 22, 12)
  ui.text('База данных', left + 44, 15, { size: 13, bold: true, col: TONE.light })
  const atlas = { size: 9, icon: 'atlas', disabled: !s.atlasOpen(), active: s.atlasAlert() }
  ui.button(332, 10, 88, 22, 'Атлас', () => s.openAtlasHere(), atlas)
  ui.button(424, 10, 88, 22, `Книги ${books.got}/${books.total}`, () => openBooks(s), {
    size: 9,
    icon: 'archive',
    active: books.hasNew,
  })
  if (books.hasNew) drawStar4(c, 508, 12, 4, GOLD_LIT)
  ui.button(518, 10, 84, 22, 'Хроники', () => s.openTab(0), { size: 9, icon: 'fusions' })
  ui.closeBtn(608, 10, () => ui.pop())
}

export function drawHub(s: BankScreen, c: Context): void {
  const { ui } = s
  const counts = s.counts()
  drawAstrolabeBg(c, ui, true)
  drawTopRow(s, c)
  ASTRO_NODES.forEach(({ id, x, y, r }, i) => {
    const [cx, cy] = [Math.round(ui.left + x * ui.vw), Math.round(y * HGT)]
    const { got, total, hasNew } = counts[id]
    const selected = i === s.hubSel
    const style = { size: 11, bold: true, align: 'center' } as const
    const emblem = (): void => {
      drawNodeEmblem(c, id, cx, cy, r, selected, ui.t)
      if (hasNew) drawNewBadge(c, ui, Math.round(cx + 0.55 * r), cy - r - 4)
    }
    if (selected) moving(emblem)
    else emblem()
    ui.text(SEC_TITLES[id], cx, cy + r + 6, {
      ...style,
      size: id === 'chars' ? 12 : 11,
      col: selected ? TONE.light : TONE.dimmer,
    })
    ui.text(`${got}/${total}`, cx, cy + r + 21, { ...style, col: selected ? GOLD_LIT : TONE.gold })
    ui.hit(cx - r - 18, cy - r - 10, 2 * r + 36, 2 * r + 44, () => openNode(s, i))
  })
  drawPanel(ui, c, DOCK)
  DOCK_TABS.forEach((tab, i) => {
    const { label, icon } = BANK_TABS[tab]
    ui.button(DOCK.x + 6 + 101 * i, DOCK.y + 3, 97, 22, label, () => s.openTab(tab), { size: 9, icon })
  })
  ui.hints(HINTS, ui.left + 16, 462)
}

export function hubKey(s: BankScreen, key: Key | undefined, code: string): void {
  const { length } = ASTRO_NODES
  const step = key === 'right' || key === 'down' ? 1 : key === 'left' || key === 'up' ? length - 1 : 0
  if (step) {
    s.hubSel = (s.hubSel + step) % length
    s.ui.sfx('move')
  } else if (code === 'KeyB') openBooks(s)
  else if (code === 'KeyT') s.openAtlasHere()
  else if (code === 'KeyH') s.openTab(0)
  else if (key === 'ok') openNode(s, s.hubSel)
  else if (key === 'back') s.ui.pop()
}
