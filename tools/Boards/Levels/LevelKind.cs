namespace Cardwise.Boards;

/// <summary>How hard a level should be beside its neighbours.</summary>
internal enum LevelKind
{
    Rest,
    Ordinary,
    Hard,
    VeryHard,
}
