/*
 * Lists the player's own guardians whose state allows a march, and passes the chosen id on to the
 * march's view model. Initialize must run before a choice has any effect, and after Dispose
 * choices are dropped. Each content update filters, sorts and refills the cards from scratch.
 */
using Tarvenor.Ui.Screens.MarchSetups.Armies;
using Tarvenor.Ui.Widgets.Lists;
using Tarvenor.Ui.Widgets.Loops;

namespace Tarvenor.Ui.Screens.MarchSetups.Leaders;

/// <summary>The guardians who can march.</summary>
public sealed class UiMarchSetupGuardianList : UiList
{
    /// <summary>
    /// A shared scratch list: UpdateContent clears and fills it on each run, so nothing in it
    /// outlasts one update.
    /// </summary>
    static readonly List<GuardianEntry> s_guardianEntries = [];

    UiMarchSetupViewModel? m_viewModel;
    bool m_selectGuardianHintShown;

    [Authored] public ScrollView m_scrollRect;
    /// <summary>Pulses once at each opening, because a march without guardian is easily sent by mistake.</summary>
    [Authored] public UiTimedScaleHalfSineAnimation m_selectGuardianHintAnimator;
    [Authored] public SceneObject m_noGuardiansHint;

    public void Initialize(UiMarchSetupViewModel viewModel)
    {
        m_viewModel = viewModel;
        // Lets the hint pulse again at this opening.
        m_selectGuardianHintShown = false;
        m_scrollRect.HorizontalPosition = 0;
        NotifyDirty();
    }

    public void Dispose() => m_viewModel = null;

    public void Choose(string guardianId) => m_viewModel?.SetCurrentGuardian(guardianId);

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        var guardians = Data.GuardianDataProvider;
        s_guardianEntries.Clear();
        foreach (var guardian in guardians.GetAllOwnGuardians())
            if (guardian.m_guardianId is { } id && guardians.IsGuardianStateValidForMarch(id))
                s_guardianEntries.Add(new(id, guardians.GetLevel(guardians.GetUniqueId(guardian))));
        s_guardianEntries.Sort();
        BeginRefill();
        foreach (var entry in s_guardianEntries) ((UiMarchSetupGuardianEntry)AddEntry()).Initialize(entry.GuardianId);
        EndRefill();
        m_noGuardiansHint.SetActive(s_guardianEntries.Count == 0);
        // With an empty list the flag stays false, so the pulse waits for the first update that
        // shows a guardian.
        if (m_selectGuardianHintShown || s_guardianEntries.Count == 0) return;
        m_selectGuardianHintShown = true;
        m_selectGuardianHintAnimator.PlayOneShot(1);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        UpdateEventType(UiLogicEventType.GuardianData);
    }
}
