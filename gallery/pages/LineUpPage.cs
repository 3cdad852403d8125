/*
 * Compares the animations of several characters by giving all of them the same move at the same
 * time. Show sets the characters in a row and passes their animators and a label to a Line
 * component on the stage. Line then steps through Moves by the world's clock, starting over at the
 * end. The public name lists also feed other pages, which pick from them by index.
 */
using Engine;

namespace Gallery;

/// <summary>Characters side by side, turning slowly; the text below names their animation.</summary>
public sealed class LineUpPage(string title, string[] characters, float gap, float distance) : IPage
{
    public static readonly string[] Heroes = ["heroes/fenna", "heroes/boje", "heroes/imke", "heroes/gesa"];

    public static readonly string[] Robots =
    [
        "bots/picker", "bots/riveter", "bots/surveyor", "bots/hopper", "bots/welder", "bots/sweeper", "bots/inspector", "bots/hauler", "bots/foreman",
    ];

    public static readonly string[] Bosses = ["heroes/fenna", "bots/gantry", "bots/harbourmaster", "bots/harbourmaster-alone-night"];

    /// <summary>
    /// A name is both the caption and the key for the animator, so the spelling must match the
    /// animator's parameters.
    /// </summary>
    private static readonly string[] Moves =
    [
        "", "run", "aim", "SingleAttack", "Shot", "Reloading", "Melee", "Hit", "Ability_0", "Ability_1", "Ability_0_Upper", "Ultimate", "Special", "Dodge", "IsStun", "Stagger", "Thrown", "Upgrade", "Death", "Respawn",
    ];

    public string Title => title;

    public void Show(SceneObject stage, UiRect screen)
    {
        // The camera is raised after Stage.Light has returned it, so the extra height is not part
        // of the place given to Light.
        Stage.Light(stage, new Vector3(0, 0.3f, -1) * distance, 44).Transform.Position += new Vector3(0, 0.16f, 0) * distance;
        Stage.Ground(stage);
        var line = stage.Add<Line>();
        for (var i = 0; i < characters.Length; i++)
        {
            var character = stage.World.Copy(stage.World.Content.LoadNow<SceneObject>("characters/" + characters[i]), stage.Transform);
            // Centres the row around x = 0: four characters stand at -1.5, -0.5, 0.5 and 1.5 times
            // the gap.
            character.Transform.Position = new Vector3((i - (characters.Length - 1) / 2f) * gap, 0, 0);
            line.Animators.Add(character.Get<Animator>()!);
        }

        var label = screen.AddText("", "heading", Align.MiddleCenter);
        label.Rect.AnchorMin = label.Rect.AnchorMax = new Vector2(0.5f, 0.06f);
        label.Rect.SetSize(new Vector2(900, 60));
        line.Label = label;
    }

    private sealed class Line : SceneComponent
    {
        private const double Each = 2;
        /// <summary>
        /// Starts at -1, which is no valid index, so the first frame always applies a move.
        /// </summary>
        private int _move = -1;

        public List<Animator> Animators { get; } = [];

        /// <summary>
        /// Show assigns this as its last step; Frame needs it and must not run before.
        /// </summary>
        public Text Label { get; set; } = null!;

        protected override void Frame()
        {
            // Twenty moves of two seconds make a round of 40 seconds; at second 7 the index is 3,
            // "SingleAttack".
            var move = (int)(World.Clock.Now / Each) % Moves.Length;
            foreach (var animator in Animators)
                animator.Transform.Rotation = Angles.FromEuler(new Vector3(0, 180 + 50 * MathF.Sin((float)World.Clock.Now * 0.9f), 0));
            if (move == _move)
                return;
            _move = move;
            Label.Content = Moves[move];
            foreach (var animator in Animators)
            {
                animator.Set("Forward", Moves[move] == "run" ? 1 : 0);
                animator.Set("Aiming", Moves[move] is "aim" or "SingleAttack" or "Shot" ? 1 : 0);
                animator.Set("Reloading", Moves[move] == "Reloading");
                animator.Set("IsStun", Moves[move] == "IsStun");
                // The excluded names are states, held by the values set above until the next move.
                // The rest are triggers, fired once because this part runs only when the move
                // changes.
                if (Moves[move] is not ("" or "run" or "aim" or "Reloading" or "IsStun"))
                    animator.Trigger(Moves[move]);
            }
        }
    }
}
