// How an entry of the agenda reads and looks.
#pragma once
#include <memory>
#include <string>
#include <string_view>

#include "platform/ui/Style.h"

namespace platform {
class Picture;
}
namespace DAO {
struct Agenda;
struct Event;
}  // namespace DAO

struct AgendaLook {
    static AgendaLook Of(const DAO::Agenda& entry);
    // None unless it is about an event that still comes.
    static DAO::Event* EventOf(const DAO::Agenda& entry);
    static bool IsOver(const DAO::Agenda& entry);  // an event that has been, or was called off

    std::string message, hour, secondLine;  // `hour` stands before the second line
    platform::Tone lineTone = platform::Style::dim, background = platform::Style::sand;
    std::string_view icon = "agenda";
    std::shared_ptr<platform::Picture> style;  // that guests wear; shown instead of the icon
    int stars = -1;                            // of an exam, as things stand
    bool hasDetails = false, isAttended = false;
};
