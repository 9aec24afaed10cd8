// The English of Mitolar's turn.
import { addEnDict } from '../../../core/english/record.ts'

// The first key is the sign on the stall, guillemets included; then come the three cut lines and
// the closing quote.
addEnDict({
  '«РАБОТА НЕ ДЛЯ КУКОЛ»': '“NO JOB FOR A PUPPET”',
  'Руки за. Голова против. Читаем.': 'Hands: aye. Head: nay. We read it.',
  'Цепи единогласны: задержан.': 'The chains are unanimous: arrested.',
  'Кто за меня? Три руки. Принято.': 'All for me? Three hands. Carried.',
  'Книга про меня кончилась. Руки требуют второй том.': 'The book about me is over. My hands demand a second volume.',
})
