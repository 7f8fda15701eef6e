// One of the first videos made of a thing, and how much people wanted it.
#pragma once
#include "platform/scene/Component.h"

namespace platform {
class Image;
class Panel;
class Tag;
}  // namespace platform
namespace DAO {
struct Video;
}  // namespace DAO

class UIVideoRecordSlot : public platform::Component {
public:
    void Show(const DAO::Video* video, bool isNext);

    // ---- Set by its template.
    platform::Ref<platform::Panel> frame;
    platform::Ref<platform::Image> filledImage;
    platform::Ref<platform::Tag> result;
    platform::Ref<platform::SceneObject> interrogationText;
};
