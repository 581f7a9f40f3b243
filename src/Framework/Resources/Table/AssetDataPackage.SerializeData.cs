/*
 * Turns a package's table into binary form and back. Write puts out the key, the build time, the
 * bundles and then the assets, each list led by its count. Read takes the fields in just that
 * order, so a change to one must be made in the other. Names, counts and bundle indexes are
 * checked while reading, before the data reaches a package.
 */
namespace ZendaFramework;

public sealed partial class AssetDataPackage
{
    /// <summary>The content of the file that lies beside the bundles of a package and lists them with their assets.</summary>
    public sealed record SerializeData(string key, long buildTime, ABUnit[] abUnitArray, AssetData[] assetDataArray) : IBinaryRecord<SerializeData>
    {
        /// <summary>
        /// Counts from 0 to 999,999 are accepted.
        /// </summary>
        private const int MostEntries = 1_000_000;

        /// <summary>Tables are downloaded too: one with a name that no bundle may have, or an asset without a bundle, is refused.</summary>
        public static SerializeData Read(BinaryReader file)
        {
            var data = new SerializeData(file.ReadString(), file.ReadInt64(), ReadAll(file, ReadUnit), ReadAll(file, ReadAsset));
            // The cast turns a negative index into a huge one, -1 into 4294967295, so one
            // comparison covers both ends. The package later uses the index on its bundle list
            // without a check.
            var stray = Array.Find(data.assetDataArray, asset => (uint)asset.assetBundleIndex >= data.abUnitArray.Length);
            return stray == null ? data : throw new InvalidDataException($"{stray.assetName} has no bundle");
        }

        public void Write(BinaryWriter file)
        {
            file.Write(key);
            file.Write(buildTime);
            file.Write(abUnitArray.Length);
            foreach (var unit in abUnitArray)
            {
                file.Write(unit.abName);
                file.Write(unit.abDepends.Length);
                foreach (var needed in unit.abDepends) file.Write(needed);
                file.Write(unit.md5);
                file.Write(unit.fileSize);
                file.Write(unit.buildTime);
            }
            file.Write(assetDataArray.Length);
            foreach (var asset in assetDataArray)
            {
                file.Write(asset.assetName);
                file.Write((short)asset.assetType);
                file.Write(asset.assetBundleIndex);
            }
        }

        /// <summary>
        /// Arguments are evaluated from left to right, which keeps the reads in the order of Write.
        /// </summary>
        private static ABUnit ReadUnit(BinaryReader file) =>
            new(ReadBundleName(file), ReadAll(file, ReadBundleName), file.ReadString(), file.ReadInt32(), file.ReadInt64());

        private static AssetData ReadAsset(BinaryReader file)
        {
            var asset = new AssetData(file.ReadString(), (eResType)file.ReadInt16(), file.ReadInt32());
            // The entry of a bundle repeats the bundle's name, so it must pass the same test;
            // other assets may have any name.
            if (asset.assetType == eResType.kAssetBundle) CheckBundleName(asset.assetName);
            return asset;
        }

        private static string ReadBundleName(BinaryReader file) => CheckBundleName(file.ReadString());

        private static string CheckBundleName(string name) =>
            BundleNames.IsValid(name) ? name : throw new InvalidDataException($"'{name}' is no name for a bundle");

        private static T[] ReadAll<T>(BinaryReader file, Func<BinaryReader, T> read)
        {
            var count = file.ReadInt32();
            // Checked before the array is made, so a damaged count cannot ask for a huge or
            // negative size.
            if (count is < 0 or >= MostEntries) throw new InvalidDataException($"{count} entries are impossible");
            var all = new T[count];
            for (var i = 0; i < count; i++) all[i] = read(file);
            return all;
        }
    }
}
