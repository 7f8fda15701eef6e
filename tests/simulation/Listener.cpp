#include "tests/simulation/Listener.h"

#include <doctest/doctest.h>

#include <algorithm>

#include "characters/machine/PlayerStateManager.h"
#include "characters/people/behaviours/AI_Talk.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/Canvas.h"
#include "platform/ui/Control.h"
#include "platform/ui/Focus.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Label.h"
#include "services/interface/Ui.h"
#include "services/texts/LocaleManager.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/scene/Game.h"
#include "simulation/vidstar/VidstarController.h"
#include "tests/simulation/LivingHouse.h"
#include "ui/framework/UIController.h"

using namespace platform;

void Listener::Listen() {
    constexpr float beat = .25f;
    constexpr int longPause = 8;  // in beats; the next popup comes after a short pause
    for (int quiet = 0, beats = 0; quiet < longPause; ++quiet) {
        REQUIRE(++beats < 600);
        house.LiveSeconds(beat);
        if (!Game::instance || Game::instance->loading) return;
        if (UIController::instance->IsTherePopupVisible()) {
            for (const Label* label :
                 UIController::instance->canvasPopups->GetObject().FindComponents<Label>())
                if (label->GetObject().IsActive()) heard.push_back(label->text.Get());
            const std::vector<Control*> answers = Focus::Controls();
            if (!answers.empty()) (saysYes ? answers.back() : answers.front())->Click();
            quiet = 0;
        } else if (Ui::IsScreenActive(EPopup::Closet)) {
            // Leave for the event in the clothes that are worn, because visitors come only after it.
            if (const std::vector<Control*> answers = Focus::Controls(); !answers.empty())
                answers.back()->Click();
        } else if (const VidstarController* visitor = house.engine().narrativa->GetWaitingVisitor()) {
            const Game::Character body = Game::instance->GetPlayerInSceneWithId(visitor->GetID());
            if (auto* const talk = body ? dynamic_cast<AI_Talk*>(body->currentAI.Get()) : nullptr)
                talk->StartTalk();
            quiet = 0;
        } else if (house.engine().narrativa->IsVisitorComing()) {
            quiet = 0;
        }
    }
}

// Looks for the text's longest part without a [label], because labels are replaced by names and numbers.
bool Listener::HasHeard(std::string_view textKey) const {
    const std::string text = LocaleManager::getLiteral(textKey);
    std::string longest;
    for (std::size_t from = 0; from < text.size();) {
        const std::size_t to = std::min(text.find('[', from), text.size());
        if (to - from > longest.size()) longest = text.substr(from, to - from);
        from = std::min(text.find(']', to), text.size()) + 1;
    }
    return std::ranges::any_of(heard,
                               [&](const std::string& said) { return said.find(longest) != said.npos; });
}
