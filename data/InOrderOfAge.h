// The rows that pass `pred`, the oldest first. The table itself lists a new row where another one left.
//     for (DAO::Video_clip* clip : DAO::InOrderOfAge(*DAO::DAOExcel::Video_clip, isOfThisVideo)) ...
#pragma once
#include "data/Store.h"

namespace DAO {

template <class Row>
List<Row> InOrderOfAge(const Store<Row>& table, const typename Store<Row>::Test& pred = {}) {
    return table.FillData(pred, [](const Row& a, const Row& b) { return a.Id < b.Id ? -1 : 1; });
}

}  // namespace DAO
