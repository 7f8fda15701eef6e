// A card in short: its name and what it is worth.
#pragma once
#include "data/Link.h"
#include "platform/scene/Component.h"

namespace DAO {
struct Action_card;
}

class UIClipBox : public platform::Component {
public:
    void Fill(const DAO::Action_card* card);

    DAO::Link<const DAO::Action_card> card;
};
