// The English of this folder.
import { addEnPhrases } from '../../core/english/phrases.ts'
import { addEnDict } from '../../core/english/record.ts'

addEnDict({
  Страх: 'Fear',
  Хаос: 'Chaos',
  'Голем сел. Ядро открыто, его можно украсть!': 'The golem sits down. Its core is open and can be stolen!',
  'Цель захвачена!': 'Target locked!',
  'Ядро голема раскаляется! Его ещё можно украсть.': "The golem's core is heating up! It can still be stolen.",
  Интерес: 'Interest',
  Довольство: 'Contentment',
  Злость: 'Anger',
  Ярость: 'Fury',
  'Панцирь треснул: рой оглушён.': 'The shell has cracked: the swarm is stunned.',
  'Распад лотоса': 'Lotus Decay',
  'Хаос!': 'Chaos!',
  Барьер: 'Barrier',
  'Барьер разрушен!': 'Barrier broken!',
  'Ноги сломаны!': 'Legs broken!',
  'Кража ядра!': 'Core stolen!',
  'Клетка сломана!': 'The cage is broken!',
  'Проглот!': 'Gulp!',
})

addEnPhrases({
  '{a}: заклинание лопнуло вместе с барьером!': '{a}: the spell has burst, and the barrier with it!',
  '{a} уносит ядро голема!': "{a} carries the golem's core away!",
  '{a} готовит мощную атаку!': '{a} prepares a mighty attack!',
  '{a} рассыпается.': '{a} falls apart.',
  '{a} не слушает.': '{a} is not listening.',
  '{a} размножается: урон по нему ниже, каждый удар выпускает жука. Пробейте его!':
    '{a} multiplies: it takes less DMG, and every hit lets a bug out. Break it!',
  '{a} грызёт клетку!': '{a} gnaws at the cage!',
  '{a} забирает у отряда очко навыка.': '{a} takes a Skill Point from the party.',
  'Лотос возвращает очки навыка: {a}.': 'The lotus gives Skill Points back: {a}.',
})
