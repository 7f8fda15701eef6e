#include "platform/sound/Sound.h"

#include <condition_variable>
#include <deque>
#include <mutex>
#include <thread>

#include "platform/core/Files.h"
#include "platform/core/Log.h"
#include "platform/sound/Orchestra.h"
#include "platform/sound/Score.h"
#include "platform/sound/SoundBuffer.h"
#include "platform/sound/SoundOutput.h"
#include "platform/sound/Synth.h"

namespace platform {

namespace {
using Make = std::function<SoundData(const std::atomic<bool>& stop)>;
}

struct Sound::State {
    std::atomic<bool> isReady = false;  // until then, only the worker thread may use the other fields
    bool isMissing = false;
    bool isMusic = false;  // its samples take ten megabytes a minute
    int count = 0;         // samples of each channel
    SoundData data;        // a long piece keeps no samples; they are made again if needed
    Make makeAgain;
    SoundBuffer buffers[2];  // the sound itself, and one with a single channel, for a place in space

    void Take(SoundData made) {
        data = std::move(made);
        count = data.Count();
    }
    // Lets the samples be made only when they are needed.
    void Postpone(int countToCome, Make make) {
        data.channels = 2;
        count = countToCome;
        makeAgain = std::move(make);
        isReady = true;
    }
    // Frees the samples of a long piece, because OpenAL has a copy.
    void LetGoOfLongPiece(Make make) {
        constexpr float longPiece = 20;  // seconds
        if (!isMusic || !buffers[0].Get() || data.Seconds() < longPiece) return;
        std::vector<std::int16_t>().swap(data.samples);  // swapped, because "= {}" would keep the memory
        makeAgain = std::move(make);
    }
    const SoundData& NeedSamples() {
        if (data.samples.empty() && makeAgain) try {
                data = makeAgain(false);
            } catch (const std::exception& error) {
                LogError("A piece of music can't be played: ", error.what());
                makeAgain = nullptr;
            }
        return data;
    }
};

namespace {

// A thread that makes the samples of sounds, one sound after the other, so that the game needn't wait.
class Workshop {
public:
    ~Workshop() {
        stop_ = true;
        wake_.notify_all();
        if (thread_.joinable()) thread_.join();
    }
    void Add(std::function<void(const std::atomic<bool>& stop)> work) {
        const std::lock_guard lock(mutex_);
        work_.push_back(std::move(work));
        if (!thread_.joinable()) thread_ = std::thread([this] { Run(); });
        wake_.notify_one();
    }

private:
    void Run() {
        std::unique_lock lock(mutex_);
        for (;;) {
            wake_.wait(lock, [&] { return stop_ || !work_.empty(); });
            if (stop_) return;
            const auto work = std::move(work_.front());
            work_.pop_front();
            lock.unlock();
            work(stop_);
            lock.lock();
        }
    }
    std::mutex mutex_;
    std::condition_variable wake_;
    std::deque<std::function<void(const std::atomic<bool>&)>> work_;
    std::atomic<bool> stop_ = false;
    std::thread thread_;
};

Workshop& ForShortSounds() {
    static Workshop workshop;
    return workshop;
}
Workshop& ForMusic() {  // a thread of its own, so that short sounds needn't wait for long music
    static Workshop workshop;
    return workshop;
}

}  // namespace

std::shared_ptr<Sound> Sound::Load(std::string_view path) {
    const auto make = [](const Resources::File& file) {
        auto state = std::make_shared<State>();
        const std::string content(file.content);
        const std::string_view kind = std::string_view(file.path).substr(file.path.rfind('.'));
        Make makeData;
        int musicLength = 0;
        try {
            if (kind == ".sound")
                makeData = [synth = Synth(content)](const auto&) { return synth.Make(); };
            else if (kind == ".notes") {
                Score score = Score::Read(content);
                musicLength = Orchestra::CountSamples(score);
                makeData = [score = std::move(score), content](const auto& stop) {
                    return Orchestra::PlayCached(score, content, stop);
                };
            } else if (kind == ".ogg")
                makeData = [content](const auto&) { return SoundData::FromOgg(content); };
            else
                makeData = [content](const auto&) { return SoundData::FromWav(content); };
        } catch (const std::runtime_error& error) {
            file.Refuse(error.what());
        }
        state->isMusic = kind == ".notes" || kind == ".ogg";
        const auto work = [state, makeData, name = file.path](const std::atomic<bool>& stop) {
            try {
                state->Take(makeData(stop));
                // Give the samples to OpenAL here and not when the sound begins, because this takes time
                // for a long piece.
                if (!stop && state->count) {
                    state->buffers[0].Fill(state->data);
                    state->LetGoOfLongPiece(makeData);
                }
            } catch (const std::exception& error) {
                if (!stop) LogError(name, ": ", error.what());
                state->isMissing = true;
            }
            state->isReady = true;
            state->isReady.notify_all();
        };
        if (musicLength && SoundOutput::IsByGameClock() && !SoundOutput::IsHeard())
            state->Postpone(musicLength, makeData);
        else if (SoundOutput::IsByGameClock())
            work(false);  // so that it is there in the same frame of each run
        else
            (kind == ".notes" ? ForMusic() : ForShortSounds()).Add(work);
        std::shared_ptr<Sound> sound(new Sound(state));
        sound->name = Path(file.path).stem().string();
        return sound;
    };
    const auto standIn = [] {
        auto state = std::make_shared<State>();
        state->isMissing = state->isReady = true;
        return std::shared_ptr<Sound>(new Sound(state));
    };
    return Resources::Get<Sound>(path, {".sound", ".notes", ".ogg", ".wav"}, make, standIn);
}

std::shared_ptr<Sound> Sound::FromSamples(std::string name, SoundData data) {
    auto state = std::make_shared<State>();
    state->Take(std::move(data));
    state->isReady = true;
    std::shared_ptr<Sound> sound(new Sound(state));
    sound->name = std::move(name);
    return sound;
}

Sound::~Sound() = default;

bool Sound::IsReady() const {
    return state_->isReady;
}
bool Sound::IsWorthKeeping() const {
    return !state_->isMusic;
}
bool Sound::IsMissing() const {
    return IsReady() && state_->isMissing;
}
const SoundData& Sound::Data() const {
    static const SoundData none;
    return IsReady() ? state_->NeedSamples() : none;
}
float Sound::Seconds() const {
    return float(SampleCount()) / float(SampleRate());
}
int Sound::SampleRate() const {
    return IsReady() ? state_->data.rate : SoundData::usualRate;
}
int Sound::SampleCount() const {
    return IsReady() ? state_->count : 0;
}

unsigned Sound::GetBuffer(bool oneChannel) {
    if (!SampleCount()) return 0;
    const bool isMixed = oneChannel && state_->data.channels > 1;
    SoundBuffer& buffer = state_->buffers[isMixed];
    if (!buffer.Get()) buffer.Fill(isMixed ? Data().Mono() : Data());
    return buffer.Get();
}

}  // namespace platform
