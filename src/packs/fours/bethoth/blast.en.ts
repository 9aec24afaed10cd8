// The English of Bethoth in the blast's film.
import { addEnDict } from '../../../core/english/record.ts'

// The keys are the Russian texts of blast.ts, where some are passed through inLang as they are
// drawn, so both files must change together. Single Cyrillic words are valid property names and
// need no quotes.
addEnDict({
  судья: 'judge',
  Строгость: 'Severity',
  'ВСЁ ЗАПИСАНО': 'ALL ON RECORD',
  ПРОТОКОЛ: 'RECORD',
  'Обвиняемый: Пугригре': 'Accused: Pugrigre',
  'Навык: кража': 'Skill: stealing',
  'Взято: кошель Брелоге': "Taken: Breloge's purse",
  'Свидетели: вся гильдия': 'Witnesses: the whole guild',
  ВИНА: 'GUILTY',
  НОША: 'BURDEN',
  'Записано: виновен. Чисто случайно.': 'For the record: guilty. By pure accident.',
  'Записано: осуждённая просит добавки.': 'For the record: the convict asks for seconds.',
  'Записано: вступила добровольно. Свидетель — вы.': 'For the record: I joined of my own free will. You are the witness.',
})
