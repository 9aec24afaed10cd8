// The English of hook.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Бригадир Вуртаны, первый после Мрака.': 'Foreman of the Vurtany, first after the Gloom.',
  'Официальное вещание, ответы не читаются.': 'Official broadcast; replies are not read.',
  'Говорит Тофекс, бригадир. Твой номер я купил. Недорого, не обижайся.':
    'Tofex here, foreman. I bought your number. It was cheap, no offence.',
  'Есть доклад. В нём кража, шишка и Великий Мрак.': "I have a report. It's got a theft, a bump and the Great Gloom in it.",
  'Шишка у Великого Мрака?': 'Is the bump on the Great Gloom?',
  'Пока нет. Поэтому и пишу.': "Not yet. That's why I'm writing.",
  'Можно краткое содержание?': 'Can I have the summary?',
  'Приходи скорее.': 'Come quickly.',
  'Это оно и было.': 'That was it.',
  'Жду в Бригевро, у штаба. Узнаешь меня по кепке, я под ней.':
    "I'm in Brigevro, at headquarters. Look for the cap, I'll be under it.",
  'СОВЕРШЕННО СИКРЕТНО. Перед прочтением оглянись.': 'TOP SEEKRET. Look behind you before reading.',
  'Обьявляется тайный сбор. Зачем не скажу. Начинается на К кончается на ЛАД.':
    'A secret muster is herebye called. Not saying what for. Starts with T ends with REASURE.',
  'Клад?': 'Treasure?',
  'КТО ТЕБЕ СКАЗАЛ': 'WHO TOLD YOU',
  'Теряюсь в догадках.': "I can't imagine.",
  'Вот что значит хороший шыфр.': 'Thats what a good sypher does.',
  'Приходи в штаб. Одевайся в то что не жалко.': 'Come to headquarters. Wear something you dont mind about.',
  'Говорит Бригевро. В Гламбруке состоятся большие торги. Справки у распорядителя, возле Кулачного ринга.':
    'This is Brigevro. A grand auction will be held in Glambruk. Enquiries to the auctioneer, by the Fist Ring.',
  'Без связи с предыдущим: жительнице Тодрем исполняется двенадцать лет. Жительница просила не объявлять.':
    'On an unrelated matter: resident Todrem is turning twelve. The resident asked for this not to be announced.',
  'Ответы на это сообщение не читаются. Прочитано не будет.': 'Replies to this message are not read. Nothing will be read.',
  'Спасибо, что сказали.': 'Thank you for telling me.',
  'Пожалуйста. Это автоматическое пожалуйста.': 'You are welcome. This is an automatic welcome.',
  'Что ей подарить?': 'What should I get her?',
  'Ваш вопрос не прочитан. Лот семь.': 'Your question has not been read. Lot seven.',
})
