// What the bonds of the team have gathered in a fight, as a row of tags.
import type { Context } from '../../../../art/canvas.ts'
import { rect } from '../../../../art/shapes.ts'
import { fmt } from '../../../../core/format.ts'
import { clamp } from '../../../../core/math.ts'
import type { UI } from '../../../../shell/ui.ts'
import { BONDS, type BondKey } from '../../tables/bonds.ts'
import { PHASE_FX } from '../../tables/rivals.ts'
import { stripAt } from './beside.ts'
import { hasBoss, type RunFight } from './shown.ts'

export interface YurmTag {
  text: string
  col: string
  /** How full it is. */
  gauge?: number
}

const TAG = { h: 14, gap: 4, row: 16 }

interface Row {
  x: number
  y: number
  right: number
}

/** Rows lie over the strip of those beside the field, each higher than the last, clear of the commands. */
const rowUp = (ui: UI, row: number): Row => ({ x: stripAt(ui).x, y: (ui.wide() ? 86 : 330) - TAG.row * row, right: 452 })

/** In the wide layout there is room for one beside the boss bar; the others lie between the party and the turn order. */
const besideBoss = (ui: UI, row: number): Row =>
  row ? { x: 10, y: 392 - TAG.row * (row - 1), right: 520 } : { ...rowUp(ui, 0), right: 116 }

/** What there is to tell, in its order. */
function tagsOf({ yurm, yurmInfo: info }: RunFight): YurmTag[] {
  const tags: YurmTag[] = []
  const tierOf = (bond: BondKey): number => yurm.tiers[bond] ?? -1
  const say = (when: unknown, text: string, col: string): void => {
    if (when) tags.push({ text, col })
  }
  const count = (when: unknown, text: string, n: number, full: number, col: string): void => {
    if (when) tags.push({ text, col, gauge: n / full })
  }
  const pugrigre = tierOf('pugrigre')
  const charge = Math.round(info.ultE)
  const { cap } = BONDS.pugrigre
  count(info.engine, `Двигатель ${info.eng}/${BONDS.mabreska.full}`, info.eng, BONDS.mabreska.full, '#ff9a4a')
  say(info.lord, `Мелдрувин ×${info.lord?.flags.hits ?? 0}`, '#c8a8ff')
  say(tierOf('express') >= 0, `Колея ×${info.trail}`, '#e8d8ff')
  say(info.aura, PHASE_FX.aura.name, '#8ad0ff')
  count(pugrigre >= 0, `Невезение ${info.misfortune}/${cap[pugrigre]}`, info.misfortune, cap[pugrigre], '#9affb0')
  count(tierOf('saihy') >= 0, `Общая атака ${info.quelm}/${BONDS.saihy.full}`, info.quelm, BONDS.saihy.full, '#ffd060')
  count(
    tierOf('tromito') >= 0,
    `Аплодисменты ${info.applause}/${BONDS.tromito.full}`,
    info.applause,
    BONDS.tromito.full,
    '#ff8ac8',
  )
  count(tierOf('break') >= 1, `Волна ${info.wave}/${BONDS.break.full}`, info.wave, BONDS.break.full, '#f4f4f8')
  count(tierOf('energy') >= 1, `Энергия ${charge}/${BONDS.energy.pool}`, charge, BONDS.energy.pool, '#80e0ff')
  say(tierOf('dot') >= 0 && info.overQ > 0, `Сверхвозбуждение ×${info.overQ}`, '#c8f070')
  say(tierOf('hpburn') >= 0, `Арена ${fmt(Math.round(info.arena))}`, '#ff5a6a')
  say(tierOf('follow') >= 0 && info.combo > 0, `Подряд +${Math.round(100 * info.combo)}%`, '#ffd471')
  say(info.dayT > 0, 'Удачный день', '#9affb0')
  say(yurm.frenzy, 'Неистовый узел', '#ff7a7a')
  return tags
}

export function yurmTags(ui: UI, c: Context, fight: RunFight): void {
  const at = ui.wide() && hasBoss(ui) ? besideBoss : rowUp
  let rows = 0
  let row = at(ui, rows)
  let { x } = row
  for (const { text, col, gauge } of tagsOf(fight)) {
    const w = Math.ceil(ui.measure(text, 9, true)) + 8
    if (x > row.x && x + w > row.right) {
      row = at(ui, ++rows)
      x = row.x
    }
    const { y } = row
    rect(c, 'rgba(4, 6, 20, 0.78)', x, y, w, TAG.h)
    ui.text(text, x + 4, y + 2, { size: 9, bold: true, col })
    if (gauge !== undefined) {
      rect(c, '#242a48', x + 2, y + 12, w - 4, 2)
      rect(c, col, x + 2, y + 12, Math.round((w - 4) * clamp(gauge, 0, 1)), 2)
    }
    x += w + TAG.gap
  }
}
