using Cardwise.Host;

namespace ZendaFramework;

/// <summary>Copies stay awake in their pool, on the layer that is never drawn.</summary>
public sealed class UIPoolStrategy : TSingleton<UIPoolStrategy>, IGameObjectPoolStrategy
{
    public void ProcessContainer(Node container)
    {
        UITools.SetGameObjectLayer(container, LayerDefine.LAYER_HIDE_UI);
        // What is not drawn would still take taps.
        UITools.SetRaycastState(container, false);
    }

    public void OnAllocate(Node result) => UITools.SetGameObjectLayer(result, LayerDefine.LAYER_UI);

    public void OnRecycle(Node result) => UITools.SetGameObjectLayer(result, LayerDefine.LAYER_HIDE_UI);
}
