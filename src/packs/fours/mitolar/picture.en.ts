// The English of Mitolar's picture.
import { addEnDict } from '../../../core/english/record.ts'

// The keys are the title and the six heading-and-text pairs of picture.ts in the same order, so a
// word changed there needs the same change here. Not every line is literal: under «Погасший
// фонарь» the Russian text names the lantern again and the fist that held the firefly, while the
// English speaks only of a dark night and leaves the lantern to the heading.
addEnDict({
  'Зал собрания': 'The Assembly Hall',
  'Шесть колонн': 'Six Pillars',
  'Каждую ночь, когда сестра уснёт, собрание слушает один и тот же вопрос.':
    'Every night, once her sister is asleep, the assembly hears the same question.',
  'Пустой зал': 'The Empty Hall',
  'Вопрос такой: осталась ли тут Митолар или одна только мебель.':
    'The question: is there any Mitolar left in here, or only furniture?',
  'Три цепи': 'Three Chains',
  'Правая помнит, как была дверью. Левая — колыбелью. Нога — веслом.':
    'The right recalls being a door. The left, a cradle. The leg, an oar.',
  'Погасший фонарь': 'The Lantern That Went Out',
  'Но кто-то помнит, как погас фонарь и как нёс сестре светлячка в кулаке.':
    'But someone recalls a dark night, and bringing her sister a firefly.',
  'Последнее звено': 'The Last Link',
  'Опросили всех, до последнего винта. Никто не сознался.': 'All were questioned, down to the last screw. Nobody owned up.',
  'Гроб председателя': "The Chair's Coffin",
  'Постановили: значит, это председатель. Единогласно. Каждую ночь.':
    'Resolved: then it must be the chair. Carried unanimously. Every night.',
})
