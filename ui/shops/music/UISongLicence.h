// A level of the song licence: its picture, its name, and how many videos of a song it allows.
#pragma once
#include "platform/scene/Component.h"

namespace platform {
class Image;
class Label;
}  // namespace platform
namespace DAO {
struct Royalty_data;
}

class UISongLicence : public platform::Component {
public:
    void Show(const DAO::Royalty_data& licence);

    platform::Ref<platform::Image> licenceIcon;
    platform::Ref<platform::Label> licenceName, licenceViews;
};
