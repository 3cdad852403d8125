/*
 * Checks how the energy slider glides to a new ratio and how a band marks the part still to fill.
 * Go sets the target and runs ticks of 0.1 seconds; Check compares the slider and the band.
 */
namespace Vortane.Tests;

public sealed class EnergyGaugeTests
{
    [Fact]
    public void ItGlidesAndMarksWhatIsStillToFill()
    {
        using var world = new World();
        var gauge = world.Stand<AnimatedEnergyProgress>("""
            {
              "transform": { "type": "UiRect" }, "height": 100,
              "components": [
                { "type": "Slider" }, { "type": "EnergyProgress", "boostedPartMask": "#Band:RectMask", "boostedPartTransform": "#" },
                { "type": "AnimatedEnergyProgress", "progressPerSecond": 0.5, "redutionSpeedMod": 2 }
              ],
              "children": [{ "name": "Band", "place": "fill", "components": [{ "type": "RectMask" }] }]
            }
            """);
        var (slider, band) = (gauge.Get<Slider>()!, gauge.GetBelow<RectMask>()!);
        void Check(float value, bool isMarked, string when) => Assert.True(Math.Abs(slider.Value - value) < 0.001f && band.SceneObject.Active == isMarked, $"{when}: {slider.Value}");
        void Go(float ratio, int ticks)
        {
            using (world.Enter())
                gauge.SetProgress(ratio);
            world.RunTicks(ticks, 0.1f);
        }

        world.RunTicks(1);
        Go(0.8f, 4);
        // 4 ticks at 0.5 per second give 0.2. Of the height of 100, the band leaves 20 below,
        // already filled, and 20 above the target of 0.8.
        Check(0.2f, true, "on its way up");
        Assert.Equal(20, band.Bottom, 0.1f);
        Assert.Equal(20, band.Top, 0.1f);
        // The missing 0.6 takes 12 ticks; the thirteenth absorbs rounding.
        world.RunTicks(13, 0.1f);
        Check(0.8f, false, "there");
        Go(0.805f, 0);
        Check(0.8f, false, "too little to be marked");
        Go(0.4f, 2);
        // Falling runs at 0.5 × 2, so 2 ticks take 0.2 off 0.8.
        Check(0.6f, false, "down it is twice as fast");
    }
}
