// One channel in the ranking, and whether it climbed.
#pragma once
#include "platform/core/Ref.h"
#include "platform/core/Routine.h"
#include "platform/scene/Component.h"

namespace DAO {
struct Channel;
}
class VidstarController;

class UIBoxRanking : public platform::Component {
public:
    platform::Routine Init(int num, platform::Ref<VidstarController> owner, DAO::Channel* channel);
    void ButtonVerPerfil();
    void ButtonAddSocial();

    platform::Ref<VidstarController> vidstar;
};
