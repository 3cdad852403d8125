using System.Security.Cryptography;
using System.Text;

namespace Vortane.Core;

/// <summary>
/// By this key a server recognises a client that was there before. A player's identifier is no proof: everybody in a
/// battle can see it.
/// </summary>
internal static class ClientKey
{
    private const string SavedSecret = "NetworkSecret";

    /// <summary>Each server gets a different key, so that no server can use it to pose as the player elsewhere.</summary>
    public static ulong For(string server, SavedValues saved)
    {
        if (!saved.Has(SavedSecret))
        {
            saved.Set(SavedSecret, Convert.ToHexString(RandomNumberGenerator.GetBytes(32)));
            // Saved at once, because the program may crash in the very battle that the player wants to come back to.
            saved.Save();
        }

        var key = HMACSHA256.HashData(Encoding.UTF8.GetBytes(saved.GetText(SavedSecret)), Encoding.UTF8.GetBytes(server));
        return BitConverter.ToUInt64(key);
    }
}
