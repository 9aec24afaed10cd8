// English of maps, scripts, characters and places.
import './areas.ts'
import './domains.ts'
import './first-hour.ts'
import './missions.ts'
import './names.ts'
import './people.ts'
import './rumors.ts'
import './shops.ts'
