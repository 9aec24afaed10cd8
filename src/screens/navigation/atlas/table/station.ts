// The station in the atlas.
import { ATLAS, addMeetings, addMissions } from './atlas.ts'

addMissions({
  tb_chaos: {
    thumb: { cine: 'c_skofy' },
    beats: {
      opening: 'vo_base:v',
      vo_first: 'vo_base:t',
      vo_hall: 'vo_base:g',
      vo_route: 'vo_base:r',
      vo_room: 'vo_base:m',
      vo_lamp_back: 'vo_base:m',
      vo_hack: 'vo_base:h',
      vo_curio: 'vo_base:z',
      vo_core: 'vo_base:x',
    },
  },
  tb_storm: {
    thumb: { cine: 'c_wake' },
    beats: { vo_wake: 'vo_storage:s', vo_cargo: 'vo_storage:t', vo_lift: 'vo_storage:l', vo_peretrain: 'vo_storage:p' },
  },
  tb_moment: { beats: { vo_fogor: 'vo_control:f', vo_moment: 'vo_control:s' } },
  tb_shadows: {
    thumb: { cine: 'c_doom' },
    beats: {
      vo_supply_in: 'vo_supply:t',
      vo_power_on: 'vo_supply:l',
      vo_doom: 'vo_supply:x',
      vo_seat: 'vo_supply:x',
      exp_first: 'express:v',
    },
  },
  quov_beta: { beats: { vo_test: 'vo_office:h', quov_beta_report: 'vo_office:h' } },
  rotodram_star: {
    waits: false,
    beats: {
      rotodram_star_talk: 'vo_office:h',
      rotodram_star_cake: 'vo_supply:q',
      rotodram_star_door: 'vo_storage2:z',
      rotodram_star_after: 'vo_storage2:z',
    },
  },
  st_rift: {
    after: 'tb_shadows',
    beats: {
      st_rift_call: 'vo_storage2:v',
      st_rift_talk: 'vo_storage2:r',
      st_rift_parcel: 'vo_storage2:m',
      'st_rift_talk:2': 'vo_storage2:r',
    },
  },
  s6_vessel: {
    after: 'tb_shadows',
    still: 'vault',
    beats: {
      s6_vessel_thanks: 'vo_control:v',
      s6_vessel_supper: 'vo_supply:q',
      s6_vessel_shelf: 'vo_storage:b',
      s6_vessel_case: 'vo_office:p',
      s6_vessel_wait: 'vo_control:s',
    },
  },
  st_allclear: {
    after: 'tb_shadows',
    beats: {
      st_allclear_call: 'vo_control:v',
      st_allclear_ask: 'vo_control:b',
      st_allclear_voice: 'vo_supply:y',
      st_allclear_mic: 'vo_control:s',
    },
  },
})

addMeetings('kaiskyn', {
  meet_base: { map: 'vo_base', after: 'tb_chaos', beats: { vo_vessel: 'vo_base:y' } },
  meet_control: { map: 'vo_control', after: 'tb_moment', beats: { vo_plan_back: 'vo_control:b' } },
})

ATLAS.BRANCH.vo_lamp_back = 'vo_room'
