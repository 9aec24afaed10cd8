// The English of row.ts and rules.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Божий щелчок': 'Divine Flick',
  'Урон 100%, нечисти ещё 50%. С нечисти снимает 1 усиление.':
    '100% DMG, another 50% to the unholy. Removes 1 buff from the unholy.',
  'Чудо было!': 'It Was a Miracle!',
  'Лечит союзника на 12% макс. HP +20 HP и снимает 1 ослабление. Павшего возвращает в бой с 25% HP за 2 очка навыка.':
    'Heals an ally by 12% of Max HP +20 HP and removes 1 debuff. Brings back a fallen one with 25% HP for 2 Skill Points.',
  'Святой источник': 'Holy Spring',
  'Лечит всех союзников на 8% макс. HP +14 HP. Урон 130% всем врагам, нечисти 310%. Враги мокнут: лёд наверняка их заморозит, а боссов и элиту с базовым шансом 50%.':
    'Heals all allies by 8% of Max HP +14 HP. 130% DMG to all enemies, 310% to the unholy. Enemies get wet: Ice is certain to freeze them, but bosses and elites only with a 50% base chance.',
  'Обычная атака и навык Зибек с шансом 20% срываются: удар слабее на 40%, а она плачет. Каждая слеза, не больше 3, усиливает лечение на 20%, а прибавку к удару по нечисти на 50%. Слёзы высыхают, когда обычная атака или навык удались. Нечисть целится в неё чаще, но наносит ей на 30% меньше урона.':
    "Zibek's Basic Attack and Skill fail with a 20% chance: the blow is 40% weaker, and she weeps. Each tear, 3 at most, strengthens her healing by 20% and her extra DMG to the unholy by 50%. The tears dry once a Basic Attack or Skill succeeds. The unholy aim at her more often, but deal 30% less DMG to her.",
  'Проповедь у пруда': 'Sermon by the Pond',
  'Все союзники восстанавливают 10% макс. HP. Враги, кроме боссов, становятся добрее.':
    'All allies restore 10% of Max HP. Enemies other than bosses grow kinder.',
  Благословить: 'Bless',
  'Попросить взаймы': 'Ask for a Loan',
  'Довольство +1': 'Contentment +1',
  'Слёзы 1': 'Tears 1',
  'Чистота так чистота': 'If It Must Be Clean',
  'Обычная атака снимает с нечисти все усиления.': 'The Basic Attack takes all buffs off unholy enemies.',
  'Чудо с гарантией': 'A Guaranteed Miracle',
  'Павшие возвращаются в бой с 50% HP.': 'Fallen allies return with 50% HP.',
  'Вода и правда святая': 'The Water Really Is Holy',
  'Абсолютная техника снимает с каждого союзника 1 ослабление.': 'The Ultimate removes 1 debuff from every ally.',
  'Утешительный приз': 'Consolation Prize',
  'Сорвавшееся действие восстанавливает 10 энергии.': 'A failed action restores 10 Energy.',
  'Благословение в долг': 'A Blessing on Credit',
  'Навык повышает урон союзника на 15% на 2 хода.': "The Skill raises the ally's DMG by 15% for 2 turns.",
  'Очередь к источнику': 'The Queue at the Spring',
  'Щелчок от богини': 'A Flick From the Goddess',
  'Обычная атака наносит нечисти на 40% больше урона.': 'The Basic Attack deals 40% more DMG to unholy enemies.',
  'Удача извинилась': 'Luck Has Apologised',
  'Долги прощены': 'Debts Forgiven',
  'Абсолютная техника возвращает в бой всех павших.': 'The Ultimate brings all fallen allies back.',
  Зибек: 'Zibek',
  Мокрый: 'Wet',
})
