#include "world/places/EveningTitle.h"

#include "data/tables/Event.h"
#include "platform/scene/ComponentType.h"
#include "simulation/stories/EventDAO.h"
#include "simulation/stories/Tonight.h"

COMPONENT_FROM(EveningTitle, Sign)

std::string EveningTitle::GetWords() const {
    const DAO::Event* const evening = Tonight::GetEvent();
    return evening ? EventDAO::GetName(*evening) : "";
}
