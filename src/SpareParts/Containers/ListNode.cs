/*
 * Links one element to the next; a null Next marks the tail.
 */
namespace ZendaFramework;

public sealed class ListNode<T>(T data, ListNode<T>? next = null)
{
    public T Data { get; set; } = data;

    public ListNode<T>? Next { get; set; } = next;
}
