/*
 * Turns the names of instruments, drum kits and single drums into the numbers of General MIDI. A
 * name must match exactly, with its capitals and spaces, and an unknown one gives an empty
 * optional. An instrument's number is its position in the table, so moving an entry there changes
 * its sound, while kits and drums carry their numbers beside them and may stand in any order. The
 * tables are constant, so calls don't depend on each other.
 */
#include "platform/sound/Instruments.h"

#include <algorithm>
#include <utility>

namespace platform::Instruments {
namespace {

// clang-format off
constexpr std::string_view programs[128] = {
    "Piano", "Bright Piano", "Electric Grand", "Honky-tonk Piano", "Electric Piano", "Bell Piano", "Harpsichord", "Clavinet",
    "Celesta", "Glockenspiel", "Music Box", "Vibraphone", "Marimba", "Xylophone", "Tubular Bells", "Dulcimer",
    "Organ", "Percussive Organ", "Rock Organ", "Church Organ", "Reed Organ", "Accordion", "Harmonica", "Tango Accordion",
    "Nylon Guitar", "Steel Guitar", "Jazz Guitar", "Clean Guitar", "Muted Guitar", "Overdriven Guitar", "Distorted Guitar", "Guitar Harmonics",
    "Acoustic Bass", "Finger Bass", "Pick Bass", "Fretless Bass", "Slap Bass", "Slap Bass 2", "Synth Bass", "Synth Bass 2",
    "Violin", "Viola", "Cello", "Contrabass", "Tremolo Strings", "Plucked Strings", "Harp", "Timpani",
    "Strings", "Slow Strings", "Synth Strings", "Synth Strings 2", "Choir", "Voice", "Synth Voice", "Orchestra Hit",
    "Trumpet", "Trombone", "Tuba", "Muted Trumpet", "French Horn", "Brass", "Synth Brass", "Synth Brass 2",
    "Soprano Sax", "Alto Sax", "Tenor Sax", "Baritone Sax", "Oboe", "English Horn", "Bassoon", "Clarinet",
    "Piccolo", "Flute", "Recorder", "Pan Flute", "Bottle", "Shakuhachi", "Whistle", "Ocarina",
    "Square Lead", "Saw Lead", "Calliope Lead", "Chiff Lead", "Charang Lead", "Voice Lead", "Fifth Lead", "Bass Lead",
    "New Age Pad", "Warm Pad", "Synth Pad", "Choir Pad", "Bowed Pad", "Metal Pad", "Halo Pad", "Sweep Pad",
    "Rain", "Soundtrack", "Crystal", "Atmosphere", "Brightness", "Goblins", "Echoes", "Science Fiction",
    "Sitar", "Banjo", "Shamisen", "Koto", "Kalimba", "Bagpipe", "Fiddle", "Shanai",
    "Tinkle Bell", "Agogo", "Steel Drums", "Woodblock", "Taiko", "Melodic Tom", "Synth Drum", "Reverse Cymbal",
    "Fret Noise", "Breath", "Seashore", "Bird", "Telephone", "Helicopter", "Applause", "Gunshot"};

// The numbers have gaps, so they can't come from the position as those of the instruments do.
constexpr std::pair<std::string_view, int> kits[] = {
    {"Drums", 0}, {"Room Drums", 8}, {"Power Drums", 16}, {"Electronic Drums", 24}, {"808 Drums", 25}, {"Jazz Drums", 32},
    {"Brush Drums", 40}, {"Orchestra Drums", 48}};

// Sorted for reading, not by key. Names must be unique, because the first match wins.
constexpr std::pair<std::string_view, int> drums[] = {
    {"kick", 36}, {"thud", 35}, {"rim", 37}, {"snare", 38}, {"clap", 39}, {"snare2", 40}, {"lowtom", 45}, {"tom", 47},
    {"hightom", 50}, {"hat", 42}, {"pedal", 44}, {"open", 46}, {"crash", 49}, {"ride", 51}, {"bell", 53},
    {"tambourine", 54}, {"splash", 55}, {"cowbell", 56}, {"bongo", 60}, {"lowbongo", 61}, {"conga", 63}, {"lowconga", 64},
    {"cabasa", 69}, {"maracas", 70}, {"claves", 75}, {"woodblock", 76}, {"triangle", 81}, {"shaker", 82}};
// clang-format on

template <class List>
auto Find(const List& list, std::string_view name) {
    // Compares only the first half of each pair and gives the second.
    const auto at = std::ranges::find(list, name, [](const auto& one) { return one.first; });
    return at == std::end(list) ? std::nullopt : std::optional(at->second);
}

}  // namespace

std::optional<int> Program(std::string_view name) {
    const auto at = std::ranges::find(programs, name);
    // "Violin" opens the sixth row of eight, so it gives 40. "Piano" gives 0, so callers must ask
    // whether there is a value, not whether it is zero. The table has to stay full at 128, or the
    // empty names left at its end would match an empty text.
    return at == std::end(programs) ? std::nullopt : std::optional(int(at - programs));
}
std::optional<int> Kit(std::string_view name) {
    // "Jazz Drums" gives 32, and plain "Drums" gives 0, which is a valid kit.
    return Find(kits, name);
}
std::optional<int> DrumKey(std::string_view name) {
    // "woodblock" gives key 76 here, while "Woodblock" with a capital is an instrument and is
    // known only to Program.
    return Find(drums, name);
}

}  // namespace platform::Instruments
