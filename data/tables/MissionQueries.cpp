/*
 * Tells how much a mission or one step of a dream demands, from the saved row or the design
 * tables.
 */
#include "data/tables/MissionQueries.h"

#include "data/DAOExcel.h"
#include "data/tables/Mission.h"
#include "data/tables/Mission_data.h"
#include "data/tables/Mission_life_data.h"

namespace DAO {

std::int64_t TargetOf(const Mission& mission) {
    // A milestone of the mission itself goes before the design's minimum; 0 means it has none.
    if (mission.Milestone) return mission.Milestone;
    const Link<const Mission_data> design = DAOExcel::Mission_data->getByid(mission.Id_mission);
    return design ? design->Value_min : 0;
}

std::int64_t StepOf(const Mission_life_data& dream, int step) {
    using Dream = Mission_life_data;
    // Member pointers make the numbered columns an array: step 0 reads Obj_1 and step 14 reads
    // Obj_15. A negative step gives 1, too.
    static constexpr std::int64_t Dream::* steps[stepsOfADream] = {
        &Dream::Obj_1,  &Dream::Obj_2,  &Dream::Obj_3,  &Dream::Obj_4,  &Dream::Obj_5,
        &Dream::Obj_6,  &Dream::Obj_7,  &Dream::Obj_8,  &Dream::Obj_9,  &Dream::Obj_10,
        &Dream::Obj_11, &Dream::Obj_12, &Dream::Obj_13, &Dream::Obj_14, &Dream::Obj_15};
    return step >= 0 && step < stepsOfADream ? dream.*steps[step] : 1;
}

}  // namespace DAO
