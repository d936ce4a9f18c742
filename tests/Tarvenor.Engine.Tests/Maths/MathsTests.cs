/*
 * Pins down the results of the maths helpers at their edges: zero vectors, NaN, ties, negative
 * angles, parallel rays and times outside a curve. The tests need no running engine and share no
 * state.
 */
namespace Tarvenor.Engine.Tests.Calculations;

public sealed class MathsTests
{
    [Fact]
    public void Degenerate_input_gives_calm_results()
    {
        Assert.Equal(Vector3.Zero, Maths.Normalize(Vector3.Zero));
        Assert.Equal(0, Maths.Clamp01(float.NaN));
        Assert.Equal(Quaternion.Identity, Maths.LookRotation(Vector3.Zero, Vector3.UnitY));
        // A tie goes to the even neighbour, so 2.5 gives 2 and not 3.
        Assert.Equal(2, Maths.Round(2.5f));
        Assert.Equal(350, Maths.Repeat(-10, 360));
    }

    /// <summary>
    /// The plane is y = 0, so the distance is −height / slope. A slope of 0 makes the direction a
    /// zero vector, and the distance is then set to 0.
    /// </summary>
    [Theory]
    [InlineData(1, -1, true, 1)]        // above, looking down
    [InlineData(1, 1, false, -1)]       // above, looking up: the distance is set nevertheless
    [InlineData(1, 0, false, 0)]
    public void Ray_meets_a_plane_only_in_front(float height, float slope, bool meets, float distance)
    {
        var ray = new Ray(new(0, height, 0), new(0, slope, 0));
        Assert.Equal(meets, ray.Meets(new Plane(Vector3.UnitY, 0), out float at));
        Assert.Equal(distance, at);
    }

    /// <summary>
    /// Between the ends the value is 3t² − 2t³: for 0.25 that is 0.1875 − 0.03125 = 0.15625.
    /// </summary>
    [Theory]
    [InlineData(-1, 0)]
    [InlineData(0.25f, 0.15625f)]
    [InlineData(0.5f, 0.5f)]
    [InlineData(9, 1)]
    public void Curve_eases_and_holds_its_ends(float time, float value) => Assert.Equal(value, Curve.EaseInOut(0, 0, 1, 1).Evaluate(time), 5);

    [Fact]
    public void Slerp_turns_and_stretches_evenly()
    {
        // Lengths 1 and 3 give 2 half way, and equal X and Z mean a turn of 45 degrees out of 90.
        var middle = Maths.Slerp(Vector3.UnitX, Vector3.UnitZ * 3, 0.5f);
        Assert.Equal(2, middle.Length(), 4);
        Assert.Equal(middle.X, middle.Z, 4);
    }
}
