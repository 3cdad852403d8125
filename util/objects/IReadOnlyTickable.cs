namespace Corestone.Runtime;

/// <summary>What moves on in ticks and says so.</summary>
public interface IReadOnlyTickable
{
    event Action? Ticked;
}
