// The English of Zhiragan's picture.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Терраса аптеки в Гретаксе': 'Grethax Pharmacy Terrace',
  'Тыква с эликсиром': 'Elixir Gourd',
  'В девять лет она несла учителю эликсир долголетия. Одну порцию, на город.':
    'At nine she was carrying her teacher the elixir of long life. The only dose.',
  'Шкаф с травами': 'Herb Cabinet',
  'Он варил его пятьдесят лет, из всех этих ящичков, и уже не вставал.':
    'He had brewed it for fifty years, out of all these drawers, and lay dying.',
  'Облака Гретакса': 'Clouds of Grethax',
  'Учитель сказал: «Горячо, наверное, попробуй-ка». И смотрел на облака.':
    '"It may be too hot, try it for me," he said. And he watched the clouds.',
  Фонарики: 'Paper Lanterns',
  '«Ещё глоток, не распробовала». К вечеру зажгли фонарики, тыква опустела.':
    '"Another sip, to be sure." When the lanterns were lit, the gourd was empty.',
  Зонтик: 'Umbrella',
  'У неё была чахотка, он один знал. На похоронах она держала его зонтик.':
    'Only he had known that her cough was fatal. At the funeral she held his umbrella.',
  'Громовой скачок': 'Thunder Leap',
  'Триста лет она сердится на него так, что гремит. И тратит его годы на всех.':
    'For three centuries she has thundered at him, and spent his years on everyone.',
})
