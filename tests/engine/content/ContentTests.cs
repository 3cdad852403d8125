/*
 * Feeds small files from memory to Content and checks the objects, the errors and the sharing that
 * result. Nearly all tests build their files with ContentTexts and pass them to Read, which adds
 * this assembly so that the type names in the JSON can be found. They then load by address with
 * LoadNow or Load, by label or pattern with LoadLabel, or call Check, which looks through the
 * whole content and returns its faults. Loaded objects are shared within one Content, so many
 * checks compare references and not just values.
 */
using System.Text;

namespace Engine.Tests;

public class ContentTests
{
    /// <summary>
    /// One large file covers the ways to write a field, along with a comment and trailing commas,
    /// which the reader must accept. The two units refer to each other, so neither can be finished
    /// before the other has been created.
    /// </summary>
    [Fact]
    public void FilesReferToEachOtherInCircles()
    {
        var content = Read(new()
        {
            ["units/bandit.json"] = """
                {
                  "type": "TestUnit", // who
                  "health": 7.5, "kind": "Boss", "places": ["Sea", "Air"], "color": "#FF0000", "size": [1, 2, 3], "range": [2, 5],
                  "rest": "00:01:30", "layers": [0, 21], "rival": "sniper", "target": "units/sniper",
                  "body": "templates/body", "renderer": "templates/body:MeshRenderer",
                  "bonus": { "type": "TestPrize<TestUnit>", "thing": "bandit" }, "other": { "type": "Engine.Tests.TestHealing+TestTwin" },
                  "counts": { "Boss": 2 }, "slow": { "min": 1 }, "rise": [[0, 1], [2, 3]], "way": "InBack", "later": "bandit",
                }
                """,
            ["units/sniper.json"] = """{ "type": "TestUnit", "rival": "units/bandit", "places": "Land|Sea", "target": "body:TestLimbs", "way": [[0, 0], [0.5, 1]] }""",
            ["templates/body.json"] = """
                { "components": [
                  { "type": "MeshRenderer", "sortingOrder": 4, "on": false },
                  { "type": "TestLimbs", "hand": "#", "renderer": "#:MeshRenderer" } ] }
                """,
        });

        // The short name is enough as long as it leads to one file; the full address is
        // units/bandit.
        var bandit = content.LoadNow<TestUnit>("bandit");
        Assert.Equal((7.5f, TestKind.Boss, TestPlaces.Sea | TestPlaces.Air), (bandit.Health, bandit.Kind, bandit.Places));
        // A list fills a range in order, an object by field name. Slow names just its min, so its
        // max stays 0.
        Assert.Equal((new Color(1, 0, 0), new Vector3(1, 2, 3), new TestRange(2, 5), new TestRange(1, 0)), (bandit.Color, bandit.Size, bandit.Range, bandit.Slow));
        // Layers are written as numbers and become bits: 0 and 21 give 1 | 1 << 21.
        Assert.Equal((TimeSpan.FromSeconds(90), new LayerMask(1 | 1 << 21)), (bandit.Rest, bandit.Layers));
        Assert.Same(bandit, bandit.Rival!.Rival);
        // Rival uses the short name and Target the full address, yet both must lead to one object.
        Assert.Same(bandit.Rival, bandit.Target);
        // Flags may stand in one string with a bar between them, as here, or in a list, as for
        // bandit.
        Assert.Equal(TestPlaces.Land | TestPlaces.Sea, bandit.Rival.Places);
        // The part after the colon picks a component of the template, so Renderer is the one with
        // order 4 that is switched off.
        Assert.Equal(("body", 4, false), (bandit.Body!.Name, bandit.Renderer!.SortingOrder, bandit.Renderer.SwitchedOn));
        // A lone # inside a template means the object that holds the component, here body itself.
        Assert.Same(bandit.Body, Assert.IsType<TestLimbs>(bandit.Rival.Target).Hand);
        Assert.Same(bandit, Assert.IsType<TestPrize<TestUnit>>(bandit.Bonus).Thing);
        // Two classes are called TestTwin, so the file has to write the full name with its outer
        // class.
        Assert.IsType<TestHealing.TestTwin>(bandit.Other);
        // Rise is a curve through (0, 1) and (2, 3), which gives 2 at 1. Later keeps an address
        // instead of the object, and the short name has been completed to units/bandit.
        Assert.Equal((2, 2f, "units/bandit"), (bandit.Counts[TestKind.Boss], bandit.Rise!.At(1), bandit.Later!.Address));
        // A way is either the name of an ease or a list of points. The sniper's goes from (0, 0)
        // to (0.5, 1), so it gives 0.5 at 0.25.
        Assert.Equal((Ease.InBack.At(0.5f), 0.5f), (bandit.Way.At(0.5f), bandit.Rival.Way.At(0.25f)));
    }

    /// <summary>
    /// An asset with 'from' starts with the values of another and changes some of them. Here the
    /// starting point itself must stay as it was, even where the change lies deep inside a nested
    /// object or list.
    /// </summary>
    [Fact]
    public void AnAssetMayBeginAsAnotherOne()
    {
        var content = Read(new()
        {
            ["units/hopper.json"] = """{ "type": "TestUnit", "health": 5, "kind": "Boss", "range": [2, 5], "rival": "hopper", "bonus": { "type": "TestPrize<TestUnit>", "thing": "hopper", "count": 2 } }""",
            ["units/hopper-night.json"] = """{ "type": "TestUnit", "from": "hopper", "health": 8, "set": { "range.max": 6, "bonus.count": 3 } }""",
            ["units/hopper-dawn.json"] = """{ "set": { "bonus.count": 4 }, "from": "hopper-night", "type": "TestUnit" }""",
            ["day.json"] = """{ "type": "TestLadder", "chief": "hopper", "levels": [{ "title": "one", "prize": "hopper" }, { "title": "two", "prize": "hopper" }] }""",
            ["night.json"] = """{ "type": "TestLadder", "from": "day", "set": { "levels[1].prize": "hopper-night" } }""",
        });
        // Night takes 5, 2-5 and 2 from hopper and turns them into 8, 2-6 and 3. Dawn starts from
        // night and changes just the count to 4. It writes 'set' before 'from' and 'type', so the
        // order of these keys must not matter. Hopper and night keep their own counts, hence each
        // asset needs a bonus object of its own.
        Assert.Equal(["hopper 5 2-5 2", "hopper-night 8 2-6 3", "hopper-dawn 8 2-6 4"], new[] { "hopper", "hopper-night", "hopper-dawn" }
            .Select(content.LoadNow<TestUnit>).Select(unit => $"{unit.Name} {unit.Health} {unit.Range.Min}-{unit.Range.Max} {((TestPrize<TestUnit>)unit.Bonus!).Count}"));
        Assert.Equal(["one hopper", "two hopper-night"], content.LoadNow<TestLadder>("night").Levels.Select(level => $"{level.Title} {level.Prize.Name}"));
        // Day is loaded after night on purpose: had the change to levels[1] gone into a shared
        // list, it would show here.
        Assert.Equal(["one hopper", "two hopper"], content.LoadNow<TestLadder>("day").Levels.Select(level => $"{level.Title} {level.Prize.Name}"));
    }

    [Fact]
    public async Task OneObjectServesEveryWayToIt()
    {
        var content = Read(new()
        {
            ["units/b.json"] = """{ "type": "TestUnit" }""",
            ["units/a.json"] = """{ "type": "TestUnit", "later": "b" }""",
            ["units/ladder.json"] = """{ "type": "TestLadder", "chief": "a", "units": ["b", "units/*"] }""",
            ["units/readme.md"] = "All units lie here.",
            ["labels/all.json"] = """{ "type": "AssetLabel", "assets": ["b", "units/*"] }""",
        });
        // The second load starts before the first is awaited and uses the other form of the
        // address. Both must still end in one object.
        var first = content.Load<TestUnit>("units/a");
        var second = content.Load<TestUnit>("a");
        var (a, b) = (await first, content.LoadNow<TestUnit>("b"));
        Assert.Same(a, await second);
        Assert.Same(b, await a.Later!.Load(content));
        // The entry b comes first, then the pattern adds a and b, so a list field keeps the
        // repeated b. The ladder and the readme lie in the same folder but are no TestUnit and are
        // left out.
        Assert.Equal([b, a, b], content.LoadNow<TestLadder>("ladder").Units);
        // A label names the same entries as the ladder but gives each asset once, at its first
        // place.
        Assert.Equal([b, a], await content.LoadLabel<TestUnit>("all"));
        Assert.Equal([a, b], await content.LoadLabel<ITestTarget>("units/*"));
        // What is already loaded comes back as a finished task, so a caller doesn't have to wait a
        // frame for it.
        Assert.True(content.Load<TestUnit>("a").IsCompletedSuccessfully && content.LoadLabel<TestUnit>("all").IsCompletedSuccessfully);
    }

    /// <summary>
    /// Each row gives a reason, the text of x.json and the full error message. A message line
    /// consists of the file, the line number, the path of the field and the fault. Lines count from
    /// 1, as the rows with a line break show, while list items count from 0, so size[2] is the
    /// third number. Several faults are joined by line breaks in a fixed order. The message is
    /// compared as a whole, so a change of wording in the reader means a change here.
    /// </summary>
    [Theory]
    [InlineData("a misspelt field", """{ "type": "TestUnit", "helth": 1 }""", "x.json:1 helth: TestUnit has no field of this name. Known ones close to it: 'health'.")]
    [InlineData("a misspelt type", """{ "type": "TestUnt" }""", "x.json:1 type: There is no type 'TestUnt'. Known ones close to it: 'TestUnit'.")]
    [InlineData("a type that must not stand there", """{ "type": "TestHealing" }""", "x.json:1 type: TestHealing can't stand here: it is no Asset.")]
    [InlineData("a type of two", """{ "type": "TestUnit", "bonus": { "type": "TestTwin" } }""",
        "x.json:1 bonus.type: 'TestTwin' could be Engine.Tests.TestBonus+TestTwin or Engine.Tests.TestHealing+TestTwin. Write the whole name.")]
    [InlineData("a value of another kind", "{ \"type\": \"TestUnit\",\n \"size\": [1, 2, \"3\"] }", "x.json:2 size[2]: should be a number, but is \"3\".")]
    [InlineData("an unknown word", """{ "type": "TestUnit", "places": ["Land", "Moon"] }""", "x.json:1 places: TestPlaces has no 'Moon'. It has Land, Sea, Air.")]
    [InlineData("a reference to nothing", """{ "type": "TestUnit", "rival": "snipper" }""", "x.json:1 rival: There is no 'snipper'. Known ones close to it: 'sniper'.")]
    [InlineData("a reference to something else", """{ "type": "TestUnit", "rival": "box" }""", "x.json:1 rival: should lead to a TestUnit, but box is an object with Transform.")]
    [InlineData("a name that is not loaded along", """{ "type": "TestUnit", "later": "snipper" }""", "x.json:1 later: There is no 'snipper'. Known ones close to it: 'sniper'.")]
    [InlineData("a key twice", """{ "type": "TestUnit", "health": 1, "health": 2 }""", "x.json:1 health: stands here twice.")]
    [InlineData("no JSON", "{ \"type\": \"TestUnit\",\n \"health\": }", "x.json:2: '}' is an invalid start of a value.")]
    [InlineData("what is required", """{ "type": "TestLadder", "levels": [{ "prize": "sniper" }, {}], "units": [null] }""",
        "x.json:1 chief: is required, but nothing is set.\nx.json:1 levels[1].prize: is required, but nothing is set.\nx.json:1 units[0]: is required, but nothing is set.")]
    [InlineData("only what is wrong, not what follows from it", """{ "type": "TestLadder", "chief": "snipper" }""", "x.json:1 chief: There is no 'snipper'. Known ones close to it: 'sniper'.")]
    [InlineData("a refusal of the asset itself", """{ "type": "TestLadder", "chief": "sniper", "levels": [{ "prize": "sniper" }, { "prize": "sniper" }, { "prize": "sniper" }, { "prize": "sniper" }] }""",
        "x.json:1: More than three levels can't be shown.")]
    [InlineData("an object that is not there", """{ "components": [{ "type": "TestLimbs", "hand": "#Hnd", "renderer": "#:MeshRenderer" }], "children": [{ "name": "Hand" }] }""",
        "x.json:1 components[0].hand: x has no object 'Hnd'. Known ones close to it: 'Hand'.\nx.json:1 components[0].renderer: should lead to a MeshRenderer, but x is an object with Transform, TestLimbs.")]
    [InlineData("an override that meets nothing", """{ "from": "box", "set": { "Lid.layer": 1, ":MeshRenderer.sortingOrder": 1, ".tagg": "x" } }""",
        "x.json:1 set.Lid.layer: x has no object 'Lid'.\nx.json:1 set.:MeshRenderer.sortingOrder: x has no MeshRenderer.\nx.json:1 set..tagg: an object has nothing of this name. Known ones close to it: 'tag'.")]
    [InlineData("itself inside itself", """{ "children": [{ "name": "a", "from": "x" }] }""", "x.json:1 children[0].from: x would contain itself.")]
    [InlineData("a call that is not open to content", """{ "components": [{ "type": "MeshRenderer" }, { "type": "TestDoor", "opened": { "to": "#:TestDoor", "call": "Burn" } }] }""",
        "x.json:1 components[1].opened.call: #:TestDoor has nothing that can be called so with 0 values or none. It has: Hear, Say, Shut, SwitchedOn.")]
    [InlineData("itself in its own place", """{ "type": "TestUnit", "from": "x" }""", "x.json:1 from: x would contain itself.")]
    [InlineData("another kind of asset to begin with", """{ "type": "TestLadder", "from": "sniper" }""",
        "x.json:1 from: should be the address of another TestLadder to start from, but sniper has another type.")]
    [InlineData("changes that meet nothing", """{ "type": "TestUnit", "from": "sniper", "set": { "helth": 1, "rival.health": 1, "range[0]": 1, "range.min": "x" } }""",
        "x.json:1 set.helth: TestUnit has no field 'helth'. Known ones close to it: 'health'.\nx.json:1 set.rival.health: can't be set: the value before '.health' is missing.\nx.json:1 set.range[0]: looks for '[0]' in a TestRange, which is no list.\nx.json:1 set.range.min: should be a number, but is \"x\".")]
    [InlineData("a change to what others use too", """{ "type": "TestUnit", "from": "spotter", "set": { "rival.health": 1 } }""",
        "x.json:1 set.rival.health: would change sniper everywhere it is used. Make a new file with \"from\" and refer to that.")]
    [InlineData("a change to a template that others use too", """{ "type": "TestUnit", "from": "spotter", "set": { "renderer.sortingOrder": 1 } }""",
        "x.json:1 set.renderer.sortingOrder: would change /body:MeshRenderer everywhere it is used. Make a new file with \"from\" and refer to that.")]
    public void FaultIsToldWithItsPlace(string why, string file, string errors)
    {
        // These neighbours are free of faults and give the rows something to refer to. Their names
        // matter: 'snipper' is answered with sniper as the close one. Spotter exists for the rows
        // that try to change sniper or body through it, although other files use those too.
        var content = Read(new()
        {
            ["x.json"] = file,
            ["sniper.json"] = """{ "type": "TestUnit" }""",
            ["spotter.json"] = """{ "type": "TestUnit", "rival": "sniper", "renderer": "body" }""",
            ["box.json"] = "{}",
            ["body.json"] = """{ "components": [{ "type": "MeshRenderer" }] }""",
        });
        // Asking for object puts no demand on the kind of x, so its faults are the only ones told.
        var failure = Assert.Throws<ContentException>(() => content.LoadNow<object>("x"));
        // Assert.True is used so that a failure prints the reason of the row and the whole message
        // received.
        Assert.True(errors == failure.Message, $"{why}:\n{failure.Message}");
        // Checking the whole content must find the same faults as loading x. This also proves that
        // the neighbours add none.
        Assert.Equal(failure.Errors, content.Check());
    }

    /// <summary>
    /// Damages three valid files at random and runs the check over them. An exception that Check
    /// lets out fails the test, so broken input may end only in a list of errors.
    /// </summary>
    [Fact]
    public void DamagedFilesAreRefusedAndNothingWorse()
    {
        // An asset, a template and a scene. The scene starts from the template f1 and changes
        // things inside it, so damage to one file can also spoil a reference or an override in
        // another.
        string[] files =
        [
            """{ "type": "TestUnit", "health": 7.5, "places": ["Sea", "Air"], "color": "#FF0000", "size": [1, 2, 3], "rest": "00:01:30", "rival": "f0", "rise": [[0, 1], [2, 3]], "counts": { "Boss": 2 }, "bonus": { "type": "TestPrize<TestUnit>", "thing": "f0" } }""",
            """{ "components": [{ "type": "TestDoor", "on": true, "opened": [{ "to": "#In", "call": "Say", "with": "x" }] }, { "type": "MeshRenderer" }], "children": [{ "name": "In", "layer": 3, "components": [{ "type": "TestDoor" }, { "type": "MeshRenderer" }] }] }""",
            """{ "objects": [{ "name": "A", "from": "f1", "rotation": [0, 90, 0], "set": { "In:TestDoor.all": [], "In.active": false } }, { "name": "B", "sizeDelta": [1, 2] }] }""",
        ];
        // The fixed seed repeats the same damage in each run, so a failure can be reproduced.
        var random = new Random(5);
        var refused = 0;
        for (var round = 0; round < 500; round++)
        {
            var texts = new ContentTexts();
            for (var i = 0; i < files.Length; i++)
            {
                var bytes = Encoding.UTF8.GetBytes(files[i]).ToList();
                // Zero, one or two changes for each file. All three stay whole in about 1 round of
                // 27, roughly 18 of the 500.
                for (var change = random.Next(3); change > 0; change--)
                {
                    // Needs a list that isn't empty. Two removals take at most 22 bytes, and the
                    // files are far longer than that.
                    var at = random.Next(bytes.Count);
                    // Overwrites a byte, removes up to 11, repeats up to 39 or puts in a character
                    // of JSON syntax. The last kind gets further into the reader than plain noise
                    // would. Math.Min keeps the lengths within the list.
                    switch (random.Next(4))
                    {
                        case 0: bytes[at] = (byte)random.Next(256); break;
                        case 1: bytes.RemoveRange(at, Math.Min(random.Next(1, 12), bytes.Count - at)); break;
                        case 2: bytes.InsertRange(at, bytes.GetRange(at, Math.Min(random.Next(1, 40), bytes.Count - at))); break;
                        case 3: bytes[at] = (byte)"{}[]\",:#0"[random.Next(9)]; break;
                    }
                }

                texts.Add($"f{i}.json", [.. bytes]);
            }

            // Counts a round once, however many errors it has.
            refused += Read(texts).Check().Count > 0 ? 1 : 0;
        }

        // The upper bound makes sure that some rounds pass, so Check doesn't simply refuse
        // everything. The lower one makes sure that most damage is noticed.
        Assert.InRange(refused, 400, 499);
    }

    [Fact]
    public void AllFaultsOfARequestAreToldAtOnceAndNothingOfItStays()
    {
        var texts = new ContentTexts
        {
            ["a.json"] = """{ "type": "TestUnit", "rival": "b", "speed": 1, "kind": "Chef" }""",
            ["b.json"] = """{ "type": "TestUnit", "rival": "c", "health": "much" }""",
            ["c.json"] = """{ "type": "TestUnit", "later": "d" }""",
            ["d.json"] = """{ "type": "TestLadder", "chief": "c" }""",
        };
        var content = Read(texts);
        // File a has two faults of its own, speed and Chef, and b has one in health. The load goes
        // on through b after the first fault, so they are told together.
        Assert.Equal(["a.json", "a.json", "b.json"], Assert.Throws<ContentException>(() => content.LoadNow<TestUnit>("a")).Errors.Select(error => error.File));
        // Later in c leads to a ladder, not to a unit. Loading a doesn't follow that link and
        // keeps silent about it, while Check looks at it as well.
        Assert.Equal(["a.json", "a.json", "b.json", "c.json"], content.Check().Select(error => error.File));
        // The same Content is used again after its files have changed. It can succeed only if the
        // failed load kept neither a nor b, and both must then share one c.
        texts["a.json"] = texts["b.json"] = """{ "type": "TestUnit", "rival": "c" }""";
        Assert.Same(content.LoadNow<TestUnit>("b").Rival, content.LoadNow<TestUnit>("a").Rival);
    }

    /// <summary>
    /// A scene object with a NetObject must not begin inactive, whether by its own setting or by
    /// that of a parent.
    /// </summary>
    [Fact]
    public void NetworkedObjectsOfASceneAreActiveFromTheStart()
    {
        var content = Read(new()
        {
            ["barrel.json"] = """{ "components": [{ "type": "NetObject" }], "children": [{ "name": "Model", "active": false }] }""",
            ["yard.json"] = """
                { "objects": [{ "name": "Shown", "from": "barrel" }, { "name": "Later", "from": "barrel", "active": false },
                  { "name": "Group", "active": false, "children": [{ "name": "Inner", "from": "barrel" }] }] }
                """,
        });
        // The fault is told at the object that is switched off: Group, not the barrel Inner inside
        // it. The inactive Model is allowed, because the NetObject sits above it.
        Assert.Equal([("yard.json", "Later"), ("yard.json", "Group")], content.Check().Select(error => (error.File, error.Path)));
    }

    [Fact]
    public void WhatIsReferredToIsPutInOrderFirst()
    {
        var content = Read(new()
        {
            ["boss.json"] = """{ "type": "TestUnit" }""",
            ["top.json"] = """{ "type": "TestLadder", "chief": "boss", "levels": [{ "prize": "boss", "number": 7 }, { "prize": "boss", "title": "End" }], "below": "middle" }""",
            ["middle.json"] = """{ "type": "TestLadder", "chief": "boss", "below": "ground" }""",
            ["ground.json"] = """{ "type": "TestLadder", "chief": "boss" }""",
        });
        var top = content.LoadNow<TestLadder>("top");
        // Number follows from the place in the list, so the 7 in the file gives way to 0. A
        // missing title is made of the ladder's and the prize's names, a given one such as End
        // stays.
        Assert.Equal([(0, "top boss"), (1, "End")], top.Levels.Select(level => (level.Number, level.Title)));
        // Counts top, middle and ground. By the name of the test, the ladders below must be put in
        // order before the one that stands on them.
        Assert.Equal(3, top.Height);
    }

    [Fact]
    public void ProgressIsToldOnTheLoopAndACancelledLoadLeavesNothing()
    {
        var texts = new ContentTexts();
        // Each unit refers to the next and the last one back to 0, so a request for one unit draws
        // in all 300.
        for (var i = 0; i < 300; i++)
            texts[$"units/{i}.json"] = $$"""{ "type": "TestUnit", "rival": "units/{{(i + 1) % 300}}" }""";
        using var source = new CancellationTokenSource();
        // The cancellation is set off by the reading of units/100.json, so it strikes while the
        // load is under way and not before it starts.
        var content = new Content([new Watched(texts, "units/100.json", source.Cancel)], typeof(ContentTests).Assembly);
        using var world = new World();
        using var _ = world.Enter();
        // ThrowsAny also accepts derived types such as TaskCanceledException.
        Assert.ThrowsAny<OperationCanceledException>(() => content.Load<TestUnit>("0", null, source.Token).GetAwaiter().GetResult());

        var shares = new Shares();
        // No token this time, so the repeated call of Cancel when file 100 is read again doesn't
        // affect this load.
        var loading = content.Load<TestUnit>("0", shares);
        // The reports arrive as the world ticks, so the loop also waits for the final share of 1,
        // which may come after the task has finished. The shares must never fall, which the
        // comparison with their sorted copy shows.
        while (!loading.IsCompleted || shares.Reported is not [.., 1])
            world.Tick(0.01f);
        // More than one share was reported, so everything was read again.
        Assert.True(shares.Reported.Count > 2 && shares.Reported.Order().SequenceEqual(shares.Reported));
    }

    [Fact]
    public void PicturesAndSoundsAreAssetsToo()
    {
        // The picture stops right after the 64 and 32 that are expected back as width and height,
        // so loading must get by without any pixels.
        byte[] png = [0x89, .. "PNG\r\n\x1a\n"u8, 0, 0, 0, 13, .. "IHDR"u8, 0, 0, 0, 64, 0, 0, 0, 32];
        byte[] wave = [.. "RIFF"u8, 0, 0, 0, 0, .. "WAVEfmt "u8, 16, 0, 0, 0, 1, 0, 1, 0, 0x40, 0x1f, 0, 0, 0x80, 0x3e, 0, 0, 2, 0, 16, 0, .. "data"u8, 0x40, 0x1f, 0, 0, .. new byte[8000]];
        // The file coin.png.json holds settings for the picture beside it, here the border of the
        // sprite.
        var content = Read(new()
        {
            { "coin.png", png },
            { "coin.png.json", """{ "border": [1, 2, 3, 4] }"""u8.ToArray() },
            { "ring.wav", wave },
            { "broken.png", [1, 2, 3] },
        });
        var coin = content.LoadNow<Sprite>("coin");
        Assert.Equal((64, 32, new Vector4(1, 2, 3, 4)), (coin.Texture.Width, coin.Texture.Height, coin.Border));
        // The one file can be asked for as a sprite or as a texture, and the sprite must use that
        // same texture object.
        Assert.Same(coin.Texture, content.LoadNow<Texture>("coin"));
        Assert.Equal(0.5f, content.LoadNow<SoundClip>("ring").Length);
        // The broken picture spoils neither of the loads above and is told without a line number,
        // as it is no text.
        Assert.Equal("broken.png: is no PNG picture.", Assert.Single(content.Check()).ToString());
    }

    /// <summary>Does something when a file is read.</summary>
    private sealed class Watched(IContentSource files, string watched, Action then) : IContentSource
    {
        public IEnumerable<string> Files => files.Files;

        /// <summary>
        /// Calls the action before it returns the bytes, so the load still has this file in hand
        /// when the cancellation comes.
        /// </summary>
        public byte[] Read(string file)
        {
            if (file == watched)
                then();
            return files.Read(file);
        }
    }

    private sealed class Shares : IProgress<float>
    {
        /// <summary>
        /// Taken when the object is made, so it must be created on the thread that ticks the world.
        /// </summary>
        private readonly Thread _loop = Thread.CurrentThread;

        public List<float> Reported { get; } = [];

        /// <summary>
        /// Fails inside the report itself if a share is told from a thread that loads in the
        /// background.
        /// </summary>
        public void Report(float share)
        {
            Assert.Same(_loop, Thread.CurrentThread);
            Reported.Add(share);
        }
    }

    /// <summary>
    /// Makes a new Content for each call, so nothing loaded by one test is found again by another.
    /// </summary>
    internal static Content Read(ContentTexts texts) => new([texts], typeof(ContentTests).Assembly);
}
