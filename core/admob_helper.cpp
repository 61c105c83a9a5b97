/*
 * Passes each request on as a Java call to the activity class that publisher() names.
 * callActivity() serves the requests that return nothing; the internet test asks the activity
 * directly because it needs the answer.
 */
#include "core/admob_helper.h"

#include <vector>

#include "core/engine_names.h"
#include "core/publisher.h"
#include "engine/activity.h"

namespace game {
namespace {

// Builds the JNI signature from the number of texts, and it must match the Java method exactly: no
// text gives "()V", one gives "(Ljava/lang/String;)V".
void callActivity(const std::string& method, const std::vector<std::string>& texts = {}) {
    std::string signature = "(";
    for (std::size_t i = 0; i < texts.size(); ++i) signature += "Ljava/lang/String;";
    activity().call(publisher().AppActivityClassName, method, signature + ")V", texts);
}

}  // namespace

void AdmobHelper::hideAd() { callActivity("hideAd"); }
void AdmobHelper::isAvailAd() { callActivity("isAvailAd"); }
void AdmobHelper::loadAdmob() { callActivity("loadAdmob"); }

void AdmobHelper::setValueForCheckScreen(const std::string& value) { callActivity("setValueForCheckScreen", {value}); }

void AdmobHelper::showMoreApps(const std::string& address) { callActivity("showMoreApps", {address}); }

void AdmobHelper::loadApp(const std::string& application, const std::string& unit1, const std::string& unit2,
                          const std::string& unit3, const std::string& unused1, const std::string& unused2) {
    callActivity("loadApp", {application, unit1, unit2, unit3, unused1, unused2});
}

void AdmobHelper::SharePoster() { callActivity("SharePoster"); }
void AdmobHelper::loadAdcolony_Reward() { callActivity("loadAdcolony_Reward"); }

bool AdmobHelper::isInternetConnected() {
    // The signature means no parameters and a boolean result.
    return activity().ask(publisher().AppActivityClassName, "isConnected", "()Z");
}

void AdmobHelper::ShareMail() { callActivity("ShareMail"); }
void AdmobHelper::ShareImageJNI() { callActivity("ShareImageJNI"); }
// Java names are case-sensitive: this one has a small b.
void AdmobHelper::loadChartBoost() { callActivity("loadChartboost"); }

}  // namespace game
