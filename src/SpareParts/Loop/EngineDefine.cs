/*
 * Gives the string "BuzzState" one name for other code to share.
 */
namespace ZendaFramework;

public static class EngineDefine
{
    public const string BUZZ_STATE = "BuzzState";
}
