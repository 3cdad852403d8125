using Engine;

namespace Corestone.Runtime;

public static class BehaviourExtensions
{
    /// <summary>Switches a component on by its flag.</summary>
    public static void Enable(this SceneComponent component) => component.SwitchedOn = true;

    /// <summary>Switches a component off by its flag.</summary>
    public static void Disable(this SceneComponent component) => component.SwitchedOn = false;
}
