using System.Runtime.CompilerServices;
using Engine.Network;

namespace Engine;

/// <summary>
/// Checks for the beginning of operations for one side only. On the other side they return false and log a warning with
/// the operation's name.
/// </summary>
public static class SideGuards
{
    public static bool CheckServer(SceneComponent component, [CallerMemberName] string operation = "") =>
        component.World.Network.ServerActive
        || Refuse(component, $"{component}: {operation} only works while a server is active. Nothing was done.");

    public static bool CheckClient(SceneComponent component, [CallerMemberName] string operation = "") =>
        component.World.Network.ClientActive
        || Refuse(component, $"[Client] function '{NetNames.Signature(component.GetType(), operation)}' called when client was not active");

    private static bool Refuse(SceneComponent component, string warning)
    {
        component.World.Log.Warning(warning);
        return false;
    }
}
