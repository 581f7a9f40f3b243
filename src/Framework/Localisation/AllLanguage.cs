namespace ZendaFramework;

/// <summary>The languages of interface texts; words are played in English, Spanish or Portuguese. Saves hold the names.</summary>
public enum AllLanguage
{
    Unknown = 0,
    English = 1,
    Spanish = 2,
    Indonesian = 3,
    Portuguese = 4,
    French = 5,
    Vietnamese = 6,
    Malaysia = 7,
    Turkish = 8,
    Russian = 9,
    Thai = 10,
    Polish = 11,
    Ukrainian = 12,
    German = 13,
    Romanian = 14,
    Bulgarian = 15,
    Italian = 16,
}
