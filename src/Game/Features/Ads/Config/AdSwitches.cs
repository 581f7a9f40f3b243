/*
 * Exposes two values of Switches as static methods of GameUtility.
 */
using ZendaFramework;

namespace MainGame;

public static class AdSwitches
{
    extension(GameUtility)
    {
        public static bool IsVesk2() => Switches.IsVesk2;

        public static bool IsVesk2NU() => Switches.IsVesk2NU;
    }
}
