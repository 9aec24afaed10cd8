// The pages of the hero card, line by line.
import { CONES } from '../../../../core/content/cones.ts'
import { CHARS } from '../../../../core/content/heroes.ts'
import { RELIC_SETS } from '../../../../core/content/relics.ts'
import { ELEMENTS, PATHS } from '../../../../core/elements.ts'
import { fmt } from '../../../../core/format.ts'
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
import { ARMOR_NAME, ATK_NAME, ATTR_COL, ATTR_NAME, TUN } from '../../tables/constants.ts'
import { RELIC } from '../../tables/goods.ts'
import { HEROES } from '../../tables/heroes.ts'
import type { HdAttr, HdGiftText, HdItem, HdPart } from '../../types.ts'
import { hdPieceFrom, hdPieceInfo, linkText, PART_NAME, pieceCost } from '../roll/piece-info.ts'
import type { HdHeroInfo } from './info.ts'

export interface CardLine {
  t: string
  bold?: boolean
  col?: string
  /** 10 when absent. */
  size?: number
}

const ATTRS: readonly HdAttr[] = ['str', 'agi', 'int']
const GAP: CardLine = { t: '' }
const DIM = { col: C.sub } as const
const SMALL = { col: C.sub, size: 9 } as const
const HEAD = { bold: true, col: C.gold } as const

/** Always with one decimal. */
export function tenth(value: number): string {
  const text = value.toFixed(1)
  return t(text.replace('.', ','), text)
}
const percent = (share: number): string => `${Math.round(share * 100)}%`
const perSecond = (value: number): string => t(`восстановление ${tenth(value)} в с`, `regeneration ${tenth(value)}/s`)

export const topLevel = (slot: HdPart): number => (slot === 'r' ? TUN.ultLvl : TUN.abilLvl).length

const afterWave = (slot: 't' | 'r' | 'g'): string => {
  const wave = TUN.custom.at[slot]
  return t(`после ${wave}-й волны`, `after wave ${wave}`)
}

function statLines(info: HdHeroInfo): CardLine[] {
  const { id, main, hp, hpMax, regen, en, enMax, enRegen, dmg, interval, armor, range, spd, crit, critD } = info
  const { melee, atk, armor: armorType } = HEROES[id]
  const { elem, path } = CHARS[id]
  const reach = melee ? t('ближний бой', 'melee') : t('дальний бой', 'ranged')
  return [
    { t: 'Атрибуты', ...HEAD },
    ...ATTRS.map((attr): CardLine => {
      const value = `${inLang(ATTR_NAME[attr])} ${Math.round(info[attr])}`
      return attr === main ? { t: `${value} · ${t('основной', 'main')}`, bold: true, col: ATTR_COL[attr] } : { t: value }
    }),
    GAP,
    { t: `${inLang('НР')} ${fmt(hp)} / ${fmt(hpMax)}, ${perSecond(regen)}` },
    { t: `${inLang('Энергия')} ${fmt(en)} / ${fmt(enMax)}, ${perSecond(enRegen)}` },
    { t: `${t('Урон атаки', 'Attack damage')} ${fmt(dmg)}, ${t('интервал', 'interval')} ${tenth(interval)} ${t('с', 's')}` },
    { t: `${inLang('Броня')} ${tenth(armor)} · ${inLang(ARMOR_NAME[armorType])}` },
    { t: `${inLang('Атака:')} ${inLang(ATK_NAME[atk])}, ${reach}, ${t('дальность', 'range')} ${range}` },
    {
      t: t(
        `Скорость ${Math.round(spd)} · крит ${percent(crit)}, крит. урон +${percent(critD)}`,
        `Speed ${Math.round(spd)} · CRIT ${percent(crit)}, CRIT DMG +${percent(critD)}`,
      ),
    },
    {
      t: `${t('Стихия:', 'Element:')} ${inLang(ELEMENTS[elem].name)} · ${inLang('Путь:')} ${inLang(PATHS[path].name)}`,
    },
  ]
}

const levelOf = (slot: HdPart, lvl: number): string => `${inLang('ур.')} ${lvl}/${topLevel(slot)}`
const costText = (cost: number, cd: number): string =>
  `${inLang('энергия')} ${cost} · ${t('перезарядка', 'cooldown')} ${cd} ${t('с', 's')}`

/** What an ability does now and at its next level. `text` tells it for a level's factor. */
function growth(slot: HdPart, lvl: number, text: (k: number) => string, before = inLang('Сейчас:')): CardLine[] {
  const now = { t: `${before} ${inLang(text(lvlK(slot, Math.max(1, lvl))))}` }
  if (!lvl || lvl >= topLevel(slot)) return [now]
  return [now, { t: `${inLang('Дальше:')} ${inLang(text(lvlK(slot, lvl + 1)))}`, ...DIM }]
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
  return [
    { t: `${key} · ${inLang(pieceName(id))} · ${levelOf(slot, lvl)}`, ...HEAD },
    { t: `${hdPieceFrom(id, game)}${cost}`, ...SMALL },
    ...growth(slot, lvl, (k) => pieceText(id, k)),
    ...(alone ? [{ t: alone, ...SMALL }] : []),
    ...(links ? [{ t: `${links.link} · ${links.linked ? t('есть', 'owned') : t('нет', 'missing')}`, ...SMALL }] : []),
    GAP,
  ]
}

function abilityLines({ id, abil }: HdHeroInfo, slot: HdPart): CardLine[] {
  const kit = KITS[id]
  const { skill, tech, ult, energy } = CHARS[id]
  const name = { q: skill.name, e: tech.name, t: PART_NAME.t, r: ult.name }[slot]
  const lvl = abil[slot]
  const cost = slot === 't' ? 0 : slot === 'r' ? energy : (kit[slot].cost ?? 0)
  const cd = slot === 't' ? 0 : kit[slot].cd
  return [
    { t: `${slot.toUpperCase()} · ${inLang(name)} · ${levelOf(slot, lvl)}`, ...HEAD },
    ...(cost || cd ? [{ t: costText(cost, cd).replace(/^./, (first) => first.toUpperCase()), ...SMALL }] : []),
    ...growth(slot, lvl, kit.text[slot], lvl ? undefined : t('На 1-м уровне:', 'At level 1:')),
    GAP,
  ]
}

function giftLines({ gifts = [] }: HdHeroInfo, game?: Game): CardLine[] {
  const lines = gifts.flatMap((id): CardLine[] => {
    const { name, from, text, alone } = hdPieceInfo(id, undefined, game)
    return [{ t: `${name} · ${from}`, bold: true, col: C.ok }, { t: text, ...DIM }, ...(alone ? [{ t: alone, ...SMALL }] : [])]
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
    return { t: `${inLang(itemName(item))}${n > 1 ? ` ×${n}` : ''}${up ? ` +${3 * up}` : ''}` }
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
    { t: `${inLang(CONES[id].name)} · S${sup}`, bold: true },
    { t: coneText(id, sup), ...DIM },
  ]
}

function pageOf(info: HdHeroInfo, tab: number, game?: Game): CardLine[] {
  if (tab === 0) return statLines(info)
  if (tab === 1) return PARTS.flatMap((slot) => (info.kit ? pieceLines(info, slot, game) : abilityLines(info, slot)))
  const { tr, ei } = KITS[info.id]
  const own = info.kit
    ? giftLines(info, game)
    : [
        ...pickLines(t('След, 10-й уровень', 'Trace, level 10'), tr, info.picks[10]),
        ...pickLines(t('Эйдолон, 20-й уровень', 'Eidolon, level 20'), ei, info.picks[20]),
      ]
  return info.dossier ? own : [...own, ...itemLines(info), ...coneLines(info)]
}

/** The lines of a page, none wider than `w`. */
export const hdCardLines = (ui: UI, info: HdHeroInfo, tab: number, w: number): CardLine[] =>
  pageOf(info, tab, ui.game).flatMap((line) =>
    line.t ? ui.wrap(line.t, w, line.size ?? 10, line.bold).map((text) => ({ ...line, t: text })) : [line],
  )
