#include "ui/missions/UIAssignEncargo.h"

#include <utility>

#include "characters/content/video/VideoOrder.h"
#include "data/tables/Story.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/widgets/Button.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/Collaborators.h"
#include "simulation/stories/Story.h"
#include "simulation/stories/StoryDAO.h"
#include "simulation/video/VideoKinds.h"
#include "ui/input/GamepadGUIController.h"
#include "ui/missions/UIAssignEncargoCollaboratorButton.h"

using namespace platform;

COMPONENT(UIAssignEncargo, collaboratorButtons, closeButton)

bool UIAssignEncargo::CanBeAssigned(const DAO::Story& row) {
    const VideoKind& kind = KindOf(VideoType(row.Param2));
    return StoryDAO::AsksForVideo(row) && !kind.isForTwo && !kind.isFilmedLive &&
           Engine::Get()->collaborators->Number() > 1;
}

void UIAssignEncargo::Fill(Story& story, OnCollaboratorAssgined callback, std::function<void()> goBack) {
    storyToAssign = &story;
    callback_ = std::move(callback);
    goBack_ = std::move(goBack);
    GetObject().SetActive(true);
    const auto& team = Engine::Get()->collaborators->collaborators;  // the first one is the player
    for (std::size_t i = 0; i < collaboratorButtons.size(); ++i)
        collaboratorButtons[i]->Init(i + 1 < team.size() ? team[i + 1].Get() : nullptr, story, *this);
}

void UIAssignEncargo::Assign(std::int64_t vidstarId) {
    VideoOrder::AskDespiteStrikes(vidstarId, [self = Ref(this), vidstarId] {
        if (self) self->HandOver(vidstarId);
    });
}

void UIAssignEncargo::HandOver(std::int64_t vidstarId) {
    const Ref<Story> story = std::exchange(storyToAssign, nullptr);
    Close();
    if (!story || !story->data) return;
    story->AssignStory(vidstarId);
    if (!story->active) story->AcceptStory();
    if (callback_) callback_(vidstarId);
}

void UIAssignEncargo::Close() {
    GetObject().SetActive(false);
}

void UIAssignEncargo::OnCloseButton() {
    Close();
    if (goBack_) goBack_();
}

void UIAssignEncargo::OnEnable() {
    ListenWhileEnabled(closeButton->clicked, [this] { OnCloseButton(); });
    GamepadGUIController::Open(*this, [this] { OnCloseButton(); });
}

void UIAssignEncargo::OnDisable() {
    GamepadGUIController::Close(*this);
}
