// The songs shelf: choose one to play in a video.
#pragma once
#include <cstdint>

#include "ui/framework/UIGenericScreen.h"

namespace platform {
class SceneObject;
}  // namespace platform
class UICollectionSongInfo;

class UISongsCollection : public UIGenericScreen {
public:
    platform::Ref<platform::SceneObject> PADBox, renovarLicenciaPAD;
    void In(delegate_InFinished callback) override;
    void Out(delegate_OutFinished callback) override;
    void FillData() override;
    platform::Routine IterateShelfContent();
    UICollectionSongInfo* GetBoxItem(std::int64_t id, int position);
    void OnTab(platform::Ref<platform::SceneObject> tab);
    void RBClick();
    void LBClick();
    void OnButtonClose();
    void OnButtonStore();
    void OnButtonCreate(UICollectionSongInfo& box);
    void OnButtonSell();
    void OnButtonLicense();
};
