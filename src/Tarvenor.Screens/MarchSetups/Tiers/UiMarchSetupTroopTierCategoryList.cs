/*
 * UpdateContent rebuilds the sections from the highest tier down to 1 and skips tiers without
 * troops. It needs the view model that Initialize stores; after Dispose, updates leave the entries
 * as they are.
 */
using Tarvenor.Ui.Screens.MarchSetups.Armies;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.MarchSetups.Tiers;

/// <summary>One section for each tier of which the city has troops, the highest first.</summary>
public sealed class UiMarchSetupTroopTierCategoryList : UiClonableList
{
    UiMarchSetupViewModel? m_viewModel;

    /// <summary>Shown when the city has no troops.</summary>
    [Authored] public SceneObject m_emptyInfoScreen;

    public void Initialize(UiMarchSetupViewModel viewModel)
    {
        m_viewModel = viewModel;
        NotifyDirty();
    }

    public void Dispose() => m_viewModel = null;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        if (m_viewModel == null) return;
        BeginRefill();
        for (int tier = UiMarchSetupViewModel.HIGHEST_TIER; tier > 0; tier--)
            if (m_viewModel.HasTroopsOfTier(tier)) ((UiMarchSetupTroopTierCategoryEntry)AddEntry()).Initialize(m_viewModel, tier);
        EndRefill();
        // Counted after the refill, so the info screen appears exactly when no tier got a section.
        m_emptyInfoScreen.SetActive(GetEntryCount() == 0);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        // Troop changes alter which tiers have a section.
        UpdateEventType(UiLogicEventType.TroopData);
    }
}
