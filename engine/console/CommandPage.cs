/*
 * Builds one input per command field: a drop-down if the field has options, a check box for a
 * bool, otherwise a text input. Accepted input is written to the field by Set, which then reads
 * the options of the drop-downs again. Text that is no valid number leaves the field unchanged and
 * waits in _unreadable, where it keeps Run from starting the command.
 */
using System.Globalization;

namespace Engine;

/// <summary>The fields of a command and the button that runs it.</summary>
internal sealed class CommandPage : ConsolePage
{
    private readonly ConsoleCommand _command;
    /// <summary>
    /// The callback of each row holds the same Values list, so the list must be refilled in place,
    /// not replaced.
    /// </summary>
    private readonly List<(ConsoleField Field, ConsoleDropDown Row, List<object> Values)> _choices = [];

    /// <summary>The texts of fields for numbers that contain no valid number.</summary>
    private readonly Dictionary<ConsoleField, string> _unreadable = [];

    public CommandPage(ConsoleCommand command, List<ConsoleField> fields) : base(command.Path[(command.Path.LastIndexOf('/') + 1)..])
    {
        _command = command;
        Console = command.Console;
        foreach (var field in fields)
            Add(field);
        // The drop-downs are created empty and their options can depend on any field, so this has
        // to follow the loop.
        RefreshChoices();
        Button("Run", Run, "primary");
    }

    private void Add(ConsoleField field)
    {
        if (field.HasOptions)
        {
            var values = new List<object>();
            var row = DropDown(field.Label, [], chosen: index => Set(field, values[index]));
            _choices.Add((field, row, values));
        }
        else if (field.Type == typeof(bool))
        {
            CheckBox(field.Label, (bool)field.Value!, on => Set(field, on));
        }
        else
        {
            TextInput(field.Label, Convert.ToString(field.Value, CultureInfo.InvariantCulture) ?? "", text => Read(field, text));
        }
    }

    private void Read(ConsoleField field, string text)
    {
        _unreadable.Remove(field);
        if (field.Type == typeof(string))
            Set(field, text);
        else if (int.TryParse(text, CultureInfo.InvariantCulture, out var number))
            Set(field, number);
        else
            _unreadable[field] = text;
    }

    private void Set(ConsoleField field, object value)
    {
        field.Value = value;
        RefreshChoices();
    }

    /// <summary>
    /// Updates the options, which can depend on any field. If the chosen value is no longer among them, the first one
    /// is chosen.
    /// </summary>
    private void RefreshChoices()
    {
        foreach (var (field, row, values) in _choices)
        {
            List<(string Shown, object Value)> options = [];
            Console.Try(field.Label, () => options = field.ReadOptions());
            values.Clear();
            values.AddRange(options.Select(option => option.Value));
            // A missing value gives -1, which becomes 0, the first option. With no options, a
            // string field is emptied and other types keep their value.
            var index = Math.Max(values.IndexOf(field.Value!), 0);
            if (values.Count > 0)
                field.Value = values[index];
            else if (field.Type == typeof(string))
                field.Value = "";
            row.SetOptions([.. options.Select(option => option.Shown)], index);
        }
    }

    private void Run()
    {
        // The first entry ends the method, so one problem is shown at a time and the command runs
        // only when there is none.
        foreach (var (field, text) in _unreadable)
        {
            Console.ShowProblem($"{field.Label} needs a whole number, and '{text}' is none.");
            return;
        }

        Console.Run(_command);
    }
}
