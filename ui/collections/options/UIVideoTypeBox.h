// One kind of video to choose.
#pragma once
#include "simulation/video/VideoType.h"
#include "ui/widgets/ChoiceTile.h"

namespace platform {
class Image;
class Label;
class Tag;
}  // namespace platform

class UIVideoTypeBox : public ChoiceTile {
public:
    struct Facts {
        VideoType type;
        int made, adequation;
        bool isOpen, isLocked, suits, needsPartner;
    };
    void Show(const Facts& facts);

    // ---- Set by its template.
    platform::Ref<platform::Image> imageType;
    platform::Ref<platform::Label> title, numberVideos;
    platform::Ref<platform::SceneObject> lock, veryGood, bad, encargoSign;  // the last: somebody asked for it
};
