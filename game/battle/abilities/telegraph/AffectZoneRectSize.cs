namespace Vortane.Core.Battle.Shared.Affecting;

/// <summary>The model lies flat: its x and y scales are the rectangle's width and length.</summary>
public sealed class AffectZoneRectSize : AffectZoneShape
{
    public Vector2 Size
    {
        get => new(FromModel(Model.LocalScale.X), FromModel(Model.LocalScale.Y));
        set => Model.LocalScale = new(ToModel(value.X), ToModel(value.Y), 0);
    }

    protected override void Normalise() => Size = Size;
}
