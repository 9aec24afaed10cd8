// The English of the vermilion armour's films.
import { addEnDict } from '../../../../core/english/record.ts'

addEnDict({
  'Конечная. Дальше только пепел.': 'End of the line. Nothing but ash beyond.',
  'Кадр первый: гасим солнце. Ваш выход, коллега.': 'Frame one: we put out the sun. Your cue, colleague.',
  'До затмения один глоток. Пересадка!': 'One sip to the eclipse. All change!',
  'Доспех ждал тридцать лет. Кофе столько не ждёт.': "The armour waited thirty years. The coffee won't.",
  'Зал пустых лат': 'Hall of Empty Armour',
})
