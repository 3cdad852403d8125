/*
 * Checks where a position calculator puts created objects around a target, using a table of
 * distributions with an index and the expected offset. The calculations run inside the server of a
 * battle, and the target's position is subtracted from the result, so the expected values are
 * relative to it. The target is turned by 90 degrees, so ahead is the first number of an expected
 * offset and the left side is positive in the second.
 */
using CellWeightMembers = Vortane.Core.Battle.Impact.Effect.PointOffsetChessboardPatternDistribution.CellWeightMembers;
using CellWeightMode = Vortane.Core.Battle.Impact.Effect.PointOffsetChessboardPatternDistribution.CellWeightMode;
using Distribution = Vortane.Core.Battle.Impact.Effect.TemplateDistributionData.DistributionType;

namespace Vortane.Tests.Battle;

public sealed class PlacementTests
{
    /// <summary>The places of the objects that an ability creates, for a target in the open yard that faces east.</summary>
    [Fact]
    public void ThingsStandWhereThePatternSays()
    {
        using var battle = new TestBattle();
        var target = new Vector3(0, 0, 1);
        (string What, TemplateDistributionData Data, int Index, Vector2 FromTarget)[] rows =
        [
            ("ahead", new() { Offset = new(0, 0, 2) }, 0, new(2, 0)),
            ("a circle begins ahead", Circle(3), 0, new(3, 0)),
            ("and goes round clockwise", Circle(3), 1, new(0, -3)),
            ("every other cell of the first row", Board(new()), 1, new(0, -1)),
            ("the next row lies ahead", Board(new()), 2, new(1, 1)),
            ("one colour of a chessboard", Board(new() { WeightMembers = CellWeightMembers.All }), 2, new(1, 0)),
            ("rows that grow", Board(new() { RowSize = 1, IncrementalRowSize = true, Density = new(2, 2) }), 1, new(2, 1)),
            ("there is no cell of that colour", Board(new() { RowSize = 1, WeightMode = CellWeightMode.Odd }), 0, new(0, 0)),
        ];
        battle.Server.Run(() =>
        {
            var calculator = new GenerationPositionCalculator(new AreaRandom(new GlobalRandom()));
            foreach (var (what, data, index, fromTarget) in rows)
            {
                // With 4 passed as the number after the index, index 1 on the circle is a quarter
                // turn on, from (3, 0) to (0, -3).
                var place = calculator.Calc(data, target, Angles.FromEuler(new(0, 90, 0)), index, 4, EntityType.Mine) - target;
                Assert.True(Vector2.Distance(fromTarget, place.CutY()) < 0.1f, $"{what}: {place}");
            }
        });
    }

    private static TemplateDistributionData Circle(float radius) => new() { Type = Distribution.EvenlyOnRadius, RadiusDistribution = new() { Radius = radius } };

    private static TemplateDistributionData Board(PointOffsetChessboardPatternDistribution pattern) =>
        new() { Type = Distribution.ChessboardPattern, ChessboardPatternDistribution = pattern };
}
