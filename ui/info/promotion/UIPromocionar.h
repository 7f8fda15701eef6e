// Three ways to promote a video. It opens with a VideoToPromote.
#pragma once
#include <array>
#include <vector>

#include "ui/framework/UIWindowScreen.h"

namespace platform {
class Label;
}
class VideoMaker;

class UIPromocionar : public UIWindowScreen {
public:
    static constexpr std::array<int, 3> promoPrices{5, 10, 20};  // times the player's level
    static bool IsUnlocked(int promotype);
    static bool CanPromote(const VideoMaker* video);  // it is online, not promoted yet, and some way is open

    void Awake() override;
    void FillData() override;
    void OnButtonClose() override;
    void onButtonPromo(int promotype);

    // ---- Set by its template.
    platform::Ref<platform::Label> videoTitle;
    std::vector<platform::Ref<platform::SceneObject>> boxPromo;  // each with a Title, a Gain and a Buy

private:
    static void PreparePost(const std::shared_ptr<VideoMaker>& video, int price);
};
