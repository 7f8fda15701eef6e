// The recipes shelf: choose one to cook in a video.
#pragma once
#include <cstdint>

#include "ui/framework/UIWindowScreen.h"

namespace platform {
class SceneObject;
}  // namespace platform
class UICollectionCookingInfo;

class UICookingCollection : public UIWindowScreen {
public:
    void In(delegate_InFinished callback) override;
    void Out(delegate_OutFinished callback) override;
    void FillData() override;
    platform::Routine IterateShelfContent();
    UICollectionCookingInfo* GetBoxItem(std::int64_t id, int position);
    void OnTab(platform::Ref<platform::SceneObject> tab);
    void RBClick();
    void LBClick();
    void OnButtonClose() override;
    void OnButtonStore();
    void OnButtonCreate(UICollectionCookingInfo& box);
    void OnButtonSell();
};
