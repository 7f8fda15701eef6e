// Why something can't be done now; none, if nothing speaks against it.
//     Option("OA_Study", study).Unless(player.WhyNot(order))
// Its words are texts (assets/texts/refusals.tsv): KEY_title stands on the grey option. Where it may come as
// a surprise, there is KEY_des as well, and a popup says both.
#pragma once
#include <string>
#include <string_view>

struct Refusal {
    std::string_view key = {};
    std::string about = {};  // [about] in the texts: a name, or what it costs

    explicit operator bool() const { return !key.empty(); }
    std::string Title() const;
    std::string Text() const;  // none: it needs no popup
};

Refusal RefuseIf(bool isRefused, std::string_view key, std::string about = {});
