// The times, sounds and colours of the night channel's film, and what its six own heroes say in it.
import { type Beat, scene, total } from '../../film/beats.ts'
import type { Tones } from '../../film/captions.ts'

/** Colours of glows and frames by rarity, and the brighter ones of flashes. */
export const RCOL: Tones = { 3: '#7ab0ff', 4: '#c08aff', 5: '#ffd060' }
export const RHOT: Tones = { 3: '#e0eeff', 4: '#f4e4ff', 5: '#fff2c8' }
/** The channel's yellow. */
export const FOG = '#d8b850'

export const MIDNIGHT_SHOTS: readonly Beat[] = [
  ['clock', 1.5],
  ['tv', 1.7],
  ['touch', 1],
  ['fall', 1.6],
  ['mefaiqua', 1.6],
]
export const MIDNIGHT_CINE = total(MIDNIGHT_SHOTS)

/** Seconds in which a result's card turns over, and in which a hero's card bursts. */
export const CARD = 1
export const CRUSH = 0.5

/** The scenes of the heroes who have their own. */
export const MIDNIGHT_CUTS: Readonly<Record<string, readonly Beat[] | undefined>> = {
  pazhaglyn: scene({
    fog: '0.9: 0.1 glint',
    shades: '0.9: 0.05 rumble',
    voice: '1.1: 0.1 tech',
    crush: '0.8: 0 break_obj, 0.1 ult',
    vrinsk: '0.9: 0.15 crit, 0.25 hit',
    pose: '1.4: 0.2 star5',
  }),
  beplar: scene({
    bike: '1: 0.1 step, 0.5 break_obj, 0.62 deny',
    skupoglar: '1: 0.1 text, 0.65 debuff',
    shadow: '1.1: 0.6 buff',
    saiplyr: '0.9: 0 whoosh, 0.15 swing',
    pose: '1.3: 0 star4',
  }),
  plugris: scene({
    kick: '1: 0.35 swing, 0.42 hit',
    steak: '0.9: 0.05 chest',
    shadow: '1.2: 0.15 debuff, 0.7 buff',
    zoumen: '0.9: 0 whoosh, 0.2 break',
    pose: '1.3: 0 star4',
  }),
  tregegli: scene({
    inn: '1: 0.1 door, 0.4 step',
    laugh: '0.9: 0.1 text, 0.4 text',
    cage: '1.2: 0.1 debuff, 0.7 break',
    refamai: '0.9: 0 ult, 0.1 steam',
    pose: '1.3: 0 star4',
  }),
  bredipal: scene({
    gang: '1: 0.1 deny, 0.5 step',
    shop: '1: 0.1 strum',
    shadow: '1.2: 0.3 debuff, 0.9 buff',
    baibli: '1: 0.05 rumble, 0.6 break',
    stitch: '0.8: 0.05 tech, 0.35 crit',
    pose: '1.4: 0.05 star5',
  }),
  rise: scene({
    stage: '1: 0.1 win',
    tofu: '0.9: 0.1 text',
    shadow: '1.2: 0.3 debuff, 0.85 buff',
    lanux: '1: 0.1 tech',
    scan: '0.8: 0 select, 0.35 deny, 0.5 shield',
    pose: '1.4: 0.1 star5',
  }),
}

export const cutLen = (hero: string): number => total(MIDNIGHT_CUTS[hero] ?? [])

/** Said in the last beat. */
export const QUOTES: Readonly<Record<string, string | undefined>> = {
  pazhaglyn: 'Вариант первый: я. Вариант второй: тоже я. Берите любого.',
  beplar: 'Беплар и его скука: теперь в одном наборе! Возврату не подлежим!',
  plugris: 'Сильной можно быть и вдвоём. Порция та же, а вкуснее.',
  tregegli: 'Дверь открывается в обе стороны. Я проверила. Заходите!',
  bredipal: 'ДОБРЫЙ ВЕЧЕР! ...Простите. Подкладку показать?',
  rise: 'Внимание, зал: принимаем отзывы! Плохие без очереди!',
}
