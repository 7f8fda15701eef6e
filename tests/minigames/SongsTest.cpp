/*
 * Checks the stored songs, from their text to the chart made of them, and the converter that turns
 * a MIDI dump into a grid. Each genre is read at three difficulties. The chart is written as text
 * from the score and then read back, so both directions are tested together.
 */
#include <doctest/doctest.h>

#include "minigames/concert/BeatChart.h"
#include "minigames/concert/MidiConverter.h"
#include "platform/core/Text.h"
#include "platform/resources/Resources.h"
#include "platform/sound/Score.h"
#include "simulation/shops/music/MusicLibraryDAO.h"

using namespace platform;

static std::string TextOfSong(std::string_view genre, int difficulty) {
    return Resources::Text(Join("Midis/", Lower(genre), "_", difficulty + 1), {".notes"});
}

TEST_CASE("every song has a tune of its own, and a chart that lies on it and grows harder") {
    std::set<std::vector<int>> tunes;
    for (const EnumMember& genre : AllOf<MusicLibraryDAO::MusicSongGenre>())
        for (float easier = 0; const int difficulty : {0, 1, 2}) {
            CAPTURE(genre.name);
            CAPTURE(difficulty);
            const Score score = Score::Read(TextOfSong(genre.name, difficulty));
            CHECK(score.seconds < BeatChart::latest);
            CHECK(score.loudness == -17);
            std::vector<Score::Note> melody = score.notes;
            std::erase_if(melody,
                          [&](const auto& note) { return !score.parts[std::size_t(note.part)].isMelody; });
            std::vector<int> steps;
            // Nine steps between the first ten keys stand for the tune, so one that is only moved
            // up or down counts as the same. The difficulties of one genre have to differ too.
            for (std::size_t i = 1; i < 10; ++i) steps.push_back(melody.at(i).key - melody.at(i - 1).key);
            CHECK(tunes.insert(steps).second);

            std::vector<BolaData> chart = BeatChart::Read(BeatChart::FromScore(score, difficulty));
            // Takes out the held entries while counting them, so the checks below see only the
            // rest.
            CHECK(std::erase_if(chart, [](const BolaData& note) { return note.continous; }) >= 3);
            CHECK(std::ranges::all_of(chart, [&](const BolaData& note) {
                return std::ranges::any_of(
                    melody, [&](const auto& heard) { return std::abs(heard.start - note.time) < .001f; });
            }));
            const float notesASecond = float(chart.size()) / score.seconds;
            // exchange hands back the density of the easier chart and stores this one; each genre
            // starts again from 0.
            CHECK(notesASecond > std::exchange(easier, notesASecond));
        }
}

TEST_CASE("a MIDI dump becomes a grid of sixteenth notes") {
    // With 480 ticks to a beat a sixteenth is 120, so key 61 lands in the second cell, its
    // velocity 127 written as 1.00. Velocity 0 ends a note in MIDI, so key 64 leaves nothing.
    MidiConverter converter;
    const std::string grid = converter.Convert(
        "MFile 1 1 480\n120 On ch=1 n=61 v=127\n120 On ch=1 n=64 v=0\n240 On ch=2 n=40 v=90\n4800 Meta "
        "TrkEnd");
    CHECK(grid.starts_with("x#True,1.00,cb5#x#"));
    CHECK(Split(grid, '#').size() == 64);
    CHECK_THROWS(converter.Convert("MFile 1 1 480\n9600 On ch=1 n=61 v=127\n120 Meta TrkEnd"));
}
