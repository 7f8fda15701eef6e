/*
 * Carries out HTTP requests with curl on one worker thread and hands the answers to the main
 * thread. Send puts a job into `underway` and `sent`; Work prepares it, runs it and moves it to
 * `arrived`; Update then fills the caller's answer and calls `done`. The mutex guards only `sent`
 * and `arrived`. Send, Update and Stop use `worker` and `underway` without a lock, so they all
 * belong on the main thread.
 */
#include "platform/system/Http.h"

#include <curl/curl.h>

#include <atomic>
#include <mutex>
#include <thread>

#include "platform/core/Log.h"
#include "platform/system/System.h"

namespace platform {
namespace {

// A request on its way. Until the answer has arrived, only the worker's thread may use it, except for the
// last two fields.
struct Job {
    HttpRequest request;
    HttpAnswer result;
    std::string address, form;  // curl reads them while it runs
    char problem[CURL_ERROR_SIZE] = "";
    CURL* curl = nullptr;
    curl_slist* headers = nullptr;
    curl_mime* mime = nullptr;

    // These two are used by the main thread alone.
    std::shared_ptr<HttpAnswer> answer;
    std::function<void(const HttpAnswer&)> done;

    // The curl handle goes first, because it still refers to the form parts and headers. A job
    // that was never prepared holds nulls here, which these functions accept.
    ~Job() {
        curl_easy_cleanup(curl);
        curl_mime_free(mime);
        curl_slist_free_all(headers);
    }
};
using JobPointer = std::shared_ptr<Job>;

struct Worker {
    CURLM* transfers = curl_multi_init();
    std::mutex mutex;
    std::vector<JobPointer> sent, arrived;  // guarded by the mutex
    std::atomic<bool> shouldStop = false;
    std::thread thread;

    // The flag must be set before the wake-up, or the worker could fall asleep again for up to a
    // second. The transfers are freed only after the thread has ended, because it uses them until
    // then.
    ~Worker() {
        shouldStop = true;
        curl_multi_wakeup(transfers);
        if (thread.joinable()) thread.join();
        curl_multi_cleanup(transfers);
    }
};
std::unique_ptr<Worker> worker;
// Holds on to each job until Update or Stop lets go of it, so `done` and what it captured are
// destroyed on the main thread, not by the worker.
std::vector<JobPointer> underway;  // the main thread's list

bool IsPlain(unsigned char c) {  // true if the character needs no encoding in an address
    // Setting bit 32 turns 'A' to 'Z' into small letters, so one range check serves both.
    const unsigned char letter = c | 32;
    return (letter >= 'a' && letter <= 'z') || (c >= '0' && c <= '9') ||
           std::string_view("-_.~").find(char(c)) != std::string_view::npos;
}

// curl always passes 1 as the second argument, so the third is the number of bytes. A body of
// exactly sizeLimit is still accepted. The 0 returned for a larger one reaches Finish as
// CURLE_WRITE_ERROR.
std::size_t Receive(char* data, std::size_t, std::size_t size, void* user) {
    Job& job = *static_cast<Job*>(user);
    // If the answer is too large, return 0, which ends the transfer.
    if (job.result.body.size() + size > job.request.sizeLimit) return 0;
    job.result.body.append(data, size);
    return size;
}

// The fields a = "1 2" and b = "&" give "a=1%202&b=%26".
std::string Joined(const HttpRequest::Fields& fields) {
    std::string text;
    for (const auto& [name, value] : fields)
        text += Join(text.empty() ? "" : "&", Http::Encode(name), "=", Http::Encode(value));
    return text;
}

// An address that already has a query is continued: "list?page=2" with sort = up becomes
// "list?page=2&sort=up".
std::string Address(const HttpRequest& request) {
    if (request.query.empty()) return request.url;
    return Join(request.url, request.url.find('?') == std::string::npos ? "?" : "&", Joined(request.query));
}

// Makes the multipart form: first the plain fields, then the files. curl copies names and contents
// into the parts, but the parts themselves must last until the transfer is over, so the job owns
// them.
void AddParts(Job& job) {
    const auto add = [&](const std::string& field, const std::string& content) {
        curl_mimepart* part = curl_mime_addpart(job.mime);
        curl_mime_name(part, field.c_str());
        curl_mime_data(part, content.data(), content.size());
        return part;
    };
    job.mime = curl_mime_init(job.curl);
    for (const auto& [name, value] : job.request.form) add(name, value);
    for (const HttpFile& file : job.request.files) {
        curl_mimepart* part = add(file.field, file.content);
        if (file.fileName.empty()) continue;
        curl_mime_filename(part, file.fileName.c_str());
        curl_mime_type(part, file.type.c_str());
    }
    curl_easy_setopt(job.curl, CURLOPT_MIMEPOST, job.mime);
}

// Runs on the worker's thread. A time limit of 0 or less becomes 1 millisecond, because curl takes
// 0 as no limit at all.
void Prepare(Job& job) {
    const HttpRequest& request = job.request;
    job.address = Address(request);
    job.form = request.body.empty() ? Joined(request.form) : request.body;
    job.curl = curl_easy_init();
    // curl_easy_setopt takes variable arguments and can't convert them. Numbers must therefore
    // arrive as exactly long or curl_off_t, hence the casts and the L endings below.
    const auto set = [&](CURLoption option, auto value) { curl_easy_setopt(job.curl, option, value); };
    set(CURLOPT_PRIVATE, &job);
    set(CURLOPT_URL, job.address.c_str());
    set(CURLOPT_PROTOCOLS_STR, "http,https");
    // Don't follow redirections if the request holds files, so that no other server gets the player's files.
    set(CURLOPT_FOLLOWLOCATION, long(request.files.empty()));
    set(CURLOPT_MAXREDIRS, 5L);
    set(CURLOPT_TIMEOUT_MS, long(std::max(request.timeLimit, .001f) * 1000));
    set(CURLOPT_NOSIGNAL, 1L);
    set(CURLOPT_QUICK_EXIT, 1L);  // so that the game can end without waiting for a silent name server
    set(CURLOPT_ACCEPT_ENCODING, "");
    set(CURLOPT_USERAGENT, Join(Replace(System::ProductName(), " ", ""), "/", System::Version()).c_str());
    set(CURLOPT_ERRORBUFFER, job.problem);
    set(CURLOPT_WRITEFUNCTION, &Receive);
    set(CURLOPT_WRITEDATA, &job);
    for (const auto& [name, value] : request.headers)
        job.headers = curl_slist_append(job.headers, Join(name, ": ", value).c_str());
    set(CURLOPT_HTTPHEADER, job.headers);
    // Files or isMultipart lead to a multipart POST, which takes request.form and not the body.
    // Otherwise a body or form makes a plain POST, and with neither it stays a GET.
    if (request.isMultipart || !request.files.empty()) {
        AddParts(job);
    } else if (!job.form.empty()) {
        set(CURLOPT_POSTFIELDSIZE_LARGE, curl_off_t(job.form.size()));
        set(CURLOPT_POSTFIELDS, job.form.data());
    }
}

// A 404 also counts as CURLE_OK here, because the server did answer. If the transfer failed, the
// status stays 0 and the part of the body that came is dropped.
void Finish(Job& job, CURLcode code) {
    HttpAnswer& result = job.result;
    if (code == CURLE_OK) {
        long status = 0;
        const char* type = nullptr;
        curl_easy_getinfo(job.curl, CURLINFO_RESPONSE_CODE, &status);
        curl_easy_getinfo(job.curl, CURLINFO_CONTENT_TYPE, &type);
        result.status = int(status);
        result.type = type ? type : "";
        return;
    }
    result.body.clear();
    result.error = code == CURLE_WRITE_ERROR ? "The answer is larger than allowed"
                   : *job.problem            ? job.problem
                                             : curl_easy_strerror(code);
}

void Work(Worker& all) {
    std::vector<JobPointer> running;
    while (!all.shouldStop) {
        {
            const std::lock_guard lock(all.mutex);
            for (const JobPointer& job : all.sent) {
                Prepare(*job);
                curl_multi_add_handle(all.transfers, job->curl);
                running.push_back(job);
            }
            all.sent.clear();
        }
        int count = 0;
        curl_multi_perform(all.transfers, &count);
        while (const CURLMsg* message = curl_multi_info_read(all.transfers, &count)) {
            const auto job =
                std::ranges::find(running, message->easy_handle, [](const auto& one) { return one->curl; });
            // The result is read before the handle is removed, because the message may be gone
            // after that.
            Finish(**job, message->data.result);
            curl_multi_remove_handle(all.transfers, (*job)->curl);
            const std::lock_guard lock(all.mutex);
            all.arrived.push_back(std::move(*job));
            running.erase(job);
        }
        // Sleeps until the network stirs, a second has passed or curl_multi_wakeup is called. A
        // wake-up that comes just before the sleep isn't lost, so new jobs start at once.
        curl_multi_poll(all.transfers, nullptr, 0, 1000, nullptr);
    }
    // Handles must leave the transfers before either is freed.
    for (const JobPointer& job : running) curl_multi_remove_handle(all.transfers, job->curl);
}

}  // namespace

std::shared_ptr<HttpAnswer> Http::Send(HttpRequest request, std::function<void(const HttpAnswer&)> done) {
    if (!worker) {
        curl_global_init(CURL_GLOBAL_DEFAULT);
        worker = std::make_unique<Worker>();
        worker->thread = std::thread([all = worker.get()] { Work(*all); });
    }
    const auto job = std::make_shared<Job>();
    job->request = std::move(request);
    // The caller gets an object apart from job->result, so it can look at isDone in any frame
    // without a lock while the worker fills the other.
    job->answer = std::make_shared<HttpAnswer>();
    job->done = std::move(done);
    underway.push_back(job);
    {
        const std::lock_guard lock(worker->mutex);
        worker->sent.push_back(job);
    }
    curl_multi_wakeup(worker->transfers);
    return job->answer;
}

void Http::Update() {
    // A job underway also means that there is a worker, because Stop clears both.
    if (underway.empty()) return;
    std::vector<JobPointer> arrived;
    {
        // Only the swap happens under the lock, so `done` may itself call Send.
        const std::lock_guard lock(worker->mutex);
        arrived.swap(worker->arrived);
    }
    for (const JobPointer& job : arrived) {
        std::erase(underway, job);
        *job->answer = std::move(job->result);
        // Set after the move, which would overwrite it with the worker's false.
        job->answer->isDone = true;
        if (job->done)
            Guarded([&] { job->done(*job->answer); }, [&] { return "the answer from " + job->request.url; });
    }
}

// The worker must have ended before the list lets its jobs go. Answers given up here never become
// done, and their `done` isn't called.
void Http::Stop() {
    worker.reset();
    underway.clear();
}

std::string Http::Encode(std::string_view text) {
    std::string encoded;
    for (const unsigned char c : text) {
        if (IsPlain(c))
            encoded += char(c);
        else
            encoded += Join('%', "0123456789ABCDEF"[c >> 4], "0123456789ABCDEF"[c & 15]);
    }
    return encoded;
}

}  // namespace platform
