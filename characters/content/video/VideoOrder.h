// Sends a character to where a step of its video is done. Each gives what the order gives: whether it goes
// on.
#pragma once
#include <memory>

#include "characters/machine/PlayerStateManager.h"
#include "simulation/engine/Engine.h"
#include "simulation/video/makers/VideoMaker.h"
#include "simulation/vidstar/VidstarController.h"
#include "world/objects/TObject.h"

namespace VideoOrder {

std::shared_ptr<VideoMaker> VideoOf(const PlayerStateManager& character);
// Only a teammate with a video of their own keeps others away.
bool IsFreeFor(PlayerStateManager& character, TObject& place);

bool Send(PlayerStateManager& character, EPlayerStates state, EPlayerActions action,
          VidstarAction step = VidstarAction::Recording);
// With the partner of the video, who has to be here.
bool SendBoth(PlayerStateManager& character, const VideoMaker& video, EPlayerStates state,
              EPlayerActions action);
bool Pause(PlayerStateManager& character);   // false
bool Wait(PlayerStateManager& character);    // and the Vidstar does nothing meanwhile; false
bool Cancel(PlayerStateManager& character);  // false

}  // namespace VideoOrder
