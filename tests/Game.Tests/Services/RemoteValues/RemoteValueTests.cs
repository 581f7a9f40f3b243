/*
 * Checks which first-day revenue threshold is reported when the remote values come from a JSON
 * file, which has to be written before FirebaseRCMgr starts. The stored country is "br", while the
 * names in the file end in BR.
 */
using Cardwise.Host;
using Xunit;

namespace MainGame.Tests;

public sealed class RemoteValueTests : ReportTest
{
    [Theory]
    [InlineData("""{ "NewUserAdLTVTOP10_BR": "0.5" }""", "AdLTV_OneDay_Top10Percent")]
    [InlineData("""{ "NewUserAdLTVTOP20_BR": "0.5", "NewUserAdLTVTOP30_BR": "0.4" }""", "AdLTV_OneDay_Top30Percent")]
    [InlineData("""{ "NewUserAdLTVTOP10_BR": "little", "NewUserAdLTVTOP20_BR": [] }""", "")]
    [InlineData("""{ "NewUserAdLTVTOP10_BR": "0.""", "")]
    public void Only_thresholds_that_can_be_read_are_reported(string file, string reported)
    {
        File.WriteAllText(PrivateFolder.Combine(FileRemoteValues.FileName), file);
        Preferences.SetText(LocationMgr.IpInfoKey, """{ "status": "success", "countryCode": "br" }""");
        FirebaseRCMgr.S.Init(TimeSpan.Zero);
        StartReporter();
        // Meeting a threshold exactly is enough, as 0.5 against "0.5" in the first case.
        AdsMgr.S.m_LifeTimeValue = 0.5;
        GameReportHelper.CheckReportFirstDayRevenue();
        Assert.Equal(reported, string.Join(' ', Analytics.Heard));
    }
}
