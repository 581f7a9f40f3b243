/*
 * Copies everything outside the asset folders as it is, then turns each bundle into a zip file and
 * saves one table per package beside them. The table starts without hashes and sizes, since these
 * are known only once a zip is written. A table that cannot be saved stops the packing with an
 * exception.
 */
using System.IO.Compression;
using System.Security.Cryptography;
using Cardwise.Host;

namespace ZendaFramework;

/// <summary>Makes the content folder of a published program: bundles in one file each, the rest as it is.</summary>
public static class ContentPacker
{
    /// <summary>Zip files hold no earlier time. A fixed one lets equal files give equal bundles.</summary>
    private static readonly DateTimeOffset FileTime = new(1980, 1, 1, 0, 0, 0, TimeSpan.Zero);

    private static readonly string[] PackedAlready = [".png", ".jpg", ".webp", ".ogg", ".gz"];

    /// <param name="buildTime">Tells newer bundles from older ones; ticks of the clock.</param>
    public static void Pack(string target, long buildTime)
    {
        CopyRest(target);
        foreach (var package in AssetTableUtils.BuildEditorDataTable(buildTime))
        {
            var root = Path.Combine(target, Bundles.PackedFolder);
            // The copy lets the loop register units in the same package while it goes through
            // them.
            foreach (var unit in package.GetAllABUnit().ToArray())
            {
                var path = Path.Combine(root, unit.abName);
                WriteBundle(unit.abName, path);
                // WriteBundle must have returned by now: the zip's directory is written only when
                // its archive is disposed.
                var bytes = File.ReadAllBytes(path);
                package.AddAssetBundleName(unit.abName, unit.abDepends, Convert.ToHexStringLower(MD5.HashData(bytes)), bytes.Length, buildTime);
            }
            if (!package.Save(root)) throw new IOException($"The table of {package.key} was not written.");
        }
    }

    private static void CopyRest(string target)
    {
        foreach (var file in Directory.EnumerateFiles(PackageFolder.Path, "*", SearchOption.AllDirectories))
        {
            var place = Path.GetRelativePath(PackageFolder.Path, file);
            // The first part of the path decides: boards/a/x.txt gives "boards" and is left to the
            // bundles, while a file at the top gives its own name.
            if (place.EndsWith(".md", StringComparison.Ordinal) || AssetTableUtils.Folders.Contains(place.Split(Path.DirectorySeparatorChar)[0])) continue;
            var copy = Path.Combine(target, place);
            Directory.CreateDirectory(Path.GetDirectoryName(copy)!);
            File.Copy(file, copy, overwrite: true);
        }
    }

    private static void WriteBundle(string name, string path)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        using var bundle = Bundles.Open(name)!;
        using var pack = new ZipArchive(File.Create(path), ZipArchiveMode.Create);
        // A fixed order keeps the zip's bytes, and so its hash, independent of the order in which
        // files are listed.
        foreach (var file in bundle.Files.OrderBy(file => file.Name, StringComparer.Ordinal))
        {
            var isPacked = PackedAlready.Contains(Path.GetExtension(file.Name));
            var entry = pack.CreateEntry(file.Name, isPacked ? CompressionLevel.NoCompression : CompressionLevel.Optimal);
            // Has to be set before the entry is opened; a zip being created refuses it afterwards.
            entry.LastWriteTime = FileTime;
            using var content = entry.Open();
            content.Write(file.Read());
        }
    }
}
