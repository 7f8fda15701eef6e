// What the list of saves shows of a slot without opening it.
#pragma once
#include <string>
#include <string_view>

struct SaveMetadata {
    std::string alias = "?", channel_name = "?";
    int channel_type = -1;  // a ChannelDAO::ChannelType
    int level = -1;

    bool IsPlayable() const;  // nothing is known of its channel, or it is of a kind that one can play
    static SaveMetadata parse(std::string_view filename);
    std::string ToString() const;
    void saveData(std::string_view filename) const;
};
