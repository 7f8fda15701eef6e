// How a surface looks: properties by name. Materials come with a model and are shared by all who show it;
// Renderer::GetMaterial makes an own copy at the first change.
//     renderer.GetMaterial(0).SetColour("_Color", Colour::FromHex("EE8F7C"));
// What the renderer knows:
//     _Color            multiplies the surfaces that the model marks with tint 1; its alpha everything
//     _Color2 .. 4      the same for tint 2 to 4
//     _MainTex          picture on the surface; on a see-through one it takes its own alpha, and its colours
//                       are multiplied by it
//     _EmissionColor    light of its own; _EmissionMap limits it to a picture
//     _Glossiness, _Metallic, _Grain (wood)     0 to 1
//     _Mode             0 opaque, 1 see-through
#pragma once
#include <cstdint>
#include <memory>
#include <string>
#include <string_view>
#include <vector>

#include "platform/core/Math.h"

namespace platform {

class Texture;

class Material {
public:
    explicit Material(std::string name = {}) : name(std::move(name)) {}

    std::string name;

    bool Has(std::string_view property) const;
    void SetColour(std::string_view property, Colour colour);
    Colour GetColour(std::string_view property) const;  // white if it was never set
    void SetNumber(std::string_view property, float value);
    float GetNumber(std::string_view property) const;
    void SetTexture(std::string_view property, std::shared_ptr<Texture> texture);
    std::shared_ptr<Texture> GetTexture(std::string_view property) const;

    int tint = 0;  // which of the colours the surface takes; fixed by the model

    // What drawing needs, worked out after a change.
    struct Look {
        vec4 tint{1};      // linear
        vec4 emission{0};  // linear; w: how much of the room's light it covers
        float gloss = 0, metal = 0, grain = 0;
        bool seeThrough = false;
        Texture *texture = nullptr, *emissionMap = nullptr;
        friend bool operator==(const Look&, const Look&) = default;
    };
    const Look& GetLook() const;
    std::uint32_t GetChanges() const {
        return changes_;
    }  // another number after each change, of any material

private:
    struct Property {
        std::string name;
        vec4 value{1};
        std::shared_ptr<Texture> texture;
    };
    const Property* Find(std::string_view name) const;
    Property& Need(std::string_view name);
    void Changed();

    std::vector<Property> properties_;
    std::uint32_t changes_ = 1;
    mutable Look look_;
    mutable std::uint32_t lookIsOf_ = 0;
};

}  // namespace platform
