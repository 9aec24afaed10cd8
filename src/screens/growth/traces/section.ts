// The traces as a section of the character screen: its tree, its panel, its keys, and the raising of a node.
import type { Context } from '../../../art/canvas.ts'
import { ITEMS } from '../../../core/content/items.ts'
import { inLang, t } from '../../../core/language.ts'
import { C } from '../../../shell/constants.ts'
import { kept } from '../../../shell/kept.ts'
import { isDirection, type Key } from '../../../shell/keys.ts'
import type { UI } from '../../../shell/ui.ts'
import type { Hint } from '../../../shell/widgets/marks.ts'
import { rule } from '../../../shell/widgets/paragraph.ts'
import { ask } from '../../../shell/widgets/question.ts'
import { ascOf } from '../../../world/growth/phases.ts'
import { shortOf } from '../../../world/growth/plan.ts'
import { traceNodes } from '../../../world/growth/trace-tree.ts'
import { type TraceNodeState, traceNode } from '../../../world/growth/traces.ts'
import type { CharScreen } from '../../roster/hero/record.ts'
import { itemList } from '../widgets/parts.ts'
import { traceQuick, traceQuickRow } from '../widgets/sources.ts'
import { type NodeDetails, nodeDetails } from './details.ts'
import { nodeToward, traceLayout } from './layout.ts'
import { drawNodePanel } from './panel.ts'
import { traceGate } from './texts.ts'
import { drawSpine, drawTraceNode } from './tree.ts'

interface View {
  states: ReadonlyMap<string, TraceNodeState>
  /** Of the selected node. */
  details?: NodeDetails
}

const FIRST_NODE = 'skill'
const FLASH_TIME = 0.8
const MARGIN = 10

/**
 * There is no entry for `lvl`, because that refusal is worded by `traceGate` with the node's own
 * requirement.
 */
const WHY = {
  pre: 'Сначала откройте предыдущий узел.',
  credits: 'Не хватает кредитов.',
  mats: 'Не хватает материалов.',
  max: 'Узел уже на максимуме.',
}

/** The selection outlives a change of hero, and the next tree may lack that node. */
function selected(ui: UI, s: CharScreen): string {
  // `trSel` itself is left unchanged, so on returning to a hero whose tree has that node it is
  // selected again, unless another was chosen meanwhile.
  return traceLayout(ui.game!.kitOf(s.k)).ids.includes(s.trSel) ? s.trSel : FIRST_NODE
}

/**
 * Held weakly by screen, so a view doesn't outlive the screen it was made for.
 */
const views = new WeakMap<CharScreen, () => View>()

function viewOf(ui: UI, s: CharScreen): View {
  const make = (): View => {
    const game = ui.game!
    // The ids come from the same kit's tree that `traceNode` is asked about, hence the `!`.
    const states = new Map(traceNodes(game.kitOf(s.k)).map(({ id }) => [id, traceNode(game, s.k, id)!]))
    const state = states.get(selected(ui, s))
    return { states, details: state && nodeDetails(ui, game, s.k, state) }
  }
  // One getter is made per screen. `make` reads the hero and the selection when it runs, and the
  // key names both because the details belong to that pair.
  const view = views.get(s) ?? kept(ui, make, () => `${s.k} ${s.trSel}`)
  views.set(s, view)
  return view()
}

/** Raises a node, asking first when that takes rare materials. False when it is refused at once. */
function traceUpgrade(ui: UI, s: CharScreen, key: string, id: string): boolean {
  const game = ui.game!
  // Read afresh and not from the kept view, so the refusal and the cost fit the game as it is now.
  const state = traceNode(game, key, id)
  if (!state?.ok) {
    ui.sfx('deny')
    if (state?.why) ui.toast(state.why === 'lvl' ? `${traceGate(state, true)}.` : WHY[state.why])
    return false
  }
  // Runs at once or later, from the answer to the question, so the result of `game.trace` is
  // checked again. The flash is set only after a success.
  const raise = (): void => {
    if (!game.trace(key, id)) return ui.sfx('deny')
    s.trFlash = { key, id, t: ui.t }
    ui.sfx('confirm')
    ui.drainGameEvents()
  }
  const rare = Object.entries(state.cost?.items ?? {}).filter(([item]) => ['echo', 'tracks'].includes(ITEMS[item].mat ?? ''))
  if (rare.length) {
    const text = t(`Улучшение потратит: ${itemList(rare)}. Продолжить?`, `This upgrade will use ${itemList(rare)}. Continue?`)
    ask(ui, { name: 'rare materials', title: 'Редкие материалы', text, answers: [['Улучшить', raise], ['Отмена']] })
  } else raise()
  // True also when the question has merely been asked and nothing is spent yet.
  return true
}

/** The first material that a node is short of and that fuel coupons can bring. */
function traceShortQuick(ui: UI, key: string, id: string): string | undefined {
  const game = ui.game!
  // A node without a cost gives an empty list of needs, and so no item.
  return shortOf(traceNode(game, key, id)?.cost?.items ?? {}, game.state.inv.items).find((item) => traceQuickRow(ui, item))
}

export function drawTraces(ui: UI, s: CharScreen, c: Context, key: string): void {
  const { states, details } = viewOf(ui, s)
  if (!details) return
  const layout = traceLayout(ui.game!.kitOf(key))
  // The root has no state of its own, so `?? 1` makes it count as open.
  drawSpine(ui, c, layout, (id) => (states.get(id)?.cur ?? 1) > 0)
  for (const [id, state] of states) {
    const at = layout.pos[id]
    // Comparing objects works because `viewOf` builds the details from the very state that is in
    // the map.
    const chosen = state === details.state
    // Falls from 1 to 0 over `FLASH_TIME`: 0.2 after the raise it is 0.75. Later it goes below 0,
    // since `trFlash` isn't cleared here.
    const flash = s.trFlash?.id === id && s.trFlash.key === key ? 1 - (ui.t - s.trFlash.t) / FLASH_TIME : 0
    drawTraceNode(ui, c, at, state, { selected: chosen, focused: !!s.trFocus, flash })
    // Only a press on the node already selected, with the tree in focus, spends materials. Any
    // other press selects the node and gives the tree focus, so a raise by mouse from outside
    // takes two presses.
    const spends = chosen && !!s.trFocus
    const press = (): void => {
      if (spends) return void traceUpgrade(ui, s, key, id)
      s.trSel = id
      s.trFocus ||= 'click'
      ui.sfx('select')
    }
    ui.hit(at.x - 15, at.y - 15, 30, 30, press, { spends })
  }
}

export function panelTraces(ui: UI, s: CharScreen, c: Context, x: number, y: number, w: number, h: number, key: string): void {
  const game = ui.game!
  const box = { x: x + MARGIN, y: y + MARGIN, w: w - 2 * MARGIN, h: h - 2 * MARGIN }
  const standing = `${t('ур.', 'Lv.')} ${game.state.roster[key].lvl} · ${inLang('фаза')} ${ascOf(game, key)}`
  ui.text('Следы', box.x, box.y + 1, { size: 15, bold: true, serif: true, col: C.gold })
  ui.text(standing, box.x + box.w, box.y + 5, { size: 10, align: 'right', col: C.sub })
  rule(c, box.x, box.y + 21, box.w)
  const { details } = viewOf(ui, s)
  // The button takes the id from the details, not from `trSel`, which may name a node that this
  // tree lacks. It works without the tree being in focus.
  if (details) drawNodePanel(ui, c, key, details, box, () => traceUpgrade(ui, s, key, details.state.node.id))
  else ui.text('Следов пока нет.', box.x, box.y + 30, { size: 11, col: C.dim })
}

export function traceHints(s: CharScreen): Hint[] {
  if (!s.trFocus) return [['Enter', 'К Следам']]
  return [
    ['←↑↓→', 'Узел'],
    ['Enter', 'Улучшить'],
    ['R', 'Купон'],
    ['Esc', 'Назад'],
  ]
}

/**
 * Q, E and R are matched by their physical code before the arrows, confirm and back are looked at.
 */
export function tracesKey(ui: UI, s: CharScreen, pressed: Key | undefined, code: string, key: string): void {
  const id = selected(ui, s)
  if (code === 'KeyQ' || code === 'KeyE') s.switchChar(code === 'KeyQ' ? -1 : 1)
  else if (code === 'KeyR') {
    const item = traceShortQuick(ui, key, id)
    if (item) return traceQuick(ui, key, item)
    ui.sfx('deny')
    ui.toast('Для этого узла нечего получать за Топливные купоны.')
  } else if (isDirection(pressed)) {
    // Starts from the checked selection, so the arrows also work when `trSel` belongs to another
    // tree. With no node that way the key does nothing.
    const next = nodeToward(traceLayout(ui.game!.kitOf(key)), id, pressed)
    if (!next) return
    s.trSel = next
    ui.sfx('select')
  } else if (pressed === 'ok') traceUpgrade(ui, s, key, id)
  else if (pressed === 'back') {
    // The selection stays, but a click on that node must now bring the focus back before another
    // can raise it.
    s.trFocus = false
    ui.sfx('cancel')
  }
}

declare module '../../roster/hero/record.ts' {
  // Merges into the interface declared in that module. `traceUpgrade` writes the field and
  // `drawTraces` compares both hero and node, so the flash doesn't show on another hero's tree.
  interface CharScreen {
    /** The node that was raised last, whose it is, and the interface's clock at that moment. */
    trFlash?: { key: string; id: string; t: number }
  }
}
