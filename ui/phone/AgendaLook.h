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
}  // namespace DAO

struct AgendaLook {
    static AgendaLook Of(const DAO::Agenda& entry);

    std::string message, hour, secondLine;  // `hour` stands before the second line
    platform::Tone lineTone = platform::Style::dim, background = platform::Style::sand;
    std::string_view icon = "agenda";
    std::shared_ptr<platform::Picture> style;  // that guests wear; shown instead of the icon
    int stars = -1;                            // of an exam, as things stand
    bool hasDetails = false, isAttended = false;
};
