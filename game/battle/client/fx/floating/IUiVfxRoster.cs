namespace Vortane.Core.Battle.Client.FX;

/// <summary>Numbers and words that float up from units.</summary>
public interface IUiVfxRoster
{
    UiVfxStatSystem Exp { get; }
    UiVfxStatSystem Heal { get; }

    /// <summary>Hits that a shield has stopped.</summary>
    IUiFxDamageSystem Invul { get; }

    UiFxEffectIndicatorSystem Indicator { get; }
    UiVfxSystem Aggro { get; }
}
