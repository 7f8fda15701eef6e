#include "platform/render/Renderer.h"

#include <algorithm>

#include "platform/render/Material.h"
#include "platform/render/Solid.h"
#include "platform/render/Stage.h"

namespace platform {

Renderer::Renderer() = default;
Renderer::~Renderer() = default;

void Renderer::OnEnable() {
    Stage::Get().Enter(*this);
}
void Renderer::OnDisable() {
    Stage::Get().Leave(*this);
}

void Renderer::Cover(const std::shared_ptr<const Veil>& veil) {
    std::erase_if(veils_, [&](const auto& known) { return known.expired() || known.lock() == veil; });
    veils_.push_back(veil);
}

float Renderer::GetSeenAlpha() const {
    float seen = 1;
    for (const auto& known : veils_)
        if (const auto veil = known.lock()) seen = std::min(seen, veil->seen);
    return alpha * seen;
}

bool Renderer::ThrowsShadow() const {
    return castsShadow && std::ranges::none_of(veils_, [](const auto& known) {
               const auto veil = known.lock();
               return veil && !veil->keepsShadow;
           });
}

Material& Renderer::GetMaterial(int index) {
    const std::size_t i = std::size_t(index);
    if (!areOwn_.at(i)) {
        materials_[i] = std::make_shared<Material>(*materials_[i]);
        areOwn_[i] = true;
    }
    return *materials_[i];
}

Material& Renderer::GetSharedMaterial(int index) const {
    return *materials_.at(std::size_t(index));
}

void Renderer::SetMaterial(int index, std::shared_ptr<Material> material) {
    if (!material) throw std::invalid_argument("a surface needs a material");
    materials_.at(std::size_t(index)) = std::move(material);
    areOwn_[std::size_t(index)] = false;
}

void Renderer::SetMaterials(std::vector<std::shared_ptr<Material>> materials) {
    materials_ = std::move(materials);
    areOwn_.assign(materials_.size(), false);
    const Colour tints[] = {tint1, tint2, tint3, tint4};
    static constexpr const char* names[] = {"_Color", "_Color2", "_Color3", "_Color4"};
    for (int i = 0; i < CountMaterials(); ++i)
        for (int tint = 1; tint <= 4; ++tint)
            if (tints[tint - 1].a > 0 && materials_[std::size_t(i)]->tint == tint)
                GetMaterial(i).SetColour(names[tint - 1], tints[tint - 1]);
}

}  // namespace platform
