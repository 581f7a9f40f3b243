using Cardwise.Host;

namespace ZendaFramework;

/// <summary>Any piece of screen that the panel manager looks after.</summary>
public abstract class AbstractUIElement : Component;
