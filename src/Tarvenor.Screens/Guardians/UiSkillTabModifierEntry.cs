/*
 * Fills one cell with either a bonus card or the empty slot. Setup switches between the two and
 * leaves the rest to the base class, while the overridden setters add the dimming and the
 * description text. A click passes the bonus and the selected guardian to the breakdown overlay.
 */
using Tarvenor.Ui.Data.Modifiers;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Screens.Guardians;

/// <summary>A card for one bonus, or an empty cell. A click shows which skill and gear the bonus consists of.</summary>
public sealed class UiSkillTabModifierEntry : UiBaseModifierEntry
{
    const float UNLOCKED_ALPHA = 1;

    [Authored] public CanvasGroup m_disabledDarkener;
    [Authored] public SceneObject m_wrapper, m_emptySlot;
    [Authored] public Text m_descriptionText;
    [Authored] public UiGuardianSkillBreakdownOverlay m_skillBreakdownOverlay;
    [Authored] public float m_lockedAlpha = 0.5f;

    public bool IsLocked { get; private set; }

    /// <param name="modifier">Null for an empty cell.</param>
    public override void Setup(ModifierData? modifier)
    {
        m_wrapper.SetActive(modifier != null);
        m_emptySlot.SetActive(modifier == null);
        // Clears the lock of a previous bonus. It must stay ahead of base.Setup, or it would
        // overwrite a lock that is set during that call.
        IsLocked = false;
        base.Setup(modifier);
    }

    public void DeactivateButton() => m_button.SetInteractable(false);

    protected override void SetIsLocked(bool isLocked)
    {
        base.SetIsLocked(isLocked);
        m_disabledDarkener.Alpha = isLocked ? m_lockedAlpha : UNLOCKED_ALPHA;
        IsLocked = isLocked;
    }

    protected override void SetIsEconomyBoost(bool isForCity)
    {
        base.SetIsEconomyBoost(isForCity);
        m_descriptionText.Value = UiTextTools.Localize(isForCity ? "base.guardians.city_guardian_skill" : "base.guardians.battle_guardian_skill");
    }

    protected override bool OnButtonClick(UiButton button)
    {
        // An empty cell has no bonus to explain, so the click counts as not handled.
        if (ModifierData is not { } modifier) return false;
        var guardian = SelectionModel.SelectedGuardian;
        // The guardian is read at the click, not in Setup, so the overlay gets the selection of
        // that moment.
        m_skillBreakdownOverlay.Init(modifier, guardian.m_guardianId ?? "", Data.GuardianDataProvider.GetUniqueId(guardian));
        return true;
    }
}
