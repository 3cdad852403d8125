/*
 * Fills the ground with 100 box figures whose bones all move in every frame, so that drawing has a
 * steady load.
 */
using System.Numerics;
using Engine;

namespace Gallery;

/// <summary>As much as a battle ever shows at once: to measure how fast it is drawn.</summary>
public sealed class CrowdPage : IPage
{
    private const int Units = 100;

    public string Title => "Crowd";

    public void Show(SceneObject stage, UiRect screen)
    {
        Stage.Light(stage, new Vector3(0, 15, -14));
        Stage.Ground(stage);
        for (var i = 0; i < Units; i++)
        {
            var unit = Figure.Make(stage, i % 4 == 0 ? new Color(0.1f, 0.55f, 0.95f) : new Color(0.92f, 0.3f, 0.22f));
            // Fourteen to a row: x runs from -11 to 11.1, and the whole-number division gives
            // eight rows, z from -7 to 6.3, the last one with two figures.
            unit.Transform.Position = new Vector3(i % 14 * 1.7f - 11, 0, i / 14 * 1.9f - 7);
            unit.Transform.Rotation = Angles.FromEuler(new Vector3(0, i * 40, 0));
            unit.Add<Fidget>();
        }
    }

    private sealed class Fidget : SceneComponent
    {
        private Transform[] _bones = [];

        /// <summary>
        /// Needs the BodyRenderer at creation, so Fidget is added after Figure.Make has attached
        /// it.
        /// </summary>
        protected override void WhenCreated() => _bones = [.. Get<BodyRenderer>()!.Parts.Select(part => part.Bone)];

        protected override void Frame()
        {
            var time = (float)World.Clock.Now;
            // The index shifts the phase, so neighbouring bones swing out of step, by up to 0.2
            // radians.
            for (var i = 0; i < _bones.Length; i++)
                _bones[i].LocalRotation = Quaternion.CreateFromYawPitchRoll(0, MathF.Sin(time * 5 + i) * 0.2f, 0);
        }
    }
}
