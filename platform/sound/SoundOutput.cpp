#include "platform/sound/SoundOutput.h"

#include "platform/core/Unbuilt.h"

namespace platform::SoundOutput {
void Open(bool) {
    UNBUILT;
}
void Update(float) {}
void Close() {}
}  // namespace platform::SoundOutput
