// Runs the tests, in English or in another language: unit-tests --language de -tc='*lesson*'
// A test that logs an error fails, unless it calls ForgetErrors() after that.
#define DOCTEST_CONFIG_IMPLEMENT
#include <doctest/doctest.h>

#include <algorithm>
#include <cstdio>
#include <span>

#include "platform/core/Log.h"
#include "platform/core/Missing.h"
#include "platform/core/Random.h"
#include "platform/system/System.h"
#include "services/startup/Loader.h"

namespace {

int testsWithErrors = 0;

class ErrorWatch : public doctest::IReporter {
public:
    explicit ErrorWatch(const doctest::ContextOptions&) {}
    void test_case_start(const doctest::TestCaseData& test) override {
        test_ = &test;
        platform::Random::Shared().Seed(1);  // the same random numbers in every run
        platform::Random::Looks().Seed(1);
        platform::ForgetErrors();
        Loader::ActualScene = Escenario::Unknown;  // the scene of the test before is closed
    }
    void test_case_end(const doctest::CurrentTestCaseStats&) override {
        if (platform::ErrorCount() == 0) return;
        ++testsWithErrors;
        std::printf("%s:%u: FAILED: \"%s\" logged %d errors that it didn't expect\n",
                    doctest::skipPathFromFilename(test_->m_file.c_str()), test_->m_line, test_->m_name,
                    platform::ErrorCount());
    }

    void report_query(const doctest::QueryData&) override {}
    void test_run_start() override {}
    void test_run_end(const doctest::TestRunStats&) override {}
    void test_case_reenter(const doctest::TestCaseData&) override {}
    void test_case_exception(const doctest::TestCaseException&) override {}
    void subcase_start(const doctest::SubcaseSignature&) override {}
    void subcase_end() override {}
    void log_assert(const doctest::AssertData&) override {}
    void log_message(const doctest::MessageData&) override {}
    void test_case_skipped(const doctest::TestCaseData&) override {}

private:
    const doctest::TestCaseData* test_ = nullptr;
};

}  // namespace

REGISTER_LISTENER("errors", 1, ErrorWatch);

int main(int argc, char** argv) {
    const std::span<char*> options(argv, std::size_t(argc));
    const auto language = std::ranges::find(options, std::string_view("--language"));
    platform::System::SetLanguage(options.end() - language > 1 ? language[1] : "en");
    platform::TreatMissingAsError();
    doctest::Context tests(argc, argv);
    tests.setOption("no-path-filenames", true);  // with ccache, a path may be that of another checkout
    const int result = tests.run();
    if (testsWithErrors > 0) std::printf("FAILED: %d tests logged errors\n", testsWithErrors);
    return result != 0 || testsWithErrors > 0;
}
