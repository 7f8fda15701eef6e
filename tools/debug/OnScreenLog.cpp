#include "tools/debug/OnScreenLog.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(OnScreenLog)

int OnScreenLog::msgCount = 0;
int OnScreenLog::maxLines = 16;
int OnScreenLog::fontSize = 24;
std::deque<std::string> OnScreenLog::log;

void OnScreenLog::Add(std::string_view msg) {
    UNBUILT;
}
void OnScreenLog::Update() {
    UNBUILT;
}
