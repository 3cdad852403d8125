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
            Lay(_jointColor, -0.004f, left - below, -_size.Y / 2, left + below, _size.Y / 2);
            for (var row = 0; row < rows; row++)
            {
                var near = row * step.Y - _size.Y / 2;
                Lay(_jointColor, -0.004f, left + half, near - below, left + step.X - half, near + below);
                Lay(_colors[chance.Range(0, _colors.Length)], 0, left + half, near + half, left + step.X - half, near + step.Y - half);
            }
        }

        builder.WriteTo(this);

        void Lay(Color color, float height, float left, float near, float right, float far)
        {
            builder.Color = color;
            builder.Face(new(left, height, near), new(left, height, far), new(right, height, far), new(right, height, near));
        }
    }
}
