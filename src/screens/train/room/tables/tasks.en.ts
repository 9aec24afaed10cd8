// The English of tasks.ts.
import { addEnDict } from '../../../../core/english/record.ts'

// Each key is the whole Russian text as it stands in tasks.ts, so it has to agree with it in every
// letter, quotation mark and full stop. Whoever rewords a name, a bonus or a description there
// must change the key here in the same step: 'Протереть окна' of the card `windows` leads to 'Wipe
// the Windows' only while both spellings are equal. The percentages are repeated as plain words,
// so a new figure has to be written on both sides of the entry. A text that several rows share
// needs one entry, as an object literal can't hold a key twice. The partners' own names have no
// entry here.
addEnDict({
  'Уют и уборка': 'Comfort & Cleaning',
  'Учёт и склад': 'Records & Stores',
  'Ремонт и быт': 'Repairs & Chores',
  Координация: 'Coordination',
  '+30% за уборку': '+30% for cleaning',
  'Снимает «до» и «после». Ради хорошего «после» отмоет что угодно.':
    'Shoots a "before" and an "after". Will scrub anything for a good "after".',
  '+30% за учёт': '+30% for records',
  'Знает, где что лежит. Знает и где оно лежало раньше.': 'Knows where everything is. Also knows where it used to be.',
  '+30% за ремонт': '+30% for repairs',
  'Любая поломка для неё не дальше двух чашек.': 'No breakdown is more than two cups away for her.',
  '+20% за любое дело': '+20% for any task',
  'Раскадрует смену заранее. Тяжёлое при нём ничего не весит.':
    'Storyboards the shift in advance. Heavy things weigh nothing around him.',
  'Протереть окна': 'Wipe the Windows',
  'Половина созвездий по левому борту оказалась пылью.': 'Half the constellations on the port side turn out to be dust.',
  'Полить пальмы': 'Water the Palms',
  'Водой. Хидрескан подчеркнул это слово дважды.': 'With water. Hidreskan has underlined that word twice.',
  'Выбить дорожку': 'Beat the Runner',
  'Она одна на весь поезд. Бита наконец пригодится в быту.':
    'There is one for the whole train. At last, a household use for the bat.',
  'Отмыть кофейник': 'Scour the Coffee Pot',
  'Работать вдвоём, в перчатках, пока Квайник за пультом.':
    'Work in pairs, wear gloves, and wait until Quainyk is at the controls.',
  'Пересчитать ложки': 'Count the Spoons',
  'Должно быть двадцать одна. Вчера было двадцать три.': 'There should be twenty-one. Yesterday there were twenty-three.',
  'Разобрать билеты': 'Sort the Tickets',
  'По линиям, по датам и по тому, насколько жаль.': 'By line, by date, and by how much of a pity it is.',
  'Описать находки': 'List the Lost Property',
  'Девять зонтов, перчатка и чьё-то «до свидания».': "Nine umbrellas, a glove and somebody's goodbye.",
  'Ревизия кладовой': 'Audit the Pantry',
  'Сверить варенье с ведомостью. На вкус не сверять.': 'Check the jam against the ledger. Not by taste.',
  'Сменить лампочки': 'Change the Bulbs',
  'В третьем вагоне одна мигает по делу. Её не трогать.': 'One in car three is blinking for a reason. Leave that one alone.',
  'Смазать двери': 'Oil the Doors',
  'Кроме кухонной: по её скрипу Хидрескан ведёт учёт.': "Except the kitchen's: Hidreskan keeps his accounts by its creak.",
  'Продуть отопление': 'Bleed the Radiators',
  'В трубах застряла метель с прошлой остановки.': 'A blizzard from the last stop is stuck in the pipes.',
  'Подтянуть сцепку': 'Tighten the Coupling',
  'Последний вагон стал приезжать на минуту позже.': 'The last car has begun to arrive a minute late.',
})
