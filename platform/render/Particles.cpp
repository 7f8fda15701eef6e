#include "platform/render/Particles.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

namespace platform {

class ParticleEffect {};

Particles::Particles() = default;
Particles::~Particles() = default;
void Particles::Play() {
    UNBUILT;
}
void Particles::Stop() {
    UNBUILT;
}
void Particles::Clear() {
    UNBUILT;
}
void Particles::Emit(int) {
    UNBUILT;
}
bool Particles::IsPlaying() const {
    return UNBUILT;
}
Box Particles::GetBounds() const {
    return {};
}
void Particles::OnEnable() {
    Renderer::OnEnable();
}
void Particles::Update() {}

}  // namespace platform
