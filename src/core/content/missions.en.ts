// The English of missions.ts.
import { addEnDict } from '../english/record.ts'

addEnDict({
  'Миссии Rarorezo': 'Rarorezo missions',
  'Миссия Rarorezo': 'Rarorezo mission',
  'Миссии компаньона': 'Companion missions',
  'Миссия компаньона': 'Companion mission',
  'Миссии приключения': 'Adventure missions',
  'Миссия приключения': 'Adventure mission',
})
