// Something worked out from the rows of a table, kept until the table changes or another game begins.
//     static DAO::Derived<std::map<ClothType, Clothes>> byType;
//     return byType.Get(*DAOExcel::Cloth_item, [] { return SortByType(); });
#pragma once
#include "data/TableStore.h"

namespace DAO {

template <class Value>
class Derived {
public:
    template <class Make>
    const Value& Get(const TableStore& table, Make&& make) {
        if (TableStore::Snapshot now = table.rows(); now != from_) {
            value_ = make();
            from_ = std::move(now);
        }
        return value_;
    }

private:
    TableStore::Snapshot from_;  // held, so that no other list can stand at the same address
    Value value_{};
};

}  // namespace DAO
