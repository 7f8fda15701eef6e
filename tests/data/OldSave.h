// Makes a save of the oldest kind, a database, for tests.
#pragma once
#include <doctest/doctest.h>
#include <sqlite3.h>

#include <filesystem>

inline void MakeOldSave(const std::filesystem::path& file, const char* sql) {
    std::filesystem::remove(file);
    sqlite3* database = nullptr;
    REQUIRE(sqlite3_open(file.c_str(), &database) == SQLITE_OK);
    char* error = nullptr;
    sqlite3_exec(database, sql, nullptr, nullptr, &error);
    REQUIRE_MESSAGE(!error, error);
    sqlite3_close(database);
}
