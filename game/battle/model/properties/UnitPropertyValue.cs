namespace Vortane.Meta.Features.Inventory.Hero.Service.Properties;

/// <summary>The intermediate value of a property: its points, and the sum of the portions on top of them.</summary>
public readonly record struct UnitPropertyValue(float Value, float Scale)
{
    public float GetResultValue() => Value + Value * Scale;
}
