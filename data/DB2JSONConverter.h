// Imports saves of the oldest kind, which were SQLite databases with a table for each of ours.
#pragma once
#include <string>

namespace DAO {

struct DB2JSONConverter {
    // Into new, empty tables; the file stays as it is. What the database lacks stays empty.
    static void ConvertDB(const std::string& path);
};

}  // namespace DAO
