namespace Corestone.Runtime;

/// <summary>
/// Complete names, and first and second parts that are combined into names. Content switches each of the two on or off.
/// </summary>
public interface INamesRoster
{
    bool IsPredefinedNamesEnabled { get; }

    IReadOnlyCollection<string> PredefinedNamesSet { get; }

    bool IsNamesCompositionEnabled { get; }

    IReadOnlyCollection<string> FirstNamesSet { get; }

    IReadOnlyCollection<string> SecondNamesSet { get; }
}
