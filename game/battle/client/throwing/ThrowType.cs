/*
 * Chooses how ThrowableItem computes the height in flight; other values throw there.
 */
namespace Vortane.Core.Battle.Shared;

public enum ThrowType
{
    Linear = 0,
    Parabola = 1,
}
