using System.Reflection;
using System.Security.Cryptography;
using System.Text.Json;

namespace Engine;

/// <summary>The files that can be downloaded, each with its size, its hash and the files that it refers to.</summary>
public sealed record ContentManifest(Dictionary<string, ContentManifest.Entry> Files)
{
    public const string FileName = "manifest.json";

    internal const int LargestManifest = 32 << 20;
    private const int MostFiles = 100_000;
    private const long LargestFile = 1 << 28;

    /// <param name="Hash">SHA-256 in lower-case hexadecimal digits.</param>
    public sealed record Entry(long Bytes, string Hash, string[] Needs);

    /// <summary>Writes a manifest of all files of a folder into that folder, so that it can be offered for download.</summary>
    public static void Write(string folder, params Assembly[] assemblies)
    {
        var manifest = Path.Combine(folder, FileName);
        File.Delete(manifest);
        var needs = new Content(folder, assemblies).NeedsOfAll();
        var files = new ContentFolder(folder).Files.Order(StringComparer.Ordinal).ToDictionary(file => file, file =>
        {
            var bytes = File.ReadAllBytes(Path.Combine(folder, file));
            return new Entry(bytes.Length, Convert.ToHexStringLower(SHA256.HashData(bytes)), needs.GetValueOrDefault(file, []));
        });
        File.WriteAllText(manifest, Json.Write(new ContentManifest(files)));
    }

    /// <summary>
    /// Accepts only harmless paths, sizes and hashes; anything else throws an <see cref="InvalidDataException"/>.
    /// </summary>
    internal static ContentManifest Read(string text)
    {
        ContentManifest? manifest;
        try
        {
            manifest = Json.Read<ContentManifest>(text);
        }
        catch (JsonException failure)
        {
            throw new InvalidDataException($"The manifest of downloadable content can't be read. {failure.Message}", failure);
        }

        if (manifest?.Files is not { Count: <= MostFiles } files)
            throw new InvalidDataException($"The manifest of downloadable content has no list of at most {MostFiles} files.");
        foreach (var (file, entry) in files)
        {
            if (!IsInside(file) || entry is not { Bytes: >= 0 and <= LargestFile, Hash.Length: 64, Needs: not null } || !entry.Hash.All(char.IsAsciiHexDigitLower))
                throw new InvalidDataException($"The manifest of downloadable content has an invalid entry for '{file}'.");
        }

        return manifest;
    }

    /// <summary>These files and everything they refer to.</summary>
    internal List<Entry> With(IEnumerable<string> files)
    {
        var entries = new List<Entry>();
        var seen = new HashSet<string>();
        var open = new Stack<string>(files);
        while (open.TryPop(out var file))
        {
            if (!seen.Add(file) || !Files.TryGetValue(file, out var entry))
                continue;
            entries.Add(entry);
            foreach (var needed in entry.Needs)
                open.Push(needed);
        }

        return entries;
    }

    private static bool IsInside(string file) =>
        file.Length is > 0 and < 256 && file.Split('/').All(part => part.Length > 0 && part[0] != '.' && part.All(letter => char.IsLetterOrDigit(letter) || letter is '-' or '_' or '.' or ' '));
}
