/*
 * Shows one guardian as a card that can be chosen for the city. A click on the card goes to the
 * list's SelectEntry, which in turn selects the card; OnSelectedStateChanged then shows the frame
 * and starts a short pulse. OnFrame plays the pulse through m_grows and the current scale, while
 * the second button opens the guardian screen instead.
 */
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Guardians;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.Guardians;

/// <summary>A card to choose a guardian for the city.</summary>
public sealed class UiGuardianQuickSelectionEntry : UiListEntry
{
    const float NORMAL_SCALE = 1;

    [Authored] public UiButton m_clickArea, m_canSummonButton;
    [Authored] public UiGuardianImage m_guardianSlot;
    /// <summary>The frame of the chosen card.</summary>
    [Authored] public SceneObject m_selectionRect;
    /// <summary>Scaled up for a moment when the card is chosen.</summary>
    [Authored] public Transform m_animatedItem;
    /// <summary>The speed at which the scale changes, per second.</summary>
    [Authored] public float m_plopSpeed = 1;
    [Authored] public float m_maxScale = 1.08f;

    /// <summary>
    /// True while the card grows. When false, a scale above normal means that it is still
    /// shrinking.
    /// </summary>
    bool m_grows;

    public string GuardianNameString { get; private set; } = "";

    /// <summary>True for guardians that the player has or could summon now.</summary>
    public bool Selectable => Data.GuardianDataProvider.GuardianAlreadySummoned(GuardianNameString)
        || Data.GuardianDataProvider.CanSummonOrEvolve(GuardianNameString, Data.GuardianDataProvider.GetUniqueIdOwn(GuardianNameString));

    public void Init(string guardianId)
    {
        GuardianNameString = guardianId;
        m_guardianSlot.Apply(guardianId, Data.PlayerDataProvider.GetId());
    }

    public void PlayScaleAnimation() => m_grows = true;

    protected override void OnSelectedStateChanged(bool selected)
    {
        m_selectionRect.SetActive(selected);
        if (selected) PlayScaleAnimation();
        else StopAnimation();
    }

    protected override void OnEnabled()
    {
        // The frame is brought in line with the selection again each time the card is enabled.
        base.OnEnabled();
        m_selectionRect.SetActive(Selected);
    }

    protected override void OnDisabled()
    {
        // A pulse cut short would otherwise leave the card enlarged.
        StopAnimation();
        base.OnDisabled();
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        // The click area reports false for guardians that can't be chosen. The card must sit in a
        // UiGuardianQuickSelection, or the cast fails.
        m_clickArea.SetClickCallback(_ => Selectable && ((UiGuardianQuickSelection)List).SelectEntry(Index, GuardianNameString));
        m_canSummonButton.SetClickCallback(_ => GuardianScreen.Open(GuardianNameString));
    }

    protected override void OnFrame()
    {
        float scale = m_animatedItem.LocalScale.X;
        // At rest there is nothing to do.
        if (!m_grows && scale <= NORMAL_SCALE) return;
        float step = Time.Delta * m_plopSpeed;
        // With a speed of 1, a maximum of 1.08 and frames of 0.05 seconds, the scale runs 1, 1.05,
        // 1.08, 1.03, 1. The limits catch the steps that would overshoot, and reaching the maximum
        // clears m_grows, which turns growth into shrinking.
        scale = m_grows ? Math.Min(scale + step, m_maxScale) : Math.Max(scale - step, NORMAL_SCALE);
        m_grows &= scale < m_maxScale;
        m_animatedItem.LocalScale = new(scale);
    }

    void StopAnimation()
    {
        m_grows = false;
        m_animatedItem.LocalScale = new(NORMAL_SCALE);
    }
}
