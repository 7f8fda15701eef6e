// The outfits shelf: choose one to show in a video.
#pragma once
#include <cstdint>

#include "ui/framework/UIWindowScreen.h"

namespace platform {
class SceneObject;
}  // namespace platform
class UICollectionModaSetInfo;

class UICollectionModaSet : public UIWindowScreen {
public:
    void In(delegate_InFinished callback) override;
    void Out(delegate_OutFinished callback) override;
    void FillData() override;
    platform::Routine IterateShelfContent();
    UICollectionModaSetInfo* GetBoxItem(std::int64_t id, int position);
    void OnTab(platform::Ref<platform::SceneObject> tab);
    void RBClick();
    void LBClick();
    void OnButtonClose() override;
    void OnButtonStore();
    void OnButtonCreate(UICollectionModaSetInfo& box);
    void OnButtonSell();
    void RefreshScreen() { FillData(); }
};
