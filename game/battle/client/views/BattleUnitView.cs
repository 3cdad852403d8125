namespace Vortane.Core.Battle.Client;

/// <summary>All that a client shows of a unit in a battle.</summary>
public sealed class BattleUnitView : SceneComponent;
