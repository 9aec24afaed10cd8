// Speakers who are no people: the conductor, robots, screens and animals.
import type { SpeakerDef } from '../speakers.ts'

export const creatures = {
  hidreskan: {
    name: 'Хидрескан',
    look: {
      style: 'hidreskan',
      hair: '#f2eee6',
      ear: '#35323f',
      eye: '#3a8ae0',
      top: '#b3202c',
      trim: '#e0b048',
      beard: '#eee0c0',
    },
  },
  tresodrun: { name: 'Тресодрун', look: { style: 'tresodrun' } },
  quyples: { name: 'Квиплес', look: { style: 'beetlebot', top: '#8e949e', trim: '#c4cad4', eye: '#ffd84a' } },
  quegus: { name: 'Квегус', look: { style: 'beetlebot', top: '#e0782c', trim: '#f4d070', eye: '#7af0ff' } },
  robot: {
    name: 'Кулинарный гений № 123',
    look: { style: 'beetlebot', top: '#e8e4da', trim: '#c0503a', eye: '#8af07a' },
  },
  terminal: { name: 'Терминал', look: { style: 'terminal', hair: '#5ae8a8' } },
  zebrer: { name: 'Зебрер', look: { style: 'terminal', hair: '#c08aff' } },
  cookbot: {
    name: 'Камбуз-7',
    look: { style: 'cookbot', top: '#c8d0dc', trim: '#d8703a', eye: '#5ae8f8', hair: '#f8f6f2' },
  },
  dog: { name: 'Пёс', look: { style: 'dog', hair: '#a87a50', trim: '#5a3a24', top: '#3a6ab0' } },
  laiduth: { name: 'Лайдут', look: { style: 'dog', hair: '#f6f2ea', trim: '#8a5a38', top: '#7a5ab0' } },
  gulvet: { name: 'Свинка-копилка', look: { style: 'gulvet', top: '#e8b838', trim: '#fff0a0' } },
} satisfies Record<string, SpeakerDef>
