// Dialogue, skipped scenes, and what the game reports of missions and quests.

import { addEnPhrases } from '../phrases.ts'
import { addEnDict, addEnPatterns } from '../record.ts'
import { tr } from '../translate.ts'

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
  Ответ: 'Answer',
  Подсказка: 'Tip',
  'Новое задание': 'New objective',
  'Пропустить »': 'Skip »',
  Пропустить: 'Skip',
  пропустить: 'skip',
  'Сцена пропускается': 'Skipping the scene',
  'Пропуск сцены': 'Skip Scene',
  'Краткое содержание': 'Summary',
  'Ответы в диалогах останутся за вами. Бои и подсказки не пропускаются.':
    'The answers in dialogues stay yours. Battles and tips are not skipped.',
  'Читать дальше': 'Read on',
  выбор: 'select',
  'читать дальше': 'read on',
  'Цель миссии': 'Mission goal',
  'Цель миссии Rarorezo': 'Rarorezo mission goal',
  'Миссия выполнена': 'Mission complete',
  'Точка высадки': 'Landing point',
  'Прийти в себя': 'Wake up',
  'Расспросить Фогор о положении на станции (главный пульт)': 'Ask Fogor how the station stands (main console)',
})

addEnPhrases({
  'Новое задание: {a}': 'New objective: {a}',
  'Миссия Rarorezo выполнена: «{a}». Получено: {b}': 'Rarorezo mission complete: "{a}". Received: {b}',
  'Миссия Rarorezo выполнена: «{a}»': 'Rarorezo mission complete: "{a}"',
  '{a} выполнена: «{b}»': '{a} complete: "{b}"',
  '{a} «{b}»: {c}': '{a} "{b}": {c}',
  'Уровень Rarorezo {a}. Хидрескан приготовил награду': 'Rarorezo Level {a}. Hidreskan has a reward ready',
  'Уровень Rarorezo {a}': 'Rarorezo Level {a}',
  '{a} присоединяется к команде!': '{a} joins the crew!',
})
