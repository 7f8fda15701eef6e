// What the game sees of a table: the rows with their type. Each table adds a getBy and a fillBy for
// every column (see the generated data/tables/*.h).
#pragma once
#include <type_traits>

#include "data/Link.h"
#include "data/TableStore.h"

namespace DAO {

// Design data can't be changed.
template <class Row>
using Held = std::conditional_t<Row::isReadOnly, const Row, Row>;

// A list of rows of one's own. `Companys` is the one for the table `Company`.
template <class Row>
class List : public std::vector<Held<Row>*> {
public:
    using std::vector<Held<Row>*>::vector;
    explicit List(const std::vector<DAOData*>& rows) {
        this->reserve(rows.size());
        for (DAOData* row : rows) this->push_back(static_cast<Row*>(row));
    }
    void GetAll() { *this = List(*Row::Table().rows()); }
    template <class... Arguments>
    void FillData(const Arguments&... arguments) {
        *this = Row::Table().FillData(arguments...);
    }
};

// All rows of a table as they stood when `fill` was called; costs nothing to get again.
template <class Row>
class Rows {
public:
    class Iterator {
    public:
        using difference_type = std::ptrdiff_t;
        using value_type = Held<Row>*;
        Iterator() = default;
        explicit Iterator(DAOData* const* at) : at_(at) {}
        Held<Row>* operator*() const { return static_cast<Row*>(*at_); }
        Iterator& operator++() { return ++at_, *this; }
        Iterator operator++(int) { return Iterator(at_++); }
        bool operator==(const Iterator&) const = default;

    private:
        DAOData* const* at_ = nullptr;
    };

    explicit Rows(TableStore::Snapshot rows) : rows_(std::move(rows)) {}
    Iterator begin() const { return Iterator(rows_->data()); }
    Iterator end() const { return Iterator(rows_->data() + rows_->size()); }
    std::size_t size() const { return rows_->size(); }
    bool empty() const { return rows_->empty(); }
    Held<Row>* operator[](std::size_t i) const { return static_cast<Row*>(rows_->at(i)); }
    Link<Held<Row>> front() const { return empty() ? nullptr : (*this)[0]; }

private:
    TableStore::Snapshot rows_;
};

template <class Row>
class Store : public TableStore {
public:
    using Key = std::conditional_t<Row::isKeyedByText, std::string, std::int64_t>;
    using KeyArgument = std::conditional_t<Row::isKeyedByText, std::string_view, std::int64_t>;
    using Found = Link<Held<Row>>;
    using UpdateFunction = std::function<void(Held<Row>&)>;
    using Test = std::function<bool(const Row&)>;
    using Comparison = std::function<int(const Row&, const Row&)>;
    static constexpr const char* tableName = Row::tableName;
    static constexpr bool isReadOnly = Row::isReadOnly;

    Store() : TableStore(Row::layout()) {}

    // A new row, not yet in the table: fill it in, then Save() it.
    Row* New() { return static_cast<Row*>(make()); }
    Row* Copy(const Row& row) { return static_cast<Row*>(copy(row)); }

    Found getByid(KeyArgument _pk) const { return static_cast<Row*>(find(_pk)); }
    Rows<Row> fill() const { return Rows<Row>(rows()); }

    std::vector<Key> GetIdsList(const Test& pred = {}) const {
        std::vector<Key> ids;
        for (const Row* row : fill())
            if (!pred || pred(*row)) ids.push_back(row->Id);
        return ids;
    }

    // Those that pass `pred`, sorted by `comp` or shuffled. A limit of 2 or more cuts the list.
    List<Row> FillData(const Test& pred = {}, const Comparison& comp = {}, int limit = -1,
                       bool isShuffle = false) const {
        TableStore::Test test;
        TableStore::Comparison comparison;
        if (pred) test = [&](const DAOData& row) { return pred(static_cast<const Row&>(row)); };
        if (comp)
            comparison = [&](const DAOData& a, const DAOData& b) {
                return comp(static_cast<const Row&>(a), static_cast<const Row&>(b));
            };
        return List<Row>(choose(test, comparison, limit, isShuffle));
    }

    void UpdateData(const UpdateFunction& _updateFunc, const Test& pred = {}) {
        if (!_updateFunc) return;
        for (Held<Row>* row : fill())
            if (!pred || pred(*row)) _updateFunc(*row);
    }

    void DeleteData(const Test& pred = {}) {
        for (Held<Row>* row : fill())
            if (!pred || pred(*row)) Delete(*row);
    }

protected:
    Found one(DAOData* row) const { return static_cast<Row*>(row); }
};

}  // namespace DAO
