namespace ZendaFramework;

/// <summary>The kinds of records. The first three also stand in asset tables.</summary>
public enum eResType : short
{
    kAssetBundle = 0,
    kABAsset = 1,
    kABScene = 2,
    kInternal = 3,
    kNetImageRes = 4,
    kHotUpdateRes = 5,
}
