/*
 * Writes a package to a table file and reads it back. The file starts with a mark, then come the
 * key, the build time, the bundles and the assets, with a count before each list. Write and Read
 * must keep the same order, as nothing in the file names its fields. Read checks counts, bundle
 * names and indexes as it goes and gives the package back only when all of it has passed.
 */
using System.Text;

namespace ZendaFramework;

/// <summary>The file that lies beside the bundles of a package and lists them with their assets.</summary>
public static class AssetTableFile
{
    private const uint Mark = 0x31544241;
    private const int MostEntries = 1_000_000;

    public static void Write(string path, AssetDataPackage package)
    {
        // File.Create empties a file that is already there.
        using var file = new BinaryWriter(File.Create(path), Encoding.UTF8);
        file.Write(Mark);
        file.Write(package.key);
        file.Write(package.buildTime);
        file.Write(package.abUnitArray.Count);
        foreach (var unit in package.abUnitArray)
        {
            file.Write(unit.abName);
            file.Write(unit.abDepends.Length);
            foreach (var needed in unit.abDepends) file.Write(needed);
            file.Write(unit.md5);
            file.Write(unit.fileSize);
            file.Write(unit.buildTime);
        }
        file.Write(package.assetDataArray.Count);
        foreach (var asset in package.assetDataArray)
        {
            file.Write(asset.assetName);
            file.Write(asset.assetBundleIndex);
        }
    }

    /// <summary>A damaged file, or one with names that no bundle may have, throws an <see cref="InvalidDataException"/>.</summary>
    public static AssetDataPackage Read(string path)
    {
        try
        {
            using var file = new BinaryReader(File.OpenRead(path), Encoding.UTF8);
            // Tested before anything else, so that a foreign file is refused before its bytes are
            // taken for names and counts.
            if (file.ReadUInt32() != Mark) throw new InvalidDataException("it is no asset table");
            var package = new AssetDataPackage(file.ReadString(), file.ReadInt64());
            // The count is read once, when the loop starts; the entries follow it directly.
            for (var left = ReadCount(file); left > 0; left--) package.AddAssetBundle(ReadUnit(file));
            for (var left = ReadCount(file); left > 0; left--)
            {
                var asset = new AssetData(file.ReadString(), file.ReadInt32());
                // Works only because the bundles were read first. A negative index becomes a huge
                // number through the cast and is refused too.
                if ((uint)asset.assetBundleIndex >= package.abUnitArray.Count) throw new InvalidDataException($"{asset.assetName} has no bundle");
                package.AddAssetData(asset);
            }
            return package;
        }
        catch (Exception exception) when (exception is EndOfStreamException or FormatException or ArgumentException)
        {
            throw new InvalidDataException(exception.Message, exception);
        }
    }

    private static ABUnit ReadUnit(BinaryReader file)
    {
        var name = ReadBundleName(file);
        var depends = new string[ReadCount(file)];
        for (var i = 0; i < depends.Length; i++) depends[i] = ReadBundleName(file);
        return new(name, depends, file.ReadString(), file.ReadInt32(), file.ReadInt64());
    }

    private static string ReadBundleName(BinaryReader file)
    {
        var name = file.ReadString();
        return BundleNames.IsValid(name) ? name : throw new InvalidDataException($"'{name}' is no name for a bundle");
    }

    private static int ReadCount(BinaryReader file)
    {
        var count = file.ReadInt32();
        return count is >= 0 and < MostEntries ? count : throw new InvalidDataException($"{count} entries are impossible");
    }
}
