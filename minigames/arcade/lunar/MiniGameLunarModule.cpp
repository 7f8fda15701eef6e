#include "minigames/arcade/lunar/MiniGameLunarModule.h"

#include "platform/core/Unbuilt.h"
#include "platform/render/Particles.h"
#include "platform/scene/ComponentType.h"

COMPONENT(MiniGameLunarModule, gravity, JumpForce, sideForce, xMinSpawn, xMaxSpawn, limitVelocityY,
          limitVelocityX, fuelConsumption, fxFlames, goFXExplosion)

void MiniGameLunarModule::Start() {
    UNBUILT;
}
void MiniGameLunarModule::OnEnable() {
    UNBUILT;
}
void MiniGameLunarModule::OnDisable() {
    UNBUILT;
}
void MiniGameLunarModule::Update() {
    UNBUILT;
}
void MiniGameLunarModule::FixedUpdate() {
    UNBUILT;
}
void MiniGameLunarModule::OnCollisionEnter2D(const platform::Collision2D&) {
    UNBUILT;
}
void MiniGameLunarModule::StartGame() {
    UNBUILT;
}
void MiniGameLunarModule::Success() {
    UNBUILT;
}
void MiniGameLunarModule::Disable() {
    UNBUILT;
}
void MiniGameLunarModule::Stop() {
    UNBUILT;
}
void MiniGameLunarModule::AddForceUp() {
    UNBUILT;
}
void MiniGameLunarModule::AddForceLeft() {
    UNBUILT;
}
void MiniGameLunarModule::AddForceRight() {
    UNBUILT;
}
void MiniGameLunarModule::OnNavigate(float, float, float, float) {
    UNBUILT;
}
