using ZendaFramework;

namespace MainGame;

/// <summary>What a platform that counts by the thousand tells of a showing.</summary>
public sealed record TradPlusAdInfo(
    string adsource_name, string adunit_id, string ecpm, string ecpm_level, string ecpm_precision, string networkType, string request_id)
{
    public double ecpmValue => ecpm.StrToDouble() / 1000;
}
