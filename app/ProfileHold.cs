namespace App;

/// <summary>
/// Keeps a player's profile for one running program: both would write whole balances, and one program's winnings would be
/// gone. The system lets go of it however the program ends.
/// </summary>
internal static class ProfileHold
{
    public static IDisposable Take(string profilePath)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(profilePath))!);
        try
        {
            return new FileStream($"{profilePath}.lock", FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
        }
        catch (IOException)
        {
            throw new InvalidOperationException($"The profile '{Path.GetFileName(profilePath)}' is playing already. Start another one beside it with -profile NAME.");
        }
    }
}
