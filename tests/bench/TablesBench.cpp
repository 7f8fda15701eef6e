// Compares the speed of our tables with that of SQLite, unordered_map and zlib.
#include <doctest/doctest.h>
#include <sqlite3.h>
#include <zlib.h>

#include <chrono>
#include <cstdio>
#include <random>
#include <thread>

#include "data/CDAOList.h"
#include "data/DAOExcel.h"
#include "data/DatabaseVersionUpdater.h"
#include "data/SaveGameDataManagerHelper.h"
#include "data/TableStore.h"
#include "data/tables/Cocina_receta.h"
#include "data/tables/Savegame.h"

using namespace DAO;

namespace {

// Measures pairs of ways to do the same work, ours and another, and demands that ours takes at
// most a given share of the other's time. Random rows are written as the text of a save, which is
// then read into a recipe store, copied into SQLite, searched by id, and finally written, packed,
// unpacked and loaded as a whole save. The contests run in a fixed order, because the last one
// unpacks what the one before it has packed.
double Milliseconds(const std::function<void()>& work) {
    // This is the time on the wall, not that of the processor, because one of the contests is
    // against a sleep, which uses next to no processor time.
    const auto began = std::chrono::steady_clock::now();
    work();
    return std::chrono::duration<double, std::milli>(std::chrono::steady_clock::now() - began).count();
}

// With wanted at 0.5, ours must be at least twice as fast; with 1.3 it may take 30% longer.
struct Contest {
    const char* name;
    double wanted;  // ours may take this many times as long as the other
    std::function<void()> ours, other;
};

// Measures the two ways in turns, so that other programs slow down both, and compares the medians.
void Hold(const Contest& contest) {
    std::vector<double> ours, other;
    for (int round = 0; round < 9; ++round) {
        ours.push_back(Milliseconds(contest.ours));
        other.push_back(Milliseconds(contest.other));
    }
    std::sort(ours.begin(), ours.end());
    std::sort(other.begin(), other.end());
    // Of nine sorted times, the one at index 4 is the median, with four on either side, so a few
    // disturbed rounds don't matter. For example, 60 ms beside 150 ms gives 0.40, which passes a
    // limit of 0.5.
    const double share = ours[4] / other[4];
    std::printf("%-58s %8.1f ms beside %8.1f ms: %.2f times (at most %.2f)%s\n", contest.name, ours[4],
                other[4], share, contest.wanted, share <= contest.wanted ? "" : "   TOO SLOW");
    CHECK_MESSAGE(share <= contest.wanted, contest.name);
}

// The fixed seed gives the same rows and ids in each run. All draws share this generator, so an
// added draw changes everything drawn after it.
std::mt19937 chance(5);

void FillRow(DAOData& row, const TableLayout& layout) {
    static constexpr std::string_view words[] = {"", "Nova", "a lovely stew of the harbor",
                                                 "0,0,1,4,0,12,0,0,3", "color_brown_hair"};
    // Begins at 1, because column 0 holds the id, which TextOf sets itself.
    for (std::size_t k = 1; k < layout.columns.size(); ++k) {
        // As in real saves, many fields are 0.
        const bool zero = chance() % 3 == 0;
        switch (layout.columns[k].kind) {
            case ColumnKind::Id:
                break;
            case ColumnKind::Integer:
                layout.set(row, k, std::int64_t(zero ? 0 : chance() % 5000));
                break;
            case ColumnKind::Float:
                // Gives values from 0 to about 1428.57. Dividing by 700 makes most of them long
                // fractions, which are more work to write and read than round numbers.
                layout.set(row, k, zero ? 0.f : float(chance() % 1000000) / 700.f);
                break;
            case ColumnKind::Text:
                layout.set(row, k, words[chance() % std::size(words)]);
                break;
        }
    }
}

// Makes the text of a save with the given number of rows for each named table. Ids run from 1
// without gaps, which the search by id relies on. A name that fits no layout adds nothing and
// gives no error.
std::string TextOf(const std::vector<std::pair<std::string_view, int>>& sizes) {
    CDAOList list;
    for (int i = 0; i < tableCount; ++i) {
        const TableLayout& layout = *DAOExcel::layouts[i];
        const auto wanted = std::find_if(sizes.begin(), sizes.end(),
                                         [&](const auto& size) { return size.first == layout.name; });
        if (wanted == sizes.end()) continue;
        RowPool pool(layout);
        auto rows = std::make_shared<std::vector<DAOData*>>();
        for (int n = 1; n <= wanted->second; ++n) {
            rows->push_back(pool.make());
            layout.set(*rows->back(), 0, std::int64_t(n));
            FillRow(*rows->back(), layout);
        }
        // The list of rows holds plain pointers got from the pool, so the pool moves along with it
        // and lives until the text is written.
        list.lists[i].emplace(ReadRows{rows, std::move(pool)});
    }
    return list.formatData();
}

// Reads the rows into a store of their own, beside that of the game.
std::unique_ptr<Cocina_recetaDAO> ReadRecipes(const std::string& text) {
    CDAOList list;
    list.parse(text, "bench");
    auto store = std::make_unique<Cocina_recetaDAO>();
    for (int i = 0; i < tableCount; ++i)
        if (list.lists[i]) store->load(std::move(*list.lists[i]));
    return store;
}

// The same rows in SQLite, read the quickest way: a prepared statement, every value taken once.
class SqliteRows {
public:
    // Copies the rows of the store into a table in memory. Names, kinds and offsets of the columns
    // all come from the layout, so both sides hold the same values.
    explicit SqliteRows(const Cocina_recetaDAO& store) {
        sqlite3_open(":memory:", &database_);
        const TableLayout& layout = Cocina_receta::layout();
        std::string columns, marks;
        for (const Column& column : layout.columns) {
            // Picked by the number of the kind, so this order must match ColumnKind: Id, Integer,
            // Float, Text.
            constexpr const char* kinds[] = {" integer primary key", " integer", " real", " text"};
            columns += std::string(columns.empty() ? "" : ", ") + column.name + kinds[int(column.kind)];
            marks += marks.empty() ? "?" : ", ?";
        }
        // The begin puts all inserts into one transaction, which saves a commit for each row.
        sqlite3_exec(database_, ("create table t (" + columns + "); begin").c_str(), nullptr, nullptr,
                     nullptr);
        sqlite3_stmt* insert;
        sqlite3_prepare_v2(database_, ("insert into t values (" + marks + ")").c_str(), -1, &insert, nullptr);
        for (const Cocina_receta* row : store.fill()) {
            for (std::size_t k = 0; k < layout.columns.size(); ++k) {
                // The layout gives the place of each field in bytes from the start of the row; the
                // kind then tells as which type to read it.
                const char* at = reinterpret_cast<const char*>(row) + layout.columns[k].offset;
                // SQLite counts parameters from 1, though it counts the columns of a result from
                // 0, as in read().
                if (layout.columns[k].kind == ColumnKind::Float)
                    sqlite3_bind_double(insert, k + 1, *reinterpret_cast<const float*>(at));
                else if (layout.columns[k].kind == ColumnKind::Text)
                    sqlite3_bind_text(insert, k + 1, reinterpret_cast<const std::string*>(at)->c_str(), -1,
                                      SQLITE_TRANSIENT);
                else
                    sqlite3_bind_int64(insert, k + 1, *reinterpret_cast<const std::int64_t*>(at));
            }
            sqlite3_step(insert);
            // Makes the statement ready for the next row, whose values replace all the bound ones.
            sqlite3_reset(insert);
        }
        sqlite3_finalize(insert);
        sqlite3_exec(database_, "commit", nullptr, nullptr, nullptr);
        // Prepared once and kept, so that the contest measures the reading alone.
        sqlite3_prepare_v2(database_, "select * from t", -1, &select_, nullptr);
    }
    // The statement must go first, because sqlite3_close refuses to close a database that still
    // has one.
    ~SqliteRows() { sqlite3_finalize(select_), sqlite3_close(database_); }

    // Reads all values into rows of our own type.
    void read() {
        const TableLayout& layout = Cocina_receta::layout();
        std::vector<std::unique_ptr<Cocina_receta>> rows;
        while (sqlite3_step(select_) == SQLITE_ROW) {
            // The rows are freed at the end of read(), so that is measured as well, just as our
            // side frees its store in each round.
            rows.push_back(std::make_unique<Cocina_receta>());
            for (std::size_t k = 0; k < layout.columns.size(); ++k) {
                char* at = reinterpret_cast<char*>(rows.back().get()) + layout.columns[k].offset;
                switch (layout.columns[k].kind) {
                    case ColumnKind::Float:
                        *reinterpret_cast<float*>(at) = sqlite3_column_double(select_, k);
                        break;
                    // SQLite gives a null pointer for NULL, but the constructor bound a string to
                    // each text column, even if an empty one.
                    case ColumnKind::Text:
                        *reinterpret_cast<std::string*>(at) =
                            reinterpret_cast<const char*>(sqlite3_column_text(select_, k));
                        break;
                    default:
                        *reinterpret_cast<std::int64_t*>(at) = sqlite3_column_int64(select_, k);
                }
            }
        }
        // Sets the statement back to the first row for the next round.
        sqlite3_reset(select_);
    }

private:
    sqlite3* database_;
    sqlite3_stmt* select_;
};

// Packs in the gzip format at level 9, the slowest and tightest. The 16 added to the window bits
// asks for the gzip header instead of that of zlib.
std::string Compress(const std::string& text) {
    z_stream stream{};
    deflateInit2(&stream, 9, Z_DEFLATED, 15 + 16, 8, Z_DEFAULT_STRATEGY);
    // deflateBound gives room for the worst case, so a single call with Z_FINISH is enough; the
    // string is cut to its real length afterwards.
    std::string packed(deflateBound(&stream, text.size()), '\0');
    stream.next_in = reinterpret_cast<Bytef*>(const_cast<char*>(text.data()));
    stream.avail_in = text.size();
    stream.next_out = reinterpret_cast<Bytef*>(packed.data());
    stream.avail_out = packed.size();
    deflate(&stream, Z_FINISH);
    packed.resize(stream.total_out);
    deflateEnd(&stream);
    return packed;
}

// The caller must know the unpacked size, because gzip data is unpacked in one go into a string of
// just that length. With a larger size, zero bytes would remain at the end.
std::string Decompress(const std::string& packed, std::size_t size) {
    z_stream stream{};
    inflateInit2(&stream, 15 + 16);
    std::string text(size, '\0');
    stream.next_in = reinterpret_cast<Bytef*>(const_cast<char*>(packed.data()));
    stream.avail_in = packed.size();
    stream.next_out = reinterpret_cast<Bytef*>(text.data());
    stream.avail_out = text.size();
    inflate(&stream, Z_FINISH);
    inflateEnd(&stream);
    return text;
}

}  // namespace

TEST_CASE("tables are read, searched and saved as fast as what one would use instead") {
    const std::string recipes = TextOf({{"Cocina_receta", 100000}});
    const auto store = ReadRecipes(recipes);
    // Filled from our own store, so both sides of the contest read equal rows.
    SqliteRows sqlite(*store);
    Hold({"Read 100,000 rows of 20 columns, beside SQLite", 0.5, [&] { ReadRecipes(recipes); },
          [&] { sqlite.read(); }});

    std::unordered_map<std::int64_t, Cocina_receta*> map;
    // The map points at the rows of the store and so must not outlive it.
    for (Cocina_receta* row : store->fill()) map[row->Id] = row;
    std::vector<std::int64_t> ids(2000000);
    // Ids from 1 to 100,000 all exist, so neither side checks for a missing row. Each row is
    // sought about 20 times, in random order.
    for (std::int64_t& id : ids) id = 1 + chance() % 100000;
    // Both sides add to this sum, and it is checked at the end, so that the compiler can't drop
    // the searches as useless.
    std::int64_t sum = 0;
    Hold({"Find 2,000,000 rows by id, beside unordered_map", 1,
          [&] {
              for (const std::int64_t id : ids) sum += store->getByid(id)->Peso;
          },
          [&] {
              for (const std::int64_t id : ids) sum += map.find(id)->second->Peso;
          }});

    // The rows in the save of a busy player after ten years.
    const std::string tenYears = TextOf({{"Video", 5000},
                                         {"Video_comment", 25000},
                                         {"Channel_stats", 3650},
                                         {"Channel", 80},
                                         {"Gaming_game", 8000},
                                         {"Gaming_game_owned", 400},
                                         {"Vidstar", 200},
                                         {"Vidstar_skill", 2800},
                                         {"Avatar_piece", 2800},
                                         {"Friend_data", 200},
                                         {"Story", 2500},
                                         {"Event", 800},
                                         {"Social_network", 400},
                                         {"Notificaciones", 3000},
                                         {"Company", 40},
                                         {"Delivery_data", 60},
                                         {"Agenda", 90},
                                         {"Technology_owned", 120},
                                         {"Action_card_owned", 200},
                                         {"Video_adecuantion_hint", 600},
                                         {"Mission", 120},
                                         {"Narrativa_pasos", 60},
                                         {"Player_data", 200},
                                         {"Exam", 120}}) +
                                 "###Savegame\nId\tDb_version\n1\t" +
                                 std::to_string(DatabaseVersionUpdater::currentVersion) + "\n\n";
    // The Savegame table was added by hand, because FillRow would have given its Db_version a
    // random number instead of the current one.
    DAOExcel::loadGame(tenYears);
    REQUIRE(SaveGameDataManagerHelper::problem == "");
    // Written once in advance, so that the other side of the next contest only compresses.
    const std::string save = DAOExcel::getSaveGameData();
    std::string packed;
    std::printf("A save after ten years: %.1f MB\n", save.size() / 1e6);
    // Our side does both, so writing may add at most 30%: if compressing takes 200 ms, both
    // together may take 260. It also fills packed for the next contest.
    Hold({"Write and compress it, beside zlib alone", 1.3,
          [&] { packed = Compress(DAOExcel::getSaveGameData()); }, [&] { Compress(save); }});
    // The other side only sleeps for 500 ms, which turns the comparison into a fixed limit. The
    // size of the save fits, because the game wasn't changed since it was written.
    Hold({"Decompress and load it, beside half a second", 1,
          [&] { DAOExcel::loadGame(Decompress(packed, save.size())); },
          [&] { std::this_thread::sleep_for(std::chrono::milliseconds(500)); }});
    CHECK(sum != 0);
}
