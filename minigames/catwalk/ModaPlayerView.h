// The model as one sees her or him: a body without a mind, in the dressing room and on the catwalk.
#pragma once
#include <functional>
#include <memory>
#include <string>

#include "minigames/catwalk/EModaMinigameState.h"
#include "platform/core/Math.h"
#include "platform/scene/Component.h"
#include "world/SceneRefs.h"

class AvatarData;
enum class ClothType : int;
namespace DAO {
struct Cloth_item;
}
namespace platform {
class NavAgent;
}
class PlayerCustomizer;

class ModaPlayerView : public platform::Component {
public:
    using OnModelFinishedAction = std::function<void()>;

    void Update() override;
    void LateUpdate() override;
    void Init3D();     // somebody new
    void setAvatar();  // after a change
    void setCloth(ClothType pieceType, const DAO::Cloth_item* cloth);
    const std::shared_ptr<AvatarData>& getAvatarData() const { return avatar; }
    void SetMovements(const std::string& controller);

    // ---- The callback is called once, when the way or the pose is over.
    void GoTo(platform::vec3 pos, EModaMinigameModelState state, OnModelFinishedAction _callback);
    void Warp(platform::vec3 pos);
    void StartPose();
    void setSpeed(float speed);

    EModaMinigameModelState currentState = EModaMinigameModelState::Dressing;
    platform::Ref<platform::NavAgent> NavmeshAgent;
    std::string m_animatorController = "Animator/ModaModel";  // in the dressing room
    platform::Ref<platform::Animator> m_animator;
    std::shared_ptr<AvatarData> avatar;

private:
    void Trigger(std::string_view wanted);
    bool HasFinished() const;

    Node m_3DInstance;
    platform::Ref<PlayerCustomizer> customizer_;
    OnModelFinishedAction finishedActionCallback;
    platform::quat goBackRotation{1, 0, 0, 0};  // who walks back doesn't turn
};
