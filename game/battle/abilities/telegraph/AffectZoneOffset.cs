/*
 * Keeps the marking's offset as its model's local position, with no allowance for body radius.
 */
namespace Vortane.Core.Battle.Shared.Affecting;

public sealed class AffectZoneOffset : AffectZoneShape
{
    public Vector3 Offset
    {
        get => Model.LocalPosition;
        set => Model.LocalPosition = value;
    }

    protected override void Normalise() => Offset = Offset;
}
