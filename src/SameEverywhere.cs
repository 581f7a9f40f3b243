using System.Globalization;
using System.Runtime.CompilerServices;

namespace Cardwise;

/// <summary>
/// Programs, tools and tests read and write numbers and dates alike in every country, whatever it takes for a comma, a minus or
/// a calendar. <c>Directory.Build.targets</c> compiles this into each of them.
/// </summary>
internal static class SameEverywhere
{
    [ModuleInitializer]
    internal static void Begin() => CultureInfo.DefaultThreadCurrentCulture = CultureInfo.InvariantCulture;
}
