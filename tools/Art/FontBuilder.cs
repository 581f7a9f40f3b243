/*
 * Has npm fetch the package's archive into a new temporary folder, unpacks it with tar and copies
 * the listed fonts under their target names into the content's fonts folder.
 */
namespace Cardwise.Art;

/// <summary>Takes the game's two font files out of the npm package that carries them as static TTF.</summary>
public static class FontBuilder
{
    private const string Package = "@expo-google-fonts/nunito@0.4.2";

    private static readonly (string Source, string Target)[] Files =
    [
        ("800ExtraBold/Nunito_800ExtraBold.ttf", "nunito-extrabold.ttf"),
        ("900Black/Nunito_900Black.ttf", "nunito-black.ttf"),
    ];

    public static void Build(SourceTree tree)
    {
        var work = Directory.CreateTempSubdirectory("cardwise-fonts").FullName;
        Command.Run("npm", work, "pack", "--silent", Package);
        // The archive's name depends on the version, so it is searched for; Single throws unless
        // exactly one is there.
        Command.Run("tar", work, "-xzf", Directory.GetFiles(work, "*.tgz").Single());
        foreach (var (source, target) in Files)
            File.Copy(Path.Combine(work, "package", source), Path.Combine(tree.Content, "fonts", target), overwrite: true);
        Directory.Delete(work, recursive: true);
    }
}
