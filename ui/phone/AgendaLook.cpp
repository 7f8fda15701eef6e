#include "ui/phone/AgendaLook.h"

#include "data/DAOExcel.h"
#include "data/tables/Agenda.h"
#include "data/tables/Cocina_receta.h"
#include "data/tables/Decoration_item.h"
#include "data/tables/Event.h"
#include "data/tables/Exam.h"
#include "data/tables/Gaming_game.h"
#include "data/tables/Gaming_platform.h"
#include "data/tables/Moda_set.h"
#include "data/tables/Moda_shop_data.h"
#include "data/tables/Music_song.h"
#include "data/tables/Story.h"
#include "data/tables/Technology_item.h"
#include "platform/core/Log.h"
#include "platform/core/Text.h"
#include "services/texts/Clock.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/AgendaDAO.h"
#include "simulation/channel/EventBooking.h"
#include "simulation/engine/Engine.h"
#include "simulation/engine/VidstarsEnums.h"
#include "simulation/market/DecorationDAO.h"
#include "simulation/shops/TechnologyDAO.h"
#include "simulation/shops/cooking/CocinaLibraryDAO.h"
#include "simulation/shops/cooking/UtensilioDAO.h"
#include "simulation/shops/fashion/ModaLibraryDAO.h"
#include "simulation/shops/fashion/ModaShopDAO.h"
#include "simulation/shops/fashion/ModaStyle.h"
#include "simulation/shops/gaming/GamingGameLibraryDAO.h"
#include "simulation/shops/gaming/GamingPlatformDAO.h"
#include "simulation/shops/music/InstrumentDAO.h"
#include "simulation/shops/music/MusicLibraryDAO.h"
#include "simulation/stories/EventController.h"
#include "simulation/stories/EventKinds.h"
#include "simulation/stories/Events.h"
#include "simulation/stories/ExamDAO.h"

using namespace platform;
using DAO::DAOExcel;

namespace {

std::string GameName(std::int64_t id) {
    const auto game = GamingGameLibraryDAO::GetGameForID(id);
    return game ? game->Name : "";
}

std::string ConsoleName(std::int64_t id) {
    const auto console = GamingPlatformDAO::GetPlatformById(id);
    return console ? GamingGameLibraryDAO::getConsoleFullName(console->Name) : "";
}

// How the agenda names each kind of parcel. `name` finds the name of the thing in the parcel.
struct Parcel {
    std::string_view kind, text, label;  // without `text`, only the name is shown
    std::string (*name)(std::int64_t id);
};
constexpr Parcel parcels[] = {
    {"game", "agenda_delivery_game_name", "game", GameName},
    {"console", "agenda_delivery_console_name", "console", ConsoleName},
    {"deco", "agenda_delivery_deco_name", "deco",
     [](std::int64_t id) {
         const auto item = DecorationDAO::GetItem(id);
         return item ? DecorationDAO::GetItemName(*item) : "";
     }},
    {"tech", "agenda_delivery_tech_name", "tech",
     [](std::int64_t id) {
         const auto item = TechnologyDAO::GetTechById(id);
         return item ? TechnologyDAO::GetItemName(*item) : "";
     }},
    {"song", "agenda_delivery_song_name", "name",
     [](std::int64_t id) {
         const auto song = MusicLibraryDAO::GetSongForID(id);
         return song ? song->Name : "";
     }},
    {"instrument", "", "", [](std::int64_t id) { return InstrumentDAO::GetInstrumentName(id); }},
    {"receta", "", "", [](std::int64_t id) { return CocinaLibraryDAO::GetRecetaName(id); }},
    {"utensilio", "", "", [](std::int64_t id) { return UtensilioDAO::GetUtensilioName(id); }},
    {"set", "", "",
     [](std::int64_t id) {
         const auto set = ModaLibraryDAO::GetModaSetForId(id);
         return set ? set->Name : "";
     }},
    {"modatool", "", "", [](std::int64_t id) {
         const auto product = ModaShopDAO::GetProductById(id);
         return product ? ModaShopDAO::GetProductName(product->Product) : "";
     }}};

// Returns the line for a reference such as "game_12": the kind of the parcel, and the id of the thing in it.
std::string ParcelLine(std::string_view reference) {
    const std::size_t gap = reference.find('_');
    if (gap == reference.npos) return {};
    const auto parcel = std::ranges::find(parcels, reference.substr(0, gap), &Parcel::kind);
    if (parcel == std::end(parcels)) {
        LogError("AGENDA ROW TYPE NOT RECOGNIZED: ", reference.substr(0, gap));
        return {};
    }
    const std::string name = parcel->name(ToWhole(reference.substr(gap + 1)).value_or(0));
    return name.empty() || parcel->text.empty()
               ? name
               : LocaleManager::getLiteral(parcel->text, parcel->label, name);
}

std::shared_ptr<Picture> StyleOfGuests(const DAO::Event& event) {
    const EventDAO::EType type = EventDAO::GetType(event);
    const bool isParty = type == EventDAO::EType::Disco || type == EventDAO::EType::Yate;
    return isParty && event.Drescode_id_style > 0
               ? ModaLibraryDAO::GetStyleIcon(ModaStyle(int(event.Drescode_id_style)))
               : nullptr;
}

void DescribeEvent(AgendaLook& look, const DAO::Agenda& entry, const DAO::Event& event) {
    look.message = LocaleManager::getLiteral(entry.Literal);
    look.icon = EventKind::Of(EventDAO::GetType(event)).icon;
    look.style = StyleOfGuests(event);
    look.background = Style::accentTint;
    const Engine& engine = *Engine::Get();
    const bool wasThere = engine.eventController->WasThere(event);
    const bool isLeftHalfway = event.Assisted && !wasThere;
    const bool comes = engine.events->GetEvent(event.Id) || isLeftHalfway;
    const bool isOver = !comes || (!event.Payed && event.Day <= engine.current_day);
    const bool isNew = !event.Read && !event.Payed;
    look.isAttended = event.Payed == 1 && (comes || event.Assisted);
    look.hasDetails = !isOver && !isLeftHalfway && !EventBooking::IsOwnShow(event);
    look.hour = Clock::Text(Clock::Minutes(event.Day));
    look.secondLine = LocaleManager::getLiteral(wasThere          ? "events_attended"
                                                : isOver          ? "_event_over"
                                                : look.isAttended ? "_assist_event"
                                                : isNew           ? "_new_event"
                                                                  : "_not_assist_event");
    look.lineTone = isOver ? Style::dim : isNew ? Style::accent : look.isAttended ? Style::good : Style::dim;
}

void DescribeExam(AgendaLook& look, const DAO::Exam& exam) {
    const bool isMarked = exam.Finalized == 1;
    const float mark = isMarked ? exam.Mark : ExamDAO::GetMark(exam, true);
    look.secondLine =
        isMarked ? LocaleManager::getLiteral("agenda_exam_marked", "mark", Join(int(mark)))
                 : LocaleManager::getLiteral("agenda_exam_line", "lessons", ExamDAO::LessonsSoFar(exam));
    look.stars = int(std::nearbyint(std::floor(mark) / 2));
}

}  // namespace

AgendaLook AgendaLook::Of(const DAO::Agenda& entry) {
    using enum AgendaDAORowType;
    const std::int64_t id = ToWhole(entry.Extra_data).value_or(0);
    AgendaLook look{.message = LocaleManager::getLiteral(entry.Literal)};
    if (const auto event = AgendaDAO::EventIdOf(entry)) {
        if (const DAO::Event* const row = DAOExcel::Event->getByid(*event)) DescribeEvent(look, entry, *row);
        return look;
    }
    const auto paint = [&](std::string_view icon, Tone background) {
        look.icon = icon;
        look.background = background;
    };
    switch (AgendaDAORowType(entry.Type)) {
        case mision: {
            const DAO::Story* story = DAOExcel::Story->getByid(id);
            look.secondLine =
                LocaleManager::getLiteral(story && story->Complete == 1 ? "_completed" : "_in_progress");
            paint("mission", Style::warnTint);
            break;
        }
        case evento:
        case release_game:
            break;
        case release_platform:
            look.message = LocaleManager::getLiteral(entry.Literal, "console", ConsoleName(id));
            paint("console", Style::infoTint);
            break;
        case exam:
            paint("exam", Style::redTint);
            look.hasDetails = true;
            if (const DAO::Exam* const row = DAOExcel::Exam->getByid(id)) DescribeExam(look, *row);
            break;
        case delivery:
            look.secondLine = ParcelLine(entry.Extra_data);
            paint("box", Style::sand);
            break;
        case wedding:
            paint("ring", Style::sand);
            break;
        case aviso:
            paint("news", Style::infoTint);
            break;
        case release_moda:
            paint("fashion", Style::sand);
            break;
    }
    return look;
}
