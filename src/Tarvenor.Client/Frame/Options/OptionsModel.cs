namespace Tarvenor.Frame.Options;

/// <summary>The player's options on this device. Each change raises a signal and is saved at once.</summary>
public sealed class OptionsModel
{
    /// <summary>The names are the keys in the stored settings.</summary>
    public enum Option
    {
        SoundFx = 0,
        Music = 1,
        HighQuality = 2,
        Shadows = 3,
        NotificationGroupAlliance = 4,
        NotificationGroupRewards = 5,
        NotificationGroupBuildings = 6,
        NotificationGroupObelisk = 7,
        NotificationGroupEnemy = 8,
        NotificationGroupWorldmap = 9,
        NotificationGroupTroops = 10,
        NotificationGroupGuardians = 11,
        NotificationGroupCeremonies = 12,
        NotificationGroupMail = 13,
        NotificationGroupChat = 14,
        NotificationGroupIngameSales = 15,
        NotificationGroupIngameAll = 16,
        SaveBattery = 17,
        Count = 18,
    }

    /// <summary>The player has not chosen a value, so the detected one applies.</summary>
    public const float NOT_CHOSEN = -1;
    const float ON = 0.5f;

    readonly float[] m_options = new float[(int)Option.Count];

    [Inject] public OptionChangedSignal OptionChanged { get; set; }

    /// <summary>True once the stored options have been loaded. Later changes are made by the player.</summary>
    public bool IsInitialized { get; private set; }

    public static float GetDefaultValue(Option option) => option is Option.HighQuality or Option.Shadows or Option.SaveBattery ? NOT_CHOSEN : 1;

    /// <summary>Raises `OptionChanged` for every option that is not 0.</summary>
    public void LoadOptions()
    {
        for (var option = Option.SoundFx; option < Option.Count; option++) SetOption(option, Settings.GetFloat(option.ToString(), GetDefaultValue(option)));
        Settings.Save();
        IsInitialized = true;
    }

    public float GetOptionFloat(Option option) => IsOption(option) ? m_options[(int)option] : 0;
    public bool GetOptionBool(Option option) => GetOptionFloat(option) >= ON;
    public int GetOptionInt(Option option) => (int)MathF.Floor(GetOptionFloat(option) + 0.5f);

    /// <summary>Returns false for an invalid option.</summary>
    public bool SetOption(Option option, float value)
    {
        if (!IsOption(option)) return false;
        if (m_options[(int)option] == value) return true;
        m_options[(int)option] = value;
        OptionChanged.Dispatch(option, value, value >= ON);
        // Listeners may have replaced "not chosen" with a detected value. The player's value is the one to store.
        Settings.SetFloat(option.ToString(), value);
        if (IsInitialized) Settings.Save();
        return true;
    }

    public bool SetOption(Option option, bool on) => SetOption(option, on ? 1f : 0f);

    static bool IsOption(Option option) => option is >= 0 and < Option.Count;
}
