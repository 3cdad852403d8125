namespace Vortane.Core.Battle;

/// <summary>An object that abilities create in the battle.</summary>
public interface IEntity
{
    EntityType Type { get; }
}
