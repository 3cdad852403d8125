/*
 * Checks how toggle and tab groups choose one member by its id and what they report when they do.
 * Every test builds its objects directly in a bare world, with New supplying toggles that already
 * carry an id. The groups' selection callbacks write ids into the shared notes, so the notes show
 * which choices were announced and in what order.
 */
namespace Vortane.Tests;

public sealed class TabTests : IDisposable
{
    private readonly World _world = new();
    private readonly List<string> _notes = [];

    public void Dispose() => _world.Dispose();

    private T New<T>(string id) where T : Toggle<string>, new()
    {
        var toggle = new SceneObject(_world, id, null, new UiRect()).Add<T>();
        toggle.Id = id;
        return toggle;
    }

    [Fact]
    public void OneTabShowsItsPage()
    {
        var group = new SceneObject(_world, "group").Add<TabGroup<string>>();
        var (gold, silver) = (New<Tab<string>>("gold"), New<Tab<string>>("silver"));
        var pages = new[] { "gold", "silver" }.Select(name => new SceneObject(_world, name).Add<TabPage>()).ToArray();
        group.TabSelected.Add((tab, _) => _notes.Add(tab.Id));
        group.Add(gold, pages[0]);
        group.Add(silver, pages[1]);
        // Adding a tab switches its page off, and nothing is chosen until somebody selects.
        Assert.Equal([false, false], pages.Select(page => page.SceneObject.Active));

        // Three choices follow but only two notes are expected, since the second click on silver
        // changes nothing.
        group.Select("gold");
        ((IClick)silver).Click(null);
        ((IClick)silver).Click(null);
        Assert.Equal([false, true], pages.Select(page => page.SceneObject.Active));
        Assert.Equal((false, true), (gold.IsActive, silver.IsActive));
        Assert.Equal(["gold", "silver"], _notes);

        // It is the id that clashes, not the object: these are new tabs, yet TryAdd refuses and
        // Add throws.
        Assert.False(group.TryAdd(New<Tab<string>>("gold"), pages[0]));
        Assert.Equal("Tab with id gold already registered", Assert.Throws<ArgumentException>(() => group.Add(New<Tab<string>>("gold"), pages[0])).Message);
        Assert.Equal("Tab with id copper not found", Assert.Throws<ArgumentException>(() => group.Select("copper")).Message);
    }

    [Fact]
    public void AListThatIsMadeAnewKeepsItsChoice()
    {
        var group = new SceneObject(_world, "group").Add<ToggleGroup<string>>();
        group.ToggleSelected.Add(toggle => _notes.Add(toggle.Id));
        var former = New<Toggle<string>>("Deutsch");
        group.Add(former);
        // A silent choice leaves no note, so the single note at the end must come from the later
        // Select.
        group.Select("Deutsch", silent: true);
        group.Remove("Deutsch");
        former.SceneObject.Destroy();
        _world.RunTicks(1);
        var next = New<Toggle<string>>("Deutsch");
        group.Add(next);
        // The same id was chosen before the removal. It must still count as a new choice, or the
        // new toggle would stay off.
        group.Select("Deutsch");
        Assert.True(next.IsActive);
        Assert.Equal(["Deutsch"], _notes);
    }
}
