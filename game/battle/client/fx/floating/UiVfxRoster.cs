namespace Vortane.Core.Battle.Client.FX;

/// <inheritdoc cref="IUiVfxRoster"/>
public sealed record UiVfxRoster(
    UiVfxStatSystem Exp, UiVfxStatSystem Heal, IUiFxDamageSystem Invul, UiFxEffectIndicatorSystem Indicator, UiVfxSystem Aggro) : IUiVfxRoster;
