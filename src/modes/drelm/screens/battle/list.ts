// The list of foes over a battle: who is still to come, what they pay, and what waits in the later waves.

import type { Context } from '../../../../art/canvas.ts'
import { inTurn } from '../../../../art/first-sight.ts'
import { Gfx } from '../../../../art/gfx.ts'
import type { Battle } from '../../../../battle/battle.ts'
import { ENEMIES } from '../../../../core/content/foes.ts'
import type { ElementId } from '../../../../core/elements.ts'
import { fmt } from '../../../../core/format.ts'
import { inLang, t } from '../../../../core/language.ts'
import { C, HGT, W } from '../../../../shell/constants.ts'
import { shadeStage } from '../../../../shell/stage.ts'
import type { UI } from '../../../../shell/ui.ts'
import type { DrelmBattleOptions, DrelmKind } from '../../types.ts'
import { kindOf, seasonOf, valuesOf } from '../../waves.ts'
import { elementsTo, TALE } from '../marks.ts'
import { weakOf } from '../node.ts'
import { drelmAsk } from './frame.ts'
import { isTale } from './shown.ts'

export interface DrelmListRow {
  id: string
  name: string
  kind: DrelmKind
  total: number
  left: number
  price: number
  weak: readonly ElementId[]
}

const KIND_NAME: Readonly<Record<DrelmKind, string>> = {
  normal: 'Обычный',
  elite: 'Элита',
  dazazar: 'Свинка',
  boss: 'Босс',
}
const BOX = { x: (W - 448) / 2, w: 448 }
const ROW = 44
const LATER = 28

/** The whim, and the cacophony if the battle has one. */
function effectsText({ season, caco }: DrelmBattleOptions): string {
  const { whim, caco: list } = seasonOf(season)!
  const chosen = list.find(({ id }) => id === caco)?.name
  const told = `${inLang('Нелепость')}: ${whim.name}`
  return chosen ? `${told}. ${inLang('Какофония')}: ${chosen}` : told
}

function drawRow(ui: UI, c: Context, { id, name, kind, total, left, price, weak }: DrelmListRow, y: number): void {
  const rare = kind !== 'normal'
  inTurn(ENEMIES[id], 'icon', () => Gfx.foeIcon(c, ENEMIES[id], BOX.x + 16, y, 36))
  ui.text(ui.clip(name, 208, 12, rare), BOX.x + 62, y + 2, { bold: rare, col: rare ? C.gold : C.cream })
  const worth = `${inLang(KIND_NAME[kind])}, ${t('цена', 'worth')} ${fmt(price)}`
  ui.text(worth, BOX.x + 62, y + 19, { size: 11, col: C.sub })
  weak.slice(0, 5).forEach((e, i) => {
    Gfx.elemIcon(c, e, BOX.x + 228 + 17 * i, y + 26, 7)
  })
  const rest = t(`Осталось ${left} из ${total}`, `${left} of ${total} left`)
  ui.text(rest, BOX.x + BOX.w - 16, y + 10, { size: 11, bold: left > 0, align: 'right', col: left ? C.cream : C.dim })
}

function drelmListRows(battle: Battle): DrelmListRow[] {
  if (!isTale(battle)) return []
  const { waves, rec } = battle.opts.drelm
  const wave = waves[battle.wave]
  const values = valuesOf(wave, battle.wave)
  const bag = battle.drelm?.bag ?? []
  const here = battle.living.filter(({ drelmVal }) => drelmVal).map(({ id }) => id)
  return wave.pool.map(([id, total]) => ({
    id,
    name: ENEMIES[id].name,
    kind: kindOf(id),
    total,
    left: [...bag, ...here].filter((other) => other === id).length,
    price: values[id].d + values[id].k,
    weak: weakOf(id, rec),
  }))
}

export function drawDrelmList(ui: UI, c: Context, battle: Battle): void {
  if (!isTale(battle)) return
  const { opts, wave } = battle
  const { waves, rec } = opts.drelm
  const rows = drelmListRows(battle)
  const later = waves.slice(wave + 1)
  const h = 102 + ROW * rows.length + LATER * later.length
  const y = Math.round((HGT - h) / 2)
  shadeStage(ui, c, 0.6)
  ui.win(BOX.x, y, BOX.w, h, { title: 'Список противников', border: TALE.blue, alpha: 1 })
  const place = t(
    `Волна ${wave + 1} из ${waves.length}, на поле до ${waves[wave].max}`,
    `Wave ${wave + 1} of ${waves.length}, up to ${waves[wave].max} on the field`,
  )
  ui.text(place, BOX.x + 16, y + 18, { size: 11, bold: true, col: TALE.blue })
  const x = elementsTo(c, rec, BOX.x + BOX.w - 14, y + 24)
  ui.text('Рекомендуемые типы:', x - 2, y + 18, { size: 10, align: 'right', col: C.sub })
  ui.text(effectsText(opts.drelm), BOX.x + 16, y + 36, { size: 11, col: C.gold, within: BOX.w - 32 })
  rows.forEach((row, i) => {
    drawRow(ui, c, row, y + 58 + ROW * i)
  })
  later.forEach(({ pool }, i) => {
    const top = y + 60 + ROW * rows.length + LATER * i
    ui.text(`Волна ${wave + 2 + i}`, BOX.x + 16, top + 4, { size: 11, col: C.sub })
    pool.forEach(([id, count], k) => {
      inTurn(ENEMIES[id], 'icon', () => Gfx.foeIcon(c, ENEMIES[id], BOX.x + 76 + 66 * k, top, 22))
      ui.text(`×${count}`, BOX.x + 102 + 66 * k, top + 4, { size: 11 })
    })
  })
  ui.hints(
    [
      ['Z', 'Закрыть'],
      ['Esc', 'Закрыть'],
    ],
    W / 2,
    y + h - 26,
    { align: 'center' },
  )
  ui.hit(0, 0, W, HGT, () => drelmAsk(ui))
}
