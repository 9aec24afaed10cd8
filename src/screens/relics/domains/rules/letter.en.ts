// The English of the conductor's letter about coupons.
import { addEnDict } from '../../../../core/english/record.ts'

// The keys are the title and the four paragraphs of the letter in `quick-runs.ts`, copied
// character for character, so a change to the Russian text has to be made in both places. The
// figures in the text, 10 power and a thousand coupons, are typed by hand and don't follow
// `COUPON_POWER` or `FUELV_MAX`.
addEnDict({
  'Топливные купоны': 'Fuel Vouchers',
  'Хидрескан заметил, что пассажир бьёт одних и тех же врагов по кругу. Хидрескан посылает купоны: с ними материалы выдают сразу, без боя.':
    'Hidreskan has noticed the passenger beating the same enemies round and round. Hidreskan sends vouchers: with them the materials are issued at once, without a fight.',
  'Один купон идёт за каждые 10 энергии. Энергию пассажир всё равно платит: чудес на транспорте не бывает.':
    'One voucher goes with every 10 power. The passenger still pays the power: there are no miracles on public transport.',
  'Чашелист берёт один купон, Паговай три. Гробро и Фахат купонов не принимают, туда только лично.':
    'A Chashelist takes one voucher, a Pagovai three. Grobro and Fahat take none and must be visited in person.',
  'Больше тысячи хранить нельзя. Это топливо, а вагон деревянный.':
    'No more than a thousand may be kept. It is fuel, and the car is wooden.',
})
