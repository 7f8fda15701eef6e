// The video editor on the computer's monitor: clips go in order onto a strip, effects cost render points.
#pragma once
#include <memory>

#include "ui/framework/UIWindowScreen.h"

namespace platform {
class Image;
class Label;
}  // namespace platform
class ClipMaker;
class VideoEditManager;
class VideoMaker;

class UIVideoEditor : public UIWindowScreen {
public:
    void OnPublishButton();
    void OnButtonClose() override;  // the video waits
    void Refresh();                 // what can be used now
    void ReleaseAllDraggingStuff();

    // ---- For keys and gamepad
    bool MoveCursorToFirstClipAvailable();
    bool MoveCursorToFirstEffectAvailable();
    void MoveCursorToPublishVideo();
    void OnClipSelectionChange(ClipMaker* held);

    std::shared_ptr<VideoMaker> videoMaker;  // none once the edit is handed in

    // ---- Set by its template.
    platform::Ref<VideoEditManager> editor;
    platform::Ref<platform::Label> windowTitle, videoTitle, shelfHint;
    platform::Ref<platform::SceneObject> clipsContainer, effectsContainer, floatingParent, emptyHint,
        padButtons_editor, padButtons_clip;
    platform::Ref<platform::Button> publishButton;
    platform::Ref<platform::Image> video_preview;

    void Awake() override;
    void In(delegate_InFinished callback) override;
    void Out(delegate_OutFinished callback) override;
    void FillData() override;
    void Start() override;

private:
    void PutOnShelf(platform::SceneObject& item);
    void FillEffects();
    void Publish();
    platform::Routine PlayPreview();

    platform::Ref<ClipMaker> held_;
};
