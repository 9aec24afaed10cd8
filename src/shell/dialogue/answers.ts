// The steps that a scene waits on: choices, tips, cut-scenes, named screens, and skipping.

import { Gfx } from '../../art/gfx.ts'
import { extend } from '../../core/extend.ts'
import { skipScene } from '../../world/scenes/interpreter.ts'
import type { PendingOf } from '../../world/script.ts'
import { C, HGT, W } from '../constants.ts'
import { openCredits } from '../credits/text.ts'
import { FILM_STEPS } from '../joined.ts'
import { isDirection } from '../keys.ts'
import { openDoc } from '../menu/document.ts'
import { openCarts } from '../puzzles/cart-screen.ts'
import { openMagflow } from '../puzzles/flow-screen.ts'
import { openName } from '../settings/hero-choice.ts'
import { shadeStage } from '../stage.ts'
import { thumbRow } from '../touch/rows.ts'
import { UI } from '../ui.ts'
import { typeLine } from './line.ts'
import { showTip } from './tip.ts'

type UiStep = PendingOf<'ui'>

/** Opens the screen of that name for a step; it answers the game when it is left. */
type Opener = (this: UI, step: UiStep, close: () => void) => unknown

/** The screens that scenes open by name. Features add theirs as operations named "openUi_" and the name. */
const SCREENS: Readonly<Record<string, Opener | undefined>> = {
  name() {
    openName(this)
  },
  shop(step, close) {
    return this.openShop(step.id ?? '', close)
  },
  rumor(step, close) {
    return this.openRumors(step.who ?? '', close)
  },
  warp(_step, close) {
    return this.openWarp(close)
  },
  calyx(step, close) {
    return this.openCalyx(close, step.only)
  },
  magflow(step) {
    return openMagflow(this, step.id ?? '', (solved) => this.finishPending(solved))
  },
  carts(step) {
    return openCarts(this, step.id ?? '', (solved) => this.finishPending(solved))
  },
  nav(_step, close) {
    return this.openStarMap(close)
  },
  doc(step, close) {
    return openDoc(this, step.doc ?? '', close)
  },
  anchor(step, close) {
    return this.openAnchor(step.anchor, close)
  },
}

function openChoice(ui: UI, step: PendingOf<'choice'>): void {
  const items = step.options.map(([label]) => ({ label }))
  const answer = (row: number): void => {
    ui.drop(screen)
    ui.sfx('confirm')
    ui.finishPending(row)
  }
  const widest = Math.max(...items.map(({ label }) => ui.measure(label, 12, true)))
  const w = Math.min(600, Math.max(300, Math.ceil(widest) + 44))
  const screen = ui.push({
    name: 'choice',
    // Nobody taps on through lines into a menu that opens at once.
    asks: step.menu && !ui.game?.script?.line ? 'clicks' : true,
    draw: () => {
      const rowH = thumbRow(ui, 24, (HGT - 160) / items.length)
      const h = rowH * items.length + 26
      const y = HGT - 118 - h
      ui.win(W - 20 - w, y, w, h, { title: step.title ?? 'Ответ' })
      ui.list(W - 10 - w, y + 16, w - 20, items, screen.sel, { rowH, max: items.length, onClick: answer })
    },
    key: (key) => {
      if (!ui.listNav(screen, key, items.length) && key === 'ok') answer(screen.sel)
    },
  })
}

export function openUi(ui: UI, step: UiStep): void {
  const own = (ui as unknown as Record<string, ((step: UiStep) => void) | undefined>)[`openUi_${step.ui}`]
  const before = ui.screens.length
  let answers = own !== undefined
  try {
    if (own) own.call(ui, step)
    else SCREENS[step.ui]?.call(ui, step, () => ui.finishPending())
  } catch (error) {
    console.error(error)
    answers = false
  }
  // A name that nobody knows, or a screen that fails to open, must not hold the game.
  if (!answers && ui.screens.length === before && ui.game?.pending === step) ui.finishPending()
}

const answers = extend(UI, {
  syncPending(dt: number): void {
    const step = this.game?.pending
    const line = step?.type === 'choice' ? step.question : step
    if (line?.type !== 'say') this.dlg = undefined
    // It isn't typed out unseen.
    else if (!this.screens.some(({ full }) => full)) typeLine(this, line, dt)
    if (step?.type === 'say') return
    if (!step || step.type === 'walk') return
    if (step.type === 'credits') {
      if (!step.id) {
        if (this.mode !== 'credits') openCredits(this)
      } else if (!this.screens.length) FILM_STEPS.credits?.(this, step)
      return
    }
    if (this.screens.length) return
    if (step.type === 'choice') openChoice(this, step)
    else if (step.type === 'tut') showTip(this, step, () => this.finishPending())
    else if (step.type === 'ui') openUi(this, step)
    else if (step.type === 'cine') FILM_STEPS.cine?.(this, step)
  },

  /** Asks whether to skip the scene, and tells what happens in it. */
  openSkip(): void {
    const info = this.game?.skipInfo()
    if (!info) return this.sfx('deny')
    const goOn = (): void => {
      this.drop(screen)
      this.sfx('confirm')
      this.dlg = undefined
      if (this.game) skipScene(this.game)
      this.drainGameEvents()
    }
    const stay = (): void => void this.pop()
    const actions = [goOn, stay]
    const screen = this.push({
      name: 'skip',
      draw: (c) => {
        const lines = this.wrap(info.text, 436)
        const h = 150 + 17 * lines.length
        const x = (W - 480) / 2
        const y = Math.round((HGT - h) / 2) - 30
        shadeStage(this, c, 0.6)
        // Beside the window a press would count as a yes.
        this.hit(0, 0, W, HGT, () => undefined)
        this.win(x, y, 480, h, { title: 'Пропуск сцены' })
        Gfx.menuIcon(c, 'mission', x + 20, y + 18, 24)
        this.text('Краткое содержание', x + 52, y + 16, { size: 10, col: C.sub })
        this.text(info.title, x + 52, y + 28, { size: 15, bold: true, serif: true, col: C.gold })
        c.fillStyle = C.brassDk
        c.fillRect(x + 20, y + 52, 440, 1)
        lines.forEach((line, i) => {
          this.text(line, x + 22, y + 60 + 17 * i)
        })
        const foot = y + 66 + 17 * lines.length
        this.text('Ответы в диалогах останутся за вами. Бои и подсказки не пропускаются.', x + 22, foot, { size: 10, col: C.sub })
        const labels = ['Пропустить', 'Читать дальше']
        labels.forEach((label, i) => {
          this.button(x + 90 + 160 * i, foot + 20, 140, 24, label, actions[i], { active: screen.sel === i })
        })
        this.hints(
          [
            ['Tab', 'пропустить'],
            ['←→', 'выбор'],
            ['Esc', 'читать дальше'],
          ],
          W / 2,
          foot + 54,
          { align: 'center' },
        )
      },
      key: (key, code) => {
        if (code === 'Tab') goOn()
        else if (isDirection(key)) {
          screen.sel = 1 - screen.sel
          this.sfx('select')
        } else if (key === 'ok') actions[screen.sel]()
        else if (key === 'back') stay()
      },
    })
  },
})

type Answers = typeof answers
declare module '../ui.ts' {
  interface UI extends Answers {}
}
