// Videos that begin at a thing of the house instead of the computer: lessons, unboxings, techniques.
#pragma once
#include <memory>

class PlayerStateManager;
class TObject;
class VideoMaker;

namespace VideoOrders {

void Cancel(PlayerStateManager& character);            // the video it works on, and orders for it
void Begin(const std::shared_ptr<VideoMaker>& video);  // it is in progress from now on
void SendTo(PlayerStateManager& character, TObject& place);
void StartAtOnce(PlayerStateManager& collaborator);

}  // namespace VideoOrders
