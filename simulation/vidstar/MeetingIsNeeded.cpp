#include "simulation/vidstar/MeetingIsNeeded.h"

#include "data/tables/Friend_data.h"
#include "services/interface/Ui.h"
#include "services/texts/LocaleManager.h"
#include "simulation/vidstar/VidstarController.h"

void TellThatMeetingIsNeeded(const DAO::Friend_data& friendRow) {
    Ui::Say({.title = LocaleManager::getLiteral("_no_relation_increase_until_meet_title"),
             .text = LocaleManager::getLiteral("_no_relation_increase_until_meet"),
             .face = VidstarDAO::GetVidstarController(friendRow.Vidstar).Get()});
}
