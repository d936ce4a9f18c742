/*
 * Fills one skill card through separate setters for text, icon, value and lock state, which
 * callers can use in any combination. The skill id given to SetIcon doubles as the entry's
 * identity: the tooltip opens with it, and FlyToSimilar compares it to find the matching card, so
 * SetIcon has to run before either can work. Parts declared nullable may be missing, and the calls
 * that need them then do nothing.
 */
using Tarvenor.Ui.Framework.Tooltips;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Animations;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Guardians;
using Tarvenor.Ui.Widgets.Pictures;

namespace Tarvenor.Ui.Screens.Guardians;

/// <summary>One skill of a guardian, labelled with the skill's own name. Its value can count up, and the entry can fly to the same skill elsewhere.</summary>
public sealed class UiGuardianSkillEntry : UiGuardianStat
{
    [Authored] public Text m_text;
    [Authored] public UiIcon m_icon;
    [Authored] public CanvasGroup? m_disabledDarkener;
    [Authored] public float m_lockedAlpha = 0.5f;
    /// <summary>Hides the entry for battle skills.</summary>
    [Authored] public bool m_onlyShowCitySkills;
    [Authored] public Text? m_descriptionText;
    [Authored] public SceneObject? m_newText;
    [Authored] public UiAnimationController? m_fadeInAnimationController;
    [Authored] public UiButton? m_btToolTip;
    /// <summary>Replaces the shared tooltip.</summary>
    [Authored] public UiToolTip? m_toolTip;

    /// <summary>
    /// Stays empty until SetIcon runs, and the tooltip refuses to open while it is.
    /// </summary>
    string m_skillName = "";

    public bool IsLocked { get; private set; }

    public void SetText(string text) => m_text.Value = text;
    public void SetValue(string text) => m_value.Value = text;
    public void ShowNewLabel(bool isNew) => m_newText?.SetActive(isNew);

    public void SetIcon(string skillId)
    {
        m_skillName = skillId;
        m_icon.SetGuardianSkill(skillId);
    }

    public void SetModifierValue(bool isAbsolute, float absolute, float relative, UiModifierTarget target) =>
        SetValue(UiTextTools.FormatModifierValueWithForcedPrefixForZero(isAbsolute, absolute, relative, target, shortFormat: true));

    /// <summary>Animates the value from the old to the new one.</summary>
    /// <param name="duration">In seconds.</param>
    public void SetModifierValue(float oldAbsolute, float oldRelative, float absolute, float relative, float duration, UiModifierTarget target) =>
        m_optionalNumberCounterAnimation?.CountModifier(oldAbsolute, oldRelative, absolute, relative, duration, target);

    public void SetIsEconomyBoost(bool isForCity)
    {
        // The description keeps its old text when the entry is hidden. Activating the object again
        // is left to the caller, since the other branch only writes the text.
        if (!isForCity && m_onlyShowCitySkills) SceneObject.SetActive(false);
        else m_descriptionText?.Value = UiTextTools.Localize(isForCity ? "base.guardians.city_guardian_skill" : "base.guardians.battle_guardian_skill");
    }

    public void SetIsLocked(bool isLocked)
    {
        IsLocked = isLocked;
        // With the default of 0.5 a locked entry gets half the opacity, an unlocked one gets 1.
        m_disabledDarkener?.Alpha = isLocked ? m_lockedAlpha : 1;
    }

    /// <param name="delay">In seconds.</param>
    public void FadeIn(float delay)
    {
        // Leaves before the alpha is touched, because without an animation nothing here would make
        // the entry visible again.
        if (m_fadeInAnimationController is not { } animation) return;
        // Cleared at once rather than when the animation starts, so that the entry is not seen
        // during the delay.
        m_canvasGroup?.Alpha = 0;
        if (delay > 0) DelayedCall(delay, () => animation.Play());
        else animation.Play();
    }

    /// <summary>Flies to the entry of the same skill below the parent.</summary>
    public void FlyToSimilar(SceneObject parentToSearch, SceneObject temporaryParent)
    {
        if (m_optionalFlyToAnimationController == null) return;
        List<UiGuardianSkillEntry> others = [];
        parentToSearch.GetAllInChildren(others);
        // Takes the first entry with an equal id and does not exclude this one, so the searched
        // parent should not contain this entry.
        if (others.Find(other => other.m_skillName == m_skillName) is not { } similar) return;
        FlyTo(similar.SceneObject, temporaryParent);
        similar.Emphasize();
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        // Ends whatever was still running when the entry was last disabled, so that it does not
        // come back halfway through an emphasis or a flight.
        m_optionalEmphasizeAnimationController?.StopAllAnimations(completeImmediately: true);
        m_optionalFlyToAnimationController?.StopAllAnimations(completeImmediately: true);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_btToolTip?.SetClickCallback(OnToolTipClicked);
    }

    bool OnToolTipClicked(UiButton button)
    {
        if (m_skillName == "") return false;
        (m_toolTip ?? ToolTip)?.Open(m_skillName);
        return true;
    }
}
