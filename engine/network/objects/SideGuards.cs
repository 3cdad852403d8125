using System.Runtime.CompilerServices;
using Engine.Network;

namespace Engine;

/// <summary>Begin operations that only one side does: elsewhere false, and a warning that names the operation.</summary>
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
