// Skills that only one kind of channel has: families of instruments, ways to cook.
#pragma once
#include <string>

#include "platform/scene/Component.h"

namespace platform {
class Image;
class Label;
}  // namespace platform
namespace DAO {
struct Vidstar_skill;
}
class VidstarController;

class UIMyInfoScreenSpecific : public platform::Component {
public:
    void initialize(const VidstarController& vidstar);

    // ---- Set by its template.
    std::string rowTemplate;
    platform::Ref<platform::SceneObject> BoxSkillsGO, boxDestacado;
    platform::Ref<platform::Image> imageDestacado;
    platform::Ref<platform::Label> textDestacado;
};
