// Services are reached through static singletons, so no two tests may run at once.
[assembly: Xunit.CollectionBehavior(Xunit.CollectionBehavior.CollectionPerAssembly)]
