// What a script can ask for to design outfits:
//     wardrobe=4      for each place on the body, the player owns so many of the cheapest garments
//     cosmetics=2     the player owns so many of each kind
//     designed=4      the player's star has just designed an outfit of so many garments
//     designers=1     each teammate has done so many courses in design
//     screen=CreateModaSet   a name of EPopup: this screen opens once the house is ready
#include "data/DAOExcel.h"
#include "data/tables/Cloth_item.h"
#include "data/tables/Collaborator_contract.h"
#include "data/tables/Course_state.h"
#include "data/tables/Moda_set.h"
#include "data/tables/Moda_shop_data.h"
#include "data/tables/Vidstar.h"
#include "services/interface/Ui.h"
#include "services/utilities/EnumUtil.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/CourseType.h"
#include "simulation/market/Courses.h"
#include "simulation/shops/fashion/ClothDAO.h"
#include "simulation/shops/fashion/ClothType.h"
#include "simulation/shops/fashion/ModaSetCreatorDAO.h"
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
const Setting designed("designed", [](Engine& engine, double count) {
    using enum ClothType;
    ClothDAO::Clothes clothes;
    for (const ClothType place : {torso, legs, shoes, jacket, glasses, hat})
        if (const auto owned = ClothDAO::GetClothPurchased(place, int(engine.vidstar->data->Sex));
            std::ssize(clothes) < int(count) && !owned.empty())
            clothes.push_back(owned.back());
    ModaSetCreatorDAO::BeginModaSetCreation(
        *engine.vidstar, *ModaSetCreatorDAO::CreateModaSet(engine.vidstar->GetID(), "", clothes, nullptr));
    engine.vidstar->hasModaSetReady = true;
});
const Setting cosmetics("cosmetics", [](Engine&, double count) {
    for (const DAO::Moda_shop_data* cosmetic : ModaShopDAO::GetAllConsumables())
        ModaShopDAO::PurchaseConsumable(*cosmetic, int(count));
});
const Setting designers("designers", [](Engine& engine, double courses) {
    for (const DAO::Collaborator_contract* contract : DAO::DAOExcel::Collaborator_contract->fill())
        for (int level = 0; level < int(courses); ++level) {
            DAO::Course_state& state = *DAO::DAOExcel::Course_state->New();
            state.Id_savegame = Engine::GetSavegame();
            state.Id_vidstar = contract->Vidstar;
            state.Course_type = int(CourseType::CrearModaSet_bas) + level;
            state.Done = 1;
            state.Save();
        }
    engine.courses->ReUpdate();
});
const Setting screen(
    "screen",
    [](Engine&, double kind) {
        PreparedGame::OnceTheHouseIsReady([kind](Game&) { Ui::ShowScreen(EPopup(int(kind))); });
    },
    Setting::AfterManagers, platform::AllOf<EPopup>());

}  // namespace
