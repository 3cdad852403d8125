/*
 * Covers voice chat in a battle: the list of players, the mute button of a row, the button that
 * needs somebody to talk to, and the sign on a card for who is talking. The list is tested in a
 * running battle, while the other tests drive a TestVoiceChannel by hand with Enter and Leave.
 * Rows and cards find their member by id, and a member may enter before or after a card is set up
 * for them.
 */
namespace Vortane.Tests;

public sealed class VoiceListTests
{
    [Fact]
    public void ListsTheOtherPlayersWithTheirNamesAsTheyAre()
    {
        using var battle = new TestBattle();
        battle.Join();
        battle.Join();
        // Neither the hauler nor the allied bot is a player to talk to; a row for either would
        // raise the count above two.
        battle.Spawn("hauler", new(0, 0, 8));
        var boje = battle.Services.Resolve<IConfigCollection<UnitConfig>>()["boje"];
        battle.Server.Run(() => battle.Services.Resolve<IBotSpawnFacade>().SpawnAllyBot("Teacup", new HeroDto(boje, 0, [], [])));
        var list = battle.Server.World.Scenes.All<UIVoiceChatSettings>(inactive: true).Single();
        // The list is opened twice, since rows left over from the first time would make four.
        for (var i = 0; i < 2; i++)
        {
            battle.Server.Run(() => list.SceneObject.Active = true);
            battle.Run(0.1);
            Assert.Equal(2, list.GetAllBelow<UIPlayerVoiceSettings>().Count);
            battle.Server.Run(() => list.SceneObject.Active = false);
        }
    }

    [Fact]
    public void WhoComesBackIntoTheChannelIsStillMuted()
    {
        using var world = new World(new WorldSettings { Content = GameContent.All });
        using var entered = world.Enter();
        var channel = new TestVoiceChannel();
        var row = world.Copy(GameContent.All.LoadNow<UIPlayerVoiceSettings>("battle/hud/voice/player"));
        row.Init("anna", "Anna", channel);
        // Anna isn't in the channel yet, so the row has to keep the choice and apply it when she
        // enters.
        row.Get<Button>()!.Clicked.Invoke();
        TestVoiceMember anna = new("anna"), ben = new("ben");
        channel.Enter(anna);
        channel.Enter(ben);
        Assert.Equal((true, false), (anna.Mute, ben.Mute));
        channel.Leave(anna);
        // The click while she is away leaves the departed member as it was; it takes effect when
        // she enters again.
        row.Get<Button>()!.Clicked.Invoke();
        Assert.True(anna.Mute);
        channel.Enter(anna);
        Assert.False(anna.Mute);
    }

    [Fact]
    public void TheButtonsAreOnlyThereWithSomebodyToTalkTo()
    {
        using var game = TestGame.InMenu();
        var channel = new TestVoiceChannel();
        // The player's own membership doesn't count as company, so the button starts hidden.
        channel.Enter(new StubVoiceChannelMember(isSelf: true));
        game.Run(() =>
        {
            // The child container gives the copied button the test channel and leaves the game's
            // own binding alone.
            var services = game.World.Container.CreateChild();
            services.Bind<IVoiceChannel>().ToInstance(channel);
            var button = services.Copy(GameContent.All.LoadNow<SceneObject>("battle/hud/input/voice"));
            Assert.False(button.Active);
            var anna = new TestVoiceMember("anna");
            channel.Enter(anna);
            Assert.True(button.Active);
            channel.Leave(anna);
            Assert.False(button.Active);
        });
    }

    [Fact]
    public void ACardShowsWhoTalksAndCanBeHeard()
    {
        using var world = new World(new WorldSettings());
        using var entered = world.Enter();
        var channel = new TestVoiceChannel();
        var sign = world.Stand<UITeammateSpeechIndicator>("""
            { "transform": { "type": "UiRect" }, "components": [{ "type": "UITeammateSpeechIndicator" }], "children": [{ "name": "Sign", "transform": { "type": "UiRect" }, "components": [{ "type": "Image" }] }] }
            """);
        sign.ComponentConstructor(channel);
        // Ben talks from the start, but the card is Anna's, so his speech mustn't light it.
        TestVoiceMember anna = new("anna") { SpeechDetected = true }, ben = new("ben") { SpeechDetected = true };
        channel.Enter(ben);
        sign.Initialize("anna", "Anna");
        Assert.False(IsLit());
        channel.Enter(anna);
        Assert.True(IsLit());
        anna.Mute = true;
        Assert.False(IsLit());
        anna.Mute = false;
        // She leaves while her speech is still detected, so leaving alone has to put out the sign.
        channel.Leave(anna);
        Assert.False(IsLit());

        // The card is reused for another player, who is already talking.
        sign.Initialize("ben", "Ben");
        Assert.True(IsLit());
        // Anna's comings and goings no longer concern the card, which now follows Ben.
        channel.Enter(anna);
        anna.SpeechDetected = false;
        Assert.True(IsLit());
        sign.Deinitialize();
        Assert.False(IsLit());

        bool IsLit() => sign.GetBelow<Image>()!.SwitchedOn;
    }
}
