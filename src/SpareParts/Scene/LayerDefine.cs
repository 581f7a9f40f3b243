using Cardwise.Host;

namespace ZendaFramework;

/// <summary>The layers of the interface.</summary>
public static class LayerDefine
{
    public const int LAYER_UI = 5;

    public const int LAYER_HIDE_UI = Node.UnseenLayer;
}
