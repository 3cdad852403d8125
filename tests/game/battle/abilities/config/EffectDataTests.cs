/*
 * Reads small ability definitions from JSON text and checks which values survive in the effect
 * records. Read wraps an effect in an in-memory ability, loads it through Content and hands back
 * the first effect, so the tests go through the normal loading path. The definitions deliberately
 * carry numbers that do not belong to the chosen type.
 */
namespace Vortane.Tests.Battle;

/// <summary>The data that a record holds for other kinds than its own must be ignored.</summary>
public sealed class EffectDataTests
{
    [Fact]
    public void ForeignValuesReadAsNothing()
    {
        var effect = Read("""
            { "id": "hit",
              "repeats": { "type": "Once", "repeatsCount": 5, "repeatDelay": 2 },
              "target": { "type": "NoAim", "detectionData": { "value1": 4 } },
              "activation": { "type": "Instantly", "delay": 3 },
              "area": { "type": "Rect", "value1": 2, "value2": 6, "rotation": 45 },
              "affectData": [{ "type": "HealPercent", "healPercent": 0.5, "health": 9, "repeatsPerTarget": { "exactCount": 1 } }] }
            """);
        // The JSON asks for 5 repeats with a delay of 2, but Once must still give 1 and zero.
        Assert.Equal((1, TimeSpan.Zero), (effect.RepeatsData.RepeatsCount, effect.RepeatsData.RepeatDelay));
        Assert.Equal((null, null), (effect.TargetData.FilterData, effect.TargetData.DetectionData));
        Assert.Equal(0, effect.ActivationData.Delay);
        Assert.Equal((new Vector2(2, 6), 0.1f, 45f, 0f), (effect.AffectAreaData.Size, effect.AffectAreaData.Radius, effect.AffectAreaData.Rotation, effect.AffectAreaData.AngleWidth));
        Assert.Equal((0.5f, 0f, null), (effect.AffectData[0].HealPercent, effect.AffectData[0].Health, effect.AffectData[0].StatDurationData));
    }

    /// <summary>
    /// The JSON is the same but for the type. A sector keeps 4, 90, 3 and 45, while a rectangle
    /// keeps only the turn of 45 and has no limit of targets.
    /// </summary>
    [Theory]
    [InlineData("AutoAimInRadius", 4, 0, 3, false)]
    [InlineData("AutoAimInSector", 4, 90, 3, true)]
    [InlineData("AutoAimInPoint", 0, 0, int.MaxValue, false)]
    [InlineData("AutoAimInRect", 0, 0, int.MaxValue, true)]
    public void DetectionKnowsTheValuesOfItsShape(string type, float radius, float angle, int maxTargets, bool isTurned)
    {
        var detection = Read($$"""
            { "id": "hit", "target": { "type": "Filtered",
              "detectionData": { "type": "{{type}}", "value1": 4, "value2": 90, "rotation": 45, "maxTargets": 3 } } }
            """).TargetData.DetectionData!;
        Assert.Equal((radius, angle, maxTargets, isTurned ? 45 : 0), (detection.Radius, detection.AngleWidth, detection.MaxTargets, detection.Rotation));
    }

    private static EffectData Read(string effect)
    {
        // The doubled dollar sign leaves single braces as JSON and fills in only the doubled ones.
        var content = new Content([new ContentTexts { ["ability.json"] = $$"""{ "type": "ImpactConfig", "id": "ability", "effects": [{{effect}}] }""" }], typeof(ImpactConfig).Assembly);
        return content.LoadNow<ImpactConfig>("ability").Effects[0];
    }
}
