namespace Vortane.Core.Battle.Client.FX;

/// <summary>Shows where a bullet meets a wall.</summary>
public interface IWallImpactFxSystem
{
    void Play(RayHit raycastHit);
}
