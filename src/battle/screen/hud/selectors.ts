// What some heroes choose besides the action: a charge, one of several skills, the weakness to implant.
import type { Context } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import { ELEMENTS } from '../../../core/elements.ts'
import { extend } from '../../../core/extend.ts'
import { C } from '../../../shell/constants.ts'
import { UI } from '../../../shell/ui.ts'
import type { Battle } from '../../battle.ts'
import type { BattleUnit } from '../../unit.ts'

/** What the skills of a kit are called that does not say it. */
const SKILL_MODE: readonly string[] = ['Кража', 'Связывание', 'Касание']

const ROW = 13

const selectors = extend(UI, {
  drawChargeGauge(c: Context, battle: Battle, u: BattleUnit, x: number, y: number): void {
    const charge = this.bt?.charge ?? 0
    const most = battle.chargeLevels(u)
    for (const level of [3, 2, 1]) {
      const top = y + ROW * (3 - level)
      const chosen = charge >= level
      const offered = level <= most
      c.fillStyle = chosen ? '#bfe8ff' : offered ? '#2a4a7a' : '#14182a'
      c.fillRect(x, top, 12, 10)
      c.strokeStyle = chosen ? '#ffffff' : '#3a4a8a'
      c.lineWidth = 1
      c.strokeRect(x + 0.5, top + 0.5, 11, 9)
      const col = chosen ? '#0a1020' : offered ? C.cream : C.dim
      this.text(String(level), x + 6, top, { size: 8, bold: true, align: 'center', col, shadow: !chosen })
      if (offered)
        this.hit(
          x,
          top,
          12,
          10,
          this.ifOpen(() => this.setChargeLevel(level === charge ? level - 1 : level)),
        )
    }
    if (most) this.text('↑↓', x + 6, y + 40, { size: 8, align: 'center', col: C.sub })
  },

  /** What a click on a choice does: only while keys would do it as well. */
  ifOpen(choose: () => void): () => void {
    return () => {
      if (this.takesCommands() && !this.bt?.sub) choose()
    }
  },

  /** A panel of choices; returns nothing, its rows are drawn over it. */
  selectorPanel(c: Context, x: number, y: number, w: number, rows: number, title: string, rule: string, col: string): void {
    const h = 17 + ROW * rows
    c.fillStyle = 'rgba(4, 6, 20, 0.82)'
    c.fillRect(x, y, w, h)
    c.fillStyle = rule
    c.fillRect(x, y, w, 1)
    this.text(this.fitText(title, 9, w - 28, true), x + 6, y + 3, { size: 9, bold: true, col })
    this.text('↑↓', x + w - 6, y + 3, { size: 9, align: 'right', col: C.sub })
  },

  drawSkillModes(c: Context, u: BattleUnit): void {
    const { skills = [], skillsTitle, skillsShort } = u.kit
    const names = skillsShort ?? SKILL_MODE
    const sel = Math.trunc(u.flags.skillSel ?? 0)
    const w = 112
    const x = this.right - 120
    const y = (this.wide() ? 328 : 304) - 17 - ROW * Math.max(3, skills.length)
    this.selectorPanel(
      c,
      x,
      y,
      w,
      Math.max(3, skills.length),
      skillsTitle ?? 'Навык Пугригре',
      'rgba(242, 220, 154, 0.5)',
      C.gold,
    )
    skills.forEach((ability, i) => {
      const top = y + 16 + ROW * i
      const chosen = i === sel
      if (chosen) {
        c.fillStyle = 'rgba(242, 220, 154, 0.18)'
        c.fillRect(x + 2, top - 1, w - 4, ROW)
        this.diamond(x + 9, top + 5, 3, C.brassHi)
      }
      const name = names[i] ?? ability.short ?? ability.name
      this.text(this.fitText(name, 10, w - 22, chosen), x + 18, top, {
        size: 10,
        bold: chosen,
        col: chosen ? C.gold : C.cream,
      })
      this.skillPunchTag(u, i, x, top, w)
      this.hit(
        x,
        top - 1,
        w,
        ROW,
        this.ifOpen(() => this.setSkillMode(i)),
      )
    })
  },

  drawImplantModes(c: Context, battle: Battle, u: BattleUnit): void {
    const target = this.bt?.target
    const choices = battle.implantChoices()
    const chosen = battle.implantElem(u, target)
    const w = 124
    const x = this.right - 132
    const y = (this.wide() ? 326 : 300) - 18 - ROW * choices.length
    this.selectorPanel(c, x, y, w, choices.length, 'Внести уязвимость', 'rgba(200, 170, 255, 0.6)', '#d8c8ff')
    choices.forEach((e, i) => {
      const top = y + 16 + ROW * i
      const picked = e === chosen
      const has = !!target?.data.weak.includes(e)
      if (picked) {
        c.fillStyle = 'rgba(200, 170, 255, 0.2)'
        c.fillRect(x + 2, top - 1, w - 4, ROW)
      }
      Gfx.elemIcon(c, e, x + 10, top + 5, 4)
      const col = has ? C.dim : picked ? '#efe4ff' : C.cream
      this.text(ELEMENTS[e].name, x + 20, top, { size: 10, bold: picked, col })
      if (has) this.text('уже есть', x + w - 6, top + 1, { size: 8, align: 'right', col: C.dim })
      const choose = () => {
        battle.setImplant(u, e)
        this.sfx('select')
      }
      this.hit(x, top - 1, w, ROW, this.ifOpen(choose))
    })
  },
})

type Selectors = typeof selectors
declare module '../../../shell/ui.ts' {
  interface UI extends Selectors {}
}
