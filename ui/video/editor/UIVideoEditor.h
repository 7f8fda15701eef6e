// The video editor on the computer's monitor: clips go in order onto a strip, effects cost render points.
#pragma once
#include <memory>
#include <string_view>
#include <vector>

#include "ui/framework/UIWindowScreen.h"

namespace platform {
class Image;
class Label;
class Widget;
}  // namespace platform
class ClipData;
class ClipMaker;
class VideoEditManager;
class VideoMaker;

class UIVideoEditor : public UIWindowScreen {
public:
    // In the save while the result of that video is looked at: who leaves then comes back to it.
    static constexpr std::string_view finishedCut = "finished_cut";

    void OnPublishButton();
    void OnButtonClose() override;  // the video waits
    void Refresh();                 // what can be used now
    void ReleaseAllDraggingStuff();

    // ---- For keys and gamepad
    bool MoveCursorToFirstClipAvailable();
    bool MoveCursorToFirstEffectAvailable();
    void MoveCursorToPublishVideo();
    void MoveCursorOn();  // to the first of these that is there
    bool MoveCursorToStrip();
    void OnClipSelectionChange(ClipMaker* held);

    std::shared_ptr<VideoMaker> videoMaker;  // none once the edit is handed in

    // ---- Set by its template.
    platform::Ref<VideoEditManager> editor;
    platform::Ref<platform::Label> windowTitle, videoTitle, shelfHint;
    platform::Ref<platform::Widget> shelf;  // makes room for the film once it is empty
    platform::Ref<platform::SceneObject> clipsContainer, effectsContainer, floatingParent, emptyHint, legend,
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
    void GoOnCutting();
    std::vector<std::shared_ptr<ClipData>> ClipsOnStrip() const;
    void Publish();
    void ShowResult();  // of a cut that people have judged, which they do once
    void ShowHints();
    // ---- The film
    void PlayFrom(platform::Ref<ClipMaker> clip);
    platform::Routine PlayFilm(platform::Ref<ClipMaker> first);
    platform::Routine Play(platform::Ref<ClipMaker> clip);
    void FoldShelf(bool folded);

    platform::Ref<ClipMaker> held_;
    platform::Routines::Id playing_ = 0;
    bool isShelfFolded_ = false;
};
