// What happens in one clip, and which two skills count more or less in it.
#pragma once
#include "data/Link.h"
#include "platform/scene/Component.h"
#include "simulation/video/cards/CardsDAO.h"

namespace DAO {
struct Situation_card;
}

class UISituationBox : public platform::Component {
public:
    using SituationModifier = CardsDAO::SituationModifier;

    void Fill(const DAO::Situation_card* situation);
    SituationModifier getModifierValues(int which) const;  // 1 to 3
    void startRecording();
    void stopRecording();
    void endRecording();

    DAO::Link<const DAO::Situation_card> situation;
    int modifier1 = 0, modifier2 = 0;
    SituationModifier modifier1_values, modifier2_values;
};
