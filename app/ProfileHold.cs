namespace App;

/// <summary>
/// Reserves a player's profile for one running program: two programs would overwrite each other's balances. The system
/// releases it however the program ends.
/// </summary>
internal static class ProfileHold
{
    /// <summary>The error codes of Windows, Linux and macOS for a file that another program holds.</summary>
    private static readonly int[] Taken = [unchecked((int)0x80070020), 11, 35];

    public static IDisposable Take(string profilePath)
    {
        var name = Path.GetFileName(profilePath);
        var path = $"{profilePath}.lock";
        try
        {
            Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
            try
            {
                return Open(path, FileAccess.ReadWrite);
            }
            catch (UnauthorizedAccessException) when (File.Exists(path))
            {
                // The file was made by another user of this computer. Only that user may write to it, but everybody can hold it.
                return Open(path, FileAccess.Read);
            }
        }
        catch (IOException failure) when (Taken.Contains(failure.HResult))
        {
            throw new ProfileException($"The profile '{name}' is already in use by a running game. To start a second game, use another profile: -profile NAME.", failure);
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            throw new ProfileException($"The profile '{name}' can't be opened: {failure.Message} Check the permissions of its folder and the free disk space.", failure);
        }
    }

    private static FileStream Open(string path, FileAccess access) => new(path, FileMode.OpenOrCreate, access, FileShare.None);
}
