// What the skill screens show.
import '../../../shell/widgets/ability-rows.ts'
import './view/card-rows.ts'
import './view/card.ts'
import './view/wheel.ts'
import './view/view.ts'
