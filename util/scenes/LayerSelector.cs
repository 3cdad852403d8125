using Engine;

namespace Corestone.Runtime;

/// <summary>A layer that content chooses.</summary>
public sealed class LayerSelector
{
    [Authored("layer")] private int m_Layer;

    /// <summary>0 to 31.</summary>
    public int Index => m_Layer;
}
