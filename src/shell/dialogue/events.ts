// What the game reports becomes toasts, sounds, music, banners and battles.
import { TS } from '../../art/canvas.ts'
import { MISSION_TYPES } from '../../core/content/missions.ts'
import { extend } from '../../core/extend.ts'
import { t } from '../../core/language.ts'
import type { GameEvent } from '../../world/script.ts'
import { autosave } from '../saves/slots.ts'
import { UI } from '../ui.ts'

/** Splinters of an object broken on the field. */
function burst(ui: UI, x: number, y: number): void {
  for (let i = 0; i < 14; i++) {
    const vx = -60 + Math.random() * 120
    ui.particles.push({ x, y, vx, vy: -Math.random() * 120, g: 300, t: 0.6, col: '#b08a4a', field: true })
  }
}

const events = extend(UI, {
  drainGameEvents(): void {
    while (this.game?.events.length) {
      this.showEvent(this.game.events.shift()!)
      this.changed()
    }
  },

  /** A feature puts its own around it. */
  showEvent(event: GameEvent): void {
    switch (event.t) {
      case 'toast':
        return this.toast(event.text)
      case 'sfx':
        // "break" is the sound of a broken weakness in battle.
        return this.sfx(event.id === 'break' ? 'break_obj' : event.id)
      case 'map':
        if (this.mode === 'field') {
          this.audio.music(event.music)
          this.showBanner(event.name)
        }
        return
      case 'music':
        return this.audio.music(event.id)
      case 'obj':
        return this.toast(`Новое задание: ${event.text}`)
      case 'quest': {
        const { one } = MISSION_TYPES[event.type] ?? MISSION_TYPES.comp
        const done = event.step === 'done'
        const news = t(`${one} «${event.name}»: ${event.text}`, `${one} "${event.name}": ${event.text}`)
        this.toast(done ? `${one} выполнена: «${event.name}»` : news)
        return this.sfx(done ? 'star4' : 'confirm')
      }
      case 'mission': {
        const done = `Миссия Rarorezo выполнена: «${event.name}»`
        this.toast(event.got.length ? `${done}. Получено: ${event.got.join(', ')}` : done)
        return this.sfx('star4')
      }
      case 'join':
        return this.sfx('levelup')
      case 'tl':
        return this.toast(this.levelNews(event.lvl))
      case 'autosave':
        return autosave(this)
      case 'burst':
        return burst(this, TS * (event.x + 0.5), TS * (event.y + 0.5))
    }
  },

  levelNews(lvl: number): string {
    return `Уровень Rarorezo ${lvl}`
  },
})

type Events = typeof events
declare module '../ui.ts' {
  interface UI extends Events {}
}
