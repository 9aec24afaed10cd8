// The star skiffs: one list of landings for all quays.
import type { MarkOf } from '../../map-def.ts'

export const skiffs: MarkOf<'exit'> = {
  type: 'exit',
  skiff: true,
  label: 'Звёздный ялик',
  lift: [
    ['lf_cloud', 's'],
    ['lf_haven', 's', 'lf_cloud_in', 'На ярмарку пускают тех, кого вписали в гавани.'],
    ['lf_navalia', 's', 'lf_q4_done', 'Верфь закрыта: там ищут, кто летал без прав.'],
    ['lf_divination', 's', 'lf_haven_talk', 'Диспетчер смотрит в талон: вас ждут не сегодня.'],
    ['lf_sanctum', 's', 'lf_q4_done', 'В Нефритовом ряду играют. До конца партии причал занят.'],
    ['lf_astrum', 's', 'lf_sanctum_in', 'Обсерватория принимает только с пропуском из архива.'],
    ['lf_artisan', 's', 'lf_sanctum_in', 'Комиссия по ремёслам просит не мешать. Просьба заверена печатью.'],
    ['lf_alchemy', 's', 'lf_q6_done', 'Над Комиссией по алхимии дым. Ялики ждут, какого он будет цвета.'],
  ],
}
