// What some heroes choose besides the action: one of several skills, or a choice of their own.
import type { Context } from '../../../art/canvas.ts'
import { C } from '../../../shell/constants.ts'
import type { UI } from '../../../shell/ui.ts'
import type { BattleUnit } from '../../unit.ts'
import { setSkillMode } from '../choosing.ts'
import { type Choice, ON_SCREEN, ownOf } from '../on-screen.ts'
import { takesCommands } from '../state.ts'

export const ROW = 13

/** A panel of choices; its rows are drawn over it. */
export function selectorPanel(
  ui: UI,
  c: Context,
  x: number,
  y: number,
  w: number,
  h: number,
  title: string,
  rule: string,
  col: string,
): void {
  c.fillStyle = 'rgba(4, 6, 20, 0.82)'
  c.fillRect(x, y, w, h)
  c.fillStyle = rule
  c.fillRect(x, y, w, 1)
  ui.text(title, x + 6, y + 3, { size: 9, bold: true, col, within: w - 28, stop: true })
  ui.text('↑↓', x + w - 6, y + 3, { size: 9, align: 'right', col: C.sub })
}

function drawSkills(ui: UI, c: Context, u: BattleUnit): void {
  const { skills = [], skillsTitle = 'Навык', skillsShort: names = [] } = u.kit
  const sel = Math.trunc(u.flags.skillSel ?? 0)
  const w = 112
  const h = 17 + ROW * Math.max(3, skills.length)
  const x = ui.right - 120
  const y = (ui.wide() ? 328 : 304) - h
  selectorPanel(ui, c, x, y, w, h, skillsTitle, 'rgba(242, 220, 154, 0.5)', C.gold)
  skills.forEach((ability, i) => {
    const top = y + 16 + ROW * i
    const chosen = i === sel
    if (chosen) {
      c.fillStyle = 'rgba(242, 220, 154, 0.18)'
      c.fillRect(x + 2, top - 1, w - 4, ROW)
      ui.diamond(x + 9, top + 5, 3, C.brassHi)
    }
    const name = names[i] ?? ability.short ?? ability.name
    ui.text(ui.fitText(name, 10, w - 22, chosen), x + 18, top, {
      size: 10,
      bold: chosen,
      col: chosen ? C.gold : C.cream,
    })
    for (const shown of ON_SCREEN) {
      const note = shown.skillNote?.(u, i)
      if (note) ui.text(note.text, x + w - 6, top, { size: 9, bold: true, align: 'right', col: note.col })
    }
    ui.hit(
      x,
      top - 1,
      w,
      ROW,
      ifOpen(ui, () => setSkillMode(ui, i)),
    )
  })
}

const SKILLS: Choice = {
  of: 'skill',
  draw: drawSkills,
  step: (ui, u, up) => setSkillMode(ui, (u.flags.skillSel ?? 0) + (up ? -1 : 1)),
}

/** What an action leaves to choose. Several skills go before what one of them has to offer. */
export function choiceOf(u: BattleUnit, pick: 'basic' | 'skill'): Choice | undefined {
  const { choice } = ownOf(u)
  const several = pick === 'skill' && !!u.kit.skills?.length
  if (choice && (choice.of ? choice.of === pick && !several : true)) return choice
  return several ? SKILLS : undefined
}

/** What a click on a choice does: only while keys would do it as well. */
export function ifOpen(ui: UI, choose: () => void): () => void {
  return () => {
    if (takesCommands(ui) && !ui.bt?.sub) choose()
  }
}
