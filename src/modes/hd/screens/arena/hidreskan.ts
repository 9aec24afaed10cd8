// What the keeper of the shop says over the counter. He speaks of himself in the third person.
import { extend } from '../../../../core/extend.ts'
import { ArenaScreen } from './screen.ts'

const COUNTED = 'Хидрескан всё пересчитал. Дважды.'
const HIDRESKAN = {
  break: ['Времени до волны мало, пассажир.', COUNTED],
  wave: ['Хидрескан открыл лавку. Враги не ждут, пассажир.', COUNTED],
  rich: ['Хидрескан уважает крупных пассажиров!', 'Хидрескан завернёт в красивое.'],
  low: ['Пассажир! Хидрескан слышит, как трещит Экспресс!', 'Хидрескан торгует быстро: вагон горит!'],
} as const

const keeper = extend(ArenaScreen, {
  hidreskanSay(list: keyof typeof HIDRESKAN): void {
    const lines = HIDRESKAN[list]
    this.hidreskanN++
    this.hidreskan = { text: lines[this.hidreskanN % lines.length], t: 3 }
  },
})

type Keeper = typeof keeper
declare module './screen.ts' {
  interface ArenaScreen extends Keeper {}
}
