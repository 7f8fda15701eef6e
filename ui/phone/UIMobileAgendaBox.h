// The details of an event or exam: going there, whom to take along, what it costs.
#pragma once
#include <memory>

#include "platform/scene/Component.h"

namespace platform {
class Button;
class Picture;
}  // namespace platform
namespace DAO {
struct Agenda;
}  // namespace DAO
class UIMobileAgendaBoxList;
class VidstarController;
enum class EFriendRelation : int;

class UIMobileAgendaBox : public platform::Component {
public:
    void Init(DAO::Agenda& entry, UIMobileAgendaBoxList& row);
    void toggleDetail();
    void toggleAssistEvent();  // the buy button
    float calculateEventCost() const;
    void enableBuyButton();
    void CheckAvaibility();
    void UpdateSecondLineEvent();
    void activatefriendsButtons();
    bool IsBlackberryEvent() const;
    std::shared_ptr<platform::Picture> getRelationIcon(EFriendRelation relation) const;
    void buttonFriendClicked(int slot);
    void buttonAddFriendClicked(VidstarController& vidstar, platform::Ref<platform::Button> button);
    void buttonPromoteClicked();

    // The first house's event is prepared for the player.
    void PopulateNarrativaConcertAutomatic();
    void PopulateNarrativaRestauranteAutomatic();
    void PopulateNarrativaPasarelaAutomatic();
};
