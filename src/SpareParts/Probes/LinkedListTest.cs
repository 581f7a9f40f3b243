/*
 * Runs the same steps on a list of numbers and on one of strings, and logs what is left.
 */
namespace ZendaFramework;

public sealed class LinkedListTest : BaseTestUnit
{
    public override void StartTest() => Exercise("LinkListTest(Int)", number => number);

    public void TestStrings() => Exercise("LinkListTest(String)", number => $"Index:{number}");

    private static void Exercise<T>(string name, Func<int, T> make)
    {
        WriteBegin(name);
        var list = new SCLinkedList<T>();
        foreach (var (first, last) in new[] { (0, 10), (11, 20) })
        {
            for (var number = first; number <= last; number++) list.InsertTail(make(number));
            Log.i($"Build:[{first}:{last}]");
        }
        // The higher index goes first, while index and number still agree; 0 to 20 then loses 19,
        // 0 and 7, leaving 18 items.
        list.RemoveAt(19);
        list.RemoveAt(0);
        list.Remove(make(7));
        WriteVisit<T>(visit => list.Accept(visit.Invoke));
        Log.i($"Query {make(9)}: {list.Query(make(9))}");
    }
}
