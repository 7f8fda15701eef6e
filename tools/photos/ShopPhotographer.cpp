/*
 * Goes through the shop and kitchen tables and takes the pictures that are still lacking. A row
 * becomes a source, a picture name, a size and perhaps a direction to look from. Photograph
 * handles sources that are templates and PhotographModel those that are bare models; both build a
 * stand and hand it to Shoot, which measures, aims, saves and clears up. All share one camera, so
 * the pictures are awaited one by one. The portraits come last, and then `done` is shown.
 */
#include "tools/photos/ShopPhotographer.h"

#include "data/DAOExcel.h"
#include "data/tables/Cocina_ingrediente_data.h"
#include "data/tables/Cocina_receta_especial.h"
#include "data/tables/Cocina_utensilio_data.h"
#include "data/tables/Decoration_item.h"
#include "data/tables/Food_data.h"
#include "data/tables/Gaming_platform.h"
#include "data/tables/Instrument_data.h"
#include "data/tables/Moda_shop_data.h"
#include "data/tables/Technology_item.h"
#include "platform/core/Text.h"
#include "platform/render/Camera.h"
#include "platform/render/ModelRenderer.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/scene/Template.h"
#include "simulation/shops/FoodDAO.h"
#include "simulation/shops/TechnologyDAO.h"
#include "simulation/shops/cooking/CocinaLibraryDAO.h"
#include "simulation/shops/cooking/ServedFood.h"
#include "tools/photos/Photo.h"
#include "tools/photos/Portraits.h"
#include "world/furnishing/ObjectsLoader.h"
#include "world/places/Showpiece.h"

using namespace platform;

COMPONENT(ShopPhotographer, camera, done)

namespace {

constexpr ivec2 furnitureSize{360, 240}, partSize{160, 160}, instrumentSize{256, 256}, benchSize{480, 320},
    foodSize{256, 256};
// Given to Shoot as `upperPart` for instruments whose name starts with "Micro".
constexpr float withoutStand =
    .4f;  // of a microphone's height: its stand is so long that one sees little else
constexpr vec3 onATable(.2f, .8f, 1);  // seen from above, as a dish on a table
constexpr vec3 onADesk(.45f, .95f, 1);

// Keyboards and mice are seen from above, because they are wide and low.
vec3 WhereToSee(const DAO::Technology_item& part) {
    const auto type = TechnologyDAO::PCParts(part.Model);
    const bool isLow = type == TechnologyDAO::PCParts::Keyboard || type == TechnologyDAO::PCParts::Mouse;
    // Zero is no direction but means that Photo::Aim chooses one by the shape of the thing.
    return isLow ? onADesk : vec3(0);
}

}  // namespace

void ShopPhotographer::Start() {
    // Both this routine and the portraits read the tables, so they are loaded before it starts.
    DAO::DAOExcel::loadGame(std::nullopt);
    StartRoutine(PhotographAll());
}

Routine ShopPhotographer::PhotographAll() {
    for (const DAO::Decoration_item* item : DAO::DAOExcel::Decoration_item->FillData())
        co_await Photograph(ObjectsLoader::GetDecorationPath(*item), item->Image_path, furnitureSize);
    // Software has no path from ObjectsLoader here but a numbered prop, counted from 1:
    // Model_level 0 uses props/software_1.
    for (const DAO::Technology_item* item : DAO::DAOExcel::Technology_item->FillData())
        co_await Photograph(item->Model == int(TechnologyDAO::PCParts::Software)
                                ? Join("props/software_", item->Model_level + 1)
                                : ObjectsLoader::GetTechPath(*item),
                            item->Image_path, partSize, WhereToSee(*item));
    for (const DAO::Gaming_platform* console : DAO::DAOExcel::Gaming_platform->FillData())
        co_await Photograph("Gaming/GamingPlatforms/" + console->Name, "Store/" + console->Image,
                            furnitureSize);
    for (const DAO::Instrument_data* item : DAO::DAOExcel::Instrument_data->FillData())
        co_await Photograph("Musica/Instruments/" + item->Name, "Store/Musica/" + item->Image, instrumentSize,
                            vec3(0), item->Name.starts_with("Micro") ? withoutStand : 1);
    for (const DAO::Moda_shop_data* product : DAO::DAOExcel::Moda_shop_data->FillData())
        co_await PhotographFashion(product);
    co_await PhotographKitchen();
    // Has to stay after the other pictures: it changes the camera's height and background colour,
    // which Photo neither sets nor restores.
    co_await TakePortraits(camera);
    done->SetActive(true);
}

// Photographs a workbench or cosmetics. Backdrops need no photo, because they are pictures already.
Routine ShopPhotographer::PhotographFashion(const DAO::Moda_shop_data* product) {
    const std::string picture = "GUI2.0/Moda/Shop/Shop_" + product->Image;
    // Workbenches are templates and consumables are bare models, hence the two ways. Other types
    // fall through without a picture.
    if (product->Type == "workshop")
        co_await Photograph("Moda/Moda_utils/fashion_" + product->Product, picture, benchSize);
    if (product->Type == "consumable")
        co_await PhotographModel("house/" + product->Product, picture, benchSize);
}

Routine ShopPhotographer::PhotographKitchen() {
    for (const DAO::Food_data* food : DAO::DAOExcel::Food_data->FillData())
        co_await PhotographModel(FoodDAO::GetFoodModel(*food), FoodDAO::GetFoodPath(*food), foodSize);
    for (const DAO::Cocina_ingrediente_data* food : DAO::DAOExcel::Cocina_ingrediente_data->FillData())
        co_await PhotographModel("house/" + food->Imagen, "GUI2.0/Cocina/Ingredients/" + food->Imagen,
                                 foodSize);
    // Collects the names of served ingredients and of special recipes, because both are
    // photographed alike: the name leads to the model as well as to the picture.
    std::vector<std::string> dishes;
    for (const DAO::Cocina_ingrediente_data* food : DAO::DAOExcel::Cocina_ingrediente_data->FillData())
        dishes.push_back(ServedFood::NameOf(*food));
    for (const DAO::Cocina_receta_especial* dish : DAO::DAOExcel::Cocina_receta_especial->FillData())
        dishes.push_back(dish->Nombre);
    for (const std::string& dish : dishes)
        co_await PhotographModel("house/" + dish, "GUI2.0/Cocina/Dishes/" + dish, foodSize, onATable);
    for (const EnumMember& cuisine : AllOf<CocinaLibraryDAO::Gastronomia>())
        co_await PhotographModel(Lower(Join("house/cuisine_", cuisine.name)),
                                 Join("GUI2.0/Cocina/Gastronomias/", cuisine.name), foodSize, onATable);
    // Tools whose name starts with "Pan" are seen from above like the dishes; for the others the
    // shape decides.
    for (const DAO::Cocina_utensilio_data* tool : DAO::DAOExcel::Cocina_utensilio_data->FillData())
        co_await PhotographModel("house/" + Lower(tool->Name), "Store/Cocina/" + tool->Image, foodSize,
                                 tool->Name.starts_with("Pan") ? onATable : vec3(0));
}

Routine ShopPhotographer::PhotographModel(std::string model, std::string picture, ivec2 size, vec3 from) {
    // Rows without a model are passed over silently, and so are pictures that exist. To take one
    // anew, its PNG has to be gone first.
    if (!Resources::Exists(model, {".glb"}) || Resources::Exists(picture, {".png"})) co_return;
    SceneObject& stand = GetObject().AddChild("Stand");
    stand.AddComponent<ModelRenderer>().SetModel(Model::Load(model));
    co_await Shoot(stand, std::move(picture), size, from);
}

// Like PhotographModel, but for a template that may consist of several models. Its models are
// copied onto the stand instead of placing the whole object in the scene.
Routine ShopPhotographer::Photograph(std::string thing, std::string picture, ivec2 size, vec3 from,
                                     float upperPart) {
    if (!Resources::Exists(thing, {".xml"}) || Resources::Exists(picture, {".png"})) co_return;
    SceneObject& stand = GetObject().AddChild("Stand");
    Showpiece::CopyModels(*LoadTemplate(thing), stand);
    co_await Shoot(stand, std::move(picture), size, from, upperPart);
}

// Takes over the stand and destroys it at the end, so callers must not use it afterwards.
Routine ShopPhotographer::Shoot(Ref<SceneObject> stand, std::string picture, ivec2 size, vec3 from,
                                float upperPart) {
    // The stand gets a frame before its bounds are measured.
    co_await NextFrame();
    Box bounds = Showpiece::BoundsOf(*stand);
    // Raises the lower edge so that just the upper share is framed. From 0 to 2 with .4, the edge
    // moves to 1.2 and the top .8 remains; 1 leaves the box as it was.
    bounds.low.y = glm::mix(bounds.high.y, bounds.low.y, upperPart);
    // Zero must not reach the second Aim, which normalises the direction.
    from == vec3(0) ? Photo::Aim(*camera, bounds) : Photo::Aim(*camera, bounds, from);
    Photo::Take(*camera, picture, size);
    stand->Destroy();
    co_await NextFrame();
}
