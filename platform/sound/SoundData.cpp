/*
 * Turns the bytes of Ogg Vorbis and WAV files, already in memory, into interleaved 16-bit samples,
 * and writes such samples back as WAV. For Ogg, vorbisfile does the decoding and reaches the bytes
 * through callbacks that move a cursor. For WAV, the chunks are walked here, and the numbers in
 * their headers are read with a check against the end. Input that is refused ends in a
 * std::runtime_error whose text is the reason.
 */
#include "platform/sound/SoundData.h"

#include <vorbis/vorbisfile.h>

#include <cstring>

#include "platform/core/Text.h"

namespace platform {
namespace {

// The cursor that vorbisfile reads through. It doesn't own the bytes, and `at` stays between 0 and
// their size, which the subtraction in ReadBytes relies on.
struct Bytes {
    std::string_view all;
    std::size_t at = 0;
};

std::size_t ReadBytes(void* to, std::size_t size, std::size_t count, void* from) {
    Bytes& bytes = *static_cast<Bytes*>(from);
    // Only whole items count: with 10 bytes left and items of 4, it copies 2 and moves on by 8. A
    // size of 0 would divide by zero.
    const std::size_t whole = size ? std::min(count, (bytes.all.size() - bytes.at) / size) : 0;
    std::memcpy(to, bytes.all.data() + bytes.at, whole * size);
    bytes.at += whole * size;
    return whole;
}

int SeekBytes(void* in, ogg_int64_t offset, int from) {
    Bytes& bytes = *static_cast<Bytes*>(in);
    const ogg_int64_t start = from == SEEK_SET   ? 0
                              : from == SEEK_CUR ? ogg_int64_t(bytes.at)
                                                 : ogg_int64_t(bytes.all.size());
    // The end itself is a valid place, because vorbisfile seeks there to find the length.
    if (start + offset < 0 || start + offset > ogg_int64_t(bytes.all.size())) return -1;
    bytes.at = std::size_t(start + offset);
    return 0;
}

long TellBytes(void* in) {
    return long(static_cast<Bytes*>(in)->at);
}

template <class Number>
Number At(std::string_view bytes, std::size_t offset) {
    Number number{};
    if (offset + sizeof number > bytes.size()) throw std::runtime_error("it ends too early");
    // Copied, because a number in a file may lie at an address that isn't aligned for its type.
    // The bytes are taken in the machine's own order, so WAV's little-endian numbers need a
    // little-endian machine.
    std::memcpy(&number, bytes.data() + offset, sizeof number);
    return number;
}

}  // namespace

SoundData SoundData::Mono() const {
    if (channels == 1) return *this;
    SoundData mono{{}, 1, rate};
    mono.samples.resize(std::size_t(Count()));
    for (int i = 0; i < Count(); ++i) {
        // Wider than a sample, so that the sum fits: 30000 and 20000 make 50000, and their mean is
        // 25000.
        int sum = 0;
        for (int channel = 0; channel < channels; ++channel)
            sum += samples[std::size_t(i * channels + channel)];
        mono.samples[std::size_t(i)] = std::int16_t(sum / channels);
    }
    return mono;
}

SoundData SoundData::FromOgg(std::string_view bytes) {
    Bytes source{bytes};
    OggVorbis_File file;
    // There is no callback for closing, because the bytes belong to the caller.
    if (ov_open_callbacks(&source, &file, nullptr, 0, {ReadBytes, SeekBytes, nullptr, TellBytes}) != 0)
        throw std::runtime_error("it isn't an Ogg Vorbis file");
    // Clears the decoder on each way out from here, also when something below throws.
    const std::unique_ptr<OggVorbis_File, int (*)(OggVorbis_File*)> closing(&file, ov_clear);
    const vorbis_info* info = ov_info(&file, -1);
    SoundData data{{}, info->channels, int(info->rate)};
    if (data.channels > 2) throw std::runtime_error("it has more than two channels");
    if (const ogg_int64_t count = ov_pcm_total(&file, -1); count > 0)
        data.samples.reserve(std::size_t(count * data.channels));
    std::int16_t part[4096];
    for (int section = 0;;) {
        // Asks for little-endian, signed numbers of 2 bytes. The result counts bytes over all
        // channels, hence the half below.
        const long size = ov_read(&file, reinterpret_cast<char*>(part), sizeof part, 0, 2, 1, &section);
        if (size == OV_HOLE) continue;  // skip a damaged spot, because the rest can still be played
        if (size < 0) throw std::runtime_error("it is damaged");
        if (size == 0) break;
        data.samples.insert(data.samples.end(), part, part + size / 2);
    }
    return data;
}

SoundData SoundData::FromWav(std::string_view bytes) {
    // substr throws its own exception if it starts behind the end, so the start is limited and a
    // short file gets the message below.
    if (!bytes.starts_with("RIFF") || bytes.substr(std::min<std::size_t>(8, bytes.size()), 4) != "WAVE")
        throw std::runtime_error("it isn't a WAV file");
    SoundData data;
    int bits = 0;
    // The first chunk follows the 12 bytes of the RIFF header; each has 4 letters, a 4-byte size
    // and then its content.
    for (std::size_t at = 12; at + 8 <= bytes.size();) {
        const std::string_view kind = bytes.substr(at, 4);
        const std::size_t size = At<std::uint32_t>(bytes, at + 4);
        at += 8;
        if (kind == "fmt ") {
            if (At<std::uint16_t>(bytes, at) != 1)
                throw std::runtime_error("only WAV files of whole numbers (PCM) are read");
            data.channels = At<std::uint16_t>(bytes, at + 2);
            data.rate = int(At<std::uint32_t>(bytes, at + 4));
            bits = At<std::uint16_t>(bytes, at + 14);
            if (data.channels < 1 || data.channels > 2 || (bits != 8 && bits != 16) || data.rate < 1000 ||
                data.rate > 192000)
                throw std::runtime_error("only WAV files of one or two channels and 8 or 16 bits are read");
        } else if (kind == "data") {
            // `bits` stays 0 until a "fmt " chunk has been read, so that one must come before the
            // samples.
            if (!bits) throw std::runtime_error("its format is missing");
            // If the chunk claims more than the file holds, substr cuts it at the end and the rest
            // is still used.
            const std::string_view content = bytes.substr(at, size);
            // Rounds down to whole samples of each channel: 11 bytes of 16-bit stereo are 5
            // numbers, of which 4 are kept.
            const std::size_t count = content.size() / std::size_t(bits / 8) / std::size_t(data.channels) *
                                      std::size_t(data.channels);
            data.samples.resize(count);
            // 8-bit WAV has no sign and is silent at 128: 0 becomes -32768, 128 becomes 0 and 255
            // becomes 32512.
            if (bits == 16)
                std::memcpy(data.samples.data(), content.data(), count * 2);
            else
                for (std::size_t i = 0; i < count; ++i)
                    data.samples[i] = std::int16_t(((unsigned char)content[i] - 128) * 256);
            return data;
        }
        // Chunks are padded to an even length: one of 5 bytes takes 6.
        at += size + (size & 1);
    }
    throw std::runtime_error("there is no sound in it");
}

std::string SoundData::ToWav() const {
    std::string file;
    const auto add = [&](auto number) { file.append(reinterpret_cast<const char*>(&number), sizeof number); };
    const std::uint32_t size = std::uint32_t(samples.size() * 2);
    file += "RIFF";
    // The header has 44 bytes, and this size leaves out the first 8.
    add(size + 36);
    file += "WAVEfmt ";
    add(std::uint32_t(16));
    add(std::uint16_t(1));
    add(std::uint16_t(channels));
    add(std::uint32_t(rate));
    // Bytes a second: 176400 for stereo at 44100.
    add(std::uint32_t(rate * channels * 2));
    add(std::uint16_t(channels * 2));
    add(std::uint16_t(16));
    file += "data";
    add(size);
    file.append(reinterpret_cast<const char*>(samples.data()), size);
    return file;
}

}  // namespace platform
