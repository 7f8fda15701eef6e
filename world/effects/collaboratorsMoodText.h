// Says in what mood the collaborator is whom the player deals with.
#pragma once
#include <string>

#include "platform/scene/Component.h"

class VidstarController;
namespace DAO {
struct Friend_data;
}

class collaboratorsMoodText : public platform::Component {
public:
    void Update() override;
    void SetCollaboratorMoodText();

    std::string actualname;
    DAO::Friend_data* friendInteracting = nullptr;
};
