// The snow planet in the atlas.
import { addMeetings, addMissions } from './atlas.ts'

addMissions({
  tb_icy: { thumb: { cine: 'c_queklim' }, beats: { exp_depart: 'express:q', j_land: 'j_plains:s' } },
  tb_travelers: {
    thumb: { cine: 'c_wall' },
    beats: {
      j_calyx: 'j_plains:t',
      j_drift: 'j_plains:q',
      j_guards: 'j_plains:u',
      j_captain: 'j_plains:u',
      j_wall: 'j_plains:u',
    },
  },
  tb_night: {
    thumb: { cine: 'c_fort' },
    beats: { j_gate: 'j_mabreska:v', j_audience: 'j_fort:u', j_calendar: 'j_mabreska:z', j_night: 'j_hotel:n' },
  },
  tb_run: { thumb: { cine: 'c_alley' }, beats: { j_back: 'j_backwater:v', j_pump: 'j_backwater:n', j_alley: 'j_backwater:u' } },
  tb_hide: { beats: { u_wake: 'u_clinic:@', u_hook: 'u_gumbrel:h', u_ring: 'u_club:t' } },
  tb_rule8: { beats: { u_moles: 'u_gumbrel:h' } },
  tb_blade: { thumb: { cine: 'c_blade' }, beats: { u_trial: 'u_gumbrel:q' } },
  tb_abyss: { thumb: { cine: 'c_rifle' }, beats: { u_lift: 'u_mine:V', u_stand: 'u_mine:Z' } },
  tb_sunset: { still: 'grandhotel', beats: { u_roof: 'u_grandhotel:g' } },
  tb_avalanche: { beats: { u_kemrith: 'u_rivet:v', u_barrel: 'u_rivet:Z', u_rivet_in: 'u_rivet2:v' } },
  tb_rust: { still: 'clinic', beats: { u_rust: 'u_clinic:V' } },
  tb_rot: { thumb: { cine: 'c_repair' }, beats: { u_robots: 'u_settle:v', u_door: 'u_settle1:u' } },
  tb_farewell: { still: 'dromkalit', beats: { j_return: 'u_clinic:n' } },
  tb_purge: { still: 'workshop', beats: { j_brokefas: 'j_workshop:k', j_concert: 'j_workshop:m' } },
  tb_idol: { beats: { j_voskel: 'j_restricted:w', j_trovald: 'j_restricted:k', j_bear: 'j_restricted:w' } },
  tb_guard: { beats: { j_order: 'j_restricted:u', j_shield: 'j_restricted:u' } },
  tb_ranks: { still: 'snowgate', beats: { j_muster: 'j_restricted:i', j_ranks: 'j_restricted:i' } },
  tb_stars: {
    beats: {
      j_first_evening: 'j_fissures:t',
      j_easthook: 'j_fissures:m',
      j_southfork: 'j_fissures:n',
      j_window: 'j_fissures:u',
      j_evenings: 'j_fissures:u',
    },
  },
  tb_past: {
    thumb: { cine: 'c_stoker' },
    beats: { j_keeper: 'j_bloreho:u', j_stoker_wakes: 'j_bloreho:s', j_summit: 'j_bloreho:s' },
  },
  tb_return: {
    thumb: { cine: 'c_poker' },
    beats: {
      j_memory1: 'j_pathspace:k',
      j_memory2: 'j_pathspace:l',
      j_memory3: 'j_pathspace:m',
      j_poker: 'j_pathspace:n',
      j_xevora: 'j_pathspace:n',
      j_sisters: 'j_bloreho:s',
      j_today: 'j_bloreho:s',
    },
  },
  tb_swamp: { still: 'flood', beats: { u_flood: 'u_clinic:n', u_dry_fire: 'u_gumbrel:m', u_swamp: 'j_cable:n' } },
  tb_time: {
    still: 'fort',
    beats: { j_offices: 'j_fort:l', j_cert1: 'j_mabreska:j', j_cert2: 'j_mabreska:!', j_cert3: 'j_fort:p', j_stamp: 'j_fort:l' },
  },
  tb_galaxy: { still: 'monument', beats: { j_photo: 'j_mabreska:o' } },
  tb_fm0: { beats: { exp_return_time: 'express:p', j_tuesday: 'j_mabreska:u' } },
  tb_fm1: { beats: { u_sacks: 'u_mine:u', u_buyer: 'u_mine:u' } },
  tb_fm2: { beats: { j_last_rivet: 'j_pillars:t', j_stoker: 'j_pillars:t' } },
  un_magic: {
    after: 'tb_hide',
    beats: {
      un_magic_call: 'u_gumbrel:z',
      un_magic_show: 'u_gumbrel:f',
      un_magic_fight: 'u_gumbrel:f',
      un_magic_box: 'u_gumbrel:f',
      un_magic_after: 'u_gumbrel:j',
    },
  },
  un_carts: {
    after: 'tb_abyss',
    beats: { un_carts_call: 'u_mine:c', un_carts_first: 'u_mine:c', un_carts_second: 'u_mine:c', un_carts_third: 'u_mine:c' },
  },
  ri_screen: {
    after: 'tb_rust',
    still: 'orphan',
    beats: {
      ri_screen_call: 'u_rivet:U',
      ri_screen_watch: 'u_rivet2:t',
      ri_screen_door: 'u_rivet:J',
      ri_screen_parcel: 'j_mabreska:q',
    },
  },
  pz_cook: { after: 'tb_rot', beats: { pz_cook_call: 'u_pazuren:v', pz_cook_salt: 'u_pazuren:k', pz_cook_taste: 'u_pazuren:k' } },
  mu_first: {
    after: 'tb_purge',
    beats: {
      mu_first_ask: 'j_museum:d',
      j_amber1: 'j_museum:e',
      j_amber2: 'j_museum:f',
      j_amber3: 'j_museum:g',
      mu_first_tour: 'j_museum:d',
    },
  },
  j_suitcase: { after: 'tb_farewell', beats: { j_jam: 'j_mabreska:<' } },
  bf_patch: {
    after: 'tb_travelers',
    beats: { bf_patch_ask: 'j_plains:b', bf_stake3: 'j_pregulast:z', bf_patch_end: 'j_plains:b', bf_carter: 'j_plains:b' },
  },
  hook_foreman: {
    after: 'tb_return',
    still: 'mine',
    beats: {
      hf_talk: 'u_gumbrel:j',
      hf_mine: 'u_camp:z',
      hf_verdict: 'u_camp:h',
      u_thief: 'u_camp:s',
      hf_blosakai: 'u_clinic:g',
    },
  },
  hook_treasure: {
    still: 'rivet',
    beats: {
      ht_talk: 'u_gumbrel:h',
      u_dig_tofex: 'u_rivet:m',
      u_dig_hook: 'u_rivet:j',
      u_dig_orphan: 'u_rivet2:o',
      u_dig_capsule: 'u_rivet:p',
      u_dig_bear: 'u_rivet:q',
      ht_clinic: 'u_clinic:n',
      ht_find: 'u_gumbrel:y',
    },
  },
  hook_gift: {
    beats: {
      hg_talk: 'u_gumbrel:r',
      hg_tell: 'u_gumbrel:h',
      hg_bid: 'u_camp:p',
      hg_miner: 'u_camp:q',
      u_suspect: 'u_gumbrel:x',
      hg_return: 'u_camp:r',
      hg_party: 'u_gumbrel:h',
    },
  },
})

addMeetings('queklim', {
  meet_plains: { map: 'j_plains', after: 'tb_travelers', beats: { j_baifam_first: 'j_plains:b' } },
})
