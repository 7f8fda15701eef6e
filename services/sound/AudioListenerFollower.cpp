/*
 * Keeps the sound listener at the player's object, or in front of the main camera while there is
 * none. LateUpdate() copies place and turn from player_, and calls RefreshPlayerInstance() to
 * search again as long as that is empty. The loading events remove the listeners that other
 * objects bring along.
 */
#include "services/sound/AudioListenerFollower.h"

#include "characters/machine/PlayerStateManager.h"
#include "platform/render/Camera.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/World.h"
#include "platform/sound/SoundSource.h"
#include "services/startup/Loader.h"
#include "simulation/scene/Game.h"

using namespace platform;

COMPONENT(AudioListenerFollower)

Ref<AudioListenerFollower> AudioListenerFollower::instance;

void AudioListenerFollower::Awake() {
    // The first instance stays; a later one destroys its own object before it subscribes to
    // anything.
    if (instance) return GetObject().Destroy();
    instance = this;
    if (!GetListener()) GetObject().AddComponent<SoundListener>();
    const auto refresh = [this] { RefreshPlayerInstance(), CleanOtherListeners(); };
    Listen(Game::eventLoadingCompleted, refresh);
    Listen(Loader::eventLoadScene, [this] { CleanOtherListeners(); });
}

SoundListener* AudioListenerFollower::GetListener() const {
    return GetObject().GetComponent<SoundListener>();
}

void AudioListenerFollower::Follow(SceneObject& other) {
    player_ = other;
}

// Lets the listener follow the player's star, or puts it in front of the camera if there is no star.
void AudioListenerFollower::RefreshPlayerInstance() {
    // Cleared first, so that an object followed earlier doesn't remain if the search finds
    // nothing.
    player_ = nullptr;
    if (Loader::ActualScene == Escenario::CharacterCreation)
        player_ = World::Get().Find("Player");
    else if (Game::instance && !Game::instance->player.empty() && Game::instance->player[0])
        player_ = Game::instance->player[0]->GetObject();
    // The camera is only needed without a player. If there is no camera either, the listener stays
    // where it was.
    const Camera* const camera = player_ ? nullptr : Camera::Main();
    if (!camera) return;
    const SceneObject& eye = camera->GetObject();
    GetObject().SetPosition(eye.GetPosition() + 2.f * eye.GetForward());
    GetObject().SetTurn(eye.GetTurn());
}

void AudioListenerFollower::LateUpdate() {
    if (!player_) return RefreshPlayerInstance();
    GetObject().SetPosition(player_->GetPosition());
    GetObject().SetTurn(player_->GetTurn());
}

void AudioListenerFollower::CleanOtherListeners() {
    for (SoundListener* other : World::Get().FindComponents<SoundListener>())
        if (other != GetListener()) other->Destroy();
}
