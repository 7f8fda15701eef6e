#include "world/places/BlackMarket.h"

#include "characters/avatar/AvatarData.h"
#include "characters/people/guests/Seller.h"
#include "data/tables/Cloth_item.h"
#include "data/tables/Cloth_owned.h"
#include "data/tables/Decoration_item.h"
#include "data/tables/Decoration_owned.h"
#include "platform/core/Random.h"
#include "platform/scene/SceneObject.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/DecorationDAO.h"
#include "simulation/scene/Game.h"
#include "simulation/shops/fashion/ClothDAO.h"
#include "simulation/vidstar/VidstarController.h"

using platform::Random;

static constexpr int soldAtParties = 1;  // a Buy_location

BlackMarket::BlackMarket()
    : hasShop_(Random::Shared().Range(0, 2) == 0 || *isEveryNight),
      decorations_(DecorationDAO::GetAllWithLocation(soldAtParties, Game::instance->num_house)),
      clothes_(ClothDAO::GetAllWithLocation(soldAtParties, int(Engine::Get()->vidstar->avatar->sex))) {
    for (const DAO::Decoration_owned* owned : DecorationDAO::GetOwned())
        std::erase_if(decorations_,
                      [owned](const DAO::Decoration_item* item) { return item->Id == owned->Id_decoration; });
    for (const DAO::Cloth_owned* owned : ClothDAO::GetOwneds())
        std::erase_if(clothes_, [owned](const DAO::Cloth_item* item) { return item->Id == owned->Id_cloth; });
}

void BlackMarket::Employ(Seller& seller) const {
    if (!IsOpen()) return seller.GetObject().SetActive(false);
    Random& chance = Random::Shared();
    const bool sellsDecoration = clothes_.empty() || (!decorations_.empty() && chance.Range(0, 2) == 0);
    seller.sellType = 0;
    seller.questNumber = 1;
    seller.rewardDeco = sellsDecoration ? decorations_[chance.Index(decorations_.size())] : nullptr;
    seller.rewardCloth = sellsDecoration ? nullptr : clothes_[chance.Index(clothes_.size())];
}
