// The English of zibek.ts, and of this hero's traces and rules.
import { addEnDict } from '../../english/record.ts'

addEnDict({
  'Божий щелчок': 'Divine Flick',
  'Урон 100%, нечисти 150%. С нечисти снимает 1 усиление.': '100% DMG, 150% to the unholy. Removes 1 buff from the unholy.',
  'Чудо было!': 'It Was a Miracle!',
  'Лечит союзника на 12% макс. HP +20 HP и снимает 1 ослабление. Павшего возвращает в бой с 25% HP за 2 очка навыка.':
    'Heals an ally by 12% of Max HP +20 HP and removes 1 debuff. Brings back a fallen one with 25% HP for 2 Skill Points.',
  'Святой источник': 'Holy Spring',
  'Лечит всех союзников на 8% макс. HP +14 HP. Урон 130% всем врагам, нечисти 310%. Враги мокнут: лёд их заморозит.':
    'Heals all allies by 8% of Max HP +14 HP. 130% DMG to all enemies, 310% to the unholy. Enemies get wet: Ice will freeze them.',
  'Обычная атака и навык Зибек с шансом 20% срываются: удар слабее, а она плачет. Слёзы, не больше 3, усиливают её следующее лечение и урон по нечисти.':
    "Zibek's Basic Attack and Skill fail with a 20% chance: the blow is weaker, and she weeps. Tears, at most 3, boost her next healing and her DMG to the unholy.",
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
