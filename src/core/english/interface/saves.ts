// Save slots, export and import, and the title menu.

import { addEnPhrases } from '../phrases.ts'
import { addEnDict } from '../record.ts'

addEnDict({
  авто: 'auto',
  'Блок 1': 'Block 1',
  'блок 1': 'block 1',
  автосохранение: 'autosave',
  Загружено: 'Loaded',
  'Карта памяти — загрузка': 'Memory Card — Load',
  'Карта памяти — сохранение': 'Memory Card — Save',
  'Карта памяти': 'Memory card',
  'карта памяти': 'memory card',
  Загрузить: 'Load',
  Записать: 'Save',
  Сохранить: 'Save',
  'Игра записана в блок 1': 'Game saved in block 1',
  'Файл не записан': 'The file was not saved',
  Перенос: 'Transfer',
  'Перенос сохранений': 'Save Transfer',
  'Все блоки карты памяти — одним файлом': 'All blocks of the memory card in one file',
  'Выгрузить в файл': 'Export to a file',
  'Загрузить из файла': 'Import from a file',
  'блоков: 1': 'blocks: 1',
  'нет сохранений': 'no saves',
  'Нет сохранений': 'No saves',
  'Замена сохранений': 'Replace Saves',
  'В файле': 'In the file',
  'Будут перезаписаны': 'Will be overwritten',
  Заменить: 'Replace',
  'В файле нет сохранений игры': 'The file holds no saves of this game',
  'Не хватает места для сохранений': 'Not enough space for the saves',
  'Загружено из файла': 'Imported',
  'Игра не записана: хранилище переполнено или недоступно': 'Game not saved: the storage is full or unavailable',
  'Сохранение повреждено: игра не загружена': 'The save is damaged: the game was not loaded',
  'Прежние остались на месте': 'The old ones are untouched',
  'Всё же заменены': 'Replaced all the same',
  'Это сохранение из более новой версии игры. Сначала обновите игру':
    'This save is from a newer version of the game. Update the game first',
  'Автосохранение не записано: хранилище переполнено или недоступно': 'Autosave failed: the storage is full or unavailable',
  'Новая игра': 'New Game',
  Продолжить: 'Continue',
  'Диск 1 · Станция «Кайскин»': 'Disc 1 · Kaiskyn Station',
  'Сохранения в файл и из файла': 'Saves to a file and back',
  'Звук, скорость, разрешение': 'Sound, speed, resolution',
  'Вернуться в Ploxa': 'Return to Ploxa',
  'Издание «Квеклим-VI» · PC CD-ROM': 'Queklim-VI Edition · PC CD-ROM',
})

addEnPhrases({ 'Сохранения выгружены в файл {a}': 'Saves exported to {a}' })
