#include "platform/render/Material.h"

#include <algorithm>
#include <cmath>

#include "platform/render/Texture.h"

namespace platform {

namespace {

vec3 Linear(vec4 colour) {
    return glm::pow(glm::max(vec3(colour), vec3(0)), vec3(2.2f));
}

}  // namespace

const Material::Property* Material::Find(std::string_view name) const {
    for (const Property& property : properties_)
        if (property.name == name) return &property;
    return nullptr;
}

Material::Property& Material::Need(std::string_view name) {
    if (const Property* found = Find(name)) return const_cast<Property&>(*found);
    properties_.emplace_back().name = name;
    return properties_.back();
}

// Gives this change a number that no other material has had, because a new material may get the address
// of a deleted one.
void Material::Changed() {
    static std::atomic<std::uint32_t> latest = 1;  // scenes load on their own thread
    changes_ = ++latest;
}

bool Material::Has(std::string_view property) const {
    return Find(property) != nullptr;
}

void Material::SetColour(std::string_view property, Colour colour) {
    const vec4 value(colour.r, colour.g, colour.b, colour.a);
    Property& found = Need(property);
    if (found.value != value) found.value = value, Changed();
}

Colour Material::GetColour(std::string_view property) const {
    const Property* found = Find(property);
    return found ? Colour{found->value.x, found->value.y, found->value.z, found->value.w} : Colour{};
}

void Material::SetNumber(std::string_view property, float value) {
    Property& found = Need(property);
    if (found.value != vec4(value)) found.value = vec4(value), Changed();
}

float Material::GetNumber(std::string_view property) const {
    const Property* found = Find(property);
    return found ? found->value.x : 0;
}

void Material::SetTexture(std::string_view property, std::shared_ptr<Texture> texture) {
    Property& found = Need(property);
    if (found.texture != texture) found.texture = std::move(texture), Changed();
}

std::shared_ptr<Texture> Material::GetTexture(std::string_view property) const {
    const Property* found = Find(property);
    return found ? found->texture : nullptr;
}

const Material::Look& Material::GetLook() const {
    if (lookIsOf_ == changes_) return look_;
    lookIsOf_ = changes_;
    look_ = {};
    static constexpr std::string_view colours[] = {"_Color", "_Color", "_Color2", "_Color3", "_Color4"};
    const Property* base = Find("_Color");
    const float alpha = base ? base->value.w : 1;
    if (const Property* found = tint > 0 && tint <= 4 ? Find(colours[tint]) : nullptr)
        look_.tint = vec4(Linear(found->value), alpha);
    look_.tint.w = alpha;
    look_.seeThrough = alpha < .995f && GetNumber("_Mode") > 0;

    // The stronger a surface glows, the less light it takes from the room.
    if (const Property* glow = Find("_EmissionColor")) {
        const vec3 light = Linear(glow->value);
        const float strongest = std::max({light.x, light.y, light.z});
        if (strongest > 0)
            look_.emission =
                vec4(light / strongest * std::min(std::max(strongest, 1.f), 1.5f), std::min(strongest, 1.f));
    }
    look_.gloss = std::clamp(GetNumber("_Glossiness"), 0.f, 1.f);
    look_.metal = std::clamp(GetNumber("_Metallic"), 0.f, 1.f);
    look_.grain = std::clamp(GetNumber("_Grain"), -1.f, 1.f);
    if (const Property* picture = Find("_MainTex")) look_.texture = picture->texture.get();
    if (const Property* map = Find("_EmissionMap")) look_.emissionMap = map->texture.get();
    return look_;
}

}  // namespace platform
