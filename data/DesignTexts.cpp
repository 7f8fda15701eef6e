/*
 * Joins the .tsv files of one design folder into a single text, each under a heading made from its
 * file name. An unknown resource, an unreadable file or a folder without tables throws, so a
 * caller never gets part of the data.
 */
#include "data/DesignTexts.h"

#include <stdexcept>

#include "data/CDAOList.h"
#include "platform/core/Files.h"
#include "platform/core/Text.h"

namespace DAO {

std::string_view DesignFolder(std::string_view resource) {
    if (resource == "datos_est") return "tables/";
    if (resource == "datos_din") return "tables/new_game/";
    throw std::runtime_error(platform::Join("There is no text ", resource));
}

std::string DesignText(std::string_view resource) {
    const platform::Path folder = platform::Files::Assets() / DesignFolder(resource);
    std::string text;
    for (const platform::Path& file : platform::Files::List(folder, ".tsv")) {
        const std::optional<std::string> rows = platform::Files::Read(file);
        if (!rows) throw std::runtime_error(platform::Files::Problem());
        // Company_data.tsv is headed by the start mark and "Company_data".
        text.append(CDAOList::_tableNameStart).append(file.stem().string()).append("\n");
        // Comments turn into empty lines, so that the lines keep their numbers.
        for (const std::string_view line : platform::Split(*rows, '\n'))
            text.append(line.starts_with('#') ? "" : line).append("\n");
        text += '\n';
    }
    // Each file adds at least its heading, so an empty text means that no file was found.
    if (text.empty()) throw std::runtime_error(platform::Join("There are no tables in ", folder.string()));
    return text;
}

}  // namespace DAO
