/*
 * Overrides nothing, so each callback it inherits does nothing.
 */
namespace ZendaFramework;

public sealed class DefaultLoaderStrategy : AbstractResLoaderStrategy;
