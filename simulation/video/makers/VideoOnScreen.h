// What a video on its way needs of the screen. ui/hud/videos fulfils it.
#pragma once
#include <cstdint>
#include <functional>

namespace DAO {
struct Video;
}  // namespace DAO

namespace VideoOnScreen {

void BeginRecording();
bool HasBox(std::int64_t videoId);  // the HUD shows it, and moves it on when the player has seen enough
void ShowReward(const DAO::Video& video, std::function<void()> arrived);

}  // namespace VideoOnScreen
