#include "simulation/shops/fashion/CatwalkPlan.h"

#include "data/DAOExcel.h"
#include "data/tables/Event.h"
#include "data/tables/Game_balance_narrativa.h"
#include "data/tables/Moda_catwalk_data.h"
#include "platform/core/Text.h"
#include "services/interface/Tutorial.h"
#include "simulation/engine/Engine.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/stories/EventDAO.h"
#include "simulation/stories/Events.h"
#include "simulation/stories/OwnEvening.h"

using DAO::DAOExcel;

std::int64_t CatwalkPlan::ScoreToBeat() const {
    const Narrativa& story = *Engine::Get()->narrativa;
    const auto& balance = *DAOExcel::Game_balance_narrativa;
    const std::int64_t kind = ModaCatwalkDAO::Catwalk_EventData_Id + std::int64_t(show);
    if (story.IsInCasa5PasarelaCreationStep() && kind == balance.Casa5_PasarelaId->Value)
        return balance.Casa5_PasarelaScoreToBeat->Value;
    if (story.IsInCasa6PasarelaCreationStep() && kind == balance.Casa6_PasarelaId->Value)
        return balance.Casa6_PasarelaScoreToBeat->Value;
    return 0;
}

std::int64_t CatwalkPlan::Cost() const {
    if (Tutorial::IsRunning()) return 0;
    return ModaCatwalkDAO::GetCatwalkPrice(showKey, difficulty) +
           (isRecorded ? ModaCatwalkDAO::RecordVideoPrice(int(show)) : 0);
}

bool CatwalkPlan::Book() const {
    Engine& engine = *Engine::Get();
    const std::int64_t cost = Cost();
    if (!engine.SpendMoney(float(cost))) return false;

    DAO::Event& event = *DAOExcel::Event->New();
    event.Id_event = ModaCatwalkDAO::Catwalk_EventData_Id + std::int64_t(show);
    event.Day = EventDAO::AtItsHour(EventDAO::GetType(event), float(day));
    event.Name = ModaCatwalkDAO::GetShowNameLiteral(showKey);
    event.Friends_ids = "x_x_x";
    event.Payed = 1;
    event.Id_savegame = Engine::GetSavegame();
    event.Param1 = ModaCatwalkDAO::CreateCatwalkData(event, showKey, brand, false, models, isRecorded,
                                                     difficulty, ScoreToBeat());
    event.Save();
    ModaCatwalkDAO::GetCatwalkById(event.Param1)->Price_paid = cost;

    OwnEvening::NoteInAgenda(event, engine.current_day + ModaCatwalkDAO::CatwalkFrequency,
                             "_ui_moda_catwalk_available");
    engine.events->SyncEvents();
    return true;
}

void CatwalkPlan::Confirm(DAO::Moda_catwalk_data& offered) const {
    DAO::Event& event = *EventDAO::GetEventByParam1(offered.Id);
    if (!event.Payed) event.Cost = 0;  // the player takes part as the designer, without a ticket
    event.Payed = event.Read = 1;
    event.Save();
    Engine::Get()->events->SyncEvents();
    ModaCatwalkDAO::UpdateCatwalkData(offered, showKey, offered.Brand_id, int(offered.Models_amount),
                                      isRecorded, difficulty);
}
