// The list of outfits.
#pragma once
#include <cstdint>

#include "platform/scene/Component.h"

namespace DAO {
struct Moda_set;
}  // namespace DAO
class UIModaOutfitListItem;

class UIModaOutfitList : public platform::Component {
public:
    void Init();
    void CreateOutfit(DAO::Moda_set& set);
    void AddItem(UIModaOutfitListItem& item);
    void RemoveItem(std::int64_t id);
    void ResetOutfits();
};
