using Tarvenor.Frame.Devices;

namespace Tarvenor.Frame.Options;

/// Draws as often as the quality allows while the player does something, and on battery hardly ever once he only looks.
/// The brightness of a desktop's screen is left to its system.
public sealed class EnergySaver : Component
{
    [Authored] public float m_checkChargingStatusIntervalSeconds = 5;
    /// Saves also while there is power.
    [Authored] public bool m_ignoreBatteryChargingState;
    [Authored] public int m_reduceFrameRateAfterSeconds = 20;
    [Authored] public int m_reduceFrameRateAfterInputSeconds = 1;
    [Authored] public int m_reducedFrameRate = 15;
    double m_enabledAt, m_nextCheck;
    bool m_batteryIsCharging;
    /// Only while the rate is reduced.
    int? m_oldVSyncValue;

    public bool Active
    {
        get;
        set
        {
            field = value;
            if (!value) ReduceFrameRate(false);
        }
    } = true;

    public static void SetFrameRate(int frameRate) => App.TargetFrameRate = frameRate;

    public static void SetInputFrameRateState(bool input) =>
        SetFrameRate(input ? TvQualitySettings.GetTargetFrameRataAtInput() : TvQualitySettings.GetTargetFrameRate());

    protected override void OnEnabled() => m_enabledAt = Time.UnscaledNow;
    protected override void OnDisabled() => ReduceFrameRate(false);

    protected override void OnFrame()
    {
        if (!Active) return;
        if (Time.UnscaledNow >= m_nextCheck)
        {
            m_nextCheck = Time.UnscaledNow + m_checkChargingStatusIntervalSeconds;
            m_batteryIsCharging = DeviceInfo.GetIsBatteryCharging();
        }
        double idle = Time.UnscaledNow - Math.Max(Input.LastAt, m_enabledAt);
        bool saves = idle >= m_reduceFrameRateAfterSeconds && (m_ignoreBatteryChargingState || !m_batteryIsCharging);
        ReduceFrameRate(saves);
        if (!saves) SetInputFrameRateState(idle < m_reduceFrameRateAfterInputSeconds);
    }

    void ReduceFrameRate(bool reduces)
    {
        if (reduces == m_oldVSyncValue.HasValue) return;
        (m_oldVSyncValue, App.VSyncCount) = reduces ? (App.VSyncCount, 0) : ((int?)null, m_oldVSyncValue!.Value);
        SetFrameRate(reduces ? m_reducedFrameRate : TvQualitySettings.GetTargetFrameRate());
    }
}
