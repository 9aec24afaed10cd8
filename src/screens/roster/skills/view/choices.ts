// What the player chooses in the view of a skill.

import { CHARS } from '../../../../core/content/heroes.ts'
import { ELEMENTS, PATHS } from '../../../../core/elements.ts'
import { t } from '../../../../core/language.ts'
import { clamp } from '../../../../core/math.ts'
import type { UI } from '../../../../shell/ui.ts'
import { secondPathOpen, setPath } from '../../../../world/roster/heroes.ts'
import { type CharScreen, SECTIONS } from '../../hero/record.ts'
import { HERO_KITS } from '../model/standing.ts'
import type { SkillForm } from '../model/tables.ts'

const TRACES_SECTION = SECTIONS.findIndex(({ id }) => id === 'traces')

export const shownKit = (ui: UI, s: CharScreen, k: string): string =>
  (k === 'grobrax' && s.skillKitOverride) || (ui.game?.kitOf(k) ?? k)

export function closeSkillFocus(ui: UI, s: CharScreen, sound = 'cancel'): void {
  s.skillFocus = false
  s.skillLvPreview = null
  s.skillKitOverride = null
  ui.sfx(sound)
}

export function pickSkillNode(ui: UI, s: CharScreen, id: string): void {
  s.skillNode = id
  s.skillLvPreview = null
  pickSkillForm(ui, s, 0)
}

export function pickSkillForm(ui: UI, s: CharScreen, index: number): void {
  s.skillSub = index
  s.skillDetailSc.top = 0
  ui.sfx('select')
}

export function toggleSkillBrief(ui: UI, s: CharScreen): void {
  s.skillBrief = !s.skillBrief
  ui.sfx('select')
}

export function stepSkillPreview(ui: UI, s: CharScreen, { baseLv = 1, maxLv }: SkillForm, d: number): void {
  const now = s.skillLvPreview ?? baseLv
  const next = clamp(now + d, 1, maxLv)
  s.skillLvPreview = next === baseLv ? null : next
  ui.sfx(next === now ? 'deny' : 'select')
}

export function skillToTraces(ui: UI, s: CharScreen): void {
  closeSkillFocus(ui, s, 'confirm')
  s.sec = TRACES_SECTION
  if (s.skillNode !== 'contact' && s.skillNode !== 'fusions') s.trSel = s.skillNode
}

/** Until the story opens the second Path, it is only shown. */
export function switchGrobraxPath(ui: UI, s: CharScreen): void {
  const { game } = ui
  if (!game) return
  const next = HERO_KITS[1 - HERO_KITS.indexOf(shownKit(ui, s, 'grobrax'))]
  const open = secondPathOpen(game)
  s.skillKitOverride = open ? null : next
  if (open) setPath(game, next)
  const { path, elem } = CHARS[next]
  const lead = open ? t('Путь Гробракс: ', "Grobrax's Path: ") : t('Предпросмотр: Путь ', 'Preview: Path ')
  ui.toast(`${lead}${PATHS[path].name} (${ELEMENTS[elem].name}).`)
  s.skillSub = 0
  s.skillLvPreview = null
  s.skillDetailSc.top = 0
  ui.sfx('confirm')
}
