namespace Engine.Network;

/// <summary>
/// The numbers of segments, and times in milliseconds. Both wrap around, so they are compared by their signed
/// difference.
/// </summary>
internal static class KcpNumber
{
    public static bool IsBefore(this uint one, uint other) => (int)(one - other) < 0;
}
