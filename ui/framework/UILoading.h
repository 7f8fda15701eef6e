// Covers the change of scenes, with a bar. It outlives the scenes, so routines that change them run on it.
#pragma once
#include <functional>
#include <string_view>

#include "platform/core/Ref.h"
#include "platform/core/Routine.h"
#include "platform/scene/Component.h"

namespace platform {
class Image;
class Label;
class ProgressBar;
class SceneObject;
}  // namespace platform

class UILoading : public platform::Component {
public:
    using OnAnimationFinish = std::function<void()>;
    static UILoading& instance();  // made at the first use
    static bool Exists();          // without making it

    void ShowLoading(OnAnimationFinish callback = {});
    void SetPercent(float zeroToOne);  // never goes back, except to 0.1 and less
    void HideLoading();
    bool IsShowing() const;
    bool IsLeaving() const { return _processHidingStarted; }  // what lies behind it is ready
    void UpdateSeason();
    void SelfDestroy();
    void ShowSuperAlertClose(std::string_view text);  // the last resort: then the game ends
    void SuperCloseDelayed();

    platform::Ref<platform::SceneObject> objectLoading, objectSuperAlertClose;
    platform::Ref<platform::Image> harbor;
    platform::Ref<platform::ProgressBar> fillBar;
    platform::Ref<platform::Label> words, fillText, textSuperAlertClose;

    void Awake() override;
    void Update() override;

private:
    platform::Routine Hide();
    float actualPercent = 0, desiredPercent = 0;
    bool _processHidingStarted = false;
    platform::Routines::Id hiding_ = 0;
};
