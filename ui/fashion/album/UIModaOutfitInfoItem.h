// One garment of it.
#pragma once
#include <cstdint>

#include "platform/scene/Component.h"

namespace DAO {
struct Cloth_item;
}  // namespace DAO

class UIModaOutfitInfoItem : public platform::Component {
public:
    std::int64_t GetClothId() const;  // -1: none
    void Init(DAO::Cloth_item& cloth);
    void FillData();
};
