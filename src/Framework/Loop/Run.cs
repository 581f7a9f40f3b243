/*
 * Callback types without a result, taking none, one or two arguments.
 */
namespace ZendaFramework;

public delegate void Run();

public delegate void Run<in T>(T arg);

public delegate void Run<in T1, in T2>(T1 arg1, T2 arg2);
