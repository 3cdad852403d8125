namespace Vortane.Core.Battle.Client;

/// <summary>The outer edge of one zone in two poses: selected, while the player faces it, and not selected.</summary>
/// <param name="Indexes">The indexes of the edge's vertices; the poses are in the same order.</param>
public sealed record DamageZoneBlendShape(Color SelectedColor, Color NoSelectedColor, int[] Indexes, Vector3[] NoSelectedPoses, Vector3[] SelectedPoses)
{
    /// <param name="weight">From not selected, 0, to selected, 1.</param>
    public void Apply(Mesh mesh, float weight)
    {
        weight = Math.Clamp(weight, 0, 1);
        var color = Color.Lerp(NoSelectedColor, SelectedColor, weight);
        for (var i = 0; i < Indexes.Length; i++)
        {
            mesh.Vertices[Indexes[i]] = Vector3.Lerp(NoSelectedPoses[i], SelectedPoses[i], weight);
            mesh.Colors[Indexes[i]] = color;
        }
    }
}
