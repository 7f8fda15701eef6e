// The panel at the side where news of the game appears, five at most. What was read folds into the bell
// beside the clock, which opens it again while one is on it. One tells it something with Ui::Tell.
#pragma once
#include <cstdint>
#include <functional>
#include <memory>
#include <string>
#include <string_view>
#include <vector>

#include "platform/core/Enum.h"
#include "platform/core/Ref.h"
#include "platform/scene/Component.h"
#include "services/interface/News.h"

namespace platform {
class Alert;
class Button;
class SceneObject;
}  // namespace platform
class HoverFold;
class UINotificationBox;
class UINotificationsManager;

class UINotification : public platform::Component {
public:
    using Data = News;
    using EType = News::EType;
    using eventcolor = News::eventcolor;

    std::string boxTemplate = "Prefabs/NotificationBox";
    static constexpr int mostShown = 5, mostKept = 7, mostWhole = 1;
    platform::Ref<platform::SceneObject> content;
    platform::Ref<HoverFold> fold;
    platform::Ref<platform::Button> bell;
    platform::Ref<platform::Alert> count;
    platform::Ref<platform::SceneObject> key;
    static std::string_view IconOf(EType type);
    platform::Ref<UINotificationsManager> manager;
    std::vector<platform::Ref<UINotificationBox>> ActiveNotifications;

    bool IsNotificationActive(EType type) const;  // shown or waiting
    bool IsNotificationActive(EType type, std::int64_t vidstar) const;
    bool IsNotificationActive(EType type, std::string_view text) const;
    void DisableAllActive(EType type, std::int64_t vidstar = 0);  // 0: about anybody
    static bool IsAbout(const Data& data, EType type, std::int64_t vidstar) {
        return data.type == type && (!vidstar || data.vidstar == vidstar);
    }
    static bool IsOver(const Data& data);  // what the news tell of
    void PutAwayOldest();                  // of the news that were read and that the phone lists, too
    void HideAll();
    void Show(const Data& data);
    bool is_avaible_slot() const;
    void removeNotification(UINotificationBox& box);
    void Open();  // for keys and gamepad
    void Leave();

    void Awake() override;
    void Update() override;
    void OnDisable() override { ShowBell(0, false); }

private:
    void ShowBell(int folded, bool isTrouble);
    void KeepFocusOnNews() const;
    bool wasOpen_ = false;
};
