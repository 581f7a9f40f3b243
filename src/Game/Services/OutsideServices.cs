/*
 * Gives the game one static place to get each outside service and to swap it for another. Most
 * properties forward to a single InUse object, whose initialisers choose the default
 * implementations; Server and Reviews are held by HTTPRequest and StoreReview instead. Each read
 * goes to the current holder, so a replacement counts from the next read, while a caller that kept
 * the earlier object goes on using that one. A replacement has to be set before the code that
 * starts the service runs.
 */
using ZendaFramework;

namespace MainGame;

/// <summary>What the game reaches outside of itself, each behind a small interface. Tests and other builds put their own in place.</summary>
public static class OutsideServices
{
    /// <summary>The game's own server, when the settings name no address for it.</summary>
    public static HttpMessageHandler Server { get => HTTPRequest.OwnServer; set => HTTPRequest.OwnServer = value; }

    public static IPlayerLogin Login { get => InUse.S.Login; set => InUse.S.Login = value; }

    public static IAnalytics Analytics { get => InUse.S.Analytics; set => InUse.S.Analytics = value; }

    public static IAppEvents AppEvents { get => InUse.S.AppEvents; set => InUse.S.AppEvents = value; }

    public static IAttribution Attribution { get => InUse.S.Attribution; set => InUse.S.Attribution = value; }

    public static ICrashReports CrashReports { get => InUse.S.CrashReports; set => InUse.S.CrashReports = value; }

    public static IRemoteValues RemoteValues { get => InUse.S.RemoteValues; set => InUse.S.RemoteValues = value; }

    public static IGeolocation Geolocation { get => InUse.S.Geolocation; set => InUse.S.Geolocation = value; }

    public static IStore Store { get => InUse.S.Store; set => InUse.S.Store = value; }

    public static IAdService Ads { get => InUse.S.Ads; set => InUse.S.Ads = value; }

    public static IStoreUpdates Updates { get => InUse.S.Updates; set => InUse.S.Updates = value; }

    public static IStoreReviews Reviews { get => StoreReview.S.Service; set => StoreReview.S.Service = value; }

    public static IShareTarget Sharing { get => InUse.S.Sharing; set => InUse.S.Sharing = value; }

    /// <summary>
    /// Created on the first read, not with the others, because constructing InAppNotifications
    /// reads the stored plan and may write an empty one over an unreadable one. If another
    /// implementation is set before anything reads this, the plan is left untouched.
    /// </summary>
    public static INotificationHelper Notifications { get => InUse.S.Notifications ??= new InAppNotifications(); set => InUse.S.Notifications = value; }

    public static IPushMessages PushMessages { get => InUse.S.PushMessages; set => InUse.S.PushMessages = value; }

    /// <summary>They go with the other singletons, so every run of the game begins with the shipped ones.</summary>
    private sealed class InUse : TSingleton<InUse>
    {
        /// <summary>
        /// These initialisers run together when InUse is first needed, even if that first access
        /// only sets one of the services. The default is therefore constructed before its
        /// replacement takes its place.
        /// </summary>
        public IPlayerLogin Login { get; set; } = new PasswordLogin();

        public IAnalytics Analytics { get; set; } = new FileAnalytics();

        public IAppEvents AppEvents { get; set; } = new FileAppEvents();

        public IAttribution Attribution { get; set; } = new FileAttribution();

        public ICrashReports CrashReports { get; set; } = new FileCrashReports();

        public IRemoteValues RemoteValues { get; set; } = new FileRemoteValues();

        public IGeolocation Geolocation { get; set; } = Settings.Section<WebGeolocation>("geolocation");

        /// <summary>
        /// Null until the outer property is first read or set.
        /// </summary>
        public INotificationHelper? Notifications { get; set; }

        public IPushMessages PushMessages { get; set; } = new NoPushMessages();

        public IStore Store { get; set; } = new FreeStore();

        public IAdService Ads { get; set; } = new HouseAds();

        public IStoreUpdates Updates { get; set; } = new NoStoreUpdates();

        public IShareTarget Sharing { get; set; } = new DesktopSharing();
    }
}
