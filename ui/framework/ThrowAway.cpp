#include "ui/framework/ThrowAway.h"

#include "services/interface/Ui.h"
#include "services/texts/LocaleManager.h"
#include "ui/framework/UIGenericScreen.h"

void AskToThrowAway(UIGenericScreen& screen, std::string_view question, const std::string& name,
                    std::function<void()> throwAway) {
    if (!screen.IsShown()) return;
    Ui::AskBeforeLoss(LocaleManager::getLiteral(question, "name", name),
                      LocaleManager::getLiteral("_throw_away"), LocaleManager::getLiteral("_keep_it"),
                      [shown = platform::Ref(&screen), throwAway = std::move(throwAway)](bool accepted) {
                          if (accepted && shown && shown->IsShown()) throwAway();
                      });
}
