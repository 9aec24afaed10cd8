// The squad exchange in the atlas.
import { addMissions } from './atlas.ts'

// no English: a scene's place is the letter that marks it on its map.
addMissions({
  ks_q1: { beats: { ks_signal_talk: 'express:p' } },
  ks_q2: { thumb: { cine: 'c_ks_land' }, beats: { ks_landing: 'ax_meadow:a' } },
  ks_q3: { beats: { ks_guild_enter: 'ax_guild:x' } },
  ks_q4: { beats: { ks_dinner_deal: 'ax_guild:к' } },
  ks_q5: { beats: { ks_job_one: 'ax_estate:к', ks_job_two: 'ax_forest:к', ks_job_three: 'ax_lovraim:v' } },
  ks_qa: { after: 'ks_q5', beats: { ks_tadpole: 'ax_meadow:т' } },
  ks_qb: { after: 'ks_q5', thumb: { cine: 'c_ks_blast' }, beats: { ks_chant: 'ax_fort:h' } },
  ks_qc: { after: 'ks_q5', beats: { ks_cage: 'ax_lake:k' } },
  ks_q6: { after: 'ks_q5', beats: { ks_siege: 'ax_gate:x' } },
  ks_q7: { beats: { ks_farewell: 'ax_meadow:a' } },
})
