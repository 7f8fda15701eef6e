// Something that a make-up uses up, and how much of it there is.
//     <UICosmetic picture="Picture" name="Name" amount="Amount"/>
#pragma once
#include "platform/scene/Component.h"

namespace platform {
class Image;
class Label;
class SceneObject;
class Tag;
}  // namespace platform
namespace DAO {
struct Moda_makeup_data;
}

class UICosmetic : public platform::Component {
public:
    // One for each that the make-up takes, instead of what the list held.
    static void List(platform::SceneObject& list, const DAO::Moda_makeup_data& makeup,
                     std::string_view path = "New_GUI/Moda/Cosmetic");

    platform::Ref<platform::Image> picture;
    platform::Ref<platform::Label> name;  // none: it is its tooltip
    platform::Ref<platform::Tag> amount;
};
