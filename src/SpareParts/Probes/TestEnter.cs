/*
 * Starts the search tree exercise from Main; the other exercises run only through their own
 * methods. The exit code is 0 whatever the log says.
 */
namespace ZendaFramework;

/// <summary>Runs the exercises of the framework's containers.</summary>
public sealed class TestEnter : BaseTestUnit
{
    public static int Main()
    {
        new TestEnter().StartTest();
        return 0;
    }

    public override void StartTest() => TestBinarySearchTree();

    public void TestBinarySearchTree() => new BinarySearchTreeTest().StartTest();

    public void TestLinkList() => new LinkedListTest().StartTest();

    public void TestBinaryHeap() => new BinaryHeapTest().StartTest();
}
