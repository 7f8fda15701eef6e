// One of the team on the HUD: portrait, and what goes on with them. A click leads there.
#pragma once
#include <cstdint>

#include "platform/core/Enum.h"
#include "platform/core/Ref.h"
#include "platform/scene/Component.h"

namespace platform {
class Alert;
class Control;
class Portrait;
class Widget;
}  // namespace platform
class UIUserInfo;
class VidstarController;

class UIGameCollaboratorButton : public platform::Component {
public:
    ENUM_IN_CLASS(VidstarBoxState, int, InVacations, VideoEnded, Working, Mood, Shopping, Waiting, Nothing)

    void Init(int index, VidstarController* vidstar, UIUserInfo& parent);
    void Clear();
    void UpdateSelectState(std::int64_t selectedId);
    void OnSelectButton();

    // ---- Set by its template.
    platform::Ref<platform::Control> button;
    platform::Ref<platform::Portrait> avatar;
    platform::Ref<platform::Widget> selectedImage;
    platform::Ref<platform::Alert> badge;  // its icon tells the state

    void Awake() override;
    void OnEnable() override;
    void OnDisable() override;

private:
    enum class Waits { Nothing, Video, Course, Outfit };

    Waits FindWhatWaits() const;  // the badge shows it, and a click opens it
    VidstarBoxState FindState() const;
    void UpdateBadge();
    void OpenWhatWaits();

    int index_ = 0;
    platform::Ref<VidstarController> vidstar_;
};
