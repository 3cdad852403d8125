namespace Vortane.Core.UI.Reanimation;

/// <summary>What the interface needs to know while the local player's hero is down.</summary>
/// <param name="NonPlayerUnits">The rest of the team at the time when the hero fell; if the player was away then, those who are there now.</param>
/// <param name="Progress">The hero's progress towards getting up.</param>
public readonly record struct ReanimationModeDTO(UnitNetwork PlayerUnit, IEnumerable<UnitNetwork> NonPlayerUnits, IProgress Progress);
