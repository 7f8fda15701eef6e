#include "tools/data/TESTMUSIC.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/ui/widgets/Label.h"

COMPONENT(TESTMUSIC, outputText, dayText)

void TESTMUSIC::onClickGENERALQUERY() {
    UNBUILT;
}
void TESTMUSIC::onClickGetActiveSongs() {
    UNBUILT;
}
void TESTMUSIC::setText(std::string_view text) {
    UNBUILT;
}
void TESTMUSIC::onClickGetActiveSongsAndCompanies() {
    UNBUILT;
}
void TESTMUSIC::onClickGetCompanies() {
    UNBUILT;
}
void TESTMUSIC::onClickGenerateDefaultSongs() {
    UNBUILT;
}
void TESTMUSIC::onClickGenerateLaunchSongs() {
    UNBUILT;
}
void TESTMUSIC::onClickNext() {
    UNBUILT;
}
void TESTMUSIC::onClick25Next() {
    UNBUILT;
}
void TESTMUSIC::onClickUpdateRadio() {
    UNBUILT;
}
void TESTMUSIC::onClickUpdateSongs() {
    UNBUILT;
}
void TESTMUSIC::Start() {
    UNBUILT;
}
