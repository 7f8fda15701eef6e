// What the screens say about a story: a title and a description for each kind.
#include "data/DAOExcel.h"
#include "data/tables/Cocina_desafio_data.h"
#include "data/tables/Cocina_receta.h"
#include "data/tables/Cocina_utensilio_data.h"
#include "data/tables/Concert_data.h"
#include "data/tables/Event.h"
#include "data/tables/Gaming_game.h"
#include "data/tables/Gaming_platform.h"
#include "data/tables/Instrument_data.h"
#include "data/tables/Moda_event_data.h"
#include "data/tables/Moda_set.h"
#include "data/tables/Moda_shop_data.h"
#include "data/tables/Music_song.h"
#include "data/tables/Network.h"
#include "data/tables/Story.h"
#include "data/tables/Video.h"
#include "data/tables/Vidstar.h"
#include "platform/core/Text.h"
#include "services/texts/Clock.h"
#include "services/texts/LocaleManager.h"
#include "services/texts/ShortNumber.h"
#include "simulation/channel/NetworkDAO.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/CompanyDAO.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/narrative/NarrativaCocina.h"
#include "simulation/shops/cooking/UtensilioDAO.h"
#include "simulation/shops/fashion/ModaLibraryDAO.h"
#include "simulation/shops/fashion/ModaShopDAO.h"
#include "simulation/shops/fashion/ModaStyle.h"
#include "simulation/shops/gaming/GamingGameLibraryDAO.h"
#include "simulation/shops/gaming/GamingPlatformDAO.h"
#include "simulation/shops/music/InstrumentDAO.h"
#include "simulation/stories/AskedThing.h"
#include "simulation/stories/EStoryType.h"
#include "simulation/stories/Story.h"
#include "simulation/stories/StoryDAO.h"
#include "simulation/stories/StoryFactory.h"
#include "simulation/stories/commissions/VideoCommission.h"
#include "simulation/stories/offers/StoryEventConcert.h"
#include "simulation/stories/offers/StoryEventDesafioCocina.h"
#include "simulation/stories/offers/StoryEventModastudio.h"
#include "simulation/video/VideoType.h"
#include "simulation/video/makers/VideoMaker.h"
#include "simulation/vidstar/VidstarController.h"
#include "simulation/vidstar/VidstarDAO.h"

using DAO::DAOExcel;
using platform::Join;
using Labels = LocaleManager::Labels;
using Texts = StoryFactory::Texts;

namespace {

// Stricter than a look at the number: the network must still exist. A row from a vanished network
// therefore gets the texts that name no sender.
bool IsFromNetwork(const DAO::Story& row) {
    return row.Network > 0 && NetworkDAO::GetNetwork(row.Network);
}

// Looks up both texts and adds the player's name under the two labels that the texts use. The
// labels are taken by value, so the caller's list stays as it was. An empty description key gives
// an empty description and is never looked up.
Texts Fill(std::string_view title, std::string_view description, Labels labels = {}) {
    const std::string& player = Engine::Get()->vidstar->name();
    labels.insert(labels.end(), {{"name", player}, {"player_name", player}});
    return {LocaleManager::getLiteral(title, labels),
            description.empty() ? "" : LocaleManager::getLiteral(description, labels)};
}

// The views that the video needs: the one that is online, or else the one that is still to be made. The
// player needs more of them than a teammate who has the request.
std::int64_t ViewsAskedNow(const DAO::Story& row) {
    // GetStory finds accepted stories only, so for an offer this is null and the numbers in the
    // row decide.
    const auto* const request =
        dynamic_cast<const VideoCommission*>(Engine::Get()->storyFactory->GetStory(row));
    if (const VideoMaker* const video = request ? request->FindPublished() : nullptr)
        return request->ViewsNeededBy(*video->data);
    // Suppose Min_views is 1000 and Agreed_views is 1500. The player is told 1500, and a teammate
    // who has the request is told 1000. A negative Agreed_views means that nothing was agreed, so
    // then it is 1000 for the player too.
    return row.Id_colaborator || row.Agreed_views < 0 ? row.Min_views : row.Agreed_views;
}

// Most text keys begin with `stem`, such as "story_music". If the network is gone, the text names no sender.
Texts FillCommission(const DAO::Story& row, std::string_view stem, int variant, Labels labels) {
    // Param2 of a commission holds the type of video. It is added for all three senders below.
    labels.emplace_back("videotype", VideoMaker::GetVideoTypeName(VideoType(row.Param2)));
    // There are three cases. With stem "story_music" and variant 3, a friend's request uses
    // "story_music3_friend" under a title shared by all kinds, a vanished network uses
    // "story_music3", and an existing one uses "story_music3_network". Only the description
    // varies; the title of the last two is always number 1.
    if (row.Network <= 0) return Fill("narrativa_encargo_1_title", Join(stem, variant, "_friend"), labels);
    if (!IsFromNetwork(row)) return Fill(Join(stem, "1_title"), Join(stem, variant), labels);
    // Views and subscribers are named only here, because the other two cases have returned
    // already.
    const std::int64_t views = ViewsAskedNow(row);
    labels.insert(labels.end(), {{"min_views", ShortNumberReached(double(views))},
                                 {"min_subs", ShortNumberReached(double(row.Min_subs))}});
    // If a network asks for 0 views, the text says that the video counts as soon as it is online.
    const bool anyWillDo = views == 0 && stem == "story_gameplay";
    // The longest key that can come out is "story_gameplay1_network_any_views". The extra ending
    // is kept to the gameplay stem, so the other kinds show 0 as a number.
    return Fill(Join(stem, "1_title_network"), Join(stem, variant, "_network", anyWillDo ? "_any_views" : ""),
                labels);
}

// Adds to the description what the player still needs for the video.
template <class Thing>
Texts WithNeeds(Texts texts, const Thing& thing) {
    // `thing` is a pointer or a link and may be null, for example when the row names no tool. Then
    // the description stays as it is.
    if (thing) LocaleManager::AddSentence(texts.description, AskedThing::HowToGet(*thing));
    return texts;
}

// An ending for text keys. It is empty for friends and for vanished networks, so the plain key is
// used.
std::string_view NetworkEnding(const DAO::Story& row) {
    return IsFromNetwork(row) ? "_network" : "";
}

// Before the player accepts the offer, there is no event yet. Then give the planned date, or say that
// the date is open.
std::string DateOfEvent(const DAO::Story& row) {
    // In stories about events Param3 holds the id of the booked event. A booked event always wins.
    // Without one, on day 12 a Finish_date of 14 is shown as the date, while 12 or less gives the
    // text for an open date.
    const auto event = DAOExcel::Event->getByid(row.Param3);
    if (!event && row.Finish_date <= Engine::Get()->current_day)
        return LocaleManager::getLiteral("event_date_open");
    return Clock::DateAndTime(event ? event->Day : row.Finish_date);
}

// Says when the event begins, or would begin if the player accepted the offer now.
std::string BeginsOn(const DAO::Story& row, float dayIfAcceptedNow) {
    // Unlike DateOfEvent this always names a date, because the caller works out when the event
    // would begin. Once the event is booked its own day is shown, so the date no longer moves with
    // the clock.
    const auto event = DAOExcel::Event->getByid(row.Param3);
    return LocaleManager::getLiteral("offer_begins", "date",
                                     Clock::DateAndTime(event ? event->Day : dayIfAcceptedNow));
}

// The dress code is told with the offer, so that the player can still buy clothes. Only the color is missing,
// because it is drawn when the player accepts.
std::string DressCodeOf(const DAO::Moda_event_data& occasion) {
    // Costumes have a sentence of their own. Both sentences get the same labels, so each can use
    // the style and the number of pieces as it likes.
    const auto style = ModaStyle(occasion.Dresscode_style);
    return LocaleManager::getLiteral(
        style == ModaStyle::Costume ? "studio_dress_code_costume" : "studio_dress_code",
        {{"style", ModaLibraryDAO::GetStyleName(style)}, {"count", Join(occasion.Dresscode_quantity)}});
}

// Takes null, so that the result of a lookup can be passed straight in. Null also comes back when
// the game's platform isn't found.
GamingPlatformDAO::Platform ConsoleOf(const DAO::Gaming_game* game) {
    return game ? GamingPlatformDAO::GetPlatformById(game->Id_platform) : nullptr;
}

// The name in the platform row serves as a code, from which GamingGameLibraryDAO gets the brand
// and the full name for the screen. Without a console it is empty.
std::string CodeOfConsole(const DAO::Gaming_game* game) {
    const auto console = ConsoleOf(game);
    return console ? console->Name : "";
}

// The instrument to name may differ from the one in Param3, because OneToUse has the last word.
// TextsOf and FillStoryMakeVideoMusic both ask here, so that the request and the hint on how to
// get it speak of the same instrument.
const DAO::Instrument_data* InstrumentToUse(const DAO::Story& row) {
    const auto asked = InstrumentDAO::GetInstrument(row.Param3);
    return asked ? &AskedThing::OneToUse(*asked) : nullptr;
}

// Does for kitchen tools what InstrumentToUse does for instruments, and for the same reason.
const DAO::Cocina_utensilio_data* ToolToUse(const DAO::Story& row) {
    const auto asked = UtensilioDAO::GetUtensilio(row.Param3);
    return asked ? &AskedThing::OneToUse(*asked) : nullptr;
}

}  // namespace

// The way in for screens that don't know the kind of a story. It picks the function for the kind
// and, for the commissions that need a thing, adds how to get it. The functions for single kinds
// leave that sentence out, so a screen that calls them directly shows the bare request.
Texts StoryFactory::TextsOf(const DAO::Story& row) {
    const auto kind = StoryDAO::KindOf(row);
    // Without a design row the kind is unknown, and both texts stay empty.
    if (!kind) return {};
    switch (*kind) {
        using enum EStoryType;
        case MakeVideoGaming:
            // The console isn't in the row itself but is found through the game in Param1. For
            // music and cooking the thing comes from Param3.
            return WithNeeds(FillStoryMakeVideoGaming(row),
                             ConsoleOf(DAOExcel::Gaming_game->getByid(row.Param1)));
        case EventPresentation:
            return FillStoryEventPresentation(row);
        case MakeVideoOutside:
            return FillStoryMakeVideoOutside();
        case ConcertTelonero:
            return FillStoryConcertTelonero(row);
        case ConcertPublico:
            return FillStoryConcertPublico(row);
        case MakeVideoMusic:
            return WithNeeds(FillStoryMakeVideoMusic(row), InstrumentToUse(row));
        case MakeVideoCocina:
            return WithNeeds(FillStoryMakeVideoCocina(row), ToolToUse(row));
        case MakeVideoCocinaOutside:
            return FillStoryMakeVideoCocinaOutside();
        case DesafioCocina:
            return FillStoryDesafioCocina(row);
        case MakeVideoModa:
            // The backdrop is looked up by Param3 here and once more inside the function, where it
            // is only named.
            return WithNeeds(FillStoryMakeVideoModaSet(row), ModaLibraryDAO::GetAtrezzo(row.Param3));
        case EventModaStudio:
            return FillStoryModaStudio(row);
        case EventConsolePresentation:
            // This kind and the next have no function of their own, because one pair of fixed keys
            // is enough for them.
            return Fill("offer_console_title", "offer_console_desc", {{"fecha_evento", DateOfEvent(row)}});
        case EventCinemaParty:
            return Fill("offer_night_out_title", "offer_night_out_desc");
    }
    return {};
}

// ---- Commissions

Texts StoryFactory::FillStoryMakeVideoGaming(const DAO::Story& row) {
    const auto game = DAOExcel::Gaming_game->getByid(row.Param1);
    if (!game) return {"XXXX", "YYYYY"};
    const std::string console = CodeOfConsole(game);
    // Gameplay has a single variant, so the keys begin with "story_gameplay1". The company named
    // is the brand of the console, not the maker of the game.
    return FillCommission(row, "story_gameplay", 1,
                          {{"company_name", GamingGameLibraryDAO::getConsoleBrand(console)},
                           {"gamename", game->Name},
                           {"console_name", GamingGameLibraryDAO::getConsoleFullName(console)}});
}

Texts StoryFactory::FillStoryMakeVideoMusic(const DAO::Story& row) {
    const auto song = DAOExcel::Music_song->getByid(row.Param1);
    const auto* const instrument = InstrumentToUse(row);
    // The labels keep the names from the gameplay texts: "gamename" carries the song and
    // "console_name" the instrument. If the song or the instrument is gone its label is empty, and
    // the text is still made.
    return FillCommission(
        row, "story_music", Story::GetSimpleRandom(&row, 5),
        {{"company_name", song ? CompanyDAO::GetCompanyName(song->Id_company_discografica) : ""},
         {"gamename", song ? song->Name : ""},
         {"console_name", instrument ? InstrumentDAO::GetInstrumentName(instrument->Id) : ""}});
}

Texts StoryFactory::FillStoryMakeVideoCocina(const DAO::Story& row) {
    const auto recipe = DAOExcel::Cocina_receta->getByid(row.Param1);
    const auto* const tool = ToolToUse(row);
    // The company is the maker of the tool, since the recipe has none. Without a tool both of its
    // labels are empty.
    Labels labels{{"company_name", tool ? CompanyDAO::GetCompanyName(tool->Id_companyia) : ""},
                  {"recipe_name", recipe ? recipe->Name : ""},
                  {"platform_name", tool ? UtensilioDAO::GetUtensilioName(tool->Id) : ""}};
    // Until the narrative step Casa1_EncargoFin is completed, a request from outside a network is
    // taken for the first one of the story line and gets a text of its own.
    const bool isFirstOne = row.Network <= 0 && !Engine::Get()->narrativa->IsPasoCompleted(
                                                    int(NarrativaCocina::EPaso::Casa1_EncargoFin));
    if (!isFirstOne) return FillCommission(row, "story_cocina", Story::GetSimpleRandom(&row, 5), labels);
    // This way goes around FillCommission, so the type of video must be added here. The friend's
    // name is needed in this text only.
    labels.insert(labels.end(), {{"videotype", VideoMaker::GetVideoTypeName(VideoType(row.Param2))},
                                 {"friend_name", Narrativa::GetVidstarController()->name()}});
    return Fill("narrativa_encargo_chef_title", "narrativa_encargo_chef_1_desc", labels);
}

Texts StoryFactory::FillStoryMakeVideoModaSet(const DAO::Story& row) {
    const auto outfit = DAOExcel::Moda_set->getByid(row.Param1);
    const auto backdrop = ModaLibraryDAO::GetAtrezzo(row.Param3);
    // Requests from an existing network choose among 3 variants and all others among 5. A vanished
    // network counts with the others, which matches the keys that FillCommission then uses.
    return FillCommission(row, "story_moda", Story::GetSimpleRandom(&row, IsFromNetwork(row) ? 3 : 5),
                          {{"company_name", outfit ? CompanyDAO::GetCompanyName(outfit->Id_brand) : ""},
                           {"set", outfit ? outfit->Name : ""},
                           {"atrezzo", backdrop ? ModaShopDAO::GetProductName(backdrop->Product) : ""}});
}

// No row is needed, because the text is the same for every sender and names nothing from the
// request.
Texts StoryFactory::FillStoryMakeVideoOutside() {
    return Fill("story_make_videogame_outside_title", "story_make_videogame_outside");
}

Texts StoryFactory::FillStoryMakeVideoCocinaOutside() {
    return Fill("story_make_videoreceta_outside_title", "story_make_videoreceta_outside");
}

// ---- Events

Texts StoryFactory::FillStoryEventPresentation(const DAO::Story& row) {
    // For a presentation the game stands in Param2, while in a gameplay commission it stands in
    // Param1.
    const auto game = DAOExcel::Gaming_game->getByid(row.Param2);
    // The network ending comes after the whole key, so the title becomes
    // "story_presentation1_title_network" and the description "story_presentation1_network".
    return Fill(Join("story_presentation1_title", NetworkEnding(row)),
                Join("story_presentation1", NetworkEnding(row)),
                {{"name_videojuego", game ? game->Name : ""},
                 {"console_name", game ? GamingGameLibraryDAO::getConsoleFullName(CodeOfConsole(game)) : ""},
                 {"fecha_evento", DateOfEvent(row)}});
}

Texts StoryFactory::FillStoryConcertTelonero(const DAO::Story& row) {
    Texts texts = Fill("story_concert_telonero_title", "story_concert_telonero");
    // The text itself is the same for every sender, so only the sentence about the beginning
    // depends on the row.
    LocaleManager::AddSentence(texts.description, BeginsOn(row, StoryEventConcert::DayIfAcceptedNow()));
    return texts;
}

Texts StoryFactory::FillStoryConcertPublico(const DAO::Story& row) {
    // Param2 leads to the concert, and the concert leads to the song. If the concert is gone, only
    // the title is filled and the description stays empty.
    const auto concert = DAOExcel::Concert_data->getByid(row.Param2);
    const auto song = concert ? DAOExcel::Music_song->getByid(concert->Song) : nullptr;
    // The two stems differ on purpose of the keys: "concert" in the title and "concierto" in the
    // description. Keep both spellings, or the texts won't be found.
    return Fill(Join("story_concert_publico_title", NetworkEnding(row)),
                concert ? Join("story_concierto_publico", NetworkEnding(row)) : "",
                {{"name_videojuego", song ? song->Name : ""}, {"fecha_evento", DateOfEvent(row)}});
}

Texts StoryFactory::FillStoryDesafioCocina(const DAO::Story& row) {
    const auto challenge = DAOExcel::Cocina_desafio_data->getByid(row.Param2);
    const auto host = challenge ? VidstarDAO::GetVidstar(challenge->Id_organizador) : nullptr;
    // Without the challenge there is nothing to describe, so return before a beginning is added to
    // an empty description. A missing host only leaves the name empty.
    if (!challenge) return Fill("story_chef_invitado_title", "");
    Texts texts = Fill("story_chef_invitado_title", Join("story_chef_invitado", NetworkEnding(row)),
                       {{"vidstar_name", host ? host->Name : ""}});
    LocaleManager::AddSentence(texts.description, BeginsOn(row, StoryEventDesafioCocina::DayIfAcceptedNow()));
    return texts;
}

Texts StoryFactory::FillStoryModaStudio(const DAO::Story& row) {
    const auto design = DAOExcel::Moda_event_data->getByid(row.Param2);
    // The text keys are built from the design's own Key, so without a design there isn't even a
    // title.
    if (!design) return {};
    // Ask for a competitor only if Param1 names a known company; otherwise the second brand stays
    // empty.
    const bool hasRival = CompanyDAO::GetCompanyById(row.Param1);
    Texts texts =
        Fill(design->Key + "_title", design->Key + "_desc",
             {{"time", LocaleManager::formatTimeLeft(float(design->Hours) / 24)},
              {"brand_name", CompanyDAO::GetCompanyName(row.Param1)},
              {"brand_name_2",
               hasRival ? CompanyDAO::GetCompanyName(CompanyDAO::getCompanyCompetency(row.Param1)) : ""}});
    LocaleManager::AddSentence(texts.description, BeginsOn(row, StoryEventModastudio::DayIfAcceptedNow()));
    // Only an offer without a booked event gets the dress code. After that Param3 leads to an
    // event and the sentence is left out.
    if (!DAOExcel::Event->getByid(row.Param3))
        LocaleManager::AddSentence(texts.description, DressCodeOf(*design));
    return texts;
}
