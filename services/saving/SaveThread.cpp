/*
 * Runs save jobs one at a time on a single worker thread and brings their results back to
 * whichever thread calls Update(). Add() queues a job, Run() takes it out, works without the lock
 * and puts it among the finished, and Update() collects those and calls their callbacks. One mutex
 * guards both queues and both flags, and one condition variable wakes the worker as well as
 * whoever waits in Finish().
 */
#include "services/saving/SaveThread.h"

#include <algorithm>
#include <condition_variable>
#include <deque>
#include <mutex>
#include <thread>
#include <vector>

#include "platform/core/Log.h"

namespace SaveThread {
namespace {

struct Job {
    std::string slot;
    std::function<bool()> work;
    std::vector<std::function<void(bool)>> done;
    bool isGood = false;
};

class Worker {
public:
    // Run() looks for waiting jobs before it heeds isEnding_, so join() returns only after the
    // queue is worked off.
    ~Worker() {
        {
            const std::lock_guard lock(mutex_);
            isEnding_ = true;
        }
        changed_.notify_all();
        thread_.join();
    }
    void Add(Job job) {
        {
            const std::lock_guard lock(mutex_);
            // The job in work has already left waiting_, so a new one for its slot queues behind
            // it instead of replacing it.
            const auto older = std::ranges::find(waiting_, job.slot, &Job::slot);
            if (older != waiting_.end()) {
                // The older callbacks come first: if [a] waits and [b] arrives, the new job holds
                // [a, b], and both get its result.
                std::ranges::move(job.done, std::back_inserter(older->done));
                job.done = std::move(older->done);
                waiting_.erase(older);
            }
            waiting_.push_back(std::move(job));
        }
        changed_.notify_all();
    }
    std::deque<Job> TakeFinished() {
        const std::lock_guard lock(mutex_);
        return std::exchange(finished_, {});
    }
    void Finish() {
        std::unique_lock lock(mutex_);
        // An empty queue isn't enough, because the last job may have left it and still be writing.
        changed_.wait(lock, [this] { return waiting_.empty() && !isWorking_; });
    }

private:
    void Run() {
        std::unique_lock lock(mutex_);
        for (;;) {
            changed_.wait(lock, [this] { return !waiting_.empty() || isEnding_; });
            if (waiting_.empty()) return;
            Job job = std::move(waiting_.front());
            waiting_.pop_front();
            isWorking_ = true;
            lock.unlock();
            platform::Guarded([&] { job.isGood = job.work(); },
                              [&] { return platform::Join("writing ", job.slot); });
            // Frees what the work had captured now, rather than when Update() gets to it.
            job.work = nullptr;
            lock.lock();
            finished_.push_back(std::move(job));
            isWorking_ = false;
            changed_.notify_all();
        }
    }

    std::mutex mutex_;
    std::condition_variable changed_;
    std::deque<Job> waiting_, finished_;
    bool isWorking_ = false, isEnding_ = false;
    std::thread thread_{[this] { Run(); }};  // declared last, because it uses the other members
};

Worker& TheWorker() {
    static Worker worker;
    return worker;
}

}  // namespace

void Add(std::string slot, std::function<bool()> work, std::function<void(bool)> done) {
    TheWorker().Add({std::move(slot), std::move(work), {std::move(done)}});
}

void Update() {
    // The jobs are taken out under the lock but their callbacks run without it, so a callback may
    // call Add().
    for (const Job& job : TheWorker().TakeFinished())
        for (const auto& done : job.done)
            if (done) platform::Guarded([&] { done(job.isGood); }, [] { return "after a save"; });
}

void Finish() {
    TheWorker().Finish();
}

}  // namespace SaveThread
