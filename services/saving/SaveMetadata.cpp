#include "services/saving/SaveMetadata.h"

#include "platform/core/Text.h"
#include "services/saving/SaveGameDataManagerInterface.h"
#include "services/settings/PlayerPrefsCustom.h"
#include "simulation/channel/ChannelType.h"

using namespace platform;

namespace {

// Replaces "|" and line breaks with blanks, because "|" separates the parts of the line.
std::string Part(std::string_view text) {
    std::string part(text);
    for (char& letter : part)
        if (letter == '|' || letter == '\n' || letter == '\r') letter = ' ';
    return part;
}

}  // namespace

SaveMetadata SaveMetadata::parse(std::string_view filename) {
    SaveMetadata metadata{.alias = std::string(filename)};
    const std::string line = PlayerPrefsCustom::GetString(Join("metadata_", filename));
    if (line.empty()) {
        std::string_view name = filename;
        if (name.starts_with(SaveGameDataManagerInterface::autoPrefix))
            name.remove_prefix(SaveGameDataManagerInterface::autoPrefix.size());
        if (const std::vector<std::string_view> parts = Split(name, '_'); parts.size() >= 2) {
            metadata.alias = parts[0];
            metadata.channel_name = parts[1];
        }
        return metadata;
    }
    const std::vector<std::string_view> parts = Split(line, '|');
    if (parts.size() < 4) return metadata;
    metadata.alias = parts[0];
    metadata.channel_name = parts[1];
    metadata.channel_type = int(ToWhole(parts[2]).value_or(-1));
    metadata.level = int(ToWhole(parts[3]).value_or(-1));
    return metadata;
}

bool SaveMetadata::IsPlayable() const {
    const auto type = ChannelType(channel_type);
    return !NameOf(type).empty() && type != ChannelType::Life;
}

std::string SaveMetadata::ToString() const {
    return Join(Part(alias), "|", Part(channel_name), "|", channel_type, "|", level);
}

void SaveMetadata::saveData(std::string_view filename) const {
    PlayerPrefsCustom::SetString(Join("metadata_", filename), ToString());
}
