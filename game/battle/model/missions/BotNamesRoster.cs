/*
 * Holds authored name lists and two switches, and exposes the lists as read-only collections;
 * picking or composing a name is left to the reader.
 */
namespace Vortane.Core.Battle;

/// <summary>Names for ally bots.</summary>
public sealed class BotNamesRoster : ScriptableConfig, INamesRoster
{
    [Authored] private string[] _predefinedNames = [];
    [Authored] private string[] _firstNames = [];
    [Authored] private string[] _secondNames = [];

    [field: Authored] public bool IsPredefinedNamesEnabled { get; init; } = true;

    /// <summary>
    /// Off unless authored, whereas predefined names are on by default.
    /// </summary>
    [field: Authored] public bool IsNamesCompositionEnabled { get; init; }

    public IReadOnlyCollection<string> PredefinedNamesSet => _predefinedNames;

    public IReadOnlyCollection<string> FirstNamesSet => _firstNames;

    public IReadOnlyCollection<string> SecondNamesSet => _secondNames;
}
