/*
 * Copying takes three passes over all trees together: Build creates the objects and components and
 * notes each original with its twin, then the authored fields are copied with the help of that
 * map, and at last WhenTreeStands is called. Fields come second because one may refer to an object
 * in a later tree. The map and the pairs belong to a single call of Copy, so an instance serves
 * one call at a time.
 */
namespace Engine;

/// <summary>Copies trees of scene objects. Only authored fields are copied, with their current values.</summary>
internal sealed class Copier
{
    private readonly CopyMap _map = new();
    private readonly List<(SceneObject From, SceneObject To)> _pairs = [];

    /// <summary>
    /// Copies trees that may refer to each other. The copies are complete, but in no scene yet, and no hook has run.
    /// </summary>
    public void Copy(ReadOnlySpan<SceneObject> templates, Span<SceneObject> copies, World? world)
    {
        try
        {
            for (var i = 0; i < templates.Length; i++)
                copies[i] = Build(templates[i], world);
            foreach (var (from, to) in _pairs)
            {
                // Doomed components have no twin, so j advances only for copied ones. With a
                // transform, a doomed component and a third one, the third has i = 2 but j = 1.
                for (int i = 0, j = 0; i < from.ComponentList.Count; i++)
                {
                    var component = from.ComponentList[i];
                    if (component.IsDoomed)
                        continue;
                    var plan = AuthoredType.Of(component.GetType());
                    if (plan.Fields.Count > 0)
                        plan.Copy(component, to.ComponentList[j], _map);
                    j++;
                }
            }

            // This waits until the fields of all trees are filled, so no component is called while
            // another is half copied.
            foreach (var (_, to) in _pairs)
            {
                foreach (var component in to.ComponentList)
                    component.WhenTreeStands();
            }
        }
        finally
        {
            // Also after an exception, so that the next call doesn't go through leftover pairs.
            _map.Clear();
            _pairs.Clear();
        }
    }

    private SceneObject Build(SceneObject template, World? world)
    {
        var copy = new SceneObject(world, (Transform)AuthoredType.Of(template.Transform.GetType()).New(), template.Name)
        {
            Tag = template.Tag,
            Layer = template.Layer,
        };
        copy.SetActiveSilently(template.Active);
        _map.Add(template, copy);
        _map.Add(template.Transform, copy.Transform);
        _pairs.Add((template, copy));
        // Index 0 is the transform, which the new object already received above.
        for (var i = 1; i < template.ComponentList.Count; i++)
        {
            var component = template.ComponentList[i];
            if (component.IsDoomed)
                continue;
            var twin = (SceneComponent)AuthoredType.Of(component.GetType()).New();
            twin.SetFlagSilently(component.SwitchedOn);
            copy.Attach(twin);
            _map.Add(component, twin);
        }

        foreach (var child in template.ChildList)
        {
            // Skips everything below the doomed child too.
            if (child.IsDoomed)
                continue;
            var childCopy = Build(child, world);
            childCopy.IsReady = true;
            childCopy.Place(copy);
        }

        return copy;
    }
}
