// The English of Drefledux's picture.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Сон в яйце вресоле': 'A Dream in a Vresole Egg',
  Скорлупа: 'Eggshell',
  'В яйце наследнику положено видеть сны всех прежних владык, по порядку.':
    'In the egg, an heir is meant to dream the dreams of all past lords, in order.',
  'Стенка яйца': "The Egg's Wall",
  'Он посмотрел два и отвернулся к стенке. Няньки сочли это величием.':
    'He watched two and turned to the wall. The nurses took it for majesty.',
  'Водяной дракон': 'The Water Dragon',
  'Ему снился собственный сон: длинный дом, который качается и стучит.':
    'He had a dream of his own: a long house that swayed and clattered.',
  'Луна над водой': 'The Moon over the Water',
  'В доме горело окно, и кого-то звали ужинать. Имя было незнакомое.':
    'A window was lit, and someone was called to supper by a name he did not know.',
  'Тёмные скалы': 'Dark Cliffs',
  'Толкователи объявили: стук — к войне, а такого имени не существует.':
    'The augurs declared that clatter means war, and that no such name exists.',
  'Трещина в скорлупе': 'The Crack in the Shell',
  'В поезде спросили имя. Он прочёл его на корешках двух папок. И узнал.':
    'Asked his name on the train, he read it off two folders. And knew it.',
})
