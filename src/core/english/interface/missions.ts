// Missions and what the game reports.
import { addEnPhrases } from '../phrases.ts'
import { addEnDict } from '../record.ts'

addEnDict({
  'Миссии Rarorezo': 'Rarorezo missions',
  'Миссия Rarorezo': 'Rarorezo mission',
  'Миссии компаньона': 'Companion missions',
  'Миссия компаньона': 'Companion mission',
  'Миссии приключения': 'Adventure missions',
  'Миссия приключения': 'Adventure mission',
  '. Хидрескан приготовил награду': '. Hidreskan has a reward ready',
})

addEnPhrases({
  'Миссия Rarorezo выполнена: «{a}». Получено: {b}': 'Rarorezo mission complete: "{a}". Received: {b}',
  'Миссия Rarorezo выполнена: «{a}»': 'Rarorezo mission complete: "{a}"',
})
