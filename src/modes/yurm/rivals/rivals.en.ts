// The English of this folder.
import { addEnPhrases } from '../../../core/english/phrases.ts'
import { addEnDict } from '../../../core/english/record.ts'

// The keys are the Russian texts themselves, so a key has to match its text to the letter: reword
// a line in the phases or the tables, and its key here must change with it. Names of moves are
// also used by the rules to find a skill, but there it is the Russian one that counts.
addEnDict({
  'Кашторн, точка приёма': 'Kashtorn, the Drop-Off Point',
  'Приём до закрытия': 'Open until Closing',
  'Кашторн набирает антиматерию! Пробейте его раньше залпа.': 'Kashtorn is taking in antimatter! Break it before the volley.',
  'Вызвать грузчика': 'Call a Loader',
  Списание: 'Write-Off',
  'Кашторн решает, кого списать! Пробейте его.': 'Kashtorn is deciding whom to write off! Break it.',
  'Акт о списании': 'Certificate of Disposal',
  'Трирасом (исправная)': 'Trirasom (Repaired)',
  'Ксевора сердится': 'Wrath of Xevora',
  'Ксевора в гневе: следом придёт «Год без весны»! Пробейте её.':
    'Xevora is furious: “Year without a Spring” comes next! Break her.',
  'Год без весны': 'Year without a Spring',
  'Теквенес Неумирающая (исправная)': 'Thequenes the Undying (Repaired)',
  Рассада: 'Seedlings',
  'Убийца времени': 'Time Killer',
  'Убить минуту': 'Kill a Minute',
  'Оставайтесь на линии': 'Please Hold the Line',

  'Барьер: 1/3': 'Barrier: 1/3',
  'Третье пробитие ломает барьер голема.': "The third break shatters the golem's barrier.",
  'Кража ядра': 'Core Theft',
  'Рой уничтожен: босс пробит': 'Swarm destroyed: the boss is broken',
})

// This line opens with the name of whoever struck the barrier, so it can't be a fixed key; {a}
// takes the place of that name.
addEnPhrases({
  '{a}: Лопни! Именем родника и всех, кому я должна!': '{a}: Burst! In the name of the spring and everyone I owe!',
})
