/*
 * Turns one JSON value into one simple engine value: a number, text, vector, colour, length,
 * duration and the like. Find hands out the reader that the table holds for a type, and callers
 * run it with the JSON and a Scope. The small readers are built by Number and Numbers from a
 * description and a conversion, while types with several spellings have methods of their own. A
 * reader reports a value that it can't use through the scope and returns the failure marker
 * instead of throwing, so loading can go on and collect more errors.
 */
using System.Globalization;
using System.Text.Json;

namespace Engine.Reading;

/// <summary>Reads values that are written as one number, one text or a short list of numbers.</summary>
internal static class PlainReaders
{
    private const string ColorForm = "a colour: \"#RRGGBB\", \"#RRGGBBAA\", a name of the theme, or [r, g, b, a] from 0 to 1";
    private const string LayersForm = "a list of layers from 0 to 31, \"all\" or \"default\"";

    /// <summary>
    /// The fallback of ReadAlign, for texts that are no place or a place without both X and Y. It
    /// also reports the error if the text is no name of the enumeration either.
    /// </summary>
    private static readonly ValueReader AlignNames = ValueReaders.Enumeration(typeof(Align));
    /// <summary>
    /// Alpha is 1 if only three numbers are given: [1, 0.5, 0] is an opaque orange.
    /// </summary>
    private static readonly ValueReader ColorNumbers = Numbers(ColorForm, 3, 4, n => new Color(n[0], n[1], n[2], n.Length > 3 ? n[3] : 1));

    /// <summary>
    /// Types are matched exactly, without regard to base types. The floating-point entries also
    /// test for finite values, because a number such as 1e39 is parsed successfully as a float, but
    /// as infinity.
    /// </summary>
    private static readonly Dictionary<Type, ValueReader> ByType = new()
    {
        [typeof(string)] = (json, scope) => json.ValueKind == JsonValueKind.String ? json.GetString() : scope.FailExpecting(json, "text"),
        [typeof(bool)] = (json, scope) =>
            json.ValueKind is JsonValueKind.True or JsonValueKind.False ? json.GetBoolean() : scope.FailExpecting(json, "true or false"),
        [typeof(float)] = Number<float>("a number", (json, out number) => json.TryGetSingle(out number) && float.IsFinite(number)),
        [typeof(double)] = Number<double>("a number", (json, out number) => json.TryGetDouble(out number) && double.IsFinite(number)),
        [typeof(int)] = Number<int>("a whole number", (json, out number) => json.TryGetInt32(out number)),
        [typeof(long)] = Number<long>("a whole number", (json, out number) => json.TryGetInt64(out number)),
        [typeof(uint)] = Number<uint>("a whole number from 0 on", (json, out number) => json.TryGetUInt32(out number)),
        [typeof(ulong)] = Number<ulong>("a whole number from 0 on", (json, out number) => json.TryGetUInt64(out number)),
        [typeof(byte)] = Number<byte>("a whole number from 0 to 255", (json, out number) => json.TryGetByte(out number)),
        [typeof(short)] = Number<short>("a whole number from -32768 to 32767", (json, out number) => json.TryGetInt16(out number)),
        [typeof(ushort)] = Number<ushort>("a whole number from 0 to 65535", (json, out number) => json.TryGetUInt16(out number)),
        [typeof(Vector2)] = Numbers("[x, y]", 2, 2, n => new Vector2(n[0], n[1])),
        [typeof(Vector3)] = Numbers("[x, y, z]", 3, 3, n => new Vector3(n[0], n[1], n[2])),
        [typeof(Vector4)] = Numbers("four numbers: [ … ]", 4, 4, n => new Vector4(n[0], n[1], n[2], n[3])),
        [typeof(Quaternion)] = Numbers("degrees about the axes: [x, y, z]", 3, 3, n => Angles.FromEuler(new Vector3(n[0], n[1], n[2]))),
        [typeof(Rect)] = Numbers("[x, y, width, height]", 4, 4, n => new Rect(n[0], n[1], n[2], n[3])),
        [typeof(Color)] = ReadColor,
        [typeof(LayerMask)] = ReadLayers,
        [typeof(Term)] = ReadTerm,
        [typeof(Place)] = ReadPlace,
        [typeof(Align)] = ReadAlign,
        [typeof(Length)] = ReadLength,
        [typeof(Ease)] = ReadEase,
        [typeof(TimeSpan)] = ReadDuration,
        [typeof(DateTime)] = ReadMoment,
    };

    /// <summary>
    /// A delegate of its own, because the TryGet methods of JsonElement return the number through
    /// an out parameter, which Func can't express.
    /// </summary>
    private delegate bool TryRead<T>(JsonElement json, out T number);

    /// <summary>Null for types that are written in other ways.</summary>
    public static ValueReader? Find(Type type) => ByType.GetValueOrDefault(type);

    /// <summary>
    /// The kind is tested first because the TryGet methods throw on anything but a JSON number.
    /// They return false for a number that doesn't fit the type, so 300 for a byte or 1.5 for an
    /// int ends in the error with the given form.
    /// </summary>
    private static ValueReader Number<T>(string form, TryRead<T> tryRead) where T : struct => (json, scope) =>
        json.ValueKind == JsonValueKind.Number && tryRead(json, out var number) ? number : scope.FailExpecting(json, form);

    /// <summary>
    /// Both limits are inclusive, and "make" only runs with an array whose length lies between
    /// them. It can therefore index up to "fewest" without a test, but has to check the length for
    /// anything beyond that, as the colour does.
    /// </summary>
    private static ValueReader Numbers(string form, int fewest, int most, Func<float[], object> make) => (json, scope) =>
    {
        // GetArrayLength throws on other kinds, so the test for an array has to come first.
        if (json.ValueKind != JsonValueKind.Array || json.GetArrayLength() < fewest || json.GetArrayLength() > most)
            return scope.FailExpecting(json, form);
        var numbers = new float[json.GetArrayLength()];
        var i = 0;
        foreach (var item in json.EnumerateArray())
        {
            // The error points at the item and not at the list, and the first bad item ends the
            // reading.
            if (item.ValueKind != JsonValueKind.Number || !item.TryGetSingle(out var number) || !float.IsFinite(number))
                return scope.FailExpecting(item, "a number");
            numbers[i++] = number;
        }

        return make(numbers);
    };

    /// <summary>
    /// Anything but text goes to ColorNumbers, which also reports kinds that are no array. A text
    /// is tried as a written colour first and only then as a name of the theme.
    /// </summary>
    private static object? ReadColor(JsonElement json, Scope scope)
    {
        if (json.ValueKind != JsonValueKind.String)
            return ColorNumbers(json, scope);
        var text = json.GetString()!;
        if (Color.TryParse(text, out var color))
            return color;
        // Explain returns null if the theme knows the name. Its message is dropped here, because
        // the text may just as well have been meant as a hex colour, so the error lists all forms.
        return Theme.BuiltIn.Explain(ThemePart.Color, text) is null ? Theme.BuiltIn.ColorOf(text) : scope.FailExpecting(json, ColorForm);
    }

    /// <summary>
    /// Builds a mask with one bit per layer: [0, 3] gives 1 | 8 = 9. An empty list gives a mask
    /// without layers, and a layer that is listed twice changes nothing.
    /// </summary>
    private static object ReadLayers(JsonElement json, Scope scope)
    {
        if (json.ValueKind == JsonValueKind.String && json.ValueEquals("all"u8))
            return LayerMask.All;
        if (json.ValueKind == JsonValueKind.String && json.ValueEquals("default"u8))
            return LayerMask.Default;
        if (json.ValueKind != JsonValueKind.Array)
            return scope.FailExpecting(json, LayersForm);
        var bits = 0u;
        foreach (var item in json.EnumerateArray())
        {
            // The range has to be tested before the shift, because C# uses only the lowest five
            // bits of the shift count: layer 32 would silently become layer 0.
            if (item.ValueKind != JsonValueKind.Number || !item.TryGetInt32(out var layer) || layer is < 0 or > 31)
                return scope.FailExpecting(json, LayersForm);
            bits |= 1u << layer;
        }

        return new LayerMask(bits);
    }

    /// <summary>
    /// Doesn't test whether a text exists for the term. If the request has thorough checks, the
    /// term is noted with its place, and they compare it with the languages once loading is done.
    /// </summary>
    private static object ReadTerm(JsonElement json, Scope scope)
    {
        if (json.ValueKind != JsonValueKind.String)
            return scope.FailExpecting(json, "a term, as text");
        var term = json.GetString()!;
        scope.Request.Checks?.NoteTerm(term, json, scope);
        return new Term(term);
    }

    private static object ReadPlace(JsonElement json, Scope scope) =>
        TryGetPlace(json, out var place) ? place : scope.FailExpecting(json, $"one of \"{string.Join("\", \"", Place.ByName.Keys)}\"");

    /// <summary>The words for a place, such as "top left", work here too.</summary>
    private static object? ReadAlign(JsonElement json, Scope scope) =>
        TryGetPlace(json, out var place) && place is { X: { } x, Y: { } y } ? AlignExtensions.At(x, 1 - y) : AlignNames(json, scope);

    /// <summary>
    /// False for other kinds as well as for unknown names, without reporting anything. ReadPlace
    /// turns that into an error, while ReadAlign goes on to the names of the enumeration.
    /// </summary>
    private static bool TryGetPlace(JsonElement json, out Place place)
    {
        place = default;
        return json.ValueKind == JsonValueKind.String && Place.ByName.TryGetValue(json.GetString()!, out place);
    }

    /// <summary>
    /// A number is a length in units, "50%" is the share 0.5, and other text is looked up among the
    /// sizes of the theme.
    /// </summary>
    private static object ReadLength(JsonElement json, Scope scope)
    {
        if (json.ValueKind == JsonValueKind.Number && json.TryGetSingle(out var units))
            return new Length(units);
        if (json.ValueKind != JsonValueKind.String)
            return scope.FailExpecting(json, "a number, a size of the theme or a part of the parent: \"50%\"");
        var name = json.GetString()!;
        // The invariant culture keeps "12.5%" the same on machines that write a decimal comma. If
        // the part before the sign is no number, the text falls through to the theme, which then
        // explains the problem.
        if (name.EndsWith('%') && float.TryParse(name.AsSpan(0, name.Length - 1), CultureInfo.InvariantCulture, out var percent))
            return new Length(percent / 100, IsShare: true);
        return Theme.BuiltIn.Explain(ThemePart.Size, name) is { } problem
            ? scope.Fail(json, problem) : new Length(Theme.BuiltIn.Size(name));
    }

    private static object ReadEase(JsonElement json, Scope scope)
    {
        // The reader for curves has already reported its error if no Curve comes back, so the
        // marker is passed on without a second message.
        if (json.ValueKind == JsonValueKind.Array)
            return ValueReaders.Of(typeof(Curve))(json, scope) is Curve curve ? Ease.By(curve.At) : Scope.Failed;
        return json.ValueKind == JsonValueKind.String && Ease.ByName.TryGetValue(json.GetString()!, out var ease)
            ? ease : scope.FailExpecting(json, $"one of {string.Join(", ", Ease.ByName.Keys)}, or the keys of a curve");
    }

    /// <summary>
    /// The format "c" doesn't depend on the culture: "1.02:00:00" is 26 hours. It also accepts a
    /// leading minus.
    /// </summary>
    private static object ReadDuration(JsonElement json, Scope scope) =>
        json.ValueKind == JsonValueKind.String
        && TimeSpan.TryParseExact(json.GetString(), "c", CultureInfo.InvariantCulture, out var duration)
            ? duration : scope.FailExpecting(json, "a duration: \"hours:minutes:seconds\", with \"days.\" before it if need be");

    /// <summary>
    /// Only a time that ends in "Z" gets the kind Utc. One with an offset such as "+02:00" is read
    /// as local time and one without either as unspecified, so both are refused.
    /// </summary>
    private static object ReadMoment(JsonElement json, Scope scope) =>
        json.ValueKind == JsonValueKind.String && json.TryGetDateTime(out var moment) && moment.Kind == DateTimeKind.Utc
            ? moment : scope.FailExpecting(json, "a moment: \"2030-12-31T18:00:00Z\"");
}
