/*
 * Tells NetComponent.Run which overridable hook to call, and labels the exception logged if it
 * throws.
 */
namespace Engine.Network;

internal enum NetHook : byte
{
    ServerStarts,
    ServerStops,
    ClientJoins,
    ClientStarts,
    ClientStops,
    ChangesRead,
}
