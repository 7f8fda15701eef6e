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

struct Sound::State {
    std::atomic<bool> isReady = false;  // `data` is the worker's until then
    bool isMissing = false;
    SoundData data;
    SoundBuffer buffers[2];  // as it is, and with one channel, to be placed in space
};

namespace {

// Makes samples one after the other, away from the game's thread.
class Workshop {
public:
    using Make = std::function<SoundData(const std::atomic<bool>& stop)>;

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
Workshop& ForMusic() {  // a click doesn't wait for a symphony
    static Workshop workshop;
    return workshop;
}

}  // namespace

std::shared_ptr<Sound> Sound::Load(std::string_view path) {
    const auto make = [](const Resources::File& file) {
        auto state = std::make_shared<State>();
        const std::string content(file.content);
        const std::string_view kind = std::string_view(file.path).substr(file.path.rfind('.'));
        Workshop::Make makeData;
        try {
            if (kind == ".sound")
                makeData = [synth = Synth(content)](const auto&) { return synth.Make(); };
            else if (kind == ".notes")
                makeData = [score = Score::Read(content), content](const auto& stop) {
                    return Orchestra::PlayCached(score, content, stop);
                };
            else if (kind == ".ogg")
                makeData = [content](const auto&) { return SoundData::FromOgg(content); };
            else
                makeData = [content](const auto&) { return SoundData::FromWav(content); };
        } catch (const std::runtime_error& error) {
            file.Refuse(error.what());
        }
        const auto work = [state, makeData, name = file.path](const std::atomic<bool>& stop) {
            try {
                state->data = makeData(stop);
                // A long piece takes OpenAL a tenth of a second, which no frame has to spare.
                if (!stop && !state->data.samples.empty()) state->buffers[0].Fill(state->data);
            } catch (const std::exception& error) {
                if (!stop) LogError(name, ": ", error.what());
                state->isMissing = true;
            }
            state->isReady = true;
            state->isReady.notify_all();
        };
        if (SoundOutput::IsByGameClock())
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
    state->data = std::move(data);
    state->isReady = true;
    std::shared_ptr<Sound> sound(new Sound(state));
    sound->name = std::move(name);
    return sound;
}

Sound::~Sound() = default;

bool Sound::IsReady() const {
    return state_->isReady;
}
bool Sound::IsMissing() const {
    return IsReady() && state_->isMissing;
}
const SoundData& Sound::Data() const {
    static const SoundData none;
    return IsReady() ? state_->data : none;
}
float Sound::Seconds() const {
    return Data().Seconds();
}
int Sound::SampleRate() const {
    return Data().rate;
}
int Sound::SampleCount() const {
    return Data().Count();
}

unsigned Sound::GetBuffer(bool oneChannel) {
    if (Data().samples.empty()) return 0;
    const bool isMixed = oneChannel && Data().channels > 1;
    SoundBuffer& buffer = state_->buffers[isMixed];
    if (!buffer.Get()) buffer.Fill(isMixed ? Data().Mono() : Data());
    return buffer.Get();
}

}  // namespace platform
