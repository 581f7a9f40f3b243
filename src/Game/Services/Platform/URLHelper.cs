using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>Opens pages outside the game: the addresses are in the settings file's section "pages".</summary>
public static class URLHelper
{
    public static void OpenURL(string url) => Device.OpenAddress(url);

    public static void OpenPrivacyPolicy() => OpenURL(Pages().privacyPolicy);

    public static void OpenTermsOfService() => OpenURL(Pages().termsOfService);

    public static void OpenSubscriptionTerms() => OpenURL(Pages().subscriptionTerms);

    private static PageSettings Pages() => Settings.Section<PageSettings>("pages");
}
