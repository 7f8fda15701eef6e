#include "simulation/stories/LifeObjectivesDAO.h"

#include "platform/core/Unbuilt.h"

void LifeObjectivesDAO::Init() {
    UNBUILT;
}
void LifeObjectivesDAO::CheckObjective(std::string_view rel) {
    UNBUILT;
}
void LifeObjectivesDAO::CheckObjective(std::string_view rel, float quant) {
    UNBUILT;
}
void LifeObjectivesDAO::SetValueObjective(std::string_view rel, float quant) {
    UNBUILT;
}
