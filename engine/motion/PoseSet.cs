namespace Engine;

/// <summary>
/// The values that clips change below an object, each found only once. Layers are mixed into it by their weights; then
/// it is applied to the objects.
/// </summary>
internal sealed class PoseSet(SceneObject root)
{
    private readonly Dictionary<(string Path, ClipProperty Property), int> _indices = [];
    private readonly List<Slot> _slots = [];
    private readonly Dictionary<AnimationClip, int[]> _clips = [];

    /// <summary>Mixes the values of a clip at a time into those written since the last <see cref="Apply"/>.</summary>
    /// <param name="mask">The names of objects. If it is set, only tracks of these and the objects below them count.</param>
    public void Write(AnimationClip clip, float time, float weight, string[]? mask = null)
    {
        if (weight <= 0)
            return;
        var indices = IndicesOf(clip);
        var slots = System.Runtime.InteropServices.CollectionsMarshal.AsSpan(_slots);
        for (var i = 0; i < indices.Length; i++)
        {
            ref var slot = ref slots[indices[i]];
            if (slot.Target is null || mask is not null && !IsBelow(slot.Path, mask))
                continue;
            var value = clip.Tracks[i].At(time);
            if (slot.Property == ClipProperty.Rotation)
            {
                var rotation = Angles.FromEuler(value);
                slot.Rotation = slot.IsWritten ? Mix(slot.Rotation, rotation, weight) : Mixed(slot, rotation, weight);
            }
            else
            {
                slot.Value = slot.IsWritten ? Vector3.Lerp(slot.Value, value, weight) : Mixed(slot, value, weight);
            }

            slot.IsWritten = true;
        }
    }

    public void Apply()
    {
        var slots = System.Runtime.InteropServices.CollectionsMarshal.AsSpan(_slots);
        foreach (ref var slot in slots)
        {
            if (!slot.IsWritten || !slot.Target.Exists())
                continue;
            slot.IsWritten = false;
            switch (slot.Property)
            {
                case ClipProperty.Position: slot.Target.LocalPosition = slot.Value; break;
                case ClipProperty.Rotation: slot.Target.LocalRotation = slot.Rotation; break;
                case ClipProperty.Scale: slot.Target.LocalScale = slot.Value; break;
                case ClipProperty.Active: slot.Target.SceneObject.Active = slot.Value.X > 0.5f; break;
                case ClipProperty.Color:
                    foreach (var look in slot.Looks)
                        look.SetClipColor(slot.Value);
                    break;
                case ClipProperty.Alpha:
                    foreach (var look in slot.Looks)
                        look.SetClipAlpha(slot.Value.X);
                    break;
            }
        }
    }

    /// <summary>Poses that are blended are near each other; then the straight way between them is as good as the arc, and much cheaper.</summary>
    private static Quaternion Mix(Quaternion from, Quaternion to, float weight) =>
        Math.Abs(Quaternion.Dot(from, to)) > 0.9f ? Quaternion.Lerp(from, to, weight) : Quaternion.Slerp(from, to, weight);

    // The first clip for a value is mixed with the current pose of the object.
    private static Quaternion Mixed(in Slot slot, Quaternion value, float weight) =>
        weight >= 1 ? value : Mix(slot.Target!.LocalRotation, value, weight);

    private static Vector3 Mixed(in Slot slot, Vector3 value, float weight) => weight >= 1 ? value : slot.Property switch
    {
        ClipProperty.Position => Vector3.Lerp(slot.Target!.LocalPosition, value, weight),
        ClipProperty.Scale => Vector3.Lerp(slot.Target!.LocalScale, value, weight),
        _ => value,
    };

    private static bool IsBelow(string path, string[] names)
    {
        foreach (var name in names)
        {
            var at = path.IndexOf(name, StringComparison.Ordinal);
            if (at >= 0 && (at == 0 || path[at - 1] == '/') && (at + name.Length == path.Length || path[at + name.Length] == '/'))
                return true;
        }

        return false;
    }

    private int[] IndicesOf(AnimationClip clip)
    {
        if (_clips.TryGetValue(clip, out var indices))
            return indices;
        indices = new int[clip.Tracks.Count];
        for (var i = 0; i < indices.Length; i++)
        {
            var track = clip.Tracks[i];
            if (!_indices.TryGetValue((track.Path, track.Property), out var index))
            {
                _indices[(track.Path, track.Property)] = index = _slots.Count;
                var target = track.Path.Length == 0 ? root : root.Find(track.Path);
                var looks = track.Property is ClipProperty.Color or ClipProperty.Alpha ? target?.GetAll<IClipLook>().ToArray() : null;
                _slots.Add(new Slot { Path = track.Path, Property = track.Property, Target = target?.Transform, Looks = looks ?? [] });
            }

            indices[i] = index;
        }

        return _clips[clip] = indices;
    }

    private struct Slot
    {
        public string Path;
        public ClipProperty Property;
        public Transform? Target;
        public IClipLook[] Looks;
        public Vector3 Value;
        public Quaternion Rotation;
        public bool IsWritten;
    }
}
