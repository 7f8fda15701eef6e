#include "simulation/channel/AgendaReminder.h"

#include "data/DAOExcel.h"
#include "data/tables/Agenda.h"
#include "data/tables/Event.h"
#include "data/tables/Gaming_platform.h"
#include "platform/core/Text.h"
#include "platform/render/Picture.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/Notification.h"
#include "services/interface/Errands.h"
#include "services/interface/Ui.h"
#include "services/texts/LocaleManager.h"
#include "services/utilities/AssetsLoader.h"
#include "simulation/channel/AgendaDAO.h"
#include "simulation/channel/ChannelType.h"
#include "simulation/engine/Engine.h"
#include "simulation/engine/VidstarsEnums.h"
#include "simulation/shops/gaming/GamingGameLibraryDAO.h"
#include "simulation/shops/gaming/GamingPlatformDAO.h"
#include "simulation/stories/EventDAO.h"
#include "simulation/stories/Events.h"

using DAO::DAOExcel;

namespace {

float DaysUntil(const DAO::Agenda& entry) {
    return entry.Day - Engine::Get()->current_day;
}

using Describe = std::function<std::string(float daysLeft)>;

// Whether what the entry announces won't take place. School ends with the first house, and so do its exams.
bool IsOff(AgendaDAORowType type, std::optional<std::int64_t> event) {
    const Engine& engine = *Engine::Get();
    return event ? !engine.events->GetEvent(*event)
                 : type == AgendaDAORowType::exam && engine.current_house > 0;
}

// Returns a notification that counts down the time until the entry is due, and closes then, or once it is
// off.
News Reminder(const DAO::Agenda& entry, std::string_view titleKey, Describe describe) {
    News news(News::EType::AGENDA);
    news.title = LocaleManager::getLiteral(titleKey);
    news.des = describe(DaysUntil(entry));
    news.waitTime = 0;
    news.on_top = true;
    news.color = News::eventcolor::blue;
    news.UpdateCallback = [type = AgendaDAORowType(entry.Type), event = AgendaDAO::EventIdOf(entry),
                           day = entry.Day, describe = std::move(describe),
                           shown = -1](ShownNews& box) mutable {
        const float left = day - Engine::Get()->current_day;
        if (left <= 0 || IsOff(type, event)) return box.HideNotification(2);
        const int hours = int(left * 24);  // change the text only once an hour
        if (std::exchange(shown, hours) != hours) box.SetDescription(describe(left));
    };
    return news;
}

std::shared_ptr<platform::Picture> IconOf(EventDAO::EType type) {
    using enum EventDAO::EType;
    std::string_view group = "GUI2.0/IconsEvents", name = "icon_64_event_normal";
    switch (type) {
        case Cine:
            name = "icon_64_event_cine";
            break;
        case Feria1:
            name = "icon_64_event_gameworld";
            break;
        case Feria2:
            name = "icon_64_event_kanto";
            break;
        case Feria3:
            name = "icon_64_event_vg";
            break;
        case Boda:
            name = "icon_64_event_boda";
            break;
        case Restaurante1:
        case Restaurante2:
        case Restaurante3:
            name = "icon_64_event_restaurante";
            break;
        case Pasarela1:
            group = "GUI2.0/Moda/Minigame", name = "icon_pasarela_01";
            break;
        case Pasarela2:
            group = "GUI2.0/Moda/Minigame", name = "icon_pasarela_02";
            break;
        case Pasarela3:
            group = "GUI2.0/Moda/Minigame", name = "icon_pasarela_03";
            break;
        default:
            break;
    }
    return AssetsLoader::Instance().GetImage(group, name).sprite;
}

void RemindOfEvent(const DAO::Agenda& entry, const DAO::Event& event) {
    const std::string name = LocaleManager::getLiteral(entry.Literal);
    News news = Reminder(entry, "_notification_event_title", [name](float left) {
        return LocaleManager::getLiteral("_notification_event_desc", "time_discount",
                                         LocaleManager::formatTimeLeft(left), "event_name", name);
    });
    news.sprite = IconOf(EventDAO::GetType(event));
    news.callback = [](ShownNews&) { Ui::OpenPhone(PhonePage::Agenda); };
    Ui::Tell(std::move(news));
}

void RemindOfConsole(const DAO::Agenda& entry, const DAO::Gaming_platform& console) {
    const std::string name = GamingGameLibraryDAO::getConsoleFullName(console.Name);
    News news = Reminder(entry, "_notification_console_new_title", [name](float left) {
        return LocaleManager::getLiteral("_notification_console_new_desc", "console_name", name,
                                         "time_discount", LocaleManager::formatTimeLeft(left));
    });
    news.sprite = GamingPlatformDAO::GetPlatformImage(console);
    news.callback = [](ShownNews& box) { box.HideNotification(2); };
    Ui::Tell(std::move(news));
}

void RemindOfExam(const DAO::Agenda& entry) {
    News news = Reminder(entry, "_notification_exam_title", [](float left) {
        return LocaleManager::getLiteral("_notification_exam_desc", "time_discount",
                                         LocaleManager::formatTimeLeft(left));
    });
    news.sprite = AssetsLoader::Instance().GetImage("GUI2.0/IconsEvents", "icon_64_examen").sprite;
    news.callback = [](ShownNews& box) {
        Ui::OpenPhone(PhonePage::Agenda);
        box.HideNotification(2);
    };
    Ui::Tell(std::move(news));
}

}  // namespace

bool RemindOf(const DAO::Agenda& entry) {
    if (const auto event = AgendaDAO::EventIdOf(entry)) {
        const DAO::Event* const row = DAOExcel::Event->getByid(*event);
        if (!row || row->Canceled) return true;
        if (!row->Payed) return false;
        platform::Guarded([&] { RemindOfEvent(entry, *row); }, [] { return "the agenda"; });
        return true;
    }
    const std::int64_t id = platform::ToWhole(entry.Extra_data).value_or(0);
    switch (AgendaDAORowType(entry.Type)) {
        case AgendaDAORowType::release_platform:
            if (Engine::GetChannelType() == ChannelType::Gaming)
                if (const DAO::Gaming_platform* console = DAOExcel::Gaming_platform->getByid(id))
                    RemindOfConsole(entry, *console);
            break;
        case AgendaDAORowType::exam:
            RemindOfExam(entry);
            break;
        default:
            break;
    }
    return true;
}
