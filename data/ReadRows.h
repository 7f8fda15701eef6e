// The rows that one text holds for one table, on their way into its store.
#pragma once
#include "data/RowPool.h"

namespace DAO {

struct ReadRows {
    RowPool pool;
    std::vector<DAOData*> rows;
};

}  // namespace DAO
