#include "data/DAOExcel.h"

#include "data/TableStore.h"

namespace DAO {

void DAOExcel::createEmpty() {
    for (const TableLayout* layout : layouts) layout->renew();
}

}  // namespace DAO
