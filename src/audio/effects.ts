// Plays the sound effects.
import { extend } from '../core/extend.ts'
import { Audio } from './audio.ts'
import { BLIP, EFFECTS } from './effect-table.ts'

const effects = extend(Audio, {
  /** Plays one effect; an id without a sound of its own gives a short blip. */
  sfx(id: string): void {
    if (!this.ctx || !id || this.halted) return
    const now = this.ctx.currentTime
    // A call or a locked phone halts the output: what is missed then must not sound all at once afterwards.
    if (now > 0 && this.ctx.state !== 'running') return
    for (const voice of Object.hasOwn(EFFECTS, id) ? EFFECTS[id]!() : BLIP) {
      const t = now + voice.at
      if (voice.kind === 'tone') this.tone(t, voice.duration, voice.frequency, voice.shape, voice.level, this.master, voice.slide)
      else this.noise(t, voice.duration, voice.level, voice.centre, voice.to, voice.swell)
    }
  },
})

type Effects = typeof effects
declare module './audio.ts' {
  interface Audio extends Effects {}
}
