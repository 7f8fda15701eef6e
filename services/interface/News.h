// A piece of news for the panel at the side, which is only there at home: until then it waits.
//     News news(News::EType::MONEY);   news.title = ...;   Ui::Tell(std::move(news));
#pragma once
#include <cstdint>
#include <functional>
#include <memory>
#include <string>

#include "platform/core/Enum.h"

namespace platform {
class Picture;
}

// What its callbacks can do with it while it is shown.
class ShownNews {
public:
    virtual void HideNotification(float destroyTime) = 0;  // and notes it in the phone's list
    virtual void SetDescription(std::string text) = 0;

protected:
    ~ShownNews() = default;
};

struct News {
    // clang-format off
    ENUM_IN_CLASS(EType, int, LEVEL_UP, TALENT_POINT, NEW_CARDS, NEW_PRODUCT, NEW_PRODUCT_ARRIVE, VIDEO_STRIKE,
        MODERATION_FINISH, PC_HEALTH, LOW_MORALE_CONTENT, LOW_MORALE_PUBLISH, LOW_MORALE_EXPOSURE, LOW_NEEDS,
        RELATION_CHANGE, SOCIAL_NETWORK_POST, COMMENT_ALERT, AGENDA, EVENT, END_CONTRACT, NEWS, MONEY, SYSTEM_ALERT, WARNING,
        COMPANY, BUFF, DEBUFF, COLLAB_MODASET)
    // clang-format on
    ENUM_IN_CLASS(eventcolor, int, red, yellow, green, blue)

    explicit News(EType type) : type(type) {}
    std::string title, des;                     // as the player reads them
    std::shared_ptr<platform::Picture> sprite;  // none: the icon of its type
    std::string icon;                           // or an emoji or glyph, see platform/ui/draw/Icons.h
    EType type;
    int fromRelation = 0, toRelation = 0;
    float waitTime = 8;  // seconds it stays; 0: until it is dismissed
    float until = 0;     // the day on which it is no longer news and only the phone lists it; 0: never
    bool good_comment = false, is_event = false;
    bool on_top = false;        // stays above the others
    bool joinsEarlier = false;  // replaces news in the same words about the same person
    eventcolor color = eventcolor::red;
    std::function<void(ShownNews&)> callback;        // it was clicked, and its type leads nowhere by itself
    std::function<void(ShownNews&)> UpdateCallback;  // every frame
    std::int64_t vidstar = 0;                        // whom it is about
    std::int64_t video = 0;                          // which one
    std::int64_t row = 0;                            // in the phone's list, once it is told
};
