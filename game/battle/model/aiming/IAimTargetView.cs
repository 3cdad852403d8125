namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>How a target is seen, as far as hits need it.</summary>
public interface IAimTargetView
{
    Transform? DamageFxTarget { get; }
    Transform? DamageReflectFxTarget { get; }
    IAimTargetAudioHitFx? AudioHitFx { get; }
}
