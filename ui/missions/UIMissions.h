// The journal of everything that the player pursues and has reached.
#pragma once
#include <vector>

#include "platform/core/Ref.h"
#include "ui/framework/UIGenericScreen.h"

class UIMissionsBox;
enum class HUDOptions : int;
struct BoxMissionData;

class UIMissions : public UIGenericScreen {
public:
    void selectMission(UIMissionsBox& row);
    void selectMission(const BoxMissionData& data);  // the row that shows the same
    void OnButtonClose();
    void OnHUDOption(HUDOptions option);
    void LBClick();
    void RBClick();
    void OnAddRemoveColab();

    void In(delegate_InFinished callback) override;
    void Out(delegate_OutFinished callback) override;
    void FillData() override;
    void Update() override;
    void OnDisable() override;
};
