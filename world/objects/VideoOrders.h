// Videos that begin at a thing of the house instead of the computer: lessons, unboxings, techniques.
#pragma once
#include <memory>

class PlayerStateManager;
class TObject;
class VideoMaker;

namespace VideoOrders {

void Cancel(PlayerStateManager& maker);  // the video it works on, and orders for it
// The video is in progress from now on. The player goes to that place; a teammate begins at once.
void Record(PlayerStateManager& maker, const std::shared_ptr<VideoMaker>& video, TObject& place);

}  // namespace VideoOrders
