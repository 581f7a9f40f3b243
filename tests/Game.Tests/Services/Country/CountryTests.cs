/*
 * Checks how LocationMgr settles on a country from the stored text, the answer of a geolocation
 * service and the locale of the device, and how language and country together choose a market.
 * ScriptedGeolocation takes the place of the service and notes the time-out of each question, so
 * the number of attempts can be compared as well. The cases write the stored text before they
 * touch LocationMgr.S.
 */
using System.Globalization;
using Cardwise.Host;
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

public sealed class CountryTests : PlayerTest
{
    private const string Chile = """{ "status": "success", "countryCode": "CL" }""";
    private const string Mexico = """{ "status": "success", "countryCode": "MX" }""";
    private const string Never = "never";

    /// <summary>
    /// With nothing readable stored and no answer, the locale pt-BR gives BR after four questions,
    /// one with time-out 3 and three with 20. With Chile stored there is one question, and only a
    /// successful answer replaces Chile.
    /// </summary>
    [Theory]
    [InlineData("", null, "BR", "3 20 20 20")]
    [InlineData("{ broken", null, "BR", "3 20 20 20")]
    [InlineData(Chile, Mexico, "MX", "3")]
    [InlineData(Chile, Never, "CL", "3")]
    [InlineData(Chile, """{ "status": "fail", "countryCode": "MX" }""", "CL", "3")]
    public void The_country_is_the_newest_that_is_known(string stored, string? answer, string country, string timeOuts)
    {
        var service = new ScriptedGeolocation(answer);
        (Device.Locale, OutsideServices.Geolocation) = (new CultureInfo("pt-BR"), service);
        Preferences.SetText(LocationMgr.IpInfoKey, stored);
        Host.Step();
        LocationMgr.S.Init();
        Host.Run(5);
        Assert.Equal((country, timeOuts), (LocationMgr.S.GetCountryCode(), string.Join(' ', service.TimeOuts)));
        // Init is not called on the new instance, so the same country has to come from what is
        // kept or from the locale.
        Assert.Equal(country, LocationMgr.ResetInstance().GetCountryCode());
    }

    [Theory]
    [InlineData("", false)]
    [InlineData("http://where.example", false)]
    [InlineData("https://where.example", true)]
    public void Only_a_secured_address_is_asked(string address, bool isAsked) => Assert.Equal(isAsked, new WebGeolocation { address = address }.IsSetUp);

    [Theory]
    [InlineData(AllLanguage.Spanish, "cl", "Spain")]
    [InlineData(AllLanguage.Spanish, "US", "States")]
    [InlineData(AllLanguage.Spanish, "MX", "Latin")]
    [InlineData(AllLanguage.Portuguese, "BR", "Brazil")]
    [InlineData(AllLanguage.Portuguese, "ES", "")]
    public void A_player_is_in_one_market_at_most(AllLanguage language, string country, string market)
    {
        Preferences.SetText(LocationMgr.IpInfoKey, $$"""{ "status": "success", "countryCode": "{{country}}" }""");
        I18NMgr.S.language = language;
        var place = LocationMgr.S;
        (string Name, bool IsIn)[] markets = [("Spain", place.IsEsEs), ("States", place.IsEsUs), ("Latin", place.IsEsAl), ("Brazil", place.IsPtBr)];
        // The names of all matching markets are joined, so a player in two of them would give a
        // text like SpainLatin and fail.
        Assert.Equal(market, string.Concat(markets.Where(each => each.IsIn).Select(each => each.Name)));
    }

    private sealed class ScriptedGeolocation(string? answer) : IGeolocation
    {
        public bool IsSetUp => true;

        public List<int> TimeOuts { get; } = [];

        public Task<string?> Ask(int timeOut)
        {
            TimeOuts.Add(timeOut);
            // The task that is never completed plays a silent service; other answers, null among
            // them, are there at once.
            return answer == Never ? new TaskCompletionSource<string?>().Task : Task.FromResult(answer);
        }
    }
}
