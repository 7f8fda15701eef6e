// Which cosmetics a make-up needs.
#pragma once
#include "platform/scene/Component.h"

namespace platform {
class SceneObject;
}  // namespace platform
namespace DAO {
struct Moda_makeup_data;
}  // namespace DAO

class UIModaSetCreationMakeupInfo : public platform::Component {
public:
    void Init(platform::Ref<platform::SceneObject> home);
    void Init(platform::Ref<platform::SceneObject> destination, const DAO::Moda_makeup_data& makeup);
    void Hide();
    void Clear();
};
