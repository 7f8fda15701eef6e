// Builds a character of seven parts, each in one of its variants.
#pragma once
#include <array>
#include <cstdint>
#include <string>
#include <vector>

#include "platform/scene/Component.h"
#include "world/SceneRefs.h"

class PHCharacterDesigner : public platform::Component {
public:
    static constexpr std::size_t parts = 7;
    using Config = std::array<std::uint8_t, parts>;
    using Variants = std::vector<std::string>;  // models

    const Config& GetCurrentConfig() const { return config; }
    Node Generate();
    Node GenerateWithConfig(const Config& chosen);
    Node GenerateWithConfig(Node character, const Config& chosen);

    Config config{0, 0, 1, 0, 1, 3, 1};

    // ---- Set by its template.
    std::string root;  // a template with a skeleton
    Variants skins, hairs, eyebrows, eyes, mouths, clothes, pants;

    void Start() override;
};
