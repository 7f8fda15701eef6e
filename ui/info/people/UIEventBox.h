// One event in the list.
#pragma once
#include "platform/scene/Component.h"

namespace DAO {
struct Event;
}  // namespace DAO
class VidstarController;

class UIEventBox : public platform::Component {
public:
    DAO::Event* eventReference = nullptr;
    platform::Routine FillData(DAO::Event& event);
    void buttonPay();
    void buttonFriendClicked(int numButton);
    void buttonAddFriendClicked(VidstarController& vidstar);
};
