namespace Vortane.Core.Network.Shared;

/// <summary>What units need only on the server. A pure client has none.</summary>
public sealed record ServerDependencies(
    UnitEffectStateFactory UnitEffectStateFactory,
    UnitEffectModelFactory UnitEffectModelFactory,
    UnitCardsControllerFactory CardsControllerFactory);
