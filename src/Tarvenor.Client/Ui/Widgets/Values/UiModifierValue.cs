using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Widgets.Values;

/// <summary>Shows the name or the value of a modifier, which may be that of a divine power's level.</summary>
public sealed class UiModifierValue : UiTextValue
{
    public enum DataType
    {
        Invalid = -1,
        Name = 0,
        Value = 1,
    }

    UiModifierTarget m_target;
    float m_factor = 1, m_absolute;

    [Authored] public DataType m_dataType;

    /// <summary>Keeps refreshes from overwriting a text that the owner has set.</summary>
    public bool PreventUpdate { get; set; }

    /// <summary>The value of a divine power's level as text. Levels count from 0.</summary>
    public static string Format(string divinePowerId, int level)
    {
        var powers = Data.DivinePowersDataProvider;
        return Format(powers.GetModifierTarget(divinePowerId, level), powers.GetModifierFactor(divinePowerId, level),
            powers.GetModifierAbsolute(divinePowerId, level));
    }

    /// <param name="factor">1.1 for 10 % more.</param>
    public void Set(UiModifierTarget target, float factor, float absolute, UiLogicEventType eventMask = UiLogicEventType.None)
    {
        if (target == m_target && factor == m_factor && absolute == m_absolute && eventMask == EventType) return;
        m_target = target;
        m_factor = factor;
        m_absolute = absolute;
        UpdateEventType(eventMask);
        NotifyDirty();
    }

    public void Set(string divinePowerId) => Set(divinePowerId, Data.DivinePowersDataProvider.GetLevel(divinePowerId));

    public void Set(string divinePowerId, int level)
    {
        var powers = Data.DivinePowersDataProvider;
        var target = powers.GetModifierTarget(divinePowerId, level);
        Set(target, powers.GetModifierFactor(divinePowerId, level), powers.GetModifierAbsolute(divinePowerId, level), UiLogicEventType.DivinePowersData);
    }

    public void SetTextManually(string text) => SetText(text);

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        if (PreventUpdate) return;
        if (m_dataType == DataType.Name) SetText(UiTextTools.GetModifierTargetName(m_target));
        else if (m_dataType == DataType.Value) SetText(Format(m_target, m_factor, m_absolute));
        UpdateBoostedState(m_target);
    }

    static string Format(UiModifierTarget target, float factor, float absolute) =>
        UiTextTools.FormatModifierTargetBonus(factor - 1, absolute, target, shortFormat: false);
}
