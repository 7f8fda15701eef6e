// The rows of one table between a text and its store.
#pragma once
#include <memory>
#include <optional>

#include "data/RowPool.h"

namespace DAO {

struct ReadRows {
    std::shared_ptr<const std::vector<DAOData*>> rows;
    std::optional<RowPool> pool;  // holds them; none while they are the store's own
};

}  // namespace DAO
