#include "simulation/scene/GameHelper.h"

#include "characters/machine/CharacterMoveTo.h"
#include "characters/machine/PlayerStateManager.h"
#include "platform/scene/SceneObject.h"
#include "platform/space/NavAgent.h"
#include "platform/space/NavMesh.h"

bool GameHelper::GetNavMeshPositionAnywhereInRadius(platform::vec3 center, float radius,
                                                    platform::vec3& result) {
    for (int degrees = 0; degrees < 360; degrees += 20) {
        const float turn = glm::radians(float(degrees));
        const platform::vec3 direction(-std::sin(turn), 0, -std::cos(turn));
        if (const auto point = platform::NavMesh::Nearest(center + direction * radius, 0.1f)) {
            result = *point;
            return true;
        }
    }
    return false;
}

void GameHelper::PutAt(PlayerStateManager& body, const platform::SceneObject& place) {
    body.GetObject().SetPosition(place.GetPosition());
    body.GetObject().SetTurn(place.GetTurn());
    if (body.chrMoveto && body.chrMoveto->agent) body.chrMoveto->agent->Warp(place.GetPosition());
}
