// A line of the level-up popup: what it brings, in which shop, and how many.
#pragma once
#include "platform/core/Ref.h"
#include "platform/scene/Component.h"

namespace platform {
class Icon;
class Image;
class Label;
}  // namespace platform
struct DataLevelUpItem;

class UILevelUpItem : public platform::Component {
public:
    platform::Ref<platform::Icon> image, imageTienda;
    platform::Ref<platform::Image> picture;  // instead of the icon
    platform::Ref<platform::Label> textup, textNum, textExtra;
    void Fill(const DataLevelUpItem& item);
};
