/*
 * Runs small worlds from 500 seeds, in which components change each other from inside their own
 * hooks. Each hook of Restless checks that it was due, then Act may switch, destroy, copy, add or
 * move a random member of the Crowd, which sets off further hooks inside the running one. A hook
 * out of order throws, which the test finds in the world's log. After each tick, Check compares
 * the flags with what the engine says about the object.
 */
namespace Engine.Tests;

/// <summary>Hooks that change random objects in random ways: each component must still get its own hooks in order.</summary>
public sealed class RestlessTests
{
    [Fact]
    public void EachComponentHearsItsHooksInOrderWhateverTheyDo()
    {
        for (var seed = 0; seed < 500; seed++)
        {
            // The random choices come from the world's seed, so the seed in a failure message is
            // enough to repeat the run.
            using var world = new World(new WorldSettings { Seed = seed });
            using var _ = world.Enter();
            var crowd = world.Slot<Crowd>();
            world.Scenes.Create(new SceneAsset([]));
            for (var tick = 0; tick < 20; tick++)
            {
                // Those that are gone stay in the list to be checked, so only the living count
                // towards the six. The budget is 0 here, so the hooks of new ones change nothing.
                while (crowd.All.Count(one => !one.IsGone) < 6)
                    Restless.New(world, null);
                crowd.Budget = 30;
                world.Tick(0.03f);
                // Back to 0 before the next refill, which runs hooks too.
                crowd.Budget = 0;
                Assert.True(world.Log.Lines.Count == 0, $"seed {seed}, tick {tick}: {world.Log.Lines.FirstOrDefault()}");
                foreach (var one in crowd.All)
                    one.Check($"seed {seed}, tick {tick}");
            }
        }
    }

    private sealed class Crowd
    {
        public readonly List<Restless> All = [];

        /// <summary>The number of changes left, or the objects would never come to rest.</summary>
        public int Budget;
    }

    private sealed class Restless : SceneComponent
    {
        /// <summary>
        /// Set by the hooks alone, so they tell what the component has heard, not what the engine
        /// believes. Only _isEnabled is ever reset.
        /// </summary>
        private bool _isCreated, _isEnabled, _isStarted, _isDestroyed;

        public static void New(World world, SceneObject? parent) =>
            world.Slot<Crowd>().All.Add(new SceneObject(world, "o", parent).Add<Restless>());

        /// <summary>
        /// Creation has to come before enabling, starting after it, and destruction only once the
        /// component is disabled again.
        /// </summary>
        protected override void WhenCreated() => Become(ref _isCreated, !_isEnabled);
        protected override void WhenStarted() => Become(ref _isStarted, _isEnabled);
        protected override void WhenDestroyed() => Become(ref _isDestroyed, !_isEnabled);
        protected override void FixedStep() => Act(_isStarted && _isEnabled);
        protected override void Frame() => Act(_isStarted && _isEnabled);
        protected override void LateFrame() => Act(_isStarted && _isEnabled);

        protected override void WhenEnabled()
        {
            // Judged by the flags as they were before this call, then changed, so that hooks set
            // off by Act see the new state.
            var isRight = _isCreated && !_isEnabled && !_isDestroyed;
            _isEnabled = true;
            Act(isRight);
        }

        protected override void WhenDisabled()
        {
            var isRight = _isEnabled && !_isDestroyed;
            _isEnabled = false;
            Act(isRight);
        }

        /// <summary>Between two ticks, the hooks called so far have to match the flags.</summary>
        public void Check(string when)
        {
            var works = !IsGone && SwitchedOn && SceneObject.ActiveInScene;
            Assert.True(works == _isEnabled && works == IsWorking, $"{when}: should work: {works}, heard so: {_isEnabled}");
            // One that was never created must not hear of its destruction either, so both flags
            // have to be equal.
            Assert.True(!IsGone || _isCreated == _isDestroyed, $"{when}: gone, created: {_isCreated}, destroyed: {_isDestroyed}");
            Assert.True(IsGone || !SceneObject.ActiveInScene || _isCreated, $"{when}: active and not created");
        }

        private void Become(ref bool state, bool isRight)
        {
            // A second call finds the flag already set, so isFirst is false and Act throws.
            var isFirst = !state;
            state = true;
            Act(isFirst && isRight);
        }

        private void Act(bool isRight)
        {
            if (!isRight)
                throw new InvalidOperationException($"created {_isCreated}, enabled {_isEnabled}, started {_isStarted}, destroyed {_isDestroyed}");
            var crowd = World.Slot<Crowd>();
            // Two of three calls change nothing, which spreads the budget over different hooks.
            if (crowd.Budget <= 0 || World.Random.Range(0, 3) > 0)
                return;
            // Taken off before the change, because the hooks that it sets off come back here and
            // spend from the same budget.
            crowd.Budget--;
            var other = crowd.All[World.Random.Range(0, crowd.All.Count)];
            var target = crowd.All[World.Random.Range(0, crowd.All.Count)].SceneObject;
            if (other.IsGone || other.IsDoomed || target.IsGone)
                return;
            switch (World.Random.Range(0, 12))
            {
                case 0 or 1:
                    other.SceneObject.Active = !other.SceneObject.Active;
                    break;
                case 2 or 3:
                    other.SwitchedOn = !other.SwitchedOn;
                    break;
                case 4:
                    other.Destroy();
                    break;
                case 5:
                    other.SceneObject.Destroy();
                    break;
                case 6:
                    New(World, target);
                    break;
                case 7:
                    crowd.All.Add(World.Copy(other));
                    break;
                case 8:
                    crowd.All.Add(target.Add<Restless>());
                    break;
                // A new scene is rarer than the rest: in three of four cases a 9 goes on to the
                // default branch.
                case 9 when World.Random.Range(0, 4) == 0:
                    World.Scenes.Create(new SceneAsset([]));
                    break;
                default:
                    // Walks up from the target. Meeting the other object on the way means that the
                    // target is that object or lies below it, and the loop ends without a move,
                    // which would have closed a circle. Only when the top is reached is the object
                    // moved.
                    for (var o = target; o != other.SceneObject; o = o.Parent)
                    {
                        if (o.Parent is not null)
                            continue;
                        other.SceneObject.SetParent(target, keepWorld: false);
                        break;
                    }

                    break;
            }
        }
    }
}
