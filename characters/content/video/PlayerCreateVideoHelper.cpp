#include "characters/content/video/PlayerCreateVideoHelper.h"

#include "platform/core/Unbuilt.h"

bool PlayerCreateVideoHelper::GoAngry(PlayerStateManager&) {
    return UNBUILT;
}
bool PlayerCreateVideoHelper::GoThink(PlayerStateManager&) {
    return UNBUILT;
}
bool PlayerCreateVideoHelper::GoCommnet(PlayerStateManager&) {
    return UNBUILT;
}
bool PlayerCreateVideoHelper::GoEdit(PlayerStateManager&) {
    return UNBUILT;
}
bool PlayerCreateVideoHelper::GoRecord(PlayerStateManager&) {
    return UNBUILT;
}
bool PlayerCreateVideoHelper::GoRecordGaming(PlayerStateManager&, bool) {
    return UNBUILT;
}
bool PlayerCreateVideoHelper::GoRecordMusic(PlayerStateManager&, bool) {
    return UNBUILT;
}
bool PlayerCreateVideoHelper::GoRecordCocina(PlayerStateManager&, bool) {
    return UNBUILT;
}
bool PlayerCreateVideoHelper::GoRecordModa(PlayerStateManager&, bool) {
    return UNBUILT;
}
