#include "data/TableStore.h"

#include <algorithm>
#include <stdexcept>

#include "data/Link.h"
#include "platform/core/Random.h"

namespace DAO {
namespace {

template <class Value>
const Value& At(const DAOData& row, const Column& column) {
    return *reinterpret_cast<const Value*>(reinterpret_cast<const char*>(&row) + column.offset);
}

// Calls `take` for every row whose column holds the value, until it returns true.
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

// std::sort runs out of its bounds if a comparison contradicts itself; merging never does.
void Sort(std::span<DAOData*> rows, std::span<DAOData*> spare, const TableStore::Comparison& comp) {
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
    throw std::invalid_argument("no puedes cambiar el id una vez establecido (original)");
}

void DAOData::Save() {
    if (!table_) throw std::logic_error("This row was made outside its table; make it with New()");
    table_->save(*this, !table_->layout.isKeyedByText);
}

void DAOData::Delete() {
    if (table_) table_->Delete(*this);
}

void TableStore::clear() {
    places_.clear();
    free_.clear();
    byId_.clear();
    byKey_.clear();
    count_ = 0;
    rows_.reset();
}

void TableStore::load(ReadRows tabla) {
    pool_.take(std::move(tabla.pool));
    places_.reserve(places_.size() + tabla.rows.size());
    for (DAOData* row : tabla.rows) {
        row->table_ = this;
        save(*row, true);
    }
    findNamedRows();
}

void TableStore::save(DAOData& row, bool autoinc) {
    if (row.table_ != this)
        throw std::logic_error(std::string("This row belongs to another table than ") + layout.name);
    if (autoinc && !layout.isKeyedByText) {
        std::int64_t& id =
            reinterpret_cast<RowId*>(reinterpret_cast<char*>(&row) + layout.columns[0].offset)->id_;
        if (id == 0)
            id = au_++;
        else if (id >= au_)
            au_ = id == INT64_MAX ? id : id + 1;
    }
    rows_.reset();
    if (const std::uint32_t held = place(row); held != IdIndex::none) {
        places_[held] = &row;
        return;
    }
    ++count_;
    if (free_.empty()) {
        setPlace(row, places_.size());
        places_.push_back(&row);
    } else {
        setPlace(row, free_.back());
        places_[free_.back()] = &row;
        free_.pop_back();
    }
}

bool TableStore::Delete(const DAOData& row) {
    const std::uint32_t held = place(row);
    if (held == IdIndex::none) return false;
    setPlace(row, IdIndex::none);
    places_[held] = nullptr;
    free_.push_back(held);
    --count_;
    rows_.reset();
    return true;
}

TableStore::Snapshot TableStore::rows() const {
    if (!rows_) {
        auto rows = std::make_shared<std::vector<DAOData*>>();
        rows->reserve(count_);
        std::copy_if(places_.begin(), places_.end(), std::back_inserter(*rows),
                     [](DAOData* row) { return row; });
        rows_ = std::move(rows);
    }
    return rows_;
}

DAOData* TableStore::make() {
    DAOData* row = pool_.make();
    row->table_ = this;
    return row;
}

DAOData* TableStore::copy(const DAOData& row) {
    DAOData* made = pool_.copy(row);
    made->table_ = this;
    return made;
}

DAOData* TableStore::find(std::int64_t id) const {
    const std::uint32_t held = byId_.find(id);
    return held == IdIndex::none ? nullptr : places_[held];
}

DAOData* TableStore::find(std::string_view key) const {
    const auto held = byKey_.find(key);
    return held == byKey_.end() ? nullptr : places_[held->second];
}

std::uint32_t TableStore::place(const DAOData& row) const {
    if (!layout.isKeyedByText) return byId_.find(At<RowId>(row, layout.columns[0]));
    const auto held = byKey_.find(At<std::string>(row, layout.columns[0]));
    return held == byKey_.end() ? IdIndex::none : held->second;
}

void TableStore::setPlace(const DAOData& row, std::uint32_t place) {
    if (layout.isKeyedByText) {
        const std::string& key = At<std::string>(row, layout.columns[0]);
        if (place == IdIndex::none)
            byKey_.erase(key);
        else
            byKey_[key] = place;
    } else {
        const std::int64_t id = At<RowId>(row, layout.columns[0]);
        if (place == IdIndex::none)
            byId_.remove(id);
        else
            byId_.set(id, place);
    }
}

DAOData* TableStore::first(int column, std::int64_t value) const {
    return First<std::int64_t>(places_, layout.columns[column], value);
}
DAOData* TableStore::first(int column, float value) const {
    return First<float>(places_, layout.columns[column], value);
}
DAOData* TableStore::first(int column, std::string_view value) const {
    return First<std::string>(places_, layout.columns[column], value);
}
std::vector<DAOData*> TableStore::all(int column, std::int64_t value) const {
    return All<std::int64_t>(places_, layout.columns[column], value);
}
std::vector<DAOData*> TableStore::all(int column, float value) const {
    return All<float>(places_, layout.columns[column], value);
}
std::vector<DAOData*> TableStore::all(int column, std::string_view value) const {
    return All<std::string>(places_, layout.columns[column], value);
}

std::vector<DAOData*> TableStore::choose(const Test& pred, const Comparison& comp, int limit,
                                         bool isShuffle) const {
    const Snapshot rows = this->rows();
    std::vector<DAOData*> chosen;
    if (!pred) {
        chosen = *rows;
    } else {
        const bool oneIsEnough = !comp && limit == 1 && !isShuffle;
        for (DAOData* row : *rows) {
            if (!pred(*row)) continue;
            chosen.push_back(row);
            if (oneIsEnough) break;
        }
    }
    if (isShuffle) {
        platform::Random& chance = platform::Random::Shared();
        for (std::size_t n = chosen.size(); n > 1; --n) std::swap(chosen[chance.Index(n)], chosen[n - 1]);
    } else if (comp) {
        std::vector<DAOData*> spare(chosen.size());
        Sort(chosen, spare, comp);
    }
    // A limit of 1 cuts nothing: who asks for one row takes the first.
    if (limit >= 2 && chosen.size() > std::size_t(limit)) chosen.resize(limit);
    return chosen;
}

}  // namespace DAO
