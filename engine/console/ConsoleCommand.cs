namespace Engine;

/// <summary>
/// Something that a developer can let the program do. The <see cref="DevConsole"/> makes one object of each class that
/// derives from it and has it injected; then it shows the fields marked with <see cref="ConsoleFieldAttribute"/>. Outside
/// developer mode there is no console, and so no command either.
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
    /// <summary>Where it stands in the console's tree, as in "Meta/Currency/Set Balance".</summary>
    public abstract string Path { get; }

    /// <summary>The console stays open after a run.</summary>
    public bool KeepOpen { get; protected set; }

    /// <summary>The one that lists it; there before the command is injected.</summary>
    public DevConsole Console { get; internal set; } = null!;

    /// <summary>A failure is logged and shown, and leaves the console open.</summary>
    public abstract void Execute();
}
