// Clothes for people whom the player doesn't dress: guests, models, and the player's older self.
#include <algorithm>
#include <utility>

#include "characters/avatar/AvatarData.h"
#include "characters/avatar/PlayerCustomizer.h"
#include "data/DAOExcel.h"
#include "data/tables/Cloth_color.h"
#include "data/tables/Cloth_item.h"
#include "data/tables/Cloth_owned.h"
#include "data/tables/Game_balance_narrativa.h"
#include "minigames/catwalk/ModaMinigameController.h"
#include "platform/core/Random.h"
#include "platform/scene/World.h"
#include "services/utilities/MathFuncs.h"
#include "simulation/scene/Game.h"
#include "simulation/shops/fashion/ClothDAO.h"
#include "simulation/shops/fashion/ClothType.h"

using DAO::DAOExcel;
using platform::Random;

std::shared_ptr<AvatarData> Game::GetOldAvatar(const AvatarData& avatar) const {
    std::shared_ptr<AvatarData> old = std::make_shared<AvatarData>(avatar.GetCopy());
    const bool isMale = avatar.sex == AvatarData::ESex::Male;
    const auto& balance = *DAOExcel::Game_balance_narrativa;
    const auto wear = [&](ClothType type, const auto& male, const auto& female) {
        old->SetClothToPiece(type, ClothDAO::GetCloth(std::int64_t((isMale ? male : female)->Value)),
                             nullptr);
    };
    wear(ClothType::jacket, balance.YoFuturo_chaqueta_male, balance.YoFuturo_chaqueta_female);
    wear(ClothType::torso, balance.YoFuturo_torso_male, balance.YoFuturo_torso_female);
    wear(ClothType::legs, balance.YoFuturo_pantalon_male, balance.YoFuturo_pantalon_female);
    wear(ClothType::shoes, balance.YoFuturo_calzado_male, balance.YoFuturo_calzado_female);
    wear(ClothType::glasses, balance.YoFuturo_gafas_male, balance.YoFuturo_gafas_female);
    for (const ClothType type : {ClothType::dress, ClothType::neck, ClothType::hat, ClothType::piercing})
        old->SetClothToPiece(type, nullptr, nullptr);
    return old;
}

static constexpr std::array outfit{ClothType::torso, ClothType::legs, ClothType::shoes};

std::shared_ptr<AvatarData> Game::GetNewAvatarFromDresscodes(const AvatarData& avatar, int dresscode_style,
                                                             int dresscode_color) const {
    std::shared_ptr<AvatarData> dressed = std::make_shared<AvatarData>(avatar.GetCopy());
    for (const ClothType type : outfit)
        SetRandomPiece(*dressed, type,
                       ClothDAO::GetClothByStyle(type, dresscode_style, dresscode_color, int(avatar.sex)),
                       false);
    return dressed;
}

// Draws a colour from the same family of colours.
static std::string ShadeLike(const std::string& name) {
    const ClothDAO::Color color = DAOExcel::Cloth_color->getByName(name);
    if (!color) return name;
    const auto shades = DAOExcel::Cloth_color->FillData([&](const DAO::Cloth_color& other) {
        return other.Color_family == color->Color_family && other.Workshop_dyeing_num > 0;
    });
    return shades.empty() ? name : shades[Random::Looks().Index(shades.size())]->Name;
}

void Game::DressUnlikeOthers(AvatarData& look) const {
    const auto others = platform::World::Get().FindComponents<PlayerCustomizer>();
    for (const ClothType type : {ClothType::torso, ClothType::legs}) {
        const AvatarData::Piece* piece = look.GetPiece(type);
        const ClothDAO::Cloth worn = piece ? ClothDAO::GetCloth(piece->Id_cloth) : nullptr;
        if (!worn || worn->Path_prefab.empty()) continue;
        const auto countWearers = [&](const DAO::Cloth_item* cloth) {
            return std::ranges::count_if(others, [&](const PlayerCustomizer* other) {
                const auto avatar = other->GetCurrentAvatar();
                const AvatarData::Piece* theirs = avatar ? avatar->GetPiece(type) : nullptr;
                const ClothDAO::Cloth same = theirs ? ClothDAO::GetCloth(theirs->Id_cloth) : nullptr;
                return same && same->Path_prefab == cloth->Path_prefab;
            });
        };
        if (countWearers(&*worn) == 0) continue;
        Clothes rarest;
        std::ptrdiff_t fewest = std::ssize(others);
        for (const DAO::Cloth_item* cloth :
             ClothDAO::GetClothByStyle(type, int(ClothDAO::GetClothStyle1(*worn)), 0, int(look.sex))) {
            const std::ptrdiff_t wearers = countWearers(cloth);
            if (cloth->Path_prefab.empty() || wearers > fewest) continue;
            if (wearers < std::exchange(fewest, wearers)) rarest.clear();
            rarest.push_back(cloth);
        }
        const std::string color = ShadeLike(piece->Color_1.empty() ? worn->Color_1 : piece->Color_1);
        if (!rarest.empty())
            look.SetClothToPiece(type, rarest[Random::Looks().Index(rarest.size())], nullptr);
        look.GetPiece(type)->Color_1 = color;
    }
}

std::shared_ptr<AvatarData> Game::GetNewAvatarFromDresscodeOld(const AvatarData& avatar,
                                                               int dresscode) const {
    std::shared_ptr<AvatarData> dressed = std::make_shared<AvatarData>(avatar.GetCopy());
    for (const ClothType type : outfit)
        SetRandomPiece(*dressed, type, ClothDAO::GetClothByDresscode(type, dresscode, int(avatar.sex)),
                       false);
    return dressed;
}

static const DAO::Cloth_item* OneOf(Game::Clothes clothes, bool allowsEmpty) {
    std::erase_if(clothes, [&](const DAO::Cloth_item* item) {  // an item called "empty" means wearing nothing
        return !item || (!allowsEmpty && item->Title.find("empty") != std::string::npos);
    });
    return clothes.empty() ? nullptr : clothes[Random::Shared().Index(clothes.size())];
}

DAO::Link<const DAO::Cloth_item> Game::SetRandomPiece(AvatarData& avatar, ClothType type,
                                                      const Clothes& candidates, bool allowsEmpty) const {
    const DAO::Cloth_item* item = OneOf(candidates, allowsEmpty);
    if (item) avatar.SetClothToPiece(type, item, nullptr);
    return item;
}

DAO::Link<const DAO::Cloth_item> Game::SetRandomPiece(AvatarData& avatar, const Clothes& candidates,
                                                      bool allowsEmpty) const {
    const DAO::Cloth_item* item = OneOf(candidates, allowsEmpty);
    if (item) avatar.SetClothToPiece(ClothType(item->Type), item, nullptr);
    return item;
}

// Dresses the model for the mood board of a fashion show. Returns the main pieces by their place on the body.
std::array<const DAO::Cloth_item*, 10> Game::GetNewAvatarFromStyleSeason(
    AvatarData& avatar, ModaStyle style, ModaSeason season, const std::vector<std::string>& colors) const {
    std::array<const DAO::Cloth_item*, 10> pieces{};
    const int sex = int(avatar.sex);
    const auto enter = [&](const DAO::Cloth_item* item) {
        const int place =
            item ? int(ModaMinigameController::TipoSimplificado::convierte(ClothType(item->Type))) : -1;
        if (place >= 0) pieces[std::size_t(place)] = item;
    };
    const auto choose = [&](ClothType type) -> const DAO::Cloth_item* {
        return SetRandomPiece(avatar, ClothDAO::GetSomeCloth(type, style, season, colors, sex, 1), false);
    };
    const auto is = [](const DAO::Cloth_item* item, ClothType type) {
        return item && item->Type == int(type);
    };

    const DAO::Cloth_item* top =
        SetRandomPiece(avatar, ClothDAO::GetSomeTorso(style, season, colors, sex, 1), false);
    enter(top);
    if (is(top, ClothType::jacket)) {
        top = choose(ClothType::torso);  // worn below the jacket; the jury judges it only if it is a dress
        if (is(top, ClothType::dress)) enter(top);
    }
    if (!is(top, ClothType::dress)) enter(choose(ClothType::legs));
    enter(choose(ClothType::shoes));

    const auto dyes = DAOExcel::Cloth_color->FillData(
        [](const DAO::Cloth_color& color) { return color.Workshop_hairdress_num != 0; }, {}, -1, true);
    const std::string dye = dyes.empty() ? "" : dyes.front()->Name;
    if (!dyes.empty() && ModaMinigameController::instance)
        ModaMinigameController::instance->hairColor = dyes.front()->Color_family;
    if (const DAO::Cloth_item* hair =
            SetRandomPiece(avatar, ClothType::hair, ClothDAO::GetCloth(ClothType::hair, sex), false)) {
        enter(hair);
        DAO::Cloth_owned* dyed = DAOExcel::Cloth_owned->New();
        dyed->Id_cloth = hair->Id;
        dyed->Color_1 = dye;
        avatar.SetClothOwned(ClothType::hair, dyed);
    }
    if (MathFuncs::RandomRange(0, 100) < 30) {
        enter(choose(ClothType::hat));
        pieces[std::size_t(ModaMinigameController::TipoSimplificado::convierte(ClothType::hair))] = nullptr;
    }
    if (MathFuncs::RandomRange(0, 100) < 20) choose(ClothType::neck);
    if (MathFuncs::RandomRange(0, 100) < 20) choose(ClothType::piercing);
    if (MathFuncs::RandomRange(0, 100) < 20)
        choose(ClothType::glasses);
    else
        avatar.SetClothToPiece(ClothType::glasses, nullptr, nullptr);
    return pieces;
}
