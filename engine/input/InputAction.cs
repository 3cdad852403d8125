using System.Text.Json;

namespace Engine;

/// <summary>
/// Something that a player can do, with any device. An action with a value starts when the value leaves its default, is
/// performed with each change, and is cancelled at the default. For a button, this depends on its interaction.
/// </summary>
public sealed class InputAction
{
    /// <summary>In degrees per second: the speed at which a fully tilted stick turns what otherwise the mouse turns.</summary>
    private const float StickTurn = 180;

    internal readonly List<InputBinding> Bindings = [];
    private readonly Interaction? _interaction;
    private readonly bool _isButton, _isPassThrough, _isNormalised, _checksInitialState;
    private World? _world;
    private InputBinding? _pressedBy;
    private double _pressedAt;
    private bool _isStarted, _takesDelta;

    /// <summary>
    /// Whether it hasn't been updated since it was enabled or reset, and whether controls that are already held then
    /// count.
    /// </summary>
    private bool _isFresh, _countsHeld;

    /// <summary>The value of controls that were already held at the beginning. It is ignored until it changes.</summary>
    private Vector2? _passedOver;

    internal InputAction(JsonElement json)
    {
        Name = json.GetProperty("name").GetString()!;
        Id = json.TryGetProperty("id", out var id) ? id.GetString()! : "";
        var type = json.GetProperty("type").GetString();
        _isButton = type == "Button";
        _isPassThrough = type == "PassThrough";
        _isNormalised = json.GetProperty("processors").GetString()!.Contains("NormalizeVector2");
        _interaction = Interaction.Parse(json.GetProperty("interactions").GetString()!);
        _checksInitialState = json.GetProperty("initialStateCheck").GetBoolean();
    }

    public string Name { get; }

    public string Id { get; }

    public bool Enabled { get; private set; }

    public Vector2 Value { get; private set; }

    /// <summary>The control that triggers it or was the last one to do so.</summary>
    public InputControl? ActiveControl { get; private set; }

    public event Action<InputAction>? Started;
    public event Action<InputAction>? Performed;
    public event Action<InputAction>? Canceled;

    public void Enable()
    {
        if (Enabled)
            return;
        Enabled = true;
        (_isFresh, _countsHeld) = (true, _checksInitialState);
    }

    /// <summary>Also cancels the action if it has started.</summary>
    public void Disable()
    {
        if (!Enabled)
            return;
        Enabled = false;
        Reset();
    }

    /// <summary>Cancels the current press. Its release then performs nothing.</summary>
    public void Reset()
    {
        _pressedBy = null;
        (_isFresh, _countsHeld) = (true, false);
        Value = Vector2.Zero;
        Cancel();
    }

    internal bool TakesDelta => _takesDelta;

    internal void Resolve(World world, InputAsset asset)
    {
        _world = world;
        foreach (var binding in Bindings)
            binding.Resolve(world.Input, asset);
        _takesDelta = Bindings.Exists(static binding => binding.IsDelta);
    }

    internal void Evaluate(World world)
    {
        if (!Enabled)
            return;
        if (_isButton)
            EvaluateButton(world.Clock);
        else
            EvaluateValue(world.Clock);
        _isFresh = false;
    }

    private void EvaluateValue(Clock clock)
    {
        var value = Vector2.Zero;
        InputBinding? driver = null;
        var isWritten = false;
        foreach (var binding in Bindings)
        {
            var own = binding.Value;
            isWritten |= binding.IsWritten;
            if (_takesDelta && !binding.IsDelta)
            {
                // A stick that is held doesn't change, but must still turn the view.
                own *= StickTurn * clock.RealDelta;
                isWritten |= own != Vector2.Zero;
            }

            if (own.LengthSquared() > value.LengthSquared())
                (value, driver) = (own, binding);
        }

        if (_isNormalised && value != Vector2.Zero)
            value = Vector2.Normalize(value);
        if (_isFresh)
            _passedOver = _countsHeld ? null : value;
        if (value == _passedOver)
            return;
        _passedOver = null;
        var isRepeated = _takesDelta && isWritten && value != Vector2.Zero;
        if (value == Value && !isRepeated)
            return;
        Value = value;
        ActiveControl = driver?.Moved ?? ActiveControl;
        if (value == Vector2.Zero && !_isPassThrough)
        {
            Cancel();
            return;
        }

        if (!_isPassThrough)
            Start();
        Perform();
    }

    private void EvaluateButton(Clock clock)
    {
        foreach (var binding in Bindings)
        {
            if (binding.Control is not { } control)
                continue;
            if (_isFresh && _countsHeld && control.IsPressed && control.Edges.Count == 0)
                Press(binding, clock);
            // Not with foreach, because a handler can press something itself.
            for (var edge = 0; edge < control.Edges.Count; edge++)
            {
                if (control.Edges[edge])
                    Press(binding, clock);
                else if (_pressedBy == binding)
                    Release();
            }
        }

        // This is tested after the changes, so that a release that was delayed by a long tick still counts as in time.
        if (_pressedBy is null || !_isStarted || InteractionOf(_pressedBy) is not { } interaction || clock.RealNow - _pressedAt < interaction.Seconds)
            return;
        if (interaction.Kind == InteractionKind.Tap)
        {
            Cancel();
        }
        else if (interaction.Kind == InteractionKind.Hold)
        {
            Perform();
            _isStarted = false;
        }
    }

    private void Press(InputBinding binding, Clock clock)
    {
        if (_pressedBy is not null)
            return;
        _pressedBy = binding;
        _pressedAt = clock.RealNow;
        ActiveControl = binding.Control;
        Value = Vector2.UnitX;
        Start();
        if (InteractionOf(binding) is null or { Kind: InteractionKind.Press })
            Perform();
    }

    private void Release()
    {
        foreach (var binding in Bindings)
        {
            // If another control also holds it, the press continues.
            if (binding != _pressedBy && binding.Control is { IsPressed: true })
            {
                _pressedBy = binding;
                return;
            }
        }

        var isTapped = _isStarted && InteractionOf(_pressedBy!) is { Kind: InteractionKind.Tap };
        _pressedBy = null;
        Value = Vector2.Zero;
        if (isTapped)
        {
            _isStarted = false;
            Perform();
            return;
        }

        Cancel();
    }

    private Interaction? InteractionOf(InputBinding binding) => binding.Interaction ?? _interaction;

    private void Start()
    {
        if (_isStarted)
            return;
        _isStarted = true;
        Raise(Started);
    }

    private void Perform()
    {
        // A handler of the start may have disabled the action.
        if (!Enabled)
            return;
        Raise(Performed);
    }

    private void Cancel()
    {
        if (!_isStarted)
            return;
        _isStarted = false;
        Raise(Canceled);
    }

    private void Raise(Action<InputAction>? listeners)
    {
        if (listeners is null)
            return;
        foreach (var listener in Delegate.EnumerateInvocationList(listeners))
        {
            try
            {
                listener(this);
            }
            catch (Exception failure)
            {
                _world!.Log.Exception(failure, $"input {Name}");
            }
        }
    }
}
