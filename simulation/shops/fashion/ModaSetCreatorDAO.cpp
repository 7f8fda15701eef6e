#include "simulation/shops/fashion/ModaSetCreatorDAO.h"

#include <algorithm>
#include <array>
#include <cstdlib>

#include "data/DAOExcel.h"
#include "data/tables/Channel.h"
#include "data/tables/Cloth_color.h"
#include "data/tables/Cloth_item.h"
#include "data/tables/Game_balance.h"
#include "data/tables/Gaming_name_generation.h"
#include "data/tables/Moda_adeq_color.h"
#include "data/tables/Moda_adeq_makeup.h"
#include "data/tables/Moda_adeq_style.h"
#include "data/tables/Moda_adeq_valoration.h"
#include "data/tables/Moda_brand.h"
#include "data/tables/Moda_makeup_data.h"
#include "data/tables/Moda_set.h"
#include "data/tables/Vidstar.h"
#include "platform/core/Letters.h"
#include "platform/core/Text.h"
#include "services/interface/Tutorial.h"
#include "services/messages/Messages.h"
#include "services/texts/LocaleManager.h"
#include "services/utilities/Extensions.h"
#include "services/utilities/MathFuncs.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/channel/ChannelType.h"
#include "simulation/engine/Engine.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/shops/Popularity.h"
#include "simulation/shops/Shelf.h"
#include "simulation/shops/Words.h"
#include "simulation/shops/fashion/ClothDAO.h"
#include "simulation/shops/fashion/ClothType.h"
#include "simulation/shops/fashion/ModaLibraryDAO.h"
#include "simulation/shops/fashion/ModaPhotoPlane.h"
#include "simulation/shops/fashion/ModaSeason.h"
#include "simulation/shops/fashion/ModaSetOwnedDAO.h"
#include "simulation/shops/fashion/ModaShopDAO.h"
#include "simulation/shops/fashion/ModaStyle.h"
#include "simulation/stories/Missions.h"
#include "simulation/vidstar/VidstarController.h"
#include "simulation/vidstar/VidstarDAO.h"

using DAO::Cloth_item;
using DAO::DAOExcel;
using DAO::Moda_set;
using Extensions::PickRandom;
using platform::Join;
using Clothes = ModaSetCreatorDAO::Clothes;
using Library = ModaLibraryDAO;

namespace {

constexpr std::int64_t noStyle = int(ModaStyle::None), noSeason = int(ModaSeason::None), noColour = 120;
constexpr float firstTrend = 50, staysFor = 300, fewestStars = 1, fewestStarsByChance = 3, mostStars = 5;
constexpr std::array slots{&Moda_set::Id_cloth1, &Moda_set::Id_cloth2, &Moda_set::Id_cloth3,
                           &Moda_set::Id_cloth4, &Moda_set::Id_cloth5, &Moda_set::Id_cloth6,
                           &Moda_set::Id_cloth7, &Moda_set::Id_cloth8};

// ---- Style, colours and season of an outfit, from its garments.

std::int64_t WeightOf(const Cloth_item& cloth) {
    const auto& balance = *DAOExcel::Game_balance;
    switch (ClothType(cloth.Type)) {
        using enum ClothType;
        case torso:
            return balance.moda_weight_torso->Value;
        case legs:
            return balance.moda_weight_pants->Value;
        case dress:
            return balance.moda_weight_dress->Value;
        case shoes:
            return balance.moda_weight_feet->Value;
        case jacket:
            return balance.moda_weight_jacket->Value;
        case glasses:
            return balance.moda_weight_glasses->Value;
        case hat:
            return balance.moda_weight_head->Value;
        case neck:
        case piercing:
            return balance.moda_weight_acc->Value;
        default:
            return 0;
    }
}

// The styles, colours, seasons or brands of the garments; those with the most weight come first.
struct Ranking {
    template <class Trait>
    Ranking(const Clothes& clothes, std::int64_t none, Trait&& of) : none(none) {
        for (const Cloth_item* cloth : clothes) {
            const auto value = std::int64_t(of(*cloth));
            if (value == none || WeightOf(*cloth) <= 0) continue;
            const auto known = std::ranges::find(entries, value, &Entry::value);
            (known != entries.end() ? *known : entries.emplace_back(value, 0)).weight += WeightOf(*cloth);
        }
        std::ranges::stable_sort(entries, std::greater(), &Entry::weight);
    }
    std::int64_t operator[](std::size_t place) const {
        return place < entries.size() ? entries[place].value : none;
    }

    struct Entry {
        std::int64_t value, weight;
    };
    std::vector<Entry> entries;
    std::int64_t none;
};

bool HasAny(const Clothes& clothes, std::initializer_list<ClothType> places) {
    return std::ranges::any_of(
        clothes, [&](auto* cloth) { return std::ranges::count(places, ClothType(cloth->Type)) > 0; });
}

ModaPhotoPlane FramingOf(const Clothes& clothes) {
    using enum ClothType;
    const bool above = HasAny(clothes, {dress, torso, jacket, neck, hat, glasses, piercing}),
               below = HasAny(clothes, {dress, legs, shoes});
    return above == below ? ModaPhotoPlane::Full : above ? ModaPhotoPlane::Top : ModaPhotoPlane::Bottom;
}

// Returns the colours of a garment. In the player's own outfits, a dyed garment has its new colours.
std::array<std::string, 2> ColoursOf(const Cloth_item& cloth, const Moda_set& set) {
    if (set.User_created == 1) return {ClothDAO::GetColor1_Owned(cloth), ClothDAO::GetColor2_Owned(cloth)};
    return {cloth.Color_1, cloth.Color_2};
}

bool Suits(const DAO::Moda_adeq_makeup& makeup, ModaStyle style) {
    return style != ModaStyle::None &&
           std::ranges::count(std::array{makeup.Style_1, makeup.Style_2, makeup.Style_3},
                              platform::NameOf(style));
}

// Many stars and a good mood of the channel's fans let the outfit's popularity grow faster.
void DrawTrend(Moda_set& set) {
    const auto channel = ChannelDAO::getChannel();
    const float spirits = channel ? (float(channel->Status) - 50) / 50 : 0;
    Popularity::Curve curve = Popularity::DrawCurve(2 * (set.Valoracion - 3) + spirits);
    curve.start = firstTrend;
    Popularity::SetCurve(set, curve);
}

// ---- Random outfits.

// Takes one of the brand's own styles if the wished one isn't among them.
ModaStyle StyleFor(std::int64_t brand, ModaStyle wished) {
    const auto house = DAOExcel::Moda_brand->getByid(brand);
    if (!house) return wished;
    std::vector<ModaStyle> own;
    for (const std::string& name : {house->Style_1, house->Style_2, house->Style_3})
        if (const ModaStyle style = Library::GetStyleByName(name); style != ModaStyle::None)
            own.push_back(style);
    return own.empty() || std::ranges::count(own, wished) ? wished : PickRandom(own);
}

// Tops and dresses must be made for this season; other clothes may be made for the one before or after.
bool IsFor(ModaSeason season, const Cloth_item& cloth) {
    const int farthest = HasAny({&cloth}, {ClothType::torso, ClothType::dress}) ? 0 : 1;
    return std::abs(int(ClothDAO::GetClothSeason(cloth)) - int(season)) <= farthest;
}

Clothes DrawClothes(ModaStyle style, std::int64_t brand) {
    using enum ClothType;
    const ModaSeason season = Library::GetSeason();
    const int sex = int(Engine::Get()->vidstar->data->Sex);
    Clothes clothes;
    const auto add = [&](ClothType place) {
        Clothes choice = ClothDAO::GetCloth(place, sex);
        std::erase_if(choice, [&](auto* cloth) {
            return ClothDAO::GetClothStyle1(*cloth) != style || !IsFor(season, *cloth);
        });
        if (std::ranges::count(choice, brand, &Cloth_item::Brand))
            std::erase_if(choice, [brand](auto* cloth) { return cloth->Brand != brand; });
        if (!choice.empty()) clothes.push_back(PickRandom(choice));
    };
    if (MathFuncs::RandomRange(0, 4) == 0) add(dress);
    if (clothes.empty())
        for (const ClothType place : {torso, legs}) add(place);
    add(shoes);
    for (const ClothType extra : {jacket, hat, glasses, neck})
        if (MathFuncs::RandomRange(0, 3) == 0) add(extra);
    return clothes;
}

// If no remaining garment meets a wish, ignores the wish, because the player has paid for a garment
// of each ordered kind.
const Cloth_item* DrawFor(const ModaSetCreatorDAO::Order& order, ClothType place) {
    Clothes choice = ClothDAO::GetCloth(place, int(Engine::Get()->vidstar->data->Sex));
    const auto prefer = [&choice](auto fits) {
        if (std::ranges::any_of(choice, fits)) std::erase_if(choice, std::not_fn(fits));
    };
    prefer(
        [&](auto* cloth) { return std::ranges::count(order.styles, ClothDAO::GetClothStyle1(*cloth)) > 0; });
    prefer([&](auto* cloth) { return IsFor(order.season, *cloth); });
    prefer([&](auto* cloth) { return std::ranges::count(order.brands, cloth->Brand) > 0; });
    return PickRandom(choice);
}

// Starts with one star, and adds one for each of four random checks that succeeds.
float Rate(const ModaSetCreatorDAO::Order& order, const Moda_set& set) {
    const auto& balance = *DAOExcel::Game_balance;
    const auto pair = Library::GetStyleAdequation(ModaStyle(set.Id_style1), ModaStyle(set.Id_style2));
    const std::string styles = pair ? pair->Adequation : "bad";
    const int clothes = Library::GetNumClothsFromSet(&set);
    const std::int64_t chances[] = {styles == "good"      ? balance.moda_collabs_style_good_chance->Value
                                    : styles == "regular" ? balance.moda_collabs_style_regular_chance->Value
                                    : styles == "bad"     ? balance.moda_collabs_style_bad_chance->Value
                                                          : 0,
                                    clothes < 3   ? balance.moda_collabs_size_1_chance->Value
                                    : clothes < 5 ? balance.moda_collabs_size_3_chance->Value
                                                  : balance.moda_collabs_size_5_chance->Value,
                                    order.courseLevel < 2    ? balance.moda_collabs_course_1_chance->Value
                                    : order.courseLevel == 2 ? balance.moda_collabs_course_2_chance->Value
                                                             : balance.moda_collabs_course_3_chance->Value,
                                    order.price == 0   ? balance.moda_collabs_price_low_chance->Value
                                    : order.price == 1 ? balance.moda_collabs_price_mid_chance->Value
                                                       : balance.moda_collabs_price_high_chance->Value};
    return 1 + float(std::ranges::count_if(
                   chances, [](std::int64_t chance) { return MathFuncs::CheckProbability(int(chance)); }));
}

Library::Makeup DrawMakeup(ModaStyle style) {
    const int luck = MathFuncs::RandomRange(0, 8);
    if (luck > 4) return nullptr;
    const DAO::Moda_adeq_makeup* const drawn = PickRandom(DAOExcel::Moda_adeq_makeup->FillData(
        [=](const DAO::Moda_adeq_makeup& row) { return luck > 1 || Suits(row, style); }));
    return drawn ? Library::GetModaMakeupByName(drawn->Makeup) : nullptr;
}

}  // namespace

Moda_set ModaSetCreatorDAO::Describe(std::int64_t creator, Clothes clothes,
                                     const DAO::Moda_makeup_data* makeup) {
    const Engine& engine = *Engine::Get();
    Moda_set set;
    set.Id_vidstar_creator = creator;
    set.User_created = creator == engine.vidstar->GetID();
    using enum ClothType;
    // Put hair and beard last, because an outfit holds only eight pieces and clothes matter more.
    std::ranges::stable_partition(clothes, [](auto* cloth) { return !HasAny({cloth}, {hair, beard}); });
    clothes.resize(std::min(clothes.size(), slots.size()));
    for (std::size_t i = 0; i < clothes.size(); ++i) set.*slots[i] = clothes[i]->Id;
    if (makeup) set.Id_makeup = makeup->Id;

    const Ranking styles(clothes, noStyle, ClothDAO::GetClothStyle1);
    const Ranking colours(clothes, noColour, [&set](const Cloth_item& cloth) {
        const std::string colour = ColoursOf(cloth, set)[0];
        return colour.empty() ? noColour : std::int64_t(ClothDAO::GetColor(colour)->Id);
    });
    set.Id_style1 = styles[0];
    set.Id_style2 = styles[1];
    set.Num_used_styles = std::ssize(styles.entries);
    set.Id_color1 = colours[0];
    set.Id_color2 = colours[1];
    set.Id_season1 = Ranking(clothes, noSeason, ClothDAO::GetClothSeason)[0];
    set.Id_season2 = noSeason;
    set.Id_brand = Ranking(clothes, 0, [](const Cloth_item& cloth) { return cloth.Brand; })[0];
    set.Photo_Plane = int(FramingOf(clothes));
    set.Identificador_unico = GenerateUniqueIdentifier(set, clothes, makeup);

    CalcularResultadoConjunto(set, int(set.Num_used_styles));
    DrawTrend(set);
    set.Launch_date = engine.current_day;
    set.Retire_date = engine.current_day + staysFor;
    return set;
}

std::vector<ModaStyle> ModaSetCreatorDAO::GetStyles(const Moda_set& set) {
    std::vector<ModaStyle> styles;
    for (const auto& entry :
         Ranking(Library::GetUsedClothsFromSet(&set), noStyle, ClothDAO::GetClothStyle1).entries)
        styles.push_back(ModaStyle(entry.value));
    return styles;
}

ModaSetCreatorDAO::Set ModaSetCreatorDAO::CreateModaSet(std::int64_t creator, const std::string& name,
                                                        Clothes clothes,
                                                        const DAO::Moda_makeup_data* makeup) {
    const Set set = DAOExcel::Moda_set->Copy(Describe(creator, std::move(clothes), makeup));
    set->Name = name;
    return set;
}

ModaSetCreatorDAO::Set ModaSetCreatorDAO::CreateModaSet(std::int64_t creator, const Order& order) {
    Clothes clothes;
    for (const ClothType place : order.clothes)
        if (const Cloth_item* cloth = DrawFor(order, place)) clothes.push_back(cloth);
    const Set set = CreateModaSet(creator, {}, std::move(clothes), nullptr);
    set->Id_brand = PickRandom(order.brands);
    set->Id_season1 = int(order.season);
    set->Id_style1 = int(order.styles.front());
    set->Id_style2 = order.styles.size() > 1 ? int(order.styles[1]) : noStyle;
    if (set->Id_color1 == noColour)
        if (const auto colours = ModaShopDAO::FillDyeingColorsFromWorkshopLevelToLow(1, 1); !colours.empty())
            set->Id_color1 = PickRandom(colours)->Id;
    set->Valoracion = Rate(order, *set);
    return set;
}

ModaSetCreatorDAO::Set ModaSetCreatorDAO::CreateRandomSet(ModaStyle style, std::int64_t brand,
                                                          std::int64_t creator) {
    style = StyleFor(brand, style);
    Clothes clothes = DrawClothes(style, brand);
    if (clothes.empty()) return nullptr;
    const Set set = CreateModaSet(0, {}, std::move(clothes), DrawMakeup(style));
    set->Id_vidstar_creator = creator;
    if (brand > 0) set->Id_brand = brand;
    set->Id_season1 = int(Library::GetSeason());
    set->Id_season2 = noSeason;
    set->Valoracion = std::max(set->Valoracion, fewestStarsByChance);
    set->Name = GetRandomName(*set);
    set->Save();
    if (set->Name.empty()) set->Name = Join("Moda Set @ ", set->Id);
    return set;
}

void ModaSetCreatorDAO::CalcularResultadoConjunto(Moda_set& set, int numStyles) {
    constexpr int manyStyles = 3, manyClothes = 5;
    const auto clothes = std::ranges::count_if(slots, [&set](auto slot) { return set.*slot > 0; });
    const auto styles = numStyles < manyStyles
                            ? Library::GetStyleAdequation(ModaStyle(set.Id_style1), ModaStyle(set.Id_style2))
                            : nullptr;
    const auto colours =
        Library::GetcolorAdequation(*ClothDAO::GetColor(set.Id_color1), *ClothDAO::GetColor(set.Id_color2));
    const std::string size = Join("size_", std::clamp(int(clothes), 1, manyClothes));
    const auto verdicts = DAOExcel::Moda_adeq_valoration->FillData([&](const DAO::Moda_adeq_valoration& row) {
        return row.Num_styles == std::min(numStyles, manyStyles) && row.Set_size == size &&
               row.Style_adeq == (styles ? styles->Adequation : "ignore") &&
               row.Color_adeq == (colours ? colours->Adequation : "ignore");
    });
    if (!verdicts.empty()) set.Valoracion = float(verdicts.front()->Valoration);
    if (const auto makeup = Library::GetMakeupAdequation(set.Id_makeup);
        makeup && Suits(*makeup, ModaStyle(set.Id_style1)))
        ++set.Valoracion;
    set.Valoracion = std::clamp(set.Valoracion, fewestStars, mostStars);
}

std::string ModaSetCreatorDAO::GenerateUniqueIdentifier(const Moda_set& set, Clothes& clothes,
                                                        const DAO::Moda_makeup_data* makeup) {
    std::ranges::sort(clothes, {}, [](const Cloth_item* cloth) { return std::int64_t(cloth->Id); });
    std::string key = Join(makeup ? std::int64_t(makeup->Id) : 0);
    for (const Cloth_item* cloth : clothes) {
        const auto [first, second] = ColoursOf(*cloth, set);
        key += Join("_", cloth->Id, "-", first, "--", second);
    }
    return key;
}

static std::string DrawName(const Moda_set& set) {
    using Word = DAO::Gaming_name_generation;
    const auto pick = [&set](int place, const Words::Test& isOfTheGroup) {
        const std::string key = Words::Pick(ChannelType::Moda, place, [&](const Word& word) {
            return (word.Genre < 1 || word.Genre == set.Id_style1) &&
                   (word.Name_type < 1 || word.Name_type == Engine::Get()->vidstar->data->Sex) &&
                   isOfTheGroup(word);
        });
        return key.empty() ? key : LocaleManager::getLiteral(key);
    };
    const Clothes clothes = Library::GetUsedClothsFromSet(&set);
    // The name mentions a piece of the outfit only if there are at most two.
    const std::string thing = pick(1, [&](const Word& word) {
        return clothes.size() > 2 ? word.Group < 0 : HasAny(clothes, {ClothType(word.Group)});
    });
    if (thing.empty()) return {};
    const std::int64_t headOfColors = ClothDAO::GetColor(ClothDAO::GetColor(set.Id_color1)->Color_family)->Id;
    return platform::Letters::Capitalized(LocaleManager::getLiteral(
        "_moda_name_generator_positioner",
        {{"name", thing},
         {"season",
          pick(2, [&](const Word& word) { return word.Group < 0 || word.Group == set.Id_season1; })},
         {"adjective",
          pick(3, [&](const Word& word) { return word.Group < 0 || word.Group == headOfColors; })}}));
}
std::string ModaSetCreatorDAO::GetRandomName(const Moda_set& set) {
    return Words::Unused(*DAOExcel::Moda_set, [&set] { return DrawName(set); });
}

void ModaSetCreatorDAO::BeginModaSetCreation(VidstarController& vidstar, Moda_set& set) {
    set.Save();
    vidstar.createModaSetInfo = &set;
}
bool ModaSetCreatorDAO::OrderFrom(VidstarController& teammate, const Order& order, float price) {
    if (price > 0 && !Engine::Get()->SpendMoney(price)) return false;
    BeginModaSetCreation(teammate, *CreateModaSet(teammate.GetID(), order));
    return true;
}
void ModaSetCreatorDAO::DropModaSet(VidstarController& vidstar) {
    vidstar.isDiscoveringModaSet = vidstar.hasModaSetReady = false;
    const auto set = std::exchange(vidstar.createModaSetInfo, nullptr);
    if (!set) return;
    ModaShopDAO::GiveBackCosmetics(Library::GetModaMakeupForId(set->Id_makeup));
    set->Delete();
}
void ModaSetCreatorDAO::ShowWhatWasMade() {
    for (Moda_set* set : DAOExcel::Moda_set->fill())
        if (const auto maker =
                set->Name.empty() ? VidstarDAO::GetVidstarController(set->Id_vidstar_creator) : nullptr;
            maker && !maker->createModaSetInfo) {
            maker->createModaSetInfo = set;
            maker->hasModaSetReady = true;
        }
}
void ModaSetCreatorDAO::EndModaSetCreation(VidstarController& vidstar, Moda_set& set) {
    const Engine& engine = *Engine::Get();
    ModaSetOwnedDAO::SetSetOwnedState(set.Id, PuchaseState::Purchased);
    if (ModaSetOwnedDAO::isSetOwned(set.Id) == PuchaseState::NotOwned)
        ModaSetOwnedDAO::AddPurchasedSet(set.Id, PuchaseState::Purchased);
    ShelfRules::Refresh();
    Tutorial::CompleteObjective(EObjective::ModaCrearPaso2);
    Tutorial::CompleteObjective(EObjective::SeleccionarColaborador_ModaResult);
    engine.missions->SetProgressByObjective("mis_do_set", 1);
    engine.narrativa->OnModaSetCreated(vidstar.GetID() != engine.vidstar->GetID());
    EventMessagingManager::TriggerEvent(EventMissionRefresh(false));
}
