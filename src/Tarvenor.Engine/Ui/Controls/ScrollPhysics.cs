namespace Tarvenor.Engine;

/// The movement of scrolled content. All steps are exact solutions, so the movement does not depend on the frame rate.
static class ScrollPhysics
{
    /// In units per second. Slower inertial movements stop.
    const float SLOWEST = 1;
    /// The initial ratio of the content's movement to the pointer's beyond an end.
    const float GIVE = 0.55f;

    /// Returns the displacement of the content for a drag beyond its end. It increases more and more slowly, and is always less than the view's size.
    public static float Stretch(float pulled, float view)
    {
        float distance = MathF.Abs(pulled) * GIVE;
        return view <= 0 ? 0 : MathF.CopySign(view * distance / (distance + view), pulled);
    }

    /// Returns the distance of an inertial movement. `keeps` is the fraction of the velocity that is left after a second.
    public static float Glide(ref float velocity, float keeps, float seconds)
    {
        if (keeps is <= 0 or >= 1 || MathF.Abs(velocity) < SLOWEST)
        {
            if (keeps < 1) velocity = 0;
            return velocity * seconds;
        }
        float left = MathF.Pow(keeps, seconds);
        float way = velocity * (left - 1) / MathF.Log(keeps);
        velocity *= left;
        return way;
    }

    /// Reduces a distance to 0 without overshooting (critically damped spring).
    public static float Spring(float distance, ref float velocity, float secondsToReturn, float seconds)
    {
        float stiff = 2 / Math.Max(secondsToReturn, 0.001f), fade = MathF.Exp(-stiff * seconds);
        float pace = velocity + stiff * distance;
        float left = (distance + pace * seconds) * fade;
        velocity = (velocity - stiff * pace * seconds) * fade;
        if (MathF.Abs(left) > 0.1f || MathF.Abs(velocity) > SLOWEST) return left;
        velocity = 0;
        return 0;
    }
}
