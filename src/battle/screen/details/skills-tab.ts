// What an ally can do: a row of signs, and the text of the chosen one.
import { type Context, clipped } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import { glow, ring, type Stop, vgrad } from '../../../art/shapes.ts'
import type { AbilityDef } from '../../../core/content/abilities.ts'
import { ELEMENTS } from '../../../core/elements.ts'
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
import { type AbilityForm, FULL_TEXTS } from './full-texts.ts'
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
/** The side of the picture, and the column beside it. */
const PICTURE = 108
const BESIDE = X + PICTURE + 12
const BESIDE_W = EDGE - BESIDE
const NIGHT: readonly Stop[] = [
  [0, '#26326e'],
  [1, '#0c1034'],
]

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

/** The sign of an ability around (x, y), so many times as large as in the row. */
function detailsSkillSign(
  ui: UI,
  c: Context,
  u: BattleUnit,
  type: SkillItem['type'],
  x: number,
  y: number,
  col: string,
  k = 1,
): void {
  const stat = (id: string) => Gfx.statIcon(c, id, x - 8 * k, y - 8 * k, 16 * k, col)
  const sign = (text: string) => ui.text(text, x, y - 7 * k, { size: 12 * k, bold: true, align: 'center', col })
  if (type === 'basic') stat('atk')
  else if (type === 'skill') Gfx.pathIcon(c, u.kit.path, x - 9 * k, y - 9 * k, 18 * k, col)
  else if (type === 'ult') Gfx.elemIcon(c, u.elem, x, y, 8 * k)
  else if (type === 'talent') ui.diamond(x, y, 7 * k, col, '#0a1020')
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

/** The picture of an ability: its sign in the light of the hero's element. */
function detailsSkillPicture(ui: UI, u: BattleUnit, type: SkillItem['type'], y: number): void {
  const c = ui.ctx
  const [x, middle] = [X + PICTURE / 2, y + PICTURE / 2]
  const { col } = ELEMENTS[u.elem]
  clipped(c, { x: X, y, w: PICTURE, h: PICTURE }, () => {
    vgrad(c, y, y + PICTURE, NIGHT, X, PICTURE)
    glow(c, x, middle, 0.7 * PICTURE, col, 0.55)
    for (const [r, w] of [
      [47, 1],
      [41, 2],
    ] as const)
      ring(c, `${col}88`, w, x, middle, r)
  })
  detailsSkillSign(ui, c, u, type, x, middle, C.cream, 3)
  ui.frameLine(X, y, PICTURE, PICTURE, C.brass)
}

/** The picture, and beside it the name and what can be told in a word or a number. */
function detailsSkillHead(ui: UI, u: BattleUnit, type: SkillItem['type'], text: SkillText, facts: AbilityForm['stats']): PaneRow {
  const { name, level, most, tag, tough, cost, now } = text
  const more = level?.up ? `/${most + level.up} (+${level.up})` : ''
  const mark = level ? `${t('ур.', 'Lv.')} ${level.lv}${more}` : ''
  const names = ui.wrap(name, BESIDE_W, 16, true, true).slice(0, 2)
  const lines: [text: string, col: string][] = []
  if (tough) lines.push([tough, C.cream])
  if (cost) lines.push([cost, C.cream])
  if (now) lines.push([now, C.ok])
  // Whatever has no price of its own tells when it acts.
  if (!cost)
    for (const fact of facts ?? []) for (const line of ui.wrap(fact.join(': '), BESIDE_W, 12)) lines.push([line, C.cream])
  const top = 19 * names.length + (tag || mark ? 18 : 0) + 2
  return {
    h: Math.max(PICTURE, top + 16 * lines.length) + 10,
    draw: (y) => {
      detailsSkillPicture(ui, u, type, y)
      names.forEach((line, i) => {
        ui.text(line, BESIDE, y + 19 * i, { size: 16, bold: true, serif: true, col: C.gold })
      })
      const under = y + 19 * names.length + 2
      if (tag) ui.text(`[${tag}]`, BESIDE, under, { size: 12, bold: true, col: C.brassHi })
      const place = tag ? ({ x: EDGE, align: 'right' } as const) : ({ x: BESIDE, align: 'left' } as const)
      if (mark) ui.text(mark, place.x, under, { size: 12, bold: true, align: place.align, col: level?.up ? C.cyan : C.cream })
      lines.forEach(([line, col], i) => {
        ui.text(line, BESIDE, y + top + 16 * i, { size: 12, col })
      })
    },
  }
}

/** What the skill screens tell of it. */
function detailsForm(ui: UI, u: BattleUnit, { type }: SkillItem, { name, node }: SkillText): AbilityForm | undefined {
  const forms = node ? FULL_TEXTS.of(ui, u, node) : []
  const form = type === 'enh' ? forms[1] : type === 'el' ? forms.at(-1) : forms.find(({ title }) => title === name)
  return form ?? forms[0]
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
    detailsSkillSign(ui, c, u, type, x, 102, lit ? C.brassHi : '#c8d0f0')
    if (key) ui.keycap(Math.round(x - 17), 84, key)
    ui.text(label, x, 121, { size: 9, bold: lit, align: 'center', col: lit ? C.gold : C.sub })
    ui.hit(x - step / 2, 84, step, 50, () => i !== chosen && screen.pickSkill(i))
  })
}

export function detailsSkillRows(ui: UI, u: BattleUnit, items: readonly SkillItem[]): PaneRow[] {
  const item = items[Math.min(ui.bt?.details?.ab ?? 0, items.length - 1)]
  const text = detailsSkillText(ui, u, item)
  const { desc, list = [] } = text
  const form = detailsForm(ui, u, item, text)
  const rows: PaneRow[] = [detailsSkillHead(ui, u, item.type, text, form?.stats), ...detailsParagraph(ui, desc, 14, 19)]
  // What comes before a text that is already there only leads up to it.
  const paragraphs = form?.full?.split('\n\n') ?? []
  const known = paragraphs.findIndex((paragraph) => desc.includes(paragraph))
  const more = paragraphs.slice(known + 1).filter((paragraph) => !desc.includes(paragraph))
  if (more.length) {
    rows.push(detailsRule(ui, 10, 4, 0.22))
    for (const paragraph of more) rows.push(...detailsParagraph(ui, paragraph, 12, 16, C.sub), gap(4))
  }
  for (const line of list) rows.push({ h: 18, draw: (y) => ui.text(line, X + 4, y, { size: 13, col: C.sub }) })
  for (const { title, desc: meaning } of FULL_TEXTS.terms([desc, ...more].join(' '))) {
    rows.push(detailsRule(ui, 12, 6, 0.22), {
      h: 17,
      draw: (y) => ui.text(title, X, y, { size: 12, bold: true, col: C.brassHi }),
    })
    rows.push(...detailsParagraph(ui, meaning, 12, 16, C.sub))
  }
  return rows
}
