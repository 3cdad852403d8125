namespace Engine.Network;

internal enum NetHook : byte
{
    ServerStarts,
    ServerStops,
    ClientStarts,
    ClientStops,
    ChangesRead,
}
