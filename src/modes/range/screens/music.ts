// The music that can be chosen for a fight.
import { heardIn } from '../../../audio/uses.ts'
import { inLang } from '../../../core/language.ts'
import { MUSIC } from '../tables.ts'

heardIn('range', (plays) => (MUSIC.some(({ value }) => plays(value)) ? inLang('Полигон: можно выбрать для боя.') : ''))
