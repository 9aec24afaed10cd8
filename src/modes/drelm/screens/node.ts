// Who waits in a node: its waves, what each foe pays, and what the player has to know of them.

import type { Context } from '../../../art/canvas.ts'
import { paintSoon } from '../../../art/first-sight.ts'
import { Gfx } from '../../../art/gfx.ts'
import { ENEMIES } from '../../../core/content/foes.ts'
import type { ElementId } from '../../../core/elements.ts'
import { fmt } from '../../../core/format.ts'
import { inLang, t } from '../../../core/language.ts'
import { counted } from '../../../core/plural.ts'
import { C, HGT, W } from '../../../shell/constants.ts'
import { keptPage } from '../../../shell/kept-page.ts'
import { shadeStage } from '../../../shell/stage.ts'
import type { UI } from '../../../shell/ui.ts'
import { PIGGY } from '../foe.ts'
import { drelmStage } from '../season.ts'
import { TUN } from '../tuning.ts'
import type { DrelmNode, DrelmWave } from '../types.ts'
import { kindOf, recOf, valuesOf, waveSum } from '../waves.ts'
import { elementsTo, TALE } from './marks.ts'

const BOX = { x: 44, w: 552 }
const ROW = 32
const HEAD = 22

/** What a foe is weak to here: piggy banks go by the advice of their node. */
export const weakOf = (id: string, rec: readonly ElementId[]): readonly ElementId[] => (id === PIGGY ? rec : ENEMIES[id].weak)

function notesOf({ waves }: DrelmNode): string[] {
  const foes = waves.flatMap(({ pool }) => pool.map(([id]) => id))
  const notes: string[] = []
  if (foes.includes(PIGGY)) {
    notes.push(`Свинка сбегает после ${TUN.dazazarFlee} ходов. Её слабости совпадают с рекомендуемыми типами.`)
  }
  if (foes.some((id) => kindOf(id) === 'boss')) {
    notes.push(
      `Риторика: босс не падает, пока в волне не побеждено ${TUN.eloq} врагов, затем получает на ${100 * TUN.eloqVuln}% больше урона.`,
    )
  }
  return notes
}

function drawWave(ui: UI, c: Context, wave: DrelmWave, wi: number, rec: readonly ElementId[], y: number): number {
  const values = valuesOf(wave, wi)
  const { max } = wave
  const label = t(
    `Волна ${wi + 1}: на поле до ${max}, всего ${counted(waveSum(wave, wi), 'очко|очка|очков', 'point|points')}`,
    `Wave ${wi + 1}: up to ${max} on the field, ${counted(waveSum(wave, wi), 'очко|очка|очков', 'point|points')} in all`,
  )
  ui.text(label, BOX.x + 18, y + 4, { size: 11, bold: true, col: TALE.blue })
  wave.pool.forEach(([id, count], i) => {
    const foe = ENEMIES[id]
    const [x, top] = [BOX.x + 18 + 262 * (i % 2), y + HEAD + ROW * Math.floor(i / 2)]
    paintSoon(() => Gfx.foeIcon(c, foe, x, top, 28))
    const rare = kindOf(id) !== 'normal'
    const alone = i % 2 === 0 && i === wave.pool.length - 1
    const name = ui.clip(foe.name, alone ? 448 : 186, 11, rare)
    ui.text(`${name} ×${count}`, x + 34, top, { size: 11, bold: rare, col: rare ? C.gold : C.cream })
    const price = `${t('Цена', 'Worth')} ${fmt(values[id].d + values[id].k)}`
    ui.text(price, x + 34, top + 15, { size: 10, col: C.sub })
    const from = x + 34 + Math.max(72, ui.measure(price, 10) + 6)
    weakOf(id, rec)
      .slice(0, 5)
      .forEach((e, k) => {
        Gfx.elemIcon(c, e, from + 8 + 15 * k, top + 21, 6)
      })
  })
  return y + waveHeight(wave)
}

const waveHeight = ({ pool }: DrelmWave): number => HEAD + ROW * Math.ceil(pool.length / 2)

/** Tells of node `i` of stage `n`. */
export function openDrelmNode(ui: UI, n: number, i: number): void {
  const stage = ui.game && drelmStage(ui.game, n)
  const here = stage?.nodes[i]
  if (!stage || !here) return
  const rec = recOf(here)
  const close = (): void => void ui.pop()
  ui.push({
    name: 'tale node',
    drelm: true,
    still: true,
    draw: keptPage(ui, (c) => {
      const notes = notesOf(here).flatMap((note) => ui.wrap(note, 520, 10))
      const waves = here.waves.reduce((sum, wave) => sum + waveHeight(wave), 0)
      const h = 72 + waves + 13 * notes.length
      const y = Math.max(6, Math.round((HGT - h) / 2) - 8)
      shadeStage(ui, c, 0.45)
      ui.win(BOX.x, y, BOX.w, h, {
        title: inLang(`Этап ${n}, узел ${i + 1}`),
        border: TALE.blue,
        alpha: 1,
      })
      const told = t(`Враги ур. ${stage.lvl}, циклов ${stage.cycles}`, `Foes Lv. ${stage.lvl}, ${stage.cycles} cycles`)
      ui.text(told, BOX.x + 18, y + 16, { size: 11, col: C.sub })
      const left = elementsTo(c, rec, BOX.x + BOX.w - 16, y + 22)
      ui.text('Рекомендуемые типы:', left - 2, y + 16, { size: 11, align: 'right', col: C.sub })
      let at = y + 32
      here.waves.forEach((wave, wi) => {
        at = drawWave(ui, c, wave, wi, rec, at)
      })
      notes.forEach((line, k) => {
        ui.text(line, BOX.x + 18, at + 3 + 13 * k, { size: 10, col: TALE.yellow })
      })
      ui.hints([['Esc', 'Закрыть']], BOX.x + BOX.w - 14, y + h - 24, { align: 'right' })
      ui.hit(0, 0, W, HGT, close)
    }),
    key: (key) => {
      if (key === 'back' || key === 'ok') close()
    },
  })
}
