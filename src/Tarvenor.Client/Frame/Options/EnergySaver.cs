using Tarvenor.Frame.Devices;

namespace Tarvenor.Frame.Options;

/// <summary>Sets the frame rate: as the quality demands during input, and much lower on battery after a while without input.
/// Keeps the display on while somebody plays. Its brightness, and when it goes off otherwise, is left to the operating system.</summary>
public sealed class EnergySaver : Component
{
    [Authored] public float m_checkChargingStatusIntervalSeconds = 5;
    /// <summary>Also reduces the frame rate while the battery is charging.</summary>
    [Authored] public bool m_ignoreBatteryChargingState;
    [Authored] public int m_reduceFrameRateAfterSeconds = 20;
    [Authored] public int m_reduceFrameRateAfterInputSeconds = 1;
    [Authored] public int m_reducedFrameRate = 15;
    /// <summary>Long enough to watch an army on its way. A computer that was left alone must be able to lock itself.</summary>
    [Authored] public int m_letDisplaySleepAfterSeconds = 600;
    double m_enabledAt, m_nextCheck;
    bool m_batteryIsCharging;
    /// <summary>Set only while the frame rate is reduced.</summary>
    int? m_oldVSyncValue;

    public bool Active
    {
        get;
        set
        {
            field = value;
            if (!value) Restore();
        }
    } = true;

    public static void SetFrameRate(int frameRate) => App.TargetFrameRate = frameRate;

    public static void SetInputFrameRateState(bool input) =>
        SetFrameRate(input ? TvQualitySettings.GetTargetFrameRataAtInput() : TvQualitySettings.GetTargetFrameRate());

    protected override void OnEnabled() => m_enabledAt = Time.UnscaledNow;
    protected override void OnDisabled() => Restore();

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
        Screen.NeverSleep = Screen.HasFocus && idle < m_letDisplaySleepAfterSeconds;
    }

    void Restore()
    {
        ReduceFrameRate(false);
        Screen.NeverSleep = false;
    }

    void ReduceFrameRate(bool reduces)
    {
        if (reduces == m_oldVSyncValue.HasValue) return;
        (m_oldVSyncValue, App.VSyncCount) = reduces ? (App.VSyncCount, 0) : ((int?)null, m_oldVSyncValue!.Value);
        SetFrameRate(reduces ? m_reducedFrameRate : TvQualitySettings.GetTargetFrameRate());
    }
}
