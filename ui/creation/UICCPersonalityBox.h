// One kind of person: a row with its name and what it means.
#pragma once
#include "platform/scene/Component.h"
#include "simulation/vidstar/VidstarDAO.h"

namespace platform {
class ListRow;
}  // namespace platform
class UICCPersonality;

class UICCPersonalityBox : public platform::Component {
public:
    void Fill(VidstarDAO::Perks perk, bool selected);
    void OnClick();

    bool selectedByDefault = false;
    VidstarDAO::Perks perk = VidstarDAO::Perks::Undefined;
    void Awake() override;

private:
    platform::Ref<platform::ListRow> row_;
    platform::Ref<UICCPersonality> step_;
};
