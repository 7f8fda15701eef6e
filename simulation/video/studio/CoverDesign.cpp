/*
 * Decides what the cover of a game, song, recipe or outfit looks like, and hands finished covers
 * to whoever asked for them. The Of functions turn a row into a CoverDesign, which names most
 * pictures by path and no longer needs the row. Painting code then calls Begin for the backdrop
 * and Serve for food, and an Art with only a path loads its picture at that point. Deliver runs
 * the painting code, keeps the result in FileCacheManager, and spreads requests over the frames
 * while a Game exists.
 */
#include "simulation/video/studio/CoverDesign.h"

#include <ranges>

#include "data/tables/Cocina_receta.h"
#include "data/tables/Company_data.h"
#include "data/tables/Gaming_game.h"
#include "data/tables/Moda_set.h"
#include "data/tables/Music_song.h"
#include "platform/core/Missing.h"
#include "platform/core/Text.h"
#include "platform/core/Time.h"
#include "platform/resources/Resources.h"
#include "services/texts/LocaleManager.h"
#include "services/utilities/AssetsLoader.h"
#include "services/utilities/FileCacheManager.h"
#include "simulation/channel/ChannelType.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/CompanyDAO.h"
#include "simulation/scene/Game.h"
#include "simulation/shops/fashion/ModaLibraryDAO.h"
#include "simulation/shops/fashion/ModaStyle.h"
#include "simulation/shops/gaming/GamingGameLibraryDAO.h"
#include "simulation/shops/gaming/GamingPlatformDAO.h"
#include "simulation/video/studio/CoverHeroes.h"

using namespace platform;

namespace {

template <std::size_t N>
std::string Nth(const char* const (&names)[N], std::int64_t index, const char* otherwise) {
    return index >= 0 && index < std::int64_t(N) ? names[index] : otherwise;
}
std::string Ending(CoverDesign::Shape shape) {
    return shape == CoverDesign::Wide ? "_video" : "";
}
Colour Hex(unsigned rgb) {
    return {float(rgb >> 16) / 255, float(rgb >> 8 & 255) / 255, float(rgb & 255) / 255, 1};
}

// Takes hue, tilt and mirroring from one number, like digits of the bases 9, 5 and 2, so that they
// vary independently. With luck 100 and mostHue 50, 100 % 9 = 1 gives the hue (1 - 4) / 4 * 50 =
// -37.5, 11 % 5 = 1 gives the tilt -4, and 2 % 2 = 0 leaves the cover unmirrored.
CoverDesign Named(const std::string& name, float mostHue) {
    const std::uint32_t luck = CoverDesign::LuckOf(name);
    return {.title = name,
            .hue = (float(luck % 9) - 4) / 4 * mostHue,
            .tilt = float(luck / 9 % 5) * 4 - 8,
            .mirrored = luck / 45 % 2 == 1};
}

std::vector<CoverDesign::Art> Drawn(const std::vector<std::string>& heroes) {
    std::vector<CoverDesign::Art> figures;
    for (const std::string& hero : heroes) figures.emplace_back("CaratulaGen/Heroes/" + hero);
    return figures;
}

std::string SceneryOf(const DAO::Gaming_game& game, CoverDesign::Shape shape) {
    constexpr const char* byGenre[] = {"militar",  "dungeons",  "piratas",     "space",
                                       "estadio",  "ejercitos", "plataformas", "sandbox",
                                       "carreras", "dungeons",  "candy",       "tetris"};
    // Words in the name go before the genre, and "zombie" goes before "space". The search is
    // case-sensitive.
    const auto isAbout = [&](std::string_view word) { return game.Name.find(word) != game.Name.npos; };
    if (isAbout("zombie")) return "zombie";
    if (isAbout("space") || isAbout("flight")) return "space";
    const bool isLife = game.Id_genre == int(GamingGameLibraryDAO::GamingGameGenre::Simulation);
    // Genres count from 1, so 3 gives "piratas". Simulation games differ by shape: "carreras" on
    // wide covers, the list's entry on square ones.
    return isLife && shape == CoverDesign::Wide ? "carreras" : Nth(byGenre, game.Id_genre - 1, "ejercitos");
}

}  // namespace

CoverDesign CoverDesign::Of(const DAO::Gaming_game& game, Shape shape) {
    CoverDesign design = Named(game.Name, 50);
    design.background = Backdrop("backgr_" + SceneryOf(game, shape) + Ending(shape));
    design.figures = Drawn(CoverHeroes::OfGame(game.Name, int(game.Id_genre)));
    // `strip` stays unset for games, so PaintStrip draws this logo and the console's name instead
    // of a ready picture.
    design.logo = GamingPlatformDAO::GetConsoleLogo(game.Id_platform);
    design.maker =
        GamingGameLibraryDAO::getConsoleFullName(GamingPlatformDAO::GetConsoleEnumName(game.Id_platform));
    return design;
}

CoverDesign CoverDesign::Of(const DAO::Music_song& song, Shape shape) {
    constexpr int rock = 14;
    constexpr const char* byGenre[] = {"rock_0", "pop",   "metal", "punk",       "hip_hop_rap", "classic",
                                       "jazz",   "blues", "dance", "electronic", "reggae"};
    CoverDesign design = Named(song.Name, 40);
    // There are two backdrops for rock songs, and the song's id decides between them. If the player has
    // written the song, its name decides, because such a song has no id until it is saved.
    const std::int64_t luck = song.Composed ? LuckOf(song.Name) : song.Id;
    // Completes "rock_0": a stored song with id 7 gets "rock_01".
    const std::string variant = song.Id_genre == rock ? Join(luck % 2) : "";
    design.background =
        Backdrop("Musica/backgr_" + Nth(byGenre, song.Id_genre - rock, "pop") + variant + Ending(shape));
    design.figures = Drawn(CoverHeroes::OfSong(song.Name, int(song.Id_genre)));
    const auto label = CompanyDAO::GetCompanyById(song.Id_company_discografica);
    if (label) design.strip = Art("CaratulaGen/Music_Companies/company_" + label->Name);
    // A song without a company, or whose company has no strip, gets this one. Only if it is
    // missing too does a square cover take the company's logo.
    if (!design.strip.Exists()) design.strip = Art("CaratulaGen/Music_Companies/company_galaxy_music_group");
    if (label && shape == Square && !design.strip.Exists()) design.logo = CompanyDAO::GetCompanyImage(label);
    return design;
}

CoverDesign CoverDesign::Of(const DAO::Cocina_receta& recipe, Shape shape) {
    constexpr int meat = 25, withTwoDishes = 4;
    constexpr const char* dishes[] = {"carne0", "veggies0", "pasta0", "cupcake0", "health02"};
    constexpr const char* strips[] = {"carnes01",  "veggies01", "pastalovers01",
                                      "cupcake01", "health01",  "creativos01"};
    CoverDesign design{.title = recipe.Name};
    const std::int64_t cuisine = recipe.Id_gastronomia - meat;
    std::string dish = Nth(dishes, cuisine, "creative02");
    // The first four cuisines have two backdrops, and the id's parity decides: cuisine 26 with id
    // 8 gives "veggies0" + "1". The fifth name is already complete. Recipes that the player made
    // replace this choice, and wide covers ignore it.
    if (cuisine >= 0 && cuisine < withTwoDishes) dish += Join(recipe.Id % 2 + 1);
    if (recipe.User_created == 1) dish = recipe.Special_image_id < 1 ? "dish" : "special";
    design.background = Backdrop("Cocina/backgr_" + (shape == Wide ? "dish_video" : dish));
    design.food = ServedFood::Of(recipe);
    design.strip = Art("CaratulaGen/Cocina_laterals/lat_" + Nth(strips, cuisine, "carnes01"));
    return design;
}

CoverDesign CoverDesign::Of(const DAO::Moda_set& outfit, Shape shape) {
    CoverDesign design{.title = shape == Wide ? outfit.Name : ""};
    const std::string style = Lower(NameOf(ModaStyle(outfit.Id_style1)));
    design.background = Backdrop("Moda/Style_background_" + style + Ending(shape));
    if (!design.background.Exists())
        design.background = Backdrop("Moda/Style_background_basic" + Ending(shape));
    // An outfit that the player made gets no figure here, because GetCaratulaForSet adds its photo
    // later.
    if (outfit.User_created >= 1 || shape == Wide) return design;
    design.figures = {ModaLibraryDAO::GetSpecialModaImage(outfit)};
    if (outfit.Id_vidstar_creator == 0 && outfit.Id_brand != 0)
        design.logo = CompanyDAO::GetCompanyImage(outfit.Id_brand);
    return design;
}

// ---- Painting.

Collage CoverDesign::Begin(ivec2 size, float density) const {
    // A missing backdrop is reported, but painting goes on.
    if (!background.Exists()) ReportMissing(Join("a cover has no background ", background.GetPath()));
    Collage collage(size, Hex(0xCFC1FB), Hex(0x9B7DFF), density);
    collage.Cover(background, hue, mirrored);
    return collage;
}

// Paints from last to first, so the first food lies on top. Positions and sizes are relative to
// the radius: with 101, an `at` of {.5, 0} is 50.5 to the right of the plate's middle, and a size
// of 1 is 166.65 wide. Without food it paints nothing, so PaintFigures can call it for any design.
void CoverDesign::Serve(Collage& picture, vec2 plate, float radius) const {
    constexpr float alone = 1.65f;
    for (const ServedFood& one : std::views::reverse(food))
        picture.Put(Art("GUI2.0/Cocina/Dishes/" + one.name), plate + one.at * radius,
                    vec2(one.size * radius * alone));
}

// The style follows the channel at the time of painting, not the kind of cover. Fields that a case
// doesn't name keep the defaults of TitleStyle.
Collage::TitleStyle CoverDesign::TitleStyleOfChannel() {
    const Colour white = Hex(0xFFFFFF);
    switch (Engine::GetChannelType()) {
        case ChannelType::Music:
            return {.textColor = Hex(0xFFF0C9),
                    .outlineColor = Hex(0x12306A),
                    .textSize = 34,
                    .outline = 3,
                    .drop = 1,
                    .slant = .18f};
        case ChannelType::Cocina:
            return {.textColor = Hex(0x843606),
                    .outlineColor = Hex(0xFFFAF2),
                    .textSize = 32,
                    .outline = 5,
                    .smallest = 22};
        case ChannelType::Moda:
            return {.textColor = white,
                    .outlineColor = Hex(0xC42E70),
                    .textSize = 30,
                    .outline = 2,
                    .upperCase = true};
        default:
            return {
                .textColor = white, .outlineColor = Hex(0x33294A), .textSize = 38, .outline = 4, .drop = 3};
    }
}

CoverDesign::Art::operator Sprite() const {
    return sprite_ ? sprite_ : AssetsLoader::Instance().GetImage(path_).sprite;
}
// Looks for a file without loading it. An Art with neither sprite nor path doesn't exist, which is
// how PaintStrip recognises an unset strip or logo.
bool CoverDesign::Art::Exists() const {
    return sprite_ || (!path_.empty() && Resources::Exists(path_, {".png", ".jpg"}));
}
CoverDesign::Art CoverDesign::Backdrop(const std::string& name) {
    return Art("CaratulaGen/Backgrounds/" + name);
}
// Turns a name into a number that looks random but never changes, so that its cover always looks the same.
std::uint32_t CoverDesign::LuckOf(std::string_view name) {
    std::uint32_t luck = 2166136261u;
    // The cast gives the same result whether char is signed or not, which matters for accented
    // letters. The unsigned product may wrap around.
    for (const char letter : name) luck = (luck ^ std::uint8_t(letter)) * 16777619u;
    return luck >> 4;
}

// In English the key stays as it is, so that pictures that older versions of the game stored are still used.
std::string CoverDesign::InThisLanguage(std::string key) {
    const bool isEnglish = LocaleManager::currentLanguage == LocaleManager::default_locale;
    return isEnglish ? key : key + LocaleManager::currentLanguage;
}

// `call` is taken by value, because the routine goes on after its caller has returned, when a
// reference would dangle.
static Routine InNextFrame(std::function<void()> call) {
    co_await NextFrame();
    call();
}

void CoverDesign::Deliver(std::string section, std::string key, bool persist, std::function<Sprite()> paint,
                          Receiver receiver) {
    static auto lastPainted = Time::Frame() - 1;
    // Of three requests in one frame, one goes on and two try again in the next, where one has to
    // wait once more. A picture that is already kept uses up its frame, too. Without a Game there
    // is nothing to start routines on, so the work is done at once.
    if (std::exchange(lastPainted, Time::Frame()) == Time::Frame() && Game::instance) {
        Game::instance->StartRoutine(InNextFrame([=] { Deliver(section, key, persist, paint, receiver); }));
        return;
    }
    // Another request may have painted the picture meanwhile.
    Sprite picture = FileCacheManager::GetPhoto(section, key);
    if (!picture) {
        // The picture is stored before it is handed out, so that waiting requests for the same key
        // find it and don't paint it again.
        FileCacheManager::SetPhoto(section, key, picture = paint(), persist);
        // Hand it out in the next frame, because a screen also takes long to show a new picture.
        if (receiver && Game::instance) {
            Game::instance->StartRoutine(InNextFrame([=] { receiver(picture); }));
            return;
        }
    }
    if (receiver) receiver(std::move(picture));
}
