// What the player chooses in the view of a skill.
import { clamp } from '../../../../core/math.ts'
import type { UI } from '../../../../shell/ui.ts'
import type { CharScreen } from '../../hero/record.ts'
import type { SkillForm } from '../model/tables.ts'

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
