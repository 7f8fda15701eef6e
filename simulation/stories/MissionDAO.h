#pragma once

class MissionDAO {
public:
    static void Reset();  // another game begins
};
