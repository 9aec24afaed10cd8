// The English of Lablun in the blast's film.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'аниматор?': 'animator?',
  ВЕТЕРАН: 'VETERAN',
  'Хрусь!': 'Crack!',
  'Я не настолько стар!': "I'm not that old!",
  'Кадр первый: жабы. Кадр второй: нет жаб.': 'Frame one: toads. Frame two: no toads.',
  'Лежим ровно. К вечеру нас вынесут.': 'Lie flat. Carriers are expected by evening.',
  'Лежите смирно, дедушка!': 'Lie still, grandpa!',
  'Снимаем одним дублем, коллега. Второй не для моей спины.': "One take, colleague. My back isn't insured for two.",
})
