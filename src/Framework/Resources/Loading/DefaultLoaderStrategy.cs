namespace ZendaFramework;

public sealed class DefaultLoaderStrategy : IResLoaderStrategy;
