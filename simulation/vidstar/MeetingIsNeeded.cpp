#include "simulation/vidstar/MeetingIsNeeded.h"

#include "data/tables/Friend_data.h"
#include "services/interface/Ui.h"
#include "services/texts/LocaleManager.h"
#include "simulation/vidstar/VidstarController.h"

void TellThatMeetingIsNeeded(const DAO::Friend_data& friendRow) {
    Ui::ShowGenericPopupHomoVidstar(LocaleManager::getLiteral("_no_relation_increase_until_meet_title"),
                                    LocaleManager::getLiteral("_no_relation_increase_until_meet"),
                                    VidstarDAO::GetVidstarController(friendRow.Vidstar).Get());
}
