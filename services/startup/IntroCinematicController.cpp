#include "services/startup/IntroCinematicController.h"

#include "platform/film/Film.h"
#include "platform/render/Camera.h"
#include "platform/resources/Resources.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/Control.h"
#include "services/sound/SoundManager.h"
#include "services/startup/Loader.h"
#include "ui/framework/UILoading.h"
#include "ui/input/GameCursor.h"
#include "ui/input/InputEventManager.h"

using namespace platform;

COMPONENT(IntroCinematicController, cam, canvas, skipButton, skipHint)

void IntroCinematicController::Start() {
    UILoading::instance().SetPercent(1);
    if (!Resources::Exists("films/intro", {".film"})) return OnAnimationFinished();
    videoImage = Film::Play("intro");
    ended_ = videoImage->finished.Subscribe([this] { OnEndReached(); });
    SoundManager::setCurrentMusic("intro_cinematic");
    GameCursor::instance().HideCursor();
    UILoading::instance().HideLoading();
}

void IntroCinematicController::OnEnable() {
    if (skipButton) {
        skipButton->SetActive(false);
        ListenWhileEnabled(skipButton->NeedComponent<Control>().clicked, [this] { SkippedClicked(); });
    }
    ListenWhileEnabled(InputEventManager::OnSkip, [this] { SkippedClicked(); });
    ListenWhileEnabled(InputEventManager::OnAnyButton, [this] { OnSkipButtonActivatorPressed(); });
}

void IntroCinematicController::OnSkipButtonActivatorPressed() {
    if (!skipButton || UILoading::instance().IsShowing()) return;
    skipButton->SetActive(true);
    if (skipHint) skipHint->SetActive(false);
    GameCursor::instance().ShowCursor();
}

void IntroCinematicController::SkippedClicked() {
    if (!canvas || !skipButton || !skipButton->IsActiveSelf()) return;
    skipButton->SetActive(false);
    OnAnimationFinished();
}

void IntroCinematicController::OnEndReached() {
    OnAnimationFinished();
}

void IntroCinematicController::OnAnimationFinished() {
    if (std::exchange(isOver_, true)) return;
    ended_.End();
    SoundManager::stopMusic();
    GameCursor::instance().ShowCursor();
    if (cam) cam->SetEnabled(false);
    if (canvas) canvas->Destroy();
    UILoading::instance().ShowLoading();  // at once, because the scene shows nothing any more
    Loader::LoadScene("characterCreation");
}
