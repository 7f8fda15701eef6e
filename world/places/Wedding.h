// The player's wedding: half a minute to watch. Its people are only bodies; none of them has a mind.
#pragma once
#include <cstdint>
#include <memory>
#include <string>
#include <vector>

#include "world/SceneRefs.h"
#include "world/places/Place.h"

class AvatarData;
namespace DAO {
struct Friend_data;
}
namespace platform {
class Animator;
class Label;
}  // namespace platform

class Wedding : public Place {
public:
    static inline int justMarriedVidstarID = -1;  // -1: nobody. Game makes the marriage true.
    static constexpr std::size_t maxInvitados = 16;

    platform::Routine cSetup() override;
    platform::Routine cEnd() override;
    void finalizarEscena();
    static std::vector<DAO::Friend_data*> GuestList(std::int64_t partner);

    Node trSitPositions;           // its children are the chairs
    Node activeSpot, passiveSpot;  // at the altar: the player's, the partner's
    std::string originalPlayer;    // template of everybody here
    std::string activeRuntimeController, passiveRuntimeController, guestController;
    platform::Ref<platform::Animator> animatorCamera;
    platform::Ref<platform::Label> names;

private:
    void Add(const AvatarData& look, platform::SceneObject& spot, const std::string& controller);
    platform::Routine cSeatGuests(std::int64_t partner, int colour);

    std::vector<platform::Ref<platform::Animator>> cast_;  // they all begin together
};
