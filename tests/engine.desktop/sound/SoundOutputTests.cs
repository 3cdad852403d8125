/*
 * Checks which clips a SoundOutput starts, when and on which side, with a ListeningCard that takes
 * notes instead of playing. A test places sources with Source, lets them play, moves time on with
 * Run or with single ticks, and then reads the notes of the card. The world and the output share
 * no clock here, so a test has to call Tick and then Update itself.
 */
namespace Engine.Desktop.Tests;

public sealed class SoundOutputTests : IDisposable
{
    /// <summary>
    /// No samples are needed, as nothing is heard; what matters is the length in seconds, which the
    /// frames of the tests are measured against.
    /// </summary>
    private static readonly SoundClip Step = new([], 0.2f), Shot = new([], 0.2f), Loop = new([], 2);

    private readonly World _world = new();
    private readonly ListeningCard _card = new();
    private readonly SoundOutput _output;

    public SoundOutputTests()
    {
        _output = new SoundOutput(_world, _card);
        // It looks along z, at a place 16 units ahead.
        new SceneObject(_world, "Camera") { Tag = Camera.MainTag }.Add<Camera>();
    }

    public void Dispose()
    {
        // The output was built on the world, so it is released while that world still exists.
        _output.Dispose();
        _world.Dispose();
    }

    [Fact]
    public void WhatComesTogetherIsHeardOnce()
    {
        var herd = Enumerable.Range(0, 5).Select(i => Source(Step, new Vector3(i, 0, 16))).ToArray();
        foreach (var robot in herd)
            robot.Play();
        Source(Shot, new Vector3(0, 0, 16)).Play();
        // All six sources are asked to play before the first frame, so five steps become one
        // start, while the shot is another clip and starts too.
        Run(3);
        Assert.Equal([Step, Shot], _card.Started);

        // Later steps are steps of their own, and none is made up for.
        Run(6);
        // Nine frames are 0.15 seconds, less than the 0.2 of the clip: a new step starts although
        // the first has not run out.
        herd[3].Play();
        Run(6);
        Assert.Equal([Step, Shot, Step], _card.Started);
    }

    [Fact]
    public void AFrameLongerThanTheSoundDoesNotSilenceIt()
    {
        Source(Shot, default).Play();
        _output.Update();
        _world.Tick(0.3f);
        // By now it has been decoded, and starts with this update.
        _output.Update();
        Assert.Equal(2, _card.Updates);

        // A screen that is built between two frames has a sound, too.
        Source(Step, default).Play();
        _world.Tick(0.3f);
        _output.Update();
        Assert.Equal([Shot, Step], _card.Started);
    }

    [Theory]
    [InlineData("right of the middle", 6, 16, 0.4f, 1)]
    [InlineData("left of it", -6, 16, -1, -0.4f)]
    [InlineData("in the middle of the picture", 0, 16, -0.01f, 0.01f)]
    [InlineData("before it, where the camera stands", 0, 0, -0.01f, 0.01f)]
    public void SoundsComeFromWhereTheyAreSeen(string why, float x, float z, float from, float to)
    {
        Source(Step, new Vector3(x, 0, z)).Play();
        Run(1);
        Assert.True(_card.Side >= from && _card.Side <= to, $"{why}: {_card.Side}");
    }

    [Fact]
    public void LoopsGoOnWhenACardIsThereAgain()
    {
        var source = Source(Loop, default);
        source.Loop = true;
        source.Play();
        Run(1);
        // Losing the card must release the voice, but the source goes on playing: when the card is
        // back, the clip starts a second time without another Play.
        _card.IsHere = false;
        Run(1);
        Assert.Equal(0, _card.Voices);
        _card.IsHere = true;
        Run(1);
        Assert.Equal([Loop, Loop], _card.Started);
        Assert.Equal(1, _card.Voices);
    }

    private SoundSource Source(SoundClip clip, Vector3 position)
    {
        var source = new SceneObject(_world, "Source").Add<SoundSource>();
        (source.Clip, source.Spatial, source.Transform.Position) = (clip, true, position);
        return source;
    }

    private void Run(int frames)
    {
        for (var i = 0; i < frames; i++)
        {
            _world.Tick(1 / 60f);
            _output.Update();
        }
    }

    /// <summary>Records what it would play.</summary>
    private sealed class ListeningCard : ISoundCard
    {
        public bool IsHere { get; set; } = true;
        public List<SoundClip> Started { get; } = [];
        public int Voices { get; private set; }
        public float Side { get; private set; }
        public int Updates { get; private set; }

        public bool Update() => IsHere;

        public IVoice NewVoice(SoundClip clip, bool loops)
        {
            Voices++;
            return new Voice(this, clip);
        }

        private sealed class Voice(ListeningCard card, SoundClip clip) : IVoice
        {
            public void Play() => card.Started.Add(clip);

            /// <summary>
            /// The side of the voice updated last wins, so it is read where a single source plays.
            /// </summary>
            public void Update(float gain, float side, bool loops)
            {
                card.Side = side;
                card.Updates++;
            }

            public void Dispose() => card.Voices--;
        }
    }
}
