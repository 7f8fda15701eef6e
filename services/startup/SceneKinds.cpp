#include "services/startup/SceneKinds.h"

#include <algorithm>
#include <array>

#include "platform/core/EnumTable.h"

static constexpr auto sceneKinds = [] {
    using enum Escenario;
    using enum SceneKind::Topic;
    using Gives = SceneKind::Present;
    constexpr SceneKind fair{.vlogs = true, .interviews = true, .isFair = true};
    constexpr SceneKind concert{.vlogs = true, .present = Gives::Song, .isConcertHall = true};
    constexpr SceneKind restaurant{
        .hud = false, .leaveNow = false, .present = Gives::Recipe, .isRestaurant = true};
    constexpr SceneKind show{.hud = false, .leaveNow = false};
    const auto like = [](SceneKind kind, Escenario scene, std::string_view file = {}) {
        kind.scene = scene;
        kind.file = file;
        return kind;
    };
    return std::to_array<SceneKind>({
        {},
        {.scene = Casa1, .file = "habitacio_tavo_house0", .house = 0, .momVisits = true},
        {.scene = Casa2, .file = "habitacio_tavo_house1", .house = 1},
        {.scene = Casa3, .file = "habitacio_tavo_house2", .house = 2, .showsFreeDesksAbove = true},
        {.scene = Casa4, .file = "habitacio_tavo_house3", .house = 3},
        {.scene = Casa5, .file = "habitacio_tavo_house4", .house = 4},
        {.scene = Casa6, .file = "habitacio_tavo_house5", .house = 5},
        {.scene = cine,
         .file = "cinema",
         .phone = false,
         .screens = false,
         .topic = Films,
         .showsFilm = true},
        like(fair, Feria1, "convenciones1"),
        like(fair, Feria2, "convenciones2"),
        like(fair, Feria3, "convenciones3"),
        {.scene = Presentacion,
         .file = "sala_actes",
         .phone = false,
         .screens = false,
         .orders = false,
         .leaveNow = false},
        {.scene = Disco,
         .file = "discoteca",
         .screens = false,
         .vlogs = true,
         .dancing = true,
         .topic = Parties,
         .isDarkAround = true},
        {.scene = Boda,
         .file = "Cinematica Boda",
         .hud = false,
         .news = false,
         .leaveNow = false,
         .isCeremony = true},
        {.scene = Barco, .file = "barco", .screens = false, .vlogs = true, .dancing = true, .topic = Yachts},
        {.scene = Photocall_Cine,
         .file = "Photocall",
         .screens = false,
         .leaveNow = false,
         .vlogs = true,
         .interviews = true,
         .topic = Films,
         .isRedCarpet = true},
        {.scene = Photocall_Present,
         .file = "Photocall Eventos",
         .screens = false,
         .leaveNow = false,
         .vlogs = true,
         .interviews = true,
         .present = Gives::Game,
         .isRedCarpet = true},
        {.scene = Descarga},
        {.scene = Premis,
         .file = "entrega premio",
         .hud = false,
         .phone = false,
         .screens = false,
         .leaveNow = false,
         .isCeremony = true,
         .hasSpeeches = true},
        like(concert, Conciertos1, "Sala_Conciertos_00"),
        like(concert, Conciertos2, "Sala_Conciertos_01"),
        {.scene = Conciertos3,
         .file = "Sala_Conciertos_02",
         .secondFile = "Sala_Conciertos_03",
         .isConcertHall = true},
        {.scene = Concierto3Cinematica, .file = "Sala_Conciertos_02_cinematic", .leaveNow = false},
        like(restaurant, Restaurante1, "CocinaMinigame"),
        like(restaurant, Restaurante2, "CocinaMinigame_01"),
        like(restaurant, Restaurante3, "CocinaMinigame_02"),
        {.scene = CharacterCreation, .file = "characterCreation"},
        {.scene = IntroCinematic, .file = "Intro Cinematic 2"},
        like(show, Camerino, "Moda_Camerino"),
        // The catwalks have no file here, because they are added to the open scene of the dressing room.
        like(show, Pasarela1),
        like(show, Pasarela2),
        like(show, Pasarela3),
        {.scene = ModaStudio,
         .file = "Moda_EstudioFotografia",
         .screens = false,
         .vlogs = true,
         .interviews = true,
         .paysMore = true},
    });
}();
static_assert(platform::HasRowOfEach(sceneKinds, &SceneKind::scene), "each Escenario has its row, in order");

const SceneKind& SceneKind::Of(Escenario scene) {
    return sceneKinds.at(std::size_t(scene));
}

const SceneKind& SceneKind::Of(std::string_view file) {
    const auto found = std::ranges::find_if(sceneKinds, [file](const SceneKind& kind) {
        return !file.empty() && (kind.file == file || kind.secondFile == file);
    });
    return found == sceneKinds.end() ? Of(Escenario::Unknown) : *found;
}
