/*
 * Reads a sound from lines of text and computes its samples. The constructor sorts each line into
 * a setting or a layer, and ReadLayer fills the layer word by word; a line it can't read throws
 * there, before Make has anything to do. Make adds up the repeats of the layers through Add in two
 * float buffers of the same length, then lays on the echo, folds the end into the beginning for a
 * loop, and scales to 16 bits last, when the loudest moment is known.
 */
#include "platform/sound/Synth.h"

#include <numbers>

#include "platform/core/Random.h"
#include "platform/core/Text.h"
#include "platform/sound/Pitch.h"

namespace platform {
namespace {

constexpr int rate = SoundData::usualRate;
constexpr float turn = 2 * std::numbers::pi_v<float>;

float Number(std::string_view text) {
    const auto number = ToNumber(text);
    if (!number) throw std::runtime_error(Join("\"", text, "\" is no number"));
    return float(*number);
}

float Frequency(std::string_view text) {  // "880" or "A5"
    if (const auto key = Pitch::Read(text)) return Pitch::Frequency(*key);
    return Number(text);
}

// Splits a sound into the part below a frequency and the part above it.
struct Filter {
    // These are the results of the last Step. What it carries to the next sample is in fast_ and
    // slow_, so each stream needs a Filter of its own, stepped once a sample.
    float low = 0, high = 0;
    void Step(float in, float frequency) {
        constexpr float damping = 1.2f;
        // The tangent grows without bound towards half the rate, so the frequency stops at .45 of
        // it.
        const float step = std::tan(std::numbers::pi_v<float> * std::min(frequency, rate * .45f) / rate);
        high = (in - (damping + step) * fast_ - slow_) / (1 + step * (damping + step));
        const float band = step * high + fast_;
        fast_ = step * high + band;
        low = step * band + slow_;
        slow_ = step * band + low;
    }

private:
    float fast_ = 0, slow_ = 0;
};

// Adds the echo of a furnished room: short echoes of different lengths, which get duller each time.
void AddRoom(std::vector<float>& sound, float amount, int seed) {
    static constexpr int lengths[2][4] = {{1117, 1361, 1693, 1999}, {1153, 1327, 1733, 2027}};
    // The lines are fed from this copy, so that one doesn't echo the echoes of another.
    const std::vector<float> dry = sound;
    for (const int length : lengths[seed]) {
        std::vector<float> line(std::size_t(length), 0.f);
        float dull = 0;
        for (std::size_t i = 0; i < sound.size(); ++i) {
            // The line is a ring: this place was written a whole length ago, and gets its new
            // value below once it is read.
            float& echo = line[i % line.size()];
            // Following the echo by about a third each sample takes the high tones away; .72 of
            // the result goes round again, so it dies down.
            dull += (echo - dull) * .35f;
            sound[i] += dull * amount * .5f;
            echo = dry[i] + dull * .72f;
        }
    }
}

}  // namespace

// Equal shares of time multiply by equal amounts: from 220 to 880, the middle is 440. That needs
// both ends above 0, otherwise it goes in a straight line.
float Synth::Glide::At(float part) const {
    return from == to || from <= 0 || to <= 0 ? from + (to - from) * part : from * std::pow(to / from, part);
}

Synth::Synth(std::string_view text) {
    int number = 0;
    for (std::string_view line : Split(text, '\n')) {
        ++number;
        // A # begins a comment only with a space behind it, so one within a word stays. Empty
        // lines are counted too, which keeps the number in the error right.
        line = Trim(line.substr(0, line.find("# ")));
        if (line.empty()) continue;
        try {
            const std::vector<std::string_view> words = Words(line);
            const bool isSetting = words[0] == "echo" || words[0] == "volume" || words[0] == "loop";
            if (isSetting && words.size() != 2)
                throw std::runtime_error(Join("one number stands behind ", words[0]));
            if (words[0] == "echo")
                echo_ = Number(words[1]);
            else if (words[0] == "volume")
                volume_ = Number(words[1]);
            else if (words[0] == "loop")
                loop_ = Number(words[1]);
            else
                layers_.push_back(ReadLayer(line));
        } catch (const std::runtime_error& error) {
            throw std::runtime_error(Join("line ", number, ": ", error.what()));
        }
    }
    if (layers_.empty()) throw std::runtime_error("there is no sound in it");
}

// Cuts one word off the line in each turn: first the wave, then name=value. What isn't named keeps
// the default of Layer, and a name given twice takes the later value.
Synth::Layer Synth::ReadLayer(std::string_view line) {
    Layer layer;
    bool isFirst = true;
    for (std::size_t end = 0; !line.empty(); line = Trim(line.substr(end))) {
        end = std::min(line.find_first_of(" \t"), line.size());
        const std::string_view word = line.substr(0, end);
        if (std::exchange(isFirst, false)) {
            const auto wave = FromName<Wave>(word);
            if (!wave)
                throw std::runtime_error(
                    Join("a sound is made of ", NamesOf(Wave()).List(), ", not of ", word));
            layer.wave = *wave;
            continue;
        }
        const std::size_t equals = word.find('=');
        if (equals == word.npos) throw std::runtime_error(Join("\"", word, "\" should read name=value"));
        const std::string_view name = word.substr(0, equals), value = word.substr(equals + 1);
        const auto glide = [&] {
            const std::size_t arrow = value.find('>');
            const float from = Frequency(value.substr(0, arrow));
            return Glide{from, arrow == value.npos ? from : Frequency(value.substr(arrow + 1))};
        };
        const auto pair = [&] {
            const std::size_t colon = value.find(':');
            if (colon == value.npos) throw std::runtime_error(Join(name, " needs two numbers, like 6:0.3"));
            return std::pair(Number(value.substr(0, colon)), Number(value.substr(colon + 1)));
        };
        if (name == "pitch")
            layer.pitch = glide();
        else if (name == "low")
            layer.low = glide();
        else if (name == "high")
            layer.high = glide();
        else if (name == "at")
            layer.at = Number(value);
        else if (name == "length")
            layer.length = Number(value);
        else if (name == "attack")
            layer.attack = Number(value);
        else if (name == "hold")
            layer.hold = Number(value);
        else if (name == "fall")
            layer.fall = Number(value);
        else if (name == "release")
            layer.release = Number(value);
        else if (name == "volume")
            layer.volume = Number(value);
        else if (name == "pan")
            layer.pan = Number(value);
        else if (name == "loose")
            layer.loose = Number(value);
        else if (name == "step")
            layer.step = Number(value);
        else if (name == "vibrato")
            std::tie(layer.vibrato, layer.vibratoDepth) = pair();
        else if (name == "repeat") {
            const auto [times, every] = pair();
            layer.times = int(times);
            layer.every = every;
        } else if (name == "partials") {
            layer.partials.clear();
            for (const std::string_view part : Split(value, '+')) {
                const std::size_t colon = part.find(':');
                // 1+2:0.5 gives the tone itself at full volume and its double at half.
                layer.partials.push_back(
                    {Number(part.substr(0, colon)), colon == part.npos ? 1 : Number(part.substr(colon + 1))});
            }
        } else
            throw std::runtime_error(Join("there is no ", name));
    }
    // Bounds the memory and time that Make needs: repeat=6:0.3 spans 1.8 of the 60 seconds
    // allowed.
    if (layer.length <= 0 || layer.length > 30 || layer.at < 0 || layer.at > 30 || layer.times < 1 ||
        layer.times > 500 || layer.every < 0 || layer.every * float(layer.times) > 60)
        throw std::runtime_error("it would be endless, or empty");
    return layer;
}

void Synth::Add(const Layer& layer, int repeat, std::vector<float>& left, std::vector<float>& right) const {
    // The seed comes from the text alone, so a sound is the same each time it is made. The draws
    // below share one sequence, so a new one in between changes what follows, noise included.
    Random chance(std::uint64_t(repeat) * 977 + std::uint64_t(layer.pitch.from) + layers_.size());
    const float uneven = layer.loose * chance.Range(-.5f, .5f);
    const float start = std::max(0.f, layer.at + layer.every * (float(repeat) + uneven));
    // Twelve half tones double the frequency: step=12 without looseness makes each repeat twice as
    // high as the one before.
    const float higher =
        std::pow(2.f, (layer.step * float(repeat) + layer.loose * chance.Range(-1.f, 1.f)) / 12);
    const float volume = layer.volume * (1 - layer.loose * chance.Range(0.f, .6f));
    const std::size_t first = std::size_t(start * rate), count = std::size_t(layer.length * rate);
    if (left.size() < first + count) {
        left.resize(first + count);
        right.resize(first + count);
    }
    // Keeps the sum of the squares the same wherever it is: pan=0 gives 1 on both sides, pan=1
    // gives 0 and 1.41.
    const float leftVolume = volume * std::sqrt((1 - layer.pan) / 2) * std::numbers::sqrt2_v<float>;
    const float rightVolume = volume * std::sqrt((1 + layer.pan) / 2) * std::numbers::sqrt2_v<float>;
    // Neither may be 0, since the shape below divides by them.
    const float attack = std::max(layer.attack, .0005f),
                release = std::clamp(layer.release, .001f, layer.length / 2);
    Filter lowPass, highPass;
    double phase = 0;
    for (std::size_t i = 0; i < count; ++i) {
        const float time = float(i) / rate, part = float(i) / float(count);
        float frequency = layer.pitch.At(part) * higher;
        if (layer.vibrato > 0)
            frequency *= std::pow(2.f, layer.vibratoDepth / 12 * std::sin(turn * layer.vibrato * time));
        // Adding up the frequency, rather than multiplying it by the time, keeps the wave unbroken
        // while the pitch glides.
        phase += frequency / rate;

        float value = 0;
        for (const Partial& partial : layer.partials) {
            const float at = float(std::fmod(phase * partial.times, 1.));
            // Near half the rate a partial would fold back as a wrong, lower tone. Noise has no
            // pitch, so it stays.
            if (frequency * partial.times > rate / 2.2f && layer.wave != Wave::noise) continue;
            const float one = layer.wave == Wave::sine       ? std::sin(turn * at)
                              : layer.wave == Wave::triangle ? 4 * std::abs(at - .5f) - 1
                              : layer.wave == Wave::square   ? (at < .5f ? .6f : -.6f)
                              : layer.wave == Wave::saw      ? (2 * at - 1) * .7f
                                                             : chance.Range(-1.f, 1.f);
            // Higher partials fade sooner, as in wood and metal.
            value += one * partial.volume *
                     (partial.times > 1 ? std::exp(-time * partial.times * 2 / layer.length) : 1);
        }
        if (layer.low.from > 0) lowPass.Step(value, layer.low.At(part)), value = lowPass.low;
        if (layer.high.from > 0) highPass.Step(value, layer.high.At(part)), value = highPass.high;

        // The fall is measured in lengths, not seconds: with fall=4, no hold and a short attack,
        // about .018 is left at the end.
        const float after = std::max(0.f, time - attack - layer.hold) / layer.length;
        float shape = std::min(1.f, time / attack) * std::exp(-after * layer.fall);
        shape *= std::min(1.f, (layer.length - time) / release);
        left[first + i] += value * shape * leftVolume;
        right[first + i] += value * shape * rightVolume;
    }
}

SoundData Synth::Make() const {
    std::vector<float> left, right;
    for (const Layer& layer : layers_)
        for (int repeat = 0; repeat < layer.times; ++repeat) Add(layer, repeat, left, right);
    if (echo_ > 0) {
        const std::size_t tail = left.size() + std::size_t(rate * .45f);
        left.resize(tail);
        right.resize(tail);
        AddRoom(left, echo_, 0);
        AddRoom(right, echo_, 1);
    }
    if (const std::size_t length = std::size_t(loop_ * rate); length > 0)
        for (std::vector<float>* side : {&left, &right}) {
            // With loop=2, what sounds at 3.5 seconds is added at 1.5. Places from `length` on are
            // only read, so none is counted twice. A sound shorter than the loop is filled up with
            // silence.
            for (std::size_t i = length; i < side->size(); ++i) (*side)[i % length] += (*side)[i];
            side->resize(length);
        }
    // Above 0, so that silence doesn't divide by 0.
    float loudest = 1e-6f;
    for (std::size_t i = 0; i < left.size(); ++i)
        loudest = std::max({loudest, std::abs(left[i]), std::abs(right[i])});
    SoundData data{{}, 2, rate};
    data.samples.reserve(left.size() * 2);
    // The loudest value lands on the volume: .8 gives about 26213. Beyond 1 it wouldn't fit in 16
    // bits.
    const float scale = 32767 * std::min(volume_, 1.f) / loudest;
    for (std::size_t i = 0; i < left.size(); ++i) {
        data.samples.push_back(std::int16_t(left[i] * scale));
        data.samples.push_back(std::int16_t(right[i] * scale));
    }
    return data;
}

}  // namespace platform
