namespace Engine.Desktop;

/// <summary>Converts the engine's renderers to data for the graphics card, for one view.</summary>
internal sealed class Collector(DrawQueue queue, Textures textures)
{
    /// <summary>
    /// The distance by which objects on the ground are moved towards the camera, so that the ground doesn't cover them.
    /// </summary>
    public const float Lift = 0.08f;

    private static readonly Vector4 WholePicture = new(0, 0, 1, 1);

    public void Add(Renderer renderer, in View view, double now, float alpha)
    {
        switch (renderer)
        {
            case MeshRenderer { SharedMesh: { } mesh } drawn:
                AddMesh(mesh, drawn, drawn.Transform, drawn.CastsShadow, view, alpha);
                break;
            case BodyRenderer body:
                for (var i = 0; i < body.Parts.Count; i++)
                    AddMesh(body.Parts[i].Mesh, body, body.Parts[i].Bone, true, view, alpha);
                break;
            case ParticleSystem particles:
                AddParticles(particles, view, now, alpha);
                break;
            case SpriteRenderer { Sprite: { } sprite } drawn:
                AddSprite(drawn, sprite, view, alpha);
                break;
            case LineRenderer line:
                AddLine(line, view, alpha);
                break;
        }
    }

    private void AddMesh(Mesh mesh, Renderer renderer, Transform at, bool castsShadow, in View view, float alpha)
    {
        var place = at.ToWorld;
        if (!view.Sees(mesh.Bounds, place))
            return;
        if (mesh.Coarse is { } coarse && view.IsFar(place.Translation))
            mesh = coarse;
        var materials = renderer.SharedMaterials;
        for (var i = 0; i < Math.Max(materials.Count, 1); i++)
        {
            var material = i < materials.Count ? materials[i] : null;
            var instance = new Instance(place, material, alpha);
            if (instance.Tint.A < 0.004f)
                continue;
            var pass = material?.Kind switch
            {
                MaterialKind.Ground => DrawQueue.Pass.Ground,
                MaterialKind.Veil => DrawQueue.Pass.Veil,
                MaterialKind.Transparent or MaterialKind.Glow => DrawQueue.Pass.Clear,
                _ => instance.Tint.A < 0.996f || i > 0 ? DrawQueue.Pass.Clear : DrawQueue.Pass.Solid,
            };
            // Each further layer counts as a little nearer, so that it comes on top of the one before.
            var distance = pass == DrawQueue.Pass.Solid ? 0 : view.DistanceTo(place.Translation) * (1 - i * 1e-4f);
            queue.Add(mesh, instance, textures.Of(material?.Texture), pass, castsShadow && pass == DrawQueue.Pass.Solid, renderer.SortingOrder, distance);
        }
    }

    private void AddSprite(SpriteRenderer renderer, Sprite sprite, in View view, float alpha)
    {
        var mask = renderer.Masked == SpriteMasking.No ? null : MaskOf(renderer);
        if (mask is null && renderer.Masked == SpriteMasking.Inside)
            return;
        var at = renderer.Transform;
        var size = renderer.DrawSize * new Vector2(at.WorldScale.X, at.WorldScale.Y);
        Vector3 right = at.Right, up = at.Up;
        var middle = at.Position + right * ((0.5f - sprite.Pivot.X) * size.X) + up * ((0.5f - sprite.Pivot.Y) * size.Y);
        // Whatever lies flat belongs to the ground, below what flies over it.
        var liesFlat = MathF.Abs(Vector3.Cross(right, up).Y) > 0.9f;
        if (liesFlat)
            middle += Vector3.Normalize(view.Eye - middle) * Lift;
        var color = renderer.Color.WithAlpha(renderer.Color.A * alpha);
        queue.Add(
            new Quad(middle, right * (size.X / 2), up * (size.Y / 2), SourceOf(sprite), PackedColor.Premultiplied(color)), textures.Of(sprite.Texture),
            liesFlat ? DrawQueue.Pass.Ground : DrawQueue.Pass.Clear, renderer.SortingOrder, view.DistanceTo(middle),
            mask, mask is null ? SpriteMasking.No : renderer.Masked);
    }

    /// <summary>The lower left and the upper right corner of a sprite in its texture, whose own are 0 and 1.</summary>
    public static Vector4 SourceOf(Sprite sprite)
    {
        var area = sprite.Area;
        return new Vector4(area.Left, area.Bottom, area.Right, area.Top) / new Vector4(sprite.Texture.Width, sprite.Texture.Height, sprite.Texture.Width, sprite.Texture.Height);
    }

    private static SpriteMask? MaskOf(SpriteRenderer renderer)
    {
        foreach (var mask in renderer.World.Visuals.Masks)
        {
            if (mask.ActsOn(renderer.SortingOrder) && mask.TryProject(out _))
                return mask;
        }

        return null;
    }

    private void AddLine(LineRenderer line, in View view, float alpha)
    {
        var points = line.Points;
        var material = line.SharedMaterials.Count > 0 ? line.SharedMaterials[0] : null;
        var tint = material?.Color ?? Color.White;
        tint = tint.WithAlpha(tint.A * alpha * (material?.Strength ?? 1));
        var texture = textures.Of(material?.Texture);
        var isGlow = material is { Kind: MaterialKind.Glow };
        for (var i = 1; i < points.Count; i++)
        {
            var (from, to) = (points[i - 1], points[i]);
            if (line.IsLocal)
                (from, to) = (line.Transform.PointToWorld(from), line.Transform.PointToWorld(to));
            var middle = (from + to) / 2;
            var across = Vector3.Cross(to - from, middle - view.Eye);
            if (across.LengthSquared() < 1e-10f)
                continue;
            across = Vector3.Normalize(across);
            float start = (i - 1f) / (points.Count - 1), end = (float)i / (points.Count - 1);
            var widthFrom = across * (float.Lerp(line.StartWidth, line.EndWidth, start) / 2);
            var widthTo = across * (float.Lerp(line.StartWidth, line.EndWidth, end) / 2);
            var colorFrom = Pack(Color.Lerp(line.StartColor, line.EndColor, start) * tint, isGlow);
            var colorTo = Pack(Color.Lerp(line.StartColor, line.EndColor, end) * tint, isGlow);
            // Without a picture it is soft across, as a dot is; along the line it must not fade.
            if (texture == 0)
                start = end = 0.5f;
            var quad = new Quad(
                new(from - widthFrom, new(start, 0), colorFrom), new(to - widthTo, new(end, 0), colorTo),
                new(to + widthTo, new(end, 1), colorTo), new(from + widthFrom, new(start, 1), colorFrom));
            queue.Add(quad, texture, DrawQueue.Pass.Clear, line.SortingOrder, view.DistanceTo(middle));
        }
    }

    private void AddParticles(ParticleSystem system, in View view, double now, float alpha)
    {
        var material = system.SharedMaterials.Count > 0 ? system.SharedMaterials[0] : null;
        var texture = textures.Of(material?.Texture);
        var isGlow = material is null or { Kind: MaterialKind.Glow };
        var tint = material?.Color ?? Color.White;
        tint = tint.WithAlpha(tint.A * alpha);
        var scale = system.Space == ParticleSpace.Local ? system.Transform.WorldScale.X : 1;
        foreach (ref readonly var particle in system.Particles)
        {
            var age = (float)(now - particle.Born);
            var part = Math.Clamp(age / particle.Life, 0, 1);
            var color = particle.Color * Along(system.ColorsOverLife, part, Color.White, Color.Lerp) * tint;
            var half = particle.Size * Along(system.SizesOverLife, part, 1, float.Lerp) * scale / 2;
            var (position, velocity) = Fly(system, particle, age);
            var (right, up) = system.Stretch > 0 && velocity.LengthSquared() > 1e-6f
                ? Stretch(velocity, system.Stretch, half, position - view.Eye)
                : Turn(particle.Angle + particle.Spin * age, half, system.LiesFlat ? (Vector3.UnitX, Vector3.UnitZ) : (view.Right, view.Up));
            // Drawn a little before their place: the ground would cut off straight what lies on it or stands half in it.
            var (place, size) = view.Nearer(position, system.LiesFlat ? Lift : half);
            queue.Add(new Quad(place, right * size, up * size, WholePicture, Pack(color, isGlow)), texture, DrawQueue.Pass.Clear, system.SortingOrder, view.DistanceTo(position));
        }
    }

    /// <summary>The position of a particle at a certain age, and its velocity without drag.</summary>
    private static (Vector3 Position, Vector3 Velocity) Fly(ParticleSystem system, in Particle particle, float age)
    {
        // Air slows it down by the same part in each second.
        var way = system.Drag > 0 ? (1 - MathF.Exp(-system.Drag * age)) / system.Drag : age;
        var position = particle.Position + particle.Velocity * way;
        var velocity = particle.Velocity;
        if (system.Space == ParticleSpace.Local)
        {
            position = system.Transform.PointToWorld(position);
            velocity = system.Transform.SizeToWorld(velocity);
        }

        position.Y -= system.Gravity * age * age / 2;
        velocity.Y -= system.Gravity * age;
        return (position, velocity);
    }

    /// <summary>Half the sides of a streak in the direction of movement, facing the camera.</summary>
    private static (Vector3 Right, Vector3 Up) Stretch(Vector3 velocity, float stretch, float half, Vector3 sight)
    {
        var up = velocity * stretch / 2 + Vector3.Normalize(velocity) * half;
        return (Vector3.Normalize(Vector3.Cross(up, sight)) * half, up);
    }

    /// <summary>The half sides of a square that is turned in its plane.</summary>
    private static (Vector3 Right, Vector3 Up) Turn(float degrees, float half, (Vector3 Right, Vector3 Up) plane)
    {
        var (sin, cos) = MathF.SinCos(degrees * MathF.PI / 180);
        return ((plane.Right * cos + plane.Up * sin) * half, (plane.Up * cos - plane.Right * sin) * half);
    }

    private static uint Pack(Color color, bool isGlow) => isGlow ? PackedColor.Glowing(color) : PackedColor.Premultiplied(color);

    /// <summary>The value at a part of a life, over which the given ones are spread evenly.</summary>
    private static T Along<T>(IReadOnlyList<T> values, float part, T usual, Func<T, T, float, T> between)
    {
        if (values.Count < 2)
            return values.Count == 0 ? usual : values[0];
        var at = part * (values.Count - 1);
        var index = Math.Min((int)at, values.Count - 2);
        return between(values[index], values[index + 1], at - index);
    }
}
