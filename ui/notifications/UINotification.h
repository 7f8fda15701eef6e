// The panel at the side where news of the game appears, five at most.
//     UINotification::Data news(UINotification::EType::MONEY);   news.title = ...;
//     UIController::instance->uiNotificationsManager->EnqueueNotification(news);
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

namespace platform {
class Picture;
class SceneObject;
}  // namespace platform
class UINotificationBox;
class UINotificationsManager;

class UINotification : public platform::Component {
public:
    // clang-format off
    ENUM_IN_CLASS(EType, int, LEVEL_UP, TALENT_POINT, NEW_CARDS, NEW_PRODUCT, NEW_PRODUCT_ARRIVE, VIDEO_STRIKE,
        MODERATION_FINISH, PC_HEALTH, LOW_MORALE_CONTENT, LOW_MORALE_PUBLISH, LOW_MORALE_EXPOSURE, LOW_NEEDS,
        RELATION_CHANGE, SOCIAL_NETWORK_POST, COMMENT_ALERT, AGENDA, EVENT, END_CONTRACT, NEWS, MONEY, SYSTEM_ALERT, WARNING,
        COMPANY, BUFF, DEBUFF, COLLAB_MODASET, NOT_YET)
    // clang-format on
    ENUM_IN_CLASS(eventcolor, int, red, yellow, green, blue)

    struct Data {
        explicit Data(EType type) : type(type) {}
        std::string title, des;                     // as the player reads them
        std::shared_ptr<platform::Picture> sprite;  // none: the icon of its type
        std::string icon;                           // or an emoji or glyph, see platform/ui/draw/Icons.h
        EType type;
        int fromRelation = 0, toRelation = 0;
        float waitTime = 8;  // seconds it stays; 0: until it is dismissed
        float resting = 0;   // days left of something; told from 1 on
        float deliveryDate = 0;
        bool good_comment = false, is_event = false;
        bool on_top = false;  // stays above the others
        eventcolor color = eventcolor::red;
        std::function<void(UINotificationBox&)> callback;        // it was clicked
        std::function<void(UINotificationBox&)> UpdateCallback;  // every frame
        std::int64_t vidstar = 0;                                // whom it is about
    };

    std::string boxTemplate = "Prefabs/NotificationBox";
    static constexpr int mostShown = 5;
    platform::Ref<platform::SceneObject> content;
    static std::string_view IconOf(EType type);
    platform::Ref<UINotificationsManager> manager;
    std::vector<platform::Ref<UINotificationBox>> ActiveNotifications;

    bool IsNotificationActive(EType type) const;  // shown or waiting
    bool IsNotificationActive(EType type, std::int64_t vidstar) const;
    bool IsNotificationActive(EType type, std::string_view text) const;
    void DisableAllActive(EType type);
    void HideAll();
    void Show(const Data& data);
    void Hide();
    void AnimGoDisabled();
    bool is_avaible_slot() const;
    void removeNotification(UINotificationBox& box);
};
