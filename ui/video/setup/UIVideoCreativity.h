// How the next video is recorded: which computer, resolution, microphone and green screen, and its name.
#pragma once
#include <memory>

#include "platform/core/Ref.h"
#include "ui/framework/UIGenericScreen.h"

namespace platform {
class Camera;
}
class DropDownImproved;
class TComputer;
class VideoMaker;

class UIVideoCreativity : public UIGenericScreen {
public:
    void setPCGroup(int group);
    void changedPCGroup();
    void ChangedResolution();
    void ChangedFilter();
    void ChangedOrient();
    void ChangedCroma();
    void checkSelects();
    void UpdateRenderPoints(int waitTimeBeforeShow);
    void ButtonNext(bool isAuto);
    void StartVideoButton();
    void ButtonClose();   // gives the video up
    void ButtonChange();  // the video waits
    void UpdatePCButton();

    // ---- Set by its template.
    platform::Ref<DropDownImproved> dropPCGroups, dropResolution, dropMicFilter, dropMicRecording, dropCroma;

    void In(delegate_InFinished callback) override;
    void Out(delegate_OutFinished callback) override;
    void FillData() override;
    void Update() override;
    void OnDisable() override;

private:
    std::shared_ptr<VideoMaker> videMaker;
    platform::Ref<TComputer> compAssociated;
    platform::Ref<platform::Camera> movingCamera;
    bool was_auto = false;
};
