/*
 * Exports the words for song names as SQL statements in a text file. Start loads the tables and
 * runs generateInserts for nine genres; that picks the words of each group and position, and
 * genWordInserts turns them into lines at the end of sb. The file is written once, after all
 * genres are done.
 */
#include "tools/data/importnames.h"

#include "data/DAOExcel.h"
#include "data/tables/Gaming_name_generation.h"
#include "platform/core/Files.h"
#include "platform/core/Log.h"
#include "platform/core/Text.h"
#include "platform/scene/ComponentType.h"
#include "platform/system/Settings.h"
#include "simulation/channel/ChannelType.h"
#include "simulation/shops/music/MusicLibraryDAO.h"

using namespace platform;
using Genre = MusicLibraryDAO::MusicSongGenre;

COMPONENT(importnames)

static int ColumnOf(int genre) {
    // Classic is kept as genre 0 in the table. Both the search and the written statement use this,
    // so the two agree.
    return genre == int(Genre::Classic) ? 0 : genre;
}

void importnames::genWordInserts(const std::vector<std::string>& names, int pos, int genre, int group) {
    // An empty list adds nothing. The channel and name types are literals in the statement, not
    // taken from the row.
    for (const std::string& name : names)
        sb += Join(
            "INSERT INTO gaming_name_generation(name,position,genre,channel_type,name_type,`group`) "
            "values(\"",
            name, "\",", pos, ",", ColumnOf(genre), ",4,2,", group, ");\n");
}

void importnames::generateInserts(int genre) {
    // Covers groups 0 to 4 and positions 1 to 3; words outside these are left out. Each pair reads
    // through the whole table, so one genre takes 15 passes, and the lines come out by group, then
    // by position.
    constexpr int groups = 5, positions = 3;
    for (int group = 0; group < groups; ++group)
        for (int position = 1; position <= positions; ++position) {
            std::vector<std::string> names;
            for (const DAO::Gaming_name_generation* word : DAO::DAOExcel::Gaming_name_generation->fill())
                if (word->Channel_type == int(ChannelType::Music) &&
                    word->Name_type == int(MusicLibraryDAO::NameType::Song) &&
                    word->Genre == ColumnOf(genre) && word->Group == group && word->Position == position)
                    names.push_back(word->Name);
            genWordInserts(names, position, genre, group);
        }
}

void importnames::Start() {
    DAO::DAOExcel::loadGame({});
    // The other methods only append, so text from an earlier run would otherwise be written again.
    sb.clear();
    for (const Genre genre : {Genre::Classic, Genre::Rock, Genre::Pop, Genre::Hip_Hop, Genre::Jazz,
                              Genre::Blues, Genre::Electronic, Genre::Reggae, Genre::Dance})
        generateInserts(int(genre));
    const platform::Path file = Settings::GetText("NAMES_FILE", (Files::Data() / "inserts.txt").string());
    if (Files::Write(file, sb))
        LogInfo("The names are written to ", file.string());
    else
        LogError("The names could not be written: ", Files::Problem());
}
