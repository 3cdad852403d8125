namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>The part of a target's view that hits need.</summary>
public interface IAimTargetView
{
    Transform? DamageFxTarget { get; }
    Transform? DamageReflectFxTarget { get; }
    IAimTargetAudioHitFx? AudioHitFx { get; }
}
