#include "world/objects/computer/TComputer_AlertSign.h"

#include "data/tables/Video.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/ui/Widget.h"
#include "services/messages/EventMessagingManager.h"
#include "services/messages/Messages.h"
#include "simulation/engine/Engine.h"
#include "simulation/scene/Game.h"
#include "simulation/video/makers/VideoMaker.h"
#include "world/objects/computer/TComputer.h"

COMPONENT(TComputer_AlertSign, animatorBroken, animatorRendering, animatorUploading)

void TComputer_AlertSign::Init(TComputer& computer) {
    parentComputer = computer;
    Show(SignType::None);
    GetObject().SetActive(true);
    heard_.clear();
    heard_.push_back(EventMessagingManager::AddListener<EventVideoStateChanged>(
        [this](const EventVideoStateChanged&) { UpdateSignVisibility(); }));
    heard_.push_back(EventMessagingManager::AddListener<EventOnSceneLoaded>(
        [this](const EventOnSceneLoaded&) { UpdateSignVisibility(); }));
}

void TComputer_AlertSign::OnEnable() {
    UpdateSignVisibility();
}
void TComputer_AlertSign::OnDisable() {
    isDoingchange = false;
}

platform::Ref<platform::Widget> TComputer_AlertSign::Find(SignType sign) const {
    switch (sign) {
        case SignType::Broken:
            return animatorBroken;
        case SignType::rendering:
            return animatorRendering;
        case SignType::Uploading:
            return animatorUploading;
        default:
            return {};
    }
}

void TComputer_AlertSign::Show(SignType sign) {
    currentSign = sign;
    for (const SignType one : {SignType::Broken, SignType::rendering, SignType::Uploading})
        platform::Show(Find(one), one == sign);
    if (const auto shown = Find(sign)) {
        shown->scale = 0;
        shown->ScaleTo(1);
    }
}

static platform::Routine Change(platform::Ref<TComputer_AlertSign> self,
                                TComputer_AlertSign::SignType wanted) {
    self->isDoingchange = true;
    if (const auto leaving = self->Find(self->currentSign)) leaving->ScaleTo(0, .3f, platform::Ease::InQuad);
    co_await platform::RealSeconds(0.5);
    self->Show(wanted);
    self->isDoingchange = false;
    self->UpdateSignVisibility();  // it may have changed again meanwhile
}

void TComputer_AlertSign::UpdateSignVisibility() {
    using enum VideoMaker::EState;
    if (!parentComputer) return;
    if (Game::instance && Game::instance->loaded) {
        lastVideoState = -1;  // without a video, only a broken computer has a sign
        for (const auto& video : Engine::Get()->videoMaker) {
            if (video->data->Id_group_pc != parentComputer->GetGroup()) continue;
            lastVideoState = int(video->status);
            if (video->status == Rendering || video->status == Uploading) break;
        }
    }
    isComputerBroken = parentComputer->IsShowingSmoke();
    const SignType wanted = isComputerBroken                   ? SignType::Broken
                            : lastVideoState == int(Rendering) ? SignType::rendering
                            : lastVideoState == int(Uploading) ? SignType::Uploading
                                                               : SignType::None;
    if (wanted == currentSign || isDoingchange) return;
    if (IsActive())
        StartRoutine(Change(this, wanted));
    else
        Show(wanted);
}
