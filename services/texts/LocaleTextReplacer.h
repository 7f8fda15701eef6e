// Beside a plain label, button or tab: takes what is written there as a key, and shows its text.
//     <Button name="save" text="pause_save"><LocaleTextReplacer/></Button>
#pragma once
#include <string>

#include "platform/scene/Component.h"
#include "services/texts/TextFormat.h"

class LocaleTextReplacer : public platform::Component {
public:
    using TextFormat = ::TextFormat;
    bool parsed = false;
    TextFormat format = TextFormat::Normal;
    std::string prefix, sufix, key, value;
    int truncate = 0;  // letters; 0: any number

    void ReplaceLiteral();
    void Start() override;

private:
    std::string written_;  // the key, for another language
};
