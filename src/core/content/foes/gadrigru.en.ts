// The English of gadrigru.ts.
import { addEnDict } from '../../english/record.ts'

// The jokes rest on office language, so the English follows the sense and not the words:
// «представительские расходы» are what a company spends on entertaining clients, hence misses that
// "go down as entertainment". Within this one literal a Russian key may occur only once;
// TypeScript reports a repeated one as an error.
addEnDict({
  'Охранник Гадригру': 'Gadrigru Guard',
  'Жезлом по пропуску': 'Baton Meets Pass',
  Пройдёмте: 'Come With Me',
  'Застрахован от вас. Вы от него нет.': 'Is insured against you. You are not insured against him.',
  'Агент Гадригру': 'Gadrigru Agent',
  'Расход боеприпаса': 'Ammunition Expense',
  Командировочные: 'Travel Allowance',
  'Каждый выстрел записывает в отчёт. Промахи оформляет как представительские расходы.':
    'Enters every shot in a report. Misses go down as entertainment.',
  'Управляющий Гадригру': 'Gadrigru Manager',
  'Рука рынка': 'Hand of the Market',
  'Премия отделу': 'Team Bonus',
  'Золотой щит': 'Golden Shield',
  Сокращение: 'Downsizing',
  'Щит оформлен на компанию. Царапины вычитают из жалованья тому, кто поцарапал.':
    'The shield belongs to the company. Scratches come off the pay of whoever scratched it.',
})
