#include "world/objects/furniture/TWhiteBoard.h"

#include "platform/scene/ComponentType.h"
#include "services/interface/Ui.h"
#include "services/messages/EventMessagingManager.h"
#include "services/messages/Messages.h"
#include "simulation/engine/Engine.h"
#include "simulation/stories/StoryFactory.h"

COMPONENT_FROM(TWhiteBoard, TActionObject, alert_new_story, papersParent)

void TWhiteBoard::Start() {
    TActionObject::Start();
    if (alert_new_story) alert_new_story->SetActive(false);
    if (!papersParent) return;
    for (const auto& paper : papersParent->GetChildren()) {
        papersFromBoard.push_back(paper.get());
        paper->SetActive(false);
    }
}

void TWhiteBoard::OnEnable() {
    const auto listen = [this]<class Kind>(const Kind*) {
        ListenWhileEnabled(Message<Kind>(), [this](const Kind&) { UpdateNetworkStories(); });
    };
    listen((const EventNetworkStory*)nullptr);
    listen((const EventStoryRefresh*)nullptr);
    listen((const EventUpdateNewNetwork*)nullptr);
    listen((const EventOnSceneLoaded*)nullptr);
}

std::vector<MenuData> TWhiteBoard::Offer() {
    if (!IsPlayerFree()) return {};
    return {Option("_contextual_network_encargos", 1)};
}
void TWhiteBoard::OnActionClicked(int action) {
    NotClickedObject();
    if (action != 1) return;
    if (alert_new_story) alert_new_story->SetActive(false);
    Ui::ShowScreen(EPopup::EncargosNetwork);
}

void TWhiteBoard::UpdateNetworkStories() {
    if (papersFromBoard.empty() || !Engine::Get()) return;
    const int pending = Engine::Get()->storyFactory->GetPendingNetworkStoriesCount();
    if (pending > lastPendingStoriesNum && alert_new_story) {
        alert_new_story->SetActive(true);
        StartRoutine([](Node alert) -> platform::Routine {
            co_await platform::RealSeconds(10);
            if (alert) alert->SetActive(false);
        }(alert_new_story));
    }
    lastPendingStoriesNum = pending;
    for (std::size_t i = 0; i < papersFromBoard.size(); ++i)
        if (papersFromBoard[i]) papersFromBoard[i]->SetActive(int(i) < pending);
}
