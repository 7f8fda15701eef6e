// Which Vidstar is selected, and the events to which other code can listen.
#include <algorithm>

#include "characters/machine/PlayerStateManager.h"
#include "data/tables/Collaborator_contract.h"
#include "data/tables/Vidstar.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/Collaborators.h"
#include "simulation/people/FriendData.h"
#include "simulation/scene/Game.h"
#include "simulation/vidstar/VidstarController.h"

platform::Event<std::int64_t> Engine::eventRestingCompleted, Engine::eventCourseCompleted,
    Engine::eventVideoStateChanged, Engine::eventSocialNetworkPost;
platform::Event<int> Engine::eventJobFinished;
platform::Event<> Engine::eventGamePaused, Engine::eventGameResumed, Engine::OnCreateMusicFinished,
    Engine::OnHourUpdated, Engine::OnDayUpdated, Engine::OnWeekUpdated, Engine::OnMonthUpdated;

void Engine::OnRestingComplete(std::int64_t vidstarId) {
    eventRestingCompleted.Raise(vidstarId);
}
void Engine::OnCourseComplete(std::int64_t vidstarId) {
    eventCourseCompleted.Raise(vidstarId);
}
void Engine::OnVideoStateChanged(std::int64_t vidstarId) {
    eventVideoStateChanged.Raise(vidstarId);
}
void Engine::OnJobFinished(int character) {
    eventJobFinished.Raise(character);
}
void Engine::TriggerEventSocialNetworkPost(std::int64_t mediaId) {
    eventSocialNetworkPost.Raise(mediaId);
}
void Engine::Fire_OnCreateMusicFinished() {
    OnCreateMusicFinished.Raise();
}

// ---- Selection.

void Engine::SelectVidstarAt(int pos) {
    const auto& characters = Game::instance->player;
    if (characters.empty()) return;
    pos = std::clamp(pos, 0, int(characters.size()) - 1);
    const Game::Character character = characters[std::size_t(pos)];
    if (!character) return;
    if (pos == 0) _vidstarSelected = character->vidstarID;
    Game::instance->SetCurrentFloor(character->currentFloor);
    Game::FireVidstarChangedEvent();
}

void Engine::SelectVidstar(std::int64_t idVidstar) {
    _vidstarSelected = idVidstar;
    if (const auto character = Game::instance->GetSelectedPlayerStateManager())
        Game::instance->SetCurrentFloor(character->currentFloor);
    Game::FireVidstarChangedEvent();
}

platform::Ref<VidstarController> Engine::GetSelectedVidstar() const {
    const auto character = Game::instance->GetSelectedPlayerStateManager();
    return character ? character->vidstar : nullptr;
}

bool Engine::IsSelectedVidstarInteractable() const {
    return _vidstarSelected > 0 && Game::instance->GetPlayerFromId(_vidstarSelected);
}
