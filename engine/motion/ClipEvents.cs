/*
 * Finds the events of a clip that fall into a span of playing time and calls the methods they name
 * on the components of the player's object. Raise picks the events, Call goes through the
 * components, and Find searches a component's type by reflection. Calls keeps what Find returns
 * for each type and name, null included, so a type without such a method isn't searched at every
 * event.
 */
using System.Collections.Concurrent;
using System.Reflection;

namespace Engine;

/// <summary>Calls the methods for the events of a clip.</summary>
internal static class ClipEvents
{
    private static readonly ConcurrentDictionary<(Type, string), Action<SceneComponent, string?>?> Calls = new();

    /// <summary>
    /// Raises all events after <paramref name="from"/> and up to <paramref name="to"/>. These are times since the
    /// start, which can span several rounds of the clip.
    /// </summary>
    public static void Raise(SceneComponent player, AnimationClip clip, double from, double to)
    {
        if (clip.Events.Count == 0)
            return;
        // Begins with the round that contains from. With a length of 2, an event at 0.5 and a span
        // from 3.9 to 4.6, the rounds at 2 and 4 are tried, and only 4.5 lies inside.
        var round = clip.Loop && clip.Length > 0 ? Math.Floor(Math.Max(from, 0) / clip.Length) * clip.Length : 0;
        for (; round <= to; round += clip.Length)
        {
            for (var i = 0; i < clip.Events.Count; i++)
            {
                var at = round + clip.Events[i].Time;
                if (at > from && at <= to)
                    Call(player, clip.Events[i]);
            }

            // With a length of 0, round would never advance.
            if (!clip.Loop || clip.Length <= 0)
                return;
        }
    }

    private static void Call(SceneComponent player, AnimationClip.Event raised)
    {
        var components = player.SceneObject.Components;
        for (var i = 0; i < components.Count; i++)
        {
            var component = components[i];
            if (Calls.GetOrAdd((component.GetType(), raised.Call), static key => Find(key.Item1, key.Item2)) is not { } call)
                continue;
            try
            {
                call(component, raised.Text);
            }
            catch (Exception failure)
            {
                // Caught for each component, so the others and the later events still get their
                // calls.
                player.World.Log.Exception(failure, $"{component}.{raised.Call}");
            }
        }
    }

    private static Action<SceneComponent, string?>? Find(Type type, string name)
    {
        // Reflection on a derived type leaves out private methods of its bases, so each level is
        // searched, the most derived first.
        for (var level = type; level is not null; level = level.BaseType)
        {
            foreach (var method in level.GetMethods(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly))
            {
                if (method.Name != name || !method.IsDefined(typeof(ClipEventAttribute)))
                    continue;
                return method.GetParameters().Length == 0
                    ? (component, _) => method.Invoke(component, BindingFlags.DoNotWrapExceptions, null, null, null)
                    : (component, text) => method.Invoke(component, BindingFlags.DoNotWrapExceptions, null, [text], null);
            }
        }

        return null;
    }
}
