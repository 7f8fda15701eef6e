// The copies of the saves, in a folder that the player keeps in step between machines. It may lie on a drive
// that hangs. So another thread looks and writes there, and after a few seconds the game goes on without it.
#pragma once
#include "services/saving/SlotFiles.h"

class CloudFolder {
public:
    struct Copy {
        std::filesystem::path file;
        std::string data;
        std::filesystem::file_time_type writtenAt;
    };

    CloudFolder() = default;
    explicit CloudFolder(std::filesystem::path folder) : folder_(std::move(folder)) {}
    bool IsInUse() const { return !folder_.empty(); }

    std::vector<SlotFiles::Slot> List() const;
    std::optional<Copy> Read(const std::string& slot) const;
    // These two give the reason if it went wrong, else an empty text.
    std::string Write(const std::string& slot, std::string data, std::optional<SlotFiles::Kept>& kept) const;
    std::string Delete(const std::string& slot) const;

private:
    std::filesystem::path folder_;
};
