/*
 * Plays the same mission many times with different seeds and prints one report about the balance
 * of its fights. Run checks the arguments and plays the battles in parallel; they share the
 * content, but each writes only to its own Battle. Within Play, events of the damage service, the
 * waves and the heroes arrive while the battle ticks, and after each tick Look compares the units
 * with what it saw before. Describe runs when all battles are over and reduces their records to
 * averages, medians and shares.
 */
using System.Globalization;
using Engine;
using Vortane.Core;
using Vortane.Core.Battle.Shared;
using Vortane.Core.Battle.Shared.Unit;
using Vortane.Core.Features.Mode.Shared;
using Vortane.Core.Services;
using Vortane.Infrastructure;
using Vortane.Tests;

namespace Bench;

/// <summary>
/// Plays missions without a window, as fast as the processor allows, with a team of ally bots that are equipped like
/// players of a level: <c>balance MISSION LEVEL COUNT [ROBOTS] [idle] [alone]</c>. ROBOTS is another level for the
/// robots than the mission's; with <c>idle</c>, Fenna's player does nothing; with <c>alone</c>, the team-mates are
/// those of a single player.
/// </summary>
internal static class Balance
{
    /// <summary>
    /// The limit in seconds of battle time, not of real time, for a battle that neither side ends.
    /// </summary>
    private const double Longest = 1200;

    /// <returns>The exit code of the program: 1 if the arguments can't be played.</returns>
    public static int Run(string[] arguments)
    {
        var idle = arguments.Contains("idle");
        var isAlone = arguments.Contains("alone");
        // The two words may stand anywhere after the mission. Text that is no number, or too large
        // for one, becomes 0 and is refused by the check below: "pier-seven 5 x" gives 5 and 0,
        // and so the usage.
        var numbers = arguments.Skip(1).Where(text => text is not ("idle" or "alone")).Select(text => int.TryParse(text, out var number) ? number : 0).ToArray();
        // The length is tested first, because Min throws on an empty array. It also guarantees
        // that arguments[0] exists below.
        if (numbers.Length is not (2 or 3) || numbers.Min() < 1)
        {
            Console.Error.WriteLine("Usage: balance MISSION LEVEL COUNT [ROBOTS] [idle] [alone], for example balance pier-seven 5 20. LEVEL, COUNT and ROBOTS are numbers from 1.");
            return 1;
        }

        var (mission, level, count) = (arguments[0], numbers[0], numbers[1]);
        // Only a third number changes the robots; with two, the content keeps its own
        // progressions.
        var content = Open(numbers is [_, _, var robots] ? robots : null);
        var missions = content.LoadLabel<MissionConfig>("configs/missions/*").Result;
        if (missions.All(known => known.Id != mission))
        {
            Console.Error.WriteLine($"There is no mission '{mission}'. Choose one of {string.Join(", ", missions.Select(known => known.Id))}.");
            return 1;
        }

        var battles = new Battle[count];
        // Each battle writes only its own element, so no lock is needed. The seed is the index
        // plus 1 and doesn't depend on the thread that plays it. One processor stays free: 8 of
        // them play 7 battles at a time, and a single one still plays 1.
        Parallel.For(0, count, new ParallelOptions { MaxDegreeOfParallelism = Math.Max(Environment.ProcessorCount - 1, 1) }, i => battles[i] = Play(content, mission, level, i + 1, idle, isAlone));
        Console.WriteLine(Describe(mission, level, battles, idle));
        return 0;
    }

    /// <summary>
    /// Plays one battle to its end or to the time limit and returns what was recorded. It runs on
    /// several threads at once, so it may change nothing that battles share.
    /// </summary>
    private static Battle Play(Content content, string mission, int level, int seed, bool idle, bool isAlone)
    {
        using var played = new BotTeamBattle(mission, level, seed, content, isAlone);
        // Throws unless the team has exactly one Fenna.
        var fenna = played.Heroes.Single(hero => hero.UnitNetworkState.Id == "fenna");
        var battle = new Battle { Heroes = played.Heroes, Falls = new(fenna, played.Heroes), Hidden = new(played.Heroes, played.Units) };
        // Subscribes before the first tick of the loop below, so that the first wave and the first
        // hits are recorded.
        played.Run(() =>
        {
            if (idle)
                fenna.ServerDeinitAI();
            var damage = played.Services.Resolve<IDamageService>();
            damage.Damaged += data => battle.Note(played.Units, data);
            damage.Blocked += data => battle.NoteHit(played.Units, data.ReceiverNetId);
            var wave = played.State.Wave;
            // The end stays null until EndWave fills it in; a wave that is lost keeps the null and
            // is left out of the durations.
            wave.SpawningStarted += _ => battle.Fights.Add((wave.Index, played.Time, null));
            wave.Destroyed += _ => battle.EndWave(played.Time);
            foreach (var hero in played.Heroes)
            {
                hero.UnitNetworkState.Died += _ => battle.Downs++;
                // Casts of other abilities add 0. The roster is read at each cast, not once when
                // subscribing.
                hero.ImpactState.CastStarted.Add(ability => battle.Ultimates += hero.ImpactRoster?.Ultimate.Data.Config?.Id == ability ? 1 : 0);
            }
        });
        while (!played.IsOver && played.Time < Longest)
        {
            // The events of a tick come before the Looks that follow it, so a robot that dies in
            // this tick is already in the list of hits when Look finds it dead.
            played.Tick();
            battle.Look(played.Units, played.Time);
            battle.Falls.Look(played.Time);
            battle.Hidden.Look(played.Time);
        }

        foreach (var line in played.Stuck)
            Console.WriteLine($"{mission}, seed {seed}: {line}");
        battle.Result = played.State.Result;
        battle.Seconds = (played.State.CompletionTime - played.State.StartTime).TotalSeconds;
        // The index counts the waves before the current one, and a win adds the last: with index
        // 4, a lost battle has 4 waves and a won one 5.
        battle.Waves = played.State.Wave.Index + (played.State.Result == BattleModeResult.Win ? 1 : 0);
        return battle;
    }

    /// <summary>
    /// Opens the game's content. If a level for the robots is given, every progression file is
    /// replaced in memory by a pattern that raises all by that many levels; the files on disk stay
    /// as they are.
    /// </summary>
    private static Content Open(int? robots)
    {
        var progressions = new ContentTexts();
        foreach (var level in robots is null ? [] : Directory.GetFiles("content/configs/progressions"))
        {
            // Two dollar signs make only double braces insert a value, so the single ones are
            // those of the JSON.
            progressions[$"configs/progressions/{Path.GetFileName(level)}"] =
                $$"""{ "type": "BotProgressionPatternConfig", "blocks": [{ "actions": [{ "levelUpType": "All", "levelsCount": {{robots}} }] }] }""";
        }

        var content = GameContent.OpenWithDifficulty(progressions);
        content.ReadsAtOnce = true;
        return content;
    }

    /// <summary>
    /// Builds the report from all battles. Numbers are written in the invariant culture, so reports
    /// from different computers can be compared.
    /// </summary>
    private static string Describe(string mission, int level, Battle[] battles, bool idle)
    {
        var culture = CultureInfo.InvariantCulture;
        var wins = battles.Count(battle => battle.Result == BattleModeResult.Win);
        var heroes = battles.Average(battle => battle.Heroes.Length);
        // The share of the team's full health that is lost in a wave. For example, 6000 damage to
        // 4 heroes of 1000 health in 3 waves is 6000 / 4000 / 3 = 0.5, printed as 50 %. A battle
        // lost in its first wave has 0 waves and is divided by 1.
        var hurt = battles.Average(battle => battle.Taken.Values.Sum() / battle.Heroes.Sum(hero => hero.UnitNetworkState.MaxHealth) / Math.Max(battle.Waves, 1));
        var won = battles.Where(battle => battle.Result == BattleModeResult.Win);
        // Whatever isn't a win counts as lost.
        var lost = battles.Where(battle => battle.Result != BattleModeResult.Win);
        // For each kind of robot, the median time to its end and, in brackets, the median of the
        // time under fire.
        var kills = battles.SelectMany(battle => battle.KillTimes).GroupBy(kill => kill.Kind).OrderBy(group => group.Key)
            .Select(group => string.Create(culture, $"{group.Key} {Median(group.Select(kill => kill.Seconds)):0.0} ({Median(group.Select(kill => kill.UnderFire)):0.0})"));
        // The average duration of each wave over the battles that finished it, in the order of the
        // waves.
        var fights = battles.SelectMany(battle => battle.Fights).Where(fight => fight.End is not null).GroupBy(fight => fight.Wave).OrderBy(group => group.Key)
            .Select(group => string.Create(culture, $"{group.Average(fight => fight.End - fight.Begin):0}"));
        // One array for each finished wave of all battles; an empty one means that no robot was
        // left.
        var late = battles.SelectMany(battle => battle.Late).ToArray();
        // Divided by the number of all finished waves, not only of those with this kind: 30 left
        // over in 20 waves are 1.5.
        var stayed = late.SelectMany(wave => wave).GroupBy(kind => kind).OrderByDescending(group => group.Count())
            .Select(group => string.Create(culture, $"{group.Key} {(float)group.Count() / late.Length:0.0}"));
        var falls = battles.SelectMany(battle => battle.Falls.Seconds).ToArray();
        // Sorted upwards for the report, which takes the elements at a half and at a tenth of the
        // length: of 20 values, those at index 10 and 2. Short times are the bad ones here.
        var stood = battles.SelectMany(battle => battle.Falls.Stood).Order().ToArray();
        var hiders = battles.SelectMany(battle => battle.Hidden.Hiders).GroupBy(hider => hider).OrderByDescending(group => group.Count()).ToArray();
        var hidden = hiders.Sum(group => group.Count());
        // Already divided by 100, so that dividing by it gives percent: 50 hidden and 150 seen
        // make 2, and 50 / 2 is 25 %.
        var looked = (hidden + battles.Sum(battle => battle.Hidden.Seen)) / 100f;
        return string.Create(culture, $"{mission} at level {level}: won {wins} of {battles.Length}, {battles.Average(battle => battle.Seconds):0} s, waves {battles.Average(battle => battle.Waves):0.0}, which took {string.Join(", ", fights)} s\n")
            + string.Create(culture, $"  each hero: downs {battles.Average(battle => battle.Downs) / heroes:0.0}, ultimates {battles.Average(battle => battle.Ultimates) / heroes:0.0}, damage taken in a wave {hurt * 100:0} % of full health\n")
            + string.Create(culture, $"  robots alive 20 s after the last one of a wave appeared: {late.Select(wave => wave.Length).DefaultIfEmpty().Average():0.0}, at most {late.Select(wave => wave.Length).DefaultIfEmpty().Max()}: {string.Join(", ", stayed)}\n")
            // Only known for an idle player: the AI never sends help to heroes that it controls itself.
            + (idle ? string.Create(culture, $"  Fenna was down {falls.Length} times while team-mates were up: {falls.DefaultIfEmpty().Average():0.0} s, at most {falls.DefaultIfEmpty().Max():0.0}; {falls.Count(seconds => seconds > 15)} times over 15 s; she fell {stood.ElementAtOrDefault(stood.Length / 2):0.0} s after full health, {stood.ElementAtOrDefault(stood.Length / 10):0.0} s in the worst tenth\n") : "")
            + string.Create(culture, $"  robots within 8 m that scenery hides: {hidden / looked:0.0} %, most by {string.Join(", ", hiders.Take(4).Select(group => $"{group.Key} {group.Count() / looked:0.0}"))}\n")
            + string.Create(culture, $"  coins: {Average(won)} in won battles, {Average(lost)} in lost ones\n")
            + $"  seconds from a robot's first hit to its end (under fire): {string.Join(", ", kills)}\n"
            + $"  damage taken from: {Shares(battles.SelectMany(battle => battle.Taken))}\n  damage dealt by: {Shares(battles.SelectMany(battle => battle.Dealt))}\n  its types: {Shares(battles.SelectMany(battle => battle.By))}";

        // With an even count this is the upper of the two middle values: 1, 2, 3, 4 gives 3. It
        // needs at least one value, which a group has.
        static float Median(IEnumerable<float> values) => values.Order().ElementAt(values.Count() / 2);

        // Gives 0 if there was no such battle, where Average alone would throw.
        string Average(IEnumerable<Battle> some) => some.Select(battle => battle.Coins).DefaultIfEmpty().Average().ToString("0", culture);
    }

    /// <summary>
    /// Adds up the parts of all battles by key and prints them as percentages of the total, largest
    /// first: 300 and 100 become 75 % and 25 %. Without parts the text is empty.
    /// </summary>
    private static string Shares(IEnumerable<KeyValuePair<string, double>> parts)
    {
        var sums = parts.GroupBy(part => part.Key).Select(group => (group.Key, Sum: group.Sum(part => part.Value))).OrderByDescending(part => part.Sum).ToArray();
        var all = sums.Sum(part => part.Sum);
        return string.Join(", ", sums.Select(part => $"{part.Key} {part.Sum / all * 100:0} %"));
    }

    /// <summary>
    /// The record of one battle. Note, NoteHit and EndWave are called by events, Look after each
    /// tick; they share the clock _now, the robots that were hit and the countdown to the list of
    /// late robots.
    /// </summary>
    private sealed class Battle
    {
        /// <summary>The damage that heroes have taken and dealt, by the kind of unit that has done it.</summary>
        public readonly Dictionary<string, double> Taken = [], Dealt = [];

        /// <summary>The damage that heroes have dealt, by its type.</summary>
        public readonly Dictionary<string, double> By = [];

        /// <summary>
        /// From the first hit to the end, and the part of this time in which the robot was being hit: robots at the
        /// back of a herd have to wait.
        /// </summary>
        public readonly List<(string Kind, float Seconds, float UnderFire)> KillTimes = [];

        /// <summary>From its first robot to its last; no end if it was lost.</summary>
        public readonly List<(int Wave, float Begin, float? End)> Fights = [];

        /// <summary>
        /// For each wave that was won, the kinds of robots that were still alive 20 seconds after the last one had
        /// appeared.
        /// </summary>
        public readonly List<string[]> Late = [];

        public required UnitNetwork[] Heroes { get; init; }

        public required Falls Falls { get; init; }

        public required HiddenRobots Hidden { get; init; }

        public BattleModeResult Result;
        public double Seconds, Waves;
        public int Downs, Ultimates, Coins;

        /// <summary>
        /// In seconds: how long after the last newcomer the survivors are listed, and the longest
        /// gap between two hits that still counts in full as being under fire.
        /// </summary>
        private const float Lately = 20, Pause = 1;

        /// <summary>
        /// Robots that were hit and not yet found dead, by network id. Look moves them to
        /// KillTimes.
        /// </summary>
        private readonly Dictionary<uint, (UnitNetwork Robot, float First, float Last, float UnderFire)> _hit = [];
        /// <summary>
        /// Ids are never removed, so a robot counts as a newcomer only once.
        /// </summary>
        private readonly HashSet<uint> _known = [];
        private string[] _late = [];
        /// <summary>
        /// Infinity means that no countdown runs: now minus infinity is never 20 or more.
        /// </summary>
        private float _now, _lastCame = float.PositiveInfinity;

        public void Look(IReadOnlyObjectCollection<uint, UnitNetwork> units, float now)
        {
            // Events have no time of their own here, so hits during the next tick are noted with
            // the time of this look.
            _now = now;
            foreach (var unit in units.Values)
            {
                // Add stands last, so only robots enter the set; it returns false for one that is
                // already known.
                if (unit.UnitType != BattleUnitType.Bot || !_known.Add(unit.NetId))
                    continue;
                // Each newcomer starts the countdown again and discards an earlier list. If robots
                // appear at 30 s and 34 s, the survivors are listed at 54 s.
                _lastCame = now;
                _late = [];
            }

            if (now - _lastCame >= Lately)
            {
                _late = [.. units.Values.Where(unit => unit.UnitType == BattleUnitType.Bot && !unit.IsDestroyedOrDead).Select(unit => unit.UnitNetworkState.Id)];
                // Stops the countdown, so that the list is made once and not again at each later
                // tick.
                _lastCame = float.PositiveInfinity;
            }

            // Removing entries during the loop is allowed for a Dictionary in current .NET; adding
            // some would make the loop throw.
            foreach (var (id, (robot, first, _, underFire)) in _hit)
            {
                if (!robot.IsDestroyedOrDead)
                    continue;
                var config = robot.UnitNetworkState.UnitConfig;
                KillTimes.Add((config?.Id ?? "?", now - first, underFire));
                // Only the soft currency counts. A robot without a config or rewards adds 0.
                Coins += config?.DeathRewards?.RewardSource?.Currencies.Where(currency => currency.Entity?.Id == "SOFT_CURRENCY").Sum(currency => currency.Quantity) ?? 0;
                _hit.Remove(id);
            }
        }

        /// <summary>
        /// Closes the wave that began last, so SpawningStarted must have added it before. If the
        /// wave ended before the countdown did, an empty list is added and counts as no late
        /// robots. The countdown is stopped, so it can't run on into the next wave.
        /// </summary>
        public void EndWave(float now)
        {
            Fights[^1] = Fights[^1] with { End = now };
            Late.Add(_late);
            _late = [];
            _lastCame = float.PositiveInfinity;
        }

        /// <summary>
        /// Books damage by its receiver: what a hero receives is taken, all else is dealt. Damage
        /// to a unit that is no longer in the collection is ignored.
        /// </summary>
        public void Note(IReadOnlyObjectCollection<uint, UnitNetwork> units, DamageEventData data)
        {
            if (!units.TryGet(data.ReceiverNetId, out var receiver))
                return;
            // A caster that isn't among the units is booked under "things".
            var caster = units.TryGet(data.CasterNetId, out var unit) ? unit.UnitNetworkState.Id : "things";
            var isHero = receiver.UnitType == BattleUnitType.Player;
            Add(isHero ? Taken : Dealt, caster, data.Damage);
            if (isHero)
                return;
            NoteHit(units, data.ReceiverNetId);
            Add(By, $"{data.Type}", data.Damage);
        }

        /// <summary>Hits that were stopped by a shield count, too.</summary>
        public void NoteHit(IReadOnlyObjectCollection<uint, UnitNetwork> units, uint receiver)
        {
            if (!units.TryGet(receiver, out var unit) || unit.UnitType != BattleUnitType.Bot)
                return;
            // A first hit starts with First and Last at the present and so adds 0 seconds. Later
            // hits add the time since the last one, but at most Pause: hits at 10, 10.4 and 15 s
            // give 0 + 0.4 + 1 = 1.4 s under fire.
            var hit = _hit.GetValueOrDefault(receiver, (unit, _now, _now, 0));
            _hit[receiver] = (unit, hit.First, _now, hit.UnderFire + Math.Min(_now - hit.Last, Pause));
        }

        private static void Add(Dictionary<string, double> sums, string key, double damage) => sums[key] = sums.GetValueOrDefault(key) + damage;
    }
}
