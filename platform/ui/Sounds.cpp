/*
 * Plays a sound by its name through the player that was set, or else from the sounds folder;
 * setting an empty function restores the latter.
 */
#include "platform/ui/Sounds.h"

#include "platform/core/Math.h"
#include "platform/core/Text.h"
#include "platform/sound/SoundSource.h"

namespace platform::Sounds {
namespace {
std::function<void(std::string_view)> ownPlayer;
}

void SetPlayer(std::function<void(std::string_view)> player) {
    ownPlayer = std::move(player);
}

void Play(std::string_view name) {
    if (ownPlayer)
        ownPlayer(name);
    else
        SoundSource::PlayOnce(Sound::Load(Join("sounds/", name)));
}

}  // namespace platform::Sounds
