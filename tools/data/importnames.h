// Writes the words from which names of songs are made as statements for a database. The setting NAMES_FILE
// says where to; else it is a file in the data folder of this run.
#pragma once
#include <string>
#include <vector>

#include "platform/scene/Component.h"

class importnames : public platform::Component {
public:
    void genWordInserts(const std::vector<std::string>& names, int pos, int genre, int group);
    void generateInserts(int genre);  // by the number that songs have; classic stands for all

    void Start() override;

private:
    std::string sb;
};
