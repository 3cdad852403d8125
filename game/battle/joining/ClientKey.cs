using System.Security.Cryptography;
using System.Text;

namespace Vortane.Core;

/// <summary>
/// By its key a server knows again whom it has had before. Players' identifiers don't prove it: everybody in a battle
/// sees them.
/// </summary>
internal static class ClientKey
{
    private const string SavedSecret = "NetworkSecret";

    /// <summary>Each server gets another one, so that none can pass for the player elsewhere.</summary>
    public static ulong For(string server, SavedValues saved)
    {
        if (!saved.Has(SavedSecret))
        {
            saved.Set(SavedSecret, Convert.ToHexString(RandomNumberGenerator.GetBytes(32)));
            // The program may die in the very battle that the player wants to come back to.
            saved.Save();
        }

        var key = HMACSHA256.HashData(Encoding.UTF8.GetBytes(saved.GetText(SavedSecret)), Encoding.UTF8.GetBytes(server));
        return BitConverter.ToUInt64(key);
    }
}
