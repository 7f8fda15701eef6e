// One of those whom RealtimeCharacterGenerator films.
#pragma once
#include <memory>

#include "platform/scene/Component.h"
#include "simulation/video/studio/RealtimeCharacterGenerator.h"

namespace platform {
// These are only declared, because the header needs them just inside Ref and shared_ptr; code that
// looks into one must include its own header.
class Animator;
class Camera;
class RenderTexture;
class SceneObject;
}  // namespace platform
namespace DAO {
struct Cloth_item;
struct Cloth_owned;
}  // namespace DAO
class PlayerCustomizer;
class VidstarController;

class RealtimeCharacterInstance : public platform::Component {
public:
    // The parameters come by value, so a routine that goes on over several frames keeps its own
    // copies and doesn't depend on variables its caller has already left.
    platform::Routine cSetup(platform::Ref<VidstarController> vidstar, int id,
                             RealtimeCharacterGenerator::OnComplete callback);
    void SetTrigger(RealtimeCharacterGenerator::eAnimTrigger trigger);
    void SetCloth(const DAO::Cloth_item* cloth, const DAO::Cloth_owned* owned);
    void Redress();
    void Release();
    // The caller shares the ownership, so the texture lives on while somebody holds it, even after
    // this component is gone. Null until one has been made.
    std::shared_ptr<platform::RenderTexture> GetRT() const { return renderTexture; }

    platform::Ref<platform::SceneObject> player;
    int id = 0;
    void Update() override;
    void OnPause(bool paused) override;

private:
    platform::Ref<platform::Camera> myCamera;
    platform::Ref<platform::Animator> animator;
    platform::Ref<PlayerCustomizer> customizer;
    platform::Ref<VidstarController> vidstar;
    std::shared_ptr<platform::RenderTexture> renderTexture;
    RealtimeCharacterGenerator::OnComplete callback;
    bool hasToRecreate = false;
};
