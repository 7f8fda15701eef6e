#include "world/effects/FacialParser.h"

#include "platform/core/Files.h"
#include "platform/core/Log.h"
#include "platform/core/Text.h"
#include "platform/scene/ComponentType.h"

using namespace platform;

COMPONENT(FacialParser, AnimList)

void FacialParser::Awake() {
    outputAnimationNames = outputFacialNames = "";
    for (const std::string& controller : AnimList) {
        const std::string text = Files::Read(Files::Assets() / (controller + ".controller")).value_or("");
        std::string_view state;
        for (const std::string_view line : Split(text, '\n')) {
            const auto words = Words(line);  // "state NAME", "event TIME FUNCTION FACE"
            if (words.size() >= 2 && words[0] == "state") state = words[1];
            if (words.size() < 4 || words[0] != "event" || words[2].find("PlayFaceAnimation") == line.npos)
                continue;
            outputAnimationNames += Join(state, "\n");
            outputFacialNames += Join(words[3], "\n");
        }
    }
    LogInfo(outputAnimationNames);
    LogInfo(outputFacialNames);
}
