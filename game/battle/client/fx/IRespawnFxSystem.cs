namespace Vortane.Core.Battle.Client.FX;

/// <summary>Shows that somebody has arrived.</summary>
public interface IRespawnFxSystem
{
    void Play(Transform target);
}
