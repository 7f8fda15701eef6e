// What a make-up is called, and what it needs.
#pragma once
#include "platform/scene/Component.h"

namespace platform {
class Label;
class SceneObject;
}  // namespace platform
namespace DAO {
struct Moda_makeup_data;
}

class UIModaSetCreationMakeupInfo : public platform::Component {
public:
    void Fill(const DAO::Moda_makeup_data& makeup);
    void Hide();

    platform::Ref<platform::Label> title, bloquedHintText;
    platform::Ref<platform::SceneObject> boxes;  // the cosmetics
};
