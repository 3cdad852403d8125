/*
 * Checks that factories for plain objects, templates and components inject from the container they
 * were resolved from. The factories are installed in the world's container, while Score is bound
 * only in the child container _battle, so asking through one or the other shows which services a
 * factory sees.
 */
namespace Vortane.Infrastructure.Tests;

public sealed class ObjectFactoryTests : IDisposable
{
    private readonly World _world = new();
    private readonly Container _battle;

    public ObjectFactoryTests()
    {
        _world.Container.Install<ObjectFactoryInstaller>();
        _battle = _world.Container.CreateChild();
        // The bound score is 3 and the scores passed by hand are 7, so a result tells where it
        // came from.
        _battle.Bind<Score>().ToInstance(new Score(3));
    }

    public void Dispose() => _world.Dispose();

    [Fact]
    public void FactoryKnowsTheServicesOfWhereItWasAskedFor()
    {
        Assert.Equal(3, _battle.Resolve<IObjectFactory>().Instantiate<Panel>().Score.Points);
        // The parent container doesn't look into its child, so no Score is found there.
        Assert.Throws<InvalidOperationException>(() => _world.Container.Resolve<IObjectFactory>().Instantiate<Panel>());
        // An argument passed explicitly goes before the bound service.
        Assert.Equal(7, _battle.Resolve<IObjectFactory>().Instantiate<Panel>([new Score(7)]).Score.Points);
        Assert.NotSame(_battle.Resolve<IObjectFactory>(), _battle.Resolve<IObjectFactory>());
    }

    [Fact]
    public void TemplatesAndComponentsAreInjected()
    {
        var template = SceneObject.Template("card");
        template.Add<Card>();
        var parent = new SceneObject(_world, "hand");
        var templates = _battle.Resolve<ITemplateFactory>();
        Assert.Equal(3, templates.Instantiate(template.Get<Card>()!, parent.Transform).Score!.Points);
        // The type asked for may be an interface that a component of the template implements.
        var placed = templates.Instantiate<IHasScore>(template, Vector3.One, Quaternion.Identity, parent.Transform);
        Assert.Equal(Vector3.One, ((Card)placed).Transform.Position);
        Assert.Equal(2, parent.Children.Count);
        // The template holds no Camera, which is an error rather than a null result.
        Assert.Throws<InvalidOperationException>(() => templates.Instantiate<Camera>(template));

        Assert.Equal(7, _battle.Resolve<IComponentFactory>().Instantiate<Card>(parent, [new Score(7)]).Score!.Points);
    }

    private sealed record Score(int Points);

    private sealed record Panel(Score Score);

    private interface IHasScore;

    private sealed class Card : Component, IHasScore
    {
        public Score? Score { get; private set; }

        [Inject]
        public void ComponentConstructor(Score score) => Score = score;
    }
}
