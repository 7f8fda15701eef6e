/*
 * Renders a score with FluidSynth into interleaved 16-bit stereo samples. PlayCached first looks
 * for a WAV file named by a hash of the score's text and calls Play only if it finds no usable
 * one. Play gives the parts their channels, turns the notes into key changes sorted by time, and
 * then alternates between rendering up to the next change and sending it to the synthesiser. At
 * the end it folds the echo of a loop into its start, sets the loudness and converts to integers.
 */
#include "platform/sound/Orchestra.h"

#include <fluidsynth.h>

#include "platform/core/Files.h"
#include "platform/core/Log.h"
#include "platform/system/Coding.h"

namespace platform::Orchestra {
namespace {

constexpr int rate = SoundData::usualRate;
constexpr float tail = 3;  // seconds until the last echo is gone
constexpr int kitChannel = 9;
// The shaker gets its own channel, because in the sound font it is too loud and too far to the right.
constexpr int shaker = 82, shakerChannel = 15;
// Change this whenever scores are made to sound different, so that the sounds in the cache are made anew.
constexpr std::string_view edition = "2";
constexpr std::uintmax_t cacheLimit = 400 << 20;

const char* const soundFonts[] = {"/usr/share/sounds/sf2/TimGM6mb.sf2",
                                  "/usr/share/sounds/sf2/default-GM.sf2",
                                  "/usr/share/soundfonts/default.sf2"};

template <class T>
using Owned = std::unique_ptr<T, void (*)(T*)>;

// Parts that aren't kits get the channel of their own number, but from 9 on one higher, because 9
// is for drums: part 8 stays on 8, part 9 goes to 10. With at most 14 parts the highest is 14, so
// the shaker's 15 stays free.
int Channel(const Score& score, int part, int key = 0) {
    if (score.parts[std::size_t(part)].isKit) return key == shaker ? shakerChannel : kitChannel;
    return part + (part >= kitChannel);
}

void SetUp(fluid_synth_t* synth, const Score& score) {
    for (int i = 0; i < int(score.parts.size()); ++i) {
        const Score::Part& part = score.parts[std::size_t(i)];
        const auto setUp = [&](int channel) {
            const auto control = [&](int number, float value) {
                fluid_synth_cc(synth, channel, number, std::clamp(int(value * 127), 0, 127));
            };
            fluid_synth_program_change(synth, channel, part.program);
            control(7, part.volume);
            control(10, part.pan / 2 + .5f);
            control(91, part.echo);
            control(93, part.chorus);
        };
        setUp(Channel(score, i));
        if (!part.isKit) continue;
        // `towardsMiddle` is in thousandths of the width, `softer` in tenths of a decibel.
        constexpr float towardsMiddle = -220, softer = 60;
        // Channel 15 plays melodies unless told otherwise, so it has to become a drum channel
        // before setUp chooses the program on it.
        fluid_synth_set_channel_type(synth, shakerChannel, CHANNEL_TYPE_DRUM);
        setUp(shakerChannel);
        fluid_synth_set_gen(synth, shakerChannel, GEN_PAN, towardsMiddle);
        fluid_synth_set_gen(synth, shakerChannel, GEN_ATTENUATION, softer);
    }
}

struct Change {  // a key goes down or up
    std::size_t at;
    int part, key, strength;  // strength 0: the key goes up
};

// Makes two changes of each note. The notes have to be sorted by start, because a strummed note
// looks back: with a strum of .02, the third note of a chord finds two of its part less than .03 s
// earlier and starts .04 s late. Its end isn't delayed, but stays at least .02 s behind the new
// start.
std::vector<Change> ListChanges(const Score& score) {
    std::vector<Change> changes;
    for (const Score::Note& note : score.notes) {
        const float strum = score.parts[std::size_t(note.part)].strum;
        float start = note.start;
        if (strum > 0)  // the notes of a chord follow one another
            for (const Score::Note* other = &note;
                 other-- != score.notes.data() && note.start - other->start < .03f;)
                start += other->part == note.part ? strum : 0;
        const float end = std::max(start + .02f, note.start + note.length);
        changes.push_back({std::size_t(start * rate), note.part, note.key, note.strength});
        changes.push_back({std::size_t(end * rate), note.part, note.key, 0});
    }
    // At the same moment, keys go up before others go down.
    std::ranges::sort(changes, {}, [](const Change& change) {
        // False sorts before true, so when a key is struck again at the very sample where its last
        // note ends, the new note isn't cut off at once.
        return std::tuple(change.at, change.strength > 0, change.part, change.key);
    });
    return changes;
}

// Gives the sound the average loudness `decibels` and softens peaks that get too high. With 0, the sound gets
// as loud as its highest peak allows.
void Level(std::vector<float>& sound, float decibels) {
    // Peaks above the knee are bent towards the ceiling and don't pass it: a sample of 1 is .4
    // over and becomes about .85.
    constexpr float ceiling = 29000 / 32768.f, knee = .6f;
    double energy = 1e-9;
    float loudest = 1e-6f;
    for (const float sample : sound) {
        energy += sample * sample;
        loudest = std::max(loudest, std::abs(sample));
    }
    if (decibels == 0) {
        for (float& sample : sound) sample *= ceiling / loudest;
        return;
    }
    const float gain = std::pow(10.f, decibels / 20) / float(std::sqrt(energy / double(sound.size())));
    for (float& sample : sound) {
        sample *= gain;
        if (const float over = std::abs(sample) - knee; over > 0)
            sample = std::copysign(knee + (ceiling - knee) * std::tanh(over / (ceiling - knee)), sample);
    }
}

// Deletes the files written longest ago until the rest fits. PlayCached renews the time of a file
// it uses, so these are the ones unused for longest.
void LimitCache(const Path& folder) {
    std::vector<std::pair<std::filesystem::file_time_type, Path>> files;
    std::uintmax_t size = 0;
    std::error_code error;
    for (const Path& file : Files::List(folder)) {
        size += std::filesystem::file_size(file, error);
        files.emplace_back(std::filesystem::last_write_time(file, error), file);
    }
    std::ranges::sort(files);
    for (const auto& [time, file] : files) {
        if (size <= cacheLimit) return;
        size -= std::filesystem::file_size(file, error);
        Files::Remove(file);
    }
}

}  // namespace

static std::size_t Length(const Score& score) {
    return std::size_t(score.seconds * rate);
}
// Has to agree with what Play returns: a loop has its echo folded in and keeps its length, another
// piece gets the tail on top.
int CountSamples(const Score& score) {
    return int(Length(score)) + (score.loops ? 0 : int(tail * rate));
}

SoundData Play(const Score& score, const std::atomic<bool>& stop) {
    const Owned<fluid_settings_t> settings(new_fluid_settings(), delete_fluid_settings);
    fluid_settings_setnum(settings.get(), "synth.sample-rate", rate);
    fluid_settings_setnum(settings.get(), "synth.gain", .5);
    fluid_settings_setint(settings.get(), "synth.polyphony", 192);
    fluid_settings_setnum(settings.get(), "synth.reverb.room-size", .55);
    fluid_settings_setnum(settings.get(), "synth.reverb.damp", .4);
    fluid_settings_setnum(settings.get(), "synth.reverb.level", .8);
    const Owned<fluid_synth_t> synth(new_fluid_synth(settings.get()), delete_fluid_synth);
    if (!synth) throw std::runtime_error("the synthesiser doesn't start");
    const auto font = std::ranges::find_if(soundFonts, [](const char* file) { return Files::Exists(file); });
    if (font == std::end(soundFonts) || fluid_synth_sfload(synth.get(), *font, 1) == FLUID_FAILED)
        throw std::runtime_error(
            "no instruments to play it with (the package timgm6mb-soundfont is missing)");
    // After the sound font is loaded, because a program change looks for its sound in the loaded
    // fonts.
    SetUp(synth.get(), score);

    const std::size_t length = Length(score);
    std::vector<float> sound((length + std::size_t(tail * rate)) * 2);
    std::size_t played = 0;
    // Renders at most a second at a time, so that `stop` is looked at before each piece. `played`
    // counts samples of one channel, hence the 2 below.
    const auto playTo = [&](std::size_t end) {
        while (played < end) {
            if (stop) throw std::runtime_error("the game ended first");
            const std::size_t count = std::min<std::size_t>(end - played, rate);
            float* const out = sound.data() + played * 2;
            fluid_synth_write_float(synth.get(), int(count), out, 0, 2, out, 1, 2);
            played += count;
        }
    };
    for (const Change& change : ListChanges(score)) {
        playTo(std::min(change.at, sound.size() / 2));
        const int channel = Channel(score, change.part, change.key);
        if (change.strength)
            fluid_synth_noteon(synth.get(), channel, change.key, change.strength);
        else
            fluid_synth_noteoff(synth.get(), channel, change.key);
    }
    playTo(sound.size() / 2);

    if (score.loops) {  // mix the last echo into the beginning, so that the loop has no audible seam
        // The remainder can wrap around more than once: with 2 s of music, the third second of
        // echo lands on the first second again.
        for (std::size_t i = length * 2; i < sound.size(); ++i) sound[i % (length * 2)] += sound[i];
        sound.resize(length * 2);
    }
    // Only after the echo is mixed in, because the sum can be louder than either. Level leaves no
    // sample above 29000 / 32768, so the conversion below can't overflow.
    Level(sound, score.loudness);
    SoundData data{std::vector<std::int16_t>(sound.size()), 2, rate};
    std::ranges::transform(sound, data.samples.begin(),
                           [](float sample) { return std::int16_t(sample * 32768); });
    return data;
}

// The name of the file depends on `edition` and `text` alone, not on `score`. An unreadable or
// damaged file leads to Play like an absent one.
SoundData PlayCached(const Score& score, std::string_view text, const std::atomic<bool>& stop) {
    const Path folder = Files::SharedCache() / "music";
    const Path file = folder / Join(Md5(Join(edition, text)), ".wav");
    if (Files::Exists(file))
        if (const std::optional<std::string> bytes = Files::Read(file)) try {
                std::error_code ignored;  // mark the file as used, because the cache deletes the oldest ones
                last_write_time(file, std::filesystem::file_time_type::clock::now(), ignored);
                return SoundData::FromWav(*bytes);
            } catch (const std::runtime_error&) {
                Files::Remove(file);  // damaged, so make it anew
            }
    // If `stop` ends this, the exception leaves before anything is written, so no unfinished piece
    // gets into the cache.
    SoundData data = Play(score, stop);
    if (Files::Write(file, data.ToWav()))
        LimitCache(folder);
    else
        LogWarning("Music will take longer to start each time. ", Files::Problem());
    return data;
}

}  // namespace platform::Orchestra
