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

constexpr std::pair<std::string_view, int> drums[] = {
    {"kick", 36}, {"thud", 35}, {"rim", 37}, {"snare", 38}, {"clap", 39}, {"brush", 40}, {"lowtom", 45}, {"tom", 47},
    {"hightom", 50}, {"hat", 42}, {"pedal", 44}, {"open", 46}, {"crash", 49}, {"ride", 51}, {"bell", 53},
    {"tambourine", 54}, {"splash", 55}, {"cowbell", 56}, {"bongo", 60}, {"lowbongo", 61}, {"conga", 63}, {"lowconga", 64},
    {"cabasa", 69}, {"maracas", 70}, {"claves", 75}, {"woodblock", 76}, {"triangle", 81}, {"shaker", 82}};

const std::pair<std::string_view, std::vector<int>> chords[] = {
    {"", {0, 4, 7}}, {"m", {0, 3, 7}}, {"5", {0, 7, 12}}, {"6", {0, 4, 7, 9}}, {"m6", {0, 3, 7, 9}}, {"7", {0, 4, 7, 10}},
    {"m7", {0, 3, 7, 10}}, {"maj7", {0, 4, 7, 11}}, {"9", {0, 4, 7, 10, 14}}, {"m9", {0, 3, 7, 10, 14}},
    {"maj9", {0, 4, 7, 11, 14}}, {"add9", {0, 4, 7, 14}}, {"sus2", {0, 2, 7}}, {"sus4", {0, 5, 7}}, {"7sus4", {0, 5, 7, 10}},
    {"dim", {0, 3, 6}}, {"dim7", {0, 3, 6, 9}}, {"m7b5", {0, 3, 6, 10}}, {"aug", {0, 4, 8}}, {"13", {0, 4, 10, 14, 21}}};
// clang-format on

template <class List>
auto Find(const List& list, std::string_view name) {
    const auto at = std::ranges::find(list, name, [](const auto& one) { return one.first; });
    return at == std::end(list) ? std::nullopt : std::optional(at->second);
}

}  // namespace

std::optional<int> Program(std::string_view name) {
    const auto at = std::ranges::find(programs, name);
    return at == std::end(programs) ? std::nullopt : std::optional(int(at - programs));
}
std::optional<int> DrumKey(std::string_view name) {
    return Find(drums, name);
}
std::optional<std::vector<int>> Chord(std::string_view kind) {
    return Find(chords, kind);
}

}  // namespace platform::Instruments
