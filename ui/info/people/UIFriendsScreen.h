// Everybody the player knows, by how close they are.
#pragma once
#include "ui/framework/UIGenericScreen.h"

class UIFriendsScreen : public UIGenericScreen {
public:
    void In(delegate_InFinished callback) override;
    void Out(delegate_OutFinished callback) override;
    void FillData() override;
    void ChanneltFilterChanged(int index);
    void OnButtonClose();
    platform::Routine cOptimize();
};
