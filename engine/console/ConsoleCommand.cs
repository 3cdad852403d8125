namespace Engine;

/// <summary>
/// A command for developers. The <see cref="DevConsole"/> creates an object of each derived class, which the game then
/// injects, and shows the fields marked with <see cref="ConsoleFieldAttribute"/>. Without developer mode there is no
/// console and no command.
/// </summary>
/// <example><code>
/// public sealed class SetSpeedCommand : ConsoleCommand
/// {
///     private Clock _clock = null!;
///
///     [ConsoleField] public int Percent = 100;
///
///     public override string Path => "Time/Set Speed";
///
///     [Inject] public void Constructor(World world) => _clock = world.Clock;
///
///     public override void Execute() => _clock.Scale = Percent / 100f;
/// }
/// </code></example>
public abstract class ConsoleCommand
{
    /// <summary>The path in the console's tree, such as "Meta/Currency/Set Balance".</summary>
    public abstract string Path { get; }

    /// <summary>Whether the console stays open after the command has run.</summary>
    public bool KeepOpen { get; protected set; }

    /// <summary>The console that lists the command. It is set before the command is injected.</summary>
    public DevConsole Console { get; internal set; } = null!;

    /// <summary>Runs the command. An exception is logged and shown, and the console stays open.</summary>
    public abstract void Execute();
}
