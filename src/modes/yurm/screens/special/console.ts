// The console of the first player: coins, health and whole sets on request, and foes as strong as one likes.
import { inLang, t } from '../../../../core/language.ts'
import { clamp } from '../../../../core/math.ts'
import { C, HGT, W } from '../../../../shell/constants.ts'
import type { DebugRow } from '../../../../shell/debug/form.ts'
import { debugRow } from '../../../../shell/debug/rows.ts'
import type { Screen } from '../../../../shell/screen.ts'
import { shadeStage } from '../../../../shell/stage.ts'
import type { UI } from '../../../../shell/ui.ts'
import { yurmRun } from '../../run/record.ts'
import { yurmGmAct } from '../../special/actions.ts'
import { yurmGm } from '../../special/state.ts'
import { SPECIAL } from '../../special/table.ts'
import type { YurmConsole } from '../../special/types.ts'
import { GM_SETS } from '../../tables/rivals.ts'
import type { YurmRun } from '../../types.ts'
import { K } from '../kit/palette.ts'
import { yurmBenchNote } from '../kit/widgets.ts'
import { yurmSpecialSay } from './refusals.ts'

/** What the foes' health can be multiplied by. */
const GM_HP = [0.01, 0.1, 0.25, 0.5, 1, 2, 5, 10]
const PLAIN = GM_HP.indexOf(1)
const BOX = { x: 140, y: 128, w: 360, h: 224 }

/** A row that can be granted says in `what` that it was. */
type Row = DebugRow & { what?: string; grant?(): string | undefined }

class GmConsole implements Screen {
  readonly name = 'auto-chess console'
  readonly yurm = true
  readonly still = true
  row = 0
  private set = 0
  private readonly ui: UI

  constructor(ui: UI) {
    this.ui = ui
  }

  /** Nothing once the run, or its console, is gone. */
  private open(): { run: YurmRun; gm: YurmConsole } | undefined {
    const game = this.ui.game!
    const run = yurmRun(game)
    const gm = run && yurmGm(run)
    return run && gm ? { run, gm } : undefined
  }

  private rows(run: YurmRun, gm: YurmConsole): Row[] {
    const game = this.ui.game!
    const { coinsMax, teamHp, ores } = SPECIAL.player1
    const stepHp = (by: number): void => {
      const at = GM_HP.indexOf(gm.hp)
      yurmGmAct(game, 'hp', GM_HP[clamp((at < 0 ? 0 : at) + by, 0, GM_HP.length - 1)])
    }
    const stepSet = (by: number): void => {
      this.set = (this.set + by + GM_SETS.length) % GM_SETS.length
    }
    return [
      { label: 'НР врагов', value: `${Math.round(100 * gm.hp)}%`, col: gm.hp === GM_HP[PLAIN] ? C.cream : K.gold, step: stepHp },
      {
        label: 'Монеты',
        value: `${gm.coins} / ${coinsMax}`,
        fixed: true,
        what: t('монеты выданы', 'coins granted'),
        grant: () => yurmGmAct(game, 'coins'),
      },
      {
        label: 'НР команды',
        value: gm.teamAt === run.step ? 'выдано в узле' : `+${teamHp}`,
        fixed: true,
        what: t('нр выдано', 'team HP granted'),
        grant: () => yurmGmAct(game, 'team'),
      },
      {
        label: t(`Руда ${gm.ores}/${ores}`, `Ore ${gm.ores}/${ores}`),
        value: GM_SETS[this.set].name,
        step: stepSet,
        what: t('руда выдана', 'ore granted'),
        grant: () => yurmGmAct(game, 'ore', this.set),
      },
    ]
  }

  tick(): void {
    if (!this.open()) this.ui.drop(this)
  }

  draw(c: CanvasRenderingContext2D): void {
    const { ui } = this
    const open = this.open()
    if (!open) return
    const { x, y, w, h } = BOX
    ui.hit(0, 0, W, HGT, () => {})
    shadeStage(ui, c, 0.7)
    ui.win(x, y, w, h, { title: 'Консоль ГМ', border: '#ff8ac0', alpha: 1 })
    const caption = t('Skofyblak.exe · Испытательный вагон', 'Skofyblak.exe · Test Car')
    ui.text(caption, x + w - 14, y + 12, { size: 9, align: 'right', col: K.led })
    this.rows(open.run, open.gm).forEach((row, i) => {
      debugRow(ui, c, this, row, i, x + 14, y + 32 + 24 * i, w - 28)
    })
    ui.button(x + 24, y + 138, 150, 26, 'Выдать', () => this.grant(), { active: true, bold: true })
    ui.button(x + w - 174, y + 138, 150, 26, 'Закрыть', () => ui.pop())
    ui.text('НР врагов действует до конца узла.', W / 2, y + 174, { size: 10, align: 'center', col: C.sub })
    yurmBenchNote(ui, open.run, W / 2, y + 187, w - 28)
    const hints = [
      ['↑↓', 'Поле'],
      ['←→', 'Значение'],
      ['Enter', 'Выдать'],
      ['Esc', 'Закрыть'],
    ] as const
    ui.hints(hints, W / 2, y + h - 24, { align: 'center' })
  }

  private grant(): void {
    const { ui } = this
    const open = this.open()
    const row = open && this.rows(open.run, open.gm)[this.row]
    if (!row?.grant) return ui.sfx('deny')
    const refusal = row.grant()
    if (refusal) return yurmSpecialSay(ui, refusal)
    ui.sfx('confirm')
    ui.toast(`${inLang('Консоль ГМ')}: ${row.what}`)
  }

  key(key: Parameters<NonNullable<Screen['key']>>[0]): void {
    const { ui } = this
    const open = this.open()
    if (key === 'back') ui.pop()
    else if (!open) return
    else if (key === 'ok') this.grant()
    else if (key) {
      const rows = this.rows(open.run, open.gm)
      if (key === 'up' || key === 'down') this.row = (this.row + (key === 'down' ? 1 : rows.length - 1)) % rows.length
      else {
        const { fixed, step } = rows[this.row]
        if (fixed) return
        step?.(key === 'right' ? 1 : -1)
      }
      ui.sfx('select')
    }
  }
}

export function openYurmGm(ui: UI): Screen {
  return ui.push<Screen>(new GmConsole(ui))
}
