// Says whose bar is chosen in the statistics, and leads to that video's details.
#pragma once
#include <cstdint>
#include <string>

#include "platform/scene/Component.h"

namespace platform {
class Image;
class Label;
}  // namespace platform
namespace DAO {
struct Video;
}

class UIGraphicBar : public platform::Component {
public:
    void Awake() override;
    void FillBar(const DAO::Video& video, std::string value);
    void OnVideoDetailsClick();

    // ---- Set by its template.
    platform::Ref<platform::Image> photo;
    platform::Ref<platform::Label> videoTitle, videoDate, videoData;

private:
    std::int64_t videoId_ = 0;
};
