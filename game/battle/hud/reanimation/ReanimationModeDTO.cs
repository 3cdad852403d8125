namespace Vortane.Core.UI.Reanimation;

/// <summary>What the interface needs to know while the own hero is down.</summary>
/// <param name="NonPlayerUnits">The rest of the team, as it was when he fell.</param>
/// <param name="Progress">How far he is up again.</param>
public readonly record struct ReanimationModeDTO(UnitNetwork PlayerUnit, IEnumerable<UnitNetwork> NonPlayerUnits, IProgress Progress);
