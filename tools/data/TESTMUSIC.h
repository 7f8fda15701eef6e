// Buttons to look into the catalogues of songs and ingredients, and to let days pass in them. Each is named
// as the operation that it calls.
#pragma once
#include <string_view>

#include "platform/core/Ref.h"
#include "platform/scene/Component.h"

namespace platform {
class Label;
}

class TESTMUSIC : public platform::Component {
public:
    void onClickGENERALQUERY();
    void onClickGetActiveSongs();  // the ingredients
    void setText(std::string_view text);
    void onClickGetActiveSongsAndCompanies();
    void onClickGetCompanies();
    void onClickGenerateDefaultSongs();
    void onClickGenerateLaunchSongs();
    void onClickNext();
    void onClick25Next();
    void onClickUpdateRadio();
    void onClickUpdateSongs();
    void onClickTESTQUERY() {}

    int day = 0;

    // ---- Set by its template.
    platform::Ref<platform::Label> outputText, dayText;

    void Awake() override;

private:
    void PassDays(int days);
};
