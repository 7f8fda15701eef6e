/*
 * Puts a file, a log and a fresh picture of the screen into one HTTP form and sends it when the
 * button is clicked. UploadLevel gathers the parts through Attach and gives up at the first that
 * cannot be read, so no incomplete form is sent. Problems appear on the screen, while success is
 * just logged.
 */
#include "tools/prototypes/LevelUploader.h"

#include "platform/core/Files.h"
#include "platform/core/Log.h"
#include "platform/render/Screen.h"
#include "platform/scene/ComponentType.h"
#include "platform/system/Http.h"
#include "platform/system/Settings.h"
#include "platform/system/System.h"
#include "platform/ui/widgets/Button.h"
#include "services/online/ServerAddresses.h"
#include "tools/debug/OnScreenLog.h"

using namespace platform;

COMPONENT(LevelUploader, send)

void LevelUploader::Awake() {
    Listen(send->clicked, [this] { StartUpload(); });
}
void LevelUploader::StartUpload() {
    StartRoutine(UploadLevel());
}

// Appends a file to the request and returns whether it could be read. On failure it has already
// told the user why and left the request unchanged, so the caller can simply stop.
static bool Attach(HttpRequest& request, const std::string& field, const Path& file) {
    const auto content = Files::Read(file);
    if (!content) {
        OnScreenLog::Add(file.empty() ? "The setting for \"" + field + "\" names no file."
                                      : Files::Problem());
        return false;
    }
    request.form.emplace_back(field, "file");
    request.files.push_back({field, file.string(), *content, "application/vsg"});
    return true;
}

Routine LevelUploader::UploadLevel() {
    HttpRequest request;
    request.url = ServerAddresses::Page("levelupload.php");
    // Checked first, so that without an address no file is read and no picture taken.
    if (request.url.empty()) {
        OnScreenLog::Add("Nothing is sent: the setting SERVER_ADDRESS is empty.");
        co_return;
    }
    // This replaces the whole form, so it has to come before Attach, which appends to it.
    request.form = {{"action", "level upload"},
                    {"user", Settings::GetText("UPLOAD_USER")},
                    {"email", Settings::GetText("UPLOAD_EMAIL")},
                    {"version", "0.8.2f2"},
                    {"game", System::ProductName()}};
    LogInfo("form created ");
    if (!Attach(request, "file", Settings::GetText("UPLOAD_FILE")) ||
        !Attach(request, "logs", Settings::GetText("UPLOAD_LOG")))
        co_return;
    const platform::Path picture = Files::Cache() / "temp_screen.png";
    Screen::SaveShot(picture);
    // Gives the picture a frame to be written before it is read back.
    co_await NextFrame();
    if (!Attach(request, "screen", picture)) co_return;
    LogInfo("binary data added ");
    // The request is moved away here and must not be used below.
    const std::shared_ptr<HttpAnswer> answer = Http::Send(std::move(request));
    LogInfo("www created");
    // Waits without blocking the game; the lambda holds its own share of the answer.
    co_await Until([answer] { return answer->isDone; });
    LogInfo("after yield w");
    if (answer->IsGood())
        LogInfo("upload ok ", answer->body);
    else
        OnScreenLog::Add("error " + (answer->error.empty() ? "the server refused it" : answer->error));
}
