#include "simulation/shops/fashion/WorkshopJobs.h"

#include "characters/avatar/AvatarData.h"
#include "characters/avatar/Outfit.h"
#include "characters/avatar/PlayerCustomizer.h"
#include "characters/machine/PlayerStateManager.h"
#include "data/DAOExcel.h"
#include "data/tables/Cloth_color.h"
#include "data/tables/Cloth_item.h"
#include "data/tables/Game_balance.h"
#include "data/tables/Moda_dirty_dyed_cloth_data.h"
#include "data/tables/Moda_dirty_hairstyle_data.h"
#include "platform/core/Log.h"
#include "simulation/engine/Engine.h"
#include "simulation/scene/Game.h"
#include "simulation/shops/fashion/ClothDAO.h"
#include "simulation/shops/fashion/ClothType.h"
#include "simulation/video/studio/GenerateVidstars.h"
#include "simulation/vidstar/VidstarController.h"

using DAO::DAOExcel;

namespace {

std::int64_t IdOf(const std::string& color) {
    return ClothDAO::GetColor(color)->Id;
}
std::string NameOfColor(std::int64_t id) {
    const auto color = DAOExcel::Cloth_color->getByid(id);
    return color ? color->Name : "";
}

template <class Row>
void Add(Row& job, const DAO::Cloth_item& item) {
    job.Id_savegame = Engine::savegame;
    job.Cloth_item = item.Id;
    job.Left_time = float(DAOExcel::Game_balance->moda_player_time_creation->Value);
    job.Save();
}

// Returns null if the catalogue no longer has this garment or hairstyle.
const DAO::Cloth_item* ItemOf(std::int64_t id) {
    const ClothDAO::Cloth item = ClothDAO::GetCloth(id);
    if (!item) platform::LogError("Cloth_item ", id, " was dyed, but isn't in the catalogue");
    return item ? &*item : nullptr;
}

void ShowNewLook(VidstarController& me) {
    me.Save();
    const platform::Ref<Game> house = Game::instance;
    // If the avatar isn't built yet, it will have the new look from the start.
    if (!house || house->loading || house->player.empty()) return;
    house->player.front()->customizer->Customize(me.avatar);
    if (house->vidstarGen) house->vidstarGen->UpdatePhoto(&me);
}

}  // namespace

void WorkshopJobs::OrderDye(const DAO::Cloth_item& garment, const std::string& color1,
                            const std::string& color2, float price) {
    if (!Engine::Get()->SpendMoney(price)) return;
    FinishAll();
    DAO::Moda_dirty_dyed_cloth_data& job = *DAOExcel::Moda_dirty_dyed_cloth_data->New();
    job.Cloth_color1 = IdOf(color1.empty() ? garment.Color_1 : color1);
    if (garment.Num_editable_colors > 1) job.Cloth_color2 = IdOf(color2.empty() ? garment.Color_2 : color2);
    Add(job, garment);
}

void WorkshopJobs::OrderHair(const DAO::Cloth_item& hair, const DAO::Cloth_color* color) {
    FinishAll();
    DAO::Moda_dirty_hairstyle_data& job = *DAOExcel::Moda_dirty_hairstyle_data->New();
    job.Cloth_color = color ? std::int64_t(color->Id) : IdOf(hair.Color_1);
    Add(job, hair);
}

std::array<std::string, 2> WorkshopJobs::ColoursSoon(const DAO::Cloth_item& garment) {
    for (const auto* job : DAOExcel::Moda_dirty_dyed_cloth_data->fillById_savegame(Engine::savegame))
        if (job->Cloth_item == garment.Id)
            return {NameOfColor(job->Cloth_color1), NameOfColor(job->Cloth_color2)};
    return {ClothDAO::GetColor1_Owned(garment), ClothDAO::GetColor2_Owned(garment)};
}

void WorkshopJobs::Apply(const DAO::Moda_dirty_dyed_cloth_data& job) {
    const DAO::Cloth_item* const garment = ItemOf(job.Cloth_item);
    if (!garment) return;
    ClothDAO::AddPurchaseCloth(garment->Id, NameOfColor(job.Cloth_color1), NameOfColor(job.Cloth_color2));
    VidstarController& me = *Engine::Get()->vidstar;
    Outfit outfit(me);
    outfit.PutOn(*garment);
    outfit.Dress(*me.avatar);
    ShowNewLook(me);
}

void WorkshopJobs::Apply(const DAO::Moda_dirty_hairstyle_data& job) {
    const DAO::Cloth_item* const hair = ItemOf(job.Cloth_item);
    if (!hair) return;
    const auto type = ClothType(hair->Type);
    VidstarController& me = *Engine::Get()->vidstar;
    // Add the old hair or beard to what the player owns, so that the player can go back to it
    // at any workshop level.
    if (const AvatarData::Piece before = *me.avatar->GetPiece(type);
        before.Id_cloth != 0 && !ClothDAO::GetOwned(before.Id_cloth))
        ClothDAO::AddPurchaseCloth(before.Id_cloth, before.Color_1);
    ClothDAO::AddPurchaseCloth(hair->Id, NameOfColor(job.Cloth_color));
    me.avatar->SetClothToPiece(type, hair);
    me.avatar->SetClothOwned(type, ClothDAO::GetOwned(hair->Id));
    ShowNewLook(me);
}

void WorkshopJobs::FinishAll() {
    const auto finish = [](auto& table) {
        for (auto* job : table.fillById_savegame(Engine::savegame)) {
            Apply(*job);
            job->Delete();
        }
    };
    finish(*DAOExcel::Moda_dirty_dyed_cloth_data);
    finish(*DAOExcel::Moda_dirty_hairstyle_data);
}
