using System.Numerics;
using Tarvenor.Core;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.Client.Tests.Core;

public sealed class HelperTests
{
    [Theory]
    [InlineData(0, 0, 0, 5, LineType.Vertial, 0, 0, 5)]
    [InlineData(1, 1, 3, 5, LineType.Sloped, 0.5, 2, 4.472136)]
    [InlineData(2, 2, 2, 2, LineType.Point, 0, 0, 0)]
    public void Lines(float x, float y, float toX, float toY, LineType type, float ddx, float ddy, float length)
    {
        var line = new Line(new(x, y), new(toX, toY));
        Assert.Equal((type, ddx, ddy), (line.LineType, line.Ddx, line.Ddy));
        Assert.Equal(length, line.Length, 5);
        Assert.Equal(new Vector2(toX, toY), line.StartPos + line.Direction * line.Length);
    }

    [Theory]
    [InlineData(-1, 5, 4)]
    [InlineData(-5, 5, 0)]
    [InlineData(7, 5, 2)]
    [InlineData(7, 0, 7)]
    public void Remainders(int a, int b, int rest) => Assert.Equal(rest, MathUtils.Mod(a, b));

    [Theory]
    [InlineData(0, WmEntityType.None, false, false, true)]
    [InlineData(3, WmEntityType.City, true, true, true)]
    [InlineData(41, WmEntityType.None, true, false, true)]
    [InlineData(55, WmEntityType.FarmingGround, false, false, false)]
    [InlineData(70, WmEntityType.Monster, false, true, true)]
    [InlineData(77, WmEntityType.AllianceBuilding, true, false, true)]
    [InlineData(78, WmEntityType.None, false, false, true)]
    public void Outcomes_of_reports(int summary, WmEntityType place, bool positive, bool attack, bool survivors)
    {
        var s = (Shr.ReportSummary)summary;
        Assert.Equal((place, positive, attack, survivors), (s.GetLocationType(), s.IsPositiveSummary(), s.IsAttackSummary(), s.HasSurvivors()));
    }
}
