namespace Vortane.Core.Battle.Shared.Impact;

/// <summary>A line between two units, with the number of all linked units.</summary>
public sealed class LinkView : SceneComponent
{
    private const int PositionsCount = 2;

    private readonly Vector3[] _positions = new Vector3[PositionsCount];
    private ILinkRankProvider? _rankProvider;
    private Transform? _start;
    private Transform? _end;
    private bool _hasTargets;
    private int _shownRank = -1;

    [field: Authored, Fill(From.Own | From.Children, inactive: true)] public LineRenderer Renderer { get; private set; } = null!;
    [field: Authored, Fill(From.Own | From.Children, inactive: true)] public ParticleSystemEmitter StartEmitter { get; private set; } = null!;
    [field: Authored, Fill(From.Own | From.Children, inactive: true)] public ParticleSystemEmitter EndEmitter { get; private set; } = null!;
    [field: Authored] public Transform ModifierTextTransform { get; private set; } = null!;
    [field: Authored] public Text ModifierText { get; private set; } = null!;

    /// <summary>The distance between the first unit and the start of the line, as far as there is room.</summary>
    [field: Authored] public float StartTrim { get; private set; }

    [field: Authored] public float EndTrim { get; private set; }

    public void SetTargets(Transform? start, Transform? end, ILinkRankProvider? rankProvider)
    {
        (_start, _end, _rankProvider) = (start, end, rankProvider);
        Play(StartEmitter, start.Exists());
        Play(EndEmitter, end.Exists());
        _hasTargets = start.Exists() && end.Exists();
    }

    public void RemoveTargets() => SetTargets(null, null, null);

    protected override void Frame()
    {
        _hasTargets = _hasTargets && IsThere(_start) && IsThere(_end);
        if (!_hasTargets)
            SceneObject.Active = false;
        var offset = Transform.Parent?.LocalPosition ?? Vector3.Zero;
        var (start, end) = _hasTargets ? (_start!.Position + offset, _end!.Position + offset) : (Vector3.Zero, Vector3.Zero);
        (_positions[0], _positions[1]) = Trim(start, end);
        Renderer.Points.Clear();
        Renderer.Points.AddRange(_positions);
        StartEmitter.Transform.Position = _positions[0];
        EndEmitter.Transform.Position = _positions[1];
        ModifierTextTransform.Position = (_positions[0] + _positions[1]) / 2;
        if (!_hasTargets || _rankProvider is null || _rankProvider.LinkRank == _shownRank)
            return;
        _shownRank = _rankProvider.LinkRank;
        // It is 0 on lines that are added after another effect on the first unit has ended.
        ModifierText.Content = _shownRank > 0 ? _shownRank.ToString() : "";
    }

    /// <summary>A unit that has left the battle is only inactive, as clients use it again for the next one.</summary>
    private static bool IsThere(Transform? unit) => unit.Exists() && unit.SceneObject.ActiveInScene;

    private static void Play(ParticleSystemEmitter emitter, bool isOn)
    {
        if (isOn)
            emitter.Play();
        else
            emitter.Stop();
    }

    /// <summary>On a short line, each end is trimmed only as far as the other one leaves room.</summary>
    private (Vector3 Start, Vector3 End) Trim(Vector3 start, Vector3 end)
    {
        if (StartTrim <= 0 && EndTrim <= 0)
            return (start, end);
        var length = Vector3.Distance(start, end);
        var direction = (end - start).Normalized();
        var fromStart = StartTrim < 0 ? 0 : Math.Min(StartTrim, length - EndTrim);
        var fromEnd = EndTrim < 0 ? 0 : Math.Min(EndTrim, length - StartTrim);
        return (start + direction * fromStart, end - direction * fromEnd);
    }
}
