// A label that shows the text of a key in the player's language.
//     <TextNorvex style="Heading" key_label="_menu_new_game" format="UpperCaseFirst"/>
#pragma once
#include <string>

#include "platform/ui/widgets/Label.h"
#include "services/texts/TextFormat.h"

class TextNorvex : public platform::Label {
public:
    TextNorvex() { shrinks = true; }

    using TextFormat = ::TextFormat;
    bool parsed = false;
    TextFormat format = TextFormat::Normal;
    bool localizeText = true;
    std::string prefix, sufix;
    std::string key, value;  // the one label that the text may hold
    std::string key_label;   // the key of the text

    void ReplaceLiteral();
    void Awake() override;
};
