// What somebody wears while trying clothes on, and what goes together: a dress takes the place of top and
// trousers, and those come back when it is taken off.
//     Outfit outfit(vidstar);   outfit.PutOn(hat);   outfit.Dress(*vidstar.avatar);
#pragma once
#include <map>

#include "simulation/shops/fashion/ClothDAO.h"

class AvatarData;

class Outfit {
public:
    explicit Outfit(const VidstarController& vidstar);

    void PutOn(const DAO::Cloth_item& garment);
    void Dress(AvatarData& avatar) const;  // in what was changed, as it was dyed

    bool Has(const DAO::Cloth_item& garment) const;  // the empty one where nothing is worn
    bool IsSeenAt(ClothType place) const;            // something is there, and no dress over it
    ClothDAO::Clothes Garments() const;              // all that is seen

private:
    void Set(ClothType place, const DAO::Cloth_item* garment);  // none: the empty one

    int sex_;
    std::map<ClothType, const DAO::Cloth_item*> worn_, changed_;
    const DAO::Cloth_item *lastTorso_ = nullptr, *lastLegs_ = nullptr;
};
