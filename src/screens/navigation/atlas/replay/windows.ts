// What a replay shows of itself: the card before a beat or in place of a fight, the pause window and the badge.
import type { Context } from '../../../../art/canvas.ts'
import { Gfx } from '../../../../art/gfx.ts'
import { rect } from '../../../../art/shapes.ts'
import { wrap } from '../../../../core/extend.ts'
import { inLang } from '../../../../core/language.ts'
import { clamp } from '../../../../core/math.ts'
import { C, HGT, W } from '../../../../shell/constants.ts'
import { isDirection } from '../../../../shell/keys.ts'
import { shadeStage } from '../../../../shell/stage.ts'
import { UI } from '../../../../shell/ui.ts'
import type { Game } from '../../../../world/game.ts'
import { skipScene } from '../../../../world/scenes/interpreter.ts'
import type { PendingOf } from '../../../../world/script.ts'
import { atlasBeats, atlasNode } from '../model.ts'
import { beatTitle } from '../story.ts'
import { replayTotal } from './engine.ts'
import { replayEncounterName } from './rewind.ts'
import { replayEnd } from './stage.ts'

type CardStep = PendingOf<'replayCard'>

const CARD_S = { beat: 1.2, battle: 1.5 }
const CARD = { x: W / 2 - 180, y: HGT / 2 - 82, w: 360, h: 84, fade: 0.2 }
const PAUSE_BUTTONS = ['Пропустить эпизод', 'Вернуться в атлас', 'Смотреть дальше']
const PAUSE_HINTS = [
  ['←→', 'выбор'],
  ['Enter', 'да'],
  ['Esc', 'смотреть дальше'],
] as const

const nodeName = (game: Game): string => atlasNode(game, game.replay?.node ?? '')?.name ?? ''

function cardOf(game: Game, step: CardStep) {
  if (step.kind === 'battle') {
    const over = replayEncounterName(step.enc) || 'Сражение'
    return { icon: 'foes', over, col: C.sub, title: 'Бой', under: 'В воспоминании бой пропускается' }
  }
  const { id, n, total, fresh } = step
  const over = fresh ? 'Новый эпизод' : inLang(`Эпизод ${n} из ${total}`)
  return { icon: 'archive', over, col: fresh ? C.ok : C.sub, title: game.fill(beatTitle(id)), under: nodeName(game) }
}

/** The summary of the running beat gives nothing away that the player sees for the first time. */
function summaryOf(game: Game): { text: string; col: string } {
  const { cur, known } = game.replay!
  if (cur && known.has(cur)) return { text: game.fill(atlasBeats(game, [cur])[0].text), col: C.cream }
  return { text: cur ? 'Эпизод ещё не встречался: пересказ появится после просмотра.' : '', col: C.dim }
}

function skipBeat(ui: UI, game: Game): void {
  ui.dlg = undefined
  if (game.skipInfo()) skipScene(game)
  else Object.assign(game, { script: null, pending: null })
  ui.drainGameEvents()
}

function drawBadge(ui: UI, c: Context, game: Game): void {
  const n = game.replay?.n
  const label = inLang('Воспоминание') + (n ? ` · ${n}/${replayTotal(game)}` : '')
  const [x, y, w, h] = [ui.left + 12, 12, Math.round(ui.measure(label, 11, true)) + 36, 20]
  rect(c, 'rgba(6, 8, 24, 0.86)', x, y, w, h)
  ui.frameLine(x, y, w, h, C.brassDk)
  Gfx.menuIcon(c, 'archive', x + 5, y + 2, 16, C.brassHi)
  ui.text(label, x + 27, y + 4, { size: 11, bold: true, col: C.gold })
  ui.hit(x, y, w, h, () => openReplayPause(ui))
}

export function openReplayCard(ui: UI, step: CardStep): void {
  const { icon, over, col, title, under } = cardOf(ui.game!, step)
  const time = CARD_S[step.kind]
  let age = 0
  const close = (): void => {
    if (ui.top() !== screen) return
    ui.drop(screen)
    ui.finishPending()
  }
  const screen = ui.push({
    name: 'replay card',
    tick: (dt) => {
      age += dt
      if (age >= time) close()
    },
    draw: (c) => {
      const { x, y, w, h, fade } = CARD
      const room = w - 92
      const alpha = clamp(Math.min(age, time - age) / fade, 0, 1)
      c.save()
      c.globalAlpha = alpha
      shadeStage(ui, c, 0.5)
      ui.win(x, y, w, h)
      Gfx.menuIcon(c, icon, x + 20, y + 22, 40, C.brassHi)
      ui.text(over, x + 76, y + 14, { size: 10, col, within: room, stop: true })
      // The longest titles still fit at the smaller size.
      const size = ui.measure(title, 16, true, true) > room ? 12 : 16
      ui.text(title, x + 76, y + 38 - size / 2, {
        size,
        bold: true,
        serif: true,
        col: C.gold,
        within: room,
      })
      ui.text(under, x + 76, y + 55, { size: 11, col: C.sub, within: room, stop: true })
      c.restore()
      ui.hit(0, 0, W, HGT, close)
    },
    key: close,
  })
}

export function openReplayPause(ui: UI): void {
  const { game } = ui
  if (!game?.replay) return
  const name = nodeName(game)
  const title = game.replay.cur ? game.fill(beatTitle(game.replay.cur)) : ''
  const { text, col } = summaryOf(game)
  const leave = (sound: string, next: () => void) => (): void => {
    ui.drop(screen)
    ui.sfx(sound)
    next()
  }
  const stay = (): void => void ui.pop()
  const actions = [leave('confirm', () => skipBeat(ui, game)), leave('cancel', () => replayEnd(ui)), stay]
  const screen = ui.push({
    name: 'replay pause',
    sel: actions.indexOf(stay),
    draw: (c) => {
      const lines = text ? ui.wrap(text, 436) : []
      const h = 150 + 17 * lines.length
      const x = (W - 480) / 2
      const y = Math.round((HGT - h) / 2) - 30
      const foot = y + 66 + 17 * lines.length
      shadeStage(ui, c, 0.6)
      ui.win(x, y, 480, h, { title: 'Воспоминание' })
      Gfx.menuIcon(c, 'archive', x + 20, y + 18, 24)
      ui.text(name, x + 52, y + 16, { size: 10, col: C.sub })
      ui.text(title, x + 52, y + 28, { size: 15, bold: true, serif: true, col: C.gold })
      rect(c, C.brassDk, x + 20, y + 52, 440, 1)
      lines.forEach((line, i) => {
        ui.text(line, x + 22, y + 60 + 17 * i, { col })
      })
      ui.text('Воспоминание ничего не меняет в прохождении.', W / 2, foot, { size: 10, col: C.sub, align: 'center' })
      PAUSE_BUTTONS.forEach((label, i) => {
        ui.button(x + 20 + 149 * i, foot + 20, 142, 24, label, actions[i], { active: screen.sel === i })
      })
      ui.hints(PAUSE_HINTS, W / 2, foot + 54, { align: 'center' })
    },
    key: (key) => {
      if (isDirection(key)) ui.listNav(screen, key === 'left' || key === 'up' ? 'up' : 'down', actions.length)
      else if (key === 'ok') actions[screen.sel]()
      else if (key === 'back') stay()
    },
  })
}

wrap(
  UI,
  'drawChatNotice',
  (previous) =>
    function (c) {
      previous.call(this, c)
      if (this.game?.replay && !this.screens.length) drawBadge(this, c, this.game)
    },
)
