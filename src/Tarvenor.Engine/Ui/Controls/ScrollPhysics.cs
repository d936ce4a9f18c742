namespace Tarvenor.Engine;

/// How content moves by itself. All steps are exact solutions, so the way does not depend on the frame rate.
static class ScrollPhysics
{
    /// Below this many units per second a throw is over.
    const float SLOWEST = 1;
    /// Of the distance that the finger pulls beyond an end, at first.
    const float GIVE = 0.55f;

    /// How far content goes when it is pulled by that much beyond its end: less and less, never a whole view.
    public static float Stretch(float pulled, float view)
    {
        float distance = MathF.Abs(pulled) * GIVE;
        return view <= 0 ? 0 : MathF.CopySign(view * distance / (distance + view), pulled);
    }

    /// The way of a throw in some seconds. `keeps` is the share of the speed that is left after a second.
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

    /// Brings a distance back to 0 without swinging over.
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
