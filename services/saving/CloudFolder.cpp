#include "services/saving/CloudFolder.h"

#include <chrono>
#include <condition_variable>
#include <functional>
#include <memory>
#include <mutex>
#include <thread>
#include <utility>

#include "platform/core/Files.h"
#include "platform/core/Log.h"

using namespace platform;

namespace {

constexpr std::chrono::seconds patience(3);

// Only one thread at a time works in the folder.
struct Turns {
    std::mutex mutex;
    std::condition_variable changed;
    bool isTaken = false;
    bool isHanging = false;  // somebody has waited in vain for the one whose turn it is
};
// This object is never destroyed, because a thread that hangs may use it after everything else has ended.
Turns& turns = *new Turns;

std::string NoAnswer(const platform::Path& folder) {
    return Join("No answer from ", folder.string());
}

// Runs `work` on a thread of its own and gives what it returns, or none if that takes too long. While the
// drive hangs, nobody waits a second time: the answer is none at once.
template <class Result>
std::optional<Result> Ask(const platform::Path& folder, std::function<Result()> work) {
    struct Answer {
        std::optional<Result> result;
        bool isGiven = false;
    };
    const auto answer = std::make_shared<Answer>();
    const auto end = std::chrono::steady_clock::now() + patience;
    std::unique_lock lock(turns.mutex);
    const auto waitUntil = [&](auto isSo) {
        if (turns.isHanging) return false;
        turns.isHanging = !turns.changed.wait_until(lock, end, isSo);
        if (turns.isHanging) LogWarning(NoAnswer(folder), ": the game goes on without that folder");
        return !turns.isHanging;
    };
    if (!waitUntil([] { return !turns.isTaken; })) return {};
    turns.isTaken = true;
    std::thread([work = std::move(work), answer] {
        std::optional<Result> result;
        Guarded([&] { result = work(); }, [] { return "in the folder of copies"; });
        const std::lock_guard changing(turns.mutex);
        *answer = {std::move(result), true};
        turns.isTaken = turns.isHanging = false;
        turns.changed.notify_all();
    }).detach();
    if (!waitUntil([&] { return answer->isGiven; })) return {};
    return std::move(answer->result);
}

}  // namespace

std::vector<SlotFiles::Slot> CloudFolder::List() const {
    using Slots = std::vector<SlotFiles::Slot>;
    return Ask<Slots>(folder_, [folder = folder_] { return SlotFiles::List(folder); }).value_or(Slots());
}

std::optional<CloudFolder::Copy> CloudFolder::Read(const std::string& slot) const {
    using Found = std::optional<Copy>;
    const auto read = [folder = folder_, slot]() -> Found {
        const platform::Path file = SlotFiles::FileOf(folder, slot);
        std::error_code error;
        const auto writtenAt = std::filesystem::last_write_time(file, error);
        std::optional<std::string> data = error ? std::nullopt : Files::Read(file);
        return data ? Found({file, std::move(*data), writtenAt}) : std::nullopt;
    };
    return Ask<Found>(folder_, read).value_or(std::nullopt);
}

std::string CloudFolder::Write(const std::string& slot, std::string data,
                               std::optional<SlotFiles::Kept>& kept) const {
    using Outcome = std::pair<std::string, std::optional<SlotFiles::Kept>>;
    const auto write = [folder = folder_, slot, data = std::move(data)]() -> Outcome {
        // Don't make the folder if it is missing, because it may be on a disk that isn't connected now.
        if (!Files::Exists(folder)) return {Join("There is no folder ", folder.string()), {}};
        SlotFiles::Written written = SlotFiles::Write(SlotFiles::FileOf(folder, slot), data);
        return {written.isGood ? "" : Files::Problem(), std::move(written.kept)};
    };
    std::optional<Outcome> outcome = Ask<Outcome>(folder_, write);
    if (!outcome) return NoAnswer(folder_);
    kept = std::move(outcome->second);
    return std::move(outcome->first);
}

std::string CloudFolder::Delete(const std::string& slot) const {
    const auto remove = [folder = folder_, slot] {
        const platform::Path file = SlotFiles::FileOf(folder, slot);
        return Files::Exists(file) && !Files::Remove(file) ? Files::Problem() : std::string();
    };
    return Ask<std::string>(folder_, remove).value_or(NoAnswer(folder_));
}
