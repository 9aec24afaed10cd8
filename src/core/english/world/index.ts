// English of maps, scripts, characters and places.
import './missions.ts'
import './names.ts'
import './people.ts'
import './shops.ts'
