// The model as one sees her or him.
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

class ModaPlayerView : public platform::Component {
public:
    using OnModelFinishedAction = std::function<void()>;

    void Update() override;
    void LateUpdate() override;
    void Init3D();
    void setAvatar();  // after a change
    void setCloth(ClothType pieceType, const DAO::Cloth_item* cloth);
    const std::shared_ptr<AvatarData>& getAvatarData() const { return avatar; }
    void GoTo(platform::vec3 pos, EModaMinigameModelState state, OnModelFinishedAction _callback);
    void Warp(platform::vec3 pos);
    void FinishPose(int score, OnModelFinishedAction _callback);
    void StartPose() { SetStartPosing(); }
    void setSpeed(float speed);
    void SetWalking();
    void SetStartPosing();
    void SetIdle();
    void SetPoseGood();
    void SetPoseBad();
    void SetPoseRegular();

    EModaMinigameModelState currentState = EModaMinigameModelState::Dressing;
    platform::Ref<platform::NavAgent> NavmeshAgent;
    std::string m_animatorController, m_animatorController_f;
    platform::Ref<platform::Animator> m_animator;
    OnModelFinishedAction finishedActionCallback;
    Node m_3DInstance;
    platform::quat goBackRotation{1, 0, 0, 0};
    std::shared_ptr<AvatarData> avatar;
};
