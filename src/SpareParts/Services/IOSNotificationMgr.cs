using ZendaFramework;

namespace MainGame;

/// <summary>Holds the place of a platform whose notifications would need a manager of their own. No build has one.</summary>
public sealed class IOSNotificationMgr : TSingleton<IOSNotificationMgr>;
