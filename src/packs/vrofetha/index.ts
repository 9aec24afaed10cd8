// What the battle screen shows of the agency "Vrofetha".
import './link-card.ts'
import './chain/panel.ts'
import './tiboth/overlay.ts'
import './gamagyn/overlay.ts'
import './blainupan/overlay.ts'
import './overlays.en.ts'
import './cone-art.ts'
