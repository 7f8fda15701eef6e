// One thing in the album: owned, to be had, or locked, and why.
#pragma once
#include "platform/ui/Control.h"

namespace platform {
class Image;
class Label;
class Panel;
class SceneObject;
}  // namespace platform
struct AlbumItem;
class UIClothImage;

class UIAlbumItem : public platform::Control {
public:
    void FillData(const AlbumItem& item);

    // ---- Set by its template.
    platform::Ref<platform::Panel> frame;
    platform::Ref<platform::Image> icon_img;
    platform::Ref<UIClothImage> garment_img;
    platform::Ref<platform::Label> title_text, unlock_text;
    platform::Ref<platform::SceneObject> lock_img, ownedMark;

    float FocusRadius() const override { return 18; }
};
