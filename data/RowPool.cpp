/*
 * Builds and destroys the rows of one table in raw memory, through the functions of its layout.
 * place() finds room, then make() or copy() builds a row there. The memory of a piece is never
 * moved or resized, so pointers to rows stay valid while the pool grows.
 */
#include "data/RowPool.h"

namespace DAO {

RowPool::~RowPool() {
    for (Piece& piece : pieces_)
        for (std::size_t i = 0; i < piece.used; ++i)
            layout_->destroy(*reinterpret_cast<DAOData*>(piece.memory.get() + i * layout_->rowSize));
}

void* RowPool::place() {
    if (pieces_.empty() || pieces_.back().used == pieces_.back().capacity) {
        const std::size_t capacity =
            pieces_.empty() ? 8 : std::min<std::size_t>(pieces_.back().capacity * 2, 1024);
        pieces_.push_back(
            {std::unique_ptr<std::byte[]>(new std::byte[capacity * layout_->rowSize]), 0, capacity});
    }
    return pieces_.back().memory.get() + pieces_.back().used * layout_->rowSize;
}

DAOData* RowPool::make() {
    DAOData* row = layout_->construct(place());
    // Counted only now: if the constructor throws, the destructor must not destroy this place.
    ++pieces_.back().used;
    return row;
}

DAOData* RowPool::copy(const DAOData& row) {
    DAOData* made = layout_->copy(place(), row);
    ++pieces_.back().used;
    return made;
}

DAOData* RowPool::renew(DAOData& row) {
    layout_->destroy(row);
    return layout_->construct(&row);
}

void RowPool::dropLast() {
    Piece& piece = pieces_.back();
    --piece.used;
    layout_->destroy(*reinterpret_cast<DAOData*>(piece.memory.get() + piece.used * layout_->rowSize));
}

void RowPool::take(RowPool&& other) {
    // Put the other's pieces in front, so that this pool's last piece stays last: new rows go on filling it.
    pieces_.insert(pieces_.begin(), std::make_move_iterator(other.pieces_.begin()),
                   std::make_move_iterator(other.pieces_.end()));
    // A moved piece has lost its memory but still has its `used`, so the other's destructor must
    // not find it.
    other.pieces_.clear();
}

}  // namespace DAO
