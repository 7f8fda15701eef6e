#include "data/tables/NotificacionesQueries.h"

#include <algorithm>
#include <array>

#include "data/DAOExcel.h"
#include "data/tables/Notificaciones.h"

namespace DAO {

// News about low moods, low needs and the agenda isn't stored, because the game tells it again by itself.
static constexpr std::array<std::int64_t, 5> passingKinds{8, 9, 10, 11, 15};
static constexpr std::size_t mostKept = 20, mostAtStart = 30;

void Remember(Notificaciones& notification) {
    if (std::find(passingKinds.begin(), passingKinds.end(), notification.Type) == passingKinds.end())
        notification.Save();
    const auto rows = DAOExcel::Notificaciones->fill();
    if (rows.size() <= mostKept) return;
    const auto older = [](const Notificaciones* a, const Notificaciones* b) { return a->Id < b->Id; };
    Notificaciones* oldest = rows[0];
    for (Notificaciones* row : rows) oldest = std::min(oldest, row, older);
    oldest->Delete();
}

void TidyNotifications() {
    if (DAOExcel::Notificaciones->fill().size() > mostAtStart) DAOExcel::Notificaciones->DeleteData();
}

}  // namespace DAO
