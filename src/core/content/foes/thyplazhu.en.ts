// The English of thyplazhu.ts.
import { addEnDict } from '../../english/record.ts'

addEnDict({
  'Рядовой Типлажу': 'Thyplazhu Private',
  'Алебарда по уставу': 'Halberd by the Book',
  'Широкий взмах': 'Wide Swing',
  'Шапка застёгнута, шарф заправлен. Ждёт завтрашнего дня, чтобы сдать пост.':
    'Hat buttoned, scarf tucked in. Waiting for tomorrow to be relieved.',
  'Стрелок Типлажу': 'Thyplazhu Rifleman',
  'Выстрел по команде': 'Shot on Command',
  'Оба ствола': 'Both Barrels',
  'Перед выстрелом извиняется. Так велит командир.': "Apologises before each shot. Commander's orders.",
  'Опалённый часовой': 'Scorched Sentry',
  'Тлеющая алебарда': 'Smouldering Halberd',
  'Прикурить от врага': 'Ask for a Light',
  'Грелся у негаснущей руды и уснул. Руда разбудила его уже такой.':
    'Warmed himself at the ore that never goes out, and fell asleep. The ore woke him like this.',
  'Обледенелый часовой': 'Iced Sentry',
  'Ледяная алебарда': 'Ice Halberd',
  'Стой, кто мёрзнет': 'Halt, Who Freezes There',
  'Пароль менялся пять тысяч раз. Он знает самый первый.':
    'The password has changed five thousand times. He knows the first one.',
  'Пушкарь Типлажу': 'Thyplazhu Cannoneer',
  Прикладом: 'Rifle Butt',
  'Заряжай!': 'Load!',
  'Пушкарь заряжает! Собьёте стойкость, и выстрела не будет.': 'The cannoneer is loading! Break him, and there will be no shot.',
  'Праздничный залп': 'Festive Volley',
  Картечь: 'Grapeshot',
  'Назначен на салют в честь праздника. Репетирует четырнадцать лет.':
    'Assigned to the salute for the feast. Has been rehearsing for fourteen years.',
  'Лейтенант Типлажу': 'Thyplazhu Lieutenant',
  'Хрустальная булава': 'Crystal Mace',
  'Щит с гербом': 'Crested Shield',
  'Смена караула': 'Changing of the Guard',
  'Начистил каждый кристалл на щите. Их двенадцать, по числу месяцев без праздника.':
    'Has polished every crystal on the shield. There are twelve, one for each month without a feast.',
  'Васпель, караульный офицер': 'Vaspel, Officer of the Watch',
  Замечание: 'Remark',
  Выговор: 'Reprimand',
  'Васпель открывает журнал взысканий!': 'Vaspel opens the book of penalties!',
  'Выговор с занесением': 'Reprimand on Record',
  'Записал в журнал каждое опоздание за четырнадцать лет. Завтрашний день опоздал больше всех.':
    'Has logged every late arrival for fourteen years. Tomorrow is the worst offender.',
  Приказ: 'Order',
})
