// What a script can ask for to design outfits:
//     wardrobe=4      garments for each place on the body, the cheapest ones
//     cosmetics=2     of each kind
//     screen=CreateModaSet   any screen, opened once the house is ready
#include "data/tables/Cloth_item.h"
#include "data/tables/Moda_shop_data.h"
#include "data/tables/Vidstar.h"
#include "services/interface/Ui.h"
#include "services/utilities/EnumUtil.h"
#include "simulation/engine/Engine.h"
#include "simulation/shops/fashion/ClothDAO.h"
#include "simulation/shops/fashion/ClothType.h"
#include "simulation/shops/fashion/ModaShopDAO.h"
#include "simulation/vidstar/VidstarController.h"
#include "tools/scenes/PreparedGame.h"

using PreparedGame::Setting;

namespace {

const Setting wardrobe("wardrobe", [](Engine& engine, double count) {
    for (const ClothType place : EnumUtil::GetValues<ClothType>()) {
        ClothDAO::Clothes clothes = ClothDAO::GetCloth(place, int(engine.vidstar->data->Sex));
        std::erase_if(clothes, [](auto* cloth) { return cloth->Price <= 0; });
        std::ranges::stable_sort(clothes, {}, [](auto* cloth) { return cloth->Price; });
        clothes.resize(std::min(clothes.size(), std::size_t(count)));
        for (const DAO::Cloth_item* cloth : clothes) ClothDAO::AddPurchaseCloth(cloth->Id);
    }
});
const Setting cosmetics("cosmetics", [](Engine&, double count) {
    for (const DAO::Moda_shop_data* cosmetic : ModaShopDAO::GetAllConsumables())
        ModaShopDAO::PurchaseConsumable(*cosmetic, int(count));
});
const Setting screen(
    "screen",
    [](Engine&, double kind) {
        PreparedGame::OnceTheHouseIsReady([kind](Game&) { Ui::ShowScreen(EPopup(int(kind))); });
    },
    Setting::AfterManagers, platform::AllOf<EPopup>());

}  // namespace
