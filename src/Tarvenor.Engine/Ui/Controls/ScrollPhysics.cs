namespace Tarvenor.Engine;

/// <summary>The movement of scrolled content. All steps are exact solutions, so the movement does not depend on the frame rate.</summary>
static class ScrollPhysics
{
    /// <summary>In units per second. Slower inertial movements stop.</summary>
    const float SLOWEST = 1;
    /// <summary>The initial ratio of the content's movement to the pointer's beyond an end.</summary>
    const float GIVE = 0.55f;

    /// <summary>Returns the displacement of the content for a drag beyond its end.
    /// It increases more and more slowly, and is always less than the view's size.</summary>
    public static float Stretch(float pulled, float view)
    {
        float distance = MathF.Abs(pulled) * GIVE;
        return view <= 0 ? 0 : MathF.CopySign(view * distance / (distance + view), pulled);
    }

    /// <summary>Returns the distance of an inertial movement. `keeps` is the fraction of the velocity that is left after a second.</summary>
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

    /// <summary>Reduces a distance to 0 without overshooting (critically damped spring).</summary>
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
