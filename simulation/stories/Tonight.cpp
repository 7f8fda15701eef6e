#include "simulation/stories/Tonight.h"

#include "data/DAOExcel.h"
#include "data/tables/Event.h"
#include "data/tables/Event_data.h"
#include "data/tables/Moda_event_data.h"
#include "simulation/engine/Engine.h"
#include "simulation/scene/Game.h"
#include "simulation/stories/EventController.h"
#include "simulation/stories/EventDAO.h"

const DAO::Event* Tonight::GetEvent() {
    // While a scene opens, the running game waits in `currentEngine`.
    const Engine* const engine = Game::currentEngine ? Game::currentEngine.get() : Engine::Get().Get();
    if (!engine) return nullptr;
    return engine->eventController->GetEvent();
}

std::string Tonight::GetKind() {
    const DAO::Event* const event = GetEvent();
    const auto kind = event ? EventDAO::GetEventData(event->Id_event) : nullptr;
    if (!kind) return "";
    const auto photoDay = EventDAO::EType(kind->Type) == EventDAO::EType::ModaStudio
                              ? DAO::DAOExcel::Moda_event_data->getByid(event->Param1)
                              : nullptr;
    return photoDay ? photoDay->Key : kind->Name_literal;
}
