#include "simulation/video/studio/CaratulaGenerator.h"

#include "data/tables/Cocina_receta.h"
#include "data/tables/Gaming_game.h"
#include "data/tables/Moda_set.h"
#include "data/tables/Music_song.h"
#include "platform/core/Text.h"
#include "platform/render/Screen.h"
#include "services/utilities/FileCacheManager.h"
#include "simulation/scene/Game.h"
#include "simulation/video/studio/CoverDesign.h"
#include "simulation/video/studio/GenerateVidstars.h"

using namespace platform;

namespace {

constexpr char games[] = "games";
constexpr int size = CaratulaGenerator::size, stripHeight = CaratulaGenerator::stripHeight;
constexpr float middle = size / 2.f;
constexpr Colour ink{.2f, .161f, .29f, 1}, white{1, 1, 1, 1};

// Covers have more pixels in a large window, because the shelf shows them larger there.
float Density() {
    constexpr int smallWindow = 900;
    return Screen::Size().y < smallWindow ? 1 : 1.75f;
}

void PaintStrip(Collage& cover, const CoverDesign& design) {
    constexpr float logo = 22, gap = 6, y = stripHeight / 2.f;
    constexpr int letters = 17;
    if (design.strip.Exists()) return cover.Put(design.strip, {middle, y}, {size, stripHeight});
    if (design.maker.empty() && !design.logo.Exists()) return;  // the player's own songs have no label
    cover.Band(0, stripHeight, ink, ink);
    const float name = std::min(Collage::WidthOf(design.maker, letters), 190.f);
    cover.Put(design.logo, {middle - (name + gap) / 2, y}, {logo, logo});
    cover.Write(design.maker, {middle + (logo + gap) / 2, y}, {name + 2, 20}, {white, ink, letters});
}

void PaintFigures(Collage& cover, const CoverDesign& design) {
    design.Serve(cover, {middle, 117}, 101);
    const auto& figures = design.figures;
    const float side = design.mirrored ? -1 : 1;
    if (figures.size() == 1) cover.Put(figures[0], {middle, 116}, {168, 168}, design.tilt);
    if (figures.size() < 2) return;
    if (figures.size() > 2) cover.Put(figures[2], {middle - 72 * side, 84}, {84, 84}, design.tilt);
    cover.Put(figures[1], {middle + 64 * side, 84}, {92, 92}, 10 * side);
    cover.Put(figures[0], {middle - (figures.size() > 2 ? 0 : 28 * side), 122}, {152, 152}, design.tilt);
}

Collage::Sprite Paint(const CoverDesign& design) {
    Collage cover = design.Begin({size, size}, Density());
    PaintFigures(cover, design);
    cover.Band(170, size, {ink.r, ink.g, ink.b, 0}, {ink.r, ink.g, ink.b, .5f});
    cover.Write(design.title, {middle, 213}, {204, 64}, CoverDesign::TitleStyleOfChannel());
    PaintStrip(cover, design);
    return cover.Finish();
}

Collage::Sprite PaintDish(const CoverDesign& design) {
    Collage cover = design.Begin({size, size}, Density());
    PaintFigures(cover, design);
    return cover.Finish();
}

// The cover of an outfit has no title. It shows the outfit in front of a backdrop and, if a brand made the
// outfit, also the logo of this brand.
Collage::Sprite PaintOutfit(const CoverDesign& design) {
    Collage cover = design.Begin({size, size}, Density());
    for (const auto& figure : design.figures) cover.Put(figure, {middle, middle}, {size, size});
    cover.Put(design.logo, {size - 44, size - 40}, {56, 56});
    return cover.Finish();
}

// Makes the design of a new cover now, because the row may be deleted before the cover is painted.
template <class Row>
void Deliver(const Row& row, std::string key, bool persist, CoverDesign::Receiver receiver,
             Collage::Sprite (*paint)(const CoverDesign&) = Paint) {
    if (auto kept = FileCacheManager::GetPhoto(games, key); kept && receiver)
        return receiver(std::move(kept));
    CoverDesign::Deliver(
        games, std::move(key), persist,
        [paint, design = CoverDesign::Of(row, CoverDesign::Square)] { return paint(design); },
        std::move(receiver));
}

}  // namespace

CaratulaGenerator& CaratulaGenerator::Instance() {
    static CaratulaGenerator generator;
    return generator;
}

void CaratulaGenerator::GetCaratulaForGame(const DAO::Gaming_game& game, OnGetCaratulaCompleted callback,
                                           bool persist) {
    Deliver(game, CoverDesign::InThisLanguage(Join(game.Id_genre, "_", game.Name, "_", game.Id)), persist,
            std::move(callback));
}

void CaratulaGenerator::GetCaratulaForSong(const DAO::Music_song* song, OnGetCaratulaCompleted callback,
                                           bool persist) {
    if (!song) return;
    // The keys of songs begin with "sung_", so that covers that older versions of the game stored aren't
    // used: these have no figures, or an empty strip.
    Deliver(*song, Join("sung_", song->Id_genre, "_", song->Name, "_", song->Id), persist,
            std::move(callback));
}

// `kind` begins with "served", so that covers that older versions of the game stored aren't used: they may
// show other food.
static std::string KeyOf(const DAO::Cocina_receta& receta, std::string_view kind) {
    return Join(kind, receta.Id_gastronomia, "_", receta.Name, "_", receta.Id_ingrediente1, "_",
                receta.Id_ingrediente2, "_", receta.Id_ingrediente3, "_", receta.Id_ingrediente4);
}

void CaratulaGenerator::GetCaratulaForReceta(const DAO::Cocina_receta& receta,
                                             OnGetCaratulaCompleted callback, bool persist) {
    Deliver(receta, KeyOf(receta, "served_recipe_"), persist, std::move(callback));
}

void CaratulaGenerator::GetDish(const DAO::Cocina_receta& receta, OnGetCaratulaCompleted callback,
                                bool persist) {
    Deliver(receta, KeyOf(receta, "served_dish_"), persist, std::move(callback), PaintDish);
}

// Outfits that the player has made are photographed on the player's Vidstar.
void CaratulaGenerator::GetCaratulaForSet(const DAO::Moda_set* moda, OnGetCaratulaCompleted callback,
                                          bool persist) {
    if (!moda) return;
    const std::string key =
        Join(moda->Id_style1, "_", moda->Name, "_", moda->Id, "_", moda->Identificador_unico);
    if (auto kept = FileCacheManager::GetPhoto(games, key); kept && callback)
        return callback(std::move(kept));
    const auto paint = [=, design = CoverDesign::Of(*moda, CoverDesign::Square)](Collage::Sprite photo) {
        CoverDesign worn = design;
        worn.figures.push_back(std::move(photo));
        CoverDesign::Deliver(games, key, persist, [worn] { return PaintOutfit(worn); }, callback);
    };
    if (moda->User_created >= 1 && Game::instance && Game::instance->vidstarGen)
        Game::instance->vidstarGen->GetPhoto(moda, paint);
    else
        paint(nullptr);
}
