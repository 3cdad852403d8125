namespace Corestone.Runtime;

/// <summary>Something that is updated regularly and reports each update.</summary>
public interface IReadOnlyTickable
{
    event Action? Ticked;
}
