namespace Engine;

/// <summary>A set of the 32 layers of scene objects, one bit for each.</summary>
public readonly record struct LayerMask(uint Bits)
{
    public static readonly LayerMask All = new(uint.MaxValue);

    /// <summary>All layers except 2, which is for objects that queries should only find when they ask for it.</summary>
    public static readonly LayerMask Default = new(~(1u << 2));

    public bool Contains(int layer) => (Bits & (1u << layer)) != 0;
}
