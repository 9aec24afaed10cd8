// The English of ultimate.ts.
import { addEnDict } from '../../../core/english/record.ts'

// Keys repeat the Russian of ultimate.ts exactly, the long minus included.
addEnDict({
  'Хотфикс вышел. Тебя в нём нет.': "Hotfix is live. You're not in it.",
  'ЗАЩИТА −45%': 'DEFENCE −45%',
  ЗАБАНЕН: 'BANNED',
})
