namespace Vortane.Core.Network.Shared;

/// <summary>What units need on the server besides. A pure client has none.</summary>
public sealed record ServerDependencies(
    UnitEffectStateFactory UnitEffectStateFactory,
    UnitEffectModelFactory UnitEffectModelFactory,
    UnitCardsControllerFactory CardsControllerFactory);
