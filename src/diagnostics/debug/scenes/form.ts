// The form of the debug menu's scenes and the list beside it.
import { Gfx } from '../../../art/gfx.ts'
import { lookOf } from '../../../art/people/look-of.ts'
import { debugPlolokForm } from '../../../battle/screen/glaiklor/debug-page.ts'
import * as Eidolons from '../../../cine/pictures/gallery.ts'
import { FUSIONS } from '../../../core/content/fusions.ts'
import { OUTFIT_BASE, OUTFITS } from '../../../core/content/wardrobe.ts'
import { inLang, t } from '../../../core/language.ts'
import { C } from '../../../shell/constants.ts'
import type { DebugAction, DebugForm, DebugRow } from '../../../shell/debug/form.ts'
import type { UI } from '../../../shell/ui.ts'
import type { ListItem } from '../../../shell/widgets/lists.ts'
import type { Game } from '../../../world/game.ts'
import { type DebugMenuState, noteOn, RAR_TXT, type SceneChoice, turn } from '../state.ts'
import type { Catalog } from '../views/catalog.ts'
import { openDebugEidolon } from './eidolon-viewer.ts'
import { AIMS, bodyName, genderOf, WARP_BANS, WARP_CUTS, WARP_RES } from './films.ts'
import {
  assemblyOf,
  EID_STAGES,
  entryLabel,
  heroOf,
  isCut,
  isDraw,
  nameOf,
  rarityOf,
  type SceneNow,
  sceneKinds,
  sceneNow,
} from './kinds.ts'
import { openDebugShow } from './viewer.ts'

type Choice = 'aim' | 'cut' | 'ban' | 'res'

function choiceRow(sc: SceneChoice, label: string, field: Choice, table: readonly { label: string }[]): DebugRow {
  return {
    label,
    value: table[sc[field]].label,
    step: (by) => {
      sc[field] = turn(sc[field], by, table.length)
    },
  }
}

function detailRows(ui: UI, { kind, id, outfits, outfit }: SceneNow, sc: SceneChoice): DebugRow[] {
  const rows: DebugRow[] = []
  if (isCut(kind.id)) rows.push(choiceRow(sc, 'Цели', 'aim', AIMS))
  if (outfits.length > 1) {
    const { name, rarity } = outfit ? OUTFITS[outfit] : { name: OUTFIT_BASE, rarity: 0 }
    const step = (by: number): void => {
      sc.out = turn(sc.out % outfits.length, by, outfits.length)
    }
    rows.push({ label: 'Облик', value: name, col: RAR_TXT[rarity], step })
  }
  if (isDraw(kind.id)) {
    rows.push(choiceRow(sc, 'Ролик', 'cut', WARP_CUTS))
    if (kind.id === 'warp') rows.push(choiceRow(sc, 'Баннер', 'ban', WARP_BANS))
    rows.push(choiceRow(sc, 'Итог', 'res', WARP_RES))
  }
  if (kind.id === 'guild' && id === 'grobrax') {
    const gender = genderOf(ui, sc)
    const step = (): void => {
      sc.gen = gender === 'f' ? 'm' : 'f'
    }
    rows.push({ label: 'Гробракс', value: bodyName(gender), step })
  }
  if (kind.id === 'eid') {
    const count = EID_STAGES[sc.stage]
    const step = (by: number): void => {
      sc.stage = turn(sc.stage, by, EID_STAGES.length)
    }
    rows.push({ label: 'Стадия', value: `E${count} · ${inLang(Eidolons.stageName(count))}`, step })
  }
  return rows
}

function actionsOf(ui: UI, { kind, id }: SceneNow, state: DebugMenuState): DebugAction[] {
  const action = (label: string, icon: string, open: () => unknown): DebugAction => ({
    label,
    icon,
    view: true,
    off: id === undefined,
    fn: () => void (id === undefined ? noteOn(ui, state)('здесь пока пусто', 'deny') : open()),
  })
  if (kind.id === 'eid') {
    const [from, to] = assemblyOf(state.sc)
    return [
      action('Смотреть', kind.icon, () => openDebugEidolon(ui, state, false)),
      action(t(`Сборка E${from}→E${to}`, `Assembly E${from}→E${to}`), kind.icon, () => openDebugEidolon(ui, state, true)),
    ]
  }
  return [
    action('Смотреть', kind.icon, () => openDebugShow(ui, state, false)),
    action('Все подряд', 'team', () => openDebugShow(ui, state, true)),
  ]
}

function entryItem(game: Game, { kind: { id: kind } }: SceneNow, id: string): ListItem {
  const rarity = rarityOf(game, kind, id)
  const col = RAR_TXT[rarity]
  const portraits = kind === 'fus' ? FUSIONS[id].members.slice(0, 2) : [heroOf(game, kind, id)]
  const item: ListItem = {
    label: nameOf(game, kind, id),
    col,
    right: '★'.repeat(rarity),
    rcol: col,
    icon: (c, x, middle) => {
      for (const [i, hero] of portraits.entries()) Gfx.drawPortraitSoon(c, lookOf(hero, game), x + 12 * i, middle - 9, 18)
    },
    iconW: kind === 'fus' ? 34 : 22,
  }
  const owned = (right: string | undefined): ListItem => ({ ...item, right: right ?? 'нет', rcol: right ? C.ok : C.dim })
  if (kind === 'fus') return owned(game.state.bank?.fusions.includes(id) ? 'в Архиве' : undefined)
  const hero = game.state.roster[id]
  return kind === 'eid' ? owned(hero && `E${hero.eid}`) : item
}

export function debugSceneForm(ui: UI, state: DebugMenuState): DebugForm {
  const game = ui.game!
  const { sc } = state
  const now = sceneNow(game, sc)
  const { kind, ids, id } = now
  const kinds = sceneKinds()
  const kindRow: DebugRow = {
    label: 'Сцена',
    value: kind.label,
    step: (by) => {
      sc.kind = turn(kinds.indexOf(kind), by, kinds.length)
      sc.id = sceneNow(game, sc).id ?? null
    },
  }
  if (kind.id === 'plolok') {
    const { rows, acts } = debugPlolokForm(ui, state)
    return { rows: [kindRow, ...rows], acts }
  }
  const entryRow: DebugRow = {
    label: entryLabel(now),
    value: id === undefined ? 'пусто' : nameOf(game, kind.id, id),
    col: id === undefined ? C.dim : RAR_TXT[rarityOf(game, kind.id, id)],
    fixed: ids.length < 2,
    step: (by) => {
      sc.id = ids[turn(ids.indexOf(id ?? ''), by, ids.length)]
    },
  }
  return { rows: [kindRow, entryRow, ...detailRows(ui, now, sc)], acts: actionsOf(ui, now, state) }
}

export function debugSceneCatalog(ui: UI, state: DebugMenuState): Catalog {
  const game = ui.game!
  const now = sceneNow(game, state.sc)
  return {
    view: `scenes:${now.kind.id}`,
    row: 1,
    items: now.ids.map((id) => entryItem(game, now, id)),
    sel: now.ids.indexOf(now.id ?? ''),
    choose: (i) => {
      state.sc.id = now.ids[i]
    },
  }
}
