// What an ally can do: a row of signs, and the text of the chosen one.
import type { Context } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import type { AbilityDef } from '../../../core/content/abilities.ts'
import { t } from '../../../core/language.ts'
import { traceEidUp, traceScaleAb } from '../../../core/trace-levels.ts'
import { growFlats, traceScaleText } from '../../../core/trace-texts.ts'
import { TUNING } from '../../../core/tuning.ts'
import { C } from '../../../shell/constants.ts'
import type { UI } from '../../../shell/ui.ts'
import { abilityRows } from '../../../shell/widgets/ability-rows.ts'
import { richText, richWrap } from '../../../shell/widgets/text.ts'
import { traceDescribeFx } from '../../../world/growth/describe.ts'
import { usualTough } from '../../abilities/abilities.ts'
import type { ActionKind } from '../../hit-options.ts'
import type { AbilityChoice } from '../../moments.ts'
import { abilityFor, type Command } from '../../turns/commands.ts'
import type { BattleUnit } from '../../unit.ts'
import { TAGS } from '../marks.ts'
import type { DetailsScreen } from './details-screen.ts'
import { FULL_TEXTS } from './full-texts.ts'
import { detailsSegs } from './info-tab.ts'
import { EDGE, gap, type PaneRow, SKILL_VIEW } from './layout.ts'
import { DETAILS } from './model.ts'

interface Level {
  lv: number
  up: number
}

export interface SkillItem {
  type: 'basic' | 'skill' | 'ult' | 'talent' | 'enh' | 'el' | 'tech' | 'contact'
  label: string
  /** Its key in battle. */
  key?: string
  name: string
  level: Level | null
  /** What the command does as it is written, at its level. */
  ab?: AbilityDef
  desc: string
}

interface SkillText {
  name: string
  level: Level | null
  most: number
  tag?: string
  tough?: string
  cost?: string
  /** The form that the command has now. */
  now?: string
  desc: string
  /** The full description of this node of the skill screens. */
  node?: string
  list?: string[]
}

const { x: X, w: WIDE } = SKILL_VIEW

/** The enhanced form of a command at its level. */
const enhancedAt = ({ kit, charId }: BattleUnit, level: Level | null): AbilityDef =>
  traceScaleAb(kit.enhanced!, kit.enhSkill ? 'skill' : 'basic', level?.lv ?? 1, charId)

const isCommand = (type: SkillItem['type']): type is Command => type === 'basic' || type === 'skill' || type === 'ult'

export function detailsSkillItems({ kit, charId, tr, eid, lvl }: BattleUnit): SkillItem[] {
  const up: Partial<Record<string, number>> = traceEidUp(charId, eid)
  const levelOf = (id: string): Level | null => {
    const lv = tr && Object.entries(tr).find(([ability]) => ability === id)?.[1]
    return typeof lv === 'number' ? { lv, up: up[id] ?? 0 } : null
  }
  const rows = abilityRows(kit, charId, levelOf, lvl)
  const labels: Record<string, string> = { basic: 'Атака', skill: 'Навык', ult: 'Абсолютная' }
  const items: SkillItem[] = rows.map(({ id, key, name, lv, up, shown, desc }) => ({
    ...{ type: id, label: labels[id], key, name, ab: shown.fx && shown, desc },
    level: lv === null ? null : { lv, up },
  }))
  const [basic, skill] = items
  const add = (type: SkillItem['type'], label: string, name: string, desc: string, level: Level | null = null, key?: string) =>
    items.push({ type, label, name, desc, level, key })
  add('talent', 'Талант', 'Талант', kit.talent, levelOf('talent'))
  const { enhanced, showEnhanced, glaiklorSkill, tech, contact } = kit
  if (enhanced && showEnhanced) {
    const name = `Усиление: ${enhanced.short ?? enhanced.name}`
    add('enh', 'Усиление', name, enhanced.text ?? '', (kit.enhSkill ? skill : basic).level)
  }
  if (glaiklorSkill) add('el', 'Глайклор', `Навык Глайклор: ${glaiklorSkill.name}`, glaiklorSkill.text, skill.level)
  if (tech.name) add('tech', 'Техника', tech.name, growFlats(tech.text, lvl))
  if (contact.length) add('contact', 'Контакт', 'Контакт', '', null, 'T')
  return items
}

/** The form that a command has now, when it is not its usual one. */
function detailsNow(ui: UI, u: BattleUnit, id: SkillItem['type']): AbilityChoice | undefined {
  const battle = ui.game?.battle
  if (!battle || !isCommand(id)) return undefined
  const choice = abilityFor(battle, u, id)
  const usual = id === 'skill' && u.kit.skills ? undefined : u.kit[id]
  return !usual || choice.kind === 'enhanced' || choice.ab.name !== usual.name ? choice : undefined
}

/** Toughness damage of an ability on its target, and on those beside it. */
function detailsTough(ui: UI, ab: AbilityDef, kind: ActionKind): string {
  const battle = ui.game?.battle
  const blow = ab.fx.find(({ k }) => k === 'dmg')
  if (!battle || !blow) return ''
  const main = `Урон стойкости ${blow.tough ?? usualTough(ab, kind, true)}`
  const sides = ab.target === 'blast' || blow.adj ? (blow.adjTough ?? usualTough(ab, kind, false)) : 0
  return sides ? `${main} / ${sides}` : main
}

function detailsSkillSign(ui: UI, c: Context, u: BattleUnit, type: SkillItem['type'], x: number, col: string): void {
  const y = 102
  const stat = (id: string) => Gfx.statIcon(c, id, x - 8, y - 8, 16, col)
  const sign = (text: string) => ui.text(text, x, y - 7, { bold: true, align: 'center', col })
  if (type === 'basic') stat('atk')
  else if (type === 'skill') Gfx.pathIcon(c, u.kit.path, x - 9, y - 9, 18, col)
  else if (type === 'ult') Gfx.elemIcon(c, u.elem, x, y, 8)
  else if (type === 'talent') ui.diamond(x, y, 7, col, '#0a1020')
  else if (type === 'enh') stat('dmgP')
  else if (type === 'el') stat('glaiklor')
  else sign(type === 'tech' ? '★' : '«»')
}

function detailsSkillText(ui: UI, u: BattleUnit, item: SkillItem): SkillText {
  const { type, name, level, desc } = item
  const { kit, charId } = u
  const scaled = (ability: string, text: string): string => traceScaleText(charId, ability, level?.lv ?? 1, text, u.lvl)
  const text: SkillText = { name, level, most: type === 'basic' ? 6 : 10, desc }
  if (isCommand(type)) {
    const now = detailsNow(ui, u, type)
    const ab = now?.ab ?? item.ab ?? kit[type]
    text.tag = DETAILS.allyTag(ab)
    text.tough = detailsTough(ui, ab, now?.kind ?? type)
    const costs = {
      basic: '+1 очко навыка',
      skill: kit.skill.noSp && !kit.skills ? 'Тратит HP' : '−1 очко навыка',
      ult: `Энергия ${ab.cost ?? (u.maxEnergy || kit.energy)}`,
    }
    text.cost = ab.price ?? costs[type]
    text.node = type
    if (now) {
      text.now = `Сейчас: ${ab.name}`
      const own = ab.text ?? ''
      text.desc = own ? scaled(now.kind === type ? type : now.kind, own) : traceDescribeFx(ab, u.lvl)
    }
    return text
  }
  const ofSkill = kit.enhSkill
  switch (type) {
    case 'talent':
      return { ...text, desc: scaled('talent', desc), node: 'talent' }
    case 'enh':
      return {
        ...text,
        most: ofSkill ? 10 : 6,
        desc: desc ? scaled(ofSkill ? 'skill' : 'enhanced', desc) : traceDescribeFx(enhancedAt(u, level), u.lvl),
        node: ofSkill ? 'skill' : 'basic',
      }
    case 'el':
      return { ...text, desc: scaled('skill', desc), node: 'skill' }
    case 'tech':
      return { ...text, tag: 'Техника', desc: [desc, 'Применяется в поле до боя.'].join(' '), node: 'tech' }
    default:
      return {
        ...text,
        desc: `Фраза для врага на клавише T. Исход решают ${TUNING.contactThreshold} очка одного настроения.`,
        list: kit.contact.map((phrase) => `· ${phrase.name} (${TAGS[phrase.tag]})`),
      }
  }
}

function detailsSkillHead(ui: UI, { name, level, most }: SkillText): PaneRow {
  const more = level?.up ? `/${most + level.up} (+${level.up})` : ''
  const mark = level ? `${t('ур.', 'Lv.')} ${level.lv}${more}` : ''
  const room = WIDE - (mark ? ui.measure(mark, 11, true) + 12 : 0)
  const lines = ui.wrap(name, room, 14, true, true).slice(0, 2)
  return {
    h: 17 * lines.length + 4,
    draw: (y) => {
      lines.forEach((line, i) => {
        ui.text(line, X, y + 17 * i, { size: 14, bold: true, serif: true, col: C.gold })
      })
      if (mark) ui.text(mark, EDGE, y + 3, { size: 11, bold: true, align: 'right', col: level?.up ? C.cyan : C.cream })
    },
  }
}

/** What the skill screens tell at length. */
function detailsFullText(ui: UI, u: BattleUnit, { type }: SkillItem, { name, node }: SkillText): string | undefined {
  const forms = node ? FULL_TEXTS.of(ui, u, node) : []
  const form = type === 'enh' ? forms[1] : type === 'el' ? forms.at(-1) : forms.find(({ title }) => title === name)
  return (form ?? forms[0])?.full
}

/** A text with highlighted numbers, a row for each line. */
function detailsParagraph(ui: UI, text: string, size: number, h: number, col: string = C.cream): PaneRow[] {
  return richWrap(ui, detailsSegs(text), WIDE, size).map((line) => ({
    h,
    draw: (y) => richText(ui, line, X, y, { size, col, hot: C.gold }),
  }))
}

/** A thin line across the pane. */
export function detailsRule(ui: UI, h: number, at: number, strength: number): PaneRow {
  return {
    h,
    draw: (y) => {
      ui.ctx.fillStyle = `rgba(242, 220, 154, ${strength})`
      ui.ctx.fillRect(X, y + at, WIDE, 1)
    },
  }
}

export function detailsSkillIcons(ui: UI, c: Context, screen: DetailsScreen, u: BattleUnit): void {
  const items = screen.kept?.items ?? []
  const chosen = Math.min(ui.bt?.details?.ab ?? 0, items.length - 1)
  const step = Math.min(50, Math.floor(WIDE / items.length))
  items.forEach(({ type, label, key }, i) => {
    const x = X + step * i + step / 2
    const lit = i === chosen
    c.beginPath()
    c.arc(x, 102, 15, 0, Math.PI * 2)
    c.fillStyle = lit ? 'rgba(242, 220, 154, 0.22)' : 'rgba(8, 12, 36, 0.92)'
    c.fill()
    c.strokeStyle = lit ? C.brassHi : '#3a4a8a'
    c.lineWidth = lit ? 2 : 1
    c.stroke()
    detailsSkillSign(ui, c, u, type, x, lit ? C.brassHi : '#c8d0f0')
    if (key) ui.keycap(Math.round(x - 17), 84, key)
    ui.text(label, x, 121, { size: 9, bold: lit, align: 'center', col: lit ? C.gold : C.sub })
    ui.hit(x - step / 2, 84, step, 50, () => i !== chosen && screen.pickSkill(i))
  })
}

export function detailsSkillRows(ui: UI, u: BattleUnit, items: readonly SkillItem[]): PaneRow[] {
  const item = items[Math.min(ui.bt?.details?.ab ?? 0, items.length - 1)]
  const text = detailsSkillText(ui, u, item)
  const { tag, tough = '', cost, now, desc, list = [] } = text
  const rows: PaneRow[] = [detailsSkillHead(ui, text)]
  if (tag || tough) {
    rows.push({
      h: 16,
      draw: (y) => {
        if (tag) ui.text(`[${tag}]`, X, y + 1, { size: 10, bold: true, col: C.brassHi })
        if (tough) ui.text(tough, EDGE, y + 1, { size: 10, align: 'right', col: C.sub })
      },
    })
  }
  if (cost) rows.push({ h: 15, draw: (y) => ui.text(cost, X, y + 1, { size: 10, col: C.sub }) })
  if (now) rows.push({ h: 15, draw: (y) => ui.text(now, X, y + 1, { size: 10, bold: true, col: C.ok }) })
  rows.push(gap(6), ...detailsParagraph(ui, desc, 11, 14))
  const full = detailsFullText(ui, u, item, text)
  if (full && full !== desc) {
    rows.push(detailsRule(ui, 10, 4, 0.22))
    for (const paragraph of full.split('\n\n')) rows.push(...detailsParagraph(ui, paragraph, 10, 13, C.sub), gap(4))
  }
  for (const line of list) rows.push({ h: 14, draw: (y) => ui.text(line, X + 4, y, { size: 10, col: C.sub }) })
  return rows
}
