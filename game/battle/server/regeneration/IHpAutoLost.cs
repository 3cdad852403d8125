namespace Vortane.Core.Battle.Shared.Systems;

/// <summary>What wastes away by itself, such as a totem.</summary>
public interface IHpAutoLost
{
    IHealth State { get; }
    IHpAutoLossConfig Config { get; }
}
