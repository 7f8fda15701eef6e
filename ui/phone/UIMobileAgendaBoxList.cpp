#include "ui/phone/UIMobileAgendaBoxList.h"

#include "data/DAOExcel.h"
#include "data/tables/Agenda.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/ui/widgets/Icon.h"
#include "platform/ui/widgets/Image.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/ListRow.h"
#include "platform/ui/widgets/Stars.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/AgendaDAO.h"
#include "simulation/engine/Engine.h"
#include "ui/phone/AgendaLook.h"

using namespace platform;

COMPONENT(UIMobileAgendaBoxList, dayText, monthText, message, hour, second_line_message, icon, style, topExam,
          asistirIcon)

void UIMobileAgendaBoxList::Awake() {
    Listen(GetObject().NeedComponent<ListRow>().clicked, [this] {
        if (const auto showInfo = showInfo_) showInfo();
    });
}

// When the entry's time comes while the list is open, its row no longer leads to the details.
void UIMobileAgendaBoxList::Update() {
    if (!showInfo_ || day_ > Engine::Get()->current_day) return;
    showInfo_ = nullptr;
    if (const DAO::Agenda* const entry = DAO::DAOExcel::Agenda->getByid(entry_)) Init(*entry);
}

void UIMobileAgendaBoxList::Init(const DAO::Agenda& entry, std::function<void()> showInfo) {
    const AgendaLook look = AgendaLook::Of(entry);
    entry_ = entry.Id;
    day_ = entry.Day;
    showInfo_ = look.hasDetails && day_ > Engine::Get()->current_day ? std::move(showInfo) : nullptr;
    GetObject().NeedComponent<ListRow>().endGlyph = showInfo_ ? "next" : "";

    const std::string_view month = LocaleManager::months[std::size_t(AgendaDAO::GetMonthFromDate(day_) - 1)];
    dayText->text = LocaleManager::formatDate(day_, "dd");
    monthText->text = LocaleManager::getLiteral(Join(month, "_short"));
    message->text = look.message;
    hour->text = look.hour;
    second_line_message->text = look.secondLine;
    hour->tone = second_line_message->tone = look.lineTone;
    Show(hour, !look.hour.empty());
    Show(second_line_message, !look.secondLine.empty());
    icon->icon = look.style ? "" : std::string(look.icon);
    style->picture = look.style;
    icon->backing = look.background;
    Show(asistirIcon, look.isAttended);
    Show(topExam, look.stars >= 0);
    topExam->count = float(look.stars);
}
