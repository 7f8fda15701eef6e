#include "ui/tutorial/TutorialStep.h"

#include <algorithm>

#include "characters/machine/PlayerStateManager.h"
#include "platform/core/Log.h"
#include "platform/core/Time.h"
#include "services/interface/Ui.h"
#include "simulation/engine/Engine.h"
#include "ui/hud/HudRules.h"
#include "ui/tutorial/TutorialManager.h"
#include "ui/tutorial/UITutorial.h"

void TutorialStep::AddObjective(TutorialObjective objective) {
    if (Holds(objective.id))
        return platform::LogError("The tutorial's step \"", literal, "\" waits twice for ",
                                  platform::NameOf(objective.id));
    miniObjectives.push_back(std::move(objective));
}

bool TutorialStep::Holds(EObjective objective) const {
    return std::ranges::find(miniObjectives, objective, &TutorialObjective::id) != miniObjectives.end();
}

const TutorialObjective* TutorialStep::FirstOpen() const {
    const auto open = std::ranges::find(miniObjectives, false, &TutorialObjective::completed);
    return open == miniObjectives.end() ? nullptr : &*open;
}

bool TutorialStep::Complete(EObjective objective) {
    if (miniObjectives.empty()) return false;  // a popup ends when its button is pressed
    if (objective == wayOut && wayOut != EObjective::None) return true;
    const auto done = std::ranges::find(miniObjectives, objective, &TutorialObjective::id);
    if (done != miniObjectives.end() && !std::exchange(done->completed, true)) {
        UITutorial::Get()->CompleteObjective(objective);
        UITutorial::Get()->HideHint();
        Engine::Get()->tutorial->UpdateReferencesState();
    }
    return !FirstOpen();
}

void TutorialStep::FireCallback() {
    if (!std::exchange(_is_callbackCalled, true) && callback) callback();
}

void TutorialStep::ShowHint() const {
    if (const TutorialObjective* open = FirstOpen()) UITutorial::Get()->ShowHint(open->hintLiteral);
}

void TutorialStep::Activate() {
    Engine::Get()->tutorial->UpdateReferencesState();
    UITutorial::Get()->InitObjectives(id - 1, miniObjectives);
    UITutorial::Get()->HideHint();
}

void TutorialTooltip::Activate() {
    TutorialStep::Activate();
    const std::string words = Wording();
    const bool isSilent = wording && words.empty();
    UITutorial::Get()->ShowTooltip(id - 1, isSilent ? "" : literalTitle, words, labels);
}

void TutorialTooltip::SpeaksOf(EPopup page) {
    // Seconds that the text waits after the page has opened, because it could cover things that still appear
    // there, such as the cards that are dealt for a recording.
    constexpr double fills = 1.2;
    wording = [this, page, closed = -fills]() mutable {
        const PlayerStateManager* const player = HudRules::Player();
        const bool isOnTheWay = player && player->currentOrder != EOrderActions::OA_None;
        if (!Ui::IsScreenActive(page)) closed = platform::Time::RealNow();
        return isOnTheWay && platform::Time::RealNow() < closed + fills ? std::string() : literal;
    };
}

void TutorialPopup::Activate() {
    TutorialStep::Activate();
    UITutorial::Get()->ShowPopup(literalTitle, literal, [this] { FireCallback(); }, delay);
}
