// The English of the cards about coins.
import { addEnDict } from '../../../../core/english/record.ts'

// The keys repeat the name and text strings of purse.ts letter for letter, since the Russian
// wording itself is what ties a translation to its card. Whoever changes a word, a number or a
// full stop there must change the key here as well, or the pair no longer matches. The amounts are
// plain words in both languages and follow no constant: the 30 coins of the last supply, for
// example, are paid from LAST_PAY in nodes.ts, so a new amount has to be written in three places.
// A title of one word can stand as a key without quotes.
addEnDict({
  'Мелочь из фонтана': 'Fountain Change',
  'Сразу 12 монет. Желания, под которые их бросали, придётся исполнять самим.':
    '12 coins at once. The wishes that came with them are now your problem.',
  'Ничего не куплю': 'Just Looking',
  'Если в узле до боя вы не потратили ни монеты, проценты за него максимальные, даже когда кошелёк пуст.':
    'Spend nothing at a node before its battle, and it pays full interest, even on an empty purse.',
  'Работа над ошибками': 'Lesson Learned',
  'Победа над соперником сразу после поражения приносит 15 монет. Враг и не знал, что то была разминка.':
    'A victory over a rival right after a defeat brings 15 coins. Nobody told the enemy that it was a warm-up.',
  'Письмо из банка': 'Letter from the Bank',
  'Через 5 узлов приносит 30 монет. Пока в конверте только вежливость.':
    'Brings 30 coins in 5 nodes. For now the envelope holds nothing but good manners.',
  'Бабушкин конверт': "Grandma's Envelope",
  'Сразу 6 монет и ещё 16 в начале каждого нового измерения. На конверте написано: не на глупости.':
    '6 coins at once and 16 more at the start of every new plane. The envelope says: nothing silly.',
  'Практика без диплома': 'School of Life',
  'Сразу 8 монет. Опыт, который вы не купили, теперь тоже приходит монетами: одна за каждое очко.':
    '8 coins at once. Experience that you have not bought now comes as coins, too, one for each point.',
  'Гонорар за босса': "Boss's Fee",
  'Победа над боссом приносит 25 монет. Босс этот договор не подписывал.':
    'Beating a boss brings 25 coins. The boss never signed this.',
  Сверхурочные: 'Overtime',
  'Каждый бой в узле наград приносит ещё 10 монет. Урожай, собранный без боя, не в счёт.':
    'Every battle at a reward node brings 10 more coins. A harvest without a battle does not count.',
  'Обед по расписанию': 'Home by Lunch',
  'Победа, после которой на отсчёте осталось не меньше 60, приносит 5 монет. Опоздавшие едят холодное.':
    'A victory with 60 or more left on the countdown brings 5 coins. Latecomers eat it cold.',
  'Живём один раз': 'You Only Live Once',
  'Сразу 40 монет, но процентов больше не будет. Банк сделал вид, что вы не знакомы.':
    '40 coins at once, but no more interest. The bank pretends never to have met you.',
  'Личный банкир': 'Private Banker',
  'Каждый узел, который вы встречаете с 50 монетами или больше, приносит ещё 5. Банкир просит на них не дышать.':
    'Every node that you begin with 50 coins or more brings another 5. The banker asks you not to breathe on them.',
  'Ва-банк': 'All In',
  'Сразу удваивает ваши монеты, но прибавляет не больше 45. Крупье вышел подышать.':
    'Doubles your coins at once, but adds no more than 45. The croupier has stepped out for air.',
  'Охота на крупных': 'Big Game',
  'Каждый побеждённый элитный враг или босс приносит 4 монеты. Мелочь бегает бесплатно.':
    'Every elite enemy or boss that you beat brings 4 coins. Small fry run free of charge.',
  'Чаевые грузчикам': 'Tips for the Porters',
  'Последнее снабжение измерения приносит 30 монет, даже если вы никого не взяли. Грузчики в этот раз вы.':
    'The last supply of a plane brings 30 coins, even if you take nobody. This time the porters are you.',
  'На волне': 'On a Roll',
  'Третья победа над соперниками подряд и каждая следующая в той же серии приносят ещё 4 монеты. Не смотрите вниз.':
    'The third victory over rivals in a row and every further one of that streak bring 4 more coins. Do not look down.',
  'Безусловный доход': 'Basic Income',
  'Каждый новый узел начинается с 5 монет. Условие одно: не спрашивать, чьи они.':
    'Every new node begins with 5 coins. The only condition: do not ask whose they are.',
})
