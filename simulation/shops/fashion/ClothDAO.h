// The clothes that there are, by their place on the body, and the player's wardrobe.
//     for (const DAO::Cloth_item* hat : ClothDAO::GetCloth(ClothType::hat, sex)) ...
// Each place has a garment called "empty": what one wears there when one wears nothing.
#pragma once
#include <cstdint>
#include <map>
#include <memory>
#include <string>
#include <string_view>
#include <vector>

#include "data/Link.h"
#include "platform/core/Enum.h"
#include "platform/core/Math.h"

namespace DAO {
struct Avatar_piece;
struct Cloth_color;
struct Cloth_item;
struct Cloth_owned;
}  // namespace DAO
class VidstarController;
enum class ClothType : int;
enum class ModaSeason : int;
enum class ModaStyle : int;

class ClothDAO {
public:
    // Costumes. A trooper's helmet hides what is on a face.
    ENUM_IN_CLASS(Dresscode, int, Nada, Formal, Informal, Disfraz, Deporte, Chef, Rockstar, Karate_blanco,
                  Karate_rojo, Karate_negro, Karate_blanco_negro, Karate_amarillo, Gotico_1, Gotico_2,
                  Gotico_3, Heroe_1, Heroe_2, Heroe_3, Heroe_4, Heroe_5, Heroe_6, Trooper_1, Trooper_2,
                  Trooper_3)
    using Cloth = DAO::Link<const DAO::Cloth_item>;
    using Clothes = std::vector<const DAO::Cloth_item*>;
    using Owned = DAO::Link<DAO::Cloth_owned>;
    using Color = DAO::Link<const DAO::Cloth_color>;
    using Colors = std::vector<std::string>;  // names

    // ---- The catalogue: by Type, then by Order (0 comes last), then by Id.
    static const Clothes& GetAll();
    static const std::map<ClothType, Clothes>& dClothItems();
    static Cloth GetCloth(std::int64_t id);
    static const Clothes& GetCloth(ClothType type);
    static Clothes GetCloth(ClothType type, int sex, bool onlyEditor = false);  // without the empty one
    static Clothes GetClothByDresscode(ClothType type, int dresscode, int sex);
    static Clothes GetClothByStyle(ClothType type, int style, std::int64_t color, int sex);  // -1: any style
    static Clothes GetClothNoColor(ClothType type, int inCharacterCreation,
                                   int sex);  // one of each variation
    static Clothes GetAllWithLocation(int location, int sex);
    static Clothes GetStoreClothes(std::int64_t level);  // what is sold to the player at that level
    // Of a style, in one of these colours if there are `min` such ones; else it takes more and more.
    static Clothes GetSomeTorso(ModaStyle style, ModaSeason season, const Colors& colors, int sex, int min);
    static Clothes GetSomeCloth(ClothType type, ModaStyle style, ModaSeason season, const Colors& colors,
                                int sex, int min);
    static Cloth GetBasicCloth(ClothType type, int sex);  // the empty one
    static Clothes GetBasicClothAll(int sex);
    static bool IsBasicCloth(const DAO::Cloth_item& cloth);
    static bool IsGarment(const DAO::Cloth_item& cloth);  // the others are hair, and parts of the face
    static Cloth GetClothByPiece(const DAO::Avatar_piece& piece, int sex);
    static Clothes GetClothEquipped(const VidstarController& vidstar);
    static ModaSeason GetClothSeason(const DAO::Cloth_item& cloth);
    static ModaStyle GetClothStyle1(const DAO::Cloth_item& cloth);
    static ModaStyle GetclothStyleRandom();
    static float GetClothPrice(const DAO::Cloth_item& cloth);

    // ---- Colours by name. One that isn't there is white.
    static Color GetColor(std::int64_t id);
    static Color GetColor(std::string_view name);
    static platform::Colour GetColorEngine(std::string_view name);
    static platform::Colour GetColorEngine(std::int64_t id);
    static std::string GetColorHex(std::string_view name);  // empty if it isn't there
    static std::string GetColorName(std::string_view name);
    static std::string GetColorTip(std::string_view name);  // its name, and its family if the name hides it
    static platform::Colour GetFamilyColorEngine(const DAO::Cloth_color& color);
    static Color GetColorWithQuality(std::int64_t maxQuality);
    static std::int64_t GetDyeingColorPrice(std::string_view name);

    // ---- The wardrobe. Dyed clothes keep their colours there.
    static std::vector<DAO::Cloth_owned*> GetOwneds();
    static Owned GetOwned(std::int64_t id);
    static Clothes GetClothPurchased(ClothType type, int sex);
    static Clothes GetAllNotOwnedNonSeason(int sex);
    static Cloth GetRandomClothItemNotOwned(int sex);
    static std::string GetColor1_Owned(const DAO::Cloth_item& cloth);
    static std::string GetColor2_Owned(const DAO::Cloth_item& cloth);
    static void AddPurchaseCloth(std::int64_t id, const std::string& color1 = {},
                                 const std::string& color2 = {});
    static void RemoveCloth(std::int64_t id);
    static void addEmptyIfNeed(int sex);
};
