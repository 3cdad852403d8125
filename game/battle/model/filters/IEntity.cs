namespace Vortane.Core.Battle;

/// <summary>Something that abilities build in the battle.</summary>
public interface IEntity
{
    EntityType Type { get; }
}
