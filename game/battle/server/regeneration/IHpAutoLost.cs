namespace Vortane.Core.Battle.Shared.Systems;

/// <summary>Something that loses health over time, such as a totem.</summary>
public interface IHpAutoLost
{
    IHealth State { get; }

    /// <summary>Null if it loses no health.</summary>
    IHpAutoLossConfig? Config { get; }
}
