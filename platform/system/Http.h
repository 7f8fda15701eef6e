// Requests over the network. They run on a thread of their own; the answer appears between two frames.
//     HttpRequest request{.url = "https://example.org/dates"};
//     request.form = {{"platform", "PC"}};                       // makes it a POST
//     std::shared_ptr<HttpAnswer> answer = Http::Send(request);
//     co_await Until([answer] { return answer->isDone; });
//     if (answer->IsGood()) Use(answer->body);                   // a picture: Picture::Decode(answer->body)
#pragma once
#include <functional>
#include <memory>
#include <string>
#include <utility>
#include <vector>

namespace platform {

struct HttpFile {
    std::string field, fileName, content;  // without a fileName it is a plain field between the files
    std::string type = "application/octet-stream";
};

struct HttpRequest {
    using Fields = std::vector<std::pair<std::string, std::string>>;
    std::string url;  // http or https
    Fields query;     // is encoded and added to the address
    Fields headers;
    Fields form;  // with a form or files it is a POST
    std::vector<HttpFile> files;
    bool isMultipart = false;  // also without files
    std::string body;          // a POST of this text instead of a form
    float timeLimit = 30;      // seconds for the whole of it
    // In bytes. Only pictures need more.
    std::size_t sizeLimit = 64 << 10;
};

struct HttpAnswer {
    bool isDone = false;
    int status = 0;     // 200, 404 …; 0 if no answer came
    std::string error;  // one sentence; empty if an answer came, whatever its status
    std::string body, type;
    bool IsGood() const { return isDone && error.empty() && status >= 200 && status < 300; }
};

namespace Http {

// `done` is called on the main thread, after isDone was set.
std::shared_ptr<HttpAnswer> Send(HttpRequest request, std::function<void(const HttpAnswer&)> done = {});

std::string Encode(std::string_view text);  // for a part of an address

void Update();  // called by the main loop: hands out what has arrived
void Stop();    // called at the end: gives up what is still on its way

}  // namespace Http
}  // namespace platform
