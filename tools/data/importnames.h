// Writes the words from which names of songs are made, as rows for their table.
#pragma once
#include <string>
#include <vector>

#include "platform/scene/Component.h"

class importnames : public platform::Component {
public:
    void genWordInserts(const std::vector<std::string>& names, int pos, int genre, int group);
    void generateInserts(int genre);

    void Start() override;
};
