// The English of the dialogs between the fights.
import { addEnPhrases } from '../../../../core/english/phrases.ts'
import { addEnDict } from '../../../../core/english/record.ts'

addEnDict({
  'Финальная встреча': 'Final encounter',
  'Трудная ветвь': 'Hard branch',
  'Лёгкая ветвь': 'Easy branch',
  'Обычные враги': 'Ordinary foes',
  'Награду даёт только прогресс от 40%.': 'Only progress from 40% on pays the reward.',
  'Выбрать ветвь': 'Choose this branch',
  Ветвь: 'Branch',
  Перетасовано: 'Reshuffled',
  'Перетасовать · R': 'Reshuffle · R',

  Аванс: 'Advance',
  'Аванс уже брали в этом измерении': 'This plane has had its advance',

  'Выберите одно': 'Choose one',
  'Первый игрок: выберите одно': 'Player One: choose one',
  'Скофиблак: Klusaihax, стоимость 5': 'Skofyblak: Klusaihax, cost 5',

  'Выберите одного героя. Он придёт в зону подготовки бесплатно.': 'Choose one hero, who joins your bench for free.',

  Исцеление: 'Healing',
  Совершенствование: 'Refinement',
  'Рекомендованное снаряжение': 'Recommended gear',
  Надето: 'Worn',
})

addEnPhrases({ 'Компонент взлома: {a}': 'Hack component: {a}' })
