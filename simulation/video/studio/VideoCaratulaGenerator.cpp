/*
 * Finds the kept cover of a video or has a new one painted. The overload for a DAO::Video decides
 * by kind and channel what the video is about, and passes that row to another overload or
 * describes the cover itself with one of the Of... helpers. All these ways end in Deliver with a
 * Thumbnail, whose texts become the key in the file cache. Only if nothing is kept there is the
 * design made, the star's pose asked for and Paint run. The look of the video is part of the key,
 * so another look leads to another picture.
 */
#include "simulation/video/studio/VideoCaratulaGenerator.h"

#include "characters/avatar/AvatarData.h"
#include "data/tables/Cocina_receta.h"
#include "data/tables/Cocina_utensilio_data.h"
#include "data/tables/Gaming_game.h"
#include "data/tables/Instrument_data.h"
#include "data/tables/Moda_set.h"
#include "data/tables/Music_song.h"
#include "data/tables/Video.h"
#include "data/tables/Vidstar.h"
#include "platform/core/Text.h"
#include "platform/system/Coding.h"
#include "services/startup/Escenario.h"
#include "services/utilities/FileCacheManager.h"
#include "simulation/engine/Engine.h"
#include "simulation/scene/Game.h"
#include "simulation/shops/cooking/CocinaLibraryDAO.h"
#include "simulation/shops/cooking/UtensilioDAO.h"
#include "simulation/shops/fashion/ModaLibraryDAO.h"
#include "simulation/shops/gaming/GamingGameLibraryDAO.h"
#include "simulation/shops/music/InstrumentDAO.h"
#include "simulation/shops/music/MusicLibraryDAO.h"
#include "simulation/video/makers/VideoMaker.h"
#include "simulation/video/studio/CoverDesign.h"
#include "simulation/video/studio/GenerateVidstars.h"
#include "simulation/vidstar/VidstarController.h"
#include "simulation/vidstar/VidstarDAO.h"

using namespace platform;
using Receiver = CoverDesign::Receiver;

namespace {

constexpr char videos[] = "videos";

struct Thumbnail {
    VidstarController* star;
    VideoType type;
    std::string entity, extraImage;       // identify the picture: more than an id, because ids may come again
    std::function<CoverDesign()> design;  // called only if the picture has to be painted
    std::string secondLine = {};          // shown instead of the kind of video
    const DAO::Moda_set* worn = nullptr;  // instead of the star's own clothes
};

// Paints from back to front: figures, what is served, the dark band, the star, then title, icon
// and line. Moving a step changes what covers what.
Collage::Sprite Paint(const CoverDesign& design, const Collage::Sprite& star, VideoType type,
                      const std::string& line) {
    constexpr Colour ink{.2f, .161f, .29f, 1}, sun{1, .773f, .239f, 1};
    Collage picture = design.Begin({512, 256}, 1.5f);  // 1.5: the screen of results shows it large
    struct Place {
        vec2 middle;
        float size;
    };
    constexpr Place spread[] = {{{418, 84}, 164}, {{310, 66}, 96}, {{202, 66}, 96}};
    const auto& figures = design.figures;
    // Counts down so that the first figure is painted last and lies on top. Of five figures only
    // three are used, as 2, 1, 0; the first is the largest and the only one with the design's own
    // tilt.
    for (std::size_t i = std::min(figures.size(), std::size(spread)); i-- > 0;) {
        const Place& place = spread[i];
        picture.Put(figures[i], place.middle, vec2(place.size), i ? -10 : design.tilt);
    }
    design.Serve(picture, {415, 90}, 80);
    // The band goes from clear at 140 to 55% ink at 256. It comes before the star, so it darkens
    // the background and the figures but not the star.
    picture.Band(140, 256, {ink.r, ink.g, ink.b, 0}, {ink.r, ink.g, ink.b, .55f});
    picture.Put(star, {104, 132}, {290, 290}, -4);
    Collage::TitleStyle style = CoverDesign::TitleStyleOfChannel();
    style.textSize += 12;
    picture.Write(design.title, {352, 166}, {290, 76}, style);
    // Icon and line are centred together below the title. At the full width of 236 the icon has
    // its middle at 230 and reaches from 207 to 253, and the line from 258 to 496, which is about
    // the width of the title's box. A shorter line moves both inwards and keeps the gap of 5.
    const float width = std::min(Collage::WidthOf(line, 27), 236.f);
    picture.Put(VideoMaker::GetVideoTypeIcon(type), {352 - width / 2 - 4, 227}, {46, 46});
    picture.Write(line, {352 + 25, 227}, {width + 2, 30}, {sun, ink, 27, 3});
    return picture.Finish();
}

void Deliver(const Thumbnail& wanted, Receiver receiver) {
    // The lookup here and the storing in CoverDesign::Deliver must use the same folder and key, or
    // a painted cover would not be found again.
    const std::string key =
        VideoCaratulaGenerator::getUniqueIdVideo(wanted.star, wanted.entity, wanted.extraImage);
    if (auto kept = FileCacheManager::GetPhoto(videos, key); kept && receiver)
        return receiver(std::move(kept));
    const std::string line =
        wanted.secondLine.empty() ? VideoMaker::GetVideoTypeName(wanted.type) : wanted.secondLine;
    // The design is made now, while this call lasts, because some of the design functions refer to
    // rows and variables of the caller, and the pose may come frames later. Whatever else is
    // needed then, such as key, line and receiver, is copied into the function.
    const auto paint = [=, design = wanted.design(), type = wanted.type](Collage::Sprite star) {
        CoverDesign::Deliver(videos, key, true, [=] { return Paint(design, star, type, line); }, receiver);
    };
    // A pose needs a star and a running game with its generator. Without them the cover is painted
    // at once with no figure on it.
    if (wanted.star && Game::instance && Game::instance->vidstarGen)
        Game::instance->vidstarGen->GetPose(*wanted.star, CoverDesign::LuckOf(key), wanted.worn, paint);
    else
        paint(nullptr);
}

// 0 stands for no star, so that the texts of a key can be put together without checking the
// pointer each time.
std::int64_t IdOf(const VidstarController* star) {
    return star ? star->GetID() : 0;
}
// The returned function holds a reference to the row and no copy. It may be called only while the
// row exists, which Deliver ensures by calling it before it returns.
template <class Row>
auto DesignOf(const Row& row) {
    return [&row] { return CoverDesign::Of(row, CoverDesign::Wide); };
}

// ---- Videos that aren't about a thing from the shelf.

std::string RestaurantOf(Escenario place) {
    using enum Escenario;
    // Restaurante2 gives icon_restaurante_01 and Restaurante3 gives icon_restaurante_02; the first
    // restaurant and any other place give icon_restaurante_00.
    return Join("GUI2.0/Cocina/Minigame/icon_restaurante_0", place == Restaurante2   ? 1
                                                             : place == Restaurante3 ? 2
                                                                                     : 0);
}

// Places without a picture of their own get the harbor, so there is a background for any value of
// the stored scene.
CoverDesign::Art SceneryOf(Escenario place) {
    using enum Escenario;
    const auto fondo = [](std::string_view name) { return CoverDesign::Backdrop(Join("fondo_", name)); };
    // clang-format off
    switch (place) {
        // The number comes from the distance to the first fair: Feria2 gives 1 + 1, so
        // fondo_feria2. This needs the three values to stay consecutive in Escenario, and the same
        // goes for the concerts below.
        case Feria1: case Feria2: case Feria3: return fondo(Join("feria", int(place) - int(Feria1) + 1));
        case Photocall_Cine: case cine: return fondo("photoCine");
        case Photocall_Present: case Presentacion: return fondo("photoPresenta");
        case Conciertos1: case Conciertos2: case Conciertos3:
            return CoverDesign::Backdrop(Join("Musica/fondo_concierto0", int(place) - int(Conciertos1) + 1));
        case Restaurante1: case Restaurante2: case Restaurante3: return CoverDesign::Art(RestaurantOf(place));
        case ModaStudio: return fondo("estudioFoto");
        case Disco: return fondo("disco");
        default: return fondo("harbor");
    }
    // clang-format on
}

// The title is the kind of video and the second line the name of the star. The place goes into the
// key as extraImage, so the same star gets a separate cover for each place.
Thumbnail OfPerson(VidstarController* star, const DAO::Video& video, VideoType type) {
    // From here on the guest replaces the host, on the picture as well as in the key and the
    // second line. If there is no star, the name is empty and Deliver writes the kind of video
    // instead.
    if (type == VideoType::Interview) star = VidstarDAO::GetVidstarController(video.Id_interviewed).Get();
    const auto place = Escenario(int(video.Scene));
    return {star,
            type,
            Join(IdOf(star), "_", NameOf(type)),
            std::string(NameOf(place)),
            [=] {
                return CoverDesign{.title = VideoMaker::GetVideoTypeName(type),
                                   .background = SceneryOf(place)};
            },
            star ? star->data->Name : ""};
}

// The cover of a music lesson shows the instrument, that of a cooking technique shows the tool.
template <class Tool>
Thumbnail OfTool(VidstarController* star, VideoType type, const Tool* tool, std::string background,
                 std::string shop) {
    // The image's name is copied, so the design doesn't need the row later. Without a tool the key
    // gets the id 0 and an empty image name.
    const std::string image = tool ? tool->Image : "";
    return {star, type, Join(IdOf(star), "_-1_", tool ? std::int64_t(tool->Id) : 0), image, [=] {
                return CoverDesign{.background = CoverDesign::Backdrop(background),
                                   .figures = {CoverDesign::Art(shop + image)}};
            }};
}

Thumbnail OfPlace(VidstarController* star, VideoType type, std::string entity, std::string background) {
    return {star, type, std::move(entity), "",
            [=] { return CoverDesign{.background = CoverDesign::Art(background)}; }};
}

}  // namespace

// Made at the first call and then kept. It has no data of its own; what lasts between calls is in
// the file cache.
VideoCaratulaGenerator& VideoCaratulaGenerator::Instance() {
    static VideoCaratulaGenerator generator;
    return generator;
}

// The hash covers the avatar's whole text, so a change anywhere in it gives another look, and
// through the key another cover. A star without an avatar adds only an empty text.
std::string VideoCaratulaGenerator::LookOf(const VidstarController& star) {
    return CoverDesign::InThisLanguage(star.avatar ? Md5(star.avatar->ToText()) : "");
}

// Star 7 named Ana with the entity 7_12_Chess_3_ and the extra image ab gives
// 7Ana_7_12_Chess_3_ab. Nothing is put between the last two, so an entity that needs a separator
// must end with it. Changing this format makes the covers kept so far unfindable.
std::string VideoCaratulaGenerator::getUniqueIdVideo(const VidstarController* vidstar,
                                                     const std::string& nameEntity,
                                                     const std::string& extraImage) {
    if (!vidstar || nameEntity.empty()) return "base";
    return Join(vidstar->GetID(), vidstar->data->Name, "_", nameEntity, extraImage);
}

void VideoCaratulaGenerator::GetCaratulaForVideo(VidstarController* vidstar, const DAO::Video& video,
                                                 Receiver callback) {
    const auto type = VideoType(int(video.Video_type));
    // Adds the look to the key for the covers described right here. The overloads for rows get the
    // look as a parameter instead and must not pass through this as well.
    const auto deliver = [&](Thumbnail wanted) {
        wanted.extraImage += video.Look;
        Deliver(wanted, callback);
    };
    // These kinds are settled by the video alone, whatever the channel is. The others go on to the
    // search for the thing they are about.
    switch (type) {
        case VideoType::Vlog:
        case VideoType::Interview:
            return deliver(OfPerson(vidstar, video, type));
        case VideoType::Music_Lessons:
            return deliver(OfTool<DAO::Instrument_data>(vidstar, type,
                                                        InstrumentDAO::GetInstrument(video.Extra_id2),
                                                        "Musica/backgr_lessons_video", "Store/Musica/"));
        case VideoType::RepasandoTecnica:
            return deliver(OfTool<DAO::Cocina_utensilio_data>(vidstar, type,
                                                              UtensilioDAO::GetUtensilio(video.Extra_id2),
                                                              "Cocina/backgr_tecnicas", "Store/Cocina/"));
        case VideoType::Restaurant: {
            const std::string restaurant = RestaurantOf(Escenario(int(video.Scene)));
            return deliver(OfPlace(vidstar, type, restaurant, restaurant));
        }
        case VideoType::ModaShow:
            return deliver(OfPlace(vidstar, type, Join(IdOf(vidstar), "_-1_ModaShow"),
                                   "CaratulaGen/Backgrounds/Moda/Style_background_psychodelic_video"));
        default:
            break;
    }
    const ChannelType channel = Engine::GetChannelType();
    const std::int64_t item = video.Extra_id;
    // An id counts only within the library of its channel, so at most one library is asked. The
    // channel is the one that Engine reports now; it isn't read from the video.
    if (const auto game = channel == ChannelType::Gaming ? GamingGameLibraryDAO::GetGameForID(item) : nullptr)
        return GetCaratulaForVideo(vidstar, *game, type, callback, video.Look);
    if (const auto song = channel == ChannelType::Music ? MusicLibraryDAO::GetSongForID(item) : nullptr)
        return GetCaratulaForVideo(vidstar, *song, InstrumentDAO::GetInstrument(video.Extra_id2), type,
                                   callback, video.Look);
    if (const auto recipe = channel == ChannelType::Cocina ? CocinaLibraryDAO::GetRecetaForID(item) : nullptr)
        return GetCaratulaForVideo(vidstar, *recipe, type, callback, video.Look);
    if (const auto outfit = channel == ChannelType::Moda ? ModaLibraryDAO::GetModaSetForId(item) : nullptr)
        return GetCaratulaForVideo(vidstar, *outfit, type, callback, video.Look);
    deliver(OfPerson(vidstar, video, type));  // the video isn't about a thing, or the thing is gone
}

void VideoCaratulaGenerator::GetCaratulaForVideo(VidstarController* vidstar, const DAO::Gaming_game& game,
                                                 VideoType type, Receiver callback, const std::string& look) {
    Deliver({vidstar, type, Join(IdOf(vidstar), "_", game.Id, "_", game.Name, "_", int(type), "_"), look,
             DesignOf(game)},
            std::move(callback));
}

void VideoCaratulaGenerator::GetCaratulaForVideo(VidstarController* vidstar, const DAO::Music_song& song,
                                                 const DAO::Instrument_data* instrument, VideoType type,
                                                 Receiver callback, const std::string& look) {
    const std::string image = instrument ? instrument->Image : "";
    const std::string entity = Join(IdOf(vidstar), "_", song.Id, "_", song.Name, "_",
                                    instrument ? std::int64_t(instrument->Id) : 0, "_", int(type), "_");
    const auto withInstrument = [&] {
        CoverDesign design = CoverDesign::Of(song, CoverDesign::Wide);
        if (instrument) {  // in front of the first of the song's own figures
            // A song with three figures ends up with two: the instrument, then the song's first.
            // The minimum keeps a design without figures from growing by an empty one.
            design.figures.resize(std::min<std::size_t>(design.figures.size(), 1));
            design.figures.insert(design.figures.begin(), CoverDesign::Art("Store/Musica/" + image));
        }
        return design;
    };
    // The function refers to local variables, which is possible only because Deliver calls it
    // before returning. The instrument's image is part of the key, so another image gives another
    // cover.
    Deliver({vidstar, type, entity, image + look, withInstrument}, std::move(callback));
}

void VideoCaratulaGenerator::GetCaratulaForVideo(VidstarController* vidstar, const DAO::Cocina_receta& receta,
                                                 VideoType type, Receiver callback, const std::string& look) {
    std::string entity =
        Join("_served_", IdOf(vidstar), "_", receta.Id, "_", receta.Name, "_", int(type), "_");
    // For a recipe made by the player the ingredients belong to the key, so that two with the same
    // id and name but other ingredients don't share a cover.
    if (receta.User_created == 1)
        entity += Join("_", receta.Id_ingrediente1, "_", receta.Id_ingrediente2, "_", receta.Id_ingrediente3,
                       "_", receta.Id_ingrediente4);
    Deliver({vidstar, type, entity, look, DesignOf(receta)}, std::move(callback));
}

void VideoCaratulaGenerator::GetCaratulaForVideo(VidstarController* vidstar, const DAO::Moda_set& modaSet,
                                                 VideoType type, Receiver callback, const std::string& look) {
    const std::string entity =
        Join("_", IdOf(vidstar), "_", modaSet.Id, "_", modaSet.Name, "_", modaSet.Identificador_unico, "_",
             int(type), "_", modaSet.User_created ? "_user" : "");
    // The empty text lets Deliver write the kind of video as second line. The set is passed on as
    // well, so that the star poses in it and not in their own clothes.
    Deliver({vidstar, type, entity, look, DesignOf(modaSet), "", &modaSet}, std::move(callback));
}
