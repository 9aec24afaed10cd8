// The pages of the hero card that are longer than itself, line by line.
import type { Context } from '../../../../art/canvas.ts'
import { Gfx } from '../../../../art/gfx.ts'
import { lookOf } from '../../../../art/people/look-of.ts'
import { rect } from '../../../../art/shapes.ts'
import { CONES } from '../../../../core/content/cones.ts'
import { CHARS } from '../../../../core/content/heroes.ts'
import { RELIC_SETS } from '../../../../core/content/relics.ts'
import { inLang, t } from '../../../../core/language.ts'
import { C } from '../../../../shell/constants.ts'
import type { UI } from '../../../../shell/ui.ts'
import type { Game } from '../../../../world/game.ts'
import { PARTS } from '../../arena/holdings.ts'
import { lvlK } from '../../arena/stats.ts'
import { KITS, PIECES } from '../../registry.ts'
import { pieceAlone, pieceCd, pieceName, pieceText } from '../../run/piece-texts.ts'
import { coneText } from '../../shop/cones/index.ts'
import { itemName, setInfo } from '../../shop/items.ts'
import { TUN } from '../../tables/constants.ts'
import { RELIC } from '../../tables/goods.ts'
import type { HdGiftText, HdItem, HdPart } from '../../types.ts'
import { hdPieceFrom, hdPieceInfo, linkText, PART_NAME, pieceCost } from '../roll/piece-info.ts'
import type { HdHeroInfo } from './info.ts'

export interface CardLine {
  t: string
  bold?: boolean
  col?: string
  /** 11 when absent. */
  size?: number
  /** How far it is moved in, beside a picture. */
  indent?: number
  /** The picture, for the first line of a text. */
  art?: (c: Context, x: number, y: number) => void
}

/** Sizes of the pictures of abilities, items and cones. */
const ABILITY = 34
const ITEM = 13
const CONE = { w: 26, h: 36 }
const GAP: CardLine = { t: '' }
const DIM = { col: C.sub } as const
const SMALL = { col: C.sub, size: 10 } as const
/** What an ability costs, in one line. */
const FACTS = { col: C.sub, size: 9 } as const
const HEAD = { bold: true, col: C.gold } as const

export const topLevel = (slot: HdPart): number => (slot === 'r' ? TUN.ultLvl : TUN.abilLvl).length

const afterWave = (slot: 't' | 'r' | 'g'): string => {
  const wave = TUN.custom.at[slot]
  return t(`после ${wave}-й волны`, `after wave ${wave}`)
}

const levelOf = (slot: HdPart, lvl: number): string => `${t('ур.', 'lv.')} ${lvl}/${topLevel(slot)}`
const costText = (cost: number, cd: number): string =>
  `${t('энергия', 'energy')} ${cost} · ${t('перезарядка', 'cooldown')} ${cd} ${t('с', 's')}`

/** An ability's lines beside its picture. */
function beside(owner: string, slot: HdPart, carrier: string, [head, ...rest]: readonly CardLine[], game?: Game): CardLine[] {
  const art: CardLine['art'] = (c, x, y) => {
    rect(c, '#05060f', x - 1, y - 1, ABILITY + 2, ABILITY + 2)
    Gfx.hdAbilIcon(c, lookOf(owner, game), slot, CHARS[carrier].elem, x, y, ABILITY, owner)
  }
  const indent = ABILITY + 8
  return [{ ...head!, art, indent }, ...rest.map((line) => ({ ...line, indent }))]
}

/** Each number that differs between two tellings of the same thing, as "128% → 144%"; undefined when more than that differs. */
function changes(now: string, next: string): string | undefined {
  const [before, after] = [now, next].map((text) => text.split(/\s+/).map((word) => word.replace(/[.,;:)]+$/, '')))
  if (before.length !== after.length) return undefined
  return [...new Set(before.flatMap((word, i) => (word === after[i] ? [] : [`${word} → ${after[i]}`])))].join(', ')
}

/** What an ability does now, and what grows at its next level. `text` tells it for a level's factor. */
function growth(slot: HdPart, lvl: number, text: (k: number) => string, before = t('Сейчас:', 'Now:')): CardLine[] {
  const [now, next] = [Math.max(1, lvl), lvl + 1].map((level) => inLang(text(lvlK(slot, Math.min(level, topLevel(slot))))))
  const line = { t: `${before} ${now}` }
  const grown = changes(now, next) ?? next
  if (!lvl || lvl >= topLevel(slot) || !grown) return [line]
  return [line, { t: `${t('Дальше:', 'Next:')} ${grown}`, col: C.ok }]
}

function pieceLines(info: HdHeroInfo, slot: HdPart, game?: Game): CardLine[] {
  const id = info.kit![slot]
  const key = slot.toUpperCase()
  if (id === undefined) {
    const when = slot === 't' || slot === 'r' ? afterWave(slot) : ''
    return [{ t: `${key} · ${t('выпадет', 'comes')} ${when}`, ...DIM }, GAP]
  }
  const lvl = info.abil[slot]
  const alone = pieceAlone(id)
  const links = linkText(id, info, game)
  const cost = PIECES[id].part === 't' ? '' : ` · ${costText(pieceCost(id), pieceCd(id))}`
  const lines: CardLine[] = [
    { t: `${key} · ${inLang(pieceName(id))} · ${levelOf(slot, lvl)}`, ...HEAD },
    { t: `${hdPieceFrom(id, game)}${cost}`, ...FACTS },
    ...growth(slot, lvl, (k) => pieceText(id, k)),
    ...(alone ? [{ t: alone, ...SMALL }] : []),
    ...(links ? [{ t: `${links.link} · ${links.linked ? t('есть', 'owned') : t('нет', 'missing')}`, ...SMALL }] : []),
    GAP,
  ]
  const { kit, part } = PIECES[id]
  return beside(kit, part, info.id, lines, game)
}

function abilityLines({ id, abil }: HdHeroInfo, slot: HdPart, game?: Game): CardLine[] {
  const kit = KITS[id]
  const { skill, tech, ult, energy } = CHARS[id]
  const name = { q: skill.name, e: tech.name, t: PART_NAME.t, r: ult.name }[slot]
  const lvl = abil[slot]
  const cost = slot === 't' ? 0 : slot === 'r' ? energy : (kit[slot].cost ?? 0)
  const cd = slot === 't' ? 0 : kit[slot].cd
  const lines: CardLine[] = [
    { t: `${slot.toUpperCase()} · ${inLang(name)} · ${levelOf(slot, lvl)}`, ...HEAD },
    ...(cost || cd ? [{ t: costText(cost, cd).replace(/^./, (first) => first.toUpperCase()), ...SMALL }] : []),
    ...growth(slot, lvl, kit.text[slot], lvl ? undefined : t('На 1-м уровне:', 'At level 1:')),
    GAP,
  ]
  return beside(id, slot, id, lines, game)
}

function giftLines({ gifts = [] }: HdHeroInfo, game?: Game): CardLine[] {
  const lines = gifts.flatMap((id): CardLine[] => {
    const { name, from, text } = hdPieceInfo(id, undefined, game)
    return [
      { t: `${name} · ${from}`, bold: true, col: C.ok },
      { t: text, ...DIM },
    ]
  })
  const none = { t: `${t('Выпадут', 'They come')} ${afterWave('g')}`, ...DIM }
  return [{ t: 'Таланты', ...HEAD }, ...(lines.length ? lines : [none]), GAP]
}

function pickLines(title: string, options: readonly HdGiftText[], picked: number | undefined): CardLine[] {
  const chosen = picked === undefined ? undefined : options[picked]
  const told: CardLine[] = chosen
    ? [
        { t: `${t('Выбран:', 'Chosen:')} ${inLang(chosen.name)}`, bold: true, col: C.ok },
        { t: chosen.text, ...DIM },
      ]
    : options.flatMap(({ name, text }): CardLine[] => [
        { t: name, bold: true },
        { t: text, ...DIM },
      ])
  return [{ t: title, ...HEAD }, ...told, GAP]
}

function itemLines(info: HdHeroInfo): CardLine[] {
  const items = info.items.filter((item): item is HdItem => item !== null)
  const lines = items.map((item): CardLine => {
    const { n = 1, up = 0 } = item
    return {
      t: `${inLang(itemName(item))}${n > 1 ? ` ×${n}` : ''}${up ? ` +${3 * up}` : ''}`,
      indent: ITEM + 6,
      art: (c, x, y) => Gfx.hdItemIcon(c, item, x, y - 1, ITEM),
    }
  })
  const sets = setInfo({ items: [...info.items] })
    .filter(({ two }) => two)
    .map(({ set, four }): CardLine => {
      const texts = [RELIC.text2[set], ...(four ? [RELIC.text4[set]] : [])].map(inLang)
      return { t: `${inLang(RELIC_SETS[set].name)}: ${texts.join('; ')}`, col: C.ok }
    })
  return [{ t: 'Предметы', ...HEAD }, ...(lines.length ? [...lines, ...sets] : [{ t: 'Пусто', ...DIM }]), GAP]
}

function coneLines({ cone }: HdHeroInfo): CardLine[] {
  if (!cone)
    return [
      { t: 'Конус', ...HEAD },
      { t: 'Пусто', ...DIM },
    ]
  const { id, sup } = cone
  return [
    { t: 'Конус', ...HEAD },
    {
      t: `${inLang(CONES[id].name)} · S${sup}`,
      bold: true,
      indent: CONE.w + 8,
      art: (c, x, y) => Gfx.drawConeCard(c, id, x, y, CONE.w, CONE.h, { info: false }),
    },
    { t: coneText(id, sup), ...DIM, indent: CONE.w + 8 },
  ]
}

function pageOf(info: HdHeroInfo, tab: number, game?: Game): CardLine[] {
  if (tab === 1) return PARTS.flatMap((slot) => (info.kit ? pieceLines(info, slot, game) : abilityLines(info, slot, game)))
  const { tr, ei } = KITS[info.id]
  const own = info.kit
    ? giftLines(info, game)
    : [
        ...pickLines(t('След, 10-й уровень', 'Trace, level 10'), tr, info.picks[10]),
        ...pickLines(t('Эйдолон, 20-й уровень', 'Eidolon, level 20'), ei, info.picks[20]),
      ]
  return info.dossier ? own : [...own, ...itemLines(info), ...coneLines(info)]
}

/** The lines of the second or third page, none wider than `w`. */
export const hdCardLines = (ui: UI, info: HdHeroInfo, tab: number, w: number): CardLine[] =>
  pageOf(info, tab, ui.game).flatMap((line) =>
    line.t
      ? ui
          .wrap(line.t, w - (line.indent ?? 0), line.size ?? 11, line.bold)
          .map((text, i) => ({ ...line, t: text, art: i ? undefined : line.art }))
      : [line],
  )
