// What happens in one clip, and which two skills count more or less in it.
#pragma once
#include <array>
#include <vector>

#include "platform/scene/Component.h"
#include "simulation/video/cards/CardsDAO.h"

namespace platform {
class Label;
class Panel;
class Tag;
class Widget;
}  // namespace platform
class SkillChip;

class UISituationBox : public platform::Component {
public:
    using SituationModifier = CardsDAO::SituationModifier;

    void Fill(const DAO::Situation_card* situation, int clip, int clips);  // face down
    void startRecording();
    void stopRecording();
    void endRecording();
    void PopModifiersOf(const DAO::Action_card& card);  // those that change its points

    DAO::Link<const DAO::Situation_card> situation;
    std::array<SituationModifier, 2> modifiers;

    // ---- Set by its template.
    platform::Ref<platform::Widget> front, back, rules;
    platform::Ref<platform::Label> counter, counterOnBack, situationText;
    platform::Ref<platform::Tag> section;
    std::vector<platform::Ref<SkillChip>> badges;
};
