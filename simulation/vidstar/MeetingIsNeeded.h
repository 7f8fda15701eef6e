// A friendship grows only so far by chatting.
#pragma once

namespace DAO {
struct Friend_data;
}

void TellThatMeetingIsNeeded(const DAO::Friend_data& friendRow);
