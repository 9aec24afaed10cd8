// The room's tab on the events screen.
import { t } from '../../../../../core/language.ts'
import { EVENT_TABS } from '../../../../phone/events/tabs.ts'
import { roomStars } from '../../rules/furnishing.ts'
import { roomOpen } from '../../rules/progress.ts'
import { roomSeen } from '../../rules/record.ts'
import { ROOM_REWARDS } from '../../tables/index.ts'
import { ALL_STARS, cyclic, EVENT_ID, upDown } from '../parts.ts'
import { cosmicHomePick } from './page.ts'

/** The star milestones and the two buttons. */
const ENTRIES = ROOM_REWARDS.stars.length + 2

EVENT_TABS.push({
  id: EVENT_ID,
  title: 'Космический дом',
  icon: EVENT_ID,
  page: 'cosmicHomePage',
  still: true,
  hints: [['↑↓', 'Выбор']],
  done({ state }) {
    const { starGot, logGot, charGot } = roomSeen(state)
    return (
      !!charGot &&
      ROOM_REWARDS.stars.every(({ stars }) => starGot.includes(stars)) &&
      ROOM_REWARDS.logs.every(({ count }) => logGot.includes(count))
    )
  },
  sub: (game) => (roomOpen(game) ? `${t('Звёзд: ', 'Stars: ')}${roomStars(game)}/${ALL_STARS}★` : 'Ранний доступ'),
  key(ui, scr, key) {
    if (key === 'ok') cosmicHomePick(ui, scr, scr.pick)
    else if (upDown(key)) scr.select(cyclic(scr.pick + upDown(key), ENTRIES))
  },
})
