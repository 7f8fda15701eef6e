#include "services/startup/FinalCinematicController.h"

#include "platform/film/Film.h"
#include "platform/render/Camera.h"
#include "platform/resources/Resources.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/system/System.h"
#include "platform/ui/widgets/Label.h"
#include "services/sound/SoundManager.h"
#include "services/startup/Loader.h"
#include "services/texts/LocaleManager.h"
#include "ui/framework/UILoading.h"
#include "ui/input/InputEventManager.h"

using namespace platform;

COMPONENT(FinalCinematicController, cam, canvas, localization_credits)

void FinalCinematicController::Start() {
    LocaleManager::loadCurrentLocale();
    UILoading::instance().SetPercent(1);
    UILoading::instance().HideLoading();
    SoundManager::setCurrentMusic("final_cinematic");
    if (localization_credits) localization_credits->text = LocaleManager::GetLocalesCredits();
    if (!Resources::Exists("films/final", {".film"})) return OnAnimationFinished();
    ended_ = Film::Play("final").finished.Subscribe([this] { OnAnimationFinished(); });
}

void FinalCinematicController::OnEnable() {
    ListenWhileEnabled(InputEventManager::OnSkip, [this] { SkippedClicked(); });
    // If the player closes the window, go home first, because the game can't be saved during this film.
    ListenWhileEnabled(System::Closing(), [this](bool&) { OnAnimationFinished(); });
}

void FinalCinematicController::SkippedClicked() {
    if (++numclicks >= 3) OnAnimationFinished();
}

void FinalCinematicController::OnAnimationFinished() {
    if (std::exchange(launched, true)) return;
    ended_.End();
    SoundManager::stopMusic();
    Loader::PassFilm();
    if (cam) cam->SetEnabled(false);
    if (canvas) canvas->Destroy();
    UILoading::instance().ShowLoading();  // at once, because the scene shows nothing any more
    Loader::LoadRoom();
}
