/*
 * Renders portraits of dressed-up studio models: one for each make-up, then a wide one of a man
 * and one of a woman. SomebodyWith and Somebody compose the looks, a Portrait carries the look
 * with its framing, and Take does the drawing and saving. Pictures that exist are skipped. The
 * camera is shared and left as the last portrait set it, so a caller who needs other settings must
 * restore them or do that work first.
 */
#include "tools/photos/Portraits.h"

#include "characters/avatar/AvatarData.h"
#include "characters/avatar/PlayerCustomizer.h"
#include "data/DAOExcel.h"
#include "data/tables/Cloth_color.h"
#include "data/tables/Cloth_item.h"
#include "data/tables/Moda_makeup_data.h"
#include "platform/core/Files.h"
#include "platform/core/Log.h"
#include "platform/render/Camera.h"
#include "platform/render/Picture.h"
#include "platform/render/RenderTexture.h"
#include "platform/scene/World.h"
#include "simulation/shops/fashion/ClothDAO.h"
#include "simulation/shops/fashion/ClothType.h"
#include "simulation/shops/fashion/ModaShopDAO.h"

using namespace platform;

static std::shared_ptr<AvatarData> SomebodyWith(const DAO::Moda_makeup_data& makeup) {
    // Spreads the make-ups over different people without chance: id 6 gives 30, a multiple of 3
    // and so a man, while id 7 gives 35 and a woman.
    const auto number = std::size_t(makeup.Id) * 5;
    const auto look = std::make_shared<AvatarData>();
    look->ChangeSex(number % 3 == 0 ? AvatarData::ESex::Male : AvatarData::ESex::Female);
    for (const ClothType piece : {ClothType::skin, ClothType::hair, ClothType::eyes}) {
        const ClothDAO::Clothes all = ClothDAO::GetCloth(piece, int(look->sex));
        // The remainder keeps the index within the list, which must not be empty.
        look->SetClothToPiece(piece, all[number % all.size()]);
    }
    const auto dyes = ModaShopDAO::FillHairColorsFromWorkshopLevelToLow(4, 0);
    look->GetPiece(ClothType::hair)->Color_1 = dyes[number % dyes.size()]->Name;
    look->makeup = makeup.Id;
    return look;
}

// `hair` is the id of a piece of clothing, whereas `skin` is an index into the list of skins for
// that sex.
static std::shared_ptr<AvatarData> Somebody(AvatarData::ESex sex, std::int64_t hair, const char* hairColor,
                                            std::size_t skin) {
    const auto look = std::make_shared<AvatarData>();
    look->ChangeSex(sex);
    // The id must belong to an existing piece, since the result is dereferenced at once.
    look->SetClothToPiece(ClothType::hair, &*ClothDAO::GetCloth(hair));
    look->GetPiece(ClothType::hair)->Color_1 = hairColor;
    look->SetClothToPiece(ClothType::skin, ClothDAO::GetCloth(ClothType::skin, int(sex))[skin]);
    return look;
}

namespace {
// The defaults suit a make-up portrait, which names just its picture and look. The fields are
// filled by position, so their order matters to TakePortraits.
struct Portrait {
    std::string picture;
    std::shared_ptr<AvatarData> look;
    const char* background = "FFE2EC";
    ivec2 size{256};
    float height = .42f;
};
}  // namespace

// The portrait is taken by value, so that it outlives the waiting.
static Routine Take(Ref<Camera> camera, Portrait portrait) {
    const auto file = Files::Assets() / (portrait.picture + ".png");
    // Leaves before a model is made, so nothing needs clearing up.
    if (Files::Exists(file)) co_return;
    SceneObject& model = World::Get().Instantiate("studio/model");
    model.NeedComponent<PlayerCustomizer>().Customize(portrait.look);
    co_await NextFrame();
    camera->GetObject().SetPosition({.08f, 1.4f, 3});
    camera->GetObject().LookAt({0, 1.37f, 0});
    camera->height = portrait.height;
    camera->backgroundColour = Colour::FromHex(portrait.background);
    // Four times as large on both sides: 396 by 256 is drawn as 1584 by 1024.
    camera->target = std::make_shared<RenderTexture>(portrait.size * 4);
    camera->Refresh();
    camera->Draw();
    if (!Files::MakeFolder(file.parent_path()) ||
        !Files::Write(file, camera->target->Read().Scaled(portrait.size).ToPng()))
        LogError(Files::Problem());
    model.Destroy();
    // The old model gets a frame to go before the next stands in its place.
    co_await NextFrame();
}

Routine TakePortraits(Ref<Camera> camera) {
    for (const DAO::Moda_makeup_data* makeup : DAO::DAOExcel::Moda_makeup_data->fill())
        co_await Take(camera, {"GUI2.0/Moda/Makeup/Makeup_" + makeup->Makeup, SomebodyWith(*makeup)});
    // These two are wider than the make-up portraits and use a greater camera height, .56 instead
    // of .42.
    constexpr ivec2 wide{396, 256};
    co_await Take(camera,
                  {"New_GUI/Creation/him", Somebody(AvatarData::ESex::Male, 1939, "color_brown_hair", 2),
                   "FFE1B8", wide, .56f});
    co_await Take(camera,
                  {"New_GUI/Creation/her", Somebody(AvatarData::ESex::Female, 2423, "color_black_hair", 5),
                   "D8CEFF", wide, .56f});
}
