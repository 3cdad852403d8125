/*
 * Draws a random offset within a square around zero.
 */
namespace Vortane.Core.Network.Server;

public sealed class EnergyCapsulePositionCalculator(AreaRandom areaRandom)
{
    /// <summary>
    /// The config holds half the side, so 2 gives a side of 4.
    /// </summary>
    public Vector3 CalcPositionOffset(EnergyCapsuleConfig capsuleConfig) => areaRandom.SquareY(Vector3.Zero, capsuleConfig.MaxRandomPositionOffset * 2);
}
