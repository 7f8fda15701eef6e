/*
 * Runs the walk in the hall: it places the model at the start, sends it to the end, and plays
 * music and atmosphere around it. finishPose then answers the score with a pose, a sound and the
 * audience, and asks the controller for the result a little later. EnablePasarela has to run
 * before finishPose and DisablePasarela, since both use what it stores.
 */
#include "minigames/catwalk/ModaMinigamePasarela2.h"

#include <array>

#include "minigames/catwalk/ModaMinigameController.h"
#include "minigames/catwalk/ModaPlayerView.h"
#include "platform/animation/Animator.h"
#include "platform/core/Time.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "services/sound/AudioListenerFollower.h"
#include "services/sound/PlayerSoundManager.h"
#include "services/sound/SoundManager.h"
#include "world/places/Extras.h"

using namespace platform;

COMPONENT(ModaMinigamePasarela2, pasarela_scenario, start_point, end_point, audience)

static constexpr std::array atmosphere{"murmur", "flashes"};
static constexpr float resultComesAfter = 2.2f;  // seconds, so that the player sees the pose first

// The hall's scene is loaded apart from the controller, so the catwalk announces itself there.
// Without a controller it just stays hidden.
void ModaMinigamePasarela2::Awake() {
    Show(pasarela_scenario, false);
    if (ModaMinigameController::instance) ModaMinigameController::instance->pasarela = this;
}

void ModaMinigamePasarela2::EnablePasarela(Ref<ModaPlayerView> _playerModel, Ref<PlayerSoundManager> _sound) {
    sound = std::move(_sound);
    muneco = std::move(_playerModel);
    Show(pasarela_scenario, true);
    // Warp comes before GoTo, so that the way begins at the start point and not where the model
    // last stood.
    muneco->Warp(start_point->GetPosition());
    muneco->GetObject().SetTurn(start_point->GetTurn());
    muneco->SetMovements("Animator/ModaModelAnimController_pimpam");
    // The arrival has no callback here; what happens on the way is told to the controller by
    // ModaPasarelaBehaviour.
    muneco->GoTo(end_point->GetPosition(), EModaMinigameModelState::GoingToPose, {});
    SoundManager::setCurrentMusic("moda_pasarela");
    sound->GetObject().SetPosition(end_point->GetPosition());
    // From now on, a sound that comes from a place in the hall is louder when the model is near that place.
    if (const auto ears = AudioListenerFollower::instance) ears->Follow(muneco->GetObject());
    for (const char* name : atmosphere) PlayAround(name);
}

// Plays the sound without a direction or a distance.
void ModaMinigamePasarela2::PlayAround(std::string_view name) const {
    sound->playSoundDelay(name, 0, true);
}

// Score 0 is a bad pose with boos, 1 a regular one, and any other number a good one. The audience
// claps from 1 upwards. The time scale is set to 1 first, because SlowMotion may have lowered it.
void ModaMinigamePasarela2::finishPose(int score) {
    Time::SetScale(1);
    muneco->m_animator->SetTrigger(score == 0 ? "PoseBad" : score == 1 ? "PoseRegular" : "PoseGood");
    PlayAround(score == 0   ? "boo_midsong_nivel1"
               : score == 1 ? "aplauso_entrada_nivel1"
                            : "aplauso_midsong_nivel1");
    if (score > 0)
        for (const Ref<Extras>& row : audience) row->Do("sit_clap");
    // The controller is looked up when the delay is over, not now, so the callback holds nothing
    // of this catwalk.
    CallLater(resultComesAfter, [] { ModaMinigameController::instance->pasarelaShowResult(); });
}

// Undoes EnablePasarela and finishPose. Which reaction was played isn't remembered, so all three
// are stopped, and every row is told to go on whether it clapped or not.
void ModaMinigamePasarela2::DisablePasarela() {
    if (const auto ears = AudioListenerFollower::instance) ears->RefreshPlayerInstance();
    for (const Ref<Extras>& row : audience) row->GoOn();
    Show(pasarela_scenario, false);
    for (const char* name : atmosphere) sound->stopSound(name);
    for (const char* name : {"boo_midsong_nivel1", "aplauso_entrada_nivel1", "aplauso_midsong_nivel1"})
        sound->stopSound(name);
}
