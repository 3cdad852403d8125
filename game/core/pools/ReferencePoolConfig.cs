namespace Vortane.Infrastructure;

/// <summary>Names containers that stand in the same scene or template.</summary>
public sealed class ReferencePoolConfig : IPoolConfig, INormalised
{
    [field: Authored] public Transform? PoolContainer { get; set; }

    [field: Authored] public Transform? ObjectContainer { get; set; }

    [field: Authored] public int InitialCount { get; set; }

    [field: Authored] public int MaxCount { get; set; }

    /// <summary>The lowest <see cref="MaxCount"/> that content can set.</summary>
    public int MinMaxCount => Math.Max(1, InitialCount);

    void INormalised.Normalise(string address) => MaxCount = Math.Max(MaxCount, MinMaxCount);
}
