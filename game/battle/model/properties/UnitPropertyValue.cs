namespace Vortane.Meta.Features.Inventory.Hero.Service.Properties;

/// <summary>A property between two modifications: its points, and the sum of the portions on top of them.</summary>
public readonly record struct UnitPropertyValue(float Value, float Scale)
{
    public float GetResultValue() => Value + Value * Scale;
}
