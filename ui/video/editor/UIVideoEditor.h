// The video editor on the computer's monitor: clips go in order onto a strip, effects cost render points.
#pragma once
#include "platform/core/Ref.h"
#include "ui/framework/UIGenericScreen.h"

namespace platform {
class SceneObject;
}  // namespace platform
class VideoEditManager;

class UIVideoEditor : public UIGenericScreen {
public:
    void CustomFillData();  // with the video in work
    void OnPublishButton();
    void closeButton();
    void Close();
    void DeleteChildren(platform::SceneObject& container);
    void UpdatePublishButton();
    void RefreshCanBuyEffects();
    void RefreshCanBuyClips();
    void ReleaseAllDraggingStuff();
    bool MoveCursorToFirstClipAvailable();
    bool MoveCursorToFirstEffectAvailable();
    void MoveCursorToPublishVideo();
    void OnClipSelectionChange(bool selected);

    platform::Ref<VideoEditManager> editor;
    void In(delegate_InFinished callback) override;
    void Out(delegate_OutFinished callback) override;
    void Start() override;
    void OnEnable() override;
};
