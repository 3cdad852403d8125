/*
 * Checks when a tutorial stage counts as completed, using a small tree of sample steps that is
 * written as JSON for each case. The runner is copied from that content into a running game, gets
 * 60 ticks, and is then compared with the steps that finished and the stages the service knows.
 * SampleStep finishes, waits or throws, as its outcome says.
 */
namespace Vortane.Tests;

public sealed class TutorialStepTests
{
    [Theory]
    [InlineData("one after the other", "", "done never done", "a", "")]
    [InlineData("all in a row", "", "done done", "a b", "stage")]
    [InlineData("side by side, one is enough", "\"parallel\": true,", "never done", "b", "stage")]
    [InlineData("side by side, all are needed", "\"parallel\": true, \"completeCondition\": \"All\",", "never done", "b", "")]
    [InlineData("told, but given again", "\"saveToModel\": false,", "done", "a", "")]
    [InlineData("who fails ends the lessons, and nobody is shown anything any more", "", "fails done", "", "")]
    public void AStageIsDoneWhenItsStepsAre(string why, string settings, string steps, string expectedDone, string expectedStages)
    {
        using var game = TestGame.InMenu();
        // Names the steps by their place, so "done never done" becomes a, b and c. There b never
        // ends, c never starts, and only a is done.
        var children = steps.Split(' ').Select((outcome, i) => $$"""{ "name": "{{(char)('a' + i)}}", "components": [{ "type": "SampleStep", "outcome": "{{outcome}}" }] }""");
        var template = new Content(
            [new ContentTexts { ["lessons.json"] = $$"""{ "components": [{ "type": "TutorialRunner", {{settings}} "stageId": "stage" }], "children": [{{string.Join(", ", children)}}] }""" }],
            typeof(TutorialRunner).Assembly, typeof(SampleStep).Assembly).LoadNow<TutorialRunner>("lessons");
        var (service, panel) = (game.World.Container.Resolve<TutorialService>(), game.World.Container.Resolve<UITutorialPanel>());
        if (steps.Contains("fails"))
            game.ExpectError("on purpose");
        TutorialRunner runner = null!;
        game.Run(() =>
        {
            panel.FadeWidget.Show();
            runner = game.World.Container.Copy(template);
            runner.Run();
        });
        game.RunTicks(60);

        Assert.True(
            (expectedDone, expectedStages) == (string.Join(' ', runner.GetAllBelow<SampleStep>(inactive: true).Where(step => step.IsDone).Select(step => step.SceneObject.Name)), string.Join(' ', service.GetCompletedStages())),
            why);
        // A step that is cancelled releases its controls, and the veil disappears with the last one.
        Assert.Equal(runner.State == TutorialStepState.Running, panel.FadeWidget.SceneObject.Active);
        // Steps that were cancelled or have failed count here as well: each one that is complete
        // must have been released, and no other.
        Assert.All(runner.GetAllBelow<SampleStep>(inactive: true), step => Assert.Equal(step.State == TutorialStepState.Complete, step.IsReleased));
    }

    public sealed class SampleStep : TutorialStep
    {
        [Authored] private string _outcome = "";

        public bool IsDone { get; private set; }
        public bool IsReleased { get; private set; }

        protected override async Task Execute(CancellationToken token)
        {
            // Keeps a step from ending in the frame in which it began, so steps side by side
            // really run together.
            await Wait.Frames(2, token);
            if (_outcome == "fails")
                throw new InvalidOperationException("on purpose");
            // With "never" this waits until the token is cancelled, which throws and leaves IsDone
            // false.
            await Wait.Until(() => _outcome == "done", token);
            IsDone = true;
        }

        protected override void Release()
        {
            // A second release of the same step fails the test.
            Assert.False(IsReleased);
            IsReleased = true;
        }
    }
}
