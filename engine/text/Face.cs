/*
 * Reads the metrics of a TrueType font from its big-endian tables: advances, the map from
 * characters to glyphs, and the kerning of pairs. Face.Of takes a face from a lazy list, so a file
 * is loaded and parsed when its weight is first requested. The order of steps in the constructor
 * matters: the unit scales the advances, advances and character map together give the widest
 * digit, and the number of advances sizes the class arrays that ReadKerning fills. After that,
 * AdvanceOf and KerningOf turn characters into glyphs and look up the results.
 */
using System.Buffers.Binary;
using System.Reflection.Metadata;
using System.Reflection.PortableExecutable;

namespace Engine;

/// <summary>
/// A weight of the typeface, with the widths of its letters and their kerning. All lengths are for size 1, where the
/// size is the distance from ascent to descent. The window draws the letters from <see cref="File"/>.
/// </summary>
public sealed class Face
{
    private const int Plane = 0x10000;
    private static readonly Lazy<Face>[] Weights =
        [.. Enum.GetValues<FaceWeight>().Select(weight => new Lazy<Face>(() => new Face(weight, ReadFile(weight))))];

    /// <summary>
    /// Glyph by character; 0, the glyph for missing characters, where the file maps none.
    /// </summary>
    private readonly ushort[] _glyphs = new ushort[Plane];
    private readonly float[] _advances;
    private readonly float _unit;

    // The kerning for pairs of letters, then for pairs of classes of letters.
    private readonly Dictionary<uint, short> _pairs = [];
    /// <summary>
    /// Tells glyphs covered by class kerning from others. The class can't tell, since 0 is a valid
    /// class too.
    /// </summary>
    private readonly bool[] _hasClassPairs;
    private readonly ushort[] _leftClass, _rightClass;
    private short[,] _classPairs = new short[0, 0];

    private Face(FaceWeight weight, byte[] file)
    {
        Weight = weight;
        File = file;
        var horizontal = Table("hhea");
        // The file gives the descent as a negative number below the baseline. With 1900 and -500,
        // the size is 2400 units and one unit is 1/2400.
        var (ascent, descent) = (Short(horizontal, 4), -Short(horizontal, 6));
        _unit = 1f / (ascent + descent);
        Ascent = ascent * _unit;
        _advances = ReadAdvances(UShort(horizontal, 34));
        ReadCharacters();
        WidestDigit = "0123456789".Max(digit => AdvanceOf(digit));
        _hasClassPairs = new bool[_advances.Length];
        _leftClass = new ushort[_advances.Length];
        _rightClass = new ushort[_advances.Length];
        ReadKerning();
    }

    public FaceWeight Weight { get; }

    /// <summary>The TrueType file.</summary>
    public ReadOnlyMemory<byte> File { get; }

    /// <summary>The length of one unit of the outlines in the file.</summary>
    internal float Unit => _unit;

    /// <summary>The height of a line above its baseline.</summary>
    public float Ascent { get; }

    /// <summary>The advance of the widest digit.</summary>
    public float WidestDigit { get; }

    /// <summary>
    /// The value of the weight is the index, so the enum has to count from 0 without gaps.
    /// </summary>
    public static Face Of(FaceWeight weight) => Weights[(int)weight].Value;

    /// <summary>The distance from a letter's origin to that of the next one.</summary>
    public float AdvanceOf(int character) => _advances[GlyphOf(character)];

    /// <summary>The correction of the advance for a pair of letters; below 0 they are closer.</summary>
    public float KerningOf(int left, int right)
    {
        var (first, second) = (GlyphOf(left), GlyphOf(right));
        // The key holds the left glyph in the upper 16 bits: glyphs 3 and 5 give 0x00030005. A
        // pair listed singly wins over its classes, even with the value 0.
        if (_pairs.TryGetValue((uint)first << 16 | second, out var pair))
            return pair * _unit;
        return _hasClassPairs[first] ? _classPairs[_leftClass[first], _rightClass[second]] * _unit : 0;
    }

    /// <summary>
    /// As unsigned numbers, negative characters are large, so they get glyph 0 like those beyond
    /// the array.
    /// </summary>
    internal ushort GlyphOf(int character) => (uint)character < Plane ? _glyphs[character] : (ushort)0;

    // ---- the file

    private float[] ReadAdvances(int count)
    {
        var table = Table("hmtx");
        var advances = new float[UShort(Table("maxp"), 4)];
        // The table has full records of 4 bytes for the first glyphs only; the rest share the last
        // advance. With a count of 3, glyph 7 uses record 2, at byte 8.
        for (var i = 0; i < advances.Length; i++)
            advances[i] = UShort(table, 4 * Math.Min(i, count - 1)) * _unit;
        return advances;
    }

    private void ReadCharacters()
    {
        var table = Table("cmap");
        for (var i = 0; i < UShort(table, 2); i++)
        {
            // Each record has 8 bytes after a header of 4, and its last 4 bytes are the map's
            // offset from the start of the table.
            var map = table[(int)UInt(table, 8 + 8 * i)..];
            if (UShort(map, 0) != 12)
                continue;
            for (var group = 0; group < UInt(map, 12); group++)
            {
                var at = 16 + 12 * group;
                var (first, last, glyph) = (UInt(map, at), UInt(map, at + 4), UInt(map, at + 8));
                // A group maps consecutive characters to consecutive glyphs: if 65 to 90 start at
                // glyph 10, character 67 gets 12. The check against Plane keeps the index within
                // the array.
                for (var character = first; character <= last && character < Plane; character++)
                    _glyphs[character] = (ushort)(glyph + character - first);
            }

            return;
        }

        throw new InvalidDataException($"The face {Weight} has no character map of format 12.");
    }

    private void ReadKerning()
    {
        var table = Table("GPOS");
        var features = table[UShort(table, 6)..];
        var lookups = table[UShort(table, 8)..];
        for (var i = 0; i < UShort(features, 0); i++)
        {
            // A record is a tag of 4 bytes and an offset of 2. The first kerning feature is used,
            // and the search ends there.
            if (!features.Slice(2 + 6 * i, 4).SequenceEqual("kern"u8))
                continue;
            var feature = features[UShort(features, 6 + 6 * i)..];
            for (var j = 0; j < UShort(feature, 2); j++)
                ReadPairs(lookups[UShort(lookups, 2 + 2 * UShort(feature, 4 + 2 * j))..]);
            return;
        }
    }

    private void ReadPairs(ReadOnlySpan<byte> lookup)
    {
        const int pairs = 2, advanceOnly = 4;
        // The type belongs to the whole lookup, so one that doesn't adjust pairs is passed over
        // without reading a subtable.
        for (var i = 0; i < UShort(lookup, 4) && UShort(lookup, 0) == pairs; i++)
        {
            var table = lookup[UShort(lookup, 6 + 2 * i)..];
            // Accepts subtables that change just the advance of the left glyph. Each value is then
            // a single 16-bit number, on which the strides below rely.
            if (UShort(table, 4) != advanceOnly || UShort(table, 6) != 0)
                continue;
            var covered = ReadCoverage(table[UShort(table, 2)..]);
            if (UShort(table, 0) == 1)
            {
                for (var j = 0; j < covered.Count; j++)
                {
                    // The sets are in the order of the coverage, so set j belongs to the glyph
                    // covered[j]. TryAdd lets the earliest value for a pair stand.
                    var set = table[UShort(table, 10 + 2 * j)..];
                    for (var k = 0; k < UShort(set, 0); k++)
                        _pairs.TryAdd((uint)covered[j] << 16 | UShort(set, 2 + 4 * k), Short(set, 4 + 4 * k));
                }

                continue;
            }

            foreach (var glyph in covered)
                _hasClassPairs[glyph] = true;
            ReadClasses(table[UShort(table, 8)..], _leftClass);
            ReadClasses(table[UShort(table, 10)..], _rightClass);
            _classPairs = new short[UShort(table, 12), UShort(table, 14)];
            for (var left = 0; left < _classPairs.GetLength(0); left++)
            {
                // The matrix is stored row by row after 16 bytes. With 10 right classes, left 2
                // and right 3 are value 23, at byte 62.
                for (var right = 0; right < _classPairs.GetLength(1); right++)
                    _classPairs[left, right] = Short(table, 16 + 2 * (left * _classPairs.GetLength(1) + right));
            }
        }
    }

    /// <summary>
    /// Returns the glyphs in the order of the file, which ReadPairs needs to match them with their
    /// sets. Format 1 lists single glyphs, the other one ranges of 6 bytes.
    /// </summary>
    private static List<ushort> ReadCoverage(ReadOnlySpan<byte> table)
    {
        var glyphs = new List<ushort>();
        for (var i = 0; i < UShort(table, 2); i++)
        {
            if (UShort(table, 0) == 1)
            {
                glyphs.Add(UShort(table, 4 + 2 * i));
                continue;
            }

            // The counter is an int because a ushort would wrap around after 65535 and never end
            // the loop.
            for (int glyph = UShort(table, 4 + 6 * i); glyph <= UShort(table, 6 + 6 * i); glyph++)
                glyphs.Add((ushort)glyph);
        }

        return glyphs;
    }

    /// <summary>
    /// Fills in the class of each listed glyph: format 1 has a run of classes from a first glyph
    /// on, the other one ranges that share a class. Unlisted glyphs stay in class 0.
    /// </summary>
    private static void ReadClasses(ReadOnlySpan<byte> table, ushort[] classes)
    {
        if (UShort(table, 0) == 1)
        {
            for (var i = 0; i < UShort(table, 4); i++)
                classes[UShort(table, 2) + i] = UShort(table, 6 + 2 * i);
            return;
        }

        for (var i = 0; i < UShort(table, 2); i++)
        {
            for (int glyph = UShort(table, 4 + 6 * i); glyph <= UShort(table, 6 + 6 * i); glyph++)
                classes[glyph] = UShort(table, 8 + 6 * i);
        }
    }

    /// <summary>Finds a table of the file by its name of four letters.</summary>
    internal ReadOnlySpan<byte> Table(string tag)
    {
        var file = File.Span;
        for (var i = 0; i < UShort(file, 4); i++)
        {
            // Entries of 16 bytes follow a header of 12: tag, checksum, offset from the start of
            // the file, length.
            var entry = file[(12 + 16 * i)..];
            if (tag[0] == entry[0] && tag[1] == entry[1] && tag[2] == entry[2] && tag[3] == entry[3])
                return file.Slice((int)UInt(entry, 8), (int)UInt(entry, 12));
        }

        throw new InvalidDataException($"The face {Weight} has no table {tag}.");
    }

    private static ushort UShort(ReadOnlySpan<byte> data, int at) => BinaryPrimitives.ReadUInt16BigEndian(data[at..]);

    private static short Short(ReadOnlySpan<byte> data, int at) => BinaryPrimitives.ReadInt16BigEndian(data[at..]);

    private static uint UInt(ReadOnlySpan<byte> data, int at) => BinaryPrimitives.ReadUInt32BigEndian(data[at..]);

    /// <summary>Reads a file from the package's assembly, which is embedded as data: a list of names, then the files.</summary>
    private static byte[] ReadFile(FaceWeight weight)
    {
        // The assembly is read as plain data and not loaded, so its resource has to be found
        // through the metadata.
        using var package = new PEReader(typeof(Face).Assembly.GetManifestResourceStream("Inter")!);
        var metadata = package.GetMetadataReader();
        var handle = metadata.ManifestResources.First(resource => metadata.StringComparer.Equals(metadata.GetManifestResource(resource).Name, "!AvaloniaResources"));
        var resources = package.GetSectionData(package.PEHeaders.CorHeader!.ResourcesDirectory.RelativeVirtualAddress).GetReader();
        // Skips the length of 4 bytes that stands before the data of a resource.
        resources.Offset = (int)metadata.GetManifestResource(handle).Offset + sizeof(int);
        var length = resources.ReadInt32();
        // The list's length has just been read, so the files begin that many bytes after this
        // position; offsets in the list count from there.
        var files = resources.Offset + length;
        resources.ReadInt32();
        for (var left = resources.ReadInt32(); left > 0; left--)
        {
            var name = resources.ReadUTF8(resources.ReadByte());
            // Read before the name is compared, so that the reader stands at the next entry if
            // this one is skipped.
            var (offset, size) = (resources.ReadInt32(), resources.ReadInt32());
            if (name != $"/Assets/Inter-{weight}.ttf")
                continue;
            resources.Offset = files + offset;
            return resources.ReadBytes(size);
        }

        throw new InvalidDataException($"The package of the typeface holds no weight {weight}.");
    }
}
