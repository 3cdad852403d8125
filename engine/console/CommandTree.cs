/*
 * Shows the commands as a tree that can be folded, below a search field. Fill rebuilds the rows
 * from the console's commands, the search text and the folded paths, and runs again when the
 * search changes or a folder is clicked. A search ignores folding, so matches in folded folders
 * are visible. Clicking a command or submitting a search hands the command to the console.
 */
namespace Engine;

/// <summary>
/// All commands, in folders according to their paths. A search finds those whose paths contain all of its words.
/// </summary>
internal sealed class CommandTree
{
    private const float Indent = 28;
    private const float MarkSize = 14;

    private readonly DevConsole _console;
    private readonly UiRect _root;
    private readonly TextField _search;
    private readonly ScrollView _list;
    /// <summary>
    /// Holds full folder paths such as "a/b", which outlive the rows that Fill destroys.
    /// </summary>
    private readonly HashSet<string> _folded = [];
    private readonly List<ConsoleCommand> _found = [];

    public CommandTree(UiRect parent, DevConsole console)
    {
        _console = console;
        _root = parent.AddColumn().Rect;
        ConsoleWindow.Grow(_root);
        _search = _root.AddTextField(placeholder: "Find a command", changed: _ => Fill());
        _search.Submitted.Add(_ => RunFirst());
        _list = _root.AddList("xs");
        ConsoleWindow.Grow(_list.Viewport);
        Fill();
    }

    public void Show()
    {
        _root.SceneObject.Active = true;
        _search.Text = "";
        _search.Focus();
    }

    public void Hide() => _root.SceneObject.Active = false;

    public void Fill()
    {
        foreach (var row in _list.Content.SceneObject.Children)
            row.Destroy();
        var words = _search.Text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        _found.Clear();
        // Without words, All is true for each command, so an empty search lists everything.
        _found.AddRange(_console.Commands.Where(command => words.All(word => command.Path.Contains(word, StringComparison.OrdinalIgnoreCase))));
        if (_found.Count == 0)
            _list.Content.AddText(_console.CommandsCreated ? "No command has all these words." : "The commands come with the game's services.", "small");
        // Folders are compared only with the previous command, so commands of one folder must be
        // adjacent or its row appears twice.
        string[] before = [];
        foreach (var command in _found)
        {
            var parts = command.Path.Split('/');
            AddFolders(parts, before, isSearch: words.Length > 0);
            before = parts;
            if (words.Length > 0 || !IsFolded(parts, parts.Length - 1))
                _list.Content.AddEntry(parts[^1], clicked: () => _console.Choose(command), indent: Indent * parts.Length);
        }
    }

    /// <summary>Adds the folders of a command that the command before it doesn't share.</summary>
    private void AddFolders(string[] parts, string[] before, bool isSearch)
    {
        for (var depth = 0; depth < parts.Length - 1; depth++)
        {
            // After "a/b/x", "a/c/y" skips "a" and adds "c". The length check keeps a previous
            // command named "a" from counting as folder "a".
            if (before.Length > depth + 1 && parts.AsSpan(0, depth + 1).SequenceEqual(before.AsSpan(0, depth + 1)))
                continue;
            // A folded folder above hides all deeper ones too, hence no further iteration.
            if (!isSearch && IsFolded(parts, depth))
                return;
            var path = string.Join('/', parts[..(depth + 1)]);
            var folder = _list.Content.AddEntry(parts[depth], clicked: () => Fold(path), indent: Indent * (depth + 1));
            folder.GetBelow<Text>(inactive: true)!.Role = "small";
            var mark = ((UiRect)folder.Transform).AddText(!isSearch && _folded.Contains(path) ? "▶" : "▼", "label");
            mark.Size = MarkSize;
            // The mark is indented one level less than its label, so it stands in front of it.
            mark.Rect.Stretch(new Insets(Theme.BuiltIn.Spacing("m") + Indent * depth, 0, 0, 0));
        }
    }

    private bool IsFolded(string[] parts, int depth)
    {
        // Checks only the folders above this depth, so a folded folder keeps its own row and can
        // be unfolded.
        for (var i = 1; i <= depth; i++)
        {
            if (_folded.Contains(string.Join('/', parts[..i])))
                return true;
        }

        return false;
    }

    private void Fold(string path)
    {
        if (!_folded.Remove(path))
            _folded.Add(path);
        Fill();
        _search.Focus();
    }

    private void RunFirst()
    {
        // Submitting an empty search would otherwise choose the first of all commands.
        if (_search.Text != "" && _found.Count > 0)
            _console.Choose(_found[0]);
    }
}
