// The English of menu.ts.
import { addEnDict } from '../../core/english/record.ts'

addEnDict({
  'Карта памяти': 'Memory card',
  'Загрузка…': 'Loading…',
  'Загрузилось не всё, или браузер слишком старый. Повторить?':
    "Part of the game didn't load, or this browser is too old. Try again?",
  Перенос: 'Transfer',
  'Нет сохранений': 'No saves',
  'Новая игра': 'New Game',
  'Диск 1 · Станция «Кайскин»': 'Disc 1 · Kaiskyn Station',
  'Сохранения в файл и из файла': 'Saves to a file and back',
  'Звук, скорость, разрешение': 'Sound, speed, resolution',
  'Вернуться в Ploxa': 'Return to Ploxa',
  'Издание «Квеклим-VI» · PC CD-ROM': 'Queklim-VI Edition · PC CD-ROM',
})
