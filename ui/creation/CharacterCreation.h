// The scene in which the player makes a Vidstar: who stands there, and what was chosen so far.
#pragma once
#include <functional>
#include <memory>

#include "platform/core/Event.h"
#include "platform/scene/Component.h"
#include "simulation/vidstar/VidstarDAO.h"

namespace DAO {
struct Perks;
}  // namespace DAO
class AvatarData;
class PlayerCustomizer;

class CharacterCreation : public platform::Component {
public:
    bool loaded = false;
    std::shared_ptr<AvatarData> avatar;
    platform::Ref<PlayerCustomizer> customizer;
    VidstarDAO::Perks selectedPerks = VidstarDAO::Perks::Undefined;

    void Apply(std::function<void()> callback);  // makes the body anew; nothing until the scene is loaded
    void ActiveRotateCharacter(bool active);
    void OnCameraRotate(float x, float y);
    void FacePlayer();  // turns softly, whichever way the player had turned the Vidstar

    void Awake() override;
    void Start() override;
    void OnEnable() override;
    void OnDisable() override;

private:
    static platform::Routine cLoad(platform::Ref<CharacterCreation> self);
    platform::Subscription move_;
    platform::Tweens::Id facing_ = 0;
};
