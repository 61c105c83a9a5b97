package org.example.restaurant;

import java.util.ArrayList;
import java.util.List;

/** Stands in for the app's activity: notes what the game asks for, and calls the game from a thread of its own. */
public class AppActivity {
    static final List<String> calls = new ArrayList<>();

    public static native void myCppFunction();
    public static native void myInternetMessage();
    public static native void AvailAd();
    public static native void NotAvailAd();
    public static native void initGameViaNative();
    public static native void ShowBannerAd();
    public static native void HideBannerAd();

    static void hideAd() { calls.add("hideAd"); }
    static void isAvailAd() { calls.add("isAvailAd"); }
    static void loadAdmob() { throw new IllegalStateException("no ad network"); }
    static void setValueForCheckScreen(String value) { calls.add("setValueForCheckScreen " + value); }
    static void showMoreApps(String address) { calls.add("showMoreApps " + address); }
    static void loadApp(String application, String unit1, String unit2, String unit3, String unused1, String unused2) {
        calls.add(String.join(" ", "loadApp", application, unit1, unit2, unit3, "<" + unused1 + unused2 + ">"));
    }
    static void SharePoster() { calls.add("SharePoster"); }
    static void loadAdcolony_Reward() { calls.add("loadAdcolony_Reward"); }
    static boolean isConnected() { return true; }
    static void ShareMail() { calls.add("ShareMail"); }

    static void load(String library) { System.load(library); }

    static String takeCalls() {
        String all = String.join("\n", calls);
        calls.clear();
        return all;
    }

    static void onOwnThread(Runnable work) throws InterruptedException {
        Thread thread = new Thread(work);
        thread.start();
        thread.join();
    }
    static void rewardAndAd() throws InterruptedException {
        onOwnThread(() -> {
            myCppFunction();
            myCppFunction();
            AvailAd();
        });
    }
    static void noAd() throws InterruptedException {
        onOwnThread(() -> {
            NotAvailAd();
            myInternetMessage();
            ShowBannerAd();
            HideBannerAd();
            initGameViaNative();
        });
    }
    static void leave() throws InterruptedException { onOwnThread(Feedback::endGame); }
}

class Feedback {
    static native void endGame();
}

class BareActivity {
}
