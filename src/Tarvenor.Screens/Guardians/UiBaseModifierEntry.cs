/*
 * Shows one modifier and keeps it for the tooltip. Setup is called with the data by whoever owns
 * the entry, and may be called again to reuse it. The click callback is set once, on the first
 * frame, and reads the modifier that is current at the time of the click.
 */
using Tarvenor.Ui.Data.Modifiers;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Guardians;
using Tarvenor.Ui.Widgets.Pictures;

namespace Tarvenor.Ui.Screens.Guardians;

/// <summary>One bonus of a guardian: icon, name and value. A click explains it.</summary>
public class UiBaseModifierEntry : UiGuardianStat
{
    [Authored] public UiButton m_button;
    [Authored] public Text m_name;
    [Authored] public UiIcon m_icon;
    [Authored] public SceneObject? m_lock;
    /// <summary>Shown for bonuses that affect the city.</summary>
    [Authored] public SceneObject? m_citySign;

    public ModifierData? ModifierData { get; private set; }

    /// <summary>
    /// With null the old texts and icon stay, but the stored modifier is cleared, so a click no
    /// longer opens a tooltip.
    /// </summary>
    public virtual void Setup(ModifierData? modifier)
    {
        ModifierData = modifier;
        if (modifier == null) return;
        m_value.Value = UiTextTools.FormatModifierValueWithForcedPrefixForZero(
            modifier.m_isAbsolute, modifier.GetAbsolute(), modifier.GetRelative(), modifier.Target, shortFormat: true);
        m_icon.SetModifier(modifier.Target);
        m_name.Value = UiTextTools.GetModifierTargetName(modifier.Target);
        SetIsEconomyBoost(modifier.m_isCityModifier);
        SetIsLocked(modifier.m_isLocked);
    }

    /// <summary>
    /// Both signs are optional: an entry without them simply shows no mark. Subclasses can override
    /// these two methods to show the state differently.
    /// </summary>
    protected virtual void SetIsEconomyBoost(bool isForCity) => m_citySign?.SetActive(isForCity);
    protected virtual void SetIsLocked(bool isLocked) => m_lock?.SetActive(isLocked);

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_button.SetClickCallback(OnButtonClick);
    }

    protected virtual bool OnButtonClick(UiButton button)
    {
        // Without a modifier there is nothing to explain, and false reports that the click did
        // nothing.
        if (ModifierData is not { } modifier) return false;
        ToolTip?.Open(UiTextTools.GetModifierLocaKey(modifier.Target, modifier.m_isAbsolute));
        return true;
    }
}
