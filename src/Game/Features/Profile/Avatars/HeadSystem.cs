using Cardwise.Host;
using TableDataConfig;
using ZendaFramework;

namespace MainGame;

/// <summary>The pictures and frames that players can wear.</summary>
public sealed class HeadSystem : ISystem
{
    private readonly HeadDataConfig heads = TableMgr.S.tableCfg.GetDataConfig<HeadDataConfig>();
    private readonly HeadFrameDataConfig frames = TableMgr.S.tableCfg.GetDataConfig<HeadFrameDataConfig>();

    public Sprite? GetHeadSprite(int headId) => SpriteLoader.S.GetSpriteByName(heads.Get(headId)?.icon ?? "ic_head0");

    public bool HasFrame(int frameId) => frames.Check(frameId);

    public Sprite? GetFrameSprite(int frameId) => SpriteLoader.S.GetSpriteByName(frames.Get(frameId)?.icon ?? "ic_head_bg1");
}
