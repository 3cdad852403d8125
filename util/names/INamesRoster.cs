namespace Corestone.Runtime;

/// <summary>Whole names, and first and second parts to compose names of. Content switches each kind on or off.</summary>
public interface INamesRoster
{
    bool IsPredefinedNamesEnabled { get; }

    IReadOnlyCollection<string> PredefinedNamesSet { get; }

    bool IsNamesCompositionEnabled { get; }

    IReadOnlyCollection<string> FirstNamesSet { get; }

    IReadOnlyCollection<string> SecondNamesSet { get; }
}
