// All houses, what each offers, and moving to the next one.
#pragma once
#include <vector>

#include "ui/framework/UIWindowScreen.h"

class UIInfoHouseBox;
namespace platform {
class Picture;
}

class UIInfoHouse : public UIWindowScreen {
public:
    void Awake() override;
    void In(delegate_InFinished callback) override;
    void FillData() override;
    void OnButtonClose() override;

    void LeftButton() { ShowPage(false); }
    void RightButton() { ShowPage(true); }
    void SetHomePageToYourActualhome();
    void OnMoveButton();

    std::vector<std::shared_ptr<platform::Picture>> spriteHomes;
    std::vector<platform::Ref<UIInfoHouseBox>> housesBox;
    platform::Ref<platform::Button> move_button, leftButton, rightButton;
    platform::Ref<platform::SceneObject> PADImageLeft, PADImageRight;
    platform::Ref<platform::SceneObject> notYet;  // says why there is no button
    int currentHouse = 0;
    bool rightSide = false;

private:
    void ShowPage(bool second);
    void ShowMoveButton();
    void Move();
};
