using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>Where a platform that shows alerts of its own sends the player's answer. It finds the one receiver by its name.</summary>
public sealed class IOSNativeCallbackReceiver : Component
{
    private static IOSNativeCallbackReceiver? _instance;
    private static Action<string>? _onAlertResult;

    public static void RegisterCallback(Action<string> callback) => _onAlertResult = callback;

    public static void ClearCallback() => _onAlertResult = null;

    public void OnNativeAlertResult(string result)
    {
        Log.i("原生回调结果: " + result);
        _onAlertResult?.Invoke(result);
    }

    protected override void OnCreate()
    {
        if (_instance != null)
        {
            Node.Destroy();
            return;
        }
        _instance = this;
        Node.Name = nameof(IOSNativeCallbackReceiver);
    }

    protected override void OnDestroy()
    {
        if (_instance == this) _instance = null;
    }
}
