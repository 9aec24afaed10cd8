// The English of this folder.
import { addEnPhrases } from '../../core/english/phrases.ts'
import { addEnDict, addEnPatterns } from '../../core/english/record.ts'
import { tr } from '../../core/english/translate.ts'

const quoted = (name: string): string => `"${tr(name)}"`

addEnPatterns([
  [/^Откроется после миссии «(.+)»\.$/, (_, name) => `Unlocks after ${quoted(name)}.`],
  [/^Мир откроется после миссии «(.+)»\.$/, (_, name) => `This world opens after ${quoted(name)}.`],
  [/^Открыт эпизод «(.+)»\.$/, (_, name) => `Episode unlocked: ${quoted(name)}.`],
  [/^Другой выбор в «(.+)»$/, (_, name) => `Another answer in ${quoted(name)}`],
  [/^Эпизоды (\d+\/\d+)$/, 'Episodes $1'],
  [/^Эпизод (\d+) из (\d+)$/, 'Episode $1 of $2'],
  [/^Воспоминание · (\d+\/\d+)$/, 'Memory · $1'],
  [/^Встречи · (\d+) из (\d+)$/, 'Encounters · $1 of $2'],
])

addEnDict({
  'Навести пистолет': 'Aim the gun',
  'Этот маршрут лифта закрыт.': 'This lift route is closed.',
  'Остаться здесь': 'Stay here',
  'Космический лифт': 'Space Lift',
  'Новое задание': 'New objective',
})

addEnPhrases({
  'Уровень Rarorezo {a}. Хидрескан приготовил награду': 'Rarorezo Level {a}. Hidreskan has a reward ready',
  '{a} присоединяется к команде!': '{a} joins the crew!',
})
