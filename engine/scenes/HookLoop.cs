namespace Engine;

/// <summary>
/// Calls FixedStep, Frame and LateFrame of all working components, in the order in which they were enabled. A component
/// that is enabled meanwhile is called from the next pass on.
/// </summary>
internal sealed class HookLoop
{
    private readonly List<SceneComponent> _owed = [];
    private readonly HookList _fixed = new(Hooks.FixedStep);
    private readonly HookList _frame = new(Hooks.Frame);
    private readonly HookList _late = new(Hooks.LateFrame);

    public void Add(SceneComponent component)
    {
        // WhenStarted, steps and frames wait until the network releases the object.
        if (component.SceneObject.IsLoopHeld)
            return;
        if (!component.IsStarted && !component.OwesStart)
        {
            if ((component.Overridden & Hooks.Started) != 0)
            {
                component.OwesStart = true;
                _owed.Add(component);
            }
            else
            {
                component.IsStarted = true;
            }
        }

        if ((component.Overridden & Hooks.FixedStep) != 0)
            _fixed.Add(component, ref component.FixedPlace);
        if ((component.Overridden & Hooks.Frame) != 0)
            _frame.Add(component, ref component.FramePlace);
        if ((component.Overridden & Hooks.LateFrame) != 0)
            _late.Add(component, ref component.LatePlace);
    }

    public void Remove(SceneComponent component)
    {
        _fixed.Remove(ref component.FixedPlace);
        _frame.Remove(ref component.FramePlace);
        _late.Remove(ref component.LatePlace);
    }

    /// <summary>Runs WhenStarted of all components that wait for it, including those that are enabled meanwhile.</summary>
    public void StartOwed()
    {
        if (_owed.Count == 0)
            return;
        for (var i = 0; i < _owed.Count; i++)
        {
            var component = _owed[i];
            component.OwesStart = false;
            // A component that was switched off before its start is started after it has been switched on again.
            if (component.IsOn && !component.SceneObject.IsLoopHeld)
                Start(component);
        }

        _owed.Clear();
    }

    /// <summary>Makes sure that WhenStarted has run, for a trigger report that comes before the component's first step.</summary>
    public static void Start(SceneComponent component)
    {
        if (component.IsStarted)
            return;
        component.IsStarted = true;
        if ((component.Overridden & Hooks.Started) != 0)
            component.Guarded(Hooks.Started);
    }

    public void FixedStep() => _fixed.Run();
    public void Frame() => _frame.Run();
    public void LateFrame() => _late.Run();

    private sealed class HookList(Hooks hook)
    {
        private SceneComponent?[] _items = new SceneComponent?[64];
        private int _count, _holes;

        public void Add(SceneComponent component, ref int place)
        {
            if (place >= 0)
                return;
            if (_count == _items.Length)
                Array.Resize(ref _items, _count * 2);
            place = _count;
            _items[_count++] = component;
        }

        public void Remove(ref int place)
        {
            if (place < 0)
                return;
            _items[place] = null;
            _holes++;
            place = -1;
        }

        public void Run()
        {
            var count = _count;
            for (var i = 0; i < count; i++)
            {
                var component = _items[i];
                if (component is null || !component.IsStarted)
                    continue;
                component.Guarded(hook);
            }

            if (_holes > 32 && _holes > _count / 4 || _holes == _count)
                Close();
        }

        private void Close()
        {
            var kept = 0;
            for (var i = 0; i < _count; i++)
            {
                if (_items[i] is not { } component)
                    continue;
                _items[kept] = component;
                switch (hook)
                {
                    case Hooks.FixedStep: component.FixedPlace = kept; break;
                    case Hooks.Frame: component.FramePlace = kept; break;
                    default: component.LatePlace = kept; break;
                }

                kept++;
            }

            Array.Clear(_items, kept, _count - kept);
            _count = kept;
            _holes = 0;
        }
    }
}
