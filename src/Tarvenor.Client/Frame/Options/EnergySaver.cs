namespace Tarvenor.Frame.Options;

/// Draws as often as the quality allows while the player does something, and on battery hardly ever once he only looks.
public sealed class EnergySaver : Component
{
    const int REDUCED_FRAME_RATE = 15;
    const float REDUCE_AFTER_INPUT_SECONDS = 1, REDUCE_ON_BATTERY_SECONDS = 20, CHECK_CHARGING_SECONDS = 5;

    double m_nextCheck;
    bool m_batteryIsCharging = true;

    protected override void OnFrame()
    {
        if (Time.UnscaledNow >= m_nextCheck)
        {
            m_nextCheck = Time.UnscaledNow + CHECK_CHARGING_SECONDS;
            m_batteryIsCharging = Device.Charging;
        }
        App.TargetFrameRate = GetFrameRate(Time.UnscaledNow - Input.LastAt, m_batteryIsCharging, TvQualitySettings.CurrentSetting);
    }

    internal static int GetFrameRate(double idleSeconds, bool isCharging, TvQualitySettings.Setting setting) =>
        idleSeconds < REDUCE_AFTER_INPUT_SECONDS ? setting.m_targetFrameRateAtInput
        : idleSeconds < REDUCE_ON_BATTERY_SECONDS || isCharging ? setting.m_targetFrameRate
        : REDUCED_FRAME_RATE;
}
