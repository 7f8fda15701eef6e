/*
 * Goes through the make-up table and renders a square portrait for each row whose PNG does not
 * exist yet. SomebodyWith composes a person from the make-up's id, and TakeMakeupPhotos dresses a
 * fresh studio model in that look, draws it and destroys it again. The camera keeps the height,
 * background and target set here after the last portrait.
 */
#include "tools/photos/MakeupPhotos.h"

#include "characters/avatar/AvatarData.h"
#include "characters/avatar/PlayerCustomizer.h"
#include "data/DAOExcel.h"
#include "data/tables/Cloth_color.h"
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
    // Everything about the person follows from this number, so a make-up gets the same face again
    // while the lists are unchanged. Id 7 gives 35, which is no multiple of 3 and so a woman; with
    // eight skins she gets the one at index 3.
    const auto number = std::size_t(makeup.Id) * 5;
    const auto look = std::make_shared<AvatarData>();
    look->ChangeSex(number % 3 == 0 ? AvatarData::ESex::Male : AvatarData::ESex::Female);
    for (const ClothType piece : {ClothType::skin, ClothType::hair, ClothType::eyes}) {
        // The choice depends on the sex, which therefore has to be set first.
        const ClothDAO::Clothes all = ClothDAO::GetCloth(piece, int(look->sex));
        look->SetClothToPiece(piece, all[number % all.size()]);
    }
    const auto dyes = ModaShopDAO::FillHairColorsFromWorkshopLevelToLow(4, 0);
    // The colour belongs to the hair piece, so it can be set only once the loop has put one on.
    look->GetPiece(ClothType::hair)->Color_1 = dyes[number % dyes.size()]->Name;
    look->makeup = makeup.Id;
    return look;
}

Routine TakeMakeupPhotos(Ref<Camera> camera) {
    for (const DAO::Moda_makeup_data* makeup : DAO::DAOExcel::Moda_makeup_data->fill()) {
        const auto file = Files::Assets() / ("GUI2.0/Moda/Makeup/Makeup_" + makeup->Makeup + ".png");
        // An existing portrait is kept; delete the file to have it taken anew.
        if (Files::Exists(file)) continue;
        SceneObject& model = World::Get().Instantiate("studio/model");
        model.NeedComponent<PlayerCustomizer>().Customize(SomebodyWith(*makeup));
        // The customised model gets a frame before it is drawn.
        co_await NextFrame();
        camera->GetObject().SetPosition({.08f, 1.4f, 3});
        camera->GetObject().LookAt({0, 1.37f, 0});
        camera->height = .42f;
        camera->backgroundColour = Colour::FromHex("FFE2EC");
        // Drawn at 1024 and scaled to 256, so four by four pixels become one.
        camera->target = std::make_shared<RenderTexture>(ivec2(1024));
        camera->Refresh();
        camera->Draw();
        if (!Files::MakeFolder(file.parent_path()) ||
            !Files::Write(file, camera->target->Read().Scaled(ivec2(256)).ToPng()))
            LogError(Files::Problem());
        model.Destroy();
        co_await NextFrame();
    }
}
