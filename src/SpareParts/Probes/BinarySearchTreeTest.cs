/*
 * Logs the tree's visiting order after building it and after each removal, then walks a second
 * tree with its iterator.
 */
namespace ZendaFramework;

public sealed class BinarySearchTreeTest : BaseTestUnit
{
    public override void StartTest()
    {
        WriteBegin("BinarySearchTree");
        var (tree, entries) = Build(5, 2, 8, 1, 9, 3);
        WriteVisit<Entry>(visit => tree.Accept(visit.Invoke));
        // Takes out 5, 2, 8 and 1 in turn, which leaves 3 and 9.
        foreach (var entry in entries[..4])
        {
            tree.Remove(entry);
            WriteVisit<Entry>(visit => tree.Accept(visit.Invoke));
        }

        var walk = Build(4, 2, 6, 1, 3, 5, 7).Tree.Iterator();
        WriteVisit<Entry?>(visit =>
        {
            while (walk.HasNext) visit(walk.Next);
        });
    }

    /// <summary>
    /// Returns the entries as well, because Entry compares by reference and a removal is given the
    /// same object that was inserted.
    /// </summary>
    private static (SCBinarySearchTree<Entry> Tree, Entry[] Entries) Build(params int[] values)
    {
        var (tree, entries) = (new SCBinarySearchTree<Entry>(), Array.ConvertAll(values, value => new Entry(value)));
        tree.Insert(entries);
        return (tree, entries);
    }

    private sealed class Entry(int value) : IBinarySearchTreeElement
    {
        public float SortScore => value;

        public override string ToString() => $"{value}";
    }
}
