/*
 * Binds small private classes in a Container, resolves them and checks which object comes back,
 * which container built it and what a failure says. The fixtures record what happens to them:
 * constructor arguments, the container they were given, calls, or notes in a shared list. Several
 * tests add a child container named battle to show which bindings it inherits, hides or owns. The
 * test framework makes a new instance of the class for each test, so no binding in _container
 * outlives its test.
 */
namespace Engine.Tests;

public sealed class ContainerTests
{
    private interface IPart;
    private interface IOther;
    private sealed class Part : IPart, IOther;
    private sealed class SecondPart : IPart;
    /// <summary>
    /// Keeps both constructor arguments, so a test can tell whose bindings and which container were
    /// used to build it.
    /// </summary>
    private sealed class Needy(IPart part, Container container)
    {
        public IPart Part => part;
        public Container Container => container;
    }

    private readonly Container _container = new();

    [Fact]
    public void ContractsOfOneBindingShareOneObjectMadeAtTheFirstRequest()
    {
        var made = 0;
        _container.Bind<Part>().ToBoth().ToMethod(_ =>
        {
            made++;
            return new Part();
        });
        Assert.Equal(0, made);
        // Interfaces and class are contracts of one binding, so the three types lead to one object
        // and the factory has run once.
        Assert.Same(_container.Resolve<IPart>(), _container.Resolve<IOther>());
        Assert.Same(_container.Resolve<IPart>(), _container.Resolve<Part>());
        Assert.Equal(1, made);

        // ToInterfaces leaves the class itself unbound, which is why asking for SecondPart gives
        // null although ResolveAll finds it as an IPart, after Part in the order of binding.
        _container.Bind<SecondPart>().ToInterfaces().Transient();
        Assert.Null(_container.TryResolve<SecondPart>());
        Assert.Equal([typeof(Part), typeof(SecondPart)], _container.ResolveAll<IPart>().Select(part => part.GetType()));
        Assert.NotSame(_container.ResolveAll<IPart>()[1], _container.ResolveAll<IPart>()[1]);
    }

    [Fact]
    public void OwnerBuildsWhateverContainerIsAsked()
    {
        _container.Bind<IPart>().To<Part>();
        _container.Bind<Needy>().ToSelf();
        _container.Bind<IOther>().To<Part>().WithId("per container").PerContainer();
        // The returned function captures the container that asked, which lets the test see what
        // the factory was given.
        _container.Bind<Func<Container>>().ToMethod(asked => () => asked).Transient().PerContainer();
        var battle = _container.CreateChild();
        battle.Bind<IPart>().To<SecondPart>();

        Assert.IsType<SecondPart>(battle.Resolve<IPart>());
        // Needy is bound in the parent, so the parent builds it with its own Part, even when the
        // child is asked. Otherwise a shared object could hold on to parts of a shorter-lived
        // child.
        Assert.IsType<Part>(battle.Resolve<Needy>().Part);
        Assert.Same(_container, battle.Resolve<Needy>().Container);
        // Create makes a new object in the container it is called on and so uses the child's
        // SecondPart.
        Assert.IsType<SecondPart>(battle.Create<Needy>().Part);
        Assert.Same(battle, battle.Resolve<Func<Container>>()());
        Assert.Same(battle.Resolve<IOther>("per container"), battle.Resolve<IOther>("per container"));
        Assert.NotSame(_container.Resolve<IOther>("per container"), battle.Resolve<IOther>("per container"));
        // A child's binding of a contract hides the parent's for ResolveAll too; the two lists are
        // not joined.
        Assert.IsType<SecondPart>(Assert.Single(battle.ResolveAll<IPart>()));
    }

    private interface ICollection<T>;
    private sealed class Collection<T>(Container container) : ICollection<T>
    {
        public Container Container => container;
    }

    [Fact]
    public void OpenGenericsAreSingleForEachType()
    {
        _container.Bind(typeof(Collection<>)).ToBoth();
        var battle = _container.CreateChild();
        var parts = battle.Resolve<ICollection<Part>>();
        // One binding serves any type argument, with one object for each closed type. Parent and
        // child share it, because the parent owns the binding.
        Assert.Same(parts, _container.Resolve<Collection<Part>>());
        Assert.Same(_container, ((Collection<Part>)parts).Container);
        Assert.IsType<Collection<string>>(_container.Resolve<ICollection<string>>());

        _container.Bind(typeof(IEquatable<>)).To(typeof(Loose<>)).Transient();
        Assert.NotSame(battle.Resolve<IEquatable<int>>(), battle.Resolve<IEquatable<int>>());
    }

    private sealed class Loose<T> : IEquatable<T>
    {
        public bool Equals(T? other) => false;
    }

    /// <summary>
    /// Got lists values in the order of injection. The method is private, so the one of the same
    /// name in SeenMore doesn't override it and both must run.
    /// </summary>
    private class Seen
    {
        public readonly List<object?> Got = [];

        [Inject]
        private void Constructor(string first, string second) => Got.AddRange([first, second]);
    }

    private sealed class SeenMore(int number) : Seen
    {
        [Inject]
        private void Constructor(IPart[] parts, IReadOnlyList<IPart> same, IPart? missing, [Id(7)] IPart one, int? count, int standard = 3) =>
            Got.AddRange([number, parts.Length, same.Count, missing, one.GetType(), count, standard]);
    }

    [Fact]
    public void ArgumentsComeFirstInOrderAndBaseClassesAreInjectedFirst()
    {
        _container.Bind<IPart>().To<Part>().WithId(7);
        // Arguments are matched by type, and in order within a type: 5 goes to the constructor, a
        // and b to the base class. IPart is bound only with identifier 7, so the array and list
        // are empty and missing is null. The 5 is already used up, so count is null, and standard
        // keeps its default 3.
        Assert.Equal(["a", "b", 5, 0, 0, null, typeof(Part), null, 3], _container.Create<SeenMore>("a", 5, "b").Got);
        _container.Bind<SeenMore>().ToSelf().WithArgs("a", "b", 5);
        Assert.Equal(5, _container.Resolve<SeenMore>().Got[2]);
        // Create ignores the shared object of the binding and makes another.
        Assert.NotSame(_container.Resolve<SeenMore>(), _container.Create<SeenMore>("a", "b", 5));

        // No parameter takes the 2.5. A left-over argument is an error that names its type, not
        // something to drop silently.
        var failure = Assert.Throws<InvalidOperationException>(() => _container.Create<SeenMore>("a", "b", 5, 2.5));
        Assert.Contains("Double", failure.Message);
        Assert.True(_container.NeedsInjection(typeof(SeenMore)));
        Assert.False(_container.NeedsInjection(typeof(Part)));
    }

    private class Overridden
    {
        public int Calls;

        [Inject]
        protected virtual void Take(Container container) => Calls++;
    }

    /// <summary>
    /// Both declarations carry the attribute. Calling the method once for each would reach this
    /// override twice through virtual dispatch and count 2.
    /// </summary>
    private sealed class Overriding : Overridden
    {
        [Inject]
        protected override void Take(Container container) => base.Take(container);
    }

    [Fact]
    public void OverriddenInjectionMethodRunsOnce() => Assert.Equal(1, _container.Create<Overriding>().Calls);

    /// <summary>
    /// The Lazy puts off making the Egg until the property is read. By then the Hen exists and can
    /// be handed to the Egg.
    /// </summary>
    private sealed class Hen(Lazy<Egg> egg)
    {
        public Egg Egg => egg.Value;
    }

    private sealed record Egg(Hen Hen);
    private sealed record Snake(Tail Tail);
    private sealed record Tail(Snake Snake);

    [Fact]
    public void CirclesNeedALazyLink()
    {
        _container.Bind<Hen>().ToSelf();
        _container.Bind<Egg>().ToSelf();
        Assert.Same(_container.Resolve<Hen>(), _container.Resolve<Hen>().Egg.Hen);

        _container.Bind<Snake>().ToSelf();
        _container.Bind<Tail>().ToSelf();
        // The second round shows that a failed request leaves no half-built state behind that
        // would change the next message.
        for (var i = 0; i < 2; i++)
            Assert.Contains("Snake → Tail → Snake", Assert.Throws<InvalidOperationException>(() => _container.Resolve<Snake>()).Message);
    }

    private sealed record Nest(Snake Snake);

    private sealed class Broken
    {
        public Broken() => throw new FormatException("broken");
    }

    [Fact]
    public void FailuresTellWhoAskedAndNeverPassForMissing()
    {
        _container.Bind<Snake>().ToMethod(c => new Snake(c.Resolve<Tail>()));
        Assert.Equal("Snake with the identifier 3 is not bound.", Message(() => _container.Resolve<Snake>(3)));
        Assert.Equal("Tail is not bound. Needed by Snake, for Nest.", Message(() => _container.Create<Nest>()));
        // Null means that the requested type itself is unbound. Snake is bound but lacks its Tail,
        // so TryResolve must throw there instead of hiding the fault.
        Assert.Null(_container.TryResolve<Tail>());
        Assert.Throws<InvalidOperationException>(() => _container.TryResolve<Snake>());

        _container.Bind<Broken>().ToSelf();
        // Assert.Throws wants exactly this type, so the constructor's exception has to arrive
        // unwrapped.
        Assert.Throws<FormatException>(() => _container.TryResolve<Broken>());

        _container.Bind<IPart>().To<Part>();
        _container.Bind<IPart>().To<SecondPart>();
        var twice = Message(() => _container.Resolve<IPart>());
        Assert.True(twice.Contains("to Part") && twice.Contains("to SecondPart"), twice);

        static string Message(Func<object> request) => Assert.Throws<InvalidOperationException>(request).Message;
    }

    /// <summary>
    /// Writes its note before it throws, so a test sees that the bad one was called as well as that
    /// it failed.
    /// </summary>
    private sealed class Service(string name, List<string> notes) : IPerFrame, IDisposable
    {
        public void Tick()
        {
            notes.Add($"{name} ticks");
            if (name == "bad")
                throw new InvalidOperationException("broken");
        }

        public void Dispose()
        {
            notes.Add($"{name} ends");
            if (name == "bad")
                throw new InvalidOperationException("broken");
        }
    }

    [Fact]
    public void WhatIsBoundUnderTheirInterfacesTicksAndIsDisposed()
    {
        var notes = new List<string>();
        var log = new Log();
        _container.Bind<Log>().ToInstance(log);
        _container.Bind<List<string>>().ToInstance(notes);
        var battle = _container.CreateChild();
        battle.Bind<Service>().ToInstance(new Service("given", notes)).And<IPerFrame>().And<IDisposable>();
        battle.Bind<Service>().ToBoth().WithId("bad").WithArgs("bad");
        // Nobody resolves this one, so it is never made and leaves no note. The plain one is made
        // but not bound under the interfaces, so it is neither ticked nor disposed.
        battle.Bind<Service>().ToBoth().WithId("never asked").WithArgs("never asked");
        battle.Bind<Service>().ToSelf().WithId("plain").WithArgs("plain");
        battle.Resolve<Service>("bad");
        battle.Resolve<Service>("plain");
        _container.Bind<Service>().ToInterfaces().WithArgs("project");
        _container.Resolve<IPerFrame>();

        _container.TickAll(log);
        // Ticking the parent includes the child's objects, and the exception of the bad one
        // doesn't keep project from its turn.
        Assert.Equal(["given ticks", "bad ticks", "project ticks"], notes);
        notes.Clear();
        battle.Dispose();
        battle.Dispose();
        // Disposal runs in reverse order and once, despite the second call. The project service
        // belongs to the parent and stays. The log has two lines: one failed tick and one failed
        // disposal.
        Assert.Equal(["bad ends", "given ends"], notes);
        Assert.Equal(2, log.Lines.Count);
        notes.Clear();
        _container.TickAll(log);
        Assert.Equal(["project ticks"], notes);
    }

    private sealed class Installer(string name) : IInstaller
    {
        private IPart? _part;

        [Inject]
        public void Take(IPart part) => _part = part;

        /// <summary>
        /// Relies on Take having run: without the injected part this would fail with a null
        /// reference.
        /// </summary>
        public void Install(Container container) => container.Bind<string>().ToInstance($"{name} with {_part!.GetType().Name}");
    }

    [Fact]
    public void InstallersAreInjectedBeforeTheyBind()
    {
        _container.Bind<IPart>().To<Part>();
        _container.Install<Installer>("made");
        Assert.Equal("made with Part", _container.Resolve<string>());
        var battle = _container.CreateChild();
        battle.Install(new Installer("given"));
        Assert.Equal("given with Part", battle.Resolve<string>());
    }

    [Fact]
    public void EveryClassOfAKindIsBoundByName()
    {
        // Expects exactly the classes that implement IPart; a further one in this assembly would
        // have to join the list below.
        _container.BindEvery<IPart>();
        Assert.Equal([typeof(Part), typeof(SecondPart)], _container.ResolveAll<IPart>().Select(part => part.GetType()));
    }

    [Fact]
    public void WrongBindingsFailWhereTheyAreMade()
    {
        // Nothing is resolved here, so the mismatch must be noticed by To itself, where the stack
        // still shows who made the binding.
        Assert.Throws<InvalidOperationException>(() => _container.Bind(typeof(IOther)).To(typeof(SecondPart)));
        Assert.Throws<InvalidOperationException>(() => _container.Bind<Part>().ToSelf().And<IDisposable>());
        // Once the binding has produced its object, a change of lifetime would come too late and
        // is refused.
        var half = _container.Bind<Part>().ToSelf();
        _container.Resolve<Part>();
        Assert.Throws<InvalidOperationException>(() => half.Transient());
    }
}
