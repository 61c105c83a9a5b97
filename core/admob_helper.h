// Requests to the phone app's activity: ads, sharing, mail, store pages and the internet test.
#pragma once

#include <string>

namespace game {

class AdmobHelper {
public:
    static void hideAd();
    static void isAvailAd();  // the answer comes back through the natives AvailAd and NotAvailAd
    static void loadAdmob();
    static void setValueForCheckScreen(const std::string& value);
    static void showMoreApps(const std::string& address);
    static void loadApp(const std::string& application, const std::string& unit1, const std::string& unit2,
                        const std::string& unit3, const std::string& unused1, const std::string& unused2);
    static void SharePoster();
    static void loadAdcolony_Reward();
    static bool isInternetConnected();
    static void ShareMail();
    static void ShareImageJNI();   // shares the photo that savePhoto() has written
    static void loadChartBoost();  // shows a full-screen ad
};

}  // namespace game
