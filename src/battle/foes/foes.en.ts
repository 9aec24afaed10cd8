// The English of this folder.
import { addEnPhrases } from '../../core/english/phrases.ts'
import { addEnDict } from '../../core/english/record.ts'

// Keys must match the Russian texts to the letter, so 'Хаос' and 'Хаос!' need separate entries.
addEnDict({
  Страх: 'Fear',
  Хаос: 'Chaos',
  'Цель захвачена!': 'Target locked!',
  Интерес: 'Interest',
  Довольство: 'Contentment',
  Злость: 'Anger',
  Ярость: 'Fury',
  'Хаос!': 'Chaos!',
  'Проглот!': 'Gulp!',
})

// {a} holds the place of the foe's name.
addEnPhrases({
  '{a} готовит мощную атаку!': '{a} prepares a mighty attack!',
  '{a} рассыпается.': '{a} falls apart.',
  '{a} не слушает.': '{a} is not listening.',
})
