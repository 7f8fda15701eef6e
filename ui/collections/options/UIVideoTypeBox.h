// One kind of video to choose.
#pragma once
#include "platform/ui/Control.h"
#include "simulation/video/VideoType.h"

namespace platform {
class Image;
class Label;
class Tag;
}  // namespace platform

class UIVideoTypeBox : public platform::Control {
public:
    struct Facts {
        VideoType type;
        int made, adequation;
        bool isOpen, isLocked, suits, needsPartner, isRequested;
    };
    void Show(const Facts& facts);

    platform::Look<bool> isChosen{this, false};

    // ---- Set by its template.
    platform::Ref<platform::Image> imageType;
    platform::Ref<platform::Label> title, numberVideos;
    platform::Ref<platform::SceneObject> lock, veryGood, bad, encargoSign;

    float FocusRadius() const override { return 18; }

protected:
    void Paint(platform::Painter& painter, const platform::Rect& box) override;
};
