// The sixth terminal of the test car: it hands out its own passes and draws on the hidden banner.
import type { Context } from '../../art/canvas.ts'
import { rect } from '../../art/shapes.ts'
import { BANNERS } from '../../core/content/banners.ts'
import { extend } from '../../core/extend.ts'
import { fmt } from '../../core/format.ts'
import { inLang, t } from '../../core/language.ts'
import { TUNING } from '../../core/tuning.ts'
import { openConeView } from '../../screens/roster/cones/view.ts'
import { C, HGT, W } from '../../shell/constants.ts'
import type { Key } from '../../shell/keys.ts'
import { autosave } from '../../shell/saves/slots.ts'
import type { Screen } from '../../shell/screen.ts'
import { UI } from '../../shell/ui.ts'
import type { Hint } from '../../shell/widgets/marks.ts'
import type { Game } from '../../world/game.ts'
import { type DrawShow, keyToShow } from '../film/draw-show.ts'
import { WarpShow } from '../film/warp-show.ts'
import { type WarpBox, warpBox } from '../screen/frame.ts'
import { openWarpHistory } from '../screen/history.ts'
import { around } from '../screen/tabs.ts'
import { pityLine } from '../screen/terms.ts'
import { labGrant, labNext, labWarp } from './lab-draws.ts'
import { labBanner } from './page.ts'

const PULLS = [1, 10]
/** The buttons that grant passes come first, then those that draw. */
const AMOUNTS = [...TUNING.labGrants, ...PULLS]
/**
 * Indexes below this one grant passes, and those from it on draw.
 */
const BTN_GRANT = TUNING.labGrants.length
/**
 * The amount 10 stands in the list twice, once to grant and once to draw. The first match is the
 * grant and the last one the draw, which holds only while labGrants offers 10.
 */
const GRANT_TEN = AMOUNTS.indexOf(10)
const DRAW_TEN = AMOUNTS.lastIndexOf(10)

const hints = (): Hint[] => [
  ['↑↓', 'Героиня'],
  ['←→', 'Выбор'],
  ['Enter', 'Действие'],
  ['G', 'Выдать +10'],
  ['H', t('История', 'History')],
  ['V', 'Конус'],
  ['Esc', 'Назад'],
]

/**
 * The places go by index with AMOUNTS: three grants, then two draws. Another grant in TUNING needs
 * another place here. In a wide box the draw buttons are set from the right edge with a gap of 14;
 * otherwise they sit at fixed positions, 204 to 398 and 410 to 604.
 */
function buttonPlaces({ wide, bx, bw }: WarpBox): (readonly [x: number, w: number])[] {
  const end = bx + bw - 16
  return [
    [bx + 16, 46],
    [bx + 66, 46],
    [bx + 116, 54],
    wide ? [end - 474, 230] : [204, 194],
    wide ? [end - 230, 230] : [410, 194],
  ]
}

export type { LabScreen }

/**
 * Holds the chosen button and, after a draw, the film of its results. While `show` is set, keys,
 * ticks and drawing go to the film, and the buttons and leaving do nothing. A pull sets it and
 * endShow clears it, which brings the page back.
 */
class LabScreen implements Screen {
  readonly name = 'lab warp'
  readonly full = true
  readonly asks = true
  readonly ban = 'lab'
  show: DrawShow | null = null
  sel: number

  private readonly ui: UI
  private readonly game: Game
  private readonly close: (() => void) | undefined

  constructor(ui: UI, game: Game, close: (() => void) | undefined) {
    this.ui = ui
    this.game = game
    this.close = close
    // With ten passes or more the first Enter draws ten; with fewer it grants ten.
    this.sel = this.passes() >= 10 ? DRAW_TEN : GRANT_TEN
  }

  get film(): boolean {
    return this.show !== null
  }

  instead(): object | undefined {
    return this.show?.part
  }

  private passes(): number {
    return this.game.state.inv.items.lpass ?? 0
  }

  private setStar(id: string): void {
    // Choosing the current star again is silent, and the sound comes only when the game accepts
    // the new one.
    if (id !== this.game.starOf(this.ban) && this.game.setStarOf(this.ban, id)) this.ui.sfx('select')
  }

  /**
   * Takes an index into AMOUNTS, not an amount. Both the clicks and the Enter key end up here.
   */
  act(i: number): void {
    // The buttons of the last frame can still be clicked when the film has begun.
    if (this.show) return
    this.sel = i
    if (i < BTN_GRANT) this.ui.labGrant(AMOUNTS[i])
    else this.pull(AMOUNTS[i])
  }

  private pull(n: number): void {
    const { ui, ban } = this
    const results = labWarp(this.game, n)
    if (results) {
      // The passes are spent and the results are in the log before the film starts, so saving here
      // doesn't wait for the player to watch it.
      autosave(ui)
      this.show = new WarpShow(ui, results, { ban })
      return
    }
    ui.sfx('deny')
    ui.toast('Не хватает секретных пропусков. Нажмите «+10».')
    // The selection moves to the +10 button, so the next Enter does what the message asks for.
    this.sel = GRANT_TEN
  }

  /**
   * Both a tick and a key can finish the film, so both call this afterwards. It does nothing until
   * the film says that it is done.
   */
  private endShow(): void {
    if (!this.show?.done) return
    this.show = null
    this.ui.sfx('confirm')
  }

  private leave(): void {
    if (this.show) return
    // The screen is dropped before the callback runs, so whatever `close` starts doesn't find it
    // still open.
    this.ui.drop(this)
    this.ui.sfx('cancel')
    this.close?.()
  }

  tick(dt: number): void {
    this.show?.tick(dt)
    this.endShow()
  }

  key(key: Key | undefined, code: string): void {
    const { ui, game, ban, show } = this
    // The film comes first and takes each key, so G or Esc can't grant passes or leave behind it.
    if (show) {
      keyToShow(show, key, code)
      this.endShow()
    } else if (code === 'KeyG') ui.labGrant(10)
    else if (code === 'KeyH') openWarpHistory(ui, ban)
    else if (code === 'KeyV') openConeView(ui, game.bannerOf(ban).cone ?? '')
    else if (key === 'up' || key === 'down') {
      this.setStar(around(Object.keys(BANNERS.lab.stars ?? {}), game.starOf(ban), key === 'up' ? -1 : 1))
    } else if (key === 'left' || key === 'right') {
      // The choice steps through indexes and not amounts, because the two tens would be the same
      // value.
      this.sel = around([...AMOUNTS.keys()], this.sel, key === 'left' ? -1 : 1)
      ui.sfx('select')
    } else if (key === 'ok') this.act(this.sel)
    else if (key === 'back') this.leave()
  }

  draw(c: Context): void {
    const { ui, ban, show } = this
    if (show) {
      // Outside the 'cine' phase a click anywhere on the screen counts as Enter for the film.
      if (show.phase !== 'cine') ui.hit(0, 0, W, HGT, () => show.enter())
      return show.draw(c)
    }
    const box = warpBox(ui)
    const { lx, rx, bx, by, bw, bh } = box
    ui.fullBg(c)
    ui.plate(lx, 10, 'Секретный прыжок')
    ui.button(rx - 118, 10, 82, 22, t('История', 'History'), () => openWarpHistory(ui, ban), { size: 11, icon: 'archive' })
    ui.closeBtn(rx - 32, 10, () => this.leave())
    // The black edge reaches 2 pixels beyond the box and is drawn before the banner. The brass
    // lines come after it, or the banner would cover them.
    rect(c, '#000', bx - 2, by - 2, bw + 4, bh + 4)
    labBanner(ui, c, bx, by, bw, bh, this.game.starOf(ban), (id) => this.setStar(id))
    for (const inset of [0, 1]) ui.frameLine(bx + inset, by + inset, bw - 2 * inset, bh - 2 * inset, C.brass)
    this.drawPanel(box)
    ui.hints(hints(), lx, 462)
  }

  private drawPanel(box: WarpBox): void {
    const { ui, game, ban } = this
    const { wide, bx, bw, fy } = box
    const right = bx + bw - 16
    ui.win(bx, fy, bw, 110, { alpha: 0.9 })
    ui.money(bx + 16, fy + 11, 'lpass', t('Секретные пропуски ', 'Secret passes ') + fmt(this.passes()), { size: 20 })
    ui.text(pityLine(game, ban), right, fy + 14, { size: 11, align: 'right', col: C.sub })
    // With no valid star labNext gives null, and the line ends after its label.
    const next = t('Следующий 5★: ', 'Next 5★: ') + (labNext(game, game.starOf(ban))?.name ?? '')
    ui.text(next, right, fy + 30, { size: 11, bold: true, align: 'right', col: C.gold, within: wide ? 420 : 300, stop: true })
    ui.text('Выдать', bx + 16, fy + 35, { size: 9, col: C.sub })
    buttonPlaces(box).forEach(([x, w], i) => {
      const [n, active, act] = [AMOUNTS[i], this.sel === i, () => this.act(i)]
      // Grants are never greyed. With 9 passes, ×1 is live and ×10 is greyed.
      const disabled = i >= BTN_GRANT && this.passes() < n
      if (i < BTN_GRANT) ui.button(x, fy + 48, w, 34, `+${n}`, act, { active })
      else
        ui.button(x, fy + 48, w, 34, `${inLang('Прыжок')} ×${n}`, act, {
          icon: 'warp',
          bold: true,
          active,
          disabled,
          spends: true,
        })
      // A greyed button still shows where the keys are.
      if (disabled && active) ui.frameLine(x, fy + 48, w, 34, C.brassHi)
    })
    ui.text('1 прыжок = 1 секретный пропуск · нефрит не принимается', W / 2, fy + 90, { size: 10, align: 'center', col: C.dim })
  }
}

/** `close` is called once, when the player leaves. */
export function openLabWarp(ui: UI, close?: () => void): LabScreen | undefined {
  // Without a game no screen is made and the result is undefined.
  return ui.game ? ui.push(new LabScreen(ui, ui.game, close)) : undefined
}

const terminal = extend(UI, {
  openUi_labwarp(): void {
    // The pending step is finished on both ways: at once when the player is seated and gets
    // refused, otherwise when the screen is left.
    if (!this.seated()) return void openLabWarp(this, () => this.finishPending())
    this.sfx('deny')
    this.finishPending()
  },

  labGrant(n: number): number | null {
    // No game and a refused amount both become null, without sound or message. On success the
    // message names the amount granted, but the result is the new total: 9 passes and a grant of
    // 10 show +10 and return 19.
    const passes = (this.game && labGrant(this.game, n)) ?? null
    if (passes === null) return null
    this.sfx('select')
    this.toast(t(`Секретные пропуски +${n}.`, `Secret passes +${n}.`))
    return passes
  },
})

/**
 * Merging this type into UI lets other code, such as LabScreen, call ui.labGrant with its types
 * checked.
 */
type Terminal = typeof terminal
declare module '../../shell/ui.ts' {
  interface UI extends Terminal {}
}
