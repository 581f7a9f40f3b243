using ZendaFramework;

namespace MainGame;

/// <remarks>Questions for what differs by market. The language is that of the interface.</remarks>
public sealed partial class LocationMgr
{
    /// <summary>Languages without texts show English, and count as it.</summary>
    public bool IsEn => Language == AllLanguage.English || !CheckHasLanguage(Language);

    public bool IsPt => Language == AllLanguage.Portuguese;

    public bool IsEs => Language == AllLanguage.Spanish;

    public bool IsIn => Language == AllLanguage.Indonesian;

    public bool IsFr => Language == AllLanguage.French;

    public bool IsMs => Language == AllLanguage.Malaysia;

    public bool IsTr => Language == AllLanguage.Turkish;

    public bool IsRu => Language == AllLanguage.Russian;

    public bool IsPl => Language == AllLanguage.Polish;

    public bool IsUk => Language == AllLanguage.Ukrainian;

    public bool IsDe => Language == AllLanguage.German;

    public bool IsRo => Language == AllLanguage.Romanian;

    public bool IsBg => Language == AllLanguage.Bulgarian;

    public bool IsIt => Language == AllLanguage.Italian;

    public bool IsPtBr => IsPt && CheckIsBrazil();

    public bool IsEsUs => IsEs && CheckIsAmerica();

    public bool IsEsEs => IsEs && CheckIsSpainAndChile();

    /// <summary>Spanish anywhere else.</summary>
    public bool IsEsAl => IsEs && !CheckIsSpainAndChile() && !CheckIsAmerica();

    private static AllLanguage Language => I18NMgr.S.language;

    private string Country => GetCountryCode().ToUpperInvariant();

    public bool CheckIsBrazil() => Country == "BR";

    public bool CheckIsAmerica() => Country == "US";

    public bool CheckIsMexico() => Country == "MX";

    public bool CheckIsSpainAndChile() => Country is "ES" or "CL";

    public bool CheckIsSpainAndAmericaAndFrench() => Country is "ES" or "US" or "FR";

    /// <param name="countries">In upper case; none means all.</param>
    public bool IsContain(string[]? countries) => countries is null or [] || countries.Contains(Country);

    /// <param name="lans">Codes of two letters in upper case; none means all.</param>
    public bool IsLan(string[]? lans) => lans is null or [] || lans.Contains(I18NMgr.GetLanCode(Language).ToUpperInvariant());

    /// <summary>The interface has texts in it.</summary>
    public bool CheckHasLanguage(AllLanguage lan) => Enum.IsDefined(lan) && lan is not (AllLanguage.Unknown or AllLanguage.Vietnamese or AllLanguage.Thai);
}
