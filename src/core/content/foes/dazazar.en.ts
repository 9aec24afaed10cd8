// The English of dazazar.ts.
import { addEnDict } from '../../english/record.ts'

// The four keys are the row's name, its two moves and its `desc`, copied exactly from dazazar.ts.
addEnDict({
  'Свинка-копилка': 'Piggy Bank',
  Копытцем: 'Little Hoof',
  Зазвенеть: 'Jingle',
  'Бежит от тех, кто хочет её разбить. Копит на побег побыстрее.':
    'Runs from those who want to smash it. Saving up for a faster escape.',
})
