// One video of the channel. A click opens its details. A template leaves out what it doesn't show.
#pragma once
#include <cstdint>

#include "platform/core/Event.h"
#include "platform/scene/Component.h"

namespace platform {
class Button;
class Counter;
class Image;
class Label;
}  // namespace platform
namespace DAO {
struct Video;
}

class UIBoxVideo : public platform::Component {
public:
    void Awake() override;
    void OnEnable() override;
    void Init(const DAO::Video& video);
    void OnStrikeButtonClick();
    void OnVideoClick();

    // ---- Set by its template.
    platform::Ref<platform::Image> photo;
    platform::Ref<platform::Label> videoName, videoType;
    platform::Ref<platform::Counter> views, subscriptors, money, thumbsup, thumbsdown;
    platform::Ref<platform::Button> strikeButton;
    bool isNarrow = false;  // short numbers

private:
    void OnStrikeResolved();

    std::int64_t videoId_ = 0;
};
