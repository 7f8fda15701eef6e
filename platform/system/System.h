// The machine and the program itself.
#pragma once
#include <cstdint>
#include <string>
#include <string_view>

#include "platform/core/Event.h"

namespace platform::System {

// ---- The program.
const std::string& ProductName();
const std::string& CompanyName();
const std::string& Version();
void SetProgram(std::string product, std::string company, std::string version);
void Quit();  // at the end of this frame, after every component heard OnQuit
bool IsQuitting();
// The window is closed, or the computer wants the program to end. Who has something to keep does so now, and
// sets `stays` if that needs the player.
Event<bool&>& Closing();
void Close();  // quits unless somebody stays

// ---- The machine.
std::string Language();  // of the system, two letters: "en", "es"; "tw" is traditional Chinese
void SetLanguage(const std::string& code);  // as if the system spoke this language: "en", "de", "pt-br"
std::string OperatingSystem();              // "Debian GNU/Linux 12 (bookworm)"
std::string Processor();
int MemoryInMegabytes();
std::string DeviceName();
double SecondsSlept();  // by the computer, since it was started

// Opens an http or https address in the player's browser; anything else is refused and logged.
bool OpenLink(std::string_view address);

std::string Clipboard();
void SetClipboard(std::string_view text);

}  // namespace platform::System
