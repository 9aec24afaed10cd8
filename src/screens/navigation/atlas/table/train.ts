// The train in the atlas.
import { addMeetings } from './atlas.ts'

addMeetings('express', {
  meet_parlor: {
    map: 'express',
    beats: {
      lablun_talk: 'express:w',
      veklaith_talk: 'express:h',
      dashas_talk: 'express:j',
      pc_rewards_talk: 'express:p',
      mid_channel: 'express:t',
    },
  },
  meet_test_car: { map: 'express_lab', beats: { exp_lab_enter: 'express_lab:v' } },
})
