// One member of the player's video network.
#pragma once
#include "platform/core/Ref.h"
#include "platform/core/Routine.h"
#include "platform/scene/Component.h"

namespace DAO {
struct Network_user;
}
class VidstarController;

class UIBoxMember : public platform::Component {
public:
    platform::Routine Fill(int num, DAO::Network_user* user);
    void ButtonVerPerfil();

    platform::Ref<VidstarController> vidstar;
};
