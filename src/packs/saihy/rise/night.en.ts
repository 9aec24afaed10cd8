// The English of night.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Привет, зал! Я Тутуврак!': "Hello, house! I'm Thutuvrak!",
  'Свежий тофу! Я не она.': "Fresh tofu! I'm not her.",
  'Которая настоящая?': "Which one's real?",
  'Не ты!': 'Not you!',
  'Обе! Обе — я!': 'Both! Both are me!',
  'Ланукс, полный анализ!': 'Lanux, full analysis!',
  'ПОЛНЫЙ АНАЛИЗ': 'FULL ANALYSIS',
  Слаб: 'Weak',
  'Сопр.': 'Resists',
  'Следующий ход:': 'Next move:',
  'удар по всем': 'hits everyone',
  'ОСТОРОЖНО!': 'WATCH OUT!',
})
