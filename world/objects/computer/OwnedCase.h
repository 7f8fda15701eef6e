// The case of the computer that the player owns in a group: it stands for the whole computer.
#pragma once
#include "data/Link.h"

namespace DAO {
struct Technology_item;
struct Technology_owned;
}  // namespace DAO

struct OwnedCase {
    DAO::Link<DAO::Technology_owned> owned;
    DAO::Link<const DAO::Technology_item> item;

    static OwnedCase Find(int group);  // none of both if there is none
};
