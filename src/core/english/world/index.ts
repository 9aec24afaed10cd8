// English of maps, scripts, characters and places.
import './people.ts'
import './rewards.ts'
