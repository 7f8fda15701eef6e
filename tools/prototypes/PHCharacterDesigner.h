// Builds a character of seven parts, each in one of its variants.
#pragma once
#include <array>
#include <cstdint>
#include <vector>

#include "platform/core/Ref.h"
#include "platform/scene/Component.h"

namespace platform {
class SceneObject;
}

class PHCharacterDesigner : public platform::Component {
public:
    using Config = std::array<std::uint8_t, 7>;
    using Thing = platform::Ref<platform::SceneObject>;

    const Config& GetCurrentConfig() const { return config; }
    Thing Generate();
    Thing GenerateWithConfig(const Config& parts);
    Thing GenerateWithConfig(Thing character, const Config& parts);
    static std::vector<platform::SceneObject*> AddChilds(platform::SceneObject& of,
                                                         std::vector<platform::SceneObject*> list);

    Config config{0, 0, 1, 0, 1, 3, 1};

    // ---- Set by its template.
    platform::Ref<platform::SceneObject> root;

    void Start() override;
};
