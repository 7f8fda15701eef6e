#include "ui/fashion/shows/UIModaSeasonsTutorial.h"

#include "data/tables/Player_dataQueries.h"
#include "platform/scene/ComponentType.h"
#include "services/startup/Loader.h"
#include "ui/framework/UIController.h"

COMPONENT_FROM(UIModaSeasonsTutorial, UIWindowScreen)

static constexpr std::string_view isExplaining = "explains_seasons";  // name of a number in the save

void UIModaSeasonsTutorial::Explain() {
    DAO::SaveNumber(isExplaining, 1);
    UIController::instance->ShowScreen(EPopup::ModaSeasonsTutorial);
}

void UIModaSeasonsTutorial::ExplainAgain() {
    if (DAO::SavedNumber(isExplaining) == 1 && Loader::IsInHouse()) Explain();
}

// Closes this screen and opens the one about the current season. The clock stays stopped.
void UIModaSeasonsTutorial::Out(delegate_OutFinished callback) {
    const bool wasShown = IsShown();
    UnhurriedScreen::Out({});
    if (callback) callback();
    if (!wasShown) return;
    DAO::SaveNumber(isExplaining, 0);
    UIController::instance->ShowScreen(EPopup::ModaEndOfSeason);
}
