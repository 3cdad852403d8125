namespace Engine;

/// <summary>A level floor of slabs in slightly different shades, with joints between them; its top lies at height 0.</summary>
public sealed class PavingMesh : Mesh, INormalised
{
    [Authored] private Vector2 _size = new(20, 20);
    [Authored] private Vector2 _slab = new(4, 4);
    [Authored] private float _joint = 0.06f;
    [Authored] private Color _jointColor = Color.Black;

    /// <summary>Each slab gets one of them, by chance; one that stands here twice is laid twice as often.</summary>
    [Authored] private Color[] _colors = [Color.White];

    /// <summary>How much wide patches are darker or brighter than the rest, as a part: where people walk, where it is damp.</summary>
    [Authored] private float _wear;

    /// <summary>Another number lays another floor.</summary>
    [Authored] private int _seed = 1;

    void INormalised.Normalise(string address)
    {
        var builder = new MeshBuilder();
        var chance = new RandomSource(_seed);
        var columns = Math.Max((int)MathF.Round(_size.X / _slab.X), 1);
        var rows = Math.Max((int)MathF.Round(_size.Y / _slab.Y), 1);
        var step = new Vector2(_size.X / columns, _size.Y / rows);
        var half = _joint / 2;
        // Joints reach a little below the slabs, or light would shine through where corners don't meet.
        var below = half + 0.01f;
        for (var column = 0; column < columns; column++)
        {
            var left = column * step.X - _size.X / 2;
            // Nothing lies below anything else: a floor fills the screen, and each pixel should be drawn once.
            if (_joint > 0)
                Lay(_jointColor, -0.004f, left - below, -_size.Y / 2, left + below, _size.Y / 2);
            for (var row = 0; row < rows; row++)
            {
                var near = row * step.Y - _size.Y / 2;
                if (_joint > 0)
                    Lay(_jointColor, -0.004f, left + half, near - below, left + step.X - half, near + below);
                Lay(_colors[chance.Range(0, _colors.Length)], 0, left + half, near + half, left + step.X - half, near + step.Y - half);
            }
        }

        builder.WriteTo(this);
        for (var i = 0; _wear > 0 && i < Colors.Length; i++)
            Colors[i] = Color.Lerp(Colors[i], Color.Black, _wear * Wear(Vertices[i])).WithAlpha(Colors[i].A);

        // Waves of different lengths never meet in the same way twice.
        float Wear(Vector3 at) => 0.5f + 0.17f * (MathF.Sin(at.X * 0.31f + _seed) + MathF.Sin(at.Z * 0.37f + at.X * 0.11f) + MathF.Sin((at.X + at.Z) * 0.71f + _seed));

        void Lay(Color color, float height, float left, float near, float right, float far)
        {
            builder.Color = color;
            builder.Face(new(left, height, near), new(left, height, far), new(right, height, far), new(right, height, near));
        }
    }
}
