namespace ZendaFramework;

/// <summary>
/// What an event carries: a record that is named as its event, such as <c>LevelPass</c>. Sender and listener share it, so the compiler
/// finds whatever does not fit. <c>new LevelPass(level, result).Send()</c> sends it, <c>Register&lt;LevelPass&gt;(pass => ...)</c> hears
/// it, and whoever does not care what it says registers for <see cref="EventID.LevelPass"/>.
/// </summary>
public interface IEventContent;
