// Holds the rows of one table, side by side in a few large pieces, until the game is left.
#pragma once
#include <cstddef>
#include <memory>
#include <vector>

#include "data/TableLayout.h"

namespace DAO {

class RowPool {
public:
    explicit RowPool(const TableLayout& layout) : layout_(&layout) {}
    RowPool(RowPool&&) = default;
    ~RowPool();

    DAOData* make();
    DAOData* copy(const DAOData& row);
    DAOData* renew(DAOData& row);  // a new row in its place
    void dropLast();
    void take(RowPool&& other);  // its rows stay where they are and belong here now

private:
    struct Piece {
        std::unique_ptr<std::byte[]> memory;
        std::size_t used, capacity;
    };
    void* place();

    const TableLayout* layout_;
    std::vector<Piece> pieces_;
};

}  // namespace DAO
