// Three ways to promote a video.
#pragma once
#include <array>

#include "ui/framework/UIGenericScreen.h"

class VideoMaker;

class UIPromocionar : public UIGenericScreen {
public:
    static VideoMaker* promoted_video;                           // set it before the screen opens
    static constexpr std::array<int, 3> promoPrices{5, 10, 20};  // times the player's level
    void In(delegate_InFinished callback) override;
    void Out(delegate_OutFinished callback) override;
    void FillData() override;
    void onButtonPromo(int promotype);
    void OnButtonClose();
};
