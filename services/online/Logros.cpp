#include "services/online/Logros.h"

#include "platform/core/Unbuilt.h"

void Logros::Init() {
    UNBUILT;
}
void Logros::Unlock(LogroID lID) {
    UNBUILT;
}
const std::map<Logros::LogroID, std::string>& Logros::LogrosKeys() {
    UNBUILT;
    static std::map<Logros::LogroID, std::string> none;
    return none;
}
