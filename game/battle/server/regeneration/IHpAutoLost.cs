namespace Vortane.Core.Battle.Shared.Systems;

/// <summary>What wastes away by itself, such as a totem.</summary>
public interface IHpAutoLost
{
    IHealth State { get; }

    /// <summary>None: it keeps what it has.</summary>
    IHpAutoLossConfig? Config { get; }
}
