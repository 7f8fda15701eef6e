#include "services/utilities/Utils.h"

#include "platform/core/Files.h"
#include "platform/input/Pointer.h"
#include "platform/render/Screen.h"
#include "platform/system/Coding.h"

using namespace platform;

// ---- Files and the screen

std::string Utils::Md5Sum(std::string_view strToEncrypt) {
    return Md5(strToEncrypt);
}

void Utils::DeleteDirectory(const std::filesystem::path& target_dir) {
    if (Files::Exists(target_dir)) Files::Remove(target_dir);
}

EAspectRatio Utils::CheckAspectRatio() {
    const ivec2 size = Screen::Size();
    const float ratio = size.y > 0 ? float(size.x) / float(size.y) : 0;
    if (ratio > 1.2833334f && ratio < 1.3833333f) return EAspectRatio::AR_4_3;
    if (ratio > 1.55f && ratio < 1.65f) return EAspectRatio::AR_16_10;
    return EAspectRatio::AR_16_9;
}

void Utils::ItemClick(SceneObject* go) {
    if (go) Pointer::Click(*go);
}
