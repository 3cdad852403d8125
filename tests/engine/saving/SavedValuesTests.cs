/*
 * Stores values through SavedValues in a database file inside a temporary folder, then opens the
 * file again to see what has survived. Besides the plain round trip, the tests damage, lock or
 * block the file, or kill a process that is writing it. Each Open reports to the same recorder, so
 * its entries add up over all openings within a test. What the player has to learn is in Troubles,
 * what the log says in the recorder.
 */
namespace Engine.Tests;

public sealed class SavedValuesTests : IDisposable
{
    private readonly DirectoryInfo _folder = Directory.CreateTempSubdirectory();
    private readonly LogRecorder _recorder = new();
    private readonly string _path;

    /// <summary>
    /// The folder "players" does not exist yet; opening the file has to create it.
    /// </summary>
    public SavedValuesTests() => _path = Path.Combine(_folder.FullName, "players", "ann.db");

    public void Dispose() => _folder.Delete(recursive: true);

    [Fact]
    public void ValuesComeBackAsTheyWere()
    {
        using (var file = Open())
        {
            var saved = new SavedValues(file);
            saved.Set("text", "a 'b' \n ü");
            saved.Set("empty", "");
            saved.Set("number", -7);
            saved.Set("gone", 1);
            saved.Save();
            // Removed only after a Save, so the removal itself has to reach the file.
            saved.Remove("gone");
            saved.Save();
        }

        using var again = Open();
        var read = new SavedValues(again);
        Assert.Equal("a 'b' \n ü", read.GetText("text"));
        Assert.Equal(-7, read.GetInt("number"));
        Assert.True(read.Has("empty"));
        Assert.False(read.Has("gone"));
        Assert.Equal("", read.GetText("gone"));
        Assert.Equal(5, read.GetInt("gone", 5));
        // The key exists but its text is no number, so the fallback is returned.
        Assert.Equal(5, read.GetInt("text", 5));
    }

    [Fact]
    public async Task AChangeIsWrittenByItselfWithinASecond()
    {
        using var file = Open();
        using var world = new World(new WorldSettings { Saved = new SavedValues(file) });
        world.Tick(100);
        world.Saved.Set("number", 1);
        // Nine ticks make 0.9 seconds, and Save is not called.
        for (var i = 0; i < 9; i++)
            world.Tick(0.1f);
        // Asks the database itself, since SavedValues would also return a value that is not
        // written yet.
        Assert.Equal(1L, await file.Run(db => db.Read("SELECT value FROM saved WHERE key = 'number'")));
    }

    [Fact]
    public async Task WhatCouldNotBeWrittenIsWrittenLater()
    {
        using var file = Open();
        var saved = new SavedValues(file);
        // Makes each insert fail while the file stays readable.
        await file.Run(db => db.Run("CREATE TRIGGER full BEFORE INSERT ON saved BEGIN SELECT RAISE(ABORT, 'disk full'); END"));
        saved.Set("a", 1);
        saved.Set("b", 1);
        saved.Save();
        // Two changes were waiting, but the failed Save is logged once.
        Assert.Contains("disk full", Assert.Single(_recorder.Entries).Text);
        Assert.Equal([new ProfileTrouble(ProfileFault.NotKept, _path)], file.Troubles);
        await file.Run(db => db.Run("DROP TRIGGER full"));
        saved.Set("b", 2);
        saved.Tick(11);
        // "a" is kept from the failed Save, and "b" has its newer value. Nobody calls Save again:
        // the tick of 11 seconds does the writing.
        Assert.Equal(["a1", "b2"], await file.Run(db => db.ReadAll("SELECT key || value FROM saved", row => row.GetString(0))));
    }

    /// <summary>
    /// The first case overwrites the start of the file with its header, the second only bytes 4096
    /// to 8191, the third leaves zero bytes.
    /// </summary>
    [Theory]
    [InlineData("no database at all", 0, 4096)]
    [InlineData("a page in its middle", 4096, 4096)]
    [InlineData("nothing left in it", 0, 0)]
    public void ADamagedFileIsSetAside(string why, int from, int length)
    {
        using (var file = Open())
        {
            var saved = new SavedValues(file);
            // Over 25,000 characters, so that the file is long enough to be damaged in its middle.
            for (var i = 0; i < 500; i++)
                saved.Set($"key {i}", new string('x', 50));
            saved.Save();
        }

        var bytes = File.ReadAllBytes(_path);
        if (length == 0)
            bytes = [];
        bytes.AsSpan(from, length).Fill(0xAB);
        File.WriteAllBytes(_path, bytes);
        using (var file = Open())
        {
            var saved = new SavedValues(file);
            // Nothing is taken over from a damaged file, even if only one page of it is broken.
            Assert.False(saved.Has("key 1"), why);
            Assert.Equal([new ProfileTrouble(ProfileFault.Damaged, _path + ".damaged")], file.Troubles);
            saved.Set("number", 1);
            saved.Save();
        }

        // The damaged file is kept byte for byte, and a new one in its place takes the values.
        Assert.Equal(bytes, File.ReadAllBytes(_path + ".damaged"));
        Assert.Equal(LogType.Warning, Assert.Single(_recorder.Entries).Type);
        using var again = Open();
        Assert.Equal(1, new SavedValues(again).GetInt("number"));
    }

    [Fact]
    public void AFileThatWasNeverFilledIsNotDamaged()
    {
        // A folder where SQLite wants its journal makes the first write fail, so the new file
        // stays empty. Such a file opens without trouble later, whereas one that was filled and
        // then emptied counts as damaged.
        Directory.CreateDirectory(_path + "-journal");
        using (var file = Open())
            Assert.Equal([new ProfileTrouble(ProfileFault.NotKept, _path)], file.Troubles);
        Assert.Empty(File.ReadAllBytes(_path));
        Directory.Delete(_path + "-journal");
        using var again = Open();
        Assert.Empty(again.Troubles);
    }

    [Theory]
    [InlineData("no folder", ProfileFault.NotKept, false)]
    [InlineData("a folder in place of the file", ProfileFault.NotKept, false)]
    [InlineData("another program keeps it locked", ProfileFault.NotKept, true)]
    [InlineData("no place beside the file", ProfileFault.NotKept, true)]
    [InlineData("no place beside a damaged file", ProfileFault.NeitherReadNorKept, false)]
    public void WithoutAFilePlayerGoesOnWithWhatCanBeRead(string why, ProfileFault fault, bool isRead)
    {
        if (why == "no folder")
        {
            File.WriteAllText(Path.Combine(_folder.FullName, "players"), "a file where the folder should be");
        }
        else if (why == "a folder in place of the file")
        {
            Directory.CreateDirectory(_path);
        }
        else
        {
            using (var file = Open())
            {
                var saved = new SavedValues(file);
                saved.Set("old", 1);
                saved.Save();
            }

            if (!isRead)
                File.WriteAllText(_path, new string('x', 9999));
            // A folder in the place of SQLite's write-ahead log, which therefore can't be created.
            if (why != "another program keeps it locked")
                Directory.CreateDirectory(_path + "-wal");
        }

        using var other = why == "another program keeps it locked" ? ProfileOpener.OpenDatabase(_path) : null;
        // Stays open until the test ends and so holds the lock during the opening below. It is
        // disposed before its connection.
        using var transaction = other?.BeginTransaction();
        using (var file = Open())
        {
            var saved = new SavedValues(file);
            saved.Set("number", 1);
            saved.Save();
            // The new value is there although the file can't keep it: play goes on from memory.
            Assert.Equal((1, isRead), (saved.GetInt("number"), saved.Has("old")));
            file.Report(ProfileFault.PartlyDamaged);
            // The failed Save has added no second trouble; the later one comes from Report alone.
            Assert.Equal([new ProfileTrouble(fault, _path), new ProfileTrouble(ProfileFault.PartlyDamaged, _path)], file.Troubles);
        }

        Assert.Equal(LogType.Error, _recorder.Entries[0].Type);
    }

    /// <summary>For a longer run: KILLS=200 dotnet test tests/engine --filter KilledAtAnyMoment</summary>
    [Fact]
    public void KilledAtAnyMomentTheLastTransactionIsWhole()
    {
        var rounds = int.Parse(Environment.GetEnvironmentVariable("KILLS") ?? "3");
        // The fixed seed repeats the random numbers, but not the exact moment of the kill.
        var random = new Random(1);
        var known = 0;
        for (var round = 0; round < rounds; round++)
        {
            known = SavingProcess.Kill("save", _path, known, random);
            using var file = Open();
            var saved = new SavedValues(file);
            Assert.Empty(_recorder.Entries);
            // The process may die after saving a number and before printing it: with 41 as the
            // last printed, the file holds 41 or 42.
            Assert.All(SavingProcess.Keys, key => Assert.InRange(saved.GetInt(key), known, known + 1));
            // The three keys are saved together, so different numbers would mean half a
            // transaction.
            Assert.Single(SavingProcess.Keys.Select(key => saved.GetInt(key)).Distinct());
            known = saved.GetInt("a");
        }
    }

    private ProfileFile Open() => ProfileFile.Open(_path, new Log(_recorder));
}
