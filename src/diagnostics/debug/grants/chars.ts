// Grants heroes at any stage of their growth, and their outfits.
import { CHARS } from '../../../core/content/heroes.ts'
import { OUTFITS } from '../../../core/content/wardrobe.ts'
import { ascPhase } from '../../../core/growth.ts'
import { inLang, t } from '../../../core/language.ts'
import { clamp } from '../../../core/math.ts'
import type { DebugForm, DebugNote, DebugRow } from '../../../shell/debug/form.ts'
import type { UI } from '../../../shell/ui.ts'
import type { Game } from '../../../world/game.ts'
import { fillTraces } from '../../../world/growth/traces.ts'
import { debugOutfit, outfitsOf, ownsOutfit } from '../../../world/roster/outfits.ts'
import { debugChar } from '../../../world/shops/debug-grants.ts'
import { type CharChoice, type DebugMenuState, RAR_TXT, stride, turn } from '../state.ts'
import { charIds, chosen } from './lists.ts'

const TRACE_MODES = [
  { id: 'cap', label: 'до потолка уровня' },
  { id: 'all', label: 'все узлы' },
  { id: 'reset', label: 'сбросить' },
] as const
const ROMAN = ['I', 'II', 'III', 'IV', 'V', 'VI']

/** In place of an outfit: all that the game has. */
export const EVERY_OUTFIT = '*'

const count = (): number => Object.keys(OUTFITS).length

/** The outfit entry that is chosen for this hero. */
export const outfitChoice = (id: string, { o = 0 }: CharChoice): string | undefined => {
  const all = debugOutfits(id)
  return all[clamp(o, 0, all.length - 1)]
}

function outfitRow(game: Game, id: string, ch: CharChoice): DebugRow {
  const all = debugOutfits(id)
  const outfit = outfitChoice(id, ch)
  const step = (by: number): void => {
    ch.o = turn(clamp(ch.o ?? 0, 0, all.length - 1), by, all.length)
  }
  const row = { label: 'Наряд', fixed: all.length < 2, step }
  if (!outfit) return { ...row, value: 'нет нарядов' }
  if (outfit === EVERY_OUTFIT) return { ...row, value: t(`Все наряды игры (${count()})`, `Every outfit there is (${count()})`) }
  const { name, rarity } = OUTFITS[outfit]
  const owned = ownsOutfit(game, outfit) ? t(' · есть', ' · owned') : ''
  return { ...row, value: inLang(name) + owned, col: RAR_TXT[rarity] }
}

function giveOutfit(game: Game, id: string, ch: CharChoice, note: DebugNote): void {
  const outfit = outfitChoice(id, ch)
  if (!outfit) return note(t('у персонажа нет нарядов', 'this hero has no outfits'), 'deny')
  if (outfit === EVERY_OUTFIT) {
    for (const one of Object.keys(OUTFITS)) debugOutfit(game, one, false)
    return note(t(`все наряды (${count()})`, `every outfit (${count()})`))
  }
  const worn = debugOutfit(game, outfit, true)
  const { name } = OUTFITS[outfit]
  note(
    t(
      `«${name}»${worn ? ', надет' : ', персонажа нет в составе'}`,
      `“${inLang(name)}”${worn ? ', put on' : ', but its hero is not in the crew'}`,
    ),
  )
}

/** Heroes: the tab's form. */
export function charForm(ui: UI, game: Game, { ch }: DebugMenuState, note: DebugNote): DebugForm {
  const ids = charIds(game)
  const id = chosen(ids, ch)
  const mode = TRACE_MODES[ch.tr]
  const { name, rarity } = CHARS[id]
  const tag = t(`ур. ${ch.lvl} · E${ch.eid} · Следы ${mode.label}`, `lv. ${ch.lvl} · E${ch.eid} · Traces: ${inLang(mode.label)}`)
  const grant = (key: string): 'new' | 'set' | null => {
    const done = debugChar(game, key, ch.lvl, ch.eid, ch.asc)
    fillTraces(game, key, mode.id)
    return done
  }
  const grantOne = (): void => {
    const fresh = grant(id) === 'new'
    note(
      t(`${fresh ? 'новый персонаж' : 'изменён'} ${name}, ${tag}`, `${inLang(name)}${fresh ? ' joins' : ' changed'}, ${tag}`),
      'levelup',
    )
  }
  const grantAll = (): void => {
    const missing = ids.filter((key) => !game.state.roster[key])
    if (!missing.length) return note(t('все персонажи уже в составе', 'everyone is in the crew already'), 'deny')
    for (const key of missing) grant(key)
    note(t(`новых персонажей ${missing.length}, ${tag}`, `new heroes: ${missing.length}, ${tag}`), 'levelup')
  }
  return {
    rows: [
      {
        label: 'Персонаж',
        value: name,
        col: RAR_TXT[rarity],
        step: (by) => {
          ch.i = turn(ch.i, by, ids.length)
        },
      },
      {
        label: 'Уровень',
        value: String(ch.lvl),
        step: (by) => {
          ch.lvl = clamp(ch.lvl + by * stride(ui, 10), 1, 80)
        },
      },
      {
        label: 'Эйдолоны',
        value: ch.eid ? t(`E${ch.eid} · до ${ROMAN[ch.eid - 1]}`, `E${ch.eid} · up to ${ROMAN[ch.eid - 1]}`) : inLang('E0 · нет'),
        step: (by) => {
          ch.eid = clamp(ch.eid + by, 0, 6)
        },
      },
      outfitRow(game, id, ch),
      {
        label: 'Следы',
        value: mode.label,
        step: (by) => {
          ch.tr = turn(ch.tr, by, TRACE_MODES.length)
        },
      },
      {
        label: 'Возвышение',
        value:
          ch.asc === undefined
            ? t(`по уровню · ${ascPhase(ch.lvl)}`, `by level · ${ascPhase(ch.lvl)}`)
            : inLang(`фаза ${ch.asc}`),
        step: (by) => {
          const next = turn((ch.asc ?? -1) + 1, by, 8) - 1
          ch.asc = next < 0 ? undefined : next
        },
      },
    ],
    acts: [
      { label: game.state.roster[id] ? 'Применить' : 'Выдать', icon: 'chars', fn: grantOne },
      { label: 'Наряд', icon: 'outfit', fn: () => giveOutfit(game, id, ch, note) },
      { label: 'Выдать всех', icon: 'team', fn: grantAll },
    ],
  }
}

/** The hero's outfits, owned or not, and the entry for every outfit of the game; none for a hero without any. */
export function debugOutfits(id: string): string[] {
  const own = outfitsOf(id)
  return own.length ? [...own, EVERY_OUTFIT] : []
}
