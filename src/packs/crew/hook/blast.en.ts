// The English of Todrem in the blast's film.
import { addEnDict } from '../../../core/english/record.ts'

// The spoken lines and the quote repeat the Russian of blast.ts letter for letter, so an edit
// there needs the same edit here. "Molebilisation" carries over the mole in «кротобилизацию».
addEnDict({
  Пафос: 'Drama',
  'ТОЛЬКО СО ВЗРОСЛЫМИ': 'ADULTS REQUIRED',
  ГРОРАКС: 'GRORAX',
  ТОДРЕМ: 'TODREM',
  'ВЕЛИКИЙ МРАК': 'THE GREAT GLOOM',
  'Архимаг? А я Мрак. И повеликее!': "Archmage? I'm a Gloom. A greater one!",
  'Великий Мрак объявляет кротобилизацию! Не вырывайся.': 'The Great Gloom declares a general molebilisation! Quit wriggling.',
  'Великий Мрак захватит этот мир. До ужина, потом уроки.': 'The Great Gloom will conquer this world by supper. Then homework.',
})
