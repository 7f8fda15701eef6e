#include "tools/data/importnames.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(importnames)

void importnames::genWordInserts(const std::vector<std::string>& names, int pos, int genre, int group) {
    UNBUILT;
}
void importnames::generateInserts(int genre) {
    UNBUILT;
}
void importnames::Start() {
    UNBUILT;
}
