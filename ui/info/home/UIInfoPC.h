// The parts of one computer, how worn they are, repair and upgrade.
#pragma once
#include "ui/framework/EPopup.h"
#include "ui/framework/UIGenericScreen.h"

class VideoMaker;

class UIInfoPC : public UIGenericScreen {
public:
    int groupPC = -1;                     // which computer; set it before the screen opens
    bool fromOtherscreen = false;         // opened while setting up a video:
    EPopup OriginScreen = EPopup::Empty;  // the screen to return to
    VideoMaker* videMaker = nullptr;
    void In(delegate_InFinished callback) override;
    void Out(delegate_OutFinished callback) override;
    void FillData() override;
    void onButtonUpgrade();
    void OnButtonRepair();
    void OnButtonClose();
};
