/*
 * Gives the console access to the marked fields of a command by reflection. Of wraps them, and
 * DevConsole.Choose hands the list to a CommandPage, or runs the command at once if it is empty.
 * Value reads and writes the field of that very command object, so Execute sees what was set.
 * ReadOptions needs an options method, so check HasOptions first.
 */
using System.Collections;
using System.Globalization;
using System.Reflection;
using System.Text.RegularExpressions;

namespace Engine;

/// <summary>A field of a command in the console.</summary>
internal sealed partial class ConsoleField
{
    private readonly ConsoleCommand _command;
    private readonly FieldInfo _field;
    private readonly MethodInfo? _options;

    private ConsoleField(ConsoleCommand command, FieldInfo field, string? options)
    {
        _command = command;
        _field = field;
        // Choose catches this and shows the message, so a command with a field of another type
        // opens no page.
        if (field.FieldType != typeof(string) && field.FieldType != typeof(int) && field.FieldType != typeof(bool))
            throw new NotSupportedException($"{command.GetType().Name}.{field.Name} is a {field.FieldType.Name}; the console sets texts, whole numbers and bools.");
        if (options is null)
            return;
        const BindingFlags all = BindingFlags.Instance | BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.FlattenHierarchy;
        // Only a method without parameters is found. A wrong name fails here, before there is a
        // page.
        _options = command.GetType().GetMethod(options, all, Type.EmptyTypes)
            ?? throw new MissingMethodException(command.GetType().Name, options);
    }

    /// <summary>"CurrencyId" is shown as "Currency id".</summary>
    public string Label
    {
        get
        {
            // A capital counts if it follows a small letter or a digit: "_level2Boss" becomes
            // "level2 boss", then "Level2 boss".
            var words = WordStart().Replace(_field.Name.TrimStart('_'), match => " " + match.Value.ToLowerInvariant());
            return char.ToUpperInvariant(words[0]) + words[1..];
        }
    }

    public Type Type => _field.FieldType;

    public bool HasOptions => _options is not null;

    public object? Value
    {
        get => _field.GetValue(_command);
        set => _field.SetValue(_command, value);
    }

    /// <summary>The fields of a command in the order of their declaration, those of its base class first.</summary>
    public static List<ConsoleField> Of(ConsoleCommand command)
    {
        var fields = new List<ConsoleField>();
        for (var level = command.GetType(); level is not null; level = level.BaseType)
        {
            // Reading one class at a time also finds private fields of base classes, and inserting
            // at 0 puts those before the fields of derived classes.
            fields.InsertRange(0, level
                .GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly)
                .OrderBy(field => field.MetadataToken)
                .Select(field => (Field: field, Mark: field.GetCustomAttribute<ConsoleFieldAttribute>()))
                .Where(pair => pair.Mark is not null)
                .Select(pair => new ConsoleField(command, pair.Field, pair.Mark!.Options)));
        }

        return fields;
    }

    /// <summary>The current options, each with its text and its value.</summary>
    public List<(string Shown, object Value)> ReadOptions()
    {
        var options = new List<(string, object)>();
        var given = _options!.Invoke(_options.IsStatic ? null : _command, BindingFlags.DoNotWrapExceptions, null, null, null);
        // A dictionary is enumerable too, so this check must come first.
        if (given is IDictionary map)
        {
            foreach (DictionaryEntry entry in map)
                Add(entry.Key, entry.Value);
        }
        else
        {
            foreach (var value in (IEnumerable?)given ?? Array.Empty<object>())
                Add(value, value);
        }

        return options;

        // Converts a value to the type of the field, so that Value accepts it: the number 5
        // becomes "5" for a text. Null becomes "" for a text but throws for a number or a bool.
        void Add(object? shown, object? value) => options.Add((
            Convert.ToString(shown, CultureInfo.InvariantCulture) ?? "",
            Convert.ChangeType(value, Type, CultureInfo.InvariantCulture) ?? ""));
    }

    [GeneratedRegex("(?<=[a-z0-9])[A-Z]")]
    private static partial Regex WordStart();
}
