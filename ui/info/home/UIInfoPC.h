// The parts of one computer, how worn it is, repair and upgrade.
#pragma once

#include "services/interface/EPopup.h"
#include "ui/framework/UIWindowScreen.h"

namespace platform {
class Button;
class Counter;
class Image;
class Label;
class ProgressBar;
class SceneObject;
}  // namespace platform
namespace DAO {
struct Technology_item;
}  // namespace DAO
class TComputer;
class VideoMaker;

class UIInfoPC : public UIWindowScreen {
public:
    int groupPC = -1;                     // which computer
    bool fromOtherscreen = false;         // opened while setting up a video:
    EPopup OriginScreen = EPopup::Empty;  // the screen to return to
    VideoMaker* videMaker = nullptr;

    void In(delegate_InFinished callback) override;
    void Out(delegate_OutFinished callback) override;
    void FillData() override;
    void onButtonUpgrade();
    void OnButtonRepair();
    void OnButtonClose() override;

    // ---- Set by its template.
    platform::Ref<platform::Image> mainImg;
    platform::Ref<platform::Label> mainTitle, damageText, repairNote;
    platform::Ref<platform::Counter> mainRendering, pcspeed;
    platform::Ref<platform::ProgressBar> damage;
    platform::Ref<platform::SceneObject> itemsData;  // gets a row for each other part
    platform::Ref<platform::Button> shopButton, repairButton, closeButton;

    void Awake() override;

private:
    TComputer* FindComputer() const;  // none outside the house
    void ShowCase(const DAO::Technology_item& item);
    void AddRow(const DAO::Technology_item& part);
    void ShowRepair();
    void GoShopping();
};
