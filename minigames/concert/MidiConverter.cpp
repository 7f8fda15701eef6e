/*
 * Turns the text dump of a MIDI file into one line of steps, each a sixteenth note long. Convert
 * reads the dump line by line, gathers the notes of channel 1 in allNotes, rounds up the track's
 * length, and writes a cell for each step. Cells are parted by #, an empty one is x, and notes
 * that share a cell are parted by @. Start logs the result for each file in midiTxt.
 */
#include "minigames/concert/MidiConverter.h"

#include "platform/core/Log.h"
#include "platform/core/Text.h"
#include "platform/resources/Resources.h"
#include "platform/scene/ComponentType.h"

using namespace platform;

COMPONENT(MidiConverter, midiTxt)

// Reads the number behind a label: 3 from the field "ch=3" with the label "ch=".
static int NumberIn(std::string_view field, std::string_view label, int line) {
    // Fields without a label are read with a space as the label: they were split at spaces, so
    // nothing is removed.
    const auto number = ToWhole(Replace(std::string(field), label, ""));
    if (!number || *number < 0)
        throw std::runtime_error(Join("line ", line, ": \"", field, "\" is no number"));
    return int(*number);
}

void MidiConverter::Start() {
    for (const std::string& path : midiTxt) try {
            LogInfo("dataF: ", Convert(Resources::Text(path)));
        } catch (const std::runtime_error& error) {
            // The first dump that can't be converted ends the whole run.
            return LogError(path, ": ", error.what());
        }
}

// Twelve notes make an octave: 60 gives "c5" and 61 "cb5", so the b stands for the key above.
std::string MidiConverter::GetNoteName(int nota) {
    constexpr std::array names{"c", "cb", "d", "db", "e", "f", "fb", "g", "gb", "a", "ab", "b"};
    return Join(names[std::size_t(nota) % names.size()], nota / int(names.size()));
}

std::string MidiConverter::Convert(std::string_view dump) {
    int beat = 0, steps = 0, last = 0, line = 0;
    for (const std::string_view text : Split(dump, '\n')) {
        const std::vector<std::string_view> fields = Split(text, ' ');
        const auto has = [&](std::size_t i, std::string_view part) {
            return i < fields.size() && fields[i].find(part) != std::string_view::npos;
        };
        // The fourth field of the first line holds the ticks of a quarter note. 480 gives 120
        // ticks a step; less than 4 gives 0 and is refused.
        if (++line == 1) beat = fields.size() > 3 ? NumberIn(fields[3], " ", line) / 4 : 0;
        if (beat < 1) throw std::runtime_error("line 1: the ticks of a quarter note are missing");
        // The longest track decides the length.
        if (has(1, "Meta") && has(2, "TrkEnd"))
            steps = std::max(steps, NumberIn(fields[0], " ", line) / beat);
        if (!has(1, "On") || !has(2, "ch=") || !has(3, "n=") || !has(4, "v=")) continue;
        // The division rounds down: with 120 ticks a step, a note at tick 500 falls into step 4.
        infoNota note{NumberIn(fields[0], " ", line) / beat, fields[1] == "On",
                      NumberIn(fields[2], "ch=", line), NumberIn(fields[3], "n=", line),
                      NumberIn(fields[4], "v=", line)};
        // In MIDI, a note-on with velocity 0 ends a note, so it gets no entry.
        if (note.volumen == 0 || note.canal < 1 || note.canal > 5) continue;
        if (note.onOff) note.notaTxt = GetNoteName(note.nota);
        // Notes on channels 2 to 5 must lie within the track as well, though only channel 1
        // reaches the grid.
        last = std::max(last, note.posicion);
        if (note.canal == 1) allNotes.push_back(note);
    }
    constexpr std::array minimoTrackLen{15, 31, 63, 127, 255, 511, 1023};
    // Takes the first length greater than steps: 14 becomes 15, but 15 becomes 31. From 1023 on,
    // steps stays as it is.
    if (const auto rounded = std::ranges::upper_bound(minimoTrackLen, steps); rounded != minimoTrackLen.end())
        steps = *rounded;
    LogInfo("endTrack: ", steps);
    // Each note in allNotes picks a cell by its step below, so all of them have to pass this
    // check.
    for (const infoNota& note : allNotes) last = std::max(last, note.posicion);
    if (last > steps)
        throw std::runtime_error(Join("a note at step ", last, " lies behind the end of the track"));

    // One more than steps, because step 0 has a cell too: 31 gives 32 cells.
    std::vector<std::string> cells(std::size_t(steps) + 1);
    for (const infoNota& note : allNotes) {
        std::string& cell = cells[std::size_t(note.posicion)];
        // Note 60 at velocity 100 becomes "True,0.79,c5".
        cell += Join(cell.empty() ? "" : "@", note.onOff ? "True," : "False,", Fixed(note.volumen / 127., 2),
                     ",", note.notaTxt);
    }
    std::string grid;
    // The first cell writes at least an x, so an empty grid surely means that no separator is due
    // yet.
    for (const std::string& cell : cells) grid += Join(grid.empty() ? "" : "#", cell.empty() ? "x" : cell);
    return grid;
}
