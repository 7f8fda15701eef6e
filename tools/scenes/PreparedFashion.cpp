// What a prepared fashion channel owns and knows:
//     outfits=4       so many outfits
//     backdrops=1     all backdrops
//     workbench=9     this row of Moda_shop_data; may be given several times
//     fashionable=1   every talent that unlocks a kind of video
#include "data/tables/Moda_set.h"
#include "data/tables/Moda_shop_data.h"
#include "platform/core/Text.h"
#include "services/utilities/EnumUtil.h"
#include "simulation/engine/Engine.h"
#include "simulation/shops/PuchaseState.h"
#include "simulation/shops/fashion/ModaLibraryDAO.h"
#include "simulation/shops/fashion/ModaSetCreatorDAO.h"
#include "simulation/shops/fashion/ModaSetOwnedDAO.h"
#include "simulation/shops/fashion/ModaShopDAO.h"
#include "simulation/shops/fashion/ModaStyle.h"
#include "simulation/vidstar/TalentTree.h"
#include "simulation/vidstar/TalentTreeController.h"
#include "tools/scenes/PreparedGame.h"

using PreparedGame::Setting;

namespace {

void Own(const DAO::Moda_shop_data& product) {
    ModaShopDAO::PurchaseProduct(product, 0);
    ModaShopDAO::SetProductCompleted(product.Id);
}

// The outfits go through all styles in turn, and are called Outfit 1, Outfit 2 …
const Setting outfits("outfits", [](Engine&, double count) {
    for (int i = 0; i < int(count); ++i) {
        const auto style = ModaStyle(int(ModaStyle::Basic) + i % 7);
        DAO::Moda_set& outfit = *ModaSetCreatorDAO::CreateRandomSet(style, 0, 0);
        outfit.Name = platform::Join("Outfit ", i + 1);
        ModaSetOwnedDAO::AddPurchasedSet(outfit.Id, PuchaseState::Purchased, false);
    }
});
const Setting backdrops("backdrops", [](Engine&, double) {
    for (const DAO::Moda_shop_data* backdrop : ModaLibraryDAO::GetAllAtrezzos()) Own(*backdrop);
});
const Setting workbench("workbench",
                        [](Engine&, double row) { Own(*ModaShopDAO::GetProductById(std::int64_t(row))); });
const Setting fashionable("fashionable", [](Engine& engine, double) {
    using enum TalentTree::TalentType;
    for (const auto talent : {TotalColor, Haul, DIY, BrandInfluencer, ModaShow, TalkAboutModa})
        engine.talentController->rankUp(int(talent), true);
});

}  // namespace
