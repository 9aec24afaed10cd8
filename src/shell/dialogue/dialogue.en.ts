// The English of this folder.
import { addEnPhrases } from '../../core/english/phrases.ts'
import { addEnDict } from '../../core/english/record.ts'

addEnDict({
  '. Хидрескан приготовил награду': '. Hidreskan has a reward ready',
  Ответ: 'Answer',
  'Пропустить »': 'Skip »',
  пропустить: 'skip',
  'Сцена пропускается': 'Skipping the scene',
  'Пропуск сцены': 'Skip Scene',
  'Краткое содержание': 'Summary',
  'Ответы в диалогах останутся за вами. Бои и подсказки не пропускаются.':
    'You will still choose your answers. Battles and tips are not skipped.',
  'Читать дальше': 'Read on',
  'читать дальше': 'read on',
})

addEnPhrases({
  'Миссия Rarorezo выполнена: «{a}»': 'Rarorezo mission complete: "{a}"',
  'Новое задание: {a}': 'New objective: {a}',
  '{a} выполнена: «{b}»': '{a} complete: "{b}"',
  'Уровень Rarorezo {a}': 'Rarorezo Level {a}',
})
