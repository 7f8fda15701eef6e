/*
 * Translates between chart text and notes. FromScore thins out a score's melody and writes it as
 * entries of a time, a # and 0 or 1, each closed by a bar; Read turns such text into BolaData and
 * refuses what doesn't fit. Both leave out the song's first seconds, and both keep the notes in
 * order of time.
 */
#include "minigames/concert/BeatChart.h"

#include "platform/core/Text.h"
#include "platform/sound/Score.h"

using namespace platform;

std::vector<BolaData> BeatChart::Read(std::string_view chart) {
    std::vector<std::string_view> entries = Split(chart, '|');
    // Each entry has to be closed by a bar: of "3#0|4#0" only the note at 3 is read.
    entries.pop_back();  // the text behind the last bar is no entry
    std::vector<BolaData> notes;
    std::ptrdiff_t line = 1, number = 0;
    for (const std::string_view entry : entries) {
        line += std::ranges::count(entry, '\n');
        ++number;
        const auto refuse = [&](std::string_view why) {
            return std::runtime_error(
                Join("line ", line, ", entry ", number, ": \"", Trim(entry), "\" ", why));
        };
        const std::vector<std::string_view> parts = Split(entry, '#');
        const std::optional<double> time = ToNumber(parts[0]);
        if (!time || !std::isfinite(*time)) throw refuse("doesn't begin with a time");
        // Early entries are skipped before the checks below, so neither a missing # nor their
        // order matters.
        if (float(*time) <= earliest) continue;
        if (parts.size() < 2) throw refuse("has no # after its time");
        // Equal times are accepted; only a step back is refused.
        if (!notes.empty() && float(*time) < notes.back().time)
            throw refuse("is earlier than the one before");
        notes.push_back({float(*time), parts[1] == "1"});
    }
    return notes;
}

std::string BeatChart::FromScore(const Score& score, int difficulty) {
    constexpr std::array closest{.40f, .23f, .15f};  // seconds between two notes
    constexpr float shortestHold = .55f, firstNote = earliest + .5f;
    // A difficulty outside 0 to 2 throws here.
    const float gap = closest.at(std::size_t(difficulty));

    std::vector<Score::Note> melody;
    std::ranges::copy_if(score.notes, std::back_inserter(melody), [&](const Score::Note& note) {
        return score.parts[std::size_t(note.part)].isMelody && note.start > firstNote;
    });
    // Begin with the longest notes, because the player hears those most. Leave out every note that is too
    // close to one already kept.
    std::ranges::stable_sort(melody, std::greater(),
                             [](const Score::Note& note) { return std::lround(note.length * 20); });
    // Sorted by start, so that neighbours are quick to find and the chart comes out in order,
    // although notes are added by length.
    std::map<float, float> kept;  // start and end of each note, in seconds
    for (const Score::Note& note : melody) {
        // Finds the first kept note from one gap before this one. With a gap of .23 and a start of
        // 5, the note is kept only if nothing lies between 4.77 and 5.23.
        const auto near = kept.lower_bound(note.start - gap);
        if (near == kept.end() || near->first > note.start + gap) kept[note.start] = note.start + note.length;
    }

    std::string chart;
    for (auto note = kept.begin(); note != kept.end(); ++note) {
        const auto [start, end] = *note;
        chart += Fixed(start, 3) + "#0|";
        const auto next = std::next(note);
        // A hold ends at least one gap before the next note. With a gap of .23, a note from 5 to 7
        // and the next at 6.5, release is 6.27. That is 1.27 after the start and more than the .78
        // needed, so a #1 entry follows; a shorter one stays a plain note.
        const float release = next == kept.end() ? end : std::min(end, next->first - gap);
        if (release - start >= shortestHold + gap) chart += Fixed(release, 3) + "#1|";
    }
    return chart;
}
