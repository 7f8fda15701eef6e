// Whatever can be seen in a scene: models, people, sprites, lines, particles.
//     for (Renderer* one : lamp.FindComponents<Renderer>()) one->outline = Colour{1, 1, 1, .9f};
// Change fields and materials at any time: the picture follows.
#pragma once
#include <cstdint>
#include <memory>
#include <string_view>
#include <vector>

#include "platform/core/Math.h"
#include "platform/scene/Component.h"

namespace platform {

class FlatBatch;
class Material;
class Solid;
struct Eye;

// Fades the things that it covers. When its owner drops it, they are seen as before.
struct Veil {
    float seen = 1;  // what is left of them; 0 hides them
    bool keepsShadow = true;
};

class Renderer : public Component {
public:
    Renderer();
    ~Renderer() override;

    bool castsShadow = true;
    bool isLit = true;           // false: its colours as they are, whatever the light
    float alpha = 1;             // fades the whole thing; 0 hides it and keeps its shadow
    Colour outline{1, 1, 1, 0};  // a line around it, over everything; alpha 0: none
    // For templates: _Color to _Color4 of all its materials; alpha 0 keeps the model's own.
    Colour tint1{1, 1, 1, 0}, tint2{1, 1, 1, 0}, tint3{1, 1, 1, 0}, tint4{1, 1, 1, 0};

    virtual Box GetBounds() const = 0;  // in the world

    // ---- Veils, for whatever hides this for a while: `alpha` and `castsShadow` stay as they are. Of several
    // veils, the thickest counts.
    void Cover(const std::shared_ptr<const Veil>& veil);
    void CoverLike(const Renderer& other) { veils_ = other.veils_; }
    float GetSeenAlpha() const;  // with the veils, as it is drawn
    bool ThrowsShadow() const;

    // ---- Materials. Shared ones change everything that looks alike.
    int CountMaterials() const { return int(materials_.size()); }
    Material& GetMaterial(int index = 0);  // its own; copied at the first call
    Material& GetSharedMaterial(int index = 0) const;
    const std::vector<std::shared_ptr<Material>>& GetSharedMaterials() const { return materials_; }
    void SetMaterial(int index, std::shared_ptr<Material> material);

    void OnEnable() override;  // who overrides these calls them too
    void OnDisable() override;

protected:
    friend class Stage;
    friend class View;
    // Models: brings the places in solid_ up to date and notes there if anything moved.
    virtual void Follow() {}
    // Flat things: a number that changes with their look, and what they look like to this eye.
    virtual std::uint64_t GetStamp() const { return 0; }
    virtual bool IsOnTop() const { return false; }  // nothing hides it
    virtual void Fill(FlatBatch& batch, const Eye& eye) const {}
    std::unique_ptr<Solid> solid_;  // only models have one

    void SetMaterials(std::vector<std::shared_ptr<Material>> materials);

private:
    std::vector<std::shared_ptr<Material>> materials_;
    std::vector<bool> areOwn_;
    std::vector<std::weak_ptr<const Veil>> veils_;
    std::uint64_t stamp_ = 0;  // of a flat thing, when it was last looked at
    Box seen_;
};

}  // namespace platform
