#include "platform/sound/SoundOutput.h"

#define AL_ALEXT_PROTOTYPES
#include <AL/alc.h>
#include <AL/alext.h>
#include <fcntl.h>
#include <unistd.h>

#include <atomic>
#include <cstdlib>
#include <shared_mutex>

#include "platform/core/Files.h"
#include "platform/core/Log.h"
#include "platform/render/Camera.h"
#include "platform/scene/SceneObject.h"
#include "platform/sound/SoundData.h"
#include "platform/sound/SoundSource.h"
#include "platform/sound/SoundVoice.h"

namespace platform::SoundOutput {
namespace {

constexpr int rate = SoundData::usualRate;

ALCdevice* device = nullptr;
ALCcontext* context = nullptr;
bool isHeld = false;
bool isByGameClock = false;  // true: each frame of the game asks for its samples, instead of a sound card
SoundData heard;
double restOfSample = 0;
// This number changes with each `Open` and each search for a lost sound card, so that a `SoundBuffer` notices
// that its card is gone. It is 0 before `Open` and after `Close`, and atomic, because other threads read it.
std::atomic<int> opening = 0;
std::atomic<bool> isHeard = false;
int openings = 0;
float untilLook = 0;        // seconds until the next search for a lost sound card; 0: no search
std::shared_mutex isInUse;  // locked by threads that give sounds to OpenAL
std::vector<std::shared_ptr<SoundVoice>> voices;
struct Leaving {
    unsigned source;
    std::shared_ptr<Sound> sound;  // kept, because OpenAL reads it until the end
    float seconds;                 // until the sound has faded out
};
std::vector<Leaving> leaving;
Ears ears;

// While this exists, nothing is written to stderr, because drivers that find no sound card
// write many lines there.
struct Hush {
    const int errors = dup(STDERR_FILENO);
    Hush() {
        const int nothing = open("/dev/null", O_WRONLY | O_CLOEXEC);
        dup2(nothing, STDERR_FILENO);
        close(nothing);
    }
    ~Hush() {
        dup2(errors, STDERR_FILENO);
        close(errors);
    }
};

bool OpenCard() {
    const Hush hush;
    setenv("ALSOFT_CONF", (Files::Assets() / "sounds/openal.conf").c_str(), 0);  // OpenAL reads it only once
    device = alcOpenDevice(nullptr);
    if (!device) return false;
    const ALCint wishes[] = {ALC_FREQUENCY, rate, ALC_OUTPUT_LIMITER_SOFT, ALC_TRUE, 0};
    context = alcCreateContext(device, wishes);
    return context != nullptr;
}

bool OpenKept() {
    device = alcLoopbackOpenDeviceSOFT(nullptr);
    if (!device) return false;
    const ALCint form[] = {ALC_FORMAT_CHANNELS_SOFT, ALC_STEREO_SOFT, ALC_FORMAT_TYPE_SOFT,
                           ALC_SHORT_SOFT,           ALC_FREQUENCY,   rate,
                           ALC_OUTPUT_LIMITER_SOFT,  ALC_TRUE,        0};
    context = alcCreateContext(device, form);
    return context != nullptr;
}

void CloseDevice() {
    const std::unique_lock lock(isInUse);
    isHeard = isHeld = false;
    alcMakeContextCurrent(nullptr);
    if (context) alcDestroyContext(std::exchange(context, nullptr));
    if (device) alcCloseDevice(std::exchange(device, nullptr));
}

bool OpenDevice(bool isKept) {
    if (!(isKept ? OpenKept() : OpenCard())) {
        CloseDevice();
        return false;
    }
    alcMakeContextCurrent(context);
    constexpr float headroom = .7f;  // below 1, because effects are added to the music
    alListenerf(AL_GAIN, headroom);
    isHeard = true;
    return true;
}

void LookForCard(float seconds) {
    constexpr float pause = 2;
    if (untilLook <= 0 || (untilLook -= seconds) > 0) return;
    opening = ++openings;
    if (!OpenDevice(isByGameClock)) untilLook = pause;
}

void PlayFor(float seconds) {
    restOfSample += double(seconds) * rate;
    const int count = int(restOfSample);
    restOfSample -= count;
    if (count <= 0) return;
    const std::size_t before = heard.samples.size();
    heard.samples.resize(before + std::size_t(count * heard.channels));
    alcRenderSamplesSOFT(device, heard.samples.data() + before, count);
}

void PlaceEars() {
    const SceneObject* at = nullptr;
    if (const SoundListener* listener = SoundListener::Current())
        at = &listener->GetObject();
    else if (const Camera* camera = Camera::Main())
        at = &camera->GetObject();
    if (at) ears = {at->GetPosition(), at->GetTurn()};
}

}  // namespace

void Open(bool byGameClock, bool keep) {
    opening = ++openings;
    heard = {{}, 2, rate};
    const bool isSilent = byGameClock && !keep;
    if (!isSilent && !OpenDevice(byGameClock))
        LogWarning(keep ? "OpenAL doesn't start; nothing is heard."
                        : "There is no sound card that can be used; the game is silent.");
    isByGameClock = byGameClock || !isHeard;
}

void LoseCard() {
    for (const auto& voice : voices) voice->LoseCard();
    leaving.clear();  // their sources are deleted together with the device
    CloseDevice();
    untilLook = .1f;
}

void Update(float seconds) {
    if (!opening) return;
    if (isHeard && !IsConnected()) {
        LogWarning("The sound card is gone; the game is silent until there is one again.");
        LoseCard();
    }
    LookForCard(seconds);
    PlaceEars();
    for (std::size_t i = 0; i < voices.size(); ++i) voices[i]->Update(seconds);
    std::erase_if(voices, [](const auto& voice) { return voice->HasEnded(); });
    std::erase_if(leaving, [seconds](Leaving& one) {
        if ((one.seconds -= seconds) > 0) return false;
        alDeleteSources(1, &one.source);
        return true;
    });
    if (isHeard && isByGameClock) PlayFor(seconds);
}

// If OpenAL can't pause its sound card, all sounds go on.
void Hold(bool held) {
    if (isByGameClock || !isHeard || std::exchange(isHeld, held) == held) return;
    if (!alcIsExtensionPresent(device, "ALC_SOFT_pause_device")) return;
    held ? alcDevicePauseSOFT(device) : alcDeviceResumeSOFT(device);
}

void Close() {
    if (!opening) return;
    for (const auto& voice : voices) voice->Stop();
    voices.clear();
    leaving.clear();
    opening = 0;
    untilLook = 0;
    CloseDevice();
}

bool IsConnected() {
    ALCint isConnected = ALC_TRUE;
    alcGetIntegerv(device, ALC_CONNECTED, 1, &isConnected);
    return isConnected;
}
std::shared_lock<std::shared_mutex> KeepOpen() {
    return std::shared_lock(isInUse);
}

SoundData TakeHeard() {
    return std::exchange(heard, {{}, heard.channels, heard.rate});
}

bool IsByGameClock() {
    return isByGameClock;
}
bool IsHeard() {
    return isHeard;
}
int Opening() {
    return opening;
}
int Rate() {
    return rate;
}
const Ears& GetEars() {
    return ears;
}
void Add(std::shared_ptr<SoundVoice> voice) {
    voices.push_back(std::move(voice));
}

void LetGo(unsigned source, std::shared_ptr<Sound> sound) {
    alSourcef(source, AL_GAIN, 0);
    leaving.push_back({source, std::move(sound), fade});
}

}  // namespace platform::SoundOutput
