// What the skill screens show.
import '../../../shell/widgets/ability-rows.ts'
import './view/view.ts'
