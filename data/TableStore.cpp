/*
 * Keeps the rows of one table in numbered places and finds them by id or key through an index, or
 * by another column by walking through the places. A row from make() or copy() belongs to the
 * store, but is in the table only once save() gives it a place. Delete() frees the place and keeps
 * the row's memory for a while. A change drops the list behind rows(), and the next call builds a
 * new one, so lists handed out earlier stay as they were.
 */
#include "data/TableStore.h"

#include <algorithm>
#include <deque>
#include <map>
#include <stdexcept>

#include "data/IdIndex.h"
#include "data/Link.h"
#include "data/ReadRows.h"
#include "platform/core/Random.h"

namespace DAO {
namespace {

// `Value` must be the type that the row really has at this offset; nothing checks it.
template <class Value>
const Value& At(const DAOData& row, const Column& column) {
    return *reinterpret_cast<const Value*>(reinterpret_cast<const char*>(&row) + column.offset);
}

// Calls `take` for every row whose column holds the value, until `take` returns true.
template <class Value, class Wanted, class Take>
void Match(const std::vector<DAOData*>& places, const Column& column, const Wanted& wanted,
           const Take& take) {
    for (DAOData* row : places)
        if (row && At<Value>(*row, column) == wanted && take(row)) return;
}

template <class Value, class Wanted>
DAOData* First(const std::vector<DAOData*>& places, const Column& column, const Wanted& wanted) {
    DAOData* found = nullptr;
    Match<Value>(places, column, wanted, [&](DAOData* row) { return found = row, true; });
    return found;
}

template <class Value, class Wanted>
std::vector<DAOData*> All(const std::vector<DAOData*>& places, const Column& column, const Wanted& wanted) {
    std::vector<DAOData*> found;
    Match<Value>(places, column, wanted, [&](DAOData* row) { return found.push_back(row), false; });
    return found;
}

// Merge sort, because std::sort may read beyond the rows if a comparison contradicts itself.
void Sort(std::span<DAOData*> rows, std::span<DAOData*> spare, const TableStore::Comparison& comp) {
    // `spare` must be at least as long as `rows`. Five rows are split into two and three. On a tie
    // std::merge takes from the first half, so equal rows keep their order.
    if (rows.size() < 2) return;
    const std::size_t half = rows.size() / 2;
    Sort(rows.first(half), spare.first(half), comp);
    Sort(rows.subspan(half), spare.subspan(half), comp);
    std::merge(rows.begin(), rows.begin() + half, rows.begin() + half, rows.end(), spare.begin(),
               [&](const DAOData* a, const DAOData* b) { return comp(*a, *b) < 0; });
    std::copy(spare.begin(), spare.begin() + rows.size(), rows.begin());
}

}  // namespace

void ThrowMissing(const char* table) {
    throw std::runtime_error(std::string("There is no such row or table: ") + table);
}

void RowId::ThrowAlreadySet() {
    throw std::invalid_argument("no puedes cambiar el id una vez establecido");
}

void DAOData::Save() {
    if (!table_) throw std::logic_error("This row was made outside its table; make it with New()");
    table_->save(*this, !table_->layout.isKeyedByText);
}

void DAOData::Delete() {
    if (table_) table_->Delete(*this);
}

struct TableStore::Content {
    explicit Content(const TableLayout& layout) : layout(layout), pool(layout) {}

    // This may be another object than `row`, which only has to carry the id or key.
    DAOData* held(const DAOData& row) const {  // the row that is stored under the same id or key
        if (!layout.isKeyedByText) return byId.find(At<RowId>(row, layout.columns[0]));
        const auto found = byKey.find(At<std::string>(row, layout.columns[0]));
        return found == byKey.end() ? nullptr : found->second;
    }
    void hold(DAOData& row, std::uint32_t place) {
        row.place_ = place;
        datos[place] = &row;
        if (layout.isKeyedByText)
            byKey[At<std::string>(row, layout.columns[0])] = &row;
        else
            byId.set(At<RowId>(row, layout.columns[0]), &row);
    }

    // Makes a row, in the memory of the oldest deleted row if there are more than 1000 of them. The latest
    // 1000 deleted rows are kept, because other code may still point to them.
    DAOData* make() {
        constexpr std::size_t keptAfterDeletion = 1000;
        // With 1000 deleted rows this still takes new memory; with 1001 the oldest is destroyed
        // and built anew at the same address.
        if (deleted.size() <= keptAfterDeletion) return pool.make();
        DAOData& oldest = *deleted.front();
        deleted.pop_front();
        return pool.renew(oldest);
    }

    const TableLayout& layout;
    RowPool pool;
    std::deque<DAOData*> deleted;  // the oldest first
    // The rows; null where one was deleted.
    std::vector<DAOData*> datos;
    // Each null in `datos` has its number here once; size() counts on that.
    std::vector<std::uint32_t> free;  // places in `datos` without a row; the last one is used first
    IdIndex byId;
    std::map<std::string, DAOData*, std::less<>> byKey;
    std::int64_t au = 1;  // the next id
    Snapshot listaDatos;  // the rows of `datos`, listed once
};

TableStore::TableStore(const TableLayout& layout)
    : layout(layout), content_(std::make_unique<Content>(layout)) {}
TableStore::~TableStore() = default;

// The rows stay in the pool, so pointers to them remain valid, and `au` isn't set back.
void TableStore::clear() {
    content_->datos.clear();
    content_->free.clear();
    content_->byId.clear();
    content_->byKey.clear();
    content_->listaDatos.reset();
}

void TableStore::load(ReadRows tabla) {
    if (!tabla.pool) throw std::logic_error("These rows already belong to a table");
    // Taken over before the rows are saved, so that they outlive `tabla`.
    content_->pool.take(std::move(*tabla.pool));
    content_->datos.reserve(content_->datos.size() + tabla.rows->size());
    for (DAOData* row : *tabla.rows) {
        row->table_ = this;
        // If an id occurs twice in the text, the later row takes the place of the earlier one.
        save(*row, true);
    }
    findNamedRows();
}

void TableStore::save(DAOData& row, bool autoinc) {
    if (row.table_ != this)
        throw std::logic_error(std::string("This row belongs to another table than ") + layout.name);
    // Must come before the search for a held row, since it may change the id to search for.
    if (autoinc && !layout.isKeyedByText) autoincrement(row);
    Content& content = *content_;
    const DAOData* held = content.held(row);
    if (held == &row) return;  // it is stored already
    // A deleted row may be saved again. Left in this list, its memory would one day be given to a
    // new row while it is in the table.
    std::erase(content.deleted, &row);
    content.listaDatos.reset();
    // Another row has this id or key: the new one takes over its place, and the old one stays in
    // the pool but is no longer found.
    if (held) return content.hold(row, held->place_);
    // Without a free place one is added at the end, so both cases go on alike. Otherwise the place
    // freed last is filled: after deleting the second of three rows, the next new row stands
    // second.
    if (content.free.empty()) {
        content.free.push_back(content.datos.size());
        content.datos.push_back(nullptr);
    }
    content.hold(row, content.free.back());
    content.free.pop_back();
}

// Gives a row without an id the next free one, and keeps the next id above that of every row.
void TableStore::autoincrement(DAOData& row) {
    // With `au` at 5, a row with id 9 keeps it and `au` becomes 10; id 3 changes nothing; id 0
    // turns into 5 and `au` becomes 6.
    std::int64_t& au = content_->au;
    const std::int64_t id = At<RowId>(row, layout.columns[0]);
    if (id >= au)
        au = id;
    else if (id != 0)
        return;
    // Thrown before `++au` could overflow, so the highest id that can be saved this way is
    // INT64_MAX - 1.
    if (au == INT64_MAX) throw std::length_error(std::string("No ids are left in ") + layout.name);
    if (id == 0) {
        // Must happen while the id is still 0, or the index would keep the row under 0 as well.
        // save() then takes it off the deleted ones and puts it back in the place just freed.
        if (content_->byId.find(0) == &row) Delete(row);  // it was saved without an id before
        layout.set(row, 0, au);
    }
    ++au;
}

bool TableStore::Delete(const DAOData& row) {
    Content& content = *content_;
    DAOData* held = content.held(row);
    if (!held) return false;
    // Only noted here, not destroyed: lists handed out earlier may still contain the row.
    content.deleted.push_back(held);
    content.datos[held->place_] = nullptr;
    content.free.push_back(held->place_);
    if (layout.isKeyedByText)
        content.byKey.erase(At<std::string>(row, layout.columns[0]));
    else
        content.byId.set(At<RowId>(row, layout.columns[0]), nullptr);
    content.listaDatos.reset();
    return true;
}

std::size_t TableStore::size() const {
    return content_->datos.size() - content_->free.size();
}

TableStore::Snapshot TableStore::rows() const {
    // Built only at the first call after a change; until the next change all callers share it.
    if (!content_->listaDatos) {
        auto rows = std::make_shared<std::vector<DAOData*>>();
        rows->reserve(size());
        for (DAOData* row : content_->datos)
            if (row) rows->push_back(row);
        content_->listaDatos = std::move(rows);
    }
    return content_->listaDatos;
}

DAOData* TableStore::make() {
    DAOData* row = content_->make();
    row->table_ = this;
    return row;
}

// Unlike make(), this takes fresh memory and never that of a deleted row.
DAOData* TableStore::copy(const DAOData& row) {
    DAOData* made = content_->pool.copy(row);
    made->table_ = this;
    return made;
}

DAOData* TableStore::find(std::int64_t id) const {
    return content_->byId.find(id);
}

DAOData* TableStore::find(std::string_view key) const {
    const auto found = content_->byKey.find(key);
    return found == content_->byKey.end() ? nullptr : found->second;
}

// These walk through the places, so they take longer the larger the table is, while find() uses
// the index. With several matches, the one in the lowest place is returned.
DAOData* TableStore::first(int column, std::int64_t value) const {
    return First<std::int64_t>(content_->datos, layout.columns[column], value);
}
DAOData* TableStore::first(int column, float value) const {
    return First<float>(content_->datos, layout.columns[column], value);
}
DAOData* TableStore::first(int column, std::string_view value) const {
    return First<std::string>(content_->datos, layout.columns[column], value);
}
std::vector<DAOData*> TableStore::all(int column, std::int64_t value) const {
    return All<std::int64_t>(content_->datos, layout.columns[column], value);
}
std::vector<DAOData*> TableStore::all(int column, float value) const {
    return All<float>(content_->datos, layout.columns[column], value);
}
std::vector<DAOData*> TableStore::all(int column, std::string_view value) const {
    return All<std::string>(content_->datos, layout.columns[column], value);
}

std::vector<DAOData*> TableStore::choose(const Test& pred, const Comparison& comp, int limit,
                                         bool isShuffle) const {
    // Held until the end, so `pred` may change the table without disturbing the loop.
    const Snapshot rows = this->rows();
    std::vector<DAOData*> chosen;
    if (!pred) {
        chosen = *rows;
    } else {
        // A limit of 1 ends the search early only here. With a comparison, a shuffle or no `pred`,
        // the whole list is returned, and the caller takes its first row.
        const bool oneIsEnough = !comp && limit == 1 && !isShuffle;
        for (DAOData* row : *rows) {
            if (!pred(*row)) continue;
            chosen.push_back(row);
            if (oneIsEnough) break;
        }
    }
    // Shuffling wins: if `comp` is given too, it is ignored.
    if (isShuffle) {
        platform::Random& chance = platform::Random::Shared();
        // Swaps the last of the first n rows with one picked among them, then goes on with n - 1;
        // Index(n) has to stay below n.
        for (std::size_t n = chosen.size(); n > 1; --n) std::swap(chosen[chance.Index(n)], chosen[n - 1]);
    } else if (comp) {
        std::vector<DAOData*> spare(chosen.size());
        Sort(chosen, spare, comp);
    }
    // Only a limit of 2 or more shortens the list here.
    if (limit >= 2 && chosen.size() > std::size_t(limit)) chosen.resize(limit);
    return chosen;
}

}  // namespace DAO
