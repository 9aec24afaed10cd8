// What the cinema can show of a hero, and the screens that show it.
import type { Context } from '../../../art/canvas.ts'
import { previewUnit, sampleFoes } from '../../../cine/cut-ins/samples.ts'
import type { CutInUnit } from '../../../cine/cut-ins/tables.ts'
import * as Ults from '../../../cine/cut-ins/ults.ts'
import * as Eidolons from '../../../cine/pictures/gallery.ts'
import { CHARS } from '../../../core/content/heroes.ts'
import { inLang } from '../../../core/language.ts'
import { heroResult } from '../../../draws/film/samples.ts'
import { WarpShow } from '../../../draws/film/warp-show.ts'
import * as WarpIntro from '../../../draws/intros/warp-intro.ts'
import { C, HGT, W } from '../../../shell/constants.ts'
import type { Key } from '../../../shell/keys.ts'
import type { UI } from '../../../shell/ui.ts'
import type { Game } from '../../../world/game.ts'
import { heroName } from '../../roster/hero/view.ts'
import { TITLE } from '../hub/parts.ts'
import { preparedCutIn, type Reel } from './prepared.ts'

/** A hero's entrance as after a draw, without the train before it and without the news of a gain after it. */
class Entrance extends WarpShow {
  constructor(ui: UI, kit: string) {
    super(ui, [heroResult(kit)], { ban: 'ev' })
    this.begin([0])
  }

  override next(): void {
    if (this.cur < 0) super.next()
    else this.skip()
  }

  override skip(): void {
    this.done = true
  }
}

const showUnit = (game: Game, key: string): CutInUnit => ({ ...previewUnit(game.kitOf(key)), name: heroName(game, key) })

function ultimate(ui: UI, key: string): Reel {
  const game = ui.game!
  const { party, roster } = game.state
  const { target } = CHARS[game.kitOf(key)].ult
  const hero = showUnit(game, key)
  const mates = target === 'self' ? [] : party.filter((mate) => mate !== key && roster[mate]).slice(0, 3)
  const allies = [hero, ...mates.map((mate) => showUnit(game, mate))]
  return preparedCutIn(ui, sampleFoes(target), (options) => new Ults.Show(ui, hero, { ...options, allies }))
}

function openCinemaShow(ui: UI, show: Reel): void {
  const closeIfDone = (): void => {
    if (!show.done || ui.top() !== screen) return
    ui.drop(screen)
    ui.audio.stopSong()
  }
  const screen = ui.push({
    name: 'cinema-reel',
    full: true,
    film: true,
    asks: true,
    instead: () => show.part,
    tick(dt: number) {
      show.tick(dt)
      closeIfDone()
    },
    draw: (c: Context) => show.draw(c),
    key(key: Key | undefined) {
      if (key === 'ok' && show.enter) show.enter()
      else show.skip()
      closeIfDone()
    },
  })
}

function openCinemaPicture(ui: UI, key: string): void {
  const game = ui.game!
  ui.push({
    name: 'cinema-picture',
    full: true,
    draw(c) {
      if (ui.wide()) ui.fullBg(c)
      const { shown } = Eidolons.scene(ui, c, key, game.state.roster[key]?.eid ?? 0, null, null)
      const title = `${inLang(heroName(game, key))} · ${inLang(Eidolons.sceneOf(key)?.title ?? '')}`
      const pieces = `Открыто частей: ${shown} из 6`
      const w = Math.max(280, Math.max(ui.measure(title, 13, true, true), ui.measure(pieces, 10)) + 40)
      const y = HGT - 54
      ui.win((W - w) / 2, y, w, 40, { alpha: 0.82 })
      ui.text(title, W / 2, y + 7, { ...TITLE, size: 13, align: 'center' })
      ui.text(pieces, W / 2, y + 24, { size: 10, align: 'center', col: C.sub })
      ui.hints([['Esc', 'Назад']], ui.right - 4, 10, { align: 'right', col: C.cream })
      ui.hit(ui.left, 0, ui.vw, HGT, () => ui.pop())
    },
    key(pressed) {
      if (pressed === 'back' || pressed === 'ok') ui.pop()
    },
  })
}

export interface CinemaKind {
  id: string
  label: string
  icon: string
  note: string
  has(game: Game, key: string): boolean
  play(ui: UI, key: string): void
}

const FREE = 'Просмотр не тратит ресурсы и не меняет сохранение.'

export const CINEMA_KINDS: readonly CinemaKind[] = [
  {
    id: 'ult',
    label: 'Абсолютная техника',
    icon: 'chars',
    note: FREE,
    has: (game, key) => !!Ults.SHOWS[game.kitOf(key)],
    play: (ui, key) => openCinemaShow(ui, ultimate(ui, key)),
  },
  {
    id: 'warp',
    label: 'Появление в Прыжке',
    icon: 'warp',
    note: FREE,
    has: (game, key) => !!WarpIntro.SHOWS[game.kitOf(key)],
    play: (ui, key) => openCinemaShow(ui, new Entrance(ui, ui.game!.kitOf(key))),
  },
  {
    id: 'eid',
    label: 'Картина эйдолонов',
    icon: 'archive',
    note: 'Картина собрана настолько, сколько эйдолонов у героя сейчас.',
    has: (_game, key) => Eidolons.has(key),
    play: openCinemaPicture,
  },
]
