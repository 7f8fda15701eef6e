/*
 * Tracks which garment is on each place during a fitting, starting from what the avatar wears.
 * Changes go through Set, which notes them in worn_, the whole state, and in changed_, the part
 * that Dress writes to an avatar. PutOn also remembers the last top and trousers, so they can
 * return after a dress.
 */
#include "characters/avatar/Outfit.h"

#include "characters/avatar/AvatarData.h"
#include "data/tables/Cloth_item.h"
#include "simulation/shops/fashion/ClothType.h"
#include "simulation/vidstar/VidstarController.h"

using enum ClothType;

Outfit::Outfit(const VidstarController& vidstar) : sex_(int(vidstar.avatar->sex)) {
    for (const ClothType place : {jacket, dress, torso, legs, shoes, hat, glasses, piercing, neck}) {
        const AvatarData::Piece* const piece = vidstar.avatar->GetPiece(place);
        Set(place, piece && piece->Id_cloth > 0 ? ClothDAO::GetCloth(piece->Id_cloth) : nullptr);
    }
    // The loop above filled changed_ through Set. Emptied here, it makes Dress write only what
    // PutOn changes later.
    changed_.clear();
    lastTorso_ = worn_[torso];
    lastLegs_ = worn_[legs];
}

void Outfit::Set(ClothType place, const DAO::Cloth_item* garment) {
    if (!garment) garment = ClothDAO::GetBasicCloth(place, sex_);
    worn_[place] = changed_[place] = garment;
}

void Outfit::PutOn(const DAO::Cloth_item& garment) {
    const auto place = ClothType(garment.Type);
    if (place == torso) lastTorso_ = &garment;
    if (place == legs) lastLegs_ = &garment;
    if (place == torso || place == legs || place == dress) {
        // A basic dress counts as no dress, so putting it on brings top and trousers back.
        const bool isDress = place == dress && !ClothDAO::IsBasicCloth(garment);
        Set(torso, isDress ? nullptr : lastTorso_);
        Set(legs, isDress ? nullptr : lastLegs_);
        Set(dress, nullptr);
    }
    // Must come last, because the lines above empty the place of the dress.
    Set(place, &garment);
}

void Outfit::Dress(AvatarData& avatar) const {
    for (const auto& [place, garment] : changed_)
        avatar.SetClothToPiece(place, garment, garment ? ClothDAO::GetOwned(garment->Id) : nullptr);
}

bool Outfit::Has(const DAO::Cloth_item& garment) const {
    const auto found = worn_.find(ClothType(garment.Type));
    // Compares addresses, not ids: an equal copy of the row doesn't count as worn.
    return found != worn_.end() && found->second == &garment;
}

bool Outfit::IsSeenAt(ClothType place) const {
    const auto found = worn_.find(place);
    if (found == worn_.end() || !found->second || ClothDAO::IsBasicCloth(*found->second)) return false;
    return (place != torso && place != legs) || !IsSeenAt(dress);
}

ClothDAO::Clothes Outfit::Garments() const {
    ClothDAO::Clothes seen;
    for (const auto& [place, garment] : worn_)
        if (IsSeenAt(place)) seen.push_back(garment);
    return seen;
}
