#include "ui/missions/UIAssignEncargoCollaboratorButton.h"

#include "characters/machine/EPlayerActions.h"
#include "characters/machine/PlayerStateManager.h"
#include "characters/people/collaborators/CommissionVideos.h"
#include "data/tables/Video.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/widgets/ListRow.h"
#include "platform/ui/widgets/Portrait.h"
#include "services/startup/Loader.h"
#include "services/texts/LocaleManager.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/Collaborators.h"
#include "simulation/scene/Game.h"
#include "simulation/stories/Story.h"
#include "simulation/video/makers/VideoMaker.h"
#include "simulation/vidstar/VidstarController.h"
#include "ui/missions/UIAssignEncargo.h"
#include "ui/widgets/Faces.h"

using namespace platform;

COMPONENT(UIAssignEncargoCollaboratorButton, button, avatar)

static bool IsBusy(std::int64_t teammate) {
    const Game::Character body = Game::instance->GetPlayerFromId(teammate);
    if (body && body->currentAction == EPlayerActions::PA_StandAngry) return true;
    const Engine::Video video =
        Loader::IsInHouse() ? Engine::Get()->GetCurrentWorkingVideo(teammate) : nullptr;
    return video && !video->data->Publish_asap &&
           (!VideoMaker::CanCreateNewVideo(video->status) || video->status == VideoMaker::EState::Pending);
}

void UIAssignEncargoCollaboratorButton::Awake() {
    Listen(button->clicked, [this] { parent_->Assign(vidstarId_); });
}

// Names the video that the teammate is making if it is the one that the request asks for.
static std::string WhyBusy(std::int64_t teammate, const Story& request) {
    const Engine::Video video = Engine::Get()->GetCurrentWorkingVideo(teammate);
    const bool isAskedFor = video && request.IsValidVideo(*video) && !video->data->Title.empty();
    return isAskedFor ? video->data->Title : LocaleManager::getLiteral("assign_busy");
}

// Says what the player must buy before the teammate can begin, or that the teammate is free.
static std::string WhatToExpect(const DAO::Story& request) {
    const Refusal missing = CommissionVideos::WhatToBuyFor(request);
    return missing ? missing.Title() : LocaleManager::getLiteral("assign_free");
}

void UIAssignEncargoCollaboratorButton::Init(VidstarController* vidstar, const Story& request,
                                             UIAssignEncargo& parent) {
    GetObject().SetActive(vidstar);
    if (!vidstar) return;
    parent_ = &parent;
    vidstarId_ = vidstar->GetID();
    const bool isAway = Engine::Get()->collaborators->IsOnVacation(vidstarId_), isBusy = IsBusy(vidstarId_);
    button->title = vidstar->name();
    button->text = isAway   ? LocaleManager::getLiteral("assign_on_vacation")
                   : isBusy ? WhyBusy(vidstarId_, request)
                            : WhatToExpect(*request.data);
    button->interactable = !isAway && !isBusy;
    ShowFace(*avatar, vidstar);
}
