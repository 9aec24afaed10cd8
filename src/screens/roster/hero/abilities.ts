// The skills section of the character screen: all that a hero can do, in a list whose entries open the skill card.
import { type Context, clipped } from '../../../art/canvas.ts'
import { FUSIONS } from '../../../core/content/fusions.ts'
import { CHARS, type ContactTag } from '../../../core/content/heroes.ts'
import { TRACES } from '../../../core/content/traces.ts'
import { withWhom } from '../../../core/forms.ts'
import { inLang, t } from '../../../core/language.ts'
import { type TracedAbility, traceScaleAb } from '../../../core/trace-levels.ts'
import { growFlats, traceScaleText } from '../../../core/trace-texts.ts'
import { C, SCROLL_W } from '../../../shell/constants.ts'
import type { UI, Zone } from '../../../shell/ui.ts'
import { abilityRows } from '../../../shell/widgets/ability-rows.ts'
import { traceDescribeFx } from '../../../world/growth/describe.ts'
import { traceLevel, traceNode } from '../../../world/growth/traces.ts'
import { openSkillFocus } from '../skills/view/view.ts'
import { INFO_ROW, PAD, panelTitle, scrollBy, settle } from './panel.ts'
import type { CharScreen } from './record.ts'
import type { HeroView } from './view.ts'

/**
 * The width taken from the list when it scrolls: the bar and 4 of air.
 */
const SCROLL_GAP = SCROLL_W + 4

const TAG_NAME: Readonly<Record<ContactTag, readonly [ru: string, en: string]>> = {
  joke: ['шутка', 'joke'], // no English
  cute: ['милота', 'charm'], // no English
  threat: ['угроза', 'threat'], // no English
  science: ['наука', 'science'], // no English
  kind: ['доброта', 'kindness'], // no English
  sing: ['музыка', 'music'], // no English
  bribe: ['выгода', 'profit'], // no English
  silent: ['тишина', 'silence'], // no English
  weird: ['странность', 'oddity'], // no English
}

/**
 * One strip of the list. A row without `draw` is a plain gap, and one without `node` cannot be
 * clicked.
 */
export interface SkillRow {
  h: number
  draw?(x: number, y: number): void
  /** What a click opens on the skill card. */
  node?: string
  /**
   * Which form of the node the card opens on, counted from 0.
   */
  sub?: number
}

export interface SkillList {
  rows: SkillRow[]
  w: number
  h: number
}

/**
 * Null stands for a kit without traces, which has no levels to show.
 */
type Level = { lv: number; up: number } | null

/**
 * The plain tag is just the level. With a bonus it also shows the raised limit, 6 for the basic
 * attack and 10 for the rest: a basic at level 5 with +1 reads "Lv. 5/7 (+1)" and turns cyan.
 */
function levelTag(ability: string, level: Level): { text: string; col: string } | undefined {
  if (!level) return undefined
  const { lv, up } = level
  const raised = up > 0 ? `/${(ability === 'basic' ? 6 : 10) + up} (+${up})` : ''
  return { text: `${t('ур.', 'Lv.')} ${lv}${raised}`, col: up > 0 ? C.cyan : C.gold }
}

/**
 * Builds the rows for a given width without drawing anything: the texts are wrapped here, and each
 * `draw` closure gets its position later. That lets `skillList` measure the height first. Another
 * width needs a new call, since the line breaks are already fixed.
 */
function skillRows(ui: UI, { game, key, kitId, kit, entry }: HeroView, w: number): SkillRow[] {
  const rows: SkillRow[] = []
  const { lvl } = entry
  const levelOf = (ability: string): Level =>
    TRACES[kitId] ? { lv: traceLevel(game, key, ability as TracedAbility), up: traceNode(game, key, ability)?.up ?? 0 } : null
  // A kit without traces gets the texts of level 1.
  const scaled = (slot: string, ability: string, text?: string): string =>
    traceScaleText(kitId, slot, levelOf(ability)?.lv ?? 1, text, lvl)
  const gap = (h: number): void => void rows.push({ h })
  const body = (text: string, col: string = C.sub): void => {
    for (const line of ui.wrap(game.fill(text), w - 4, 10)) {
      rows.push({ h: 12, draw: (x, y) => ui.text(line, x + 4, y + 1, { size: 10, col }) })
    }
  }
  const drawLevel = (x: number, y: number, tag: ReturnType<typeof levelTag>): void => {
    if (tag) ui.text(tag.text, x + w - 3, y + 2, { size: 10, align: 'right', col: tag.col })
  }
  // Only the first line of a wrapped heading carries the node and the level tag; the following
  // lines are drawn but do not take clicks.
  const heading = (text: string, col: string, node: string, sub = 0, tag?: ReturnType<typeof levelTag>): void => {
    ui.wrap(text, w - 10, 11, true).forEach((line, i) => {
      const draw = (x: number, y: number): void => {
        if (i === 0) drawLevel(x, y, tag)
        ui.text(line, x + 4, y + 1, { size: 11, bold: true, col })
      }
      rows.push({ h: 13, draw, ...(i === 0 && { node, sub }) })
    })
    gap(1)
  }

  for (const row of abilityRows(kit, kitId, levelOf, lvl)) {
    const tag = levelTag(row.id, levelOf(row.id))
    const indent = ui.keycapWidth(row.key) + 7
    // The name gets what is left between the keycap and the level tag, with 8 to spare, and never
    // more than w - 60. Without a tag the measured text is empty.
    const lines = ui.wrap(row.name, Math.min(w - 60, w - indent - ui.measure(tag?.text ?? '', 10) - 8), 11, true)
    // The first line takes 15 and each further one 13, so a name on two lines makes a row of 28.
    // The whole block is one row, hence clickable as a whole.
    const h = 15 + 13 * (lines.length - 1)
    const draw = (x: number, y: number): void => {
      drawLevel(x, y, tag)
      ui.keycap(x + 3, y + 1, row.key)
      for (const [i, line] of lines.entries()) ui.text(line, x + indent, y + 2 + 13 * i, { size: 11, bold: true })
    }
    rows.push({ h, draw, node: row.id })
    body(row.line)
    gap(5)
  }

  heading('Талант', C.gold, 'talent', 0, levelTag('talent', levelOf('talent')))
  body(scaled('talent', 'talent', kit.talent))
  gap(4)
  if (kit.showEnhanced && kit.enhanced) {
    // The enhanced form belongs either to the skill or to the basic attack, and takes its level
    // and its place on the card from that node.
    const node = kit.enhSkill ? 'skill' : 'basic'
    heading(`${t('Усиление', 'Enhanced')}: ${inLang(kit.enhanced.short ?? kit.enhanced.name)}`, C.gold, node, 1)
    // A function, so that the effects are described only when the kit has no text of its own and
    // the `||` below reaches it.
    const effects = (): string => traceDescribeFx(traceScaleAb(kit.enhanced!, node, levelOf(node)?.lv ?? 1, kitId), lvl)
    body(scaled(kit.enhSkill ? 'skill' : 'enhanced', node, kit.enhanced.text) || effects())
    gap(4)
  }
  if (kit.glaiklorSkill) {
    // It is the last form of its node.
    heading(`${inLang('Навык Глайклор')}: ${inLang(kit.glaiklorSkill.name)}`, C.pink, 'skill', Infinity)
    body(scaled('skill', 'skill', kit.glaiklorSkill.text))
    gap(4)
  }
  heading(`${inLang('Техника')}: ${inLang(kit.tech.name)}`, C.cyan, 'tech')
  body(growFlats(kit.tech.text, lvl))
  gap(4)
  heading('Контакт', C.gold, 'contact')
  for (const { name, tag } of kit.contact) body(`· ${inLang(name)} (${t(...TAG_NAME[tag])})`, C.cream)

  const combos = Object.entries(FUSIONS).filter(([, { members }]) => members.includes(kitId))
  if (combos.length) {
    gap(4)
    heading('Слияния', C.pink, 'fusions')
  }
  for (const [id, { name, members }] of combos) {
    // The first member that is not this kit. If there is none, the kit counts as its own partner.
    const other = members.find((member) => member !== kitId) ?? kitId
    const partner = other.startsWith('grobrax') ? game.heroName() : inLang(CHARS[other]?.name ?? other)
    // A fusion already in the bank is named. One still to be found shows only its partner, as a
    // hint.
    if (game.state.bank.fusions.includes(id)) body(`· ${inLang(name)}`, C.cream)
    else body(t(`· ??? ${withWhom(partner)}`, `· ??? with ${partner}`), C.dim)
  }
  return rows
}

/**
 * The view leaves 34 for the title and 42 at the bottom. The button starts 34 above the panel's
 * end, which keeps 8 between it and the list.
 */
export const skillView = ({ x, y, w, h }: Zone): Zone => ({ x: x + PAD, y: y + 34, w: w - 2 * PAD, h: h - 76 })

/** A list that needs a scroll bar leaves room for it. */
export function skillList(ui: UI, hero: HeroView, view: Zone): SkillList {
  const at = (w: number): SkillList => {
    const rows = skillRows(ui, hero, w)
    return { rows, w, h: rows.reduce((sum, { h }) => sum + h, 0) }
  }
  // The full width is tried first. Only a list that overflows it is wrapped again, narrower by the
  // scroll bar's room.
  const whole = at(view.w)
  return whole.h > view.h ? at(view.w - SCROLL_GAP) : whole
}

/**
 * The list comes ready made and has to be built for the `skillView` of the same panel, because its
 * line breaks and click widths rest on that width.
 */
export function panelSkills(ui: UI, c: Context, s: CharScreen, panel: Zone, list: SkillList): void {
  const view = skillView(panel)
  // Rows differ in height, so scrolling counts in steps of `INFO_ROW`. The content is rounded up
  // and the view down, so `count - visible` steps are enough to bring the end of the last row into
  // view.
  const [count, visible] = [Math.ceil(list.h / INFO_ROW), Math.floor(view.h / INFO_ROW)]
  panelTitle(ui, panel, 'Способности')
  // The scroll returns to the top when `s.k` differs from the last drawing. This has to happen
  // before `settle` reads the position below.
  if (s.skillFor !== s.k) s.skillSc.top = 0
  s.skillFor = s.k
  let y = view.y - settle(s.skillSc, count, visible) * INFO_ROW
  clipped(c, view, () => {
    for (const { h, draw, node, sub } of list.rows) {
      // A row that is partly in view is drawn and cut by the clip, but takes clicks only when it
      // fits entirely: the zone of a cut row would reach over the title or the button.
      if (y + h > view.y && y < view.y + view.h) draw?.(view.x, y)
      if (node && y >= view.y && y + h <= view.y + view.h) {
        ui.hit(view.x, y, list.w, h, () => openSkillFocus(ui, s, node, sub))
      }
      y += h
    }
  })
  if (count > visible) ui.scrollBar(view.x + view.w - SCROLL_W, view.y, view.h, s.skillSc, count, visible)
  // One step of the wheel moves the list by two steps of `INFO_ROW`.
  ui.wheelZone(view.x, view.y, view.w, view.h, (step) => scrollBy(s.skillSc, 2 * step))
  ui.button(view.x, panel.y + panel.h - 34, view.w, 24, 'Подробнее · Enter', () => openSkillFocus(ui, s), {
    active: true,
    bold: true,
  })
}
