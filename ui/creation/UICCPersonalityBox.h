// One kind of person.
#pragma once
#include "platform/scene/Component.h"
#include "simulation/vidstar/VidstarDAO.h"

namespace DAO {
struct Perks;
}  // namespace DAO
class CharacterCreation;
class UICCPersonality;

class UICCPersonalityBox : public platform::Component {
public:
    void Fill(VidstarDAO::Perks perk, bool selected);
    void OnClick();
    void OnHover();

    platform::Ref<CharacterCreation> cc;
    platform::Ref<UICCPersonality> uiPersonality;
    bool selectedByDefault = false;
    VidstarDAO::Perks perk = VidstarDAO::Perks::Undefined;
    void Start() override;
};
