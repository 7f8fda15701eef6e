// How well the player gets on with the friend they talk to.
#pragma once
#include "platform/scene/Component.h"

class UIBoxRelacioStatus : public platform::Component {
public:
    void CheckData();
    void Dismiss();
    void startAnimArrows(float relDelta);
    void CheckIfFriendIsCollaborator();
    void UpdateBarImage();
    void EnableCosmetic();
    void DisableCosmetic();

    void OnDisable() override;
    void Update() override;
};
