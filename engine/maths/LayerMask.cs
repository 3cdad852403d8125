namespace Engine;

/// <summary>Some of the 32 layers that scene objects lie on, one bit each.</summary>
public readonly record struct LayerMask(uint Bits)
{
    public static readonly LayerMask All = new(uint.MaxValue);

    /// <summary>All but layer 2, which holds what no query should meet unless it asks for it.</summary>
    public static readonly LayerMask Default = new(~(1u << 2));

    public bool Contains(int layer) => (Bits & (1u << layer)) != 0;
}
