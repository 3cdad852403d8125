/*
 * Checks a collection of objects by key with its events, and a repository that keeps one such
 * collection per key type. Handlers write to a list whether key 1 is present, which shows that the
 * change was already made.
 */
namespace Vortane.Infrastructure.Tests;

public class ObjectCollectionTests
{
    [Fact]
    public void EventsComeAfterTheChange()
    {
        var mines = new Mines();
        var heard = new List<string>();
        mines.Added += mine => heard.Add($"+{mine} {mines.Contains(1)}");
        mines.Removed += mine => heard.Add($"-{mine} {mines.Contains(1)}");
        mines.Add(1, "a");
        mines.Add(1, "b");
        mines[1] = "c";
        Assert.Equal(["c"], mines);
        mines.Remove(1);
        mines.Remove(1);
        mines.Add(1, "d");
        mines.Dispose();
        // Replacing "a" by "b" tells of the addition but of no removal. Setting by index, removing
        // an absent key and emptying by Dispose tell nothing, so "c" and "d" have no line of their
        // own on those steps.
        Assert.Equal(["+a True", "+b True", "-c False", "+d True"], heard);
        Assert.Empty(mines);
        Assert.Throws<KeyNotFoundException>(() => mines.Get(1));
    }

    [Fact]
    public void RepositoryHasOneCollectionForEachTypeOfKey()
    {
        var repository = new ObjectCollectionRepository<string>();
        var latest = new Mines();
        repository.Add(new Mines());
        repository.Add(latest);
        // Both collections have uint keys, so the later one takes the place of the earlier.
        Assert.Same(latest, repository.Get<uint>());
        Assert.Same(latest, ((IReadOnlyObjectCollectionRepository<string>)repository).Get<uint>());
        Assert.False(repository.Contains<string>());
        Assert.Throws<KeyNotFoundException>(() => repository.Get<string>());
    }

    private sealed class Mines : ObjectBaseCollection<uint, string>;
}
