namespace Tarvenor.Core;

/// <summary>Lengths of time, as the server counts them.</summary>
public static class TimeConstants
{
    public const int ONE_MINUTE_IN_SECONDS = 60;
    public const int ONE_HOUR_IN_SECONDS = 60 * ONE_MINUTE_IN_SECONDS;
    public const int ONE_DAY_IN_SECONDS = 24 * ONE_HOUR_IN_SECONDS;
}
