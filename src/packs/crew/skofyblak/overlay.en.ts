// The English of this file.
import { addEnPhrases } from '../../../core/english/phrases.ts'
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Внесённая уязвимость': 'Implanted Weakness',
})

addEnPhrases({
  'Цель уязвима к стихии: {a} урон пробивает её стойкость.': 'The target is weak: {a} DMG breaks its Toughness.',
})
