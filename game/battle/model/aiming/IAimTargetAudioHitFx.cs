namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>What a hit on a target sounds like.</summary>
public interface IAimTargetAudioHitFx
{
    Vector3 Position { get; }

    /// <summary>One of them is played.</summary>
    IReadOnlyList<SoundClip> Clips { get; }
}
