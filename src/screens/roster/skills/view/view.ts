// The skill view: the card and the wheel that take the place of the character screen's sections, and their keys.
import type { Context } from '../../../../art/canvas.ts'
import { FULL_TEXTS } from '../../../../battle/screen/details/full-texts.ts'
import type { BattleUnit } from '../../../../battle/unit.ts'
import { inLang, t } from '../../../../core/language.ts'
import { clamp } from '../../../../core/math.ts'
import { WRITTEN_FOR } from '../../../../core/trace-levels.ts'
import type { Key } from '../../../../shell/keys.ts'
import type { UI } from '../../../../shell/ui.ts'
import type { Hint } from '../../../../shell/widgets/marks.ts'
import { type CharScreen, isCharScreen } from '../../hero/record.ts'
import { type SkillNodeInfo, SkillsInfo } from '../model/nodes.ts'
import { NODE_ORDER, type SkillForm } from '../model/tables.ts'
import { drawSkillCard } from './card.ts'
import {
  closeSkillFocus,
  pickSkillForm,
  pickSkillNode,
  shownKit,
  skillToTraces,
  stepSkillPreview,
  switchGrobraxPath,
  toggleSkillBrief,
} from './choices.ts'
import { drawSkillWheelPane } from './wheel.ts'

const TOP = 56
const HEIGHT = 398
const PANE_W = 248

const SCROLLS: Partial<Record<string, number>> = { PageUp: -3, KeyW: -3, PageDown: 3, KeyS: 3 }
const LEVELS: Partial<Record<string, number>> = { BracketLeft: -1, Minus: -1, BracketRight: 1, Equal: 1 }
const DIRECTIONS: Partial<Record<Key, number>> = { up: -1, left: -1, down: 1, right: 1 }

/** The chosen node; the chosen form is brought within its forms. */
function shownNode(ui: UI, s: CharScreen, k: string): SkillNodeInfo | undefined {
  const node = SkillsInfo.buildNode(ui.game, k, shownKit(ui, s, k), s.skillNode, s.skillLvPreview)
  if (!node?.forms.length) return undefined
  s.skillSub = clamp(s.skillSub, 0, node.forms.length - 1)
  return node
}

const around = (at: number, step: number, count: number): number => (at + step + count) % count

/** The forms of a fighter's ability at the levels that it fights with. */
function unitSkillForms(ui: UI, { key, charId, lvl, eid, tr }: BattleUnit, node: string): readonly SkillForm[] {
  const standing = { lvl, eid, tr: tr ?? { ...WRITTEN_FOR, on: [] } }
  return SkillsInfo.buildNode(ui.game, key || charId, charId, node, null, standing)?.forms ?? []
}

export function drawSkillsDetail(ui: UI, s: CharScreen, c: Context, k: string): void {
  if (k !== 'grobrax') s.skillKitOverride = null
  const kitId = shownKit(ui, s, k)
  const node = shownNode(ui, s, k)
  const content = `${kitId} ${s.skillNode} ${s.skillSub} ${s.skillBrief} ${s.skillLvPreview}`
  if (s.skillDetailFor !== content) s.skillDetailSc.top = 0
  s.skillDetailFor = content
  const [left, pane] = [ui.left + 10, ui.left + ui.vw - 8 - PANE_W]
  if (node) drawSkillCard(ui, c, s, node, { x: left, y: TOP, w: pane - 10 - left, h: HEIGHT })
  drawSkillWheelPane(ui, c, s, kitId, { x: pane, y: TOP, w: PANE_W, h: HEIGHT })
}

export function skillHints(s: CharScreen, k: string): Hint[] {
  if (!s.skillFocus) return [['Enter', 'Подробнее']]
  const path: Hint[] = k === 'grobrax' ? [['P', t('Сменить Путь', 'Switch Path')]] : []
  return [
    ['←↑↓→ / 1–7', inLang('Умение')],
    ['Z', t('Форма', 'Form')],
    ['Tab', t('Кратко', 'Short')],
    ['[ / ]', 'Уровень'],
    ...path,
    ['Esc', 'Назад'],
  ]
}

export function skillsKey(ui: UI, s: CharScreen, kk: Key | undefined, code: string, k: string): void {
  const forms = shownNode(ui, s, k)?.forms ?? []
  const form = forms.at(s.skillSub)
  const several = forms.length > 1
  const nextForm = (step: number): void => pickSkillForm(ui, s, around(s.skillSub, step, forms.length))
  const numbered = NODE_ORDER.find((_, i) => code === `Digit${i + 1}`)
  const [scroll, level, step] = [SCROLLS[code], LEVELS[code], kk && DIRECTIONS[kk]]

  if (code === 'KeyQ' || code === 'KeyE') {
    s.skillKitOverride = null
    s.switchChar(code === 'KeyQ' ? -1 : 1)
  } else if (code === 'Tab' || code === 'KeyB') toggleSkillBrief(ui, s)
  else if (code === 'KeyP' && k === 'grobrax') switchGrobraxPath(ui, s)
  else if (code === 'KeyT' && k !== 'grobrax') skillToTraces(ui, s)
  else if (numbered) pickSkillNode(ui, s, numbered)
  else if (code === 'KeyZ') {
    if (several) nextForm(1)
  } else if (level) {
    if (form && form.maxLv > 1) stepSkillPreview(ui, s, form, level)
  } else if (scroll) s.skillDetailSc.top = (s.skillDetailSc.top ?? 0) + scroll
  else if (step) {
    const at = (NODE_ORDER as readonly string[]).indexOf(s.skillNode)
    if (several && form?.lv === null && (kk === 'left' || kk === 'right')) nextForm(step)
    else pickSkillNode(ui, s, NODE_ORDER[around(at, step, NODE_ORDER.length)])
  } else if (kk === 'ok') {
    if (several) nextForm(1)
    else toggleSkillBrief(ui, s)
  } else if (kk === 'back') closeSkillFocus(ui, s)
}

/** Without a record, on the top screen. */
export function openSkillFocus(ui: UI, record?: CharScreen, nodeId?: string, subIdx = 0): void {
  const s = record ?? ui.screens.at(-1)
  if (!isCharScreen(s)) return
  s.skillFocus = true
  s.skillNode = nodeId ?? s.skillNode
  s.skillSub = subIdx
  s.skillLvPreview = null
  s.skillDetailSc.top = 0
  ui.sfx('confirm')
}

FULL_TEXTS.of = (ui, u, node) => unitSkillForms(ui, u, node)
