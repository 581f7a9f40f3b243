using ZendaFramework;

namespace MainGame;

/// <summary>The place for notifications on devices that plan them in a way of their own. This version runs on none.</summary>
public sealed class IOSNotificationMgr : TSingleton<IOSNotificationMgr>;
