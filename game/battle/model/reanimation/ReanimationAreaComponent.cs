namespace Vortane.Core.Battle.Shared.Unit.Reanimation;

/// <summary>The ring round a downed hero in which others help him up.</summary>
public sealed class ReanimationAreaComponent : AreaOfInterestComponent;
