// The train in the atlas.
import { addMeetings, addMissions } from './atlas.ts'

addMeetings('express', {
  meet_parlor: {
    map: 'express',
    beats: {
      lablun_talk: 'express:w',
      veklaith_talk: 'express:h',
      dashas_talk: 'express:j',
      exp_broadcast: 'express:t',
      mid_channel: 'express:t',
    },
  },
  meet_test_car: { map: 'express_lab', beats: { exp_lab_enter: 'express_lab:v' } },
})

addMissions({
  pc_rewards: { beats: { pc_rewards_talk: 'express:p' } },
  pc_disc: {
    after: 'pc_rewards',
    still: 'workshop',
    beats: { pc_disc_phono: 'express:g', pc_disc_brokefas: 'j_workshop:k', pc_disc_play: 'express:g' },
  },
  pc_guests: {
    after: 'pc_rewards',
    still: 'rearwindow',
    beats: { pc_guests_book: 'express:r', pc_guests_find: 'express_cabin:s', pc_guests_sign: 'express:r' },
  },
  pc_cabins: {
    after: 'pc_rewards',
    still: 'platform',
    beats: {
      pc_cabins_start: 'express:p',
      pc_cabins_quainyk: 'express:q',
      pc_cabins_lablun: 'express:w',
      pc_cabins_done: 'express:p',
    },
  },
  vusk_lights: {
    still: 'delot',
    beats: { vusk_hidreskan: 'express:p', vusk_mirror: 'express:m', vusk_back: 'express:m', vusk_tell: 'express:w' },
  },
})
